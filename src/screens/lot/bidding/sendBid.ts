import { getBiddingLots } from '../../../api/bidding';
import { toOutcome } from '../../../api/http/failures';
import { type FollowSending, isNeverShown, unknownOutcome } from '../../../auth/session/useOutcome';
import type { CommonOperations } from '../../../store/connectors/withCommon';
import { settleAnswer } from '../../../utils/bidAnswers';
import { withTimeLimit } from '../../../utils/withTimeLimit';
import type { BidAnswer } from './bidding';
import type { BidRecord } from './biddingState';
import type { Bidding } from './createBidding';
import { makeBidRequest } from './makeBidRequest';

export interface SentBid extends ReturnType<FollowSending> {
  bidding: Bidding;
  amount: number;
  sentAt: number;
  /** Whether no other one has gone out on the lot since. */
  isNewest: () => boolean;
  isWindowShown: () => boolean;
}

/** After that, whoever still waits for an outcome hears that nobody knows it yet. */
const SOON = 2_000;

/** Nobody waits any longer for what the house knows of the user's bids. */
const PATIENCE = 10_000;

/** Asks the house for the user's own bid on the lot. Nothing where it doesn't tell. */
export async function loadBidRecord({ slug, tell }: Bidding): Promise<BidRecord | undefined> {
  if (!slug) return undefined;
  const at = performance.now();
  const call = getBiddingLots({ slug }).then((reply) => {
    const answer = toOutcome(reply);
    if (!answer.ok) return undefined;
    const record = answer.data.body.lots?.[0] ?? {};
    tell({ type: 'record loaded', record, at });
    return record;
  });
  return withTimeLimit(call, PATIENCE);
}

/** Sends a maximum bid, whatever is still open about an earlier one: it does no harm twice. */
export async function sendBid(
  { bidding, amount, sentAt }: SentBid,
  submitBid: CommonOperations['submitBid'],
): Promise<BidAnswer> {
  const { lot, currentBid } = bidding.read();
  if (!lot || !currentBid) return { type: 'INVALID', failure: 'refused' };
  bidding.tell({ type: 'bid sent', amount, at: sentAt });
  return submitBid(makeBidRequest(lot, amount, currentBid));
}

/**
 * Looks among the user's own bids for one whose answer leaves open what became of it. Gives nothing
 * where nobody can tell, or a newer bid tells where the user stands.
 */
export async function findOutcome(
  { bidding, amount, isNewest, isSenderHere, tell, takeBack }: SentBid,
  answer: BidAnswer,
): Promise<BidAnswer | undefined> {
  bidding.tell({ type: 'answer lost', at: performance.now() });
  const search = async () => {
    // A guest finds no bids, and neither does the next user.
    const record = isSenderHere() ? await loadBidRecord(bidding) : undefined;
    return settleAnswer(answer, amount, isSenderHere() ? record : undefined);
  };
  const found = search();
  const known = await withTimeLimit(found, SOON);
  if (!known && isNewest()) {
    bidding.takeBackUnknown();
    bidding.takeBackUnknown = takeBack;
    tell(unknownOutcome, isNeverShown);
  }
  const outcome = known ?? (await found);
  return isNewest() ? outcome : undefined;
}
