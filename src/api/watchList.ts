import { env } from '../config/env';
import type { UserLotQuery, UserLotResponse } from '../types/bid';
import { apiClient, withTenant } from './http/client';
import { load, save } from './http/requests';
import { NormalizeUserLotAPIResponse } from './normalizers/userLots';

function loadUserLots(name: string, url: string, query: UserLotQuery): Promise<UserLotResponse> {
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

/** The lots that the user watches. */
export function getWatchlistLots(query: UserLotQuery): Promise<UserLotResponse> {
  return loadUserLots('getWatchlistLots', env.api.watchList.url, query);
}

export function addToWatchList(lotId: string): Promise<{ success: boolean }> {
  return save('addToWatchList', () =>
    apiClient.put(env.api.watchList.url, { id: String(lotId) }, withTenant),
  );
}

export function deleteFromWatchList(lotId: string): Promise<{ success: boolean }> {
  return save(
    'deleteFromWatchList',
    () =>
      apiClient.delete(env.api.watchList.url, {
        ...withTenant,
        data: { id: String(lotId) },
      }),
    200,
  );
}
