import { getBiddingLots } from '../../../api/bidding';
import { toOutcome } from '../../../api/http/failures';
import type { CommonOperations } from '../../../store/connectors/withCommon';
import { withTimeLimit } from '../../../utils/withTimeLimit';
import type { BidAnswer } from './bidding';
import type { Bidding } from './createBidding';
import { makeBidRequest } from './makeBidRequest';

interface BidOutcome extends BidAnswer {
  success: boolean;
  message?: string;
  /** Nobody can tell what became of it. */
  isUnknown?: boolean;
}

/** Asks the house for the user's own bid on the lot. Gives whether it told. */
export async function loadBidRecord({ slug, tell }: Bidding): Promise<boolean> {
  if (!slug) return false;
  const at = performance.now();
  const answer = toOutcome(await getBiddingLots({ slug }));
  if (answer.ok) tell({ type: 'record loaded', record: answer.data.body.lots?.[0], at });
  return answer.ok;
}

/** Nobody waits any longer for what became of a bid. */
const PATIENCE = 10_000;

const unknown: BidOutcome = { success: false, isUnknown: true };

/** What the user's own bids tell of one without an answer: nothing where it hasn't arrived. */
async function findOutcome(bidding: Bidding, amount: number): Promise<BidOutcome | undefined> {
  if (!(await withTimeLimit(loadBidRecord(bidding), PATIENCE))) return unknown;
  const { max_bid = 0, bidding_status } = bidding.read().record ?? {};
  if (max_bid < amount) return undefined;
  return { success: true, type: bidding_status === 'winning' ? 'HIGHEST_BIDDER' : 'OUTBID' };
}

/** Sends a maximum bid. Where the answer is lost, the house is asked what became of it. */
export async function sendBid(
  bidding: Bidding,
  amount: number,
  submitBid: CommonOperations['submitBid'],
): Promise<BidOutcome> {
  const { read, tell } = bidding;
  // The one before may have arrived after all.
  const earlier = read().sent && (await findOutcome(bidding, amount));
  if (earlier) return earlier;
  const { lot, currentBid, sent } = read();
  if (!lot || !currentBid) return { success: false, type: 'INVALID' };
  if (sent) return unknown;

  tell({ type: 'bid sent', amount, at: performance.now() });
  const answer = await submitBid(makeBidRequest(lot, amount, currentBid));
  if (answer.success && answer.type && answer.type !== 'SERVER_ERROR') return answer;
  tell({ type: 'answer lost', at: performance.now() });
  return (await findOutcome(bidding, amount)) ?? { ...answer, success: false };
}
