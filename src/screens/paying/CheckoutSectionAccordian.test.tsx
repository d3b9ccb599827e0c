/*
 * Plays the caller of the accordion to check who decides what is open. `Destinations` keeps the
 * choice and feeds it back as `state`, so a tap travels through `onClick` to the parent and
 * returns as one box opening and the other closing.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { OrvText } from '../../ui/orv/OrvText';
import { CheckoutSectionAccordian } from './CheckoutSectionAccordian';

const choose = jest.fn();
// The mock is shared, so calls left from one test would break the next one's check that nothing
// was called.
beforeEach(() => choose.mockClear());

function Destinations({ isLocked }: { isLocked?: boolean }) {
  const [chosen, setChosen] = useState('Home');
  return ['Home', 'Vault'].map((title) => (
    <CheckoutSectionAccordian
      key={title}
      title={title}
      icon="shipping-address"
      state={chosen === title}
      disableClick={isLocked}
      onClick={() => {
        choose(title);
        setChosen(title);
      }}
    >
      <OrvText>{`Goes to ${title}`}</OrvText>
    </CheckoutSectionAccordian>
  ));
}

const option = (name: string) => screen.getByRole('checkbox', { name });

test('only a tap on a closed option chooses it, and closes the other', () => {
  render(<Destinations />);
  expect(choose).not.toHaveBeenCalled();
  fireEvent.press(option('Vault'));
  // By now Vault is open, so the second press returns early and only one call is recorded.
  fireEvent.press(option('Vault'));
  expect(choose.mock.calls).toEqual([['Vault']]);
  expect(option('Vault')).toBeChecked();
  expect(option('Home')).not.toBeChecked();
  expect(screen.queryByText('Goes to Home')).toBeNull();
});

test('locked options ignore taps, and the open one stays open', () => {
  render(<Destinations isLocked />);
  fireEvent.press(option('Vault'));
  expect(choose).not.toHaveBeenCalled();
  // `disableClick` takes away the tick even from the chosen option, while its content stays
  // visible.
  expect(option('Home')).not.toBeChecked();
  screen.getByText('Goes to Home');
});

test('an option without others asks for nothing', () => {
  const props = { title: 'Card', icon: 'credit-card', shouldNotShowArrow: true } as const;
  const { rerender } = render(
    <CheckoutSectionAccordian {...props} state onClick={choose}>
      <OrvText>Visa</OrvText>
    </CheckoutSectionAccordian>,
  );
  // Going from true to false would close an ordinary option; with `shouldNotShowArrow` the box
  // doesn't follow `state`.
  rerender(
    <CheckoutSectionAccordian {...props} state={false} onClick={choose}>
      <OrvText>Visa</OrvText>
    </CheckoutSectionAccordian>,
  );
  screen.getByText('Visa');
  expect(choose).not.toHaveBeenCalled();
});
