/*
 * Runs the bulk bid page against a mocked API with four lots and one queued bid on each, two of
 * which can still win. The shared helper fills the queue through store actions, sets the bidding
 * power and waits for the first loads, so each test starts from a settled page. From there the
 * tests follow the bids through placing, leaving the page, too little bidding power and a failed
 * load. The expected sums rest on the amounts in the helper and the premium given to the lots.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { getUsersBiddingPower } from '../../../api/account/profile';
import { getBiddingLots, submitBid } from '../../../api/bidding';
import { asFailed } from '../../../api/http/failures';
import { getLotsData } from '../../../api/lots';
import { clearSession } from '../../../auth/session/actions';
import { ActionTypes } from '../../../store/actionTypes';
import { makeLot } from '../../../testing/lots';
import { buyer, show } from '../../../testing/show';
import type { BidRequest, BidResult } from '../../../types/bid';
import BulkBidPage from './BulkBid';

jest.mock('../../../api/account/profile');
jest.mock('../../../api/bidding');
jest.mock('../../../api/lots');
// The stubs still hand back something to unsubscribe with, so that cleaning up on unmount has a
// function to call.
jest.mock('../../../platform/liveUpdates', () => ({
  subscribe: () => ({ unsubscribe: () => undefined }),
  onMessagesMissed: () => () => undefined,
}));

/**
 * Queued are 100, 250, 300 and 350. Lot a has no bids and takes its minimum of 100, and 250 beats
 * the 200 on b. On c 300 merely equals the price and on d 350 is below 400, so those two count as
 * invalid. With the 22 percent premium the valid ones cost (100 + 250) * 1.22 = 427.
 */
const lots = [
  makeLot({ lot_id: 'a', current_price: undefined, number_of_bids: 0, min_bid_price: 100 }),
  makeLot({ lot_id: 'b', current_price: 200, number_of_bids: 3 }),
  makeLot({ lot_id: 'c', current_price: 300, number_of_bids: 5 }),
  makeLot({ lot_id: 'd', current_price: 400, number_of_bids: undefined }),
].map((lot) => ({ ...lot, buyer_premium: 22, end_timestamp: '2099-01-01T00:00:00Z' }));

beforeEach(() => {
  jest.mocked(getLotsData).mockResolvedValue({ statusCode: 200, body: { lots } });
});

/**
 * `power` serves as both credit limit and bidding power. The mock has to be set before `show`,
 * because the page asks for the power as it appears.
 */
async function showQueue(power: number) {
  const body = { credit_limit: power, bidding_power: power };
  jest.mocked(getUsersBiddingPower).mockResolvedValue({ statusCode: 200, body });
  const bids = { a: 100, b: 250, c: 300, d: 350 };
  const shown = show(<BulkBidPage />, {
    user: buyer,
    actions: Object.entries(bids).map(([lotId, bidAmount]) => ({
      type: ActionTypes.ADD_BID_TO_QUEUE,
      details: { bid: { lotId, bidAmount } },
    })),
  });
  // Lets the mocked answers arrive and the page draw them before a test looks at it.
  await act(async () => {});
  return shown;
}

test('only bids that can still win are counted and placed, once, and their outcome is told', async () => {
  const { store } = await showQueue(1000);
  expect(screen.getByText('$427')).toBeOnTheScreen();
  expect(screen.getByText('2 INVALID BIDS')).toBeOnTheScreen();
  // The total stays at $427 afterwards, since invalid bids were never part of it.
  await act(async () => fireEvent.press(screen.getByText('Clear Invalid Bids')));
  expect(screen.getByText('$427')).toBeOnTheScreen();

  const types: Record<string, string> = { a: 'HIGHEST_BIDDER', b: 'OUTBID' };
  jest
    .mocked(submitBid)
    .mockImplementation(async ({ lot_id }) => ({ type: types[lot_id] }) as BidResult);
  const button = screen.getByTestId('bulk-bid-place-bids-button');
  // Both presses fall into one `act`, so the second comes before the page is drawn again. One
  // request per lot in `sent` shows that it placed nothing more.
  await act(async () => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  const sent = jest.mocked(submitBid).mock.calls.map(([request]: [BidRequest]) => request);
  expect(sent.map(({ lot_id, maximum_bid, tag }) => [lot_id, maximum_bid, tag])).toEqual([
    ['a', 100, 'Bulk'],
    ['b', 250, 'Bulk'],
  ]);
  expect(screen.getByText('Bids Placed')).toBeOnTheScreen();
  expect(screen.getByText('1 OUTBID')).toBeOnTheScreen();
  expect(screen.getByText('1 WINNING BID')).toBeOnTheScreen();

  // Ending the session changes the user id that keys the page, so the page starts afresh and the
  // result is gone.
  act(() => {
    store.dispatch(clearSession());
  });
  expect(screen.getByText('No Bids in Queue')).toBeOnTheScreen();
});

test('whoever has left the page hears what became of the bids', async () => {
  const { navigation } = await showQueue(1000);
  jest.mocked(getBiddingLots).mockResolvedValue({ statusCode: 200, body: {} });
  // Each request wraps the `answer` before it, so a single call settles all requests made so far.
  // That keeps the bids open until the user has gone back.
  let answer = () => {};
  jest.mocked(submitBid).mockImplementation(
    ({ lot_id }) =>
      new Promise((resolve) => {
        const type = lot_id === 'a' ? 'HIGHEST_BIDDER' : 'INVALID';
        const answerOthers = answer;
        answer = () => {
          answerOthers();
          resolve({ type } as BidResult);
        };
      }),
  );
  await act(async () => fireEvent.press(screen.getByTestId('bulk-bid-place-bids-button')));
  act(() => navigation.goBack());
  await act(async () => answer());
  expect(screen.getByText('Bids Placed')).toBeOnTheScreen();
  expect(screen.getByText(/^1 Winning Bid, 1 Invalid Bid/)).toBeOnTheScreen();
});

test('bids above the bidding power can not be placed', async () => {
  await showQueue(400);
  expect(screen.getByText('$27 Over Bid Power')).toBeOnTheScreen();
  expect(screen.getByTestId('bulk-bid-place-bids-button')).toBeDisabled();
});

test('lots that could not be loaded are asked for again', async () => {
  // Just the first load fails. The retry falls through to the answer set in `beforeEach`.
  jest.mocked(getLotsData).mockResolvedValueOnce(asFailed({ statusCode: 400, body: { lots: [] } }));
  await showQueue(1000);
  await act(async () => fireEvent.press(screen.getByTestId('load-failed')));
  expect(screen.getByText('2 PENDING BIDS')).toBeOnTheScreen();
});
