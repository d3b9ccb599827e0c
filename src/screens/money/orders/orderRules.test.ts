/*
 * Pins down how an order's fields become its status text, whether its status allows paying, and
 * how the checkout's path is built.
 */
import type { AccountOrder } from '../../../types/account';
import { getCheckoutURL, getOrderStatus, isPayButtonEnabled } from './orderRules';

/**
 * Both are taken relative to the present, so the cases don't age.
 */
const past = new Date(Date.now() - 1000).toISOString();
const future = new Date(Date.now() + 60_000).toISOString();

// The shipped order has a past due date on purpose: once 'Paid' is matched, the due date is no
// longer looked at.
test.each<[Partial<AccountOrder>, text: string | undefined, canPay: boolean]>([
  [{ status: 'Awaiting_Payment', dueDate: past }, 'Past Due', true],
  [{ status: 'Awaiting_Payment', dueDate: future }, 'Unpaid', true],
  [{ status: 'Awaiting_Payment' }, 'Unpaid', true],
  [{ status: 'Payment_Failed' }, 'Unpaid', true],
  [{ status: 'Draft' }, 'Unpaid', true],
  [{ status: 'Payment_Processing' }, 'Processing', false],
  [{ status: 'User_Submitted' }, 'Pending', false],
  [{ status: 'Paid', shippingStatus: 'shipped', dueDate: past }, 'Shipped', true],
  [{ status: 'Paid', shippingStatus: 'vault' }, 'Shipped to Norda Vault', true],
  [{ status: 'Paid', shippingStatus: 'unshipped' }, 'Processing', true],
  // Among the open orders, one without a status can still be paid.
  [{ dueDate: past }, undefined, true],
  [{ status: '', shippingStatus: 'shipped' }, undefined, true],
])('the order %j is shown as %s', (order, text, canPay) => {
  expect(getOrderStatus(order)?.text).toBe(text);
  expect(isPayButtonEnabled(order.status)).toBe(canPay);
});

test('an invoice number is one segment of the checkout’s path', () => {
  // Encoded, the slashes open no further segments and the question mark starts no query.
  expect(getCheckoutURL('50/../1?x')).toBe('/checkout/50%2F..%2F1%3Fx');
});
