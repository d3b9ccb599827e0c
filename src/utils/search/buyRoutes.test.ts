/*
 * Checks the sort that a Buy address starts with, which addresses count as canonical, and which
 * names pass as facets.
 */
import { calculateSortQuery, checkForFacet, isCanonicalSeoUrl } from './buyRoutes';

// A requested sort is kept for Thematic, but gives way to Ending_Soonest for Weekly or when no
// type is given. Without one, Thematic depends on the mode: Featured for Auction, Recently_Created
// for Marketplace.
test.each([
  [{ sort: 'Most_Bids' }, 'Auction', undefined, 'Ending_Soonest'],
  [{ sort: 'Most_Bids', auction_type: 'Weekly' }, 'Auction', undefined, 'Ending_Soonest'],
  [{ auction_type: 'Fixed_Price' }, 'Auction', undefined, 'Highest_Bids'],
  [{ auction_type: 'Elite' }, 'Auction', '/Buy/Marketplace', 'Highest_Bids'],
  [{ sort: 'Most_Bids', auction_type: 'Thematic' }, 'Auction', undefined, 'Most_Bids'],
  [{ auction_type: 'Thematic' }, 'Auction', undefined, 'Featured'],
  [{ auction_type: 'Thematic' }, 'Marketplace', undefined, 'Recently_Created'],
] as const)('%j from the mode %s at %p starts with the sort %s', (params, mode, path, sort) => {
  expect(calculateSortQuery(params, mode, { path })).toBe(sort);
});

test('categories and kinds of auction have canonical addresses', () => {
  expect(isCanonicalSeoUrl({ params: { categoryType: 'sc' } })).toBe(true);
  expect(isCanonicalSeoUrl({ path: '/buy/Weekly_Auctions' })).toBe(true);
  expect(isCanonicalSeoUrl({ path: '/buy', params: { categoryType: 'cards' } })).toBe(false);
});

// A facet key comes back unchanged; another spelling such as itemType gives undefined.
test('only facet keys pass as facets', () => {
  expect(checkForFacet('Item_Type')).toBe('Item_Type');
  expect(checkForFacet('itemType')).toBeUndefined();
});
