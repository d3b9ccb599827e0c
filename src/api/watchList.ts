/*
 * Loads the lots that the user sells or watches, and adds to the watch list or removes from it.
 * Both writes go through `change`, which raises the shared counter `changes`; `getWatchlistLots`
 * compares it before and after its request to notice a list that may be outdated.
 */
import { env } from '../config/env';
import type { UserLotQuery, UserLotResponse } from '../types/bid';
import { apiClient, withTenant } from './http/client';
import { load, save } from './http/requests';
import { NormalizeUserLotAPIResponse } from './normalizers/userLots';

function loadUserLots(name: string, url: string, query: UserLotQuery): Promise<UserLotResponse> {
  // Only these six fields are sent, whatever else the query object holds.
  const { queryType, sortType, responseType, auctionType, from, size } = query;
  const body = { queryType, sortType, responseType, auctionType, from, size };
  return load(
    name,
    () => apiClient.post(url, body, withTenant),
    (data) => NormalizeUserLotAPIResponse(data, responseType),
  );
}

/** The lots that the user sells. */
export function getSellerLots(query: UserLotQuery): Promise<UserLotResponse> {
  return loadUserLots('getSellerLots', env.api.consignment.url, query);
}

/** How often the watch list was changed from here. */
let changes = 0;

async function change(request: Promise<{ success: boolean }>): Promise<{ success: boolean }> {
  const outcome = await request;
  // Counts once the answer is there, whether it reports success or not. Counted before sending, a
  // list requested while the change was still under way would pass as current.
  changes += 1;
  return outcome;
}

/** The lots that the user watches. A list that was asked for before a change is asked for again. */
export async function getWatchlistLots(query: UserLotQuery): Promise<UserLotResponse> {
  // Has to be read before the request. If it is 3 here and 4 afterwards, the answer is dropped and
  // the list is loaded again, starting from 4.
  const changesBefore = changes;
  const answer = await loadUserLots('getWatchlistLots', env.api.watchList.url, query);
  return changes === changesBefore ? answer : getWatchlistLots(query);
}

export function addToWatchList(lotId: string): Promise<{ success: boolean }> {
  return change(
    save('addToWatchList', () =>
      apiClient.put(env.api.watchList.url, { id: String(lotId) }, withTenant),
    ),
  );
}

export function deleteFromWatchList(lotId: string): Promise<{ success: boolean }> {
  // axios takes no separate body for `delete`; it belongs into the config as `data`.
  const request = { ...withTenant, data: { id: String(lotId) } };
  return change(
    save('deleteFromWatchList', () => apiClient.delete(env.api.watchList.url, request), 200),
  );
}
