/*
 * Fills in the real form of PaymentForm and checks what reaches the payment provider and what
 * reaches the caller. Only the edges are mocked: getStripeSetupIntent supplies the secret, fetch
 * plays the provider, and getStripePaymentInfo supplies the list in which a new card is looked for
 * when the provider gave no id. Each test starts with answers that succeed and replaces the one
 * that is to fail.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { getStripePaymentInfo, getStripeSetupIntent } from '../../api/account/cards';
import { PaymentForm } from './PaymentForm';

// Fixes the origin from which the address of the card request is built.
jest.mock('../../config/localHouse', () => ({ localHouse: { origin: 'http://house.test' } }));
// Without a factory Jest mocks the module's functions itself; they return undefined until
// beforeEach gives them answers.
jest.mock('../../api/account/cards');

const partner = jest.fn();
const [fetchCards, cardAdded, setError] = [jest.fn(), jest.fn(), jest.fn()];
const [open, close] = [jest.fn(), jest.fn()];

beforeEach(() => {
  // This drops the answers along with the recorded calls, so it must come before the lines that
  // set them. A failure set up by one test doesn't reach the next.
  jest.resetAllMocks();
  jest.spyOn(console, 'error').mockImplementation();
  global.fetch = partner;
  partner.mockResolvedValue({ json: async () => ({ id: 'pm_new' }) });
  jest.mocked(getStripeSetupIntent).mockResolvedValue({ client_secret: 'secret' });
  // The constant is declared further down, but the hook runs only after the whole module has been
  // loaded.
  jest.mocked(getStripePaymentInfo).mockResolvedValue({ statusCode: 200, body: [known] });
});

const known = { id: 'pm_old', card: { brand: 'visa', last4: '1', exp_month: 1, exp_year: 30 } };

/**
 * Holds isVisible as a parent would. The mocks get their behaviour while rendering, after the
 * reset, so they record a call and also open or close the form. PaymentForm itself stays mounted
 * when closed, which lets a running save go on.
 */
function Page() {
  const [isVisible, setIsVisible] = useState(true);
  close.mockImplementation(() => setIsVisible(false));
  open.mockImplementation(() => setIsVisible(true));
  return (
    <PaymentForm
      isVisible={isVisible}
      userCards={[known]}
      closeModal={close}
      setError={setError}
      fetchUserPaymentCards={fetchCards}
      cardAdded={cardAdded}
    />
  );
}

/**
 * The keys are test ids, and a field must be on screen before it is typed into: the state only
 * after a country that asks for one.
 */
const type = (fields: Record<string, string>) => {
  for (const [id, text] of Object.entries(fields)) {
    fireEvent.changeText(screen.getByTestId(id), text);
  }
};
/**
 * The picker's event carries a position, not a country, so the title is first looked up among its
 * items.
 */
const pickCountry = (title: string) => {
  const picker = screen.getByTestId('orv-common-picker-Country/Province');
  const position = picker.props.items.findIndex(({ label }: { label: string }) => label === title);
  fireEvent(picker, 'select', { nativeEvent: { position } });
};
const save = () => screen.getByTestId('save-card');

const card = {
  'card-number': '4242 4242 4242 4242',
  'card-expiry': '08/31',
  'card-cvc': '123',
  'card-zip': '62701',
};
const person = {
  givenName: 'Dana',
  familyName: 'Reed',
  addressLine1: '12 Oak St',
  city: 'Springfield',
  zipCode: '62701',
};

test('a card goes to the payment provider only, and its id to the caller', async () => {
  render(<Page />);
  type(person);
  pickCountry('United States');
  type({ state: 'IL' });
  // The address is complete by now, so it is the missing card that keeps the button disabled.
  expect(save()).toBeDisabled();
  // The card comes last here: that must do, too.
  type(card);
  fireEvent.press(save());
  // The second press comes while the first save is running and must not send the card again.
  fireEvent.press(save());
  await waitFor(() => expect(close).toHaveBeenCalled());
  expect(cardAdded).toHaveBeenCalledWith('pm_new');

  expect(partner).toHaveBeenCalledTimes(1);
  const [url, { body }] = partner.mock.calls[0];
  expect(url).toBe('http://house.test/payment-partner/cards');
  // The typed text is converted on the way: the number loses its spaces, "08/31" becomes month 8
  // and year 2031, the family name goes first, and the second address line, left empty, is sent as
  // a space.
  expect(JSON.parse(body)).toEqual({
    client_secret: 'secret',
    number: '4242424242424242',
    exp_month: 8,
    exp_year: 2031,
    name: 'Reed Dana',
    address: {
      line1: '12 Oak St',
      line2: ' ',
      city: 'Springfield',
      state: 'IL',
      country: 'US',
      postal_code: '62701',
    },
  });
  // The list is loaded anew although the provider gave the id, so that the caller gets the whole
  // card.
  expect([fetchCards, close, setError].map((fn) => fn.mock.calls.length)).toEqual([1, 1, 0]);
});

