/*
 * Supplies the wording of the conditions of sale as one flat object of strings, from registration
 * through bidding, guarantee, payment, taxes and shipping to private sales. Nearly all of it is
 * fixed text; the address of the vault terms comes from the page links and the site's name from
 * `siteHost`, and both are read once, when the module loads. The key names carry the structure: a
 * section name, then the number of the list item, the sub-item and the part within it. Code that
 * shows the text has to put the pieces together in that order, since several sentences run across
 * more than one key.
 */
import { OrvPageLinks } from '../../../../config/pageLinks';
import { siteHost } from './hosts';

/**
 * Pieces of a split sentence carry their own spaces and punctuation: the vault text ends in "read
 * at ", the link follows, and the next part starts with a full stop, so joining needs no
 * separator. Sub-items continue their lead-in, and the last but one ends in "; and", so adding or
 * moving one means moving that "and". Some periods build on each other: an invoice is due 7 days
 * after the close, and the steps for non-payment start 14 days after that, on day 21. The $19
 * minimum replaces a smaller premium: where the percentage gives $12, $19 is owed, not $31.
 */
export const conditionsOfSale = {
  conditionsOfSale: 'Conditions of Sale',
  conditionsOfSaleIntro:
    'These conditions apply whenever you register to bid, place a bid, make an offer, or buy something on Velmor. Please read them before you bid. If a lot, a listing, or an auction has conditions of its own, they stand on its page, and they hold over the conditions below where the two differ. Announcements that we make while an auction is running, on the page of a lot or by e-mail to its bidders, become part of its conditions and replace what was published before.',

  registration: 'Registration',
  registrationListItem1Part1:
    'To bid, to make an offer, or to buy, you need an account with your full legal name, a telephone number, a shipping address, and a valid payment card. We may check this information, ask you for proof of your identity or of your means, set or change your bidding limit, and decline a registration or a bid. You are responsible for everything that happens through your account, so keep your password to yourself and tell us at once if you think that somebody else has used it. Your bidding limit is the most that all of your open bids may add up to. You can ask for a higher one at any time, and it is wise to do so a few days before a large auction, because we may need references or a statement from your bank. If you bid for somebody else, you are responsible for the bid yourself. If a company registers, the person who does so must be authorized to buy in its name. We may pause an account while we check it, and we then tell you what we still need.',
  registrationListItem1Link1: '',
  registrationListItem1Part2: '',
  registrationListItem2Part1: '',
  registrationListItem2Link1: '',
  registrationListItem2Part2: '',
  registrationListItem2Link2: '',
  registrationListItem2Part3: '',

  bidding: 'By placing a bid or making an offer, you confirm that:',
  biddingListItem1:
    'you have read the description of the lot, looked at its pictures, and had the opportunity to ask us about it; and',
  biddingListItem2:
    'your bid or offer is a binding promise to buy the lot at that price, together with the buyer’s premium, taxes, and the cost of shipping, if it is successful.',

  biddingAndOffers: 'Bidding and Offers',
  biddingAndOffersListItem1:
    'All bids are maximum bids. You tell us the most that you are willing to pay, and we bid for you only as much as it takes to lead. If two people name the same maximum, the one who named it first leads. Your maximum is confidential: other bidders see only the current price, and we never use a maximum to raise the price beyond what competing bids and the reserve require.',
  biddingAndOffersListItem2:
    'Bids rise by fixed steps, which grow with the price. Each lot shows the lowest bid that it takes next. The steps for all prices are listed in the FAQ. We may change the steps for a lot before or during an auction. The steps also apply to your maximum bid. If your maximum lies between two steps, we may bid it as it is when that is enough to lead. A bid that does not reach the next step is not accepted, and the page tells you so at once. Raising your own maximum while you lead does not change the current price, unless a reserve has not been met yet.',
  biddingAndOffersListItem3:
    'A bid cannot be withdrawn or lowered once it has been placed. If you have obviously mistyped an amount, contact us immediately. We may cancel such a bid, but we do not have to. Until we have confirmed in writing that a bid is canceled, it counts. Bids that you have only prepared, in order to place several of them together, do not count until you confirm them, and others may get ahead of you meanwhile. If a lot was described wrongly and we correct the description while it is open, we write to everybody who has bid on it, and you may ask us to remove a bid that you placed before the correction.',
  biddingAndOffersListItem4:
    'Some lots have a reserve, which is the lowest price at which the seller agrees to sell. It is confidential. Until the reserve is met, we may bid on behalf of the seller up to, but not including, the reserve. A maximum bid at or above the reserve is bid up to the reserve at once. Bids that we place for a seller are placed by the same steps as all others. If the reserve has not been met when a lot closes, the lot is not sold, and the page of the lot says so. We may then ask the highest bidders whether they would like to make an offer to the seller.',
  biddingAndOffersListItem5:
    'When the scheduled time of an auction is up, extended bidding begins. The page of each auction says who may take part in it and for how many minutes a lot stays open after each new bid. In some auctions everybody may go on bidding, in others only those who have bid on the lot before the scheduled time. The lot is sold when that time passes without another bid. Your device may show the remaining time with a delay. The time at which a bid arrives at our servers is what counts, so please do not wait for the last second, and use a maximum bid if you cannot follow the end of an auction. We try to tell you by e-mail or text message when you have been outbid, but such a message can come late or not at all. It is a service, and a lot is not offered again because a message did not reach you. Extended bidding ends for each lot by itself. A lot on which nobody bids any more can therefore be sold long before others of the same auction, and an auction as a whole can go on late into the night.',
  biddingAndOffersListItem6:
    'The highest bid that we have accepted when a lot closes wins it. If there is a disagreement about who that was, or if something went wrong on our side while the lot was open, we may decide who the winner is, reopen the lot, offer it again, or cancel the sale. Our records of the bidding are final. We may also cancel a sale after it was made if we find out that the seller had no right to sell the lot, that its description was wrong in an important point, or that a bid was placed by mistake or by fraud. In that case we refund what was paid, and neither side has any other claim.',
  biddingAndOffersListItem7:
    'We may refuse or remove any bid, withdraw a lot at any time before it is sold, and end, pause, or extend an auction. We will do so where we have a good reason, such as doubts about a lot, about a bidder, or about the way in which bids were placed. Where a lot is withdrawn, all bids on it end, and nobody has a claim to it or to a similar one. We may also decide not to accept bids from people who have not paid for earlier purchases, or who have returned lots again and again.',
  biddingAndOffersListItem8:
    'On the marketplace you can buy a listing at its price or, where the seller allows it, make an offer. You may make up to five offers for a listing. An offer is open for 24 hours, and the seller may accept it, decline it, or answer with a counteroffer, which is open for 24 hours as well. When an offer or a counteroffer is accepted, the sale is made, and we charge the payment method that was chosen for it. Until it is answered, runs out, or is taken back where the page allows that, an offer binds you, and it counts against your bidding limit. We reserve its amount on your payment method, and the reservation ends when the offer does. Listings are kept in the Norda Vault, and what you buy is transferred to you there as soon as it has been paid for. A listing can be bought by somebody else while your offer is open; your offer then ends, and you owe nothing. Counteroffers replace the offer that they answer. If an accepted offer cannot be charged to your payment method, we ask you for another one, and you have 24 hours to name it. After that, the seller may sell the listing to somebody else, and you can lose the right to make offers.',
  biddingAndOffersListItem9:
    'Sellers may not bid on their own lots, and nobody may do it for them. Bidders may not agree among themselves to keep a price low. We investigate such bids, and we may cancel them, cancel the sale, and close the accounts of everybody who took part. If you notice something that looks wrong to you, please write to our customer service. We treat what you tell us as confidential. We may pass on what we find to the authorities, and we help them with their work where the law asks us to.',
  biddingAndOffersListItem10:
    'Velmor belongs to the Pexa group of companies. Employees of Velmor and of Pexa may bid only as far as our internal rules allow, never with knowledge of the bids or the reserves of others, and on the same conditions as everybody else. People who have access to confidential bids may not take part in an auction at all. The same rules apply to the members of their households, and to companies that we have hired to examine, describe, or photograph lots.',

  limitedGuaranteeAndLotInformation: 'Limited Guarantee and Lot Information',
  limitedGuaranteeAndLotInformationListItem1:
    'We guarantee that a lot is what the title in bold type says that it is, for the person who buys it from us and for nobody else. Lots that are kept in the Norda Vault are described from the pictures and the records that were made when they arrived there. It covers who or what a piece is by, the year or the set that it comes from, and whether a signature was examined, as far as the title names them. Everything below the title is our opinion, or that of others, and not a part of the guarantee.',
  limitedGuaranteeAndLotInformationListItem2:
    'If you believe that a lot does not match its title, write to us within ten days after you received it, and before you send anything back. Tell us the number of the lot and your reasons. If we agree, you return the lot in the condition in which it was sold, and we refund everything that you paid to us for it. You have no further claims because of the difference. We may ask for the written opinions of two experts in the field whom both of us accept, and you pay for them first; if they agree with you, we pay you back. If we do not agree, we give you our reasons in writing, and you can ask for a decision under the section Legal Disputes. The guarantee cannot be passed on, also not to somebody to whom you give or sell the lot.',
  limitedGuaranteeAndLotInformationListItem3:
    'Many lots were graded or authenticated by independent companies. Their grades, letters, and certificates are their own opinions. We pass them on to you, but we do not share in them and cannot guarantee them. If you have a question or a complaint about a grade or a letter, please turn to the company that issued it. Some of these companies have guarantees of their own, and we will help you to find out whom to contact.',
  limitedGuaranteeAndLotInformationListItem4Part1:
    'Opinions on the same piece differ, also between experts and from one year to the next. ',
  limitedGuaranteeAndLotInformationListItem4Part2:
    'A lot that was graded or authenticated by an independent company cannot be returned because you or another company come to a different opinion on its grade, its condition, or its authenticity. You accept their opinion as final when you bid, and you can read it before you do.',
  limitedGuaranteeAndLotInformationListItem5:
    'Descriptions of condition are there to help you, and they do not replace a look at the pictures. That a description does not mention a flaw does not mean that there is none. Colors and sizes can look different on a screen. Frames, holders, and display cases are shown for reference, and they may be worn or replaced. Electrical and mechanical parts are sold without any promise that they work. You are welcome to ask for more pictures, or to come and see a lot by appointment. Holders of grading companies can have scratches and small cracks, which are not flaws of what is in them. Weights, sizes, and numbers of pieces in a group are given as exactly as we could find them out, but small differences are possible.',
  limitedGuaranteeAndLotInformationListItem6:
    'Estimates and former prices are not a promise of what a lot is worth or of what it will bring when you sell it again. We set them with care some weeks before a sale, from the prices of comparable pieces, and we may change them. They do not include the buyer’s premium, taxes, or shipping.',
  limitedGuaranteeAndLotInformationListItem7: 'Our guarantee does not cover:',
  limitedGuaranteeAndLotInformationListItem7SubListItem1:
    'lots that are sold as a group, a collection, or “as found”;',
  limitedGuaranteeAndLotInformationListItem7SubListItem2:
    'lots that were taken out of their holder, altered, cleaned, or restored after the sale;',
  limitedGuaranteeAndLotInformationListItem7SubListItem3:
    'differences that the description, or a correction of it, named before the lot was sold; and',
  limitedGuaranteeAndLotInformationListItem7SubListItem4:
    'differences that could be found only by methods that were not in common use at the time of the sale, or that would have damaged the lot.',
  disclaimerOfWarrantiesTitlePart1: 'DISCLAIMER OF WARRANTIES. ',
  disclaimerOfWarrantiesTitlePart2: 'What we do not promise:',
  disclaimerOfWarrantiesText:
    'EXCEPT FOR THE LIMITED GUARANTEE ABOVE, ALL LOTS ARE SOLD “AS IS” AND “WHERE IS”, WITH ALL FAULTS. NEITHER VELMOR NOR THE SELLER MAKES ANY OTHER WARRANTY, WHETHER EXPRESS OR IMPLIED, INCLUDING ANY WARRANTY OF MERCHANTABILITY, OF FITNESS FOR A PARTICULAR PURPOSE, OR OF CORRECTNESS OF THE DESCRIPTION, THE PHYSICAL CONDITION, THE SIZE, THE QUALITY, THE RARITY, THE IMPORTANCE, THE PROVENANCE, THE EXHIBITION HISTORY, OR THE HISTORICAL RELEVANCE OF A LOT. NO STATEMENT, WHETHER WRITTEN OR SPOKEN, IN A CATALOG, IN AN ADVERTISEMENT, ON AN INVOICE, OR ANYWHERE ELSE, IS SUCH A WARRANTY. VELMOR AND THE SELLER DO NOT WARRANT THAT THE BUYER RECEIVES ANY COPYRIGHT OR OTHER RIGHT OF REPRODUCTION IN A LOT. THE BUYER ALONE IS RESPONSIBLE FOR FINDING OUT WHETHER A LOT IS WHAT THEY ARE LOOKING FOR, AND FOR ASKING FOR FURTHER PICTURES OR FURTHER INFORMATION BEFORE THEY BID. SOME STATES DO NOT ALLOW IMPLIED WARRANTIES TO BE EXCLUDED, SO SOME OF THESE EXCLUSIONS MAY NOT APPLY TO YOU. IN THAT CASE THE WARRANTIES ARE LIMITED TO WHAT THE LAW OF YOUR STATE REQUIRES, AND THEY END THIRTY DAYS AFTER YOU RECEIVED THE LOT. THIS ALSO APPLIES TO THE SERVICES THAT WE OFFER TOGETHER WITH A SALE, SUCH AS STORAGE, PACKING, OR THE HANDING IN OF LOTS TO GRADING COMPANIES, AND TO EVERYTHING THAT THESE COMPANIES HAVE WRITTEN OR SAID ABOUT A LOT.',

  winningBiddersObligations: 'Obligations of Winning Bidders',
  winningBiddersObligationsListItem:
    'If you win a lot, you owe its final price and, on top of it, the buyer’s premium that the page of the lot names, with a minimum of $19 for each lot. Taxes, shipping, handling, and insurance are added to your invoice. You owe the whole amount even if you were bidding for somebody else, unless we have agreed with you in writing before the auction that we look to that person alone. You may not take back a winning bid because you have changed your mind, because you have found a similar piece elsewhere, or because the cost of shipping or of customs is higher than you expected. If you have won several lots, each of them is a purchase of its own, and a problem with one does not release you from the others. Where the percentage of the buyer’s premium comes to less than the minimum, the minimum is added instead of it and not on top of it.',

  payment: 'Payment',
  paymentListItem1:
    'We send you an invoice after the auction has closed, and you find it in your account. It is due seven days after the close of the auction. A listing is paid for when it is bought. We may agree to a longer time for large purchases, but only in writing and only before the auction closes. A question about one lot of an invoice does not give you more time to pay for the others.',
  paymentListItem2:
    'You can pay by credit card, by debit from a bank account in the United States, by bank or wire transfer, with cryptocurrency, or with your Velmor balance. Some ways of paying have a fee, which you see before you confirm the payment, and some are not available for every order. Payments must come from an account or a card in your own name. We do not accept cash above the amount that the law allows, and we may decline a payment, or ask where the money comes from, if we have a reason to. If you pay with cryptocurrency, the price in US dollars counts, and the rate at the time of the payment. Refunds are made in US dollars, in the way in which you have paid where that is possible. If you pay a part with your balance, the rest is charged to the other method that you have chosen, and the order counts as paid when both have arrived.',
  paymentListItem3: 'If an invoice is not paid when it is due, you authorize us to:',
  paymentListItem3SubListItem1:
    'charge the full amount to the payment card in your account, together with the fee for card payments; and',
  paymentListItem3SubListItem2:
    'use your Velmor balance, and the proceeds of anything that we sell for you, to pay what you owe.',
  paymentListItem4:
    'Payments by bank transfer, debit, or cryptocurrency count as received when the money is finally ours. We do not release a lot before that. Some banks take several days, and some keep a part of the amount as a fee. Please make sure that the full amount of the invoice reaches us, and write the number of the invoice on the transfer, since we cannot match your payment to your order without it. If more arrives than you owe, we add the difference to your balance or send it back, whichever you prefer.',
  paymentListItem5: 'If you have not paid in full fourteen days after an invoice was due, we may:',
  paymentListItem5SubListItem1:
    'charge interest of 1.5 percent a month, or less if the law requires it;',
  paymentListItem5SubListItem2:
    'cancel the sale of the unpaid lots, or of all lots on the invoice;',
  paymentListItem5SubListItem3:
    'sell the lots again, by auction or privately, and charge you what they bring less, with the costs of the second sale;',
  paymentListItem5SubListItem4:
    'offer the lots to the next highest bidders at the prices of their bids;',
  paymentListItem5SubListItem5: 'keep any partial payment toward what you owe;',
  paymentListItem5SubListItem6:
    'hold on to other property of yours that is with us until you have paid;',
  paymentListItem5SubListItem7:
    'lower your bidding limit, ask you for a deposit before you bid again, or close your account;',
  paymentListItem5SubListItem8:
    'tell Pexa and its other marketplaces that you have not paid, so that they can protect their own sellers; and',
  paymentListItem5SubListItem9:
    'take legal steps, and charge you what they cost, including reasonable fees of attorneys.',
  paymentListItem6:
    'You may not ask your bank to take back a card payment for a lot that you have received and that matches its title. Please write to us first: most problems are solved faster that way. If you do ask your bank to take back a payment without having talked to us, we may suspend your account until the matter is settled, and charge you what the bank charges us. This does not take away any right that the law or your contract with the bank gives you.',

  taxes: 'Taxes',
  taxesListItem1:
    'Where the law requires it, we add sales tax to your invoice. It is calculated from the address to which the lot is sent, and from the final price together with the buyer’s premium. No sales tax is added to lots that are sent to the vault. It can become due when you take them out, and we cannot advise you on that.',
  taxesListItem2:
    'If you buy in order to sell, send us a valid resale certificate before you pay. We cannot take tax off an invoice that has been paid. The certificate has to name your business as it is named in your account, and it has to be valid in the state to which the lot is sent. We keep it on file for later purchases until it expires, and we may ask you to renew it. If you sell on Velmor and your sales reach $600 in a calendar year, we have to report them to the tax authority. We ask you for the details that this takes, and until we have them, we may hold back your payouts and the use of your balance.',
  taxesListItem3:
    'Buyers outside the United States pay the duties, tariffs, taxes, and fees of their own country. They are not part of our invoice. The carrier or the customs office collects them, and it keeps the parcel until they are paid. Some lots need a permit to leave or to enter a country, for example because they contain materials from protected animals. You are responsible for such permits. That a permit is refused or comes late is not a reason to cancel a sale or to pay later. We declare every parcel with its true content and its true value.',

  titleAndRecordOfSale: 'Title and Record of Sale',
  titleAndRecordOfSaleListItem1:
    'A lot becomes yours when we have received everything that you owe for it. The risk of loss or damage passes to you when you, or a carrier whom you have chosen, take the lot from us. Lots that go to the vault are yours as soon as they are booked into your vault account. Until then, we keep them insured for their final price.',
  titleAndRecordOfSaleListItem2:
    'Our invoice is the record of the sale. We may publish the final price of a lot together with its pictures and its description, but never who has bought it. The name on the invoice is that of the account with which the lot was bought, and we cannot write invoices to other people. If you lose an invoice, you can download it again from your account at any time. Please check each invoice when it arrives, and tell us within thirty days if something in it is wrong. We correct mistakes in either direction, and we explain every amount that you do not understand.',

  shippingAndCollectionOfProperty: 'Shipping and Collection of Property',
  shippingAndCollectionOfPropertyListItem1:
    'We ship to the address that you confirm when you pay, with insurance and against a signature where the value calls for it. Please check the address carefully. Once a parcel has left us, we cannot change where it goes. We choose the carrier and the way of packing, and the price for both is shown before you pay. Orders from an auction that can travel together are packed together, and you pay for one parcel. Parcels are not sent to post office boxes, and lots of high value are sent only to the address that belongs to your payment card.',
  shippingAndCollectionOfPropertyListItem2:
    'Most lots leave us within ten business days after we have received your payment. Large, heavy, or fragile lots take longer, and we may ask you to arrange for their shipping yourself. We send lots that were bought in the same auction together where we can. You may also collect them from our office by appointment. Please bring your invoice and a photo identification, or a letter of authorization if you come for somebody else. If you have not chosen between your address and the vault, we ship to the address in your account. You find the number with which you can follow a parcel under your purchases.',
  shippingAndCollectionOfPropertyListItem3:
    'Tell us within five days if a parcel arrives damaged or does not arrive at all. Keep the packaging, and take pictures of it, because the insurance asks for both. We then file a claim and keep you informed. If a parcel was lost or destroyed, we refund what you have paid for the lot, since pieces like these can rarely be replaced. Damage that could be seen on the outside should be noted by the carrier when you accept the parcel. If you open a parcel of high value, a short film of it helps you more than any description.',
  shippingAndCollectionOfPropertyListItem4Part1:
    'Instead of having a lot shipped, you can send it to the Norda Vault, where it is stored for you under the terms of the vault, which you can read at ',
  shippingAndCollectionOfPropertyListItem4Link: OrvPageLinks.tarrowVaultTerms,
  shippingAndCollectionOfPropertyListItem4Part2:
    '. You need an account with the Norda Vault for it. The vault is run by a partner of Pexa, and fees apply when you take a lot out of it early. Once a lot has been booked into your vault account, questions about its storage, its insurance, or its shipping are a matter between you and the vault.',
  shippingAndCollectionOfPropertyListItem5:
    'If you have not told us where to send a lot within thirty days after you paid for it, we may store it at your expense. After one year we may sell it and keep what it brings, less our costs, ready for you. We write to you at least twice before we do so. If you know that you will be away for some time, tell us, and we will keep your lots for you until you are back.',

  makeAnOfferForPrivateSalesTerm: 'Make an Offer for Private Sales',
  makeAnOfferForPrivateSalesTermListItem1: `Some pieces are offered as private sales. If you make an offer for one of them at ${siteHost}, a member of our team passes it on to the owner and gets back to you. Your offer is binding for three business days. The sale is made when we confirm in writing that the owner has accepted, and the conditions of sale above then apply to it. No buyer’s premium is added to the price of a private sale. Until then, the owner may accept another offer or withdraw the piece. What you learn about the owner, the piece, or its price in a private sale is confidential, and you may not use it to deal with the owner without us. Payment is due within five business days after our confirmation. The limited guarantee above applies to private sales in the same way as to lots in an auction. Until the price has been paid, the piece stays with its owner or with us, and it is insured. If an examination before the sale shows that the piece is not what it was offered as, you may withdraw your offer, and you owe nothing.`,
};
