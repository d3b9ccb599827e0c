/*
 * Taps a pressable at chosen times and places to check which taps count. The outcome depends on
 * the time and position of each event, on `meaning`, and on whether the button is still the same
 * one. The times only grow from test to test, so no tap is dated before one of an earlier test.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { OrvTouchableOpacity } from './OrvTouchableOpacity';

/** Each press brings up another button in the same place, or gives the same one its next step. */
function Steps({ isOneButton = false }) {
  // With `isOneButton` the key stays 1 and only `meaning` changes; otherwise each step changes the
  // key, so React mounts a new button.
  const [step, setStep] = useState(1);
  return (
    <OrvTouchableOpacity
      key={isOneButton ? 1 : step}
      meaning={`${step}`}
      onPress={() => setStep(step + 1)}
    >
      <Text>{`Step ${step}`}</Text>
    </OrvTouchableOpacity>
  );
}

const tap = (timeStamp: number, pageX = 100) =>
  fireEvent.press(screen.getByRole('button'), { timeStamp, nativeEvent: { pageX, pageY: 50 } });

test.each([
  [false, 0],
  [true, 10_000],
])(
  'the second of two quick taps presses nothing that has just come up there',
  (isOneButton, at) => {
    render(<Steps isOneButton={isOneButton} />);
    tap(at + 1000);
    tap(at + 1150);
    // This is 150 after the ignored tap and 300 after the one that counted, and must be ignored as
    // well.
    tap(at + 1300);
    expect(screen.getByText('Step 2')).toBeOnTheScreen();
    tap(at + 2000);
    expect(screen.getByText('Step 3')).toBeOnTheScreen();
    // Again only 150 after the last tap, but 100 further to the right, so it counts.
    tap(at + 2150, 200);
    expect(screen.getByText('Step 4')).toBeOnTheScreen();
  },
);

test.each([
  ['Continue', 0],
  ['Confirm', 1],
])('whoever taps on while "Confirm" is off presses "%s" %i times', (next, presses) => {
  const press = jest.fn();
  const at = 20_000 + presses * 1000;
  const { rerender } = render(<OrvTouchableOpacity meaning="Confirm" onPress={() => {}} />);
  tap(at);
  rerender(<OrvTouchableOpacity meaning="Confirm" onPress={press} disabled />);
  // The button is given no children, so its first child is the view that covers it while it is
  // off.
  const [cover] = screen.getByRole('button').children;
  const event = { timeStamp: at + 500, nativeEvent: { pageX: 100, pageY: 50 } };
  fireEvent(cover as ReactTestInstance, 'touchEnd', event);
  rerender(<OrvTouchableOpacity meaning={next} onPress={press} />);
  tap(at + 700);
  expect(press).toHaveBeenCalledTimes(presses);
});

test('quick taps on one button all count', () => {
  const press = jest.fn();
  render(<OrvTouchableOpacity onPress={press} />);
  for (const time of [25_000, 25_100, 25_200]) tap(time);
  expect(press).toHaveBeenCalledTimes(3);
});
