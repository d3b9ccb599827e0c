import type { Lot } from '../../types/lot';
import type { SearchResponse } from '../../types/search';
import { asFailed } from '../http/failures';
import { isRecord, type Reply, toAmount, toRecords, toText } from './reply';

const AMOUNTS = [
  'current_price',
  'min_bid_price',
  'final_price',
  'reserve_amount',
  'highest_offer_price',
  'max_bid',
] satisfies (keyof Lot)[];

/** Amounts may come as texts. What can't be read as one is missing. */
function readAmounts(lot: Reply): Partial<Lot> {
  const others = AMOUNTS.filter((name) => name in lot && typeof lot[name] !== 'number');
  return Object.fromEntries(others.map((name) => [name, toAmount(lot[name]) || undefined]));
}

/** The lots of a list, each with what can be shown as its title and as its prices. */
export function toLots(list: unknown): Lot[] | undefined {
  return toRecords(list)?.map(
    (lot) => ({ ...lot, ...readAmounts(lot), title: toText(lot.title) }) as Lot,
  );
}

/** A record with lots; as it is when it has none, and nothing when they can't be read. */
export function toLotHolder(holder: unknown): Reply | undefined {
  if (!isRecord(holder)) return undefined;
  if (holder.lots == null) return holder;
  const lots = toLots(holder.lots);
  return lots && { ...holder, lots };
}

const holders = ['body', 'searchalgolia', 'search'];

/** The reply with its lots, or nothing when one of its lists can't be read. */
export function readLotReply(data: unknown): SearchResponse | undefined {
  if (!isRecord(data)) return undefined;
  const reply = { ...data };
  for (const name of holders) {
    if (!data[name]) continue;
    reply[name] = toLotHolder(data[name]);
    if (!reply[name]) return undefined;
  }
  return reply;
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
  return readLotReply(data) ?? noLots();
}

export function NormalizeMarketplaceSearchAPIResponse(data?: unknown): SearchResponse {
  return readLotReply(data) ?? asFailed({ statusCode: 400, body: { lots: [] } });
}

/** The lots of one list among several, with the list's name. */
export function NormalizeLotsAPIResponse(data: unknown, lotQuery: string): SearchResponse {
  const reply = readLotReply(data);
  return reply ? { ...reply, lotQuery } : asFailed({ ...noLots(), lotQuery });
}

/** The lot of a search for one lot, or nothing when it found none. */
export function NormalizeSingleItem(response?: SearchResponse | null): Lot | undefined {
  return response?.body?.lots?.[0];
}
