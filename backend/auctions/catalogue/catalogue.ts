/*
 * Builds the whole collection in memory: auctions from the plans, their lots, the fixed-price
 * listings, and the past of the ready-made people. One seeded random source feeds all generated
 * lots in turn, and times are offsets in milliseconds added to the opening time. Showpieces are
 * placed once the generated lots exist, then neighbours are linked, and involvePeople comes last
 * because it picks from the finished list and writes winners and sellers into it.
 */
import { FIXED_PRICE_AUCTION, type Lot } from '../../core/lot';
import { Random } from '../../core/random';
import type { Auction } from '../auction';
import { type Involvement, involvePeople } from './involvement';
import { makeItem } from './items';
import { type AuctionPlan, auctionPlans, LISTINGS } from './plans';
import { placeShowpieces } from './showpieces';

export interface Catalogue {
  auctions: Auction[];
  lots: Lot[];
  /** What the ready-made people have already done with these lots. */
  involvement: Involvement;
}

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;

/** The same things at every start; only their times depend on when the house opens. */
export function makeCatalogue(now: number, origin: string): Catalogue {
  // Every draw moves this shared sequence on, so one more draw or one more lot in an early plan
  // changes everything generated after it.
  const random = new Random('the collection');
  const auctions = auctionPlans.map((plan) => announce(plan, now));
  const lots = auctionPlans.flatMap((plan) =>
    Array.from({ length: plan.lots }, (_, index) => auctionLot(random, plan, index, now)),
  );
  for (let index = 0; index < LISTINGS; index++) lots.push(listing(random, index, now));
  placeShowpieces(lots, now, origin);
  linkNeighbours(lots);
  return { auctions, lots, involvement: involvePeople(lots, now) };
}

function announce(plan: AuctionPlan, now: number): Auction {
  return {
    auction_id: plan.id,
    auction_slug: plan.id,
    title: plan.title,
    auction_type: plan.kind,
    start_timestamp: at(now + plan.starts),
    end_timestamp: at(now + plan.ends),
    buyer_premium: 22,
    extended_bidding_duration: String(plan.extension),
    description: plan.about,
    primary_image_name: 'cover',
  };
}

/**
 * The fields that auction lots and listings share. The item is spread last, so its fields win over
 * those set here. Cubing the draws keeps most counts low: a draw of 0.5 gives 11 watchers, not 45.
 */
function common(random: Random, id: string, theme: AuctionPlan['theme']) {
  const item = makeItem(random, theme);
  const pictures = random.whole(2, 4);
  // The pictures are cut from the front of the list, so 'front', the primary image and thumbnail,
  // is there for any count.
  const images = ['front', 'back', 'detail', 'label'].slice(0, pictures);
  return {
    lot_id: id,
    meta_slug: `${slugOf(item.title ?? '')}-${id}`,
    meta_title: item.title ?? '',
    collectible_id: `c${id}`,
    seller_id: `consignor-${random.whole(1, 60)}`,
    number_of_watchers: Math.floor(random.next() ** 3 * 90),
    views_last_day: Math.floor(random.next() ** 3 * 900),
    is_trending: random.chance(0.06),
    images,
    primary_image_name: 'front',
    thumbnail_name: 'front',
    ...item,
  };
}

function auctionLot(random: Random, plan: AuctionPlan, index: number, now: number): Lot {
  // Lot index 4 of the third plan gets 102004. A plan with more than 1000 lots would run into the
  // ids of the next one.
  const id = `${100_000 + auctionPlans.indexOf(plan) * 1000 + index}`;
  // With a gap the lots close one after another, the first one gap from now; otherwise all end
  // with the auction.
  const ends = plan.apart ? (index + 1) * plan.apart : plan.ends;
  const isElite = plan.kind === 'Elite';
  const minimum = random.pick(isElite ? [500, 1000, 2500, 5000] : [1, 5, 10, 20, 50]);
  // An auction that has yet to start has no bids, and about a tenth of the other lots get none
  // either.
  const bids = plan.starts > 0 || random.chance(0.1) ? 0 : random.whole(1, 32);
  const worth = (isElite ? 900 : 18) * Math.exp(random.next() ** 2 * (isElite ? 5 : 6));
  // A single bid stands at the opening price. With minimum 10, 8 bids and a draw of 0.5 in an
  // ordinary auction, worth is about 80.7 and the sum 106.7, which tidy makes 105.
  const price = bids < 2 ? minimum : tidy(minimum + bids * 2 + worth);
  // Zero means no reserve, which any price meets. The factor 1.3 tends to leave a lot short:
  // minimum 1000, worth 2000 and 10 bids give a price of 3000 against a reserve of 3600.
  const reserve =
    isElite && random.chance(0.3) ? tidy(minimum + worth * random.pick([0.6, 0.9, 1.3])) : 0;
  const { status, end } = stateAt(random, plan, ends, bids, price >= reserve);
  const isDone = status === 'Completed_Sold' || status === 'Completed_Unsold';

  // The conditional spreads leave a field out altogether when it does not apply. BidBook relies on
  // this: without current_price a lot has no leader and no history.
  return {
    ...common(random, id, plan.theme),
    lot_number: index + 1,
    auction_id: plan.id,
    auction_type: plan.kind,
    auction_name: plan.title,
    auction_title: plan.title,
    buyer_premium: 22,
    extended_bidding_duration: String(plan.extension),
    status,
    start_timestamp: at(now + plan.starts),
    end_timestamp: at(now + end),
    has_end_timestamp_changed: end !== ends,
    created_at: at(now + plan.starts - 6 * DAY),
    min_bid_price: minimum,
    number_of_bids: bids,
    ...(bids > 0
      ? {
          current_price: price,
          last_bid_timestamp: at(now + Math.min(end, 0) - random.whole(1, 60 * 24) * MINUTE),
        }
      : {}),
    ...(reserve > 0 ? { reserve_amount: reserve } : {}),
    ...(isDone && bids > 0 ? { final_price: price } : {}),
    ...(status === 'Completed_Sold' ? { winner_id: `rival-${random.whole(1, 40)}` } : {}),
  };
}

