/*
 * Renders the widgets, presses them as a user would and checks what they report or show. Each test
 * goes through several states of one widget by `rerender`, which keeps the widget's own state, so
 * the order of the steps matters and call counts add up within a test. The platform's link
 * functions are mocked, and what reaches `openBrowser` shows where a link would have led.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { openBrowser } from '../../platform/links';
import { configureUrlOpener } from '../urlOpener';
import { QuorButton } from './QuorButton';
import { QuorExpandableText } from './QuorExpandableText';
import { QuorLink } from './QuorLink';
import { QuorToggleSwitch } from './QuorToggleSwitch';

jest.mock('../../platform/links', () => ({ openBrowser: jest.fn(), openUrl: jest.fn() }));

test('a button neither reacts nor shows its title while it is loading', () => {
  const onPress = jest.fn();
  const props = {
    title: 'Apply',
    color: 'gray',
    shape: 'rounded',
    size: 'small',
    onPress,
  } as const;
  render(<QuorButton {...props} />);
  fireEvent.press(screen.getByText('Apply'));
  expect(onPress).toHaveBeenCalledTimes(1);

  // The title is gone while loading, so the button has to be found by its role.
  screen.rerender(<QuorButton {...props} isLoading />);
  expect(screen.queryByText('Apply')).toBeNull();
  fireEvent.press(screen.getByRole('button'));
  screen.rerender(<QuorButton {...props} disabled />);
  fireEvent.press(screen.getByText('Apply'));
  // Still the one call from the first press: neither the loading nor the disabled button added
  // another.
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('a link opens outside the app even if the app has the page, and only known schemes', () => {
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  // This router claims to have every page, so a link that asked it first would never reach the
  // browser.
  configureUrlOpener({ openInApp: () => true });
  const props = { title: 'History', color: 'white', shape: 'square', size: 'full' } as const;
  render(<QuorLink {...props} url="javascript:alert(1)" />);
  fireEvent.press(screen.getByRole('link'));
  // Has to come before the second press, as the mock keeps its calls for the whole test.
  expect(openBrowser).not.toHaveBeenCalled();

  screen.rerender(<QuorLink {...props} url="/buy" />);
  fireEvent.press(screen.getByRole('link'));
  expect(openBrowser).toHaveBeenCalledWith(expect.stringMatching(/\/buy$/), { newWindow: true });
});

test('a switch reports each change and follows its parent', () => {
  const onChange = jest.fn();
  render(<QuorToggleSwitch isChecked={false} onChange={onChange} />);
  fireEvent.press(screen.getByRole('switch'));
  fireEvent.press(screen.getByRole('switch'));
  // The parent left `isChecked` at false throughout, so the second value comes from the switch's
  // own state.
  expect(onChange.mock.calls).toEqual([[true], [false]]);

  // The prop goes from false to true here, and only such a change makes the switch take over its
  // parent's value.
  screen.rerender(<QuorToggleSwitch isChecked onChange={onChange} />);
  expect(screen.getByRole('switch')).toBeChecked();
  screen.rerender(<QuorToggleSwitch isChecked isDisabled onChange={onChange} />);
  fireEvent.press(screen.getByRole('switch'));
  expect(onChange).toHaveBeenCalledTimes(2);
});

test('only texts of more than 50 characters can be opened', () => {
  render(<QuorExpandableText text={'x'.repeat(50)} numberOfLines={1} />);
  expect(screen.queryByRole('button')).toBeNull();

  const long = 'x'.repeat(51);
  screen.rerender(<QuorExpandableText text={long} numberOfLines={1} />);
  fireEvent.press(screen.getByText('Show More'));
  // An opened text is still limited, to 100 lines.
  expect(screen.getByText(long)).toHaveProp('numberOfLines', 100);
  fireEvent.press(screen.getByText('Show Less'));
  expect(screen.getByText(long)).toHaveProp('numberOfLines', 1);
});
