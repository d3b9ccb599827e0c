import { asFailed } from '../../api/http/failures';
import { submitPaymentForCheckout } from '../../api/orders/checkout';
import { getOrderDetails } from '../../api/orders/orders';
import { closeSession, openSession } from '../../platform/identity/sessionEntries';
import { isBeingPaid, joinPayment, payElsewhere, payOrder } from './orderPayments';

jest.mock('../../api/orders/checkout');
jest.mock('../../api/orders/orders');

const hear = jest.fn();

beforeEach(() => {
  jest.resetAllMocks();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

/** What the order reads, each time that it is asked for; nothing when it can't be read. */
function answerOrder(...statuses: (string | undefined)[]) {
  for (const invoiceStatus of statuses) {
    jest
      .mocked(getOrderDetails)
      .mockResolvedValueOnce(
        invoiceStatus
          ? { statusCode: 200, data: { invoiceStatus } }
          : asFailed({ statusCode: 400 }),
      );
  }
}

const pay = (listener = hear) => payOrder(listener, 'credit_card', '1', 'calculation', 'pm_visa');
const heard = () => hear.mock.calls.map(([outcome]) => outcome);

const isPaid = { isPaid: true, paymentMethod: undefined };
const unpaid = { isPaid: false, errorMessage: expect.stringContaining("didn't go through") };
const declined = { statusCode: 400, errorMessage: 'Declined' };
const unanswered = () => asFailed({ statusCode: 400, errorMessage: 'Something went wrong' });

test.each([
  [
    'an open order',
    ['Awaiting_Payment'],
    { statusCode: 200 },
    [{ ...isPaid, paymentMethod: 'credit_card' }],
  ],
  [
    'one that was paid elsewhere',
    ['User_Submitted'],
    undefined,
    [{ ...isPaid, isElsewhere: true }],
  ],
  ['one that can’t be read', [undefined], undefined, [unpaid]],
  ['a lost answer', ['Payment_Failed', 'Paid'], unanswered(), [isPaid]],
  ['a lost payment', ['Awaiting_Payment', 'Awaiting_Payment'], unanswered(), [unpaid]],
  [
    'a refusal',
    ['Awaiting_Payment', 'Payment_Failed'],
    declined,
    [{ isPaid: false, errorMessage: 'Declined' }],
  ],
  [
    'a refusal before the network goes',
    ['Awaiting_Payment', undefined],
    declined,
    [{ isPaid: false, errorMessage: 'Declined' }],
  ],
  [
    'a payment that nobody tells of for a while',
    ['Awaiting_Payment', undefined, undefined, undefined, 'Paid'],
    unanswered(),
    [{}, isPaid],
  ],
  [
    'one that turns out to be unpaid',
    ['Awaiting_Payment', undefined, 'Awaiting_Payment'],
    unanswered(),
    [{}, unpaid],
  ],
])('%s', async (_, statuses, answer, outcomes) => {
  answerOrder(...statuses);
  if (answer) jest.mocked(submitPaymentForCheckout).mockResolvedValue(answer);
  const end = pay();
  await jest.advanceTimersByTimeAsync(10_000);
  await end;
  expect(heard()).toEqual(outcomes);
  expect(submitPaymentForCheckout).toHaveBeenCalledTimes(answer ? 1 : 0);
  expect(getOrderDetails).toHaveBeenCalledTimes(statuses.length);
});

test('whoever opens the order anew while it is paid hears of it, and nobody pays twice', async () => {
  answerOrder('Awaiting_Payment', undefined, 'Paid');
  jest.mocked(submitPaymentForCheckout).mockResolvedValue(unanswered());
  const bank = jest.fn(async () => true);
  const [second, third] = [jest.fn(), jest.fn()];
  const ends = [pay(), pay(second)];
  await jest.advanceTimersByTimeAsync(0);
  ends.push(payElsewhere(third, '1', bank));
  expect(isBeingPaid('1')).toBe(true);
  await jest.advanceTimersByTimeAsync(1000);
  await Promise.all(ends);
  expect(submitPaymentForCheckout).toHaveBeenCalledTimes(1);
  expect(bank).not.toHaveBeenCalled();
  expect([hear, second, third].map(({ mock }) => mock.calls.length)).toEqual([0, 1, 2]);
  expect(joinPayment('1', hear)).toBeUndefined();
});

test('the asking ends with the session', async () => {
  answerOrder('Awaiting_Payment', undefined);
  jest.mocked(submitPaymentForCheckout).mockResolvedValue(unanswered());
  const end = pay();
  await jest.advanceTimersByTimeAsync(0);
  closeSession();
  openSession();
  await jest.advanceTimersByTimeAsync(1000);
  await end;
  expect(heard()).toEqual([{}]);
  expect(getOrderDetails).toHaveBeenCalledTimes(2);
});

test.each([
  ['Payment_Processing', [isPaid]],
  ['Awaiting_Payment', []],
])('a browser that was closed on an order that reads %s', async (status, outcomes) => {
  answerOrder(status);
  await payElsewhere(hear, '1', async () => false);
  expect(heard()).toEqual(outcomes);
});
