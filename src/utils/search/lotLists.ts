import type { BidResponseType } from '../../types/bid';
import type { LotType } from '../lotStates';

/** The auction id that all marketplace items have. */
export const MARKETPLACE_AUCTION_ID = 'fixed_price_marketplace';

export type LotView = 'auction' | 'marketplace';

/** The price that a lot card shows. Nothing is shown as 0. */
export function getLotPrice({
  lotStatus,
  finalPrice,
  view,
  currentPrice,
  minPrice,
}: {
  lotStatus?: LotType;
  finalPrice?: number;
  view?: LotView;
  currentPrice?: number;
  minPrice?: number;
}): number | undefined {
  const isCompleted = lotStatus === 'COMPLETED_SOLD' || lotStatus === 'COMPLETED_UNSOLD';
  if (isCompleted && finalPrice) return finalPrice;
  if (view === 'auction') return currentPrice || minPrice;
  return view === 'marketplace' ? currentPrice : undefined;
}

/** Ids are compared with their type: the number 15 isn't the text "15". */
export function checkForWatchList(lotIds: readonly unknown[], lotId: unknown): boolean {
  return lotIds.includes(lotId);
}

/** Passes the types on that say something about the user's standing on a lot. */
export function checkForAccountLotType(
  type?: string,
): Extract<BidResponseType, 'OUTBID' | 'HIGHEST_BIDDER' | 'EXTENDED_BIDDING'> | undefined {
  switch (type) {
    case 'OUTBID':
    case 'HIGHEST_BIDDER':
    case 'EXTENDED_BIDDING':
      return type;
    default:
      return undefined;
  }
}