/**
 * The order of the checks matters: not yet started, still running, extended, and only then
 * completed.
 */
function stateAt(
  random: Random,
  plan: AuctionPlan,
  ends: number,
  bids: number,
  isReserveMet: boolean,
): { status: Lot['status']; end: number } {
  if (plan.starts > 0) return { status: 'Preview', end: ends };
  if (ends > 0) return { status: 'Live', end: ends };
  // An hour after the regular end some lots still draw bids.
  if (ends > -3 * 60 * MINUTE && bids > 1 && random.chance(0.15)) {
    // The new end lies some minutes ahead of now, so it differs from the regular one and
    // auctionLot marks the end as changed.
    return { status: 'Extended_Bidding', end: random.whole(4, plan.extension) * MINUTE };
  }
  // A lot without bids goes unsold even when it has no reserve.
  return { status: bids > 0 && isReserveMet ? 'Completed_Sold' : 'Completed_Unsold', end: ends };
}

function listing(random: Random, index: number, now: number): Lot {
  const id = `${200_000 + index}`;
  const isSold = random.chance(0.12);
  // Prices start at 20 and thin out towards 8000; a draw of 0.5 gives about 167, tidied to 165.
  const price = tidy(20 * Math.exp(random.next() ** 1.5 * 6));
  const createdAt = now - random.whole(1, 90 * 24) * 60 * MINUTE;
  const allowsOffers = random.chance(0.7);
  return {
    ...common(random, id, 'everything'),
    auction_id: FIXED_PRICE_AUCTION,
    auction_type: 'Fixed_Price',
    buyer_premium: 0,
    status: isSold ? 'Completed_Sold' : 'Live',
    start_timestamp: at(createdAt),
    created_at: at(createdAt),
    current_price: random.chance(0.05) ? price + 0.5 : price,
    allow_offers: allowsOffers,
    number_of_offers: 0,
    number_of_pending_offers: 0,
    ...(isSold
      ? {
          sold_at: at(createdAt + (now - createdAt) * random.next()),
          final_price: price,
          winner_id: `rival-${random.whole(1, 40)}`,
        }
      : {}),
  };
}

/** Lots know the ones before and after them in the same auction. */
function linkNeighbours(lots: Lot[]): void {
  for (const [index, next] of lots.entries()) {
    const lot = lots[index - 1];
    // Relies on the lots of an auction standing side by side in order. Listings share one auction
    // id but have no lot number, so they stay unlinked.
    if (!lot || lot.auction_id !== next.auction_id || !next.lot_number) continue;
    lot.next_slug = next.meta_slug;
    lot.next_lot_number = next.lot_number;
    next.prev_slug = lot.meta_slug;
    next.prev_lot_number = lot.lot_number;
  }
}

/** An amount as people bid it: two leading digits, the rest fives and noughts. */
function tidy(amount: number): number {
  // The unit grows with the amount: 5 from 100, 50 from 1000, so 1234 becomes 1250. Below 100
  // amounts only round to whole numbers, and the result is at least 1.
  const unit = 10 ** Math.max(0, Math.floor(Math.log10(amount)) - 2) * 5;
  return Math.max(1, amount < 100 ? Math.round(amount) : Math.round(amount / unit) * unit);
}

function slugOf(title: string): string {
  return title
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '')
    .slice(0, 60);
}

function at(time: number): string {
  return new Date(time).toISOString();
}
