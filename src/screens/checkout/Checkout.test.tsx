/*
 * Runs the checkout screen against mocked services and checks what it asks them, what it pays and
 * where it leads. `calculate` builds its answer from the question, so an id such as "1 vault" in a
 * payment tells for which order and destination the sum was made. `open` shows the screen,
 * `choose` and `confirm` press and let pending work settle, and `questions` and `payments` read
 * the recorded calls. Before each test the mocks are reset and then answer for an order that can
 * be paid. A test overrides the answers it cares about, before or after opening, depending on
 * which call it wants to catch.
 */
import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { Modal } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import {
  getStripePaymentInfo,
  getUserShippingAddress,
  setUserShippingAddress,
} from '../../api/account/cards';
import { asFailed } from '../../api/http/failures';
import { getCheckoutDetails, submitPaymentForCheckout } from '../../api/orders/checkout';
import { getOrderDetails } from '../../api/orders/orders';
import { closeSession, openSession } from '../../platform/identity/sessionEntries';
import { openWebCheckout } from '../../platform/webCheckout';
import { settle } from '../../testing/settle';
import { buyer, show } from '../../testing/show';
import type { CheckoutResult } from '../../types/checkout';
import { hideToast, showToast } from '../../ui/orv/toasts/showToast';
import Checkout from './Checkout';

// Jest hoists these calls above the imports, so the screen gets the mocks although its import
// stands higher up.
jest.mock('../../api/account/cards');
jest.mock('../../api/orders/checkout');
jest.mock('../../api/orders/orders');
jest.mock('../../platform/webCheckout', () => ({ openWebCheckout: jest.fn() }));

/**
 * The hoisted factory below may refer to this variable because its name begins with `mock`; Jest
 * turns down other outside names.
 */
const mockSwitchedOn = new Set<string>();
jest.mock('../../flags/useDecision', () => {
  const { decide } = jest.requireActual('../../flags/useDecision');
  const useDecision = (key: string) => {
    const { decision } = decide(key);
    // A key in the set counts as enabled whatever was decided. A key that isn't keeps its real
    // decision, so the set can't switch a flag off.
    return { decision: { ...decision, enabled: decision.enabled || mockSwitchedOn.has(key) } };
  };
  return { __esModule: true, decide, default: useDecision };
});

type Question = Parameters<typeof getCheckoutDetails>;

/** By order and destination, so that a payment tells what it is for. */
function calculate([orderId, addressType]: Question): CheckoutResult {
  // The subtotal is 120 for the home address and 100 for another destination, so the sum on the
  // screen shows which answer is in use.
  const isSent = addressType === 'home';
  return {
    statusCode: 200,
    data: {
      calculationId: `${orderId} ${addressType}`,
      name: 'Ann Lee',
      address: {
        line1: '1 Main St',
        city: 'Peoria',
        state: 'IL',
        postalCode: '61602',
        country: 'US',
      },
      lots: [{ lotId: 'a', title: 'A lot', price: 100 }],
      subtotal: isSent ? 120 : 100,
      paymentOptionFees: { creditCard: 3, wire: 0 },
      taxes: { creditCard: 8, wire: 8 },
    },
  };
}

/**
 * Tests spread this and change `error`, `displayModal` or `data`, since the screen reacts to each
 * of them differently.
 */
const refusal: CheckoutResult = {
  statusCode: 400,
  error: 'bad_request',
  errorMessage: 'There was a problem',
  displayModal: true,
};

beforeEach(() => {
  // This drops the implementations as well as the recorded calls, so the default answers have to
  // be set again below.
  jest.resetAllMocks();
  // What the test before was still saving is none of this one's.
  closeSession();
  openSession();
  mockSwitchedOn.clear();
  jest.mocked(getCheckoutDetails).mockImplementation(async (...question) => calculate(question));
  const visa = {
    id: 'pm_visa',
    card: { brand: 'visa', last4: '4242', exp_month: 8, exp_year: 31 },
  };
  jest.mocked(getStripePaymentInfo).mockResolvedValue({ statusCode: 200, body: [visa] });
  jest
    .mocked(getOrderDetails)
    .mockResolvedValue({ statusCode: 200, data: { invoiceStatus: 'Awaiting_Payment' } });
  jest.mocked(submitPaymentForCheckout).mockResolvedValue({ statusCode: 200 });
  // The account yields no address, so the first calculation is asked without one. That is the
  // `undefined` with which `streets()` begins in later tests.
  jest.mocked(getUserShippingAddress).mockResolvedValue({ statusCode: 400 });
  jest.mocked(openWebCheckout).mockResolvedValue(false);
});

