import { isListing, type Lot } from '../core/lot';

const SMALL_LOT = 86.36;
const SMALL_LOT_PREMIUM = 19;
/** What the house keeps of a consigned lot's price. */
const COMMISSION = 0.1;

export function cents(amount: number): number {
  return Math.round(amount * 100) / 100;
}

/** An amount as documents and pages show it. */
export function inDollars(amount: number): string {
  return amount.toLocaleString('en-US', { style: 'currency', currency: 'USD' });
}

export function sum(amounts: number[]): number {
  return cents(amounts.reduce((total, amount) => total + amount, 0));
}

/** What the buyer pays on top of the hammer price. Listings have no premium. */
export function premiumOf(lot: Lot, price: number): number {
  if (isListing(lot)) return 0;
  return price < SMALL_LOT ? SMALL_LOT_PREMIUM : cents((price * (lot.buyer_premium ?? 0)) / 100);
}

/** What the seller receives of a price. */
export function proceedsOf(price: number): number {
  return cents(price * (1 - COMMISSION));
}

/** When a lot found its buyer: a listing says so, a lot of an auction by its end. */
export function soldAt(lot: Lot): number {
  return Date.parse(lot.sold_at ?? lot.end_timestamp ?? '');
}
