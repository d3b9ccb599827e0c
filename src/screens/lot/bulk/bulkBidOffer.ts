import { getIncrementAmount } from '../../../utils/money/bidIncrements';

export interface BulkBidOffer {
  minimumBid: number;
  quickAmounts: number[];
}

/** The bids that a lot still takes, from its price or the user's own maximum on. */
export function getBulkBidOffer(
  price: number,
  numberOfBids: number,
  buttons: number,
): BulkBidOffer {
  const increment = getIncrementAmount(price);
  // The first bid may be the opening price itself.
  const minimumBid = numberOfBids === 0 ? price : price + increment;
  const amounts = Array.from({ length: buttons }, (_, step) => minimumBid + step * increment);
  return { minimumBid, quickAmounts: amounts.filter((amount) => amount > 0) };
}
