/*
 * Checks what the checkout slice holds after calculations that overlap and after loads that fail,
 * with both order services mocked. Each test has its own store, but the guards for the newest
 * request live in the connector's module and are shared.
 */
import { getCheckoutDetails } from '../../api/orders/checkout';
import { getOrderDetails } from '../../api/orders/orders';
import type { CheckoutResult } from '../../types/checkout';
import { createStore } from '../store';
import { checkoutOperations } from './withCheckout';

jest.mock('../../api/orders/checkout');
jest.mock('../../api/orders/orders');

test('of several calculations the newest counts, and loading ends with its answer', async () => {
  const { dispatch, getState } = createStore();
  const { getCheckoutData } = checkoutOperations(dispatch);
  const answers: ((result: CheckoutResult) => void)[] = [];
  jest
    .mocked(getCheckoutDetails)
    .mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  // Both requests are open before either is answered, so the one for 'home' is outdated from here
  // on.
  const asked = [getCheckoutData('1', 'home'), getCheckoutData('1', 'vault')];

  answers[0]?.({ statusCode: 200, data: { subtotal: 120 } });
  await asked[0];
  // The outdated answer neither stores its 120 nor ends the loading, as the request for 'vault' is
  // still open.
  expect(getState().checkout).toMatchObject({ isLoading: true });
  expect(getState().checkout.checkoutData?.data).toBeUndefined();
  answers[1]?.({ statusCode: 200, data: { subtotal: 100 } });
  await asked[1];
  expect(getState().checkout).toMatchObject({
    isLoading: false,
    checkoutData: { data: { subtotal: 100 } },
  });
});

test('a failure says what it is, and keeps what the services know all the same', async () => {
  const { dispatch, getState } = createStore();
  const { getCheckoutData, getOrderData } = checkoutOperations(dispatch);
  const failure = { errorMessage: 'Invalid address', displayModal: false };
  // A failure that carries data: the name has to reach the store along with the error.
  jest
    .mocked(getCheckoutDetails)
    .mockResolvedValue({ statusCode: 400, error: 'tax_error', data: { name: 'Ann' }, ...failure });
  await getCheckoutData('1');
  expect(getState().checkout).toMatchObject({
    ...failure,
    showError: true,
    errorType: 'tax_error',
    checkoutData: { data: { name: 'Ann' } },
  });

  jest.mocked(getOrderDetails).mockResolvedValue({ statusCode: 400 });
  expect(await getOrderData('1')).toEqual({ success: false });
  const { errorMessage, checkoutData } = getState().checkout;
  // The failed order load also clears the message and the name that the failed calculation left
  // behind.
  expect([errorMessage, checkoutData]).toEqual([undefined, { data: undefined }]);
});
