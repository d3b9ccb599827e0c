/*
 * Lays the showpieces over lots of the catalogue and answers questions about them later.
 * placeShowpieces writes the slug of a showpiece into its lot, and the small lookups find the
 * showpiece again by that slug; for an ordinary lot they give undefined or false.
 */
import { isListing, type Lot } from '../../core/lot';
import { listingsToTry } from './listingsToTry';
import { lotsToTry } from './lotsToTry';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;

const showpieces = [...lotsToTry, ...listingsToTry];
/**
 * If two showpieces had the same slug, the later one would win.
 */
const bySlug = new Map(showpieces.map((showpiece) => [showpiece.slug, showpiece]));

export const isShowpiece = (lot: Lot) => bySlug.has(lot.meta_slug);

export const rivalMaximumOf = (lot: Lot) => bySlug.get(lot.meta_slug)?.rivalMaximum;

export const buyerMaximumOf = (lot: Lot) => bySlug.get(lot.meta_slug)?.buyerMaximum;

export const refusesBuyers = (lot: Lot) => bySlug.get(lot.meta_slug)?.refusesBuyers === true;

export const isOpenToEarlierBiddersOnly = (lot: Lot) =>
  bySlug.get(lot.meta_slug)?.earlierBiddersOnly === true;

export function placeShowpieces(lots: Lot[], now: number, origin: string): void {
  for (const { slug, auction, number, ends, changes } of showpieces) {
    // Numbers count from 1 within the auction, so number 11 takes the lot at index 10.
    const lot = lots.filter((one) => one.auction_id === auction)[number - 1];
    if (!lot) throw new Error(`No place for ${slug}`);
    Object.assign(lot, changes, { meta_slug: slug });
    // An end of 0 counts as none given.
    if (ends) lot.end_timestamp = new Date(now + ends * MINUTE).toISOString();
    else if (lot.status.startsWith('Completed')) {
      // A listing records its end as the time of sale, another lot as the end of bidding.
      lot[isListing(lot) ? 'sold_at' : 'end_timestamp'] = new Date(now - HOUR).toISOString();
    }
    // The lot whose place it took may have had no bids, or none that are left.
    if (!lot.number_of_bids) lot.last_bid_timestamp = undefined;
    else lot.last_bid_timestamp ??= new Date(now - 2 * HOUR).toISOString();
  }
  // Comes after the loop because isShowpiece goes by the slugs set there.
  showPicturesOfOthers(lots, origin);
}

/** Some cards have their pictures on the grader's site, the older of these without a large one. */
function showPicturesOfOthers(lots: Lot[], origin: string): void {
  const cards = lots.filter((lot) => lot.item_type === 'Single Cards' && !isShowpiece(lot));
  // Takes the cards at places 50, 250, 450 and so on.
  for (const [index, lot] of cards.filter((_, place) => place % 200 === 50).entries()) {
    const address = `${origin}/public/Lots/${lot.lot_id}/front`;
    lot.external_images = [
      {
        small: `${address}@1x`,
        medium: `${address}@2x`,
        large: `${address}@3x`,
        ...(index % 2 ? { xlarge: `${address}@4x` } : {}),
      },
    ];
  }
}
