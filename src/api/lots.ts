import { env } from '../config/env';
import type { AuctionList } from '../types/auction';
import type { SearchResponse } from '../types/search';
import { mapFacetsToSearchParams } from '../utils/search/requestBodies';
import { apiClient, withTenant } from './http/client';
import { announce, load } from './http/requests';
import { NormalizeAuctionDetailsResponse, NormalizeCarouselImages } from './normalizers/auctions';
import { NormalizeLotsAPIResponse, NormalizeSearchAPIResponse } from './normalizers/lots';

/** Lots by their slugs. `queryId` is that of the search that led to the lot. */
export function getLots(
  slugs: string[],
  auctionId?: string,
  queryId?: string,
): Promise<SearchResponse> {
  const body = {
    queryType: env.api.lots.search,
    slug: [...slugs],
    auction_id: auctionId,
    queryId,
  };
  return load(
    'getLots',
    () => apiClient.post(env.api.lots.url, body),
    (data) => NormalizeSearchAPIResponse(data),
  );
}

export interface LotListQuery {
  queryType: string;
  keyword?: string;
  sortOrder?: string;
  from?: number;
  auctionId?: string | string[];
  size?: number;
  id?: string | string[];
}

/** The lots of a named list. The list's name comes back with them, as several load side by side. */
export async function getLotsData(query: LotListQuery): Promise<SearchResponse> {
  // A row of lots that stays away needs no log: the client has reported the reply.
  const reply = await announce(
    apiClient.post(env.api.lots.url, mapFacetsToSearchParams({ ...query }), withTenant),
  ).catch(() => undefined);
  return NormalizeLotsAPIResponse(reply?.data, query.queryType);
}

/** Auctions by status, or one by its slug or id. */
export function getAuctionDetails(
  status?: string,
  order?: string,
  size?: number,
  auction_slug?: string,
  auction_id?: string,
  queryId?: string,
): Promise<AuctionList> {
  const body = { status, order, size, auction_slug, auction_id, queryId };
  return load(
    'getAuctionDetails',
    () => apiClient.post(env.api.auctions.url, body, withTenant),
    (data) => NormalizeAuctionDetailsResponse(data),
  );
}

export function getCarouselImages() {
  return load(
    'getCarouselImages',
    () => apiClient.get(env.api.carouselImages),
    (data) => NormalizeCarouselImages(data),
  );
}
