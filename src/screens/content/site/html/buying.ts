/*
 * Builds the part of the help text that deals with buying as one HTML string, put together once at
 * import. Two groups of questions and answers, one about bidding and one about paying, are
 * rendered by the shared markup helpers, then joined behind a section title and followed by the
 * tax form text. Links and mail addresses that recur are prepared first, because the answers
 * insert them while the groups are being built. Prices, periods and percentages are plain words in
 * the answers and are not calculated, so a change of the terms has to be carried into each
 * sentence that mentions them.
 */
import { settings } from '../../../../config/deployment/settings';
import { env } from '../../../../config/env';
import { OrvPageLinks } from '../../../../config/pageLinks';
import { biddingTable } from './biddingTable';
import { link, list, mail, questions, sectionTitle, subtext, text } from './markup';
import { taxForm } from './taxForm';

/**
 * Three answers use this link: the one about placing a bid, the one about the time to pay, and the
 * one about returns. It stands in the middle of their sentences, as in "as our User Agreement
 * says", so the label has to work without an article of its own. It has to be defined above both
 * groups, since their template strings read it as soon as the module runs.
 */
const userAgreement = link(OrvPageLinks.userAgreement, 'User Agreement');
/**
 * Shared by six answers in both groups, so a new address in the settings reaches all of them
 * together. The sentences put it after words such as "write to" and "at", often directly before a
 * full stop or a comma, so the label should stay a bare address.
 */
const support = mail(settings.supportEmail);
/**
 * Appears twice in the single answer about private sales, and is kept apart from the support
 * address so that such requests can go to a different mailbox.
 */
const privateSales = mail(settings.privateSalesEmail);

/**
 * Each entry is an array that begins with the question as plain text; what follows are finished
 * HTML fragments, shown as its answer. That lets the table of increments stand after a sentence as
 * a fragment of its own. The example for maximum bids depends on that table: the others stop at
 * $150, the step from $100 to $199 is $10, so a bid of $300 leads with $160. If the steps change,
 * these numbers have to follow. The request for a higher limit is linked with the site's root from
 * the environment, so it stays on the deployment in use.
 */
