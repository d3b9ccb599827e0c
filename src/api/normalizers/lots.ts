import type { Lot } from '../../types/lot';
import type { SearchResponse } from '../../types/search';
import { asFailed, hasFailed } from '../http/failures';
import { isRecord } from './reply';

/** Whether lots can be read from a reply: each of its lists, where it has one, is a list. */
export function isLotReply(data: unknown): data is SearchResponse {
  if (!isRecord(data)) return false;
  return [data.body, data.searchalgolia, data.search].every(
    (holder) =>
      !holder || (isRecord(holder) && (holder.lots == null || Array.isArray(holder.lots))),
  );
}

/** What a lot search gives when it failed. */
function noLots(): SearchResponse {
  return asFailed({
    body: { lots: [] },
    statusCode: 400,
    searchalgolia: { lots: [], queryId: '' },
    search: { lots: [] },
  });
}

export function NormalizeSearchAPIResponse(data?: unknown): SearchResponse {
  return isLotReply(data) ? data : noLots();
}

export function NormalizeMarketplaceSearchAPIResponse(data?: unknown): SearchResponse {
  return isLotReply(data) ? data : asFailed({ statusCode: 400, body: { lots: [] } });
}

/** The lots of one list among several, with the list's name. */
export function NormalizeLotsAPIResponse(data: unknown, lotQuery: string): SearchResponse {
  const answer = NormalizeSearchAPIResponse(data);
  const named = { ...answer, lotQuery };
  return hasFailed(answer) ? asFailed(named) : named;
}

/** The lot of a search for one lot, or nothing when it found none. */
export function NormalizeSingleItem(response?: SearchResponse | null): Lot | undefined {
  return response?.body?.lots?.[0];
}
