import type { Found } from '../../../auth/session/sendings';
import type { BuyNowOutcome } from '../buying/buyNowSteps';
import { loadListing } from './useListing';

export interface PurchaseResult {
  outcome: BuyNowOutcome;
  /** The new order's number, where the house has told it. */
  order?: string;
}

/** Asks the house whom it has sold a listing to. */
export async function findPurchase(
  slug: string,
  userId: string,
  price = 0,
): Promise<Found<PurchaseResult>> {
  const answer = await loadListing(slug).catch(() => undefined);
  const { winner_id, final_price = price } = answer?.lot ?? {};
  if (!winner_id) return answer && 'absent';
  if (winner_id !== userId) return { outcome: 'already_sold' };
  // Offers are always lower.
  return { outcome: final_price < price ? 'offer_accepted' : 'success' };
}
