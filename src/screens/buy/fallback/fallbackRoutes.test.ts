/*
 * Checks which sort and filters a search ends up with. `choose` builds a listing choice from route
 * parameters and a selection, and `change` builds a single facet change that inserts unless told
 * otherwise. The tables pair such input with the expected sort.
 */
import type { BuyRouteParams } from '../../../types/routes';
import type { FacetChange, SelectedFacets } from '../../../types/search';
import type { ListingChoice } from '../../../utils/search/listing/listingSearch';
import {
  changeFallbackFacets,
  getFallbackRoute,
  getFallbackRouteOfChange,
  getFallbackSort,
} from './fallbackRoutes';

const soldOnly = { show_only: ['Sold Items'] };
const choose = (params: BuyRouteParams, selection: SelectedFacets): ListingChoice => ({
  params,
  selection,
  page: 1,
  pageSize: 240,
});
const change = (type: string, facet: string, insert = true): FacetChange[] => [
  { type, facet, insert },
];

test.each<[BuyRouteParams, SelectedFacets, string]>([
  [{ categoryType: undefined }, {}, 'Ending_Soonest'],
  [{ Sport: 'Golf' }, {}, 'Featured'],
  [{ categoryType: 'marketplace' }, {}, 'Recently_Created'],
  [{ Sport: 'Golf', sort: 'Featured' }, { sort: ['Most_Bids'] }, 'Most_Bids'],
  [{ Sport: 'Golf', sort: 'Most_Bids' }, {}, 'Featured'],
])('the route %j with %j chosen is searched with the sort %s', (params, chosen, sort) => {
  // A key with an undefined value counts as no parameter. In the last row the route's own sort
  // gives way, because nothing is picked in the selection.
  expect(getFallbackSort(choose(params, chosen))).toBe(sort);
});

test('sold items empty the other filters, also when they are no longer wanted', () => {
  expect(changeFallbackFacets(change('show_only', 'Sold Items'), { Sport: ['Golf'] })).toEqual(
    soldOnly,
  );
  const back = change('show_only', 'Sold Items', false);
  // Sport goes too, although the change only takes sold items away.
  expect(changeFallbackFacets(back, { ...soldOnly, Sport: ['Golf'] })).toEqual({});
});

test.each<[BuyRouteParams, SelectedFacets, string | undefined, string]>([
  [{}, soldOnly, undefined, 'Highest_Bids'],
  [{ show_only: 'Sold%20Items' }, {}, 'Most_Bids', 'Most_Bids'],
  [{ show_only: 'Sold%20Items' }, {}, undefined, 'Featured'],
])('the route %j with %j chosen and the sort %s before gets %s', (params, chosen, before, sort) => {
  // The sort from before returns only on leaving sold items; without one, 'Featured' is used.
  expect(getFallbackRoute(choose(params, chosen), before).sort).toBe(sort);
});

test('one auction is listed by lot number, several by their end', () => {
  // The change adds auction 'a' to the given selection, making one auction in the first case and
  // two in the second.
  const add = (selection: SelectedFacets) =>
    getFallbackRouteOfChange(choose({}, selection), change('Auctions', 'a')).sort;
  expect(add({})).toBe('Featured');
  expect(add({ Auctions: ['b'] })).toBe('Ending_Soonest');
});
