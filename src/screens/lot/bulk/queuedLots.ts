/*
 * Pairs queued bids with their lots, splits the pairs into pending and invalid, and sums up the
 * pending ones with the buyer's premium.
 */
import type { QueuedBid } from '../../../store/slices/bulkBid';
import type { Lot } from '../../../types/lot';
import { calculateBuyersPremium } from '../../../utils/money/buyersPremium';
import { getLotCardProps } from '../card/getLotCardProps';

export interface QueuedLot {
  lot: Lot;
  bidAmount: number;
}

/** The lots of the queue by whether they still take their bids, and what those could cost. */
export function sortQueuedLots(lots: readonly Lot[], queue: readonly QueuedBid[]) {
  // The result keeps the order of the lots. A queued bid whose lot is not in the list is left out
  // of both groups and the total.
  const queued = lots.flatMap((lot): QueuedLot[] => {
    const bid = queue.find(({ lotId }) => lotId === lot.lot_id);
    return bid ? [{ lot, bidAmount: bid.bidAmount }] : [];
  });
  // Without earlier bids any amount passes, even the price itself. Otherwise it must be higher: at
  // a price of 100, a bid of 100 is invalid and 101 is pending.
  const isPending = ({ lot, bidAmount }: QueuedLot) =>
    lot.number_of_bids === 0 || bidAmount > (getLotCardProps(lot).price ?? 0);
  const pending = queued.filter(isPending);
  const total = pending.reduce(
    (sum, { lot, bidAmount }) =>
      sum + calculateBuyersPremium(bidAmount, lot.buyer_premium, lot.end_timestamp),
    0,
  );
  return { pending, invalid: queued.filter((one) => !isPending(one)), total };
}
