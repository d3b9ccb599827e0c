import type { LiveBidMessage } from '../types/bid';
import type { Lot } from '../types/lot';
import { mapLotStatusToTypes } from './lotStates';
import { deepEqual, isObject } from './objects';
import { parseTimestamp } from './time';

/** What is known of a lot that runs, whichever list or message told it last. */
export interface LotNews {
  price?: number;
  end?: string;
  isExtended?: boolean;
}

interface KnownLot {
  news: LotNews;
  /** When the service was asked, or its message came. */
  at: number;
}

const known = new Map<string, KnownLot>();
const listeners = new Set<() => void>();

/** The newest records by slug, for pages that open before their own have loaded. */
const records = new Map<string, Lot>();
const MOST_RECORDS = 500;

/** What everybody may know of a lot: the user's own lists tell more. */
function keepRecord({ max_bid: _, bidding_status: __, ...lot }: Lot): void {
  const { meta_slug } = lot;
  if (!meta_slug) return;
  records.delete(meta_slug);
  // Purchases have prices of their own.
  if (mapLotStatusToTypes(lot.status).startsWith('COMPLETED')) return;
  records.set(meta_slug, lot);
  const [oldest] = records.keys();
  if (oldest && records.size > MOST_RECORDS) records.delete(oldest);
}

/** The lot as a list or a page last had it, with what has been heard since. */
export function findKnownLot(slug: string): Lot | undefined {
  const record = records.get(slug);
  if (!record) return undefined;
  const lot = { ...record };
  keepNewer(lot, getLotNews(lot.lot_id) ?? {});
  return lot;
}

export function onLotNews(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

export const getLotNews = (lotId: string) => known.get(lotId)?.news;

/** Whether the service has told anything about a lot since then. */
export const isLotKnownSince = (lotId: string, time: number) => (known.get(lotId)?.at ?? 0) >= time;

function tell(): void {
  for (const listener of [...listeners]) listener();
}

/** Takes over what a live message says about the price and the end of its lot. */
export function noteMessage({ type, lot_id, bid, new_end_timestamp }: LiveBidMessage['value']) {
  const isExtended = type === 'EXTENDED_BIDDING';
  if (!isExtended && type !== 'BID_UPDATE') return;
  const news = { ...getLotNews(lot_id) };
  if (bid) news.price = Math.max(bid, news.price ?? 0);
  else if (new_end_timestamp) news.end = new_end_timestamp;
  if (isExtended) news.isExtended = true;
  known.set(lot_id, { news, at: Date.now() });
  tell();
}

/** A reply that was under way when the news came must not put an old price over the newer one. */
function keepNewer(lot: Lot, { price = 0, end, isExtended }: LotNews): void {
  if (price > (lot.current_price ?? 0)) lot.current_price = price;
  if (end && parseTimestamp(end) > parseTimestamp(lot.end_timestamp)) lot.end_timestamp = end;
  if (isExtended) lot.status = 'Extended_Bidding';
}

function readNews(lot: Lot): LotNews {
  const isExtended = mapLotStatusToTypes(lot.status) === 'EXTENDED';
  // As the service sent it: the price may be a text.
  return { price: Number(lot.current_price) || undefined, end: lot.end_timestamp, isExtended };
}

/** Gives whether the lot brought anything new. */
function noteLot(lot: Lot, askedAt: number): boolean {
  const old = known.get(lot.lot_id);
  const isRunning = ['LIVE', 'EXTENDED'].includes(mapLotStatusToTypes(lot.status));
  if (isRunning && old && old.at > askedAt) keepNewer(lot, old.news);
  keepRecord(lot);
  const news = isRunning ? readNews(lot) : {};
  const isNew = !old || !deepEqual(old.news, news);
  known.set(lot.lot_id, {
    news: isNew ? news : old.news,
    at: Math.max(askedAt, old?.at ?? 0),
  });
  return isNew;
}

/** Other records, such as offers, name lots too, but have no state of a lot. */
function isLot(value: Record<string, unknown>): boolean {
  const { lot_id, status } = value;
  return (
    typeof lot_id === 'string' &&
    typeof status === 'string' &&
    mapLotStatusToTypes(status) !== 'DEFAULT'
  );
}

function findLots(value: unknown): Lot[] {
  if (!isObject(value)) return [];
  return isLot(value) ? [value as unknown as Lot] : Object.values(value).flatMap(findLots);
}

/** Brings the lots of a reply up to date with what has been heard since it was asked for. */
export function noteReply(reply: unknown, askedAt: number): void {
  const hasNews = findLots(reply).map((lot) => noteLot(lot, askedAt));
  if (hasNews.includes(true)) tell();
}
