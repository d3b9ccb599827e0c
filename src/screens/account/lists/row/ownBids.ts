import type { QueryClient } from '@tanstack/react-query';
import { getBiddingLots } from '../../../../api/bidding';
import { cachedCall, orThrow } from '../../../../api/queries';
import type { Bidding } from '../../../lot/bidding/createBidding';

/** The user's bids on running lots, with the time at which they were asked for. */
const ownBids = cachedCall(['ownBids'], async () => {
  const at = performance.now();
  const query = { queryType: 'Active', sortType: 'Ending_Soonest' };
  const { body } = orThrow(await getBiddingLots(query));
  return { at, lots: body.lots ?? [] };
});

/**
 * Looks for the lot among the user's bids. Rows that ask together share one request, and an answer
 * that is no older than `maxAge` will do.
 */
export async function findOwnBid(queries: QueryClient, { read, tell }: Bidding, maxAge = 0) {
  const bids = await queries.fetchQuery({ ...ownBids, staleTime: maxAge }).catch(() => undefined);
  const { lot, record } = read();
  const bid = bids?.lots.find(({ lot_id }) => lot_id === lot?.lot_id);
  if (!bids || !bid) return;
  const { max_bid, bidding_status } = bid;
  // Lists that don't tell where the user stands only show the maximum.
  const standing = record?.bidding_status && { bidding_status };
  tell({ type: 'record loaded', record: { max_bid, ...standing }, at: bids.at });
}
