/*
 * Runs payOrder, joinPayment and payElsewhere against a mocked API and a fake clock, and compares
 * what the listeners hear with what was sent. A typical test queues the statuses that the order
 * will read, starts a payment without awaiting it, and moves the clock so that later reads take
 * place. Submissions are counted next to the outcomes, because a payment that is under way or just
 * made must not be sent again. Another window is played by writing a note or a paid outcome under
 * the same key.
 */
import { asFailed } from '../../api/http/failures';
import { submitPaymentForCheckout } from '../../api/orders/checkout';
import { getOrderDetails } from '../../api/orders/orders';
import { writeNote } from '../../auth/session/sendingNotes';
import { joinPayment, type Payer, payElsewhere, payOrder } from './orderPayments';
import { findJustPaid, paidNow } from './paidOrders';

jest.mock('../../api/orders/checkout');
jest.mock('../../api/orders/orders');

const hear = jest.fn();

/** What was just paid is remembered for a while: each test pays an order of its own. */
let orders = 0;

beforeEach(() => {
  // A reset also drops queued answers that a test didn't use up, which would otherwise reach the
  // next one.
  for (const mock of [hear, getOrderDetails, submitPaymentForCheckout])
    jest.mocked(mock).mockReset();
  jest.useFakeTimers();
  orders += 1;
});
afterEach(() => jest.useRealTimers());

/** What the order reads, each time that it is asked for; nothing when it can't be read. */
function answerOrder(...statuses: (string | undefined)[]) {
  for (const invoiceStatus of statuses) {
    jest
      .mocked(getOrderDetails)
      .mockResolvedValueOnce(
        invoiceStatus
          ? { statusCode: 200, data: { invoiceStatus, paymentMethod: 'credit_card' } }
          : asFailed({ statusCode: 400 }),
      );
  }
}

/**
 * Calls within one test give the same orderId and key, so each payer stands for the same order.
 */
const payer = (listener = hear): Payer => ({
  orderId: String(orders),
  key: `ann payment ${orders}`,
  isSenderHere: () => true,
  hear: listener,
});
const pay = (card = 'pm_visa') => payOrder(payer(), 'credit_card', 'calculation', card);
const heard = () => hear.mock.calls.map(([outcome]) => outcome);

const isPaid = { isPaid: true, paymentMethod: 'credit_card' };
const unpaid = { isPaid: false, errorMessage: expect.stringContaining("didn't go through") };
const declined = { statusCode: 400, errorMessage: 'Declined' };
/**
 * This and declined both have status 400, but the one made with asFailed is a lost answer, after
 * which the payment may still have gone through; declined is a refusal with its own message.
 */
const unanswered = () => asFailed({ statusCode: 400, errorMessage: 'Something went wrong' });

// Each row gives the statuses the order reads, the answer to the payment and the outcomes heard. A
// row without an answer expects that nothing is sent, and {} is an outcome of which no field is
// checked.
test.each([
  ['an open order', ['Awaiting_Payment'], { statusCode: 200 }, [isPaid]],
  ['one that was paid elsewhere', ['Paid'], undefined, [{ ...isPaid, isElsewhere: true }]],
  ['one that can’t be read', [undefined], undefined, [unpaid]],
  ['a lost answer', ['Payment_Failed', 'Paid'], unanswered(), [isPaid]],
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
    'a refusal of what is paid from another window',
    ['Awaiting_Payment', 'Paid'],
    declined,
    [{ ...isPaid, isElsewhere: true }],
  ],
  [
    'a payment that is carried out after its time-out',
    ['Awaiting_Payment', 'Awaiting_Payment', undefined, 'Awaiting_Payment', 'Paid'],
    unanswered(),
    [{}, isPaid],
  ],
])('%s', async (_, statuses, answer, outcomes) => {
  answerOrder(...statuses);
  if (answer) jest.mocked(submitPaymentForCheckout).mockResolvedValue(answer);
  pay();
  // Leaves time for the repeated reads; the count at the end shows that each listed status was
  // read and no further one was asked for.
  await jest.advanceTimersByTimeAsync(10_000);
  expect(heard()).toEqual(outcomes.map((outcome) => expect.objectContaining(outcome)));
  expect(submitPaymentForCheckout).toHaveBeenCalledTimes(answer ? 1 : 0);
  expect(getOrderDetails).toHaveBeenCalledTimes(statuses.length);
});

test('an order that stays unpaid for a minute is unpaid', async () => {
  jest.mocked(getOrderDetails).mockResolvedValue({
    statusCode: 200,
    data: { invoiceStatus: 'Awaiting_Payment' },
  });
  jest.mocked(submitPaymentForCheckout).mockResolvedValue(unanswered());
  pay();
  await jest.advanceTimersByTimeAsync(59_000);
  // At 59 seconds a second try with another card isn't sent but follows the first. Two seconds
  // later the minute is over, and unpaid is heard once.
  pay('pm_amex');
  expect(heard()).toEqual([{}, { isElsewhere: true }]);
  await jest.advanceTimersByTimeAsync(2_000);
  expect(heard().slice(2)).toEqual([expect.objectContaining(unpaid)]);
  expect(submitPaymentForCheckout).toHaveBeenCalledTimes(1);
});

