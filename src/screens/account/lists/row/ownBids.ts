import { getBiddingLots } from '../../../../api/bidding';
import type { Lot } from '../../../../types/lot';

interface OwnBids {
  /** When they were asked for. */
  at: number;
  lots: Lot[];
}

let pending: Promise<OwnBids> | undefined;

async function load(): Promise<OwnBids> {
  const at = performance.now();
  const { body } = await getBiddingLots({ queryType: 'Active', sortType: 'Ending_Soonest' });
  pending = undefined;
  return { at, lots: body.lots ?? [] };
}

/** The user's maximum bid on a running lot, if any. Rows that ask together share one request. */
export async function getMaxBidForUser(lotId: string): Promise<{ at: number; maxBid?: number }> {
  pending ??= load();
  const { at, lots } = await pending;
  return { at, maxBid: lots.find(({ lot_id }) => lot_id === lotId)?.max_bid };
}
