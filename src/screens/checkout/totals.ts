import type { CheckoutData, CheckoutPaymentMethodId } from '../../types/checkout';

/** Fees and taxes know the ways to pay by other names; the balance counts as a transfer. */
const costKeys = {
  credit_card: 'creditCard',
  ach: 'ach',
  wire: 'wire',
  balance: 'wire',
  crypto: 'crypto',
} as const satisfies Record<CheckoutPaymentMethodId, keyof NonNullable<CheckoutData['taxes']>>;

/** Nothing while one of them isn't known. */
export function add(one?: number, other?: number): number | undefined {
  return typeof one === 'number' && typeof other === 'number' ? one + other : undefined;
}

/** What the page adds up from a calculation and the chosen way to pay. */
export function calculateTotals(data: CheckoutData = {}, chosen: CheckoutPaymentMethodId) {
  const { subtotal = 0, fees = {}, accountBalance = 0, balanceTotal = 0 } = data;
  /** The balance pays all of it, as it was calculated, and takes the place of every other way. */
  const isCoveredByBalance = data.balancePurchaseType === 'full_balance';
  const paymentMethod = isCoveredByBalance ? 'balance' : chosen;
  const paymentFees = data.paymentOptionFees?.[costKeys[paymentMethod]] ?? 0;
  const tax = data.taxes?.[costKeys[paymentMethod]] ?? 0;
  return {
    paymentMethod,
    paymentFees,
    tax,
    shippingAndHandling: add(fees.shipping, fees.handling),
    total: isCoveredByBalance ? 0 : subtotal + paymentFees + tax,
    isCoveredByBalance,
    /** The part of the balance that this order can use. */
    applicableBalance: balanceTotal || Math.min(accountBalance, subtotal + tax),
  };
}
