/*
 * Checks the auction cards by status, then the calendar and the results page with the call for
 * auctions mocked. Each page test queues its answers before it draws the page, then lets them
 * arrive with an empty `act` before it presses anything. The counts on the filter's button tell
 * how many auctions match.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { asFailed } from '../../../../api/http/failures';
import { getAuctionDetails } from '../../../../api/lots';
import { show } from '../../../../testing/show';
import type { Auction } from '../../../../types/auction';
import AuctionCalendar from './AuctionCalendar';
import AuctionResults from './AuctionResults';
import { getAuctionCardDetails } from './auctionCardDetails';

jest.mock('../../../../api/lots');

/**
 * The title serves as the id too, so auctions in one list need different titles.
 */
const auction = (status: string, title = status): Auction => ({
  auctionId: title,
  title,
  status,
  startTimestamp: '2026-12-17T16:05:00',
  endTimestamp: '2026-12-24T16:05:00',
  extendedBiddingDuration: '30',
});

test.each([
  ['Active', 'Extended Bidding Starts', 'View Auction', undefined],
  ['Preview', 'Auction Starts, Extended Bidding Starts', 'Preview Auction', undefined],
  ['Completed', 'Started, Ended', 'View Results', 'Sold%20Items'],
  ['Extended_Bidding', 'Started, Ended', 'View Results', undefined],
])('the card of an auction that is "%s"', (status, labels, button, showOnly) => {
  const { dates, buttonTitle, route } = getAuctionCardDetails(auction(status));
  expect(dates.map(({ label }) => label).join(', ')).toBe(labels);
  // The timestamps name no zone and the card uses the device's, so the hour may differ and
  // Thursday may turn into Friday. The day of the month is open as well, since a live auction's
  // first row is its end, on the 24th.
  expect(dates[0]?.date).toMatch(/^(Thu|Fri), 12\/\d\d\/2026, \d\d:05 [ap]m$/);
  expect([buttonTitle, route.show_only]).toEqual([button, showOnly]);
  // One time is absent and the other can't be read: neither may leave a row behind.
  const undated = { ...auction(status), startTimestamp: undefined, endTimestamp: 'soon' };
  expect(getAuctionCardDetails(undated).dates).toEqual([]);
});

test('auctions that could not be loaded are asked for again, and filtered as the route says', async () => {
  // Answers are used up in the order they are queued: the failure goes to the first load, the two
  // auctions to the retry.
  jest.mocked(getAuctionDetails).mockResolvedValueOnce(asFailed({ auctions: [] }));
  const auctions = [auction('Active', 'Live one'), auction('Completed', 'Old one')];
  jest.mocked(getAuctionDetails).mockResolvedValueOnce({ auctions });
  const { currentRoute } = show(<AuctionCalendar />, {
    route: { name: 'auctionCalendar', params: { Completed: 'Completed' } },
  });
  await act(async () => {});
  // The press is awaited inside `act`, so that the second answer is on the page before the filter
  // opens.
  await act(async () => fireEvent.press(screen.getByTestId('load-failed')));

  fireEvent.press(screen.getByText('Filter'));
  expect(screen.getByText('Show 1 Results')).toBeOnTheScreen();
  fireEvent.press(screen.getByLabelText('Live'));
  expect(screen.getByText('Show 2 Results')).toBeOnTheScreen();
  // Both auctions match the ticked boxes, but only "Old one" contains the text, whatever its case:
  // two results become one.
  fireEvent.changeText(screen.getByLabelText('Search Auctions'), 'OLD');
  fireEvent.press(screen.getByText('Show 1 Results'));
  expect(currentRoute()).toHaveProperty('params', {
    Active: 'Active',
    Completed: 'Completed',
    search: 'OLD',
  });
});

test('past results start with what is over, until that box is unticked', async () => {
  const auctions = [auction('Active', 'Live one'), auction('Completed', 'Old one')];
  jest.mocked(getAuctionDetails).mockResolvedValueOnce({ auctions });
  show(<AuctionResults />, { route: { name: 'auctionResults' } });
  await act(async () => {});
  fireEvent.press(screen.getByText('Filter'));
  // The route has no params here, so the single result comes from the box that is ticked by
  // default.
  expect(screen.getByText('Show 1 Results')).toBeOnTheScreen();
  fireEvent.press(screen.getByLabelText('Ended'));
  expect(screen.getByText('Show 2 Results')).toBeOnTheScreen();
});

test.each([
  ['auctionCalendar', true, AuctionCalendar],
  ['auctionResults', false, AuctionResults],
] as const)('whether %s offers days to come: %p', async (name, isOffered, Page) => {
  jest.mocked(getAuctionDetails).mockResolvedValueOnce({ auctions: [auction('Preview')] });
  show(<Page />, { route: { name } });
  await act(async () => {});
  fireEvent.press(screen.getByText('Filter'));
  fireEvent.press(screen.getByLabelText('From'));
  // The 15th of next month lies ahead on whatever day the test runs. The calendar takes it, while
  // the results page stops at today.
  fireEvent.press(screen.getByLabelText('Next month'));
  fireEvent.press(screen.getByLabelText(/ 15, \d{4}$/));
  // The label goes on with a date only once a day is picked. `queryByLabelText` gives null instead
  // of throwing, which the results page needs.
  expect(screen.queryByLabelText(/^From, /) !== null).toBe(isOffered);
});
