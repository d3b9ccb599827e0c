import { getIncrementAmount } from '../../../utils/money/bidIncrements';
import { getMinimumBid } from '../bid/bidSteps';

export interface BulkBidOffer {
  minimumBid: number;
  quickAmounts: number[];
}

/** The bids that a lot still takes, from its price or the user's own maximum on. */
export function getBulkBidOffer(
  price: number,
  numberOfBids: number | undefined,
  buttons: number,
): BulkBidOffer {
  const increment = getIncrementAmount(price);
  const minimumBid = getMinimumBid(price, numberOfBids !== 0);
  const amounts = Array.from({ length: buttons }, (_, step) => minimumBid + step * increment);
  return { minimumBid, quickAmounts: amounts.filter((amount) => amount > 0) };
}
