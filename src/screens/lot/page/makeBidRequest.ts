import { getVersion, PLATFORM } from '../../../platform/device';
import type { BidRequest } from '../../../types/bid';
import { getIncrementAmount } from '../../../utils/money/bidIncrements';
import type { BiddingState } from './bidding';

/** A maximum bid, as the house wants it; nothing for a lot that has no price to start from. */
export function makeBidRequest(state: BiddingState, amount: number): BidRequest | undefined {
  const { lot, currentBid } = state;
  if (!lot || !currentBid) return undefined;
  const minPrice = Number(lot.min_bid_price ?? 0);
  return {
    lot_id: lot.lot_id,
    lot_number: Number(lot.lot_number),
    auction_id: lot.auction_id ?? '',
    maximum_bid: amount,
    bid_type: 'Maximum',
    min_bid_price: minPrice,
    increment_value: getIncrementAmount(currentBid),
    platform: PLATFORM,
    version: getVersion() || undefined,
  };
}
