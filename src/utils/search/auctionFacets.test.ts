/*
 * Runs address parameters through the calendar's filters down to the auctions that remain, then
 * follows single clicks on those filters and back to an address. The clicks build on one another:
 * each takes the groups that the one before returned.
 */
import { facetsForAuctionCalendar } from '../../config/auctionCalendarFacets';
import type { Auction } from '../../types/auction';
import {
  checkForURLParams,
  checkForValidDate,
  getAuctionPageFacetsForURL,
  onFacetClick,
  sortAuctionSearchData,
} from './auctionFacets';

/**
 * A time without a zone is read as local, like the midnights that the filters compare with, so the
 * results hold in any time zone.
 */
const local = (day: string, hour: number) =>
  new Date(`${day}T${String(hour).padStart(2, '0')}:00:00`).toISOString();

const auctions = [
  ['Ended before', 'Completed', '2025-01-02', '2025-01-04'],
  ['On the day', 'Active', '2025-01-05', '2025-01-09'],
  ['Comics to come', 'Preview', '2025-01-08', '2025-01-20'],
].map(([title, status, start = '', end = '']) => ({
  title,
  status,
  startTimestamp: local(start, 9),
  endTimestamp: local(end, 9),
})) as Auction[];

const filter = (params: object, text?: string) =>
  sortAuctionSearchData(
    checkForURLParams({ params }, facetsForAuctionCalendar),
    auctions,
    text,
  ).auctionData.map(({ title }) => title);

// An auction fits a start date if either of its ends reaches it: from 9 January still keeps the
// one that began on the 5th and ends on the 9th. An empty status parameter unticks its box, and
// with no box ticked every status passes.
test.each<[object, string | undefined, string[]]>([
  [{}, undefined, ['Ended before', 'On the day', 'Comics to come']],
  [{ Active: 'Active' }, undefined, ['On the day']],
  [{ Active: 'Active', Completed: 'Completed' }, undefined, ['Ended before', 'On the day']],
  [{ Active: '', Completed: '' }, 'COMIC', ['Comics to come']],
  [{ from: '01-09-2025' }, undefined, ['On the day', 'Comics to come']],
  [{ to: '01-05-2025' }, undefined, ['Ended before']],
  [{ from: 'soon' }, undefined, ['Ended before', 'On the day', 'Comics to come']],
  [{ from: '01/05/2025', to: '01/06/2025' }, undefined, ['On the day']],
])('the filters %j with the text %p leave %j', (params, text, titles) => {
  expect(filter(params, text)).toEqual(titles);
});

test('a date limits the other end, and clearing it leaves that limit', () => {
  const set = onFacetClick(facetsForAuctionCalendar, 'calendar', 'from', '01-05-2025');
  expect(set[0]?.keys).toMatchObject([
    { value: '01-05-2025' },
    { value: '', minDate: '01-05-2025' },
  ]);
  const ticked = onFacetClick(set, 'checkbox', 'Active', true);
  expect(getAuctionPageFacetsForURL(ticked)).toEqual({ from: '01-05-2025', Active: 'Active' });
  // An empty value carries no date to limit with, so the other end keeps the minDate it had.
  const cleared = onFacetClick(ticked, 'calendar', 'from', '');
  expect(cleared[0]?.keys).toMatchObject([{ value: '' }, { value: '', minDate: '01-05-2025' }]);
  // Clicks return copies. The configuration is shared, so a change to it would leak into later
  // uses.
  expect(facetsForAuctionCalendar[0]?.keys[0]?.value).toBe('');
});

// 31 February rolls over into March, so its month no longer matches and it is refused.
test('dates are read with any separator, and only real ones', () => {
  expect(['01-31-2025', '1/31/2025'].every(checkForValidDate)).toBe(true);
  expect(['02-31-2025', '31-01-2025', 'soon', ''].some(checkForValidDate)).toBe(false);
});
