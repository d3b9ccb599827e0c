/*
 * Fetches the lot, its bid history and the user's own record, and passes them to the bidding's
 * state through `tell`. The lot goes through the query cache, and a change in its course or price
 * makes the history load again. A change of user first clears what was known of the user before,
 * then loads the new record. The returned loaders let other hooks ask again after messages and
 * bids.
 */
import { useQuery } from '@tanstack/react-query';
import { useCallback, useEffect } from 'react';
import { getSingleLotBidHistory } from '../../../api/bidding';
import { toOutcome } from '../../../api/http/failures';
import { getLots } from '../../../api/lots';
import { NormalizeSingleItem } from '../../../api/normalizers/lots';
import { cachedCall, orThrow } from '../../../api/queries';
import { selectIsAuthenticated, selectUser } from '../../../auth/session/selectors';
import { useAppSelector } from '../../../store/hooks';
import { MARKETPLACE_AUCTION_ID } from '../../../utils/search/lotLists';
import { type Bidding, useBiddingState } from '../bidding/createBidding';
import { loadBidRecord } from '../bidding/sendBid';

/** A lot, with the time at which it was asked for. */
async function askForLot(slug: string, queryId?: string) {
  // Taken before the wait: if the lot is asked for at 1000 and a message comes at 1500, an answer
  // at 2000 still counts as older than the message.
  const at = performance.now();
  const answer = orThrow(await getLots([slug], undefined, queryId));
  return { at, lot: NormalizeSingleItem(answer) };
}

/** Loads the lot, its bids and the user's own, and hands them to the state of the bidding. */
export function useLotLoads(bidding: Bidding, queryId?: string) {
  const { slug, read, tell } = bidding;
  const query = useQuery({
    ...cachedCall(['lot', 'auction', slug], () => askForLot(slug, queryId)),
    enabled: slug !== '',
  });
  const { data, refetch } = query;
  const loadLot = useCallback(async () => {
    // `refetch` ignores `enabled`, so the empty slug has to be kept out here too.
    if (slug) await refetch();
  }, [slug, refetch]);
  useEffect(() => {
    // A lot out of the cache brings the time of its own request along, so it can't pass for a
    // fresh one.
    if (data?.lot) tell({ type: 'lot loaded', lot: data.lot, at: data.at });
  }, [data, tell]);

  const loadHistory = useCallback(async () => {
    // `read` gives the lot at the time of the call, so the callback needn't change with each lot
    // and set off the effect below.
    const { lot_id, auction_id } = read().lot ?? {};
    if (!lot_id || !auction_id || auction_id === MARKETPLACE_AUCTION_ID) return;
    const at = performance.now();
    const answer = toOutcome(await getSingleLotBidHistory(lot_id, auction_id));
    // A failed load leaves the history as it was.
    if (answer.ok) tell({ type: 'history loaded', history: answer.data.bidHistory, at });
  }, [read, tell]);

  const { lot } = useBiddingState(bidding);
  // Joined into text, so that the effect compares values: a reloaded lot with the same values
  // doesn't load the history again.
  const course = [lot?.lot_id, lot?.status, lot?.start_timestamp, lot?.end_timestamp].join();
  const price = [lot?.current_price, lot?.number_of_bids].join();
  // biome-ignore lint/correctness/useExhaustiveDependencies: these tell of new bids
  useEffect(() => {
    loadHistory();
  }, [loadHistory, course, price]);

  const userId = useAppSelector((root) =>
    selectIsAuthenticated(root) ? selectUser(root)?.id : undefined,
  );
  const loadRecord = useCallback(async () => {
    // A guest's request would be refused, which signs out.
    if (userId) await loadBidRecord(bidding);
  }, [userId, bidding]);
  useEffect(() => {
    // Has to come before the load, or the new user would see the former one's record until the
    // answer is there. It also runs when the page opens.
    tell({ type: 'user changed', at: performance.now() });
    loadRecord();
  }, [loadRecord, tell]);

  return { query, loadLot, loadHistory, loadRecord, userId };
}

export type LotLoads = ReturnType<typeof useLotLoads>;
