/*
 * Checks when the sums above the user's lists are loaded and which of them are drawn, with mocked
 * requests and a clock that the tests move. `Totals` makes the rows and hands them out through the
 * shared `rows`, so that a test can change them as a loaded list or a live message would. The
 * tests then let time pass and count the requests. A list has to be opened before `list` or `hear`
 * can be used.
 */
import { act, screen } from '@testing-library/react-native';
import { getUserBuyingTotal, getUserSellingTotal } from '../../../../api/account/profile';
import { makeLot } from '../../../../testing/lots';
import { buyer, show } from '../../../../testing/show';
import type { LiveBidMessage } from '../../../../types/bid';
import type { Lot } from '../../../../types/lot';
import { type LotRows, type UserLotKind, useLotRows } from '../row/lotRows';
import { AccountBiddingTotal } from './AccountBiddingTotal';

jest.mock('../../../../api/account/profile');
// The callback is dropped, so no gap in the live messages can add to the requests that are
// counted.
jest.mock('../../../../platform/liveUpdates', () => ({ onMessagesMissed: () => () => undefined }));

/**
 * Zero is a known sum and is drawn. As the other sums are zero, "$110" finds just one text.
 */
const none = { total: 0, total_with_premium: 0 };
const buying = {
  statusCode: 200,
  buying_totals: {
    winning_current_bids: { total: 110, total_with_premium: 134 },
    winning_max_bids: none,
    losing_bids: none,
    completed_unpaid: none,
  },
};
const selling = {
  statusCode: 200,
  user_lot_activity: {
    current_fixed_price_total: 70,
    current_lots_total: 110,
    sold_unpaid_lots_total: 0,
  },
};

const lot = makeLot({ current_price: 110, max_bid: 150, bidding_status: 'winning' });
const other = makeLot({ lot_id: '2', current_price: 20 });

/**
 * Set anew whenever `Totals` renders, so it belongs to the list that was opened last.
 */
let rows: LotRows;
function Totals({ kind, title }: { kind: UserLotKind; title: string }) {
  rows = useLotRows(kind);
  return <AccountBiddingTotal title={title} rows={rows} selectedLotTab="Auction" />;
}

const list = (filter: string, ...lots: Lot[]) =>
  rows.update({ lots, filter, askedAt: performance.now() });
const hear = (news: Partial<LiveBidMessage['value']>) =>
  rows.open(lot).tell({
    type: 'message',
    news: { type: 'BID_UPDATE', lot_id: '1', ...news },
    at: performance.now(),
  });
/**
 * The async variant also lets promises settle between timers, so the answers of mocked requests
 * reach the screen before a test looks.
 */
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

async function open(kind: UserLotKind, title: string) {
  const shown = show(<Totals kind={kind} title={title} />, { user: buyer });
  // No time passes, but the first request gets its answer. The list that follows fills the empty
  // rows and must not cause a request, as the cases with 0 further loads show.
  await wait(0);
  list('Active', lot, other);
  return shown;
}

beforeEach(() => {
  jest.useFakeTimers();
  // The reset also clears the calls and the one-time answers of the test before.
  jest.mocked(getUserBuyingTotal).mockReset().mockResolvedValue(buying);
  jest.mocked(getUserSellingTotal).mockReset().mockResolvedValue(selling);
});
afterEach(() => jest.useRealTimers());

