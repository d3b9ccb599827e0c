import type { Lot } from '../types/lot';

/** A live lot at $100 with three bids, which ends in half an hour. */
export function makeLot(changes: Partial<Lot> = {}): Lot {
  const { lot_id = '1' } = changes;
  return {
    lot_id,
    title: `Lot ${lot_id}`,
    meta_slug: `lot-${lot_id}`,
    lot_number: 1,
    auction_id: 'weekly',
    status: 'Live',
    current_price: 100,
    min_bid_price: 50,
    number_of_bids: 3,
    end_timestamp: new Date(Date.now() + 30 * 60_000).toISOString(),
    ...changes,
  };
}
