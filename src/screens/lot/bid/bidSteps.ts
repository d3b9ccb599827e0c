import { appI18n, translationKeys } from '../../../i18n/i18n';
import { getIncrementAmount } from '../../../utils/money/bidIncrements';
import { convertNumberToCurrency } from '../../../utils/money/currency';

const { lowBid, decimalError } = translationKeys.singleLot.bid.bidKeys.error.bidErrorMessages;

/**
 * The lowest bid that a lot accepts. The first one may be the opening price itself. Bids are whole
 * dollars, also where the price isn't.
 */
export function getMinimumBid(bidAmount: number, hasBids: boolean): number {
  return Math.ceil(bidAmount && hasBids ? bidAmount + getIncrementAmount(bidAmount) : bidAmount);
}

/** What is wrong with a typed amount; an empty text if nothing is. */
export function getCustomBidError(amount: string, minimum: number): string {
  if (amount === '' || (minimum !== 0 && Number(amount) < minimum)) {
    return appI18n.string(lowBid, { price: convertNumberToCurrency(minimum) });
  }
  return Number.isInteger(Number(amount)) ? '' : appI18n.string(decimalError);
}

/** The amounts of the quick bids, lowest first. Nothing comes of a lot without a price. */
export function getQuickBids(
  bidAmount: number,
  incrementAmount: number,
  hasBids: boolean,
  count: number,
): { step: number; amount: number }[] {
  if (!bidAmount || !incrementAmount) return [];
  return Array.from({ length: count }, (_, index) => {
    const step = index + (hasBids ? 1 : 0);
    return { step, amount: Math.ceil(bidAmount + step * incrementAmount) };
  });
}
