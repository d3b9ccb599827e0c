import { parseTimestamp } from '../time';

/** Auctions that end after this moment follow the current rule. */
const CUT_OFF = Date.UTC(2024, 5, 22);
const DEFAULT_PERCENT = 22;
const FORMER_DEFAULT_PERCENT = 20;
/** Below this price the flat premium is more than the default percentage. */
const FLAT_PREMIUM_BELOW = 86.36;
const FLAT_PREMIUM = 19;

export function checkCutOffDate(auctionEnd?: string): boolean {
  return parseTimestamp(auctionEnd) > CUT_OFF;
}

/** A hammer price with the premium that its buyer pays on top. */
export function calculateBuyersPremium(
  price: unknown,
  percent?: number | string | null,
  auctionEnd?: string,
): number {
  const hammerPrice = typeof price === 'number' && Number.isFinite(price) ? price : 0;
  const givenPercent = percent === null || percent === '' ? Number.NaN : Number(percent);

  if (auctionEnd && !checkCutOffDate(auctionEnd)) {
    return addPercent(hammerPrice, givenPercent || FORMER_DEFAULT_PERCENT);
  }
  if (hammerPrice < FLAT_PREMIUM_BELOW) return hammerPrice + FLAT_PREMIUM;
  return addPercent(hammerPrice, Number.isNaN(givenPercent) ? DEFAULT_PERCENT : givenPercent);
}

function addPercent(price: number, percent: number): number {
  return price + (price * percent) / 100;
}
