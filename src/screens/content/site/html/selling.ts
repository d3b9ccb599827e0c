/*
 * Produces the selling part of the FAQ as one HTML string. A table of categories is first turned
 * into nested list markup, which then becomes one of the answers in a long run of questions. The
 * heading and the questions are joined once, on import, and faq.ts places the result before the
 * buying part. The address of the consignment form and the contact mail come from configuration;
 * the amounts and periods in the answers are plain prose.
 */
import { settings } from '../../../../config/deployment/settings';
import { env } from '../../../../config/env';
import { link, list, mail, questions, sectionTitle, text } from './markup';

/**
 * Pairs each category with the services whose opinions are accepted for it. Both the rows and the
 * names within a row are shown in the order written here. A service that covers several categories
 * is repeated in each of them, so adding or dropping one means going through every row. A category
 * needs at least one service, or its name would stand above an empty list. The names go into the
 * markup as they are, so an ampersand would have to be written as an entity.
 */
const categories: [string, string[]][] = [
  ['Trading cards', ['Arbor', 'TrueGrade', 'Beacon']],
  ['Autographs', ['TrueGrade', 'Beacon']],
  ['Game-worn jerseys and equipment', ['Beacon']],
  ['Comics and magazines', ['Arbor', 'TrueGrade']],
  ['Tickets and photographs', ['Arbor', 'Beacon']],
  ['Video games and sealed boxes', ['TrueGrade']],
];

/**
 * Yields one li with the category, directly followed by a ul with its services. For 'Autographs'
 * that is one li and then a ul with two items; the six rows together give six such pairs. The
 * result has no outer ul, so the place that uses it has to supply one. The empty join matters: an
 * array put straight into a template string would be joined with commas, and these would show up
 * between the categories. The spread hands the services to list as separate arguments, since it
 * takes entries and not an array.
 */
const acceptedServices = categories
  .map(
    ([category, services]) => `<li><span class="text">${category}</span></li>${list(...services)}`,
  )
  .join('');

/**
 * An entry may have several answers after its question, and they are shown in order. The one about
 * grading uses this: a paragraph, the list of services, and another paragraph. The list stands on
 * its own instead of inside text, because a ul cannot be part of a p and the browser would close
 * the paragraph before it. Amounts and periods, such as $100 for a single piece, or 30 days after
 * an auction and 14 after a marketplace sale, are typed into the sentences, so a change of terms
 * has to be made here by hand. Pending balances and unpaid orders are also explained in faq.ts.
 */
