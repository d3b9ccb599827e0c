/*
 * Pins down which banner and which main button a purchase gets from its invoice status, due date,
 * order number and parcels. The first table holds purchases with an invoice status, the second
 * those without one, for which both functions return undefined. In the first, brackets around the
 * button's text stand for a disabled button.
 */
import type { PurchasedItem } from '../../../types/account';
import { gradients } from '../../../ui/theme/tokens';
import { getBannerData, getButtonData } from './purchaseStatus';

/**
 * An ISO time so many days from now, in the past if negative: -0.001 is some 86 seconds ago.
 */
const inDays = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString();
const parcel = { trackingId: '9400111899223197428490', vendor: 'USPS' };

// The due date counts only under 'Awaiting_Payment': the draft is a day late and still isn't past
// due. A date that can't be read isn't past due either. 'On_Hold' has no entry of its own, so it
// falls back to 'Unpaid' and can be paid.
test.each<[PurchasedItem, banner: string, color: 'red' | 'green' | 'yellow', button: string]>([
  [{ invoiceStatus: 'Draft', dueDate: inDays(-1) }, 'Finalizing Invoice', 'green', '(Pay Now)'],
  [{ invoiceStatus: 'Awaiting_Payment', dueDate: inDays(-0.001) }, 'Past Due', 'red', 'Pay Now'],
  [{ invoiceStatus: 'Awaiting_Payment', dueDate: inDays(0.1) }, 'Unpaid', 'red', 'Pay Now'],
  [{ invoiceStatus: 'Awaiting_Payment', dueDate: 'soon' }, 'Unpaid', 'red', 'Pay Now'],
  [{ invoiceStatus: 'Awaiting_Payment', orderNumber: '' }, 'Unpaid', 'red', '(Pay Now)'],
  [{ invoiceStatus: 'Payment_Failed' }, 'Payment Failed', 'yellow', 'Pay Now'],
  [{ invoiceStatus: 'Payment_Processing' }, 'Payment Processing', 'green', '(Pay Now)'],
  [{ invoiceStatus: 'User_Submitted' }, 'Pending', 'yellow', '(Pay Now)'],
  [{ invoiceStatus: 'On_Hold' }, 'Unpaid', 'red', 'Pay Now'],
  // What is paid is never offered for payment, whatever became of its parcel.
  [{ invoiceStatus: 'Paid' }, 'Not Yet Shipped', 'green', '(Track Order)'],
  [{ invoiceStatus: 'Paid', shippingStatus: 'lost' }, 'Not Yet Shipped', 'green', '(Track Order)'],
  [{ invoiceStatus: 'Paid', shippingStatus: 'shipped' }, 'Shipped', 'green', '(Track Order)'],
  [
    { invoiceStatus: 'Paid', shippingStatus: 'shipped', trackingNumbers: [parcel] },
    'Shipped',
    'green',
    'Track Order',
  ],
  [
    { invoiceStatus: 'Paid', shippingStatus: 'vault' },
    'Shipped to Norda Vault',
    'green',
    'Norda Vault',
  ],
])('%j is %s in %s and offers %s', (fields, banner, color, button) => {
  // The row's fields come last, so that one of them can blank the order number.
  const item = { orderNumber: '50001', ...fields };
  expect(getBannerData(item)).toEqual({ text: banner, gradient: gradients[color] });
  // With `{}` a missing button fails on its text below instead of throwing here.
  const { text: title, isDisabled } = getButtonData(item) ?? {};
  expect(isDisabled ? `(${title})` : title).toBe(button);
});

test.each<PurchasedItem>([
  {},
  { invoiceStatus: '' },
  { dueDate: inDays(-1), shippingStatus: 'shipped', trackingNumbers: [parcel] },
])('%j may be paid or not: nothing is said, and nothing offered', (fields) => {
  const item = { orderNumber: '50001', ...fields };
  expect(getBannerData(item)).toBeUndefined();
  expect(getButtonData(item)).toBeUndefined();
});