test('the answer of a payment counts for a minute, whatever the order reads', async () => {
  answerOrder('Awaiting_Payment', 'Awaiting_Payment', 'Awaiting_Payment');
  jest.mocked(submitPaymentForCheckout).mockResolvedValue({ statusCode: 200 });
  pay();
  await jest.advanceTimersByTimeAsync(10);
  // The order still reads unpaid here, yet the remembered answer keeps a second payment from being
  // sent. After 61 more seconds it no longer does, and the third call submits again.
  pay();
  await jest.advanceTimersByTimeAsync(10);
  expect(heard()).toEqual([isPaid, { ...isPaid, isElsewhere: true }]);
  expect(submitPaymentForCheckout).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(61_000);
  pay();
  await jest.advanceTimersByTimeAsync(10);
  expect(submitPaymentForCheckout).toHaveBeenCalledTimes(2);
});

test('whoever opens the order anew while it is paid hears of it, and nobody pays twice', async () => {
  answerOrder('Awaiting_Payment', undefined, 'Paid');
  jest.mocked(submitPaymentForCheckout).mockResolvedValue(unanswered());
  const bank = jest.fn(async () => true);
  const [second, third] = [jest.fn(), jest.fn()];
  pay();
  joinPayment(payer(second));
  await jest.advanceTimersByTimeAsync(0);
  payElsewhere(payer(third), bank);
  await jest.advanceTimersByTimeAsync(1000);
  expect(submitPaymentForCheckout).toHaveBeenCalledTimes(1);
  expect(bank).not.toHaveBeenCalled();
  // Whoever comes last takes over the listening: the first listener is told nothing, the second
  // hears one outcome, and the third hears two, ending with the paid order.
  expect([hear, second, third].map(({ mock }) => mock.calls.length)).toEqual([0, 1, 2]);
  expect(third.mock.lastCall).toEqual([{ ...isPaid, isElsewhere: true }]);
});

/** The order may read unpaid for a while, whatever another window has sent. */
const sendElsewhere = () => writeNote(payer().key, { at: Date.now(), what: 'credit_card pm_visa' });

test.each([
  ['may still come', sendElsewhere, {}],
  ['was just made', () => paidNow(payer().key, 'credit_card'), isPaid],
])(
  'the bank’s page doesn’t open where a payment of another window %s',
  async (_, send, outcome) => {
    // The order itself reads unpaid in both cases, so only what is stored under the key can hold
    // the bank's page back.
    answerOrder('Awaiting_Payment');
    const bank = jest.fn(async () => false);
    await send();
    payElsewhere(payer(), bank);
    await jest.advanceTimersByTimeAsync(10);
    expect(heard()).toEqual([{ ...outcome, isElsewhere: true }]);
    expect(bank).not.toHaveBeenCalled();
  },
);

test('what another window has sent is followed, though nobody can tell yet whether it arrived', async () => {
  // The note appears while the order is being read, so looking for it just before that read would
  // miss it.
  jest.mocked(getOrderDetails).mockImplementationOnce(async () => {
    await sendElsewhere();
    return asFailed({ statusCode: 400 });
  });
  answerOrder(undefined, 'Paid');
  pay();
  await jest.advanceTimersByTimeAsync(2000);
  expect(heard()).toEqual([{}, expect.objectContaining(isPaid)]);
  expect(submitPaymentForCheckout).not.toHaveBeenCalled();
});

test('two windows that pay an order each at the same moment are both remembered', async () => {
  const keys = ['first', 'second'].map((order) => `${payer().key} ${order}`);
  // Both start together and not one after the other, so a write that lost the other's entry would
  // show.
  await Promise.all(keys.map((key) => paidNow(key, 'credit_card')));
  expect(await Promise.all(keys.map(findJustPaid))).toEqual([isPaid, isPaid]);
});

test('closing the bank’s page says nothing of what another window has sent meanwhile', async () => {
  answerOrder('Awaiting_Payment', 'Paid');
  // The page closes with false, but the note written before that keeps the order from being called
  // unpaid.
  payElsewhere(payer(), async () => {
    await sendElsewhere();
    return false;
  });
  await jest.advanceTimersByTimeAsync(2000);
  expect(heard()).toEqual([{ isElsewhere: true }, { ...isPaid, isElsewhere: true }]);
});

test.each([
  ['Payment_Processing', true],
  ['Awaiting_Payment', false],
])('a browser that was closed on an order that reads %s', async (status, isDone) => {
  answerOrder(status);
  // The browser's false doesn't decide: the order is read, and Payment_Processing counts as paid.
  // Closing the page is no error, so the unpaid outcome carries no message.
  payElsewhere(payer(), async () => false);
  await jest.advanceTimersByTimeAsync(0);
  expect(heard()).toEqual([expect.objectContaining({ isPaid: isDone })]);
  expect(heard()[0].errorMessage).toBeUndefined();
});
