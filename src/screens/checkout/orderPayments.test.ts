import { submitPaymentForCheckout } from '../../api/orders/checkout';
import { getOrderDetails } from '../../api/orders/orders';
import { payElsewhere, payOrder } from './orderPayments';

jest.mock('../../api/orders/checkout');
jest.mock('../../api/orders/orders');

beforeEach(() => jest.resetAllMocks());

/** What the order reads, each time that it is asked for; nothing when it can't be read. */
function answerOrder(...statuses: (string | undefined)[]) {
  for (const invoiceStatus of statuses) {
    jest
      .mocked(getOrderDetails)
      .mockResolvedValueOnce(
        invoiceStatus ? { statusCode: 200, data: { invoiceStatus } } : { statusCode: 400 },
      );
  }
}

const pay = () => payOrder('credit_card', '1', 'calculation', 'pm_visa');
const generic = 'Something went wrong, please refresh and try again.';

test.each([
  ['an open order', ['Awaiting_Payment'], { statusCode: 200 }, { isPaid: true }, 1],
  ['one that was paid elsewhere', ['User_Submitted'], undefined, { isPaid: true }, 0],
  ['one that can’t be read', [undefined], undefined, { isPaid: false, errorMessage: generic }, 0],
  ['a lost answer', ['Payment_Failed', 'Paid'], { statusCode: 400 }, { isPaid: true }, 1],
  [
    'a refusal',
    ['Awaiting_Payment', 'Payment_Failed'],
    { statusCode: 400, errorMessage: 'Declined' },
    { isPaid: false, errorMessage: 'Declined' },
    1,
  ],
  [
    'an answer that says nothing',
    ['Awaiting_Payment', undefined],
    { statusCode: 400 },
    { isPaid: false, errorMessage: generic },
    1,
  ],
])('%s', async (_, statuses, answer, outcome, payments) => {
  answerOrder(...statuses);
  if (answer) jest.mocked(submitPaymentForCheckout).mockResolvedValue(answer);
  expect(await pay()).toEqual(outcome);
  expect(submitPaymentForCheckout).toHaveBeenCalledTimes(payments);
});

test('whoever leaves a payment and comes back gets its answer, not a second payment', async () => {
  answerOrder('Awaiting_Payment');
  jest.mocked(submitPaymentForCheckout).mockResolvedValue({ statusCode: 200 });
  const bank = jest.fn(async () => true);
  const outcomes = await Promise.all([pay(), pay(), payElsewhere('1', bank)]);
  expect(outcomes.every(({ isPaid }) => isPaid)).toBe(true);
  expect(submitPaymentForCheckout).toHaveBeenCalledTimes(1);
  expect(bank).not.toHaveBeenCalled();
});

test.each([
  ['Payment_Processing', true],
  ['Awaiting_Payment', false],
  [undefined, false],
])('a browser that was closed on an order that reads %s', async (status, isPaid) => {
  answerOrder(status);
  expect(await payElsewhere('1', async () => false)).toEqual({ isPaid });
});
