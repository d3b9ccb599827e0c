/*
 * Checks both directions of a listing's route: which search a route and later choices ask for, and
 * which route each action writes back. The starting state comes from getShopSearchParameters, so
 * reading a route is exercised along with building queries and routes. Expected sorts and kinds
 * depend on the two shared auctions, one open and one over.
 */
import type { Auction } from '../../../types/auction';
import type { BuyRouteParams } from '../../../types/routes';
import type { SelectedFacets } from '../../../types/search';
import {
  getRouteOfChoice,
  getRouteOfOtherMode,
  getRouteOfPage,
  getRouteWithoutFacets,
  getRouteWithoutText,
  getRouteWithSize,
  getRouteWithSort,
  getRouteWithText,
} from './listingRoutes';
import { getChosenSort, getListingQuery, type ListingChoice } from './listingSearch';
import { getShopSearchParameters } from './routeFacets';

const auctions = [
  { auctionId: 'live', auctionType: 'Weekly', status: 'Active' },
  { auctionId: 'over', auctionType: 'Elite', status: 'Completed' },
] as Auction[];

/** The listing of a route, after something else was chosen. */
function choose(params: BuyRouteParams, changed?: SelectedFacets, page = 1): ListingChoice {
  // Changed facets replace the route's list under the same key, while routeAuctions keeps what the
  // route itself stood for. That difference is how getListedKind notices that somebody chose other
  // auctions.
  const { facets } = getShopSearchParameters(params, auctions);
  const selection = { ...facets, ...changed };
  return { params, selection, routeAuctions: facets.Auctions, page, pageSize: 24 };
}

// Weekly stands for ['live'] here, so choosing ['over'] ends the kind and auctionType becomes
// undefined. One completed auction is sorted as Featured, but two auctions fall back to
// Ending_Soonest. An empty Local_Search still beats the header's text, since only a missing one
// lets it through.
test.each<[BuyRouteParams, SelectedFacets, object]>([
  [{}, {}, { queryType: 'Ending_Soonest', from: 0, auctionId: ['live', 'over'] }],
  [{ sort: '' }, {}, { queryType: 'Ending_Soonest' }],
  [{ sort: 'Most_Bids', auction_type: 'Weekly' }, {}, { queryType: 'Most_Bids' }],
  [{ sort: 'Most_Bids' }, { sort: ['Highest_Bids'] }, { queryType: 'Highest_Bids' }],
  [{ Auctions: 'over' }, {}, { queryType: 'Featured' }],
  [{ Auctions: 'over' }, { Auctions: ['over', 'live'] }, { queryType: 'Ending_Soonest' }],
  [{ auction_type: 'Weekly' }, {}, { queryType: 'Ending_Soonest', auctionType: 'Weekly' }],
  [{ auction_type: 'Weekly' }, { Auctions: ['over'] }, { auctionType: undefined }],
  [
    { categoryType: 'marketplace' },
    {},
    { queryType: 'Recently_Created', auctionType: 'Fixed_Price' },
  ],
  [{ Allow_Offers: '0%2B1' }, {}, { facets: {}, auctionType: 'Fixed_Price' }],
  [{}, { Allow_Offers: ['0', '1'] }, { facets: {}, auctionType: 'Fixed_Price' }],
  [{ auction_type: 'Weekly' }, { Allow_Offers: ['0', '1'] }, { auctionType: 'Weekly' }],
  [{ search: 'a', Local_Search: '' }, {}, { keyword: '' }],
  [{ search: '  ' }, {}, { keyword: '' }],
  [
    {},
    { show_only: ['Sold Items'], MinPrice: ['9.5'] },
    { showOnly: 'Sold', priceRange: { min: 9.5 } },
  ],
])('the route %j with %j chosen asks for %j', (params, changed, query) => {
  expect(getListingQuery(choose(params, changed), auctions)).toMatchObject(query);
});

