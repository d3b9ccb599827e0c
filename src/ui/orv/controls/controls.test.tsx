/*
 * Drives the accordion, the radio buttons and the switch by presses and by new props. `rerender`
 * keeps the mounted component and its state, which is what lets these tests show whether the
 * user's last action or the caller's prop wins. A table of sizes for the switch's track comes
 * last.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';
import { OrvAccordion } from './OrvAccordion';
import { OrvRadioButton } from './OrvRadioButton';
import { SwitchButton, type SwitchButtonProps } from './SwitchButton';

test('an accordion reports each change and the first display, and follows only changes of its state', () => {
  const onClick = jest.fn();
  const accordion = (state: boolean, shouldNotShowArrow = false) => (
    <OrvAccordion title="Grade" {...{ state, onClick, shouldNotShowArrow }}>
      <Text>Mint</Text>
    </OrvAccordion>
  );
  const { rerender } = render(accordion(true));
  expect(screen.getByText('Mint')).toBeOnTheScreen();
  expect(onClick).toHaveBeenCalledTimes(1);

  fireEvent.press(screen.getByText('Grade'));
  // The same `state` again is no change, so it must neither reopen the section nor add a call of
  // `onClick`.
  rerender(accordion(true));
  // The content is still mounted but has `display: 'none'`, and the query passes over hidden
  // elements.
  expect(screen.queryByText('Mint')).toBeNull();
  expect(onClick).toHaveBeenCalledTimes(2);

  // The section is already closed, so this only updates the value seen last; without it the next
  // `true` would be no change.
  rerender(accordion(false));
  rerender(accordion(true));
  expect(screen.getByText('Mint')).toBeOnTheScreen();
  // With `shouldNotShowArrow` a later `state` is ignored, so the section stays open.
  rerender(accordion(false, true));
  expect(screen.getByText('Mint')).toBeOnTheScreen();
});

test('radio buttons start on the first option, and the caller wins when it changes its mind', () => {
  const onClick = jest.fn();
  const options = [
    { value: 'new', title: 'Newly listed' },
    { value: 'ending', title: 'Ending soon' },
  ];
  const { rerender } = render(<OrvRadioButton options={options} onClick={onClick} />);
  // Both rows keep their keys through every render below, so these two elements can be checked
  // again later.
  const first = screen.getByRole('radio', { name: 'Newly listed' });
  const second = screen.getByRole('radio', { name: 'Ending soon' });
  expect(first).toBeChecked();
  fireEvent.press(second);
  expect(onClick).toHaveBeenCalledWith('ending', 1);
  expect(second).toBeChecked();
  rerender(<OrvRadioButton options={options} selectedValue="new" />);
  expect(first).toBeChecked();
  // No option has this value, so the first one loses its mark and isn't used as a fallback.
  rerender(<OrvRadioButton options={options} selectedValue="" />);
  expect(first).not.toBeChecked();
});

test('a switch calls the handler of its direction and shows the texts of its end', () => {
  const calls: string[] = [];
  const props: SwitchButtonProps = {
    buttonTextLeft: 'auctions',
    buttonTextRight: 'market',
    switchLeftText: 'to auctions',
    switchRightText: 'to market',
    onSwitch: () => calls.push('there'),
    onSwitchReverse: () => calls.push('back'),
  };
  // Lists the texts in the order they are rendered, so the checks also cover the side: the knob
  // comes before its side text at the left end and after it at the right end.
  const texts = () => screen.getAllByText(/./).map((text) => text.props.children);
  const { rerender } = render(<SwitchButton {...props} />);
  expect(texts()).toEqual(['auctions', 'to market']);
  fireEvent.press(screen.getByRole('switch'));
  expect(texts()).toEqual(['to auctions', 'market']);
  fireEvent.press(screen.getByRole('switch'));
  // The switch is back at the left end here, and a press while it is disabled must not add a third
  // call.
  rerender(<SwitchButton {...props} disabled />);
  fireEvent.press(screen.getByRole('switch'));
  expect(calls).toEqual(['there', 'back']);
});

// Each row holds the props, the track's width and its corner radius. A button of 30 alone gives a
// track of 30 * 2 = 60 and corners of (30 + 0) * 2 = 60.
test.each([
  [{}, 50, 40],
  [{ buttonWidth: 30 }, 60, 60],
  [{ buttonWidth: 40, switchWidth: 250, buttonPadding: 0 }, 250, 80],
  [{ buttonWidth: 40, switchWidth: 50 }, 44, 80],
  [{ switchWidth: 100 }, 100, 200],
  [{ buttonPadding: 4 }, 50, 44],
])('the track of a switch with %p is %p wide, with corners of %p', (props, width, radius) => {
  render(<SwitchButton {...props} />);
  const track = StyleSheet.flatten(screen.getByRole('switch').props.style);
  // Compared loosely because the width may be a product with 1.1, which floating point can't hold
  // exactly.
  expect(track.maxWidth).toBeCloseTo(width);
  expect(track.borderRadius).toBe(radius);
});
