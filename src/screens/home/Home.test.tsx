/*
 * Tests Home as a whole, with the requests for auctions, lots and the watch list replaced by
 * mocks. The set-up before each test gives answers that succeed, and a test overrides those it
 * wants to fail. The usual course is show(), then settle() so that the answers arrive, and then a
 * look at the screen; coverAndReturn() stands for leaving Home and coming back.
 */
import { useQueryClient } from '@tanstack/react-query';
import { fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { asFailed } from '../../api/http/failures';
import { getAuctionDetails, getCarouselImages, getLotsData } from '../../api/lots';
import { addToWatchList, getWatchlistLots } from '../../api/watchList';
import { makeLot } from '../../testing/lots';
import { settle } from '../../testing/settle';
import { buyer, show } from '../../testing/show';
import { homeAuctionsQuery } from './auctions/useHomeAuctions';
import Home from './Home';

// Without a factory, Jest replaces the functions of a module with mocks that return undefined, so
// answers have to be set before Home is drawn.
jest.mock('../../analytics/productAnalytics');
jest.mock('../../api/lots');
jest.mock('../../api/watchList');
// Both functions must return what their callers use for cleaning up: an object with unsubscribe,
// and a plain function.
jest.mock('../../platform/liveUpdates', () => ({
  subscribe: () => ({ unsubscribe: () => undefined }),
  onMessagesMissed: () => () => undefined,
}));

const auction = {
  auctionId: 'weekly',
  title: 'Weekly Heroes',
  status: 'Active',
  auctionType: 'Weekly',
  extendedBiddingDuration: 30,
  endTimestamp: new Date(Date.now() + 86_400_000).toISOString(),
};

beforeEach(() => {
  jest.mocked(getAuctionDetails).mockResolvedValue({ auctions: [auction] });
  jest.mocked(getCarouselImages).mockResolvedValue({ statusCode: 200, data: [] });
  // The query type goes into the ID and the title, so the rows differ and can be counted by their
  // common start, 'A lot of'.
  jest.mocked(getLotsData).mockImplementation(async ({ queryType }) => ({
    statusCode: 200,
    lotQuery: queryType,
    body: { lots: [makeLot({ lot_id: queryType, title: `A lot of ${queryType}` })] },
  }));
  jest.mocked(getWatchlistLots).mockResolvedValue({
    statusCode: 200,
    body: { lots: [makeLot({ lot_id: 'w', title: 'Watched' })], lotIds: ['w'] },
  });
});

/** Opens when the start has had its answer for so long. */
function HomeAfterStart({ answerAge }: { answerAge: number }) {
  const queries = useQueryClient();
  // The initializer of useState runs during the first render, before the child Home is rendered,
  // so Home finds the answer in the cache at once. An effect would come too late.
  useState(() => {
    const updatedAt = Date.now() - answerAge;
    queries.setQueryData(homeAuctionsQuery.queryKey, { auctions: [auction] }, { updatedAt });
  });
  return <Home />;
}

test('shows auctions and lots, and keeps them when they can not be loaded again', async () => {
  const { coverAndReturn } = show(<Home />, { user: buyer });
  await settle();
  expect(screen.getByText('Weekly Heroes')).toBeTruthy();
  expect(screen.getByText('Watched')).toBeTruthy();
  // The number is kept to compare it after the failed reload, when no lot may have gone.
  const lots = screen.getAllByText(/^A lot of/).length;
  expect(lots).toBeGreaterThan(1);

  jest.mocked(getAuctionDetails).mockResolvedValue(asFailed({ auctions: [] }));
  jest.mocked(getLotsData).mockResolvedValue(asFailed({ statusCode: 400, body: { lots: [] } }));
  coverAndReturn();
  await settle();
  expect(screen.getByText('Weekly Heroes')).toBeTruthy();
  expect(screen.getAllByText(/^A lot of/)).toHaveLength(lots);
});

// The numbers are the age in milliseconds and the requests expected on opening. An answer of 1,000
// ms is used without asking, one of 60,000 ms leads to a request; the return adds one to each,
// giving 1 and 2.
test.each([
  ['new', 1_000, 0],
  ['a minute old', 60_000, 1],
])('takes the early answer when it is %s, and asks at each return', async (_, age, requests) => {
  // The calls are read after mockClear, which starts a new record. The array then grows with later
  // requests, so one reference serves both checks.
  const calls = jest.mocked(getAuctionDetails).mockClear().mock.calls;
  const { coverAndReturn } = show(<HomeAfterStart answerAge={age} />);
  await settle();
  expect(screen.getByText('Weekly Heroes')).toBeTruthy();
  expect(calls).toHaveLength(requests);
  coverAndReturn();
  await settle();
  expect(calls).toHaveLength(requests + 1);
});

test('tells once what could not be loaded, and loads it at a press', async () => {
  const auctions = jest.mocked(getAuctionDetails);
  const lots = jest.mocked(getLotsData);
  // Failures set with the Once variant are used up by the first load. The press then meets the
  // good answers from the set-up.
  auctions.mockResolvedValueOnce(asFailed({ auctions: [] }));
  for (let row = 0; row < 4; row++) {
    lots.mockResolvedValueOnce(asFailed({ statusCode: 400, body: { lots: [] } }));
  }
  show(<Home />);
  await settle();
  // getByTestId throws if there are several matches, so this line also proves that five failed
  // requests give a single notice.
  fireEvent.press(screen.getByTestId('load-failed'));
  await settle();
  expect(screen.queryByTestId('load-failed')).toBeNull();
  expect(screen.getByText('Weekly Heroes')).toBeTruthy();
  expect(screen.getAllByText(/^A lot of/)).toHaveLength(4);
});

test('a lot that can not be drawn leaves only its own place empty', async () => {
  // React reports errors in drawing through console.error, which would fill the output here.
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  const broken = makeLot({ lot_id: 'b', lot_number: { no: 'number' } as never });
  jest.mocked(getLotsData).mockResolvedValue({
    statusCode: 200,
    body: { lots: [broken, makeLot({ lot_id: 'g', title: 'A good lot' })] },
  });
  show(<Home />);
  await settle();
  // The same two lots go to each of the four rows, so one good lot per row remains.
  expect(screen.getAllByText('A good lot')).toHaveLength(4);
});

test('asks a guest who wants to watch a lot to sign in', async () => {
  show(<Home />);
  await settle();
  const [star] = screen.getAllByTestId(/watch-list-icon$/);
  // getAllByTestId already throws when nothing matches; this check serves the type of the first
  // element.
  if (!star) throw new Error('No star');
  fireEvent.press(star);
  expect(screen.getByTestId('action-modal', { exact: false })).toBeTruthy();
  expect(addToWatchList).not.toHaveBeenCalled();
});
