/*
 * Drives the search bar as a user would, by typing, leaving the field and pressing its buttons,
 * and checks what shows and what the callbacks are told. The tests share one set of mocks and a
 * fake clock, which `pass` moves forward inside `act` so that state set by a timer is rendered
 * before the next check.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { SearchBarV2 } from './SearchBarV2';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const calls = { autoCompleteSearch: jest.fn(), onClick: jest.fn(), resetSearch: jest.fn() };
const searchItems = [{ id: '42', title: 'Rookie', subtitle: 'Lot #7', url: '/item/rookie' }];
const bar = (props: Partial<ComponentProps<typeof SearchBarV2>> = {}) => (
  <SearchBarV2 placeholder="Search Lots" {...{ searchItems }} {...calls} {...props} />
);
const field = () => screen.getByPlaceholderText('Search Lots');
const pass = (time: number) => act(() => jest.advanceTimersByTime(time));

// The mocks live as long as the module, so without this the call counts would carry over from one
// test to the next.
beforeEach(() => jest.clearAllMocks());

test('the caller hears of the text when the typing pauses, or at once', () => {
  const { rerender } = render(bar({ useDebounce: true }));
  for (const text of ['b', 'ba', 'bas']) fireEvent.changeText(field(), text);
  // Each letter restarts the 500 ms wait, so one millisecond short of it nothing has been told,
  // and afterwards only the last text is.
  pass(499);
  expect(calls.autoCompleteSearch).not.toHaveBeenCalled();
  pass(1);
  expect(calls.autoCompleteSearch.mock.calls).toEqual([['bas']]);
  // Without `useDebounce` the call comes with no move of the clock, and an emptied field is
  // reported too.
  rerender(bar());
  fireEvent.changeText(field(), '');
  expect(calls.autoCompleteSearch).toHaveBeenLastCalledWith('');
});

test('suggestions show while typing, until the field is left', () => {
  render(bar({ defaultValue: 'cards' }));
  expect(screen.queryByText('Rookie')).toBeNull();
  fireEvent.changeText(field(), 'roo');
  expect(screen.getByTestId('orv-search-bar-item-42-1')).toHaveAccessibleName('Rookie');
  fireEvent(field(), 'blur');
  // The list outlives the blur by 300 ms.
  pass(300);
  expect(screen.queryByText('Rookie')).toBeNull();
});

test('the text is submitted, cleared, and replaced by one that the caller gives', () => {
  const { rerender } = render(bar());
  fireEvent.press(screen.getByLabelText('Search'));
  expect(calls.onClick).toHaveBeenLastCalledWith('');
  expect(screen.queryByLabelText('Clear Search')).toBeNull();
  // A default that arrives after mounting fills the field, so it is submitted without any typing.
  rerender(bar({ defaultValue: 'cards' }));
  fireEvent(field(), 'submitEditing');
  expect(calls.onClick).toHaveBeenLastCalledWith('cards');
  fireEvent.press(screen.getByLabelText('Clear Search'));
  // The default is still "cards" here: it is taken over when it changes, not whenever the field is
  // empty.
  expect(field().props.value).toBe('');
  expect(calls.resetSearch).toHaveBeenCalledTimes(1);
});
