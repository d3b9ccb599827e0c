/*
 * Checks the search tab panel, the search bar and the search screen by what appears on the screen.
 * Each test mounts its element through `show`, as the first page of a real navigator over a fresh
 * store, so that a press really leads to another page and `readParams` can read what that page was
 * given. Analytics is mocked, so that calls to `track` can be checked. The search bar runs on fake
 * timers and on promises the test settles by hand, which puts the typing pause and the arrival of
 * answers under its control.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';
import { track } from '../../analytics/productAnalytics';
import { FeatureFlagContext } from '../../flags/contexts';
import { createStore } from '../../store/store';
import { Placeholder } from '../../testing/Placeholder';
import type { Lot } from '../../types/lot';
import { SearchBar } from './SearchBar';
import { SearchScreen } from './SearchScreen';
import { SearchTabPanel } from './SearchTabPanel';

jest.mock('../../analytics/productAnalytics');

const Stack = createNativeStackNavigator();

/** Shows something on the first page of a stack. The pages it leads to show their parameters. */
function show(element: ReactElement, flags: string[] = []) {
  const client = {
    start: async () => undefined,
    fetch: async () => undefined,
    // A flag that is not named in `flags` has no value at all, rather than an "off".
    variant: (key: string) => ({ value: flags.includes(key) ? 'on' : undefined }),
  };
  const store = createStore();
  render(
    <Provider store={store}>
      <FeatureFlagContext.Provider value={client}>
        <NavigationContainer>
          <Stack.Navigator>
            <Stack.Screen name="first">{() => element}</Stack.Screen>
            {['buy', 'item', 'fixedPriceItem'].map((name) => (
              <Stack.Screen key={name} name={name} component={Placeholder} />
            ))}
          </Stack.Navigator>
        </NavigationContainer>
      </FeatureFlagContext.Provider>
    </Provider>,
  );
  return store;
}

/**
 * Finds the one text that starts with a brace, so it works only after a press has led to a page
 * with parameters; `getByText` throws if none or several match.
 */
