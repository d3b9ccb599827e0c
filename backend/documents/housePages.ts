/*
 * Holds the texts of four pages about the house itself, its vault and its app, in the same shape
 * as the pages on collecting. Two of them stand alone, while the two app pages draw on one common
 * list of sections. That list has to be declared above them, because both read it while the module
 * loads.
 */
import type { SitePage } from './sitePage';

/**
 * The sections follow a piece from its examination through bidding and the close to selling and
 * delivery. The one on extended bidding speaks of “some more minutes” without a number, which fits
 * lots that each bring their own `extended_bidding_duration`.
 */
export const about: SitePage = {
  title: 'How Velmor works',
  lead: 'An auction house for people who collect, run by people who do the same.',
  sections: [
    {
      heading: 'Everything is looked at',
      text: 'Our experts examine every piece before it is listed. Independent companies grade and authenticate cards, comics, and signatures, and each lot says who did it.',
      picture: 'baseball-experts',
    },
    {
      heading: 'Bid what it is worth to you',
      text: 'Name the most that you would pay. We bid for you in small steps, and only as much as it takes to lead. If you are outbid, we tell you at once.',
      picture: 'basketball-bidders',
      link: ['/buy?auction_type=Weekly', 'See the Weekly Auctions'],
    },
    {
      heading: 'Nobody wins by a second',
      text: 'When the time is up, extended bidding begins. Each new bid keeps a lot open for some more minutes, until nobody would like to go any higher.',
      picture: 'football-finish',
    },
    {
      heading: 'Sell what you have outgrown',
      text: 'Send us some pictures. We tell you what your piece could bring and in which sale, take care of the rest, and pay you when it has found its buyer.',
      picture: 'hockey-consignors',
      link: ['/sell', 'Sell on Velmor'],
    },
    {
      heading: 'Home or into the vault',
      text: 'We ship your purchases with insurance, or send them to the Norda Vault, where you can keep them, look at them, and sell them again.',
      picture: 'soccer-collection',
      link: ['/vault', 'About the vault'],
    },
  ],
};

/**
 * The link to the marketplace has its ampersand written as an entity already, so it is ready to
 * stand in HTML as it is; escaping it once more would break the `sort` parameter. The seven
 * business days and the sales tax are promises in fixed text.
 */
export const vault: SitePage = {
  title: 'Your collection in the Norda Vault',
  lead: 'Insured, in the right climate, and always in your pocket.',
  sections: [
    {
      heading: 'Send purchases there',
      text: 'Choose the vault in the checkout. No sales tax is added, and your piece arrives within seven business days.',
      picture: 'baseball-vault',
    },
    {
      heading: 'Look at them at any time',
      text: 'Each piece has its pictures and its papers in your vault account.',
      picture: 'hockey-vault',
    },
    {
      heading: 'Sell without shipping',
      text: 'Offer a piece from the vault on our marketplace. When it is sold, it only changes its shelf.',
      picture: 'basketball-vault',
      link: ['/buy?auction_type=Fixed_Price&amp;sort=Highest_Bids', 'Open the marketplace'],
    },
  ],
};

/**
 * Used by both `app` and `appVideo`, so an edit here changes two pages. The type is given here so
 * that a mistake is reported at the section and not at the pages that use it.
 */
const appSections: SitePage['sections'] = [
  {
    heading: 'Bid from anywhere',
    text: 'Place a maximum bid with two taps, and see live how a lot is doing, also in the last minutes.',
    picture: 'basketball-app',
    link: ['/buy', 'See what is for sale'],
  },
  {
    heading: 'Hear of it first',
    text: 'We tell you when you have been outbid, when a lot that you watch is about to close, and when something new fits a search that you have saved.',
    picture: 'soccer-app',
  },
  {
    heading: 'All that is yours',
    text: 'Bids, purchases, sales, offers, and payouts: your account goes where you go.',
    picture: 'hockey-app',
    link: ['/account/settings', 'Open your account'],
  },
  {
    heading: 'Pay safely',
    text: 'Pay with your card or your bank account, and follow your parcel until it is at your door.',
    picture: 'baseball-app',
  },
];

/**
 * Uses the common array itself and not a copy, so changing `app.sections` at run time would change
 * `appSections` too.
 */
export const app: SitePage = {
  title: 'Velmor in your pocket',
  lead: 'The whole auction house as an app for your phone.',
  sections: appSections,
  message: { appLandingPageHeight: 4000 },
};

/**
 * Spreads the common sections into a new array behind one of its own, which makes 1 + 4 = 5. Its
 * `message` has another key than that of `app`, though both hold 4000, so the two can't be
 * swapped.
 */
export const appVideo: SitePage = {
  title: 'See the Velmor app at work',
  lead: 'From the first look at a lot to the winning bid, in less than a minute.',
  sections: [
    {
      heading: 'A bid in three steps',
      text: 'Find a lot, say how far you would go, and confirm. The app does the rest, while you watch the game.',
      picture: 'football-video',
    },
    ...appSections,
  ],
  message: { appVideoFrameHeight: 4000 },
};
