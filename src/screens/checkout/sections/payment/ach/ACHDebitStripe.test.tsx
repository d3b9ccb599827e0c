/*
 * Submits the linking form with a good and a bad routing number and checks what the parent is
 * told. Both tests share one set of mocked callbacks.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { ACHDebitStripe } from './ACHDebitStripe';

jest.mock('../../../../../config/localHouse', () => ({
  localHouse: { origin: 'http://house.test' },
}));

const props = {
  returnURL: 'https://velmor.test/checkout/1',
  setACHCard: jest.fn(),
  closeModal: jest.fn(),
  setTriggerReloadStripe: jest.fn(),
};
/**
 * Gives the last arguments of each prop in the order of `props`: false for the address, undefined
 * for a callback never called, [] for one called without arguments. Reordering `props` changes the
 * expected lists.
 */
const calls = () => Object.values(props).map((fn) => typeof fn !== 'string' && fn.mock.lastCall);

// The callbacks outlive a test, so calls from the first would otherwise satisfy the second.
beforeEach(() => jest.clearAllMocks());

function submit(routing: string) {
  render(<ACHDebitStripe clientSecret="seti_1_secret_2" {...props} />);
  fireEvent.changeText(screen.getByTestId('bank-routing'), routing);
  fireEvent.changeText(screen.getByTestId('bank-account'), '000123456789');
  fireEvent.press(screen.getByText('Submit'));
}

test('a linked account pays from now on', async () => {
  submit('110000000');
  await waitFor(() => expect(props.closeModal).toHaveBeenCalled());
  const account = { payment_method: 'pm_bank_seti_1' };
  expect(calls()).toEqual([false, [account], [], undefined]);
});

test('an account that can’t be one pays nothing, and the form is fetched anew', async () => {
  submit('11');
  await waitFor(() => expect(props.closeModal).toHaveBeenCalled());
  expect(calls()).toEqual([false, [undefined], [], []]);
});
