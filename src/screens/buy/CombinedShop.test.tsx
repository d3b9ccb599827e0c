/*
 * Drives the whole Buy screen against mocked services, with each search held open until the test
 * answers or fails it. That control over timing lets the tests check what shows before an answer,
 * after answers in the wrong order and after a failure. Each mocked search adds an entry to a
 * shared list, which is emptied before every test. Route params are read back from the navigation
 * state to tell what was written there from what is merely ticked or typed.
 */
import { CommonActions } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { getAuctionDetails, getLotsData } from '../../api/lots';
import { getAlgoliaSearchAndFacetData } from '../../api/search';
import { makeLot } from '../../testing/lots';
import { show } from '../../testing/show';
import type { Auction } from '../../types/auction';
import type { FacetConfig, SearchAndFacetResponse } from '../../types/search';
import { hideToast } from '../../ui/orv/toasts/showToast';
import CombinedShop from './CombinedShop';

// The mocked modules answer nothing by themselves: the setup before each test gives their
// functions results.
jest.mock('../../api/lots');
jest.mock('../../api/search');
// Without a layout, the list library draws no rows.
jest.mock('../../ui/List', () => ({ List: jest.requireActual('react-native').FlatList }));

const auctions = [{ auctionId: 'weekly', status: 'Active' }] as Auction[];
/**
 * One group of checkboxes and two of ranges. Only the price has a currency, which is why its boxes
 * are found by "$ Min" and "$ Max" and those of the year by plain "Min".
 */
const facets: FacetConfig[] = [
  {
    title: 'Sport',
    type: 'checkbox',
    shouldHideHeader: false,
    buckets: [
      { key: 'Golf', title: 'Golf', doc_count: 30 },
      { key: 'Soccer', title: 'Soccer', doc_count: 7 },
    ],
  },
  {
    title: 'Price',
    type: 'range-picker',
    rangeType: 'currency',
    shouldHideHeader: false,
    buckets: [],
  },
  { title: 'Year', type: 'range-picker', shouldHideHeader: false, buckets: [] },
];

type Query = Parameters<typeof getAlgoliaSearchAndFacetData>[0];

/** The searches under way or answered, in their order. */
let searches: {
  query: Query;
  answer: (title: string) => Promise<void>;
  fail: () => Promise<void>;
}[];
/**
 * Looks the entry up at each call, since every new search moves the end of the list. It is
 * undefined while nothing has been searched, hence the optional calls in the tests.
 */
const newest = () => searches[searches.length - 1];

beforeEach(() => {
  searches = [];
  jest.mocked(getAuctionDetails).mockResolvedValue({ auctions });
  jest.mocked(getLotsData).mockResolvedValue({ statusCode: 200, body: { lots: [] } });
  jest.mocked(getAlgoliaSearchAndFacetData).mockImplementation(
    (query) =>
      new Promise<SearchAndFacetResponse>((resolve, reject) => {
        // The single lot has its title as its id too, so different titles make different lots. A
        // total of 60 fills more than one page, so there is a page 2 to press.
        const reply = (title: string) => {
          const lots = [makeLot({ lot_id: title, title })];
          return { statusCode: 200, searchalgolia: { lots, total: 60, facets } };
        };
        searches.push({
          query,
          // Settling within an awaited act lets the screen take in the answer before the test goes
          // on.
          answer: (title) => act(async () => resolve(reply(title))),
          fail: () => act(async () => reject(new Error('offline'))),
        });
      }),
  );
});

/**
 * Shows the screen on a route with the given params. The empty act lets the auctions, which are
 * mocked as already resolved, arrive before the test looks at the searches.
 */
async function open(params?: object) {
  const shown = show(<CombinedShop />, { route: { name: 'buy', params } });
  await act(async () => {});
  return shown;
}
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
/**
 * Takes a pattern rather than a full name, so a test can match just the beginning of a checkbox's
 * label.
 */
const tick = (name: RegExp) => fireEvent.press(screen.getByRole('checkbox', { name }));

test('each page comes back with its own lots, and asks for them again', async () => {
  const { navigation } = await open({ Sport: 'Golf' });
  expect(searches).toHaveLength(1);
  await newest()?.answer('First');
  press('2');
  await newest()?.answer('Second');
  // Pages hold 24 lots here, so page 2 starts at (2 - 1) × 24 = 24.
  expect(newest()?.query).toMatchObject({ facets: { Sport: ['Golf'] }, from: 24 });
  expect(screen.queryByText('First')).toBeNull();

  act(() => navigation.goBack());
  // The lots of page 1 must be back before the third search is answered, which happens only
  // further down.
  expect(screen.getByText('First')).toBeOnTheScreen();
  expect(newest()?.query).toMatchObject({ facets: { Sport: ['Golf'] }, from: 0 });
  expect(searches).toHaveLength(3);
  await newest()?.answer('First, later');
  expect(screen.getByText('First, later')).toBeOnTheScreen();
});