const readParams = () => JSON.parse(screen.getByText(/^{/).props.children);

/**
 * The id runs through the fields: `lot(7)` is "Card 7" with the slug `card-7` and the price 107.
 * `more` is spread last, so an explicit `undefined` in it takes a field away.
 */
const lot = (id: number, more: Partial<Lot> = {}): Lot => ({
  lot_id: `l${id}`,
  title: `Card ${id}`,
  meta_slug: `card-${id}`,
  lot_number: id,
  status: 'Live',
  current_price: 100 + id,
  ...more,
});

describe('the results', () => {
  test('wait for both searches, then list the first ten lots that have a title', () => {
    // Of the lots 0 to 11, number 3 has no title, which leaves eleven. The first ten of those are
    // 0 to 2 and 4 to 10, so "Card 10" is the last one listed.
    const data = Array.from({ length: 12 }, (_, index) =>
      lot(index, index === 3 ? { title: undefined } : {}),
    );
    // Without `marketplaceData` the second search has no answer yet, so nothing is listed although
    // the promise is said to be resolved.
    show(<SearchTabPanel data={data} isSearchPromiseResolved />);
    expect(screen.queryByText('Card 0')).toBeNull();
    screen.unmount();

    show(<SearchTabPanel data={data} marketplaceData={[]} isSearchPromiseResolved />);
    expect(screen.getAllByRole('link')).toHaveLength(10);
    expect(screen.getByText('Card 10')).toBeTruthy();
    expect(screen.getByText(/^Lot #2 /)).toBeTruthy();
  });

  // A current price of 0 gives way to the minimum bid of 150, while a fraction such as 12.5 shows
  // dashes, just like a missing price.
  test.each<[string, Partial<Lot>]>([
    ['$150', { current_price: 0, min_bid_price: 150 }],
    ['--', { current_price: 12.5 }],
    ['--', { current_price: undefined }],
  ])('show the price %s for %j', (price, more) => {
    show(<SearchTabPanel data={[lot(1, more)]} marketplaceData={[]} isSearchPromiseResolved />);
    expect(screen.getByText(price)).toBeTruthy();
  });

  test('say when a search failed, and repeat it at a press', () => {
    const repeat = jest.fn();
    const failure = 'Search is unavailable';
    show(
      <SearchTabPanel
        {...{ data: [], marketplaceData: [], failure }}
        onRetry={repeat}
        isSearchPromiseResolved
      />,
    );
    fireEvent.press(screen.getByText(failure));
    expect(repeat).toHaveBeenCalledTimes(1);
  });

  test('have a tab for listings, which open as such; a second press submits', () => {
    const updateAuctionId = jest.fn();
    const submit = jest.fn();
    show(
      <SearchTabPanel
        data={[]}
        marketplaceData={[lot(7)]}
        numberOfMarketplaceSearchResults={37}
        isSearchPromiseResolved
        updateAuctionId={updateAuctionId}
        onClickHandler={submit}
      />,
      ['legacy-marketplace'],
    );
    expect(screen.getByText('No Results Found')).toBeTruthy();
    // The auction tab is open at first, so this press only changes tabs and tells the caller the
    // auction id; pressing the tab that is already open submits.
    fireEvent.press(screen.getByText('Marketplace (37)'));
    expect(updateAuctionId).toHaveBeenLastCalledWith(['fixed_price_marketplace']);
    expect(submit).not.toHaveBeenCalled();
    fireEvent.press(screen.getByText('Marketplace (37)'));
    expect(submit).toHaveBeenCalledTimes(1);

    expect(screen.queryByText(/^Lot #/)).toBeNull();
    fireEvent.press(screen.getByRole('link', { name: 'Card 7' }));
    expect(screen.getByText('fixedPriceItem')).toBeTruthy();
    expect(readParams()).toEqual({ id: 'card-7' });
  });
});

describe('the search bar', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  function showBar(flags?: string[]) {
    const answers: (() => void)[] = [];
    // A lot search stays open until the test calls its entry in `answers`, while a listing search
    // is answered at once. The bar waits for both, so the lots decide when the results are in.
    const searchLots = jest.fn(() => new Promise<void>((resolve) => answers.push(resolve)));
    const searchListings = jest.fn(async () => undefined);
    const submit = jest.fn();
    const store = show(
      <SearchBar
        defaultValue="before"
        searchItems={[lot(1)]}
        marketplaceSearchItems={[]}
        searchTotal={12}
        getAlgoliaSearchData={searchLots}
        getAlgoliaMarketplaceSearchData={searchListings}
        getSearchData={searchLots}
        getMarketplaceSearchData={searchListings}
        onClick={submit}
      />,
      flags,
    );
    const field = screen.getByPlaceholderText('Search all lots and listings');
    const type = (text: string) => fireEvent.changeText(field, text);
    const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
    return { answers, searchLots, searchListings, submit, store, field, type, wait };
  }

  test('searches once the typing pauses, but not for blanks', async () => {
    const { searchLots, searchListings, type, wait, store } = showBar();
    // The second text restarts the pause: 899 ms after "ca" nothing has been searched, and at 900,
    // which is 500 after "car", one search starts.
    type('ca');
    await wait(400);
    type('car');
    await wait(499);
    expect(searchLots).not.toHaveBeenCalled();
    await wait(1);
    expect(track).toHaveBeenCalledWith('home-search', { query: 'car' });
    const common = { keyword: 'car', size: 10, showOnly: '' };
    // The key `query`, where the other way has `queryType`, shows that the hosted search was
    // called.
    expect(searchLots).toHaveBeenCalledWith({ query: 'Search', ...common });
    const listings = ['Search', 'car', undefined, 10, undefined, '', ['fixed_price_marketplace']];
    expect(searchListings).toHaveBeenCalledWith(...listings);
    type('  ');
    await wait(1000);
    expect(searchLots).toHaveBeenCalledTimes(1);
    type('');
    expect(store.getState().shop.userSearch).toBe('');
  });

  test('shows results and their number only when the newest text has its answer', async () => {
    const { answers, type, wait } = showBar(['legacy-marketplace']);
    type('car');
    await wait(500);
    type('card');
    await act(async () => answers[0]?.());
    // "card" is in the field by the time the answer for "car" comes, so "Card 1" stays hidden even
    // though the bar has had it in its props from the start.
    expect(screen.queryByText('Card 1')).toBeNull();
    await wait(500);
    await act(async () => answers[1]?.());
    expect(screen.getByText('Card 1')).toBeTruthy();
    expect(screen.getByText('Auction (12)')).toBeTruthy();
    type('cards');
    expect(screen.getByText('Auction')).toBeTruthy();
  });

  test('submits its text, else the value given, and the tab chosen last', async () => {
    const { answers, submit, field, type, wait, store } = showBar(['legacy-marketplace']);
    fireEvent(field, 'submitEditing');
    expect(submit).toHaveBeenLastCalledWith('', false, undefined);
    fireEvent(field, 'submitEditing');
    expect(submit).toHaveBeenLastCalledWith('before', false, undefined);

    type('card');
    await wait(500);
    await act(async () => answers[0]?.());
    // A search that failed told no total, which isn't a total of 0.
    fireEvent.press(screen.getByText('Marketplace'));
    fireEvent(field, 'submitEditing');
    expect(submit).toHaveBeenLastCalledWith('card', false, ['fixed_price_marketplace']);
    // Submitting ends the typing: the field and the stored text are emptied, and the tabs go away.
    expect(field.props.value).toBe('');
    expect(store.getState().shop.userSearch).toBe('');
    expect(screen.queryByText(/^Marketplace/)).toBeNull();
  });
});

// Parameters are compared whole, so an extra facet would fail too. The values are percent-encoded:
// a slash arrives as `%2F`.
test.each([
  ['Marvel Comics', { Sub_Category: 'Marvel', Item_Type: 'Comics' }],
  ['Vintage Sports Cards', { Category: 'Sport', Item_Type: 'Single%20Cards', MaxYear: '1987' }],
  ['Cases/Boxes/Packs', { Item_Type: 'Cases%2FBoxes%2FPacks' }],
])('the category %s opens the listing with its facets', (title, facets) => {
  show(<SearchScreen />);
  fireEvent.press(screen.getByText(title));
  expect(screen.getByText('buy')).toBeTruthy();
  expect(readParams()).toEqual({ ...facets, page: '1' });
});
