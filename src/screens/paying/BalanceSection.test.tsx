/*
 * Checks that the balance box keeps no tick of its own and formats both amounts with cents.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { BalanceSection } from './BalanceSection';

const tick = jest.fn();

const props = {
  totalBalance: 350,
  applicableBalance: 120.5,
  useBalanceChecked: false,
  setUseBalanceChecked: tick,
};

test('the tick is the caller’s: a press only asks for it', () => {
  const { rerender } = render(<BalanceSection {...props} />);
  const box = screen.getByRole('checkbox');
  expect(box).toHaveTextContent('Use $120.50 of your $350.00 Velmor balance');
  fireEvent.press(box);
  fireEvent.press(box);
  // While the payment runs it is what was sent.
  rerender(<BalanceSection {...props} isLocked />);
  fireEvent.press(box);
  // The mock changes no props, so the box stays unticked and both presses ask for `true`; the
  // locked press adds no call.
  expect(tick.mock.calls).toEqual([[true], [true]]);
});