/**
 * By the time this returns, the first calculation and the cards are there, unless a test has held
 * them back.
 */
async function open(orderId = '1') {
  const shown = show(<Checkout />, {
    user: buyer,
    route: { name: 'checkout', params: { orderId } },
  });
  await settle();
  return shown;
}

/**
 * A press on a disabled checkbox does nothing and raises no error. The tests of a locked checkout
 * rely on that and look at the payment afterwards.
 */
const choose = async (name: string) => {
  fireEvent.press(screen.getByRole('checkbox', { name }));
  await settle();
};
const confirm = async () => {
  fireEvent.press(screen.getByTestId('confirm-order'));
  await settle();
};
/**
 * Jest adds later calls to this same array, so a test that compares before and after has to keep
 * the length and not the array.
 */
const questions = () => jest.mocked(getCheckoutDetails).mock.calls;
const payments = () => jest.mocked(submitPaymentForCheckout).mock.calls;

test('the card that is shown pays the sum that is shown, and the confirmation opens', async () => {
  const { currentRoute } = await open();
  // The home subtotal of 120, the card fee of 3 and the tax of 8 make 131. By wire the fee is 0,
  // which leaves 128.
  screen.getByText('$131.00');
  await choose('Bank or Wire Transfer');
  screen.getByText('$128.00');
  await choose('Credit Card');
  screen.getByText('visa... 4242');
  await confirm();
  // The arguments are the way to pay, the order, the id of the calculation and the card.
  expect(payments()).toEqual([['credit_card', '1', '1 home', 'pm_visa']]);
  expect(currentRoute()).toMatchObject({ name: 'confirmation', params: { orderId: '1' } });
});

test('a late answer for another destination changes nothing, and nothing is paid before all is calculated', async () => {
  await open();
  // Wire isn't the way a checkout starts with, so a press on "Credit Card" that got through later
  // would show in the payment.
  await choose('Bank or Wire Transfer');
  const answers: (() => void)[] = [];
  jest.mocked(getCheckoutDetails).mockImplementation(
    (...question) =>
      new Promise((resolve) => {
        // Each question leaves a function that answers it, so the length of `answers` is also the
        // number of questions asked.
        answers.push(() => resolve(calculate(question)));
      }),
  );
  await choose('Send to Norda Vault');
  // Everything is locked until the answer is there.
  await choose('Send to Address');
  await choose('Credit Card');
  await confirm();
  // The one question is for the vault. The presses on the address, the card and the confirmation
  // after it had no effect.
  expect([answers.length, payments().length]).toEqual([1, 0]);

  await act(async () => answers[0]?.());
  await settle();
  // An order for the vault can't be confirmed before its terms are agreed to.
  fireEvent.press(screen.getByRole('checkbox', { name: /^I agree to/ }));
  await confirm();
  expect(payments()).toEqual([['wire', '1', '1 vault', '']]);
});

test('a checkout that lay beneath another pays its own order, as it was chosen there', async () => {
  const { navigation } = await open();
  await choose('Send to Norda Vault');
  fireEvent.press(screen.getByRole('checkbox', { name: /^I agree to/ }));
  await choose('Bank or Wire Transfer');

  // A push keeps the first checkout mounted beneath the second. Its vault, its terms and its wire
  // transfer must survive there, and the defaults of order 2 must not reach it.
  act(() => navigation.dispatch(StackActions.push('checkout', { orderId: '2' })));
  await settle();
  act(() => navigation.goBack());
  await settle();
  await confirm();
  expect(payments()).toEqual([['wire', '1', '1 vault', '']]);
});

test('what could not be calculated is not paid: its error shows again', async () => {
  await open();
  // This refusal brings figures and a calculation id with it. A screen that looked at `data` alone
  // would take it for something that can be paid.
  jest
    .mocked(getCheckoutDetails)
    .mockResolvedValue({ ...refusal, data: calculate(['1', 'home']).data });
  await choose('Send to Norda Vault');
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  await settle();
  expect(screen.queryByText('There was a problem')).toBeNull();
  // Closing the message doesn't settle the failure: confirming brings the message back and sends
  // no payment.
  await confirm();
  screen.getByText('There was a problem');
  expect(payments()).toEqual([]);
});

