/*
 * Drives the slider through its arrows and its scroll events, and reads the outcome from the
 * position label.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ImageSlider } from './ImageSlider';

const pictures = ['a', 'b', 'c'].map((small) => ({ small, extraLarge: `${small}-large` }));
const press = (name: string) => fireEvent.press(screen.getByLabelText(name));
const swipeTo = (x: number) =>
  fireEvent.scroll(screen.getByTestId('picture-strip'), { nativeEvent: { contentOffset: { x } } });

test('arrows lead around in a circle, and swipes to the next picture', () => {
  // Position 7 is outside three pictures, so the slider starts with the first.
  render(<ImageSlider imageList={pictures} imageId={7} />);
  expect(screen.getByText('1 of 3')).toBeOnTheScreen();
  press('Previous');
  expect(screen.getByText('3 of 3')).toBeOnTheScreen();
  press('Next');
  expect(screen.getByText('1 of 3')).toBeOnTheScreen();
  fireEvent(screen.getByTestId('picture-strip'), 'layout', {
    nativeEvent: { layout: { width: 400 } },
  });
  // 390 / 400 rounds to 1, the second picture, though the scroll stops short of it.
  swipeTo(390);
  expect(screen.getByText('2 of 3')).toBeOnTheScreen();
});

test('a lot without pictures has a placeholder', () => {
  render(<ImageSlider imageList={[]} />);
  // With one picture, (0 + 1) % 1 stays at 0.
  press('Next');
  expect(screen.getByText('1 of 1')).toBeOnTheScreen();
});
