import { getBiddingLots } from '../../../api/bidding';
import { toOutcome } from '../../../api/http/failures';
import type { CommonOperations } from '../../../store/connectors/withCommon';
import type { BidResult } from '../../../types/bid';
import { withTimeLimit } from '../../../utils/withTimeLimit';
import type { BidAnswer } from './bidding';
import type { Bidding } from './createBidding';
import { makeBidRequest } from './makeBidRequest';

export interface BidOutcome extends BidAnswer, Pick<BidResult, 'failure'> {
  success: boolean;
  /** Nobody can tell what became of it. */
  isUnknown?: boolean;
}

/** Nobody waits any longer for what the house knows of the user's bids. */
const PATIENCE = 10_000;

/** Asks the house for the user's own bid on the lot. Gives whether it told. */
export async function loadBidRecord({ slug, tell }: Bidding): Promise<boolean> {
  if (!slug) return false;
  const at = performance.now();
  const call = getBiddingLots({ slug }).then((reply) => {
    const answer = toOutcome(reply);
    if (answer.ok) tell({ type: 'record loaded', record: answer.data.body.lots?.[0], at });
    return answer.ok;
  });
  return (await withTimeLimit(call, PATIENCE)) ?? false;
}

/** Sends a maximum bid, whatever is still open about an earlier one: it does no harm twice. */
export async function sendBid(
  { read, tell }: Bidding,
  amount: number,
  submitBid: CommonOperations['submitBid'],
): Promise<BidOutcome> {
  const { lot, currentBid } = read();
  if (!lot || !currentBid) return { success: false, type: 'INVALID', failure: 'refused' };
  tell({ type: 'bid sent', amount, at: performance.now() });
  return submitBid(makeBidRequest(lot, amount, currentBid));
}

/** A bid is also called invalid where the house has it already, from a try that seemed lost. */
export function isOpen({ success, type, failure }: BidOutcome): boolean {
  const isJudged = success && type && type !== 'SERVER_ERROR' && type !== 'INVALID';
  return !isJudged && failure !== 'refused';
}

/** Looks among the user's own bids for one whose answer leaves open what became of it. */
export async function findOutcome(
  bidding: Bidding,
  amount: number,
  answer: BidOutcome,
  isSenderHere: () => boolean,
): Promise<BidOutcome> {
  const isInvalid = answer.success && answer.type === 'INVALID';
  if (!isInvalid) bidding.tell({ type: 'answer lost', at: performance.now() });
  // A guest finds no bids, and neither does the next user.
  const isTold = isSenderHere() && (await loadBidRecord(bidding)) && isSenderHere();
  const { max_bid = 0, bidding_status } = bidding.read().record ?? {};
  if (isTold && max_bid >= amount) {
    return { success: true, type: bidding_status === 'winning' ? 'HIGHEST_BIDDER' : 'OUTBID' };
  }
  const isUnknown = !isInvalid && (!isTold || answer.failure === 'lost');
  return { ...answer, success: isInvalid, isUnknown };
}
