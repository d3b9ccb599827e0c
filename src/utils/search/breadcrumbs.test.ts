/*
 * Checks the two trails, the one for a lot and the one for a marketplace listing, with the links
 * that their category steps carry.
 */
import { breadcrumbGenerator, getBreadcrumbsForLot } from './breadcrumbs';
import { getShopSearchParameters } from './listing/routeFacets';
import { urlToObject } from './savedSearches';

// The blank second step comes from a configured title that has no case of its own; it keeps its
// place in the list.
test('a lot stands below its category and sub-category', () => {
  const lot = { title: 'A bat', category: 'Sport & Fun', sub_category: 'Baseball' };
  expect(getBreadcrumbsForLot(lot)).toEqual([
    { title: 'Home', link: '/' },
    { title: '', link: '' },
    { title: 'Sport & Fun', link: '/buy?Category=Sport%20%26%20Fun' },
    { title: 'Baseball', link: '/buy?Sub_Category=Baseball' },
    { title: 'A bat', link: '' },
  ]);
});

// Follows the link back through the search page's own reading of addresses: the comma must not
// split one category into two.
test('a crumb finds a category whose name has a comma', () => {
  const link = getBreadcrumbsForLot({ category: 'Art, Prints' })[2]?.link ?? '';
  expect(getShopSearchParameters(urlToObject(link)).facets).toEqual({ Category: ['Art, Prints'] });
});

test('what a lot does not have leaves an empty step', () => {
  expect(getBreadcrumbsForLot().map(({ title }) => title)).toEqual(['Home', '', '', '', '']);
});

// The order jumps from 2 to 4 because places are counted before steps are dropped, and this
// listing has no sub_category.
test('a listing stands below the marketplace, whose filters find the like of it', () => {
  const listing = { title: 'A bat', category: 'Sport & Fun', auction_id: 'm', lot_id: '1' };
  expect(breadcrumbGenerator(listing)).toEqual([
    { order: 0, title: 'Home', link: '/' },
    { order: 1, title: 'Private Sales', link: '/buy?auction_type=Fixed_Price&sort=Highest_Bids' },
    {
      order: 2,
      title: 'Sport & Fun',
      link: '/buy?auction_type=Fixed_Price&sort=Highest_Bids&Category=Sport%20%26%20Fun',
    },
    { order: 4, title: 'A bat', link: '' },
  ]);
});
