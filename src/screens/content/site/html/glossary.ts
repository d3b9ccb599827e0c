/*
 * Explains the terms of the trade and the handling of customs charges, and joins both into one
 * HTML string that the FAQ page puts at its end. Each block is a run of question and answer pairs
 * that questions turns into headings and paragraphs. The blocks stay private to the module, and
 * the exported string sets a section heading and a contact line before them. Everything is
 * computed once on import, in the order of declaration.
 */
import { settings } from '../../../../config/deployment/settings';
import { mail, questions, sectionTitle, text, title } from './markup';

/**
 * Entries appear in the order in which they stand here; nothing sorts them, so a new term goes
 * next to the ones it relates to. Each entry is a tuple with the question first and its answers
 * after it. An answer has to be wrapped in text, because questions joins what it gets as it is: a
 * bare string would end up beside the heading without a paragraph or its spacing. The first entry,
 * for example, becomes a level 3 heading, "What is a lot?", followed by one paragraph. The auction
 * types and the reserve are also described in selling.ts, so keep the wording of both in
 * agreement.
 */
const words = questions(
  [
    'What is a lot?',
    text(
      'Whatever is sold under one number in an auction: a single card, a signed ball, or a whole collection. Its number stands on its page and on your invoice, and it helps us to answer your questions quickly.',
    ),
  ],
  [
    'What is a hammer price?',
    text(
      'The highest bid on a lot when it closes, without the buyer’s premium. When you compare prices of the past, check whether they include the premium, because auction houses do not all count in the same way.',
    ),
  ],
  [
    'What is a consignor?',
    text(
      'Somebody who gives us a piece to sell. The piece belongs to the consignor until the buyer has paid.',
    ),
  ],
  [
    'What is an opening bid?',
    text(
      'The lowest amount with which the bidding on a lot can begin. It is often far below what the lot will bring, and says little about its value.',
    ),
  ],
  [
    'What is a reserve?',
    text(
      'The lowest price at which the seller of a lot agrees to sell it. Only the seller and we know it.',
    ),
  ],
  [
    'What is an estimate?',
    text(
      'The range in which our experts expect the final price. It is an opinion and not a promise. The buyer’s premium is not included in it.',
    ),
  ],
  [
    'What is the difference between Weekly and Elite Auctions?',
    text(
      'Weekly Auctions end every week and hold hundreds of lots at all prices. Elite Auctions take place a few times a year and hold the best pieces that we are given.',
    ),
  ],
  [
    'What is a watch list?',
    text(
      'The lots that you have marked with a star. We remind you before they close. Nobody else sees your list.',
    ),
  ],
  [
    'What is a saved search?',
    text(
      'A search that you keep. We write to you when something new fits it. We look once a day, so a search that is too wide fills your mailbox. Add a grade or a highest price to it.',
    ),
  ],
  [
    'What does “graded” mean?',
    text(
      'An independent company has examined a card, a comic, or a ticket, has given it a grade for its condition, and has sealed it in a holder.',
    ),
  ],
  [
    'What does “raw” mean?',
    text(
      'A card or a comic that has not been graded. Its description tells what we can see, and the pictures show the rest. Whether it would receive a high grade is a guess, and part of the fun.',
    ),
  ],
  [
    'What is a slab?',
    text(
      'The hard, sealed holder in which a graded piece is kept. Once it is opened, the grade no longer counts. Its label names the piece, its grade, and a number with which you can look it up at the grading company.',
    ),
  ],
  [
    'What is a population report?',
    text(
      'A list in which a grading company counts how many copies of a card it has graded, and how. Few copies in a high grade mean a high price. The numbers grow over time, because more copies are handed in.',
    ),
  ],
  [
    'What does “authenticated” mean?',
    text(
      'An independent company has examined a signature or a piece and believes that it is genuine. Its letter or its certificate comes with the lot. Many certificates have a number that you can check on the pages of that company.',
    ),
  ],
  [
    'What does “game-worn” mean?',
    text(
      'An athlete has worn the piece in a game. “Game-used” says the same of bats, balls, and other equipment. “Game-issued” means that the piece was made for a player but that nobody knows whether it was ever used.',
    ),
  ],
  [
    'What does “photo-matched” mean?',
    text(
      'Experts have compared the piece with pictures of a game and have found the same marks on it. Sometimes they can even say in which game it was worn.',
    ),
  ],
  [
    'What is provenance?',
    text(
      'The history of a piece: who has owned it, and where it has been sold or shown. A good provenance makes a piece more valuable.',
    ),
  ],
  [
    'What is a rookie card?',
    text(
      'A card from the first season in which a player appears on cards. It is often the most wanted one. Some players have several, because different makers print cards of the same season.',
    ),
  ],
  [
    'What is a refractor?',
    text(
      'A card with a coating that breaks the light into its colors. Many sets have rare versions in different colors, with a number that says how many there are.',
    ),
  ],
  [
    'What is a key issue?',
    text(
      'A comic in which something important happens for the first time, such as the first appearance of a hero. It is worth more than the issues before and after it, even if these are rarer.',
    ),
  ],
);

/**
 * Kept apart from the terms because these entries answer practical questions instead of defining
 * words. The b elements pass through text unchanged and get their weight from the shared styles.
 * With three entries of one answer each, the result is three headings and three paragraphs,
 * without a section heading of its own, so it reads as a continuation of whatever is placed before
 * it.
 */
const tariffs = questions(
  [
    'I live outside the United States. Do I have to pay tariffs or duties?',
    text(
      'Your purchase may incur <b>tariffs, duties, and customs fees</b>. They depend on the laws of your country, on the <b>final price</b>, on the kind of the piece, and on the country in which it was made. They are not a part of our invoice. By law, we have to declare the true value and may not mark a parcel as a gift.',
    ),
  ],
  [
    'When and to whom do I pay them?',
    text(
      'They are calculated <b>when the parcel reaches customs</b>. The carrier or the customs office then sends you an invoice, by mail, by e-mail, or at your door. If you would like to know in advance how much it will be, ask the customs office of your country. It needs the kind of the piece, its price, and the country in which it was made.',
    ),
  ],
  [
    'What happens if I do not pay them?',
    text(
      'Your parcel is <b>held until all fees have been paid in full</b>. If it is sent back to us, you pay for the way back and for a second shipment, and the sale stays valid. Please tell us early if there is a problem with customs. We can help with papers, such as an invoice or a description of the piece, but we have no influence on what the office decides.',
    ),
  ],
);

/**
 * The parts are plain strings, so + is enough to join them. Both blocks are constants and have to
 * be declared above this point, since reading them earlier would throw while the module loads. The
 * section heading has level 2 and the contact line and the questions have level 3, which keeps
 * them below it in the outline that screen readers use. Only the section has an id; a single
 * question cannot be reached by a fragment.
 */
export const generalQuestions =
  sectionTitle('General questions', 'general_questions') +
  title(
    `Have you not found what you were looking for? Write to us at ${mail(settings.supportEmail)}.`,
  ) +
  words +
  tariffs;
