/*
 * Checks the request bodies that the three mappers build from one search input. Bodies are
 * compared after a JSON round trip, which drops undefined fields. The full listing search and the
 * table of edge cases expect the hosted body to equal the plain one wrapped in "search".
 */
import {
  mapFacetsToAlgoliaMarketplaceSearchParams,
  mapFacetsToAlgoliaSearchParams,
  mapFacetsToSearchParams,
  type SearchInput,
} from './requestBodies';

/** A body as it travels: absent fields are gone. */
const sent = (body: object) => JSON.parse(JSON.stringify(body));

/**
 * The empty Sport list must vanish, and the selection keys sort, show_only and MinPrice must not
 * leak into a body: only queryType, showOnly and priceRange count.
 */
const input: SearchInput = {
  queryType: 'Ending_Soonest',
  keyword: 'rookie',
  size: 24,
  from: 0,
  showOnly: 'Sold Items',
  priceRange: { min: 10 },
  Auctions: ['A1'],
  Item_Type: ['Comics', 'Art'],
  Sport: [],
  sort: ['Ending_Soonest'],
  show_only: ['Sold Items'],
  MinPrice: ['10'],
};

test('a listing search carries its filters under the names of the services', () => {
  const body = {
    queryType: 'Ending_Soonest',
    keyword: 'rookie',
    auction_id: ['A1'],
    size: 24,
    from: 0,
    priceRange: { min: 10 },
    show_only: 'Sold',
    item_type: ['Comics', 'Art'],
  };
  expect(sent(mapFacetsToSearchParams(input))).toEqual(body);
  expect(sent(mapFacetsToAlgoliaSearchParams(input))).toEqual({ search: body });
  expect(sent(mapFacetsToAlgoliaMarketplaceSearchParams(input))).toEqual({
    search: { queryType: 'Ending_Soonest', keyword: 'rookie', size: 24, item_type: body.item_type },
  });
});

// An auction kind suppresses the ids, and selected Auctions outrank auctionId. Only the first
// Allow_Offers value decides, so "1", "0" gives true.
test.each<[SearchInput, object]>([
  [{ size: 0, keyword: '', id: '', showOnly: '' }, {}],
  [{ auctionType: 'Fixed_Price', Auctions: ['A1'] }, { auctionType: 'Fixed_Price' }],
  [{ auctionId: 'A2' }, { auction_id: 'A2' }],
  [{ auctionId: 'A2', Auctions: ['A1'] }, { auction_id: ['A1'] }],
  [{ Allow_Offers: ['1', '0'] }, { allowOffers: true }],
  [{ Allow_Offers: [1] }, { allowOffers: true }],
  [{ Allow_Offers: ['0'] }, { allowOffers: false }],
  [{ Allow_Offers: [] }, {}],
])('%j is sent as %j', (search, body) => {
  expect(sent(mapFacetsToSearchParams(search))).toEqual(body);
  expect(sent(mapFacetsToAlgoliaSearchParams(search))).toEqual({ search: body });
});
