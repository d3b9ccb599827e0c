/*
 * Tests the account's address, profile and card forms through what users see and press. The
 * address and profile tests compare what is typed with what reaches the save callback; the card
 * test looks at which choices are offered and passed on.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { trimFormValues } from '../../../utils/validation';
import { EditPayment } from '../../paying/EditPayment';
import { EditShipping } from '../../paying/EditShipping';
import { EditProfileDetails } from './EditProfileDetails';

const home = {
  addressLine1: '12 Oak St',
  addressLine2: '',
  city: 'Springfield',
  state: 'IL',
  zipCode: '62701',
  country: 'US',
};

// Each row changes the valid address above and names the expected complaint, or undefined where it
// should be saved. The strict zip format applies to the US row with "62701-123", while the British
// code passes.
test.each([
  [{}, undefined],
  [{ zipCode: '62701-1234' }, undefined],
  [{ zipCode: '62701-123' }, 'Invalid zipcode format'],
  [{ zipCode: 'SW1A 1AA', country: 'GB' }, undefined],
  [{ zipCode: '62701 ', city: ' Springfield' }, undefined],
  [{ zipCode: ' ' }, 'Zip code is required'],
  [{ state: '', country: 'GB' }, 'State is required'],
])('an address with %j', async (change, complaint) => {
  const save = jest.fn();
  const address = { ...home, ...change };
  render(<EditShipping isVisible closeModal={jest.fn()} onSubmit={save} {...address} />);
  fireEvent.press(screen.getByText('Save'));
  if (complaint) await screen.findByText(complaint);
  else await waitFor(() => expect(save).toHaveBeenCalledWith(trimFormValues(address)));
  expect(save).toHaveBeenCalledTimes(complaint ? 0 : 1);
});

// The save resolves to false, as for a failed one, so the form has to keep what was typed.
test('a profile is saved once it was touched, and only what was changed', async () => {
  const save = jest.fn().mockResolvedValue(false);
  render(
    <EditProfileDetails
      firstName="Dana"
      lastName="Reed"
      phoneNumber="+12025550143"
      onSubmit={save}
      onSaved={jest.fn()}
    />,
  );
  const change = (name: string) => fireEvent.changeText(screen.getByTestId('firstName'), name);
  // Nothing is touched yet, so this press must not save.
  fireEvent.press(screen.getByText('Save'));
  change('  ');
  fireEvent.press(screen.getByText('Save'));
  await screen.findByText('First name is required');
  // The trailing space is trimmed from what is sent but stays in the field, as the last line
  // checks.
  change('Dan ');
  expect(save).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('Save'));
  await waitFor(() => expect(save).toHaveBeenCalledWith({ given_name: 'Dan' }));
  await screen.findByText('Save');
  expect(screen.getByTestId('firstName').props.value).toBe('Dan ');
});

/**
 * The index gives the last digits: 0000 for the first card and 0001 for the second.
 */
const cards = ['visa', 'elo'].map((brand, index) => ({
  id: `pm_${brand}`,
  card: { brand, last4: `000${index}`, exp_month: 8, exp_year: 2030 },
}));

test('another card is chosen by its id, and the chosen one can’t be', async () => {
  const choose = jest.fn();
  const load = jest.fn().mockRejectedValue(new Error('offline'));
  const props = { userCards: cards, fetchUserPaymentCards: load };
  const { rerender } = render(
    <EditPayment {...props} defaultCardIndex="pm_visa" setDefault={choose} />,
  );
  // Pressing the card that is already chosen must add no call, so the list below holds the second
  // card alone.
  fireEvent.press(screen.getByRole('button', { name: 'Selected visa 0000' }));
  fireEvent.press(screen.getByRole('button', { name: 'Select elo 0001' }));
  expect(choose.mock.calls).toEqual([['pm_elo']]);

  // Without `setDefault` there is nothing to choose with, so no card offers it.
  rerender(<EditPayment {...props} />);
  expect(screen.queryByText('Select')).toBeNull();
  rerender(<EditPayment {...props} userCards={[]} />);
  await screen.findByText('You have no saved payment methods.');
  // One load is expected over all three renders, and its failure still leaves the message about
  // having no cards.
  expect(load).toHaveBeenCalledTimes(1);
});
