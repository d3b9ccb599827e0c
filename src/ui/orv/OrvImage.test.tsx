/*
 * Lets a picture fail and then gives the same mounted component another address: the failure is
 * remembered for one address only, so `b.png` is tried although `a.png` failed before.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { OrvImage } from './OrvImage';

const sourceOf = () => JSON.stringify(screen.getByLabelText('Card').props.source);

test('a picture that fails makes way for the placeholder, until there is another one', () => {
  const onError = jest.fn();
  render(<OrvImage src="https://example.com/a.png" alt="Card" onError={onError} />);
  expect(sourceOf()).toContain('a.png');

  fireEvent(screen.getByLabelText('Card'), 'error', { nativeEvent: { error: 'gone' } });
  expect(onError).toHaveBeenCalledTimes(1);
  expect(sourceOf()).not.toContain('a.png');

  screen.rerender(<OrvImage src="https://example.com/b.png" alt="Card" />);
  expect(sourceOf()).toContain('b.png');
});
