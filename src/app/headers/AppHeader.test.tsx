import type { NativeStackHeaderProps } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { getAlgoliaMarketplaceSearchData, getAlgoliaSearchData } from '../../api/search';
import { FeatureFlagContext } from '../../flags/contexts';
import { searchOperations } from '../../store/connectors/withSearch';
import { createStore } from '../../store/store';
import { MARKETPLACE_AUCTION_ID } from '../../utils/search/lotLists';
import { AppHeader } from './AppHeader';

jest.mock('../../analytics/productAnalytics');
jest.mock('../../api/search');

const flags = {
  start: async () => undefined,
  fetch: async () => undefined,
  variant: () => ({ value: undefined }),
};

/** Shows the header of a screen, and notes what it asks of the navigator. */
function show(initialRouteName: string, name: string, query = '', beneath: object = {}) {
  // A new store for each call keeps the tests apart. The query is saved before rendering, so the
  // header has it from its first render.
  const store = createStore();
  const operations = searchOperations(store.dispatch);
  operations.saveSearch(query);
  const moves: unknown[][] = [];
  // Each move becomes one array, the name followed by its arguments: `push('buy', {})` is noted as
  // `['push', 'buy', {}]`. Comparing the whole list therefore checks the order of the moves as
  // well.
  const note =
    (move: string) =>
    (...details: unknown[]) =>
      moves.push([move, ...details]);
  const listeners: (() => void)[] = [];
  const navigation = {
    push: note('push'),
    replace: note('replace'),
    pop: note('pop'),
    popToTop: note('popToTop'),
    // With index 1 the route in front is `name`, and `beneath` becomes the parameters of the route
    // under it. That one is where going back looks for a search that led here.
    getState: () => ({ index: 1, routes: [{ name: 'search', params: beneath }, { name }] }),
    // The event's name is ignored. The route has no parameters here, so the header registers its
    // blur listener and none that waits for focus.
    addListener: (_: string, listener: () => void) => {
      listeners.push(listener);
      return () => undefined;
    },
  };
  const props = { navigation, route: { key: name, name }, options: {} };
  const jumpTo = note('jumpTo');
  render(
    <Provider store={store}>
      <FeatureFlagContext.Provider value={flags}>
        <AppHeader
          {...(props as unknown as NativeStackHeaderProps)}
          initialRouteName={initialRouteName}
          jumpTo={jumpTo}
        />
      </FeatureFlagContext.Provider>
    </Provider>,
  );
  const leave = () => act(() => listeners.forEach((listener) => void listener()));
  return { store, operations, moves, leave };
}

// Runs even when a test fails, so the fake clock of the typing test can't reach the next one.
afterEach(() => jest.useRealTimers());

const getField = () => screen.getByPlaceholderText('Search all lots and listings');

// From the root a listing is pushed, a listing in front is replaced, and from a lot the stack is
// emptied down to its root first. In each case one listing at most remains.
test.each([
  ['search', 'abc', [['push', 'buy', { search: 'abc' }]]],
  ['search', '', [['push', 'buy', {}]]],
  ['buy', 'abc', [['replace', 'buy', { search: 'abc' }]]],
  ['item', 'abc', [['popToTop'], ['push', 'buy', { search: 'abc' }]]],
])('on "%s", submitting "%s" moves by %j', (name, query, expected) => {
  const { store, moves } = show('search', name);
  // The focus comes first because the field shows the typed text, not the words of the page, only
  // while the store marks it as focused.
  fireEvent(getField(), 'focus');
  fireEvent.changeText(getField(), query);
  fireEvent(getField(), 'submitEditing');
  expect(moves).toEqual(expected);
  expect(store.getState().search.isSearchInputFocused).toBe(false);
});

test('the marketplace, once chosen, holds for one submit', () => {
  // The query is in the store from the start, so both submits carry it without any typing.
  const { operations, moves } = show('search', 'search', 'abc');
  // The first submit takes the ids and empties them, so the second has no `auction_type`.
  act(() => operations.setSearchAuctionIds([MARKETPLACE_AUCTION_ID]));
  fireEvent(getField(), 'submitEditing');
  fireEvent(getField(), 'submitEditing');
  expect(moves).toEqual([
    ['push', 'buy', { search: 'abc', auction_type: 'Fixed_Price' }],
    ['push', 'buy', { search: 'abc' }],
  ]);
});

// In the account's stack most pages return straight to the menu. Checkout and the lot pages go
// back a single step, since they can be reached from a page worth returning to.
test.each([
  ['search', 'search', []],
  ['search', 'item', [['pop']]],
  ['accountMenu', 'account', [['popToTop']]],
  ['accountMenu', 'confirmation', [['popToTop']]],
  ['accountMenu', 'checkout', [['pop']]],
  ['accountMenu', 'fixedPriceItem', [['pop']]],
])(
  'in the stack of "%s", back from "%s" moves by %j and empties the search',
  (root, name, expected) => {
    const { store, moves } = show(root, name, 'abc');
    fireEvent.press(screen.getByLabelText('Back'));
    expect(moves).toEqual(expected);
    expect(store.getState().shop.userSearch).toBe('');
  },
);

test('back from a lot that was found, the search is still there', () => {
  // The same move as from any other lot, but `openSearchBar` on the route beneath marks it as the
  // origin of the search, so the text must survive.
  const { store, moves } = show('search', 'item', 'abc', { openSearchBar: true });
  fireEvent.press(screen.getByLabelText('Back'));
  expect(moves).toEqual([['pop']]);
  expect(store.getState().shop.userSearch).toBe('abc');
});

test('typing searches once it pauses, and leaving the screen leaves the field', async () => {
  jest.useFakeTimers();
  const { store, leave } = show('search', 'search');
  fireEvent(getField(), 'focus');
  fireEvent.changeText(getField(), 'a');
  fireEvent.changeText(getField(), 'ab');
  // Both letters are typed at the same fake moment, so 499 ms is one short of the 500 ms pause.
  // The next millisecond starts one search for "ab" and none for "a".
  act(() => jest.advanceTimersByTime(499));
  expect(getAlgoliaSearchData).not.toHaveBeenCalled();
  // The async form lets the promises that the timer starts settle inside `act`.
  await act(async () => jest.advanceTimersByTime(1));
  for (const search of [getAlgoliaSearchData, getAlgoliaMarketplaceSearchData]) {
    expect(search).toHaveBeenCalledTimes(1);
  }
  expect(getAlgoliaSearchData).toHaveBeenCalledWith(expect.objectContaining({ keyword: 'ab' }));

  expect(store.getState().search.isSearchInputFocused).toBe(true);
  // Fires the blur listener as the navigator would, with no button pressed.
  leave();
  expect(store.getState().search.isSearchInputFocused).toBe(false);
});

test('other tabs have a way to the Search tab', () => {
  const { moves } = show('home', 'home');
  fireEvent.press(screen.getByLabelText('Search all lots and listings'));
  expect(moves).toEqual([['jumpTo', 'Search']]);
});