export const selling =
  sectionTitle('SELLING', 'selling') +
  questions(
    [
      'What can I sell on Velmor?',
      text(
        'We sell trading cards, comics, autographs, game-worn jerseys and equipment, tickets, photographs, video games, sealed boxes, and other things that people collect. As a rule, a piece should be worth at least $100 on its own, or $500 together with others. If you are not sure about yours, send us a few pictures, and we will tell you what we think. We do not take things that are copied, stolen, or protected by law, such as ivory. Pieces that we cannot sell well ourselves, for example furniture or jewelry, are better placed with a house that knows their buyers, and we are happy to name one.',
      ),
    ],
    [
      'How do I start?',
      text(
        `Tell us what you have in the ${link(`${env.envURL}/sell`, 'consignment form')}. A member of our team looks at it and writes to you within two business days, with an idea of what your piece could bring and of the sale that would suit it best. You then receive a label for shipping and a list of what to pack. Once your parcel has arrived, you receive a receipt that names every piece, and you can follow all of them in your account. Under “Selling” you see which of them are being prepared, which can be previewed, which are running, and which have been paid for.`,
      ),
    ],
    [
      'In which ways can I sell?',
      text(
        '<b>Weekly Auctions</b> end every week and suit most cards, comics, and memorabilia.<br><b>Elite Auctions</b> take place a few times a year and are for the rarest pieces.<br><b>The marketplace</b> lets you name a price of your own and receive offers. Your piece lies in the Norda Vault for as long as it is listed, so it belongs to the buyer as soon as it has been paid for.',
      ),
    ],
    [
      'Does my piece have to be graded or authenticated?',
      text(
        'Most pieces sell better if an independent company has examined them. We accept the opinions of these companies:',
      ),
      `<ul>${acceptedServices}</ul>`,
      text(
        'If yours has not been examined yet, we can take care of it for you before the sale. We hand in the pieces of many sellers together, which costs less and is often faster. The fee is taken from your proceeds, so you do not have to pay anything in advance. Before we hand in a piece, we tell you which grade we expect and whether the fee is likely to pay off. Pieces that come back with a lower grade than expected are not sold without asking you.',
      ),
    ],
    [
      'What does it cost?',
      text(
        'We keep a commission from the price that the buyer pays, without the buyer’s premium. How much it is depends on the value of the piece and on the way in which it is sold, and it stands in your agreement. There is no fee for photographs, for the description, or for pieces that do not sell. Before you send us anything, you know what we keep and what we pay. The amounts that your account shows while a lot is running do not take the commission off yet; your statement does. For collections of high value we make you an offer of your own.',
      ),
    ],
    [
      'Can I set a lowest price?',
      text(
        'In Elite Auctions we can agree on a reserve, which is a confidential price below which a piece is not sold. Lots in Weekly Auctions are sold without one, because low opening bids bring more bidders. On the marketplace you decide about the price yourself. There, you can also answer an offer with a counteroffer, or accept one that is below your price. You have 24 hours for each. If a reserve has not been met, we ask the highest bidders for an offer, and you decide whether you accept it. Otherwise you can have the piece back or try again in a later auction.',
      ),
    ],
    [
      'How do I send my things to you?',
      text(
        `Put each card into a sleeve and a firm holder, wrap everything so that nothing can move, and use the label that we have sent you. Insure the parcel for its full value. For very valuable pieces we arrange a courier, or you can bring them to our office. Write to ${mail(settings.consignmentEmail)} if you would like an appointment. Please do not write on the outside of a parcel what is in it, and keep the receipt of the carrier until we have confirmed its arrival. If you send more than ten pieces, put a list into the parcel and number the pieces in the same way. That saves days when we check what has arrived.`,
      ),
    ],
    [
      'Are my things insured?',
      text(
        'Yes. From the moment in which we sign for your parcel until the buyer has received the piece, it is insured at our expense for the value on which we have agreed, or for the price that it has brought. In our building, pieces are kept in a vault with the right temperature and humidity, and every one of them has a number with which we can tell at any time where it is. If something is damaged on its way to us, we take pictures before we unpack any further, and we call you on the same day.',
      ),
    ],
    [
      'When will my piece be sold?',
      text(
        'As a rule, it takes four to six weeks from the arrival of your parcel until the end of the auction. Pieces that still have to be graded take longer. You can see in your account when each lot opens and ends. If a certain date would be good for a piece, for example before the start of a season, tell us, and we will try to choose the right auction. You receive an e-mail when your lots can be previewed. Please read the descriptions then, because corrections are easy before the first bid and difficult after it.',
      ),
    ],
    [
      'Can I change my mind?',
      text(
        'Until a lot has been published, you can have it back; you pay for the shipping and for what has been done by then, such as grading. Once bidding has begun, we can no longer withdraw it, out of fairness to those who have bid. Listings on the marketplace can be taken down at any time until somebody has bought them or made an offer that you have accepted. Please do not bid on your own lots in order to keep them: the app refuses such bids, and so do we.',
      ),
    ],
    [
      'When am I paid?',
      text(
        'Your proceeds are ready 30 days after the end of the auction, or 14 days after a sale on the marketplace, as soon as the buyer has paid. You receive a statement for each auction, and you can download it in your account. You choose in your account whether your proceeds are paid to your bank account or stay in your balance for your next purchase. Until then, they are shown as pending. Unpaid orders of your own are taken into account first.',
      ),
    ],
    [
      'What happens if the buyer does not pay?',
      text(
        'We remind the buyer and then charge the card in the buyer’s account. If that fails, we offer the piece to the next highest bidder or sell it again in the next auction, whichever you like better. You do not pay for it. Buyers who do not pay lose their bidding limit, which is the reason why it happens so rarely. While we are looking for another buyer, your piece stays insured with us. If you would rather have it back, tell us within a week after our message.',
      ),
    ],
  );
