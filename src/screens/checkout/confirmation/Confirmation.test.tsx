/*
 * Renders the confirmation for a signed-in buyer with the orders API mocked, and checks which
 * texts appear for each answer of the server. Tests that start from a payment first have
 * paidOrders remember it, under the key that the screen works out for its user and order, and then
 * open the screen. The last table checks getPaymentLine alone, without rendering.
 */
import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { getOrderDetails } from '../../../api/orders/orders';
import { settle } from '../../../testing/settle';
import { buyer, show } from '../../../testing/show';
import type { CheckoutOrderData } from '../../../types/checkout';
import { askWhetherPaid, paidNow } from '../paidOrders';
import Confirmation from './Confirmation';
import { getPaymentLine } from './paymentLine';

jest.mock('../../../api/orders/orders');

/**
 * The total equals the id, so order '1' shows $1.00 and order '2' $2.00, which tells them apart on
 * screen.
 */
const order = (orderId: string): CheckoutOrderData => ({
  invoiceStatus: 'Paid',
  paymentMethod: 'credit_card',
  last4: 'visa 4242',
  totalAmount: Number(orderId),
  costMetadata: { addressType: 'home', address: { city: 'Peoria' }, lots: [] },
});

async function open(orderId: string) {
  const route = { name: 'confirmation', params: { orderId } } as const;
  const shown = show(<Confirmation />, { user: buyer, route });
  await settle();
  return shown;
}

test('each confirmation shows its own order, also after another one lay over it', async () => {
  jest
    .mocked(getOrderDetails)
    .mockImplementation(async (orderId) => ({ statusCode: 200, data: order(orderId) }));
  const { navigation } = await open('1');
  expect(screen.getByTestId('confirmation-total-amount')).toHaveTextContent('$1.00');
  // The first screen stays mounted beneath the pushed one, and both read the same stored order. On
  // the way back the store holds order 2, so the first screen has to load its own again.
  act(() => navigation.dispatch(StackActions.push('confirmation', { orderId: '2' })));
  await settle();
  act(() => navigation.goBack());
  await settle();
  expect(screen.getByTestId('confirmation-total-amount')).toHaveTextContent('$1.00');
});

test('an order that went to the vault without an address names none', async () => {
  const data = { ...order('1'), costMetadata: { addressType: 'vault' as const } };
  jest.mocked(getOrderDetails).mockResolvedValue({ statusCode: 200, data });
  await open('1');
  screen.getByText(/to arrive at the Vault/);
  expect(screen.queryByText(/^\s*,/)).toBeNull();
});

test('what a paid order doesn’t tell is left out', async () => {
  // Six lots with a premium but no winning bid: after the press on View All Items there must be
  // six times $20.00, and no $0 for what is missing.
  const lots = [...'abcdef'].map((lotId) => ({ lotId, title: lotId, buyerPremium: 20 }));
  const data: CheckoutOrderData = { invoiceStatus: 'Paid', costMetadata: { lots } };
  jest.mocked(getOrderDetails).mockResolvedValue({ statusCode: 200, data });
  await open('1');
  screen.getByText(/^Thank you for your purchase/);
  fireEvent.press(screen.getByText('View All Items'));
  expect(screen.getAllByText('$20.00')).toHaveLength(lots.length);
  expect(screen.queryByText(/\$0|^(Total|Destination|Winning Bid):|No payment method/)).toBeNull();
});

test('an order that was just paid says so, also while it can’t be loaded', async () => {
  const data = { ...order('7'), paymentMethod: 'ach' } as const;
  jest.mocked(getOrderDetails).mockResolvedValueOnce({ statusCode: 200, data });
  // This uses up the first queued answer and leaves the payment remembered; the 400 queued next is
  // what the screen gets. The heading then comes from the remembered payment, and the retry takes
  // the third answer.
  await askWhetherPaid({ orderId: '7', key: 'buyer payment 7' });
  jest.mocked(getOrderDetails).mockResolvedValueOnce({ statusCode: 400 });
  await open('7');
  screen.getByText('Your Order Is Processing.');
  jest.mocked(getOrderDetails).mockResolvedValueOnce({ statusCode: 200, data });
  fireEvent.press(screen.getByTestId('load-failed'));
  await settle();
  screen.getByText('$7.00');
});

test('the answer to a payment counts for as long as its order reads unpaid', async () => {
  jest.useFakeTimers({ advanceTimers: true });
  const data = { invoiceStatus: 'Awaiting_Payment' };
  jest.mocked(getOrderDetails).mockResolvedValue({ statusCode: 200, data });
  await paidNow('buyer payment 8', 'credit_card');
  const { unmount } = await open('8');
  screen.getByText('Your Order Has Been Confirmed!');
  jest.mocked(getOrderDetails).mockResolvedValueOnce({ statusCode: 400 });
  // Seventy seconds hold several asks at five seconds each, the first of which fails. Neither that
  // failure nor the time that passes may take the confirmation away.
  await act(() => jest.advanceTimersByTimeAsync(70_000));
  screen.getByText('Your Order Has Been Confirmed!');
  unmount();
  await open('8');
  screen.getByText('Your Order Has Been Confirmed!');
  jest.mocked(getOrderDetails).mockResolvedValue({ statusCode: 200, data: order('8') });
  await act(() => jest.advanceTimersByTimeAsync(5_000));
  screen.getByText('$8.00');
  jest.useRealTimers();
});

test.each([
  ['an order that waits for its payment', 'Awaiting_Payment', false],
  ['one that could not be read', undefined, true],
])('%s is not confirmed', async (_, invoiceStatus, canRetry) => {
  // A missing status stands for a failed request, and only then is a retry offered. An order that
  // reads Awaiting_Payment is known, so its notice stands alone.
  jest
    .mocked(getOrderDetails)
    .mockResolvedValue(
      invoiceStatus ? { statusCode: 200, data: { invoiceStatus } } : { statusCode: 400 },
    );
  await open('1');
  screen.getByText('There is an issue with this order.');
  expect(screen.queryByTestId('load-failed') !== null).toBe(canRetry);
});

// Missing parts leave their place empty: an unlisted brand such as elo drops out while its digits
// stay, a missing last4 leaves the three dots, and an order without a method gives an empty line.
test.each([
  [{ paymentMethod: 'credit_card', last4: 'discover 1117' }, 'Discover...1117 (Credit Card)'],
  [{ paymentMethod: 'credit_card', last4: 'elo 1117' }, '...1117 (Credit Card)'],
  [{ paymentMethod: 'credit_card' }, '... (Credit Card)'],
  [{ paymentMethod: 'ach', last4: 'First Bank 6789' }, 'First Bank...6789 (ACH)'],
  [{ paymentMethod: 'ach' }, '... (ACH)'],
  [{ paymentMethod: 'wire' }, 'Wire (Instructions Above)'],
  [{ paymentMethod: 'balance' }, 'Velmor Balance'],
  [{}, ''],
] as [CheckoutOrderData, string][])('%j is paid by "%s"', (data, line) => {
  expect(getPaymentLine(data)).toBe(line);
});
