/*
 * Holds the texts of three pages about collecting as plain data, with no logic of its own. Each
 * page has a title, a lead and a list of sections, and a section names its picture by a key and
 * may carry one link, written as the address followed by its label. The order in the list is the
 * order in which the text is meant to be read. Here the last section of each page has a link, so a
 * reader who gets to the end has somewhere to go.
 */
import type { SitePage } from './sitePage';

/**
 * The first four sections follow the ages of comics in time, so a new one belongs at its place
 * among them and not at the end. Grading and selling come after. Only the first and the last
 * section have a link, one for buyers and one for sellers; the others simply leave the field out.
 */
export const comics: SitePage = {
  title: 'Comics at Velmor',
  lead: 'From the newsstand of 1938 to the cover that everybody talks about today.',
  sections: [
    {
      heading: 'The Golden Age',
      text: 'The first heroes in capes appeared on cheap paper, and most copies were read to pieces. What has survived is among the rarest things that we sell.',
      picture: 'comic-golden-age',
      link: ['/buy/c/comics', 'Browse all comics'],
    },
    {
      heading: 'The Silver Age',
      text: 'Heroes got neighbors, rent, and bad moods. The first appearances of these years are what most collections are built around.',
      picture: 'comic-silver-age',
    },
    {
      heading: 'The Bronze Age',
      text: 'Darker stories, new teams, and covers that still hang on walls. Many key issues can be found in high grades.',
      picture: 'comic-bronze-age',
    },
    {
      heading: 'Modern issues',
      text: 'Small print runs, variant covers, and characters who reach the cinema faster than the second printing reaches the shops.',
      picture: 'comic-modern-age',
    },
    {
      heading: 'How grades work',
      text: 'An independent company looks at the cover, the corners, the spine, and the color of the pages, gives a grade up to 10, and seals the comic in a holder.',
      picture: 'comic-grades',
    },
    {
      heading: 'Sell your comics',
      text: 'A single key issue or a garage full of boxes: our experts tell you what should be graded, what sells best as a run, and when.',
      picture: 'comic-boxes',
      link: ['/sell', 'Sell on Velmor'],
    },
  ],
};

/**
 * The terms in these texts, such as the first weekend of the month, the start at $10 and the
 * missing reserve, are fixed words that no auction data feeds, so they have to be edited by hand
 * when the terms change. `Weekly` in the link is spelled like the `AuctionKind` of a lot, and the
 * capitals in `/AuctionsCalendar` matter, since paths are case-sensitive.
 */
export const kelvara: SitePage = {
  title: 'The Kelvara program',
  lead: 'Cards from the archive of their maker, offered for the first time.',
  sections: [
    {
      heading: 'Straight from the archive',
      text: 'Kelvara has kept a copy of almost everything that it has ever printed. Together we now open these drawers, one decade at a time.',
      picture: 'baseball-archive',
    },
    {
      heading: 'Proofs and uncut sheets',
      text: 'See cards as the printers saw them: with notes at the edge, in colors that were never used, and side by side on the sheet.',
      picture: 'football-archive',
    },
    {
      heading: 'With a letter of origin',
      text: 'Each piece comes with a numbered letter from Kelvara that says in which drawer it lay, and when it was taken out.',
      picture: 'hockey-archive',
    },
    {
      heading: 'Every month in our Weekly Auctions',
      text: 'On the first weekend of each month, a new part of the archive comes up for auction. All lots begin at $10 and have no reserve.',
      picture: 'basketball-archive',
      link: ['/buy?auction_type=Weekly', 'See the Weekly Auctions'],
    },
    {
      heading: 'The best pieces in Elite Auctions',
      text: 'Original paintings, first proofs, and the only known sheets are kept for our Elite Auctions.',
      picture: 'soccer-archive',
      link: ['/AuctionsCalendar', 'Open the calendar'],
    },
  ],
};

/**
 * The figures only describe the index; nothing here calculates it. The rules belong together and
 * should be changed together: one hundred cards, six sales a year, the last three prices. The
 * apostrophe in “buyer’s” is the curved one, as a straight one would end the string.
 */
export const velmor100: SitePage = {
  title: 'Inside the Velmor 100',
  lead: 'One hundred cards that tell how the whole market is doing.',
  sections: [
    {
      heading: 'What it is',
      text: 'The Velmor 100 follows the prices of one hundred cards that are sold often enough to compare them. It began at 1,000 points.',
      picture: 'baseball-index',
    },
    {
      heading: 'How cards are chosen',
      text: 'A card has to come up at least six times a year in the same grade. Twice a year our experts replace those that have become too rare.',
      picture: 'basketball-index',
    },
    {
      heading: 'How it is calculated',
      text: 'We take the average of the last three prices of each card, with the buyer’s premium, and leave out sales that were canceled.',
      picture: 'football-index',
    },
    {
      heading: 'What it is good for',
      text: 'It shows whether a price is unusual for a card, or whether all cards have moved. It is no advice to buy or to sell anything.',
      picture: 'hockey-index',
      link: ['/results', 'See past results'],
    },
  ],
};
