/*
 * Builds the request for a maximum bid from a lot, with defaults for missing fields and the
 * device's platform and version.
 */
import { getVersion, PLATFORM } from '../../../platform/device';
import type { BidRequest } from '../../../types/bid';
import type { Lot } from '../../../types/lot';
import { getIncrementAmount } from '../../../utils/money/bidIncrements';

/** A maximum bid on a lot, whose step follows from the lot's current bid. */
export function createBidRequest(
  lot: Lot,
  maximum: number,
  currentBid = lot.current_price,
): BidRequest {
  // A current bid of 0 counts as none: the increment is then looked up for min_bid_price, or for 0
  // without one.
  return {
    lot_id: lot.lot_id,
    lot_number: Number(lot.lot_number ?? 0),
    auction_id: lot.auction_id ?? '',
    maximum_bid: maximum,
    bid_type: 'Maximum',
    min_bid_price: Number(lot.min_bid_price ?? 0),
    increment_value: getIncrementAmount(Number(currentBid || lot.min_bid_price || 0)),
    platform: PLATFORM,
    version: getVersion(),
  };
}
