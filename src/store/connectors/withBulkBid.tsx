import { getBiddingLots, submitBid } from '../../api/bidding';
import { toOutcome } from '../../api/http/failures';
import type { BidRequest, BulkBidResult, BulkBidStatus } from '../../types/bid';
import { ActionTypes } from '../actionTypes';
import { record } from '../record';
import type { QueuedBid } from '../slices/bulkBid';
import type { AppDispatch } from '../store';
import { connect } from './connect';

const statusOfAnswer = new Map<string | undefined, BulkBidStatus>([
  ['HIGHEST_BIDDER', 'WINNING'],
  ['OUTBID', 'OUTBID'],
  ['INVALID', 'LOW_BID'],
  ['SAME_MAX_BID', 'LOW_BID'],
  ['CONSIGNER_CANNOT_BID', 'NOT_ALLOWED'],
  ['AUCTION_ENDED', 'NOT_ALLOWED'],
  ['EXTENDED_BIDDING', 'NOT_ALLOWED'],
  ['USER_DISABLED', 'NOT_ALLOWED'],
]);

export const bulkBidOperations = (dispatch: AppDispatch) => ({
  /** Takes the place of a bid that waits for the same lot. */
  addBidToQueue(lotId: string, bidAmount: number) {
    dispatch({ type: ActionTypes.ADD_BID_TO_QUEUE, details: { bid: { lotId, bidAmount } } });
  },

  removeBidFromQueue(bid: QueuedBid) {
    dispatch({ type: ActionTypes.REMOVE_BID_FROM_QUEUE, details: { bid } });
  },

  resetBulkBidQueue() {
    dispatch({ type: ActionTypes.RESET_BULK_BID_QUEUE });
  },

  /** Places all bids at once, empties the queue, and tells what became of each. */
  submitBidQueue(requests: BidRequest[]): Promise<BulkBidResult> {
    return record(dispatch, placeBids(requests), () => ({
      type: ActionTypes.RESET_BULK_BID_QUEUE,
    }));
  },
});

export type BulkBidOperations = ReturnType<typeof bulkBidOperations>;

/** Gives `bulkBid`, the bids that wait to be placed together, and its operations. */
export const withBulkBid = connect('bulkBid', (state) => state.bulkBid, bulkBidOperations);

async function placeBids(requests: BidRequest[]): Promise<BulkBidResult> {
  const answers = await Promise.all(requests.map(submitBid));
  const isAnyLost = answers.some(({ type }) => type === 'SERVER_ERROR');
  const arrived = isAnyLost ? await findArrivedBids() : undefined;
  const bids = requests.map(({ lot_id: lotId, maximum_bid: bidAmount }, index) => {
    const answer = answers[index]?.type;
    const lostStatus = arrived ? arrived.get(`${lotId} ${bidAmount}`) : 'UNKNOWN';
    const known = answer === 'SERVER_ERROR' ? lostStatus : statusOfAnswer.get(answer);
    return { lotId, bidAmount, bidStatus: known ?? 'BID_ERROR' };
  });
  const withStatus = (status: BulkBidStatus) =>
    bids.filter(({ bidStatus }) => bidStatus === status);
  return {
    winning: withStatus('WINNING'),
    outbid: withStatus('OUTBID'),
    lowBid: withStatus('LOW_BID'),
    notAllowed: withStatus('NOT_ALLOWED'),
    bidError: withStatus('BID_ERROR'),
    unknown: withStatus('UNKNOWN'),
  };
}

/**
 * Where only the answer was lost, the bid counts: the standing of the user's bids by lot and amount.
 * Nothing while the house doesn't tell.
 */
async function findArrivedBids() {
  const answer = toOutcome(
    await getBiddingLots({ queryType: 'Active', sortType: 'Ending_Soonest' }),
  );
  if (!answer.ok) return undefined;
  return new Map(
    answer.data.body.lots?.map(({ lot_id, max_bid, bidding_status }): [string, BulkBidStatus] => [
      `${lot_id} ${max_bid}`,
      bidding_status === 'winning' ? 'WINNING' : 'OUTBID',
    ]),
  );
}
