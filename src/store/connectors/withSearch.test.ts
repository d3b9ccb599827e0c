/*
 * Tests the search operations on a real store with the search, lots and profile APIs mocked. The
 * first group runs the same cases for auction lots and for listings, with replies held back so
 * that each test decides the order in which they arrive. The remaining tests cover the older
 * search service and the auctions in the menus.
 */
import { getAuctionDetails } from '../../api/lots';
import * as api from '../../api/search';
import type { SearchResponse } from '../../types/search';
import { createStore } from '../store';
import { searchOperations } from './withSearch';

jest.mock('../../api/lots');
jest.mock('../../api/account/profile');
jest.mock('../../api/search');

const lots = (...ids: string[]) => ids.map((lot_id) => ({ lot_id, title: `Lot ${ids}` }));
const found = (...ids: string[]): SearchResponse => ({ searchalgolia: { lots: lots(...ids) } });

/**
 * Each call makes a new store, but the answer orders belong to the module of `searchOperations`
 * and carry over from test to test. `read` fetches the state anew each time, so it shows what was
 * dispatched since the last call.
 */
function setUp() {
  const { dispatch, getState } = createStore();
  return {
    operations: searchOperations(dispatch),
    // The header and the navigation bar each have operations of their own.
    otherOperations: searchOperations(dispatch),
    read: () => getState().search,
  };
}

/** Lets the test answer each search when it wants to. */
function holdAnswers() {
  // Replies are filed by keyword. Asking twice with the same keyword replaces the earlier entry,
  // so searches that overlap within a test need different keywords.
  const answers: Record<string, (reply: SearchResponse | Error) => void> = {};
  const hold = (keyword: unknown) =>
    new Promise<SearchResponse>((resolve, reject) => {
      // An `Error` rejects the held request, and anything else resolves it.
      answers[String(keyword)] = (reply) =>
        reply instanceof Error ? reject(reply) : resolve(reply);
    });
  jest.mocked(api.getAlgoliaSearchData).mockImplementation(({ keyword }) => hold(keyword));
  jest
    .mocked(api.getAlgoliaMarketplaceSearchData)
    .mockImplementation((_, keyword) => hold(keyword));
  return answers;
}

// Each row gives a title, the key in the slice and a way to ask. The cases below can thus treat
// both searches alike, although one takes an object and the other positional arguments.
describe.each([
  [
    'auction lots',
    'searchData',
    (operations: ReturnType<typeof searchOperations>, keyword: string) =>
      operations.getAlgoliaSearchData({ query: 'Search', keyword }),
  ],
  [
    'listings',
    'marketplaceSearchData',
    (operations: ReturnType<typeof searchOperations>, keyword: string) =>
      operations.getAlgoliaMarketplaceSearchData('Search', keyword),
  ],
] as const)('the search for %s', (_, name, search) => {
  test('never puts an older answer, or its failure, in place of a newer one', async () => {
    const answers = holdAnswers();
    const { operations, otherOperations, read } = setUp();
    // Four searches are under way at once. The last comes from the second set of operations, which
    // shows that the order holds across components and not only within one.
    const searches = [
      ...['c', 'ca', 'car'].map((text) => search(operations, text)),
      search(otherOperations, 'card'),
    ];
    // The oldest answer is stored although newer searches are pending, since nothing newer has
    // been answered yet.
    answers.c?.(found('1'));
    await searches[0];
    expect(read()[name]?.lots).toEqual(lots('1'));
    answers.card?.(found('4'));
    await searches[3];
    // Once 'card' has been answered, the late result for 'ca' and the late failure for 'car' must
    // both be ignored. The lots stay at '4' and `showError` stays false.
    answers.ca?.(found('2'));
    answers.car?.(new Error('too late'));
    await Promise.all(searches);
    expect(read()[name]).toMatchObject({ lots: lots('4'), showError: false });
  });

  test('drops answers that arrive after the search was cleared', async () => {
    const answers = holdAnswers();
    const { operations, read } = setUp();
    const searching = search(operations, 'card');
    // The reset comes between asking and answering, so the reply belongs to a search that is no
    // longer wanted.
    operations.resetSearchData();
    answers.card?.(found('1'));
    await searching;
    expect(read()[name]?.lots).toEqual([]);
  });

  test('ends with nothing found when the first reply has no result, and later keeps the stored one', async () => {
    const answers = holdAnswers();
    const { operations, read } = setUp();
    // The steps build on each other: an empty reply with nothing stored gives an empty list, a
    // real result replaces it, and the next empty reply leaves that result in place.
    for (const [reply, expected] of [
      [{}, []],
      [found('1'), lots('1')],
      [{}, lots('1')],
    ] as const) {
      const searching = search(operations, 'card');
      answers.card?.(reply as SearchResponse);
      await searching;
      expect(read()[name]?.lots).toEqual(expected);
    }
  });

  test('stores a failure as an empty result, without failing itself', async () => {
    const answers = holdAnswers();
    const { operations, read } = setUp();
    const searching = search(operations, 'card');
    // The await below would throw if the operation passed the rejection on.
    answers.card?.(new Error('offline'));
    await searching;
    expect(read()[name]).toEqual({
      lots: [],
      showError: true,
      errorMessage: 'Search is unavailable',
    });
  });
});

test('the older service reports failures in its reply, for listings only', async () => {
  const { operations, read } = setUp();
  const reply = { statusCode: 500, body: { lots: lots('1') } };
  // Both searches get the same reply with status 500. Auction lots are read from the body whatever
  // the status, while listings turn the status into an error.
  jest.mocked(api.getSearchData).mockResolvedValue(reply);
  jest.mocked(api.getMarketplaceSearchData).mockResolvedValue(reply);
  // A size of 0 counts as not given, so the API calls are expected with the defaults of 10 and 20.
  await operations.getSearchData({ queryType: 'Search', keyword: 'card', size: 0 });
  await operations.getMarketplaceSearchData('Search', 'card', undefined, 0);
  expect(read().searchData?.lots).toEqual(lots('1'));
  expect(read().marketplaceSearchData).toMatchObject({ lots: [], showError: true });
  expect(api.getSearchData).toHaveBeenCalledWith(expect.objectContaining({ size: 10 }));
  expect(api.getMarketplaceSearchData).toHaveBeenCalledWith('Search', 'card', undefined, 20);
});

test('menus keep the thematic auctions of an earlier load', async () => {
  const { operations, read } = setUp();
  const auction = (auctionId: string, auctionType: string) => ({
    auctionId,
    auctionType,
    extendedBiddingDuration: 30,
  });
  const thematic = auction('t', 'Thematic');
  const weekly = auction('w', 'Weekly');
  // The second load has no thematic auction: `allAuctions` is replaced by the shorter list, while
  // `navData` still holds the one from the first load.
  for (const auctions of [[weekly, thematic], [weekly]]) {
    jest.mocked(getAuctionDetails).mockResolvedValue({ auctions });
    await operations.getNavBarData();
    expect(read().allAuctions).toEqual(auctions);
    expect(read().navData).toEqual({ thematicAuctions: [thematic] });
  }
});