const bidding = questions(
  [
    'How do I register?',
    text(
      'Choose “Sign In” and create an account with your e-mail address. We send you a code to confirm it. Before your first bid we also need your name, a telephone number, a shipping address, and a payment card. You have to be at least 18 years old. If you already have an account with Pexa, you can use it to sign in. Please use the name that is on your card and on your identification, since we may have to compare them before a large purchase.',
    ),
  ],
  [
    'Does it cost anything to register or to bid?',
    text(
      'No. You pay only for what you win or buy. The page of each lot shows what comes on top of the price, and you see the whole amount before you pay. Watching lots, saving searches, and making offers are free as well.',
    ),
  ],
  [
    'How do I place a bid?',
    text(
      `Open a lot, choose “Place Bid”, and enter the most that you would pay. Check the amount and confirm it. A bid is binding, and you cannot take it back, as our ${userAgreement} says. You can raise your maximum at any time. If your bid cannot be accepted, the page tells you why, for example because somebody has just bid higher.`,
    ),
  ],
  [
    'What is a maximum bid?',
    text(
      'Every bid on Velmor is a maximum bid. We bid for you in small steps, and only as much as it takes to lead. If nobody bids against you, you pay the lowest price that it took, and not your maximum. Suppose that the current price is $100 and that you bid $300. If the best maximum of the others is $150, you lead with $160, and you pay that if nobody bids any higher. If the others go up to $400, you have lost the lot, and it has cost you nothing.',
    ),
  ],
  [
    'By which steps do bids rise?',
    text('The next bid has to be higher than the current one by at least this much:'),
    biddingTable,
  ],
  [
    'Can others see my maximum bid?',
    text(
      'No. Others see only the current price and the number of bids, and never who has bid. Our employees who work with sellers cannot see maximum bids either. You see your own maximum on the page of the lot and in your account.',
    ),
  ],
  [
    'What happens if two people name the same maximum?',
    text(
      'The one who named it first leads. The other one is told so and can bid higher. That is why it is worth bidding early, also if you would like to decide at the last moment how far you go.',
    ),
  ],
  [
    'How do I find out that I have been outbid?',
    text(
      'We send you an e-mail. In extended bidding, when every minute counts, you can also receive a text message; you agree to that in your settings or on the page of the lot. Your list of bids in your account is always up to date. If you change your maximum for a lot on which you already lead, the current price stays as it is.',
    ),
  ],
  [
    'What is extended bidding?',
    text(
      '<b>Nobody wins a lot by being the fastest in the last second.</b> When the time of an auction is up, its lots stay open for some more minutes. Each new bid on a lot starts these minutes again, and the lot is sold when they pass without another bid. The page of the auction says how many minutes there are, and whether you must have bid on the lot before. In most Weekly Auctions everybody can still join in. In Elite Auctions only those can who have bid on that lot before the scheduled end, so place at least one bid in time on everything that you would like to win. As a rule, each new bid gives the lot another 15 minutes. You do not have to stay awake for it: a maximum bid works for you all night.',
    ),
  ],
  [
    'Can I bid on several lots at once?',
    text(
      'Yes. Choose a maximum for several lots, and then review and confirm all of these bids together. All of them are binding, so please make sure that their sum is an amount that you can pay. Before you confirm, you see the sum of all bids and how much of your bidding limit is left. Afterwards we show you for each lot whether you lead. Bids that are too low by then are listed separately, and you can raise or remove them. Until you confirm, nothing has been placed, and others can still get ahead of you.',
    ),
  ],
  [
    'What is my bidding limit?',
    text(
      'It is the most that all of your open bids may add up to. New users begin with a limit that we raise as they buy and pay. When you are outbid, your bid no longer counts, and you can use that amount for another lot. Only the lots on which you lead count, each with your maximum and not with its current price. In your settings you see how much you have used and how much is left.',
    ),
  ],
  [
    'How can I raise my bidding limit?',
    text(
      `Fill in the ${link(`${env.envURL}/bid-limit-request`, 'request for a higher bidding limit')}. We answer within one business day. Please ask a few days before a large auction, since we may need a reference. A reference can be another auction house at which you have bought, or a statement from your bank. We use it for nothing else. If your card was issued outside the United States, please allow one more day.`,
    ),
  ],
  [
    'I have made a mistake with a bid. What can I do?',
    text(
      `Write to ${support} at once, with the number of the lot and the amount that you meant. We can remove a bid that is an obvious mistake, but not one that you regret. Before each bid we show you the amount once more, together with the premium, because one zero too many is typed quickly on a telephone.`,
    ),
  ],
  [
    'What does “reserve not met” mean?',
    text(
      'The seller has agreed with us on a lowest price, and the bids have not reached it yet. If they do not reach it until the end, the lot is not sold. If you lead at that time, we may ask you whether you would like to make an offer to the seller. You do not have to. A maximum bid that reaches the reserve is raised to it at once, so you do not have to guess your way up in small steps.',
    ),
  ],
  [
    'Can I look at a lot before I bid?',
    text(
      `Each lot has several pictures that you can enlarge. For Elite Auctions you can ask for more of them, or for an appointment to see a lot, at ${support}. Look at the corners and edges in the largest view, and read the label of the holder: its number leads to the records of the grading company. The description names flaws that are hard to see in a picture.`,
    ),
  ],
  [
    'How do I buy on the marketplace?',
    text(
      'Choose “Buy it Now” to buy a listing at its price. Where the seller allows it, you can make an offer instead. The seller has 24 hours to accept it, to decline it, or to answer with a counteroffer. You can make up to five offers for a listing. If an offer is accepted, it is a purchase, and we charge the card that you have chosen for it. While an offer is open, its amount is reserved on your card. The reservation ends by itself if the seller declines or does not answer in time. What you buy on the marketplace is transferred to you in the Norda Vault, and you can have it shipped to you from there whenever you like.',
    ),
  ],
  [
    'What is a private sale?',
    text(
      `Some owners would like to sell without an auction, and some collectors look for a piece that nobody offers. We bring them together. Tell us at ${privateSales} what you are looking for, or what you would like to sell. Everything that you tell us stays between us. You can reach the team for private sales at ${privateSales} on every business day. Most private sales take between two weeks and three months. The price that you agree on is the price that you pay, and neither of you learns the name of the other without having agreed to it.`,
    ),
  ],
);

/**
 * The sums in these answers are worked out by hand and have to agree with the terms beside them.
 * For the premium, 22% of $1,000 is $220, which makes $1,220; 22% of $40 is only $8.80, so the
 * minimum of $19 applies and makes $59. Shipping follows the same pattern: an auction order of
 * $1,000 to a home in the United States costs $19 plus 0.9%, which is $9, so $28 in total. In the
 * answer about forms of payment, the asterisks in the list refer to the small print below it, so a
 * reordered or removed item needs its note moved as well.
 */
