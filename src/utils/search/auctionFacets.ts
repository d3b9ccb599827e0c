import type { AuctionFacetGroup, AuctionFacetKey } from '../../config/auctionCalendarFacets';
import { appI18n } from '../../i18n/i18n';
import { translationKeys } from '../../i18n/laterTexts';
import type { Auction } from '../../types/auction';
import { parseTimestamp } from '../time';

const filterKeys = translationKeys.Auctions.calendar.auctionCalendarPage.filterFacets;
const FROM = appI18n.string(filterKeys.fromDate);
const TO = appI18n.string(filterKeys.toDate);

/** The filters as their page's address carries them. */
export type AuctionFacetParams = Record<string, string>;

const DAY_TEXT = /^(\d{1,2})\D+(\d{1,2})\D+(\d{4})$/;

/** The local midnight that begins a day given as month, day and year, or NaN. */
function startOfDay(text: string): number {
  const [month = 0, day = 0, year = 0] = (DAY_TEXT.exec(text.trim()) ?? []).slice(1).map(Number);
  const date = new Date(year, month - 1, day);
  // The 31st of a shorter month would be a day of the next.
  return date.getMonth() === month - 1 && date.getDate() === day ? date.getTime() : Number.NaN;
}

export function checkForValidDate(text: string): boolean {
  return !Number.isNaN(startOfDay(text));
}

/** Changes all filters of one kind. */
function changeKeys(
  groups: readonly AuctionFacetGroup[],
  type: string,
  change: (key: AuctionFacetKey) => AuctionFacetKey,
): AuctionFacetGroup[] {
  return groups.map((group) =>
    group.type === type ? { ...group, keys: group.keys.map(change) } : group,
  );
}

/** Sets one filter. A date also limits what can be picked for the other end. */
export function onFacetClick(
  groups: readonly AuctionFacetGroup[],
  type: string,
  key: string,
  value: string | boolean,
): AuctionFacetGroup[] {
  const date = type === 'calendar' && typeof value === 'string' ? value : '';
  return changeKeys(groups, type, (one) => ({
    ...one,
    ...(date && one.key === FROM && key === TO && { maxDate: date }),
    ...(date && one.key === TO && key === FROM && { minDate: date }),
    ...(one.key === key && { value }),
  }));
}

/** The set filters, as the page's address carries them: a ticked box has its own name as value. */
export function getAuctionPageFacetsForURL(
  groups: readonly AuctionFacetGroup[],
): AuctionFacetParams {
  const isSet = ({ value }: AuctionFacetKey) => Boolean(value);
  const keysOf = (type: string) =>
    groups.filter((group) => group.type === type).flatMap(({ keys }) => keys.filter(isSet));
  return Object.fromEntries([
    ...keysOf('calendar').map(({ key, value }) => [key, value]),
    ...keysOf('checkbox').map(({ key }) => [key, key]),
  ]);
}

/** The filters that the page's address holds. */
export function checkForURLParams(
  route: { params?: object },
  groups: readonly AuctionFacetGroup[],
): AuctionFacetGroup[] {
  const params = new Map<string, unknown>(Object.entries(route.params ?? {}));
  const textOf = (key: string) => String(params.get(key) ?? '');
  /** What can't be read as a day filters nothing, and so the field doesn't show it either. */
  const dayOf = (key: string) => (checkForValidDate(textOf(key)) ? textOf(key) : '');
  const boxes = changeKeys(groups, 'checkbox', (one) =>
    params.has(one.key) ? { ...one, value: textOf(one.key) !== '' } : one,
  );
  return changeKeys(boxes, 'calendar', (one) => ({
    ...one,
    minDate: one.key === TO ? dayOf(FROM) : '',
    maxDate: one.key === FROM ? dayOf(TO) : '',
    ...(params.has(one.key) && { value: dayOf(one.key) }),
  }));
}

export function getAuctionSearchData(auctions: readonly Auction[], searchText: string): Auction[] {
  const wanted = searchText.toLowerCase();
  return auctions.filter(({ title }) => title?.toLowerCase().includes(wanted));
}

/** The auctions that fit the filters and whose title contains the text. */
export function sortAuctionSearchData(
  groups: readonly AuctionFacetGroup[],
  auctions: readonly Auction[],
  searchText = '',
): { auctionData: Auction[]; total: number } {
  const { [FROM]: from = '', [TO]: to = '', ...statuses } = getAuctionPageFacetsForURL(groups);
  const [firstDay, lastDay] = [startOfDay(from), startOfDay(to)];
  const touches = (auction: Auction, fits: (moment: number) => boolean) =>
    fits(parseTimestamp(auction.startTimestamp)) || fits(parseTimestamp(auction.endTimestamp));

  const fitting = auctions.filter(
    (auction) =>
      (Object.keys(statuses).length === 0 || Object.hasOwn(statuses, auction.status ?? '')) &&
      (Number.isNaN(firstDay) || touches(auction, (moment) => moment >= firstDay)) &&
      (Number.isNaN(lastDay) || touches(auction, (moment) => moment <= lastDay)),
  );
  const auctionData = searchText ? getAuctionSearchData(fitting, searchText) : fitting;
  return { auctionData, total: auctionData.length };
}
