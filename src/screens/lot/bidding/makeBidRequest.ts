import { getVersion, PLATFORM } from '../../../platform/device';
import type { BidRequest } from '../../../types/bid';
import type { Lot } from '../../../types/lot';
import { getIncrementAmount } from '../../../utils/money/bidIncrements';

/** A maximum bid, as the house wants it. Its step follows from the lot's current bid. */
export function makeBidRequest(
  lot: Lot,
  maximum: number,
  currentBid = lot.current_price,
): BidRequest {
  const openingBid = Number(lot.min_bid_price ?? 0);
  return {
    lot_id: lot.lot_id,
    lot_number: Number(lot.lot_number ?? 0),
    auction_id: lot.auction_id ?? '',
    maximum_bid: maximum,
    bid_type: 'Maximum',
    min_bid_price: openingBid,
    increment_value: getIncrementAmount(Number(currentBid || openingBid)),
    platform: PLATFORM,
    version: getVersion() || undefined,
  };
}