test('only some countries ask for a state, and what is missing is said under the fields', async () => {
  render(<Page />);
  type({ ...card, ...person });
  pickCountry('Canada');
  expect(screen.queryByTestId('state')).toBeNull();
  pickCountry('Australia');
  // A lone space counts as missing, just like the emptied city.
  type({ state: ' ', city: '' });
  fireEvent.press(save());
  await screen.findByText('State is required');
  screen.getByText('City is required');
  // Missing fields stop the save before a secret is asked for.
  expect(getStripeSetupIntent).not.toHaveBeenCalled();
});

// Germany asks for no state, so "IL" must not stay behind unseen: the request leaves the key out
// altogether.
test('a state goes with the country that was left', async () => {
  render(<Page />);
  type({ ...card, ...person });
  pickCountry('United States');
  type({ state: 'IL' });
  pickCountry('Germany');
  fireEvent.press(save());
  await waitFor(() => expect(partner).toHaveBeenCalled());
  const { address } = JSON.parse(partner.mock.calls[0][1].body);
  expect(address).toMatchObject({ country: 'DE' });
  expect(address).not.toHaveProperty('state');
});

// In all three cases the list still holds just the card that was known before, so the search for a
// new one finds nothing and the save counts as failed.
test.each([
  ['no secret', () => jest.mocked(getStripeSetupIntent).mockResolvedValue({ client_secret: '' })],
  ['a refusal', () => partner.mockResolvedValue({ json: async () => ({ error: {} }) })],
  ['no answer', () => partner.mockRejectedValue(new TypeError('offline'))],
])('%s leaves the form as it is and says so', async (_, fail) => {
  fail();
  render(<Page />);
  type({ ...card, ...person });
  pickCountry('Canada');
  fireEvent.press(save());
  await waitFor(() => expect(setError).toHaveBeenCalledWith('ERROR', 'Error adding card'));
  expect(screen.getByTestId('city').props.value).toBe('Springfield');
  // The form can be used again after the failure, so the user may press save once more without
  // typing it all anew.
  await waitFor(() => expect(save()).toBeEnabled());
  act(() => close());
  expect(cardAdded).not.toHaveBeenCalled();
});

// The provider's answer is lost, but the list now holds pm_new, which isn't among userCards. That
// is enough to report it as added, without an error.
test('a card that was saved without an answer is found, and not saved again', async () => {
  partner.mockRejectedValue(new TypeError('offline'));
  const body = [known, { ...known, id: 'pm_new' }];
  jest.mocked(getStripePaymentInfo).mockResolvedValue({ statusCode: 200, body });
  render(<Page />);
  type({ ...card, ...person });
  pickCountry('Canada');
  fireEvent.press(save());
  await waitFor(() => expect(close).toHaveBeenCalled());
  expect(cardAdded).toHaveBeenCalledWith('pm_new');
  expect(setError).not.toHaveBeenCalled();
});

test('a card typed after the form was closed and opened again isn’t saved by the first press', async () => {
  let answer: (intent: { client_secret: string }) => void = () => undefined;
  // Holds the secret back, so that the form can be closed and opened again while the save waits
  // for it.
  jest.mocked(getStripeSetupIntent).mockReturnValue(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  render(<Page />);
  type({ ...card, ...person });
  pickCountry('Canada');
  fireEvent.press(save());
  await waitFor(() => expect(getStripeSetupIntent).toHaveBeenCalled());
  // The fields are locked while a save runs.
  expect(screen.getByTestId('card-number').props.editable).toBe(false);

  act(() => close());
  act(() => open());
  type({ ...card, 'card-number': '5555 5555 5555 4444' });
  // The secret arrives when the second card is already in the fields. The save belongs to the
  // opening that was closed, so PaymentForm doesn't call the provider, and it ends with the error
  // instead of storing a card nobody asked to save.
  await act(async () => answer({ client_secret: 'secret' }));
  await waitFor(() => expect(setError).toHaveBeenCalledWith('ERROR', 'Error adding card'));
  expect(partner).not.toHaveBeenCalled();
  // The second opening is still there.
  screen.getByTestId('card-number');
});
