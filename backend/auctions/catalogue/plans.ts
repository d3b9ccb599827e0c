/*
 * Sets out the auctions of the catalogue as plain data: some over, some running, some still to
 * come. Times are offsets, negative for what lies before the start, so the mix of states does not
 * depend on the date. EndlessRound reads the plans as well and gives further turns to the lots of
 * those that have apart.
 */
import type { AuctionKind } from '../../core/lot';
import type { themes } from './items';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/** How an auction of the catalogue comes about. Times are milliseconds from the start of the house. */
export interface AuctionPlan {
  /**
   * Has to be unique: EndlessRound compares it with the auction_id of auctions and lots, and takes
   * the first auction that matches.
   */
  id: string;
  title: string;
  kind: AuctionKind;
  starts: number;
  ends: number;
  /**
   * In a plan with apart, this number times apart is the length of a round, after which a lot can
   * come up again.
   */
  lots: number;
  /**
   * Being a key of themes, a theme that does not exist fails the type check.
   */
  theme: keyof typeof themes;
  about: string;
  /** Minutes of extended bidding. */
  extension: number;
  /** Lots end one after the other, this far apart, in place of all at the end of the auction. */
  apart?: number;
}

/**
 * The closing-round has 400 lots three minutes apart, so it ends after 400 * 3 minutes, which is
 * 20 hours; its lots, ends and apart have to change together. The weekly auctions join up: one
 * ends and the next starts at -12 days, and again at -5 days. The elite-closing auction ended an
 * hour before the start, within the three hours for which the auctions route still counts it as
 * active.
 */
export const auctionPlans: AuctionPlan[] = [
  {
    id: 'weekly-current',
    title: 'Weekly Auction',
    kind: 'Weekly',
    starts: -5 * DAY,
    ends: 2 * DAY + 5 * HOUR,
    lots: 900,
    theme: 'everything',
    about: 'New every week: cards, comics and memorabilia for every purse.',
    extension: 10,
  },
  {
    id: 'closing-round',
    title: 'Closing Round the Clock',
    kind: 'Weekly',
    starts: -2 * DAY,
    ends: 400 * 3 * MINUTE,
    lots: 400,
    theme: 'everything',
    about: 'A lot closes every three minutes, day and night.',
    extension: 5,
    apart: 3 * MINUTE,
  },
  {
    id: 'elite-autumn',
    title: 'Elite Auction: Icons of the Game',
    kind: 'Elite',
    starts: -8 * DAY,
    ends: 6 * DAY + 2 * HOUR,
    lots: 350,
    theme: 'sport',
    about: 'The finest sports cards and memorabilia, each chosen by our experts.',
    extension: 30,
  },
  {
    id: 'golden-age',
    title: 'Heroes of the Golden Age',
    kind: 'Thematic',
    starts: -3 * DAY,
    ends: 4 * DAY + 3 * HOUR,
    lots: 300,
    theme: 'comics',
    about: 'First issues, key issues and original art from eight decades of heroes.',
    extension: 15,
  },
  {
    id: 'elite-preview',
    title: 'Elite Auction: The Winter Cabinet',
    kind: 'Elite',
    starts: 3 * DAY,
    ends: 17 * DAY,
    lots: 250,
    theme: 'everything',
    about: 'Have a first look at what opens for bids in three days.',
    extension: 30,
  },
  {
    id: 'creatures-preview',
    title: 'Creatures & Cartridges',
    kind: 'Thematic',
    starts: 5 * DAY,
    ends: 12 * DAY,
    lots: 150,
    theme: 'fantasy',
    about: 'Creature cards, sealed boxes and the games that started it all.',
    extension: 15,
  },
  {
    id: 'elite-closing',
    title: 'Elite Auction: Summer Classics',
    kind: 'Elite',
    starts: -15 * DAY,
    ends: -1 * HOUR,
    lots: 350,
    theme: 'sport',
    about: 'Regular bidding has ended; a few lots are still being fought for.',
    extension: 30,
  },
  {
    id: 'weekly-last',
    title: 'Weekly Auction, Last Week',
    kind: 'Weekly',
    starts: -12 * DAY,
    ends: -5 * DAY,
    lots: 800,
    theme: 'everything',
    about: 'See what last week brought.',
    extension: 10,
  },
  {
    id: 'weekly-before',
    title: 'Weekly Auction, Two Weeks Ago',
    kind: 'Weekly',
    starts: -19 * DAY,
    ends: -12 * DAY,
    lots: 700,
    theme: 'everything',
    about: 'Results of two weeks ago.',
    extension: 10,
  },
  {
    id: 'elite-spring',
    title: 'Elite Auction: Spring Premier',
    kind: 'Elite',
    starts: -50 * DAY,
    ends: -36 * DAY,
    lots: 500,
    theme: 'sport',
    about: 'Records fell in spring. These are the results.',
    extension: 30,
  },
  {
    id: 'silver-age',
    title: 'Silver Age Comics',
    kind: 'Thematic',
    starts: -66 * DAY,
    ends: -59 * DAY,
    lots: 300,
    theme: 'comics',
    about: 'A complete run of a private collection, now with new owners.',
    extension: 15,
  },
];

export const LISTINGS = 500;
