import type { CheckoutPayment } from '../../store/slices/checkout';
import type { CheckoutData } from '../../types/checkout';

/** What the page adds up from a calculation and the costs of the chosen way to pay. */
export function calculateTotals(data: CheckoutData = {}, payment: CheckoutPayment = {}) {
  const { subtotal = 0, fees = {}, accountBalance = 0, balanceTotal = 0 } = data;
  const { paymentFees = 0, taxFee = 0 } = payment;
  const isCoveredByBalance = data.balancePurchaseType === 'full_balance';
  return {
    shippingAndHandling: (fees.shipping ?? 0) + (fees.handling ?? 0),
    total: isCoveredByBalance ? 0 : subtotal + paymentFees + taxFee,
    /** The balance pays all of it, as it was calculated. */
    isCoveredByBalance,
    /** The part of the balance that this order can use. */
    applicableBalance: balanceTotal || Math.min(accountBalance, subtotal + taxFee),
  };
}
