/*
 * Checks how `submitBidQueue` sorts bids into groups, with the bidding service mocked. The first
 * test covers answers that settle a bid by their type alone. The second covers those that need a
 * look at the user's own bids, and runs the same requests against three outcomes of that look: a
 * list, a failure, and a session that ends meanwhile.
 */
import { getBiddingLots, submitBid } from '../../api/bidding';
import { asFailed } from '../../api/http/failures';
import { closeSession } from '../../platform/identity/sessionEntries';
import type { BidRequest, BidResult, PlacedBulkBid } from '../../types/bid';
import type { Lot } from '../../types/lot';
import { createStore } from '../store';
import { bulkBidOperations } from './withBulkBid';

jest.mock('../../api/bidding');

const request = (lot_id: string, maximum_bid: number) => ({ lot_id, maximum_bid }) as BidRequest;

function answerWith(types: Record<string, string>) {
  jest
    .mocked(submitBid)
    .mockImplementation(async ({ lot_id }) => ({ type: types[lot_id] }) as BidResult);
}

test('bids are placed together and told apart by their answers', async () => {
  const { dispatch, getState } = createStore();
  const { addBidToQueue, submitBidQueue } = bulkBidOperations(dispatch);
  const types = {
    a: 'OUTBID',
    b: 'SAME_MAX_BID',
    c: 'HIGHEST_BIDDER',
    d: 'CREDIT_LIMIT',
    e: 'AUCTION_ENDED',
    f: 'HIGHEST_BIDDER',
    g: 'SOMETHING_NEW',
  };
  answerWith(types);
  // Queued so that the empty queue at the end shows a reset and not just the initial state.
  addBidToQueue('a', 10);

  const result = await submitBidQueue(Object.keys(types).map((lotId) => request(lotId, 10)));
  const lots = Object.values<PlacedBulkBid[]>({ ...result }).map((bids) =>
    bids.map(({ lotId }) => lotId).join(''),
  );
  expect(Object.keys(result)).toEqual([
    'winning',
    'outbid',
    'lowBid',
    'notAllowed',
    'bidError',
    'unknown',
  ]);
  // One string of lot ids for each group, in the order of the keys above. `d` and `g` have types
  // without an entry in the status map, so they fall back to `bidError`.
  expect(lots).toEqual(['cf', 'a', 'b', 'e', 'dg', '']);
  expect(getState().bulkBid.bidQueue).toEqual([]);
});

test('what an answer leaves open is told by what the house knows of the bid', async () => {
  const { submitBidQueue } = bulkBidOperations(createStore().dispatch);
  const error: BidResult = { statusCode: 400, message: '', type: 'SERVER_ERROR' };
  const answers: Record<string, BidResult> = {
    arrived: { ...error, failure: 'lost' },
    late: { ...error, failure: 'lost' },
    again: { statusCode: 200, message: '', type: 'INVALID' },
    low: { statusCode: 200, message: '', type: 'INVALID' },
    error,
    refused: { ...error, failure: 'refused' },
  };
  jest.mocked(submitBid).mockImplementation(async ({ lot_id }) => answers[lot_id] ?? error);
  const place = async () => {
    const result = await submitBidQueue(Object.keys(answers).map((lotId) => request(lotId, 50)));
    const bids = Object.values<PlacedBulkBid[]>({ ...result }).flat();
    return Object.fromEntries(bids.map(({ lotId, bidStatus }) => [lotId, bidStatus]));
  };
  // `low` and `error` are left out on purpose: a list that arrives without a lot says that no bid
  // is held there.
  const lots = [
    { lot_id: 'arrived', max_bid: 50, bidding_status: 'winning' },
    { lot_id: 'late', max_bid: 40, bidding_status: 'outbid' },
    { lot_id: 'again', max_bid: 50, bidding_status: 'outbid' },
  ] as Lot[];
  jest.mocked(getBiddingLots).mockResolvedValue({ statusCode: 200, body: { lots } });
  const certain = { low: 'LOW_BID', refused: 'BID_ERROR' };
  // With bids of 50, `arrived` is held at 50 and takes the house's 'winning'. `late` is held at
  // 40, which doesn't show what became of the 50. `again` would be a low bid by its type, but the
  // 50 already held makes it 'outbid'.
  expect(await place()).toEqual({
    ...certain,
    arrived: 'WINNING',
    late: 'UNKNOWN',
    again: 'OUTBID',
    error: 'BID_ERROR',
  });

  const nobodyKnows = {
    ...certain,
    arrived: 'UNKNOWN',
    late: 'UNKNOWN',
    again: 'LOW_BID',
    error: 'UNKNOWN',
  };
  jest.mocked(getBiddingLots).mockResolvedValue(asFailed({ statusCode: 400, body: {} }));
  expect(await place()).toEqual(nobodyKnows);
  // A guest is told of no bids at all.
  jest.mocked(getBiddingLots).mockImplementation(async () => {
    // Ends the session while the list is under way. The empty list must then be dropped; taken at
    // its word, it would turn `error` into 'BID_ERROR'.
    closeSession();
    return { statusCode: 200, body: { lots: [] } };
  });
  expect(await place()).toEqual(nobodyKnows);
});
