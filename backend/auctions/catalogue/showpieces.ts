import type { Lot } from '../../core/lot';
import { people } from '../../core/people';

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;

interface Showpiece {
  slug: string;
  /** The auction and lot number that it takes the place of. */
  auction: string;
  number: number;
  /** Minutes until its end. */
  ends?: number;
  changes: Partial<Lot>;
  /** The maximum bid that a rival has placed on it. */
  rivalMaximum?: number;
  /** Extended bidding is open to everybody, but for lots with this mark. */
  earlierBiddersOnly?: boolean;
}

/** Lots that are always the same, to try out one thing with each. Rivals leave them alone. */
export const showpieces: Showpiece[] = [
  {
    slug: 'nobody-has-bid',
    auction: 'weekly-current',
    number: 11,
    changes: { min_bid_price: 20, current_price: undefined, number_of_bids: 0 },
  },
  {
    slug: 'a-rival-goes-to-500',
    auction: 'weekly-current',
    number: 12,
    changes: { min_bid_price: 20, current_price: 100, number_of_bids: 6 },
    rivalMaximum: 500,
  },
  {
    slug: 'ends-in-two-minutes',
    auction: 'weekly-current',
    number: 13,
    ends: 2,
    changes: { min_bid_price: 10, current_price: 64, number_of_bids: 9 },
    rivalMaximum: 64,
  },
  {
    slug: 'ends-in-45-minutes',
    auction: 'weekly-current',
    number: 14,
    ends: 45,
    changes: { min_bid_price: 50, current_price: 310, number_of_bids: 12 },
    rivalMaximum: 325,
  },
  {
    slug: 'extended-for-everybody',
    auction: 'weekly-current',
    number: 15,
    ends: 9,
    changes: {
      status: 'Extended_Bidding',
      has_end_timestamp_changed: true,
      min_bid_price: 10,
      current_price: 180,
      number_of_bids: 14,
    },
    rivalMaximum: 180,
  },
  {
    slug: 'extended-for-earlier-bidders',
    auction: 'elite-closing',
    number: 11,
    ends: 25,
    changes: {
      status: 'Extended_Bidding',
      has_end_timestamp_changed: true,
      min_bid_price: 500,
      current_price: 2_400,
      number_of_bids: 17,
      reserve_amount: undefined,
      winner_id: undefined,
      final_price: undefined,
    },
    rivalMaximum: 2_400,
    earlierBiddersOnly: true,
  },
  {
    slug: 'reserve-not-met',
    auction: 'elite-autumn',
    number: 11,
    changes: {
      min_bid_price: 500,
      current_price: 1_500,
      reserve_amount: 4_000,
      number_of_bids: 8,
    },
    rivalMaximum: 1_600,
  },
  {
    slug: 'of-the-seller',
    auction: 'weekly-current',
    number: 16,
    changes: {
      seller_id: people.seller.id,
      min_bid_price: 20,
      current_price: 75,
      number_of_bids: 4,
    },
    rivalMaximum: 80,
  },
  {
    slug: 'ships-in-a-crate',
    auction: 'weekly-current',
    number: 17,
    changes: { enable_custom_shipping: true },
  },
  {
    slug: 'without-pictures',
    auction: 'weekly-current',
    number: 18,
    changes: { images: [], primary_image_name: undefined, thumbnail_name: undefined },
  },
  { slug: 'without-title', auction: 'weekly-current', number: 19, changes: { title: undefined } },
  {
    slug: 'without-price',
    auction: 'weekly-current',
    number: 21,
    changes: { min_bid_price: undefined, current_price: undefined, number_of_bids: 0 },
  },
  {
    slug: 'priced-in-cents',
    auction: 'weekly-current',
    number: 20,
    changes: { min_bid_price: 5, current_price: 42.5, number_of_bids: 7 },
    rivalMaximum: 45,
  },
  {
    slug: 'passed-below-reserve',
    auction: 'elite-closing',
    number: 12,
    changes: {
      status: 'Completed_Unsold',
      min_bid_price: 500,
      current_price: 3_000,
      final_price: 3_000,
      reserve_amount: 5_000,
      number_of_bids: 11,
      winner_id: undefined,
    },
  },
  {
    slug: 'won-by-the-buyer',
    auction: 'elite-closing',
    number: 13,
    changes: {
      status: 'Completed_Sold',
      min_bid_price: 500,
      current_price: 1_750,
      final_price: 1_750,
      reserve_amount: undefined,
      number_of_bids: 13,
      winner_id: people.buyer.id,
    },
  },
];

const bySlug = new Map(showpieces.map((showpiece) => [showpiece.slug, showpiece]));

export const isShowpiece = (lot: Lot) => bySlug.has(lot.meta_slug);

export const rivalMaximumOf = (lot: Lot) => bySlug.get(lot.meta_slug)?.rivalMaximum;

export const isOpenToEarlierBiddersOnly = (lot: Lot) =>
  bySlug.get(lot.meta_slug)?.earlierBiddersOnly === true;

export function placeShowpieces(lots: Lot[], now: number, origin: string): void {
  for (const { slug, auction, number, ends, changes } of showpieces) {
    const lot = lots.find((one) => one.auction_id === auction && one.lot_number === number);
    if (!lot) throw new Error(`No place for ${slug}`);
    Object.assign(lot, changes, { meta_slug: slug });
    if (ends) lot.end_timestamp = new Date(now + ends * MINUTE).toISOString();
    else if (lot.status.startsWith('Completed')) {
      lot.end_timestamp = new Date(now - DAY / 24).toISOString();
    }
  }
  showPicturesOfOthers(lots, origin);
}

/** Some cards have their pictures on the grader's site, the older of these without a large one. */
function showPicturesOfOthers(lots: Lot[], origin: string): void {
  const cards = lots.filter((lot) => lot.item_type === 'Single Cards' && !isShowpiece(lot));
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
