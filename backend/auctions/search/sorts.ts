import type { Lot } from '../../core/lot';

type Compare = (a: Lot, b: Lot) => number;

const up =
  (value: (lot: Lot) => number): Compare =>
  (a, b) =>
    value(a) - value(b);
const down =
  (value: (lot: Lot) => number): Compare =>
  (a, b) =>
    value(b) - value(a);

/** ISO times of one form sort as they read. */
const earliest =
  (value: (lot: Lot) => string | undefined): Compare =>
  (a, b) =>
    compare(value(a) ?? '9', value(b) ?? '9');
const latest =
  (value: (lot: Lot) => string | undefined): Compare =>
  (a, b) =>
    compare(value(b) ?? '', value(a) ?? '');

function compare(a: string, b: string): number {
  return a < b ? -1 : a > b ? 1 : 0;
}

/** What a buyer would pay now: the hammer price, the bid, or what bidding starts at. */
export function priceOf(lot: Lot): number {
  return lot.final_price ?? lot.current_price ?? lot.min_bid_price ?? 0;
}

const number = (lot: Lot) => lot.lot_number ?? Number.MAX_SAFE_INTEGER;
const bids = (lot: Lot) => lot.number_of_bids ?? 0;
const interest = (lot: Lot) => lot.number_of_watchers * 10 + lot.views_last_day;

/** How lots are ordered, by the query type of the request. */
export const sorts: Record<string, Compare> = {
  Featured: up(number),
  Highest_Lot_Number: down((lot) => lot.lot_number ?? 0),
  Ending_Soonest: earliest((lot) => lot.end_timestamp),
  Starting_Soonest: earliest((lot) => lot.start_timestamp),
  Highest_Bids: down(priceOf),
  Highest_Bid: down(priceOf),
  Lowest_Bids: up(priceOf),
  Lowest_Bid: up(priceOf),
  Affordable_Fixed_Price: up(priceOf),
  Most_Bids: down(bids),
  Least_Bids: up(bids),
  Most_Views: down((lot) => lot.views_last_day),
  Most_Recent_Bids: latest((lot) => lot.last_bid_timestamp),
  Most_Recent: latest((lot) => lot.sold_at ?? lot.end_timestamp),
  Recently_Started: latest((lot) => lot.start_timestamp),
  Recently_Created: latest((lot) => lot.created_at),
  Market_Place_Listing: latest((lot) => lot.created_at),
  Recommended: down(interest),
};