const paying = questions(
  [
    'What is the buyer’s premium?',
    text(
      'It is a fee that the buyer pays on top of the final bid. Each lot names it, and it is at least $19. There is no buyer’s premium on the marketplace. When you enter a bid, we show you how much you would pay with the premium, so that you do not have to calculate. An example: for a lot that closes at $1,000 with a premium of 22%, you pay $1,220, plus taxes and shipping. For a lot that closes at $40, the minimum applies, and you pay $59.',
    ),
  ],
  [
    'How do I know that I have won?',
    text(
      `We write to you when the lot has closed, and your invoice appears in your account under “Purchases”, as a rule within one business day. There you also see what you have already paid, and where each piece is. If you have won several lots of one auction, they are on one invoice and can be paid together. If an invoice is missing, ask for it at ${support}.`,
    ),
  ],
  [
    'How can I pay?',
    text('We accept four forms of payment:'),
    list(
      'credit cards*',
      'debits from a bank account in the United States',
      'bank and wire transfers',
      'cryptocurrency**',
    ),
    subtext('* Payments by credit card have a fee of 3%, which you see before you pay.'),
    subtext(
      '** Bitcoin, Ether, and USDC. The fee is shown when you choose this form of payment. Send exactly the amount that the checkout names, and in the currency that you have chosen there.',
    ),
  ],
  [
    'When do I have to pay?',
    text(
      `Within seven days after the close of the auction. After that we may charge the card in your account, as you have agreed in the ${userAgreement}. If you know that you will need a little longer, tell us before the time is up. Debits and transfers can take up to five business days to arrive, so please start them early.`,
    ),
  ],
  [
    'Can I pay with my balance?',
    text(
      'Yes. What you have earned by selling can be used for your purchases. You see in the checkout how much of it is available for an order. The rest can be paid by card, debit, or transfer. If you would like to keep your balance for something else, simply switch it off there. Sellers in the United States may have to fill in the annual tax form first.',
    ),
  ],
  [
    'Can I pay in installments?',
    text(
      `For purchases of $10,000 or more we can agree on a plan before the auction. Write to ${support}.`,
    ),
  ],
  [
    'Do I have to pay sales tax?',
    text(
      'That depends on the address to which we ship. If you buy in order to sell, you can send us your resale certificate. Orders that are sent to the vault are free of sales tax. Please send us the certificate before you pay, because we cannot change an invoice afterwards.',
    ),
  ],
  [
    'How long does shipping take?',
    text(
      'We ship within ten business days after your payment has arrived. You find the tracking number in your account as soon as the parcel has left us. Parcels of high value need the signature of an adult. If nobody is at home, the carrier tries again or takes the parcel to a shop nearby.',
    ),
  ],
  [
    'What does shipping cost?',
    text(
      'The price depends on the size, the value, and the address. You see it in the checkout, before you pay, and it includes insurance. Lots that you buy in one auction are sent together where that is possible. You can also pick up your purchases at our office, or have them sent to the vault. To a home in the United States, an order from an auction costs $19 and 0.9% of its price for insurance, and a single card under $1,000 costs $6 and the same insurance. Heavy or fragile pieces have a price of their own, which you can ask for before you bid.',
    ),
  ],
  [
    'Do you ship to other countries?',
    text(
      `We ship to most of them. Duties and taxes of your country are not included in our invoice. If the checkout does not accept your address, contact us at ${support}. The last questions on this page explain who collects tariffs and duties, and when.`,
    ),
  ],
  [
    'Can I return what I have bought?',
    text(
      `All sales are final. If a lot is not what its title says, write to ${support} within ten days after it has arrived, and we will find a solution. Please leave it in its holder and keep the packaging. A grade with which you do not agree is not a reason for a return, because an independent company has given it and you could see it before you bid. The details stand in our ${userAgreement}.`,
    ),
  ],
  [
    'Who sees what I buy?',
    text(
      'Nobody. We publish prices, but never the names of buyers. Parcels do not show from the outside what is in them or what it is worth, and the sellers of lots in our auctions do not learn who has bought them.',
    ),
  ],
);

/**
 * The order matters to the wording: the answer about shipping to other countries sends readers to
 * the last questions on the page for tariffs and duties, and the tax form text is what closes this
 * string. A section added behind it would make that hint point to the wrong place. The operands
 * are strings that already hold their markup, so plain concatenation is enough. The second
 * argument of the title is a separate lowercase key, not the visible heading.
 */
export const buying = sectionTitle('BUYING', 'buying') + bidding + paying + taxForm;
