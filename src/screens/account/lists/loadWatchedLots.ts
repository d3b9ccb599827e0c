import type { QueryClient } from '@tanstack/react-query';
import { toOutcome } from '../../../api/http/failures';
import { getWatchlistLots } from '../../../api/watchList';
import type { UserLotQuery, UserLotResponse } from '../../../types/bid';
import { withTimeLimit } from '../../../utils/withTimeLimit';
import { loadOwnBids } from './row/ownBids';

/** The list waits no longer for the user's bids. Its rows take them over when they come later. */
const PATIENCE = 2000;

/** The lots that the user watches, with where they stand on those that they bid on. */
export async function loadWatchedLots(
  query: UserLotQuery,
  queries: QueryClient,
): Promise<UserLotResponse> {
  const whenBidsAreKnown = withTimeLimit(loadOwnBids(queries), PATIENCE).catch(() => undefined);
  const answer = await getWatchlistLots(query);
  const bids = await whenBidsAreKnown;
  if (!bids || !toOutcome(answer).ok) return answer;

  const lots = answer.body.lots?.map((lot) => {
    const bid = bids.find(({ lot_id }) => lot_id === lot.lot_id);
    return bid ? { ...lot, max_bid: bid.max_bid, bidding_status: bid.bidding_status } : lot;
  });
  return { ...answer, body: { ...answer.body, lots } };
}