// An auction kind is written as auction_type in place of its ids until other auctions are chosen.
// Values are encoded while the sold-only state is unchanged; turning it on leaves plain lists,
// hence ['Sold Items'] in the fourth row.
test.each<[string, BuyRouteParams, SelectedFacets, BuyRouteParams]>([
  ['filters', {}, { Sport: ['Golf', 'Soccer'] }, { Sport: 'Golf%2BSoccer' }],
  [
    'an auction that is over in place of those of a kind',
    { auction_type: 'Weekly' },
    { Auctions: ['over'] },
    { Auctions: 'over' },
  ],
  ['a sort', { sort: 'Featured' }, { sort: ['Most_Bids'] }, { sort: 'Most_Bids' }],
  [
    'sold items, and a sort',
    { auction_type: 'Weekly' },
    { show_only: ['Sold Items'], sort: ['Highest_Bids'] },
    { auction_type: 'Weekly', show_only: ['Sold Items'], sort: 'Highest_Bids' },
  ],
  [
    'a text and a path kept',
    { search: 'rookie', categoryType: 'sc', categoryName: 'Golf', page: 4 },
    {},
    { search: 'rookie', Sub_Category: 'Golf' },
  ],
])(
  '"Show Results" writes %s into the route, and keeps the order',
  (_, params, changed, written) => {
    const choice = choose(params, changed);
    const route = getRouteOfChoice(choice);
    expect(route).toEqual({ number_of_lots: 24, page: '1', ...written });
    // Reading the written route again has to give the same sort: for the lone 'over' both sides
    // are Featured, with no sort in the route.
    expect(getChosenSort(choose(route), auctions)).toBe(getChosenSort(choice, auctions));
  },
);

test('a sort that was dismissed returns to the default', () => {
  const choice = choose({ sort: 'Most_Bids' });
  // The route still says Most_Bids; a selection without a sort means it was taken out, so
  // withChosenSort drops it.
  const dismissed = { ...choice, selection: {} };
  expect(getChosenSort(dismissed, auctions)).toBe('Ending_Soonest');
  expect(getRouteOfPage(dismissed, choice.selection, 2)).toEqual({ number_of_lots: 24, page: 2 });
  expect(getRouteWithSort(choice, '')).toEqual({ number_of_lots: 24, page: '1' });
});

test('without filters the page size, the sort and the marketplace stay', () => {
  const params = {
    auction_type: 'Fixed_Price',
    Sport: 'Golf',
    search: 'rookie',
    sort: 'Most_Bids',
  };
  // Most_Bids isn't the marketplace's usual Recently_Created, so it stays; further down,
  // Ending_Soonest is what auctions use anyway and goes.
  const kept = { auction_type: 'Fixed_Price', number_of_lots: 24, sort: 'Most_Bids', page: '1' };
  expect(getRouteWithoutFacets(choose(params))).toEqual(kept);
  expect(getRouteWithoutText(choose(params))).toEqual({ ...kept, Sport: ['Golf'] });
  const searched = choose({ search: 'rookie', sort: 'Ending_Soonest' });
  expect(getRouteWithoutFacets(searched)).toEqual({ number_of_lots: 24, page: '1' });
});

test('the other mode takes over what it knows', () => {
  const auction = choose({ Auctions: 'live', Sport: 'Golf' });
  // Auction ids don't carry over to the marketplace, nor offers to the auctions, so each direction
  // drops one facet, and the sort is set anew for the other mode.
  expect(getRouteOfOtherMode(auction)).toEqual({
    Sport: ['Golf'],
    auction_type: 'Fixed_Price',
    number_of_lots: 24,
    sort: 'Highest_Bids',
    page: '1',
  });
  const marketplace = choose({ Allow_Offers: '1', Sport: 'Golf' });
  expect(getRouteOfOtherMode(marketplace)).toEqual({
    Sport: ['Golf'],
    number_of_lots: 24,
    sort: 'Ending_Soonest',
    page: '1',
  });
});

test('another page keeps the route, or takes along what was chosen since', () => {
  const params = { categoryType: 'sc', categoryName: 'Golf' };
  // An unchanged selection returns the path parameters as they are. Once something differs, the
  // path is spelled out as facets, so Sub_Category replaces categoryType and categoryName.
  const routeSelection = getShopSearchParameters(params, auctions).facets;
  const pageOf = (choice: ListingChoice) => getRouteOfPage(choice, routeSelection, 2);
  expect(pageOf(choose(params))).toEqual({ ...params, page: 2 });
  expect(pageOf(choose(params, { Set: ['A B'], sort: ['Most_Bids'] }))).toEqual({
    Sub_Category: 'Golf',
    Set: 'A%20B',
    sort: 'Most_Bids',
    number_of_lots: 24,
    page: 2,
  });
});

test('a sort that was picked goes along with another page size and another text', () => {
  // The picked Most_Bids wins over the Featured still in the route.
  const choice = choose({ sort: 'Featured' }, { sort: ['Most_Bids'] });
  expect(getRouteWithSize(choice, 96)).toMatchObject({ sort: 'Most_Bids', number_of_lots: 96 });
  expect(getRouteWithText(choice, 'golf')).toMatchObject({ sort: 'Most_Bids' });
});
