import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { OrvTouchableOpacity } from './OrvTouchableOpacity';

/** Each press brings up another button in the same place. */
function Steps() {
  const [step, setStep] = useState(1);
  return (
    <OrvTouchableOpacity key={step} onPress={() => setStep(step + 1)}>
      <Text>{`Step ${step}`}</Text>
    </OrvTouchableOpacity>
  );
}

const tap = (timeStamp: number, pageX = 100) =>
  fireEvent.press(screen.getByRole('button'), { timeStamp, nativeEvent: { pageX, pageY: 50 } });

test('the second of two quick taps presses nothing that has just come up there', () => {
  render(<Steps />);
  tap(1000);
  tap(1150);
  tap(1300);
  expect(screen.getByText('Step 2')).toBeOnTheScreen();
  tap(2000);
  expect(screen.getByText('Step 3')).toBeOnTheScreen();
  tap(2150, 200);
  expect(screen.getByText('Step 4')).toBeOnTheScreen();
});

test('quick taps on one button all count', () => {
  const press = jest.fn();
  render(<OrvTouchableOpacity onPress={press} />);
  for (const time of [5000, 5100, 5200]) tap(time);
  expect(press).toHaveBeenCalledTimes(3);
});
