import type { QueryClient } from '@tanstack/react-query';
import { getBiddingLots } from '../../../../api/bidding';
import { cachedCall, orThrow } from '../../../../api/queries';

/** The user's bids on running lots, with the time at which they were asked for. */
const ownBids = cachedCall(['ownBids'], async () => {
  const at = performance.now();
  const query = { queryType: 'Active', sortType: 'Ending_Soonest' };
  const { body } = orThrow(await getBiddingLots(query));
  return { at, lots: body.lots ?? [] };
});

/**
 * The user's maximum bid on a running lot, if any. Rows that ask together share one request, and an
 * answer that is no older than `maxAge` will do.
 */
export async function getMaxBidForUser(queries: QueryClient, lotId: string, maxAge = 0) {
  const bids = await queries.fetchQuery({ ...ownBids, staleTime: maxAge }).catch(() => undefined);
  const maxBid = bids?.lots.find(({ lot_id }) => lot_id === lotId)?.max_bid;
  return bids && maxBid !== undefined ? { at: bids.at, maxBid } : undefined;
}
