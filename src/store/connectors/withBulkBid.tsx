import { getBiddingLots, submitBid } from '../../api/bidding';
import { toOutcome } from '../../api/http/failures';
import { followSession } from '../../platform/identity/sessionEntries';
import type { BidRequest, BulkBidResult, BulkBidStatus } from '../../types/bid';
import { isLeftOpen, settleAnswer } from '../../utils/bidAnswers';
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
  const isSenderHere = followSession();
  const sent = await Promise.all(
    requests.map(async (request) => ({ ...request, answer: await submitBid(request) })),
  );
  const isAnyOpen = sent.some(({ answer }) => isLeftOpen(answer));
  const found = isAnyOpen && isSenderHere() ? await loadOwnBids() : undefined;
  // A guest finds no bids, and neither does the next user.
  const ownBids = isSenderHere() ? found : undefined;

  const bids = sent.map(({ lot_id: lotId, maximum_bid: bidAmount, answer }) => {
    const held = ownBids && (ownBids.find((lot) => lot.lot_id === lotId) ?? {});
    const outcome = isLeftOpen(answer) ? settleAnswer(answer, bidAmount, held) : answer;
    const bidStatus = outcome ? (statusOfAnswer.get(outcome.type) ?? 'BID_ERROR') : 'UNKNOWN';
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

/** The lots that the user bids on. Nothing while the house doesn't tell. */
async function loadOwnBids() {
  const answer = toOutcome(
    await getBiddingLots({ queryType: 'Active', sortType: 'Ending_Soonest' }),
  );
  return answer.ok ? (answer.data.body.lots ?? []) : undefined;
}