// The number is how many loads follow the first one: 1 where a price, a maximum, a standing or the
// set of lots changes, 0 where only the order, the filter or the end does.
test.each<[string, number, () => void]>([
  ['somebody bids more', 1, () => hear({ bid: 120 })],
  ['the user is outbid', 1, () => hear({ type: 'OUTBID' })],
  ['the list tells a new price', 1, () => list('Active', { ...lot, current_price: 130 }, other)],
  ['the list tells a new maximum', 1, () => list('Active', { ...lot, max_bid: 200 }, other)],
  ['a lot is sold', 1, () => list('Active', { ...lot, status: 'Completed_Sold' }, other)],
  ['a lot leaves the list', 1, () => list('Active', other)],
  ['the list is the same, in another order', 0, () => list('Active', other, lot)],
  ['another filter is chosen', 0, () => list('Winning', lot)],
  ['only the end changes', 0, () => hear({ new_end_timestamp: '2030-01-01T00:00:00Z' })],
])('when %s, the totals load %i times more', async (_, loads, happen) => {
  for (const [kind, title, load] of [
    ['bidding', 'Bidding', getUserBuyingTotal],
    ['selling', 'Active Selling', getUserSellingTotal],
  ] as const) {
    const { unmount } = await open(kind, title);
    expect(load).toHaveBeenCalledTimes(1);
    // `rows` is read only now, so the same case acts on whichever of the two lists is open.
    happen();
    // Just short of the 3000 that `useTotalsLoad` waits. The next 10 seconds go past that, yet the
    // 12.9 seconds in all stay below the 30 after which totals are asked for anyway.
    await wait(2900);
    expect(load).toHaveBeenCalledTimes(1);
    await wait(10_000);
    expect(load).toHaveBeenCalledTimes(1 + loads);
    unmount();
  }
});

test('all changes of three seconds make one request, and none is made for a covered page', async () => {
  const { navigation } = await open('bidding', 'Bidding');
  expect(screen.getByText('$110')).toBeOnTheScreen();
  // The bids come at 0, 1, 2 and 3 seconds. The first starts a timer that fires at 3 and covers
  // the next two; 160 comes after that and starts another, which fires at 6.
  for (const bid of [120, 130, 140, 160]) {
    hear({ bid });
    await wait(1000);
  }
  expect(getUserBuyingTotal).toHaveBeenCalledTimes(2);
  await wait(3000);
  expect(getUserBuyingTotal).toHaveBeenCalledTimes(3);

  // Covering the page drops the timer that 170 started, and nobody follows the rows when 180
  // comes. The one load on return makes up for both.
  hear({ bid: 170 });
  act(() => navigation.navigate('item' as never));
  hear({ bid: 180 });
  await wait(10_000);
  expect(getUserBuyingTotal).toHaveBeenCalledTimes(3);
  act(() => navigation.goBack());
  await wait(10_000);
  expect(getUserBuyingTotal).toHaveBeenCalledTimes(4);
});

test('totals are asked for from time to time, also when they could not be had', async () => {
  // Only the first request fails. The second comes after 30 seconds and the third after 60; the
  // minute behind another page adds none.
  jest.mocked(getUserBuyingTotal).mockResolvedValueOnce({ ...buying, statusCode: 400 });
  const { navigation } = await open('bidding', 'Bidding');
  expect(screen.queryByText('$110')).toBeNull();
  await wait(30_000);
  expect(screen.getByText('$110')).toBeOnTheScreen();
  await wait(30_000);
  act(() => navigation.navigate('item' as never));
  await wait(60_000);
  expect(getUserBuyingTotal).toHaveBeenCalledTimes(3);
});

test('totals that are not known are left out, and other lists have none', async () => {
  jest.mocked(getUserBuyingTotal).mockResolvedValue({ ...buying, statusCode: 400 });
  await open('bidding', 'Bidding');
  expect(screen.queryByText(/\$|Total/)).toBeNull();
  // A sum without a `total` is left out on its own, while the others stay.
  const buying_totals = { ...buying.buying_totals, losing_bids: {} };
  jest.mocked(getUserBuyingTotal).mockResolvedValue({ ...buying, buying_totals });
  await wait(30_000);
  expect(screen.getByText('Total Winning Bids')).toBeOnTheScreen();
  expect(screen.queryByText('Total Losing Bids')).toBeNull();
  const user_lot_activity = { current_lots_total: 110 };
  jest.mocked(getUserSellingTotal).mockResolvedValue({ statusCode: 200, user_lot_activity });
  await open('selling', 'Active Selling');
  expect(screen.getAllByText(/\$/)).toHaveLength(1);
  expect(screen.queryByText('Awaiting Payment')).toBeNull();
  await open('watching', 'Watching');
  // Both requests are from the list of bids, at its start and 30 seconds later. The watch list
  // asks for nothing.
  expect(getUserBuyingTotal).toHaveBeenCalledTimes(2);
});
