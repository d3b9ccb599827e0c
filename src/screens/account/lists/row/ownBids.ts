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

/** Asks for them anew, and keeps them for the rows. */
export async function loadOwnBids(queries: QueryClient) {
  // What is on its way already may be older than what the user has done since.
  queries.cancelQueries(ownBids);
  return (await queries.fetchQuery(ownBids)).lots;
}

/**
 * Looks for the lot among the user's bids. Rows that ask together share one request, and an answer
 * that is no older than `maxAge` will do.
 */
export async function findOwnBid(queries: QueryClient, { read, tell }: Bidding, maxAge = 0) {
  const bids = await queries.fetchQuery({ ...ownBids, staleTime: maxAge }).catch(() => undefined);
  const bid = bids?.lots.find(({ lot_id }) => lot_id === read().lot?.lot_id);
  if (!bids || !bid) return;
  const { max_bid, bidding_status } = bid;
  tell({ type: 'record loaded', record: { max_bid, bidding_status }, at: bids.at });
}
