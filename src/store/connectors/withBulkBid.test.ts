import { getBiddingLots, submitBid } from '../../api/bidding';
import { asFailed } from '../../api/http/failures';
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
  expect(lots).toEqual(['cf', 'a', 'b', 'e', 'dg', '']);
  expect(getState().bulkBid.bidQueue).toEqual([]);
});

test('a bid whose answer was lost counts as what the house knows of it', async () => {
  const { submitBidQueue } = bulkBidOperations(createStore().dispatch);
  answerWith({ arrived: 'SERVER_ERROR', refused: 'SERVER_ERROR' });
  jest.mocked(getBiddingLots).mockResolvedValue({
    statusCode: 200,
    body: {
      lots: [
        { lot_id: 'arrived', max_bid: 50, bidding_status: 'winning' },
        { lot_id: 'refused', max_bid: 40, bidding_status: 'outbid' },
      ] as Lot[],
    },
  });
  const result = await submitBidQueue([request('arrived', 50), request('refused', 50)]);
  expect(result.winning).toEqual([{ lotId: 'arrived', bidAmount: 50, bidStatus: 'WINNING' }]);
  expect(result.bidError).toEqual([{ lotId: 'refused', bidAmount: 50, bidStatus: 'BID_ERROR' }]);

  jest.mocked(getBiddingLots).mockResolvedValue(asFailed({ statusCode: 400, body: {} }));
  const { unknown } = await submitBidQueue([request('arrived', 60)]);
  expect(unknown).toEqual([{ lotId: 'arrived', bidAmount: 60, bidStatus: 'UNKNOWN' }]);
});
