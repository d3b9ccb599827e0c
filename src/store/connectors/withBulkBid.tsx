import { getBiddingLots, submitBid } from '../../api/bidding';
import { toOutcome } from '../../api/http/failures';
import { followSession } from '../../platform/identity/sessionEntries';
import type { BidRequest, BidResult, BulkBidResult, BulkBidStatus } from '../../types/bid';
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

/** The house also calls a bid invalid that it has already, from a try that seemed lost. */
const isOpen = ({ type, failure }: BidResult) =>
  failure !== 'refused' && (type === 'SERVER_ERROR' || type === 'INVALID');

async function placeBids(requests: BidRequest[]): Promise<BulkBidResult> {
  const isSenderHere = followSession();
  const sent = await Promise.all(
    requests.map(async (request) => ({ ...request, answer: await submitBid(request) })),
  );
  const isAnyOpen = sent.some(({ answer }) => isOpen(answer));
  const found = isAnyOpen && isSenderHere() ? await findArrivedBids() : undefined;
  // A guest finds no bids, and neither does the next user.
  const arrived = isSenderHere() ? found : undefined;

  const judge = (answer: BidResult, standing?: BulkBidStatus): BulkBidStatus => {
    if (standing && isOpen(answer)) return standing;
    const { type, failure } = answer;
    const isUnknown = type === 'SERVER_ERROR' && (failure === 'lost' || !(failure || arrived));
    return isUnknown ? 'UNKNOWN' : (statusOfAnswer.get(type) ?? 'BID_ERROR');
  };
  const bids = sent.map(({ lot_id: lotId, maximum_bid: bidAmount, answer }) => {
    const bidStatus = judge(answer, arrived?.get(`${lotId} ${bidAmount}`));
    return { lotId, bidAmount, bidStatus };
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

/** The standing of the user's bids by lot and amount. Nothing while the house doesn't tell. */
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