test('a choice outlives a calculation that gets no answer', async () => {
  await open();
  await choose('Bank or Wire Transfer');
  await choose('Send to Norda Vault');
  // Just the next question fails. Later ones are answered by `calculate` again.
  jest.mocked(getCheckoutDetails).mockResolvedValueOnce(asFailed({ ...refusal }));
  await choose('Send to Address');
  // Without a calculation the ways to pay aren't listed, so the choice of wire has to be kept
  // while its checkbox is gone.
  expect(screen.queryByText('Bank or Wire Transfer')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  await settle();
  await confirm();
  expect(payments()).toEqual([['wire', '1', '1 home', '']]);
});

test('a vault that is refused gives way to the address, and the reason stays until it is closed', async () => {
  await open();
  jest.mocked(getCheckoutDetails).mockResolvedValueOnce(refusal);
  await choose('Send to Norda Vault');
  screen.getByText('There was a problem');
  // Counted while the message is still up, so that a question caused by closing it would show.
  const asked = questions().length;
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  await settle();
  expect(screen.getByRole('checkbox', { name: 'Send to Address' })).toBeChecked();
  // Closing the message asks nothing, as the address is already calculated by then.
  expect(questions()).toHaveLength(asked);
  await confirm();
  expect(payments()).toEqual([['credit_card', '1', '1 home', 'pm_visa']]);
});

test('where nobody tells what the vault costs, the address can be chosen again', async () => {
  await open();
  jest
    .mocked(getCheckoutDetails)
    .mockImplementation(async (...question) =>
      question[1] === 'vault' ? asFailed({ ...refusal, error: undefined }) : calculate(question),
    );
  await choose('Send to Norda Vault');
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  await settle();
  // A refusal with an error code moved the order back to the address in the test above. This
  // failure has no code, so the vault stays chosen and the user has to change it.
  expect(screen.getByRole('checkbox', { name: 'Send to Norda Vault' })).toBeChecked();
  await choose('Send to Address');
  await confirm();
  expect(payments()).toEqual([['credit_card', '1', '1 home', 'pm_visa']]);
});

test('an order that goes to the vault stays there when a later calculation is refused', async () => {
  await open();
  await choose('Send to Norda Vault');
  fireEvent.press(screen.getByRole('checkbox', { name: /^I agree to/ }));
  const declined = { statusCode: 400, errorMessage: 'Your card was declined' };
  // The first payment is declined, and closing its toast leads to a new calculation. That one is
  // refused by the next mock.
  jest.mocked(submitPaymentForCheckout).mockResolvedValueOnce(declined);
  await confirm();
  jest.mocked(getCheckoutDetails).mockResolvedValueOnce({ ...refusal, error: undefined });
  act(() => hideToast());
  await settle();
  // Pressing this asks again, and now `calculate` answers.
  fireEvent.press(screen.getByTestId('load-failed'));
  await settle();
  await confirm();
  // Both payments carry the id for the vault, so the refusal between them didn't send the order to
  // the address.
  expect(payments().map(([, , calculationId]) => calculationId)).toEqual(['1 vault', '1 vault']);
});

test('the bank’s page opens for what is on the screen, and needs no linked account', async () => {
  await open();
  await choose('ACH Debit');
  // Does nothing until the question is asked; then it becomes the function that answers it.
  let answer = () => {};
  jest.mocked(getCheckoutDetails).mockImplementationOnce(
    (...question) =>
      new Promise((resolve) => {
        answer = () => resolve(calculate(question));
      }),
  );
  await choose('Send to Norda Vault');
  const openBank = async () => {
    fireEvent.press(screen.getByRole('button', { name: 'Open in Browser' }));
    await settle();
  };
  // Pressed while the vault is still being calculated, when the sum on the screen isn't settled.
  await openBank();
  answer();
  await settle();
  // The calculation is there now, but the terms aren't agreed to. The check below covers both
  // presses.
  await openBank();
  expect(openWebCheckout).not.toHaveBeenCalled();
  screen.getAllByText('Please agree to the Vault Terms and Conditions.');
  fireEvent.press(screen.getByRole('checkbox', { name: /^I agree to/ }));
  await openBank();
  expect(openWebCheckout).toHaveBeenCalledTimes(1);
});

test('an order waits for the cards, and says so when they can’t be loaded', async () => {
  let fail = () => {};
  jest.mocked(getStripePaymentInfo).mockReturnValue(
    new Promise((resolve) => {
      fail = () => resolve(asFailed({ statusCode: 400, body: [] }));
    }),
  );
  await open();
  // The checkout starts with the card as the way to pay, so it can't be confirmed before the cards
  // are known.
  expect(screen.getByTestId('confirm-order')).toBeDisabled();
  fail();
  await settle();
  await confirm();
  screen.getByText("Your cards couldn't be loaded. Please try again.");
  // Whoever closes that loads them again.
  jest.mocked(getStripePaymentInfo).mockReturnValue(new Promise(() => undefined));
  act(() => hideToast());
  await settle();
  expect(screen.getByTestId('confirm-order')).toBeDisabled();
  // A wire transfer needs no card, so it can be confirmed while the cards are still loading.
  await choose('Bank or Wire Transfer');
  await confirm();
  expect(payments()).toEqual([['wire', '1', '1 home', '']]);
});

test('an open list of cards stays while the order is calculated anew', async () => {
  await open();
  // Presses the last "Edit" on the page, which opens the cards; the first one belongs to the
  // address. If there were none, the next query would fail.
  for (const edit of screen.getAllByRole('button', { name: 'Edit' }).slice(-1))
    fireEvent.press(edit);
  const card = screen.getByRole('button', { name: 'Selected visa 4242' });
  jest.mocked(getCheckoutDetails).mockReturnValue(new Promise(() => undefined));
  await choose('Send to Norda Vault');
  // `toBe` compares the instance itself. A list that was closed and mounted again would fail here
  // even if it looked the same.
  expect(screen.getByRole('button', { name: 'Selected visa 4242' })).toBe(card);
});

test('a balance that the services refuse is unticked, and nothing else', async () => {
  mockSwitchedOn.add('checkout_pay_with_balance');
  jest.mocked(getCheckoutDetails).mockImplementation(async (...question) => {
    const { data } = calculate(question);
    // The fourth argument says whether the balance is to be used. With it the services refuse;
    // without it they offer a balance of 50.
    const [, , , useBalance] = question;
    return useBalance
      ? { ...refusal, error: 'missing_verified_tin', data }
      : { statusCode: 200, data: { ...data, accountBalance: 50 } };
  });
  await open();
  await choose('Bank or Wire Transfer');
  fireEvent.press(screen.getByText(/Velmor balance$/));
  await settle();
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  await settle();
  expect(screen.getByRole('checkbox', { name: /Velmor balance$/ })).not.toBeChecked();
  await confirm();
  // The wire transfer chosen before is still in force, and the id belongs to an answered
  // calculation.
  expect(payments()).toEqual([['wire', '1', '1 home', '']]);
});

test('a balance that doesn’t cover the order any more leaves the rest to the card', async () => {
  mockSwitchedOn.add('checkout_pay_with_balance');
  jest.mocked(getCheckoutDetails).mockImplementation(async (...question) => {
    const answer = calculate(question);
    const [, addressType, , useBalance] = question;
    // The balance covers the order only if it is ticked and the order goes to the vault. The same
    // tick leaves a rest to pay for the home address.
    const isCovered = useBalance && addressType === 'vault';
    const balancePurchaseType = isCovered ? 'full_balance' : undefined;
    return { ...answer, data: { ...answer.data, accountBalance: 110, balancePurchaseType } };
  });
  await open();
  await choose('Send to Norda Vault');
  fireEvent.press(screen.getByRole('checkbox', { name: /^I agree to/ }));
  fireEvent.press(screen.getByText(/Velmor balance$/));
  await settle();
  // With the full sum covered there is nothing left for a card, so its checkbox is locked.
  expect(screen.getByRole('checkbox', { name: 'Credit Card' })).toBeDisabled();
  await choose('Send to Address');
  await confirm();
  // The card is back in the payment without having been chosen again.
  expect(payments()).toEqual([['credit_card', '1', '1 home', 'pm_visa']]);
});

test('a declined card is told, and others wait until it was read', async () => {
  await open();
  const errorMessage = 'Your card was declined';
  jest.mocked(submitPaymentForCheckout).mockResolvedValue({ statusCode: 400, errorMessage });
  await confirm();
  screen.getByText(errorMessage);
  // The number is taken while the toast is still up, because closing it is what asks again.
  const before = questions().length;
  // Whoever reads it and closes it gets a new calculation.
  act(() => hideToast());
  await settle();
  expect(questions()).toHaveLength(before + 1);

  // The mock declines each payment, not just the first, so this brings the toast back.
  await confirm();
  act(() => showToast({ type: 'info', text1: 'Outbid' }));
  await settle();
  // The other message is held back, not dropped: it comes up once the declined card has been
  // closed.
  expect(screen.queryByText('Outbid')).toBeNull();
  act(() => hideToast());
  await settle();
  screen.getByText('Outbid');
});

test('the toast of a declined card outlasts its checkout, and doesn’t come again', async () => {
  const { navigation } = await open();
  const errorMessage = 'Your card was declined';
  jest.mocked(submitPaymentForCheckout).mockResolvedValue({ statusCode: 400, errorMessage });
  await confirm();
  // The second checkout covers the one whose card was declined, and the toast must stay readable
  // over it.
  act(() => navigation.dispatch(StackActions.push('checkout', { orderId: '2' })));
  await settle();
  screen.getByText(errorMessage);
  act(() => hideToast());
  // The toast was closed on the other page, so returning to the checkout it came from must not
  // raise it again.
  act(() => navigation.goBack());
  await settle();
  expect(screen.queryByText(errorMessage)).toBeNull();

  await confirm();
  // This time the checkout itself is left, not covered, and the toast still has to stay.
  act(() => navigation.goBack());
  await settle();
  screen.getByText(errorMessage);
  act(() => hideToast());
});

/** Holds the payment until it is given an answer. */
function holdPayment() {
  let answer = (_: Awaited<ReturnType<typeof submitPaymentForCheckout>>) => {};
  // The promise is made here, before a payment is sent, so `answer` is already its resolver when
  // this returns. Further payments would share the same promise.
  jest.mocked(submitPaymentForCheckout).mockReturnValue(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  return async (...given: Parameters<typeof answer>) => {
    answer(...given);
    await settle();
  };
}

test.each([
  ['that it was paid', { statusCode: 200 }, 'Your Order Has Been Confirmed! Order # 1'],
  ['why it wasn’t', { statusCode: 400, errorMessage: 'Declined' }, 'Declined. Order # 1'],
])('whoever has left the checkout hears %s', async (_, answer, toast) => {
  const { navigation, currentRoute } = await open();
  const answerPayment = holdPayment();
  await confirm();
  // The checkout is gone while its payment is under way, so the answer finds no screen to show it
  // and has to come as a toast with the order number.
  act(() => navigation.goBack());
  await answerPayment(answer);
  expect(screen.getByTestId(/-toast$/)).toHaveProp('accessibilityLabel', toast);
  // The result doesn't pull the user away to the confirmation.
  expect(currentRoute()).toHaveProperty('name', 'beneath');
  act(() => hideToast());
});

test('a checkout that is opened while its order is paid is locked, and leads to the confirmation', async () => {
  const { navigation, currentRoute } = await open();
  const answerPayment = holdPayment();
  await confirm();
  // Replacing removes the checkout that sent the payment. The new one has to know that its order
  // is being paid, or the next press would pay it twice.
  act(() => navigation.dispatch(StackActions.replace('checkout', { orderId: '1' })));
  await settle();
  await confirm();
  await answerPayment({ statusCode: 200 });
  expect(payments()).toHaveLength(1);
  expect(currentRoute()).toHaveProperty('name', 'confirmation');
  // A checkout for the order is open and leads to the confirmation, so no toast has to tell it as
  // well.
  expect(screen.queryByTestId(/-toast$/)).toBeNull();
});

test('a checkout doesn’t stay with its own way to pay for an order that was paid elsewhere', async () => {
  const { navigation, currentRoute } = await open();
  await choose('Bank or Wire Transfer');
  const data = { invoiceStatus: 'Paid', paymentMethod: 'credit_card' as const };
  // The order becomes paid while its checkout is open. Confirming finds that out before a payment
  // is sent.
  jest.mocked(getOrderDetails).mockResolvedValue({ statusCode: 200, data });
  await confirm();
  expect(payments()).toEqual([]);
  expect(currentRoute()).toHaveProperty('name', 'confirmation');
  // Going back skips the checkout, whose wire transfer doesn't match the card that paid.
  act(() => navigation.goBack());
  expect(currentRoute()).toHaveProperty('name', 'beneath');
});

test('a paid order has nothing to confirm, and isn’t calculated again', async () => {
  const { navigation } = await open();
  await confirm();
  const asked = questions().length;
  // Here the order was paid from this very checkout, so going back returns to it, with its sum and
  // without the button.
  act(() => navigation.goBack());
  await settle();
  screen.getByText('Your Order Has Been Confirmed!');
  screen.getByText('$131.00');
  expect(screen.queryByTestId('confirm-order')).toBeNull();
  expect(questions()).toHaveLength(asked);
});

test.each([
  ['Paid', 'confirmation'],
  ['Awaiting_Payment', 'checkout'],
])('an order that can’t be calculated and reads %s leads to the %s', async (status, page) => {
  const invalid = { ...refusal, error: 'invalid_order' };
  // The calculation fails alike in both rows, so what the order itself reads decides where this
  // leads.
  jest.mocked(getCheckoutDetails).mockResolvedValue(invalid);
  const data = { invoiceStatus: status };
  jest.mocked(getOrderDetails).mockResolvedValue({ statusCode: 200, data });
  const { navigation, currentRoute } = await open();
  expect(currentRoute()).toHaveProperty('name', page);
  // The message belongs to the row that stays on the checkout. A paid order leads on without it.
  expect(screen.queryByText('There was a problem') !== null).toBe(page === 'checkout');
  // From either page this goes beneath the checkout, so the confirmation took its place and wasn't
  // put on top.
  act(() => navigation.goBack());
  expect(currentRoute()).toHaveProperty('name', 'beneath');
});

test('while nobody knows whether it is paid, the checkout says so and stays locked', async () => {
  const { currentRoute } = await open();
  jest.mocked(submitPaymentForCheckout).mockResolvedValue(asFailed({ statusCode: 400 }));
  const awaiting = { statusCode: 200, data: { invoiceStatus: 'Awaiting_Payment' } };
  const unanswered = asFailed({ statusCode: 400 });
  // These are used up in order: the order still awaits payment at the first reading, and the
  // second, after the payment, gets no answer.
  jest.mocked(getOrderDetails).mockResolvedValueOnce(awaiting).mockResolvedValueOnce(unanswered);
  await confirm();
  screen.getByText("We don't know yet whether this went through.");
  expect(screen.getByTestId('confirm-order')).toBeDisabled();
  jest.mocked(getOrderDetails).mockResolvedValue({ ...awaiting, data: { invoiceStatus: 'Paid' } });
  // The screen reads the order again by itself. That can take longer than the one second `waitFor`
  // allows by default, hence the longer limit.
  await waitFor(() => expect(currentRoute()).toHaveProperty('name', 'confirmation'), {
    timeout: 3000,
  });
});

const pressFirst = (name: string) => {
  // Several buttons can share a name, which `getByRole` would reject, so the first one is taken.
  for (const button of screen.getAllByRole('button', { name }).slice(0, 1)) fireEvent.press(button);
};

/** Enters an address that can't be taken, reads why, and gives up. */
const tryAddress = async (street: string) => {
  pressFirst('Edit');
  fireEvent.changeText(screen.getByTestId('addressLine1'), street);
  fireEvent.press(screen.getByRole('button', { name: 'Save' }));
  await settle();
  act(() => hideToast());
  // The toast has one, too, and takes its time to go.
  pressFirst('Close');
  await settle();
};
/**
 * The third argument is the address given for the order. It is undefined for the vault, and for a
 * home address that comes from the account.
 */
const streets = () => questions().map(([, , address]) => address?.line1);

test.each([
  ['the account could not take it', true],
  ['it is still being saved', false],
])('an order goes on to the address that was accepted for it, though %s', async (_, isRefused) => {
  await open();
  let refuse = () => {};
  jest.mocked(setUserShippingAddress).mockReturnValue(
    new Promise((resolve) => {
      refuse = () => resolve({ success: false });
    }),
  );
  await tryAddress('9 New St');
  // One row has the refusal before the order changes its destination, the other while the save is
  // still pending. The second call further down does nothing in the first row, as a promise
  // settles once.
  if (isRefused) refuse();
  await choose('Send to Norda Vault');
  await choose('Send to Address');
  // In order: the opening, the try in the editor, the vault, and the address again.
  expect(streets()).toEqual([undefined, '9 New St', undefined, '9 New St']);
  // The next save waits for it.
  refuse();
  await settle();
});

test.each([
  ['is saved', true, undefined],
  ['could not be saved', false, '9 New St'],
])(
  'an order that is opened while a new address is being saved goes there, also once that %s',
  async (_, success, street) => {
    await open();
    let answer: (result: { success: boolean }) => void = () => undefined;
    jest.mocked(setUserShippingAddress).mockReturnValue(
      new Promise((resolve) => {
        answer = resolve;
      }),
    );
    await tryAddress('9 New St');
    // The screen goes while the save is pending, so the new address has to outlive it for order 2
    // to be asked with it.
    screen.unmount();
    await open('2');
    expect(streets()).toEqual([undefined, '9 New St', '9 New St']);
    await act(async () => answer({ success }));
    await choose('Send to Norda Vault');
    await choose('Send to Address');
    // The vault is asked without an address. Back at home, a saved address is the account's own
    // and isn't passed along, while one that couldn't be saved still has to be.
    expect(streets().slice(3)).toEqual([undefined, street]);
    // One that is opened later goes to the address that the account has.
    screen.unmount();
    await open('3');
    // Order 3 gets no address in either row, so one that failed to save isn't carried into later
    // orders.
    expect(streets().slice(5)).toEqual([undefined]);
  },
);

test('a refused address goes with its editor', async () => {
  await open();
  const data = calculate(['1', 'home']).data;
  const refused = { ...refusal, error: 'invalid_address', displayModal: false, data };
  // Set after opening, so it meets the question from the editor and not the first calculation.
  jest.mocked(getCheckoutDetails).mockResolvedValueOnce(refused);
  await tryAddress('Nowhere');
  // Giving up the editor asks a third time without the address, and so the order can be paid
  // again.
  expect(streets()).toEqual([undefined, 'Nowhere', undefined]);
  await confirm();
  expect(payments()).toHaveLength(1);
});

test.each([
  ['an address abroad', { ...refusal, error: 'international_address' }],
  ['a server error', refusal],
])('%s leaves the editor as it is, and its message lies over it', async (_, failure) => {
  await open();
  jest.mocked(getCheckoutDetails).mockResolvedValueOnce(failure);
  pressFirst('Edit');
  fireEvent.changeText(screen.getByTestId('addressLine1'), '9 New St');
  fireEvent.press(screen.getByRole('button', { name: 'Save' }));
  await settle();
  screen.getByText('There was a problem');
  // Modals lie over each other in the order in which they came.
  const modals = screen.UNSAFE_getAllByType(Modal).filter(({ props }) => props.visible);
  expect(within(modals.at(-1) as ReactTestInstance).getByText('There was a problem')).toBeTruthy();
  expect(screen.getByTestId('addressLine1').props.value).toBe('9 New St');
  // An address is saved to the account only after a calculation has accepted it.
  expect(setUserShippingAddress).not.toHaveBeenCalled();
});

test.each(['shipping_cost_error', 'international_address'])(
  'an order that can’t be calculated for “%s” has a way to another address',
  async (error) => {
    // Set before opening, so not even the first calculation succeeds and there are no figures to
    // fall back on.
    jest.mocked(getCheckoutDetails).mockResolvedValue({ ...refusal, error });
    await open();
    screen.getByText('Please enter a valid shipping address.');
    // Without figures no sum is shown, rather than one of zero.
    expect(screen.queryByText('$0.00')).toBeNull();
  },
);

test('what keeps failing is tried once more, and then left alone', async () => {
  const data = calculate(['1', 'home']).data;
  const failure = { ...refusal, error: 'shipping_cost_error', displayModal: false, data };
  jest.mocked(getCheckoutDetails).mockResolvedValue(failure);
  await open();
  // The count is checked before each closing: 1 after opening, 2 once the first toast is closed,
  // and still 2 after the second.
  for (const asked of [1, 2, 2]) {
    expect(questions()).toHaveLength(asked);
    act(() => hideToast());
    await settle();
  }
});
