/*
 * Builds a fixed set of listings in states that a buyer or seller can meet, such as for sale or
 * sold. Shared sets of changes are spread into one row per listing, and the rows become showpieces
 * whose changes are laid over lots of the fixed-price auction. Properties set to undefined matter
 * there: they wipe out what the lot held before.
 */
import { FIXED_PRICE_AUCTION, type Lot } from '../../core/lot';
import { people } from '../../core/people';
import type { Showpiece } from './showpiece';

/** What listings in one state have in common, whatever they were before. */
const listed: Partial<Lot> = {
  status: 'Live',
  seller_id: 'consignor-7',
  allow_offers: true,
  sold_at: undefined,
  final_price: undefined,
  winner_id: undefined,
};
const ofSeller = { ...listed, seller_id: people.seller.id };
/**
 * The const assertion keeps the status a literal type in place of a plain string.
 */
const sold = { ...listed, status: 'Completed_Sold', winner_id: 'rival-7' } as const;
const bought = { ...sold, winner_id: people.buyer.id };

/**
 * The place of a row decides its number, from 11 for the first to 25 for the fifteenth, so a row
 * put in the middle moves the later ones to other lots.
 */
const listings: [slug: string, changes: Partial<Lot>, further?: Partial<Showpiece>][] = [
  ['buy-it-now', { ...listed, allow_offers: false, current_price: 120 }],
  ['make-an-offer', { ...listed, current_price: 400 }],
  ['make-a-high-offer', { ...listed, current_price: 24_000 }],
  ['cannot-be-bought', { ...listed, current_price: 80 }, { refusesBuyers: true }],
  ['listing-sold', { ...sold, current_price: 75, final_price: 75 }],
  ['listing-bought-by-the-buyer', { ...bought, current_price: 90, final_price: 90 }],
  ['offer-accepted', { ...bought, current_price: 150, final_price: 110 }],
  ['offer-pending', { ...listed, current_price: 300 }],
  ['offer-declined', { ...listed, current_price: 300 }],
  ['offer-expired', { ...listed, current_price: 300 }],
  ['counteroffer-received', { ...ofSeller, current_price: 200 }],
  ['counteroffer-sent', { ...ofSeller, current_price: 200 }],
  ['listed-by-the-seller', { ...ofSeller, current_price: 60 }],
  ['offers-for-the-seller', { ...ofSeller, current_price: 500 }],
  [
    'listing-sold-by-the-seller',
    { ...sold, seller_id: people.seller.id, current_price: 45, final_price: 45 },
  ],
];

/** Listings that are always the same, to try out one thing with each. */
export const listingsToTry: Showpiece[] = listings.map(([slug, changes, further], index) => ({
  slug,
  auction: FIXED_PRICE_AUCTION,
  number: 11 + index,
  changes,
  ...further,
}));
