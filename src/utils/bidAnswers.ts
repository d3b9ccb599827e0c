import type { BidResult } from '../types/bid';
import type { Lot } from '../types/lot';

type Answer = Pick<BidResult, 'type' | 'failure'>;

/**
 * Whether an answer leaves open what became of the bid. The house also calls one invalid that it has
 * already, from a try that seemed lost.
 */
export const isLeftOpen = ({ type = 'SERVER_ERROR', failure }: Answer): boolean =>
  failure !== 'refused' && (type === 'SERVER_ERROR' || type === 'INVALID');

/**
 * What became of such a bid, by the user's own one that the house has on the lot: without any field
 * where it has none, and missing where it doesn't tell. Nothing where nobody can tell.
 */
export function settleAnswer<Given extends Answer>(
  answer: Given,
  amount: number,
  held?: Pick<Lot, 'max_bid' | 'bidding_status'>,
): Given | { type: 'HIGHEST_BIDDER' | 'OUTBID' } | undefined {
  if (held?.max_bid && held.max_bid >= amount) {
    return { type: held.bidding_status === 'winning' ? 'HIGHEST_BIDDER' : 'OUTBID' };
  }
  const isJudged = answer.type === 'INVALID' || (held && answer.failure !== 'lost');
  return isJudged ? answer : undefined;
}