test('ticks count at once, from page 1, and only the newest answer shows', async () => {
  const { navigation } = await open({ page: '2', Sport: 'Golf' });
  const readParams = () => navigation.getState()?.routes.at(-1)?.params;
  await newest()?.answer('Second');
  press('Filter and Sort (1)');
  tick(/^Soccer/);
  tick(/^Golf/);
  // The first search is the one from opening the screen. Each tick then sent its own without
  // waiting for the other, and both start at 0 although the route says page 2.
  const [, both, soccer] = searches;
  expect(both?.query).toMatchObject({ facets: { Sport: ['Golf', 'Soccer'] }, from: 0 });
  expect(soccer?.query).toMatchObject({ facets: { Sport: ['Soccer'] }, from: 0 });
  // The answers come in reverse: the older search, with both sports, is answered last and must not
  // take the place of the newer one.
  await soccer?.answer('Soccer card');
  await both?.answer('Any card');
  // Ticks have searched by now but not touched the route, which changes only with the button
  // below.
  expect(readParams()).toEqual({ page: '2', Sport: 'Golf' });
  fireEvent.press(screen.getByTestId('orv-buy-facets-show-result-button'));
  expect(readParams()).toMatchObject({ page: '1', Sport: 'Soccer' });
  await newest()?.answer('Soccer card');
  expect(screen.getByText('Soccer card')).toBeOnTheScreen();
});

test('what is typed into ranges counts with "Show Results", unless one is upside down', async () => {
  const { navigation } = await open();
  const readParams = () => navigation.getState()?.routes.at(-1)?.params;
  const type = (box: string, text: string) =>
    fireEvent.changeText(screen.getByPlaceholderText(box), text);
  const showResults = () =>
    fireEvent.press(screen.getByTestId('orv-buy-facets-show-result-button'));
  await newest()?.answer('Card');
  press('Filter and Sort');
  type('Min', '1980');
  // A minimum of 100 over a maximum of 50 holds back everything typed: the valid year doesn't
  // reach the route either.
  type('$ Min', '100');
  type('$ Max', '50');
  showResults();
  expect(readParams()).toBeUndefined();
  expect(screen.getAllByText('Min value should be less then max value')).not.toHaveLength(0);
  act(hideToast);
  type('$ Max', '500');
  // The section closes over it, and is looked into once more.
  press('Price');
  press('Price');
  // The typed text outlives the closed section. The box shows it with a dollar sign, while the
  // route gets the bare 500.
  expect(screen.getByPlaceholderText('$ Max')).toHaveProp('value', '$500');
  press('Price');
  showResults();
  const ranges = { MinYear: '1980', MinPrice: '100', MaxPrice: '500' };
  expect(readParams()).toMatchObject(ranges);
  await newest()?.answer('Card');

  // Three params make a count of 2, since both ends of the price count as one filter.
  press('Filter and Sort (2)');
  // Closing without "Show Results" drops the 700: opened again and confirmed, the filters still
  // write 500.
  type('$ Max', '700');
  press('Close');
  press('Filter and Sort (2)');
  showResults();
  expect(readParams()).toMatchObject(ranges);
});

test('a failed search says so; a failed repeat leaves the lots', async () => {
  await open();
  await newest()?.fail();
  expect(screen.queryByText('No Results')).toBeNull();
  // Pressing the message searches again, which makes the second search.
  fireEvent.press(screen.getByText('Search is unavailable'));
  await newest()?.answer('Card');
  expect(screen.getByText('Card')).toBeOnTheScreen();

  press('Filter and Sort');
  tick(/^Golf/);
  await newest()?.fail();
  // The tick stays although its search failed.
  expect(screen.getByRole('checkbox', { name: /^Golf/ })).toBeChecked();
  press('Close');
  expect(screen.getByText('Search is unavailable')).toBeOnTheScreen();
  expect(searches).toHaveLength(3);
});

test('back from another page, one request brings the lots up to date', async () => {
  const { coverAndReturn } = await open();
  await newest()?.answer('Card');
  const lots = [makeLot({ lot_id: 'Card', title: 'Card', number_of_bids: 8 })];
  jest.mocked(getLotsData).mockResolvedValue({ statusCode: 200, body: { lots } });
  coverAndReturn();
  await act(async () => {});
  // The request names just the one lot on screen, so its size is 1. The new bid count comes from
  // this answer, as no second search is made.
  expect(getLotsData).toHaveBeenLastCalledWith({ queryType: 'Featured', id: ['Card'], size: 1 });
  expect(screen.getByText('8 bids')).toBeOnTheScreen();
  expect(searches).toHaveLength(1);
});

test('what is ticked while sold items wait for their auctions is searched, also after a detour', async () => {
  const { navigation, coverAndReturn } = await open();
  await newest()?.answer('Card');
  let answerAuctions = () => {};
  // Holds back the next request for the auctions only. The promise hands over its resolver at
  // once, so after a second call answerAuctions settles the later request and the earlier one
  // stays open.
  const wait = () =>
    jest.mocked(getAuctionDetails).mockReturnValueOnce(
      new Promise((resolve) => {
        answerAuctions = () => resolve({ auctions });
      }),
    );
  wait();
  // The route carries the value encoded, while the search is later asked for plain "Sold".
  act(() => navigation.dispatch(CommonActions.replaceParams({ show_only: 'Sold%20Items' })));
  press('Filter and Sort (1)');
  tick(/^Golf/);
  // Must come before the return to the screen, so that the auctions asked for then are held back
  // too.
  wait();
  coverAndReturn();
  await act(async () => answerAuctions());
  // The tick made during the wait has to be in the search that follows the auctions.
  expect(newest()?.query).toMatchObject({ facets: { Sport: ['Golf'] }, showOnly: 'Sold' });
  expect(searches).toHaveLength(3);
});
