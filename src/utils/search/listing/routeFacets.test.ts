/*
 * Checks how a Buy route is read into a selection, that both written forms survive the way back,
 * and which mode a route belongs to. The reading cases go through getShopSearchParameters with a
 * fixed set of auctions, so the kind of auction in a route resolves to known ids.
 */
import type { Auction } from '../../../types/auction';
import type { BuyRouteParams } from '../../../types/routes';
import type { SelectedFacets } from '../../../types/search';
import { getShopSearchParameters } from './routeFacets';
import { getShopMode } from './routeKind';
import { checkStateToEncode, toPlainRouteLists } from './routeValues';

/**
 * 'over' has no end time, so it doesn't count as being in extended bidding and stays out of the
 * open Weekly auctions.
 */
const auctions = [
  ['live', 'Weekly', 'Active'],
  ['soon', 'Weekly', 'Preview'],
  ['over', 'Weekly', 'Completed'],
  ['icons', 'Elite', 'Active'],
].map(([auctionId, auctionType, status]) => ({ auctionId, auctionType, status })) as Auction[];

const read = (params: BuyRouteParams) => getShopSearchParameters(params, auctions).facets;

// An auction kind outranks ids in the route: Weekly gives ['live', 'soon'] although Auctions names
// 'icons', and show_only 'true' turns that into ['over']. A list entry can hold several values
// joined by %2B; it is split and repeats are dropped, so 'Sport' comes out once.
test.each<[BuyRouteParams, SelectedFacets]>([
  [{}, {}],
  [
    { categoryType: 'c', categoryName: 'Sports_Cards' },
    { Category: ['Sport'], Item_Type: ['Single Cards'] },
  ],
  [{ categoryType: 'c', categoryName: 'Rare_Stamps' }, { Category: ['Rare Stamps'] }],
  [{ categoryType: 'sc', categoryName: 'Basketball' }, { Sub_Category: ['Basketball'] }],
  [{ categoryType: 'it', categoryName: 'Video_Games' }, { Item_Type: ['Video Games'] }],
  [{ categoryType: 'c' }, { Category: ['c'] }],
  [{ categoryType: 'marketplace' }, {}],
  [{ categoryType: 'Vintage_Cards' }, { categoryType: ['Vintage Cards'] }],
  [
    { Category: 'Sport%2BNon-Sport', sort: 'Most_Bids' },
    { sort: ['Most_Bids'], Category: ['Sport', 'Non-Sport'] },
  ],
  [{ Category: ['Sport', 'Non-Sport%2BArt%2BSport'] }, { Category: ['Sport', 'Non-Sport', 'Art'] }],
  [{ show_only: 'Sold%20Items', Grade: '', sort: '' }, { show_only: ['Sold Items'] }],
  [{ Team: '100%' }, { Team: ['100%'] }],
  [{ search: 'rookie', page: 3, MinPrice: 50 }, { MinPrice: ['50'] }],
  [{ auction_type: 'Weekly', Auctions: 'icons' }, { Auctions: ['live', 'soon'] }],
  [{ auction_type: 'Weekly', categoryType: 'Elite_Auctions' }, { Auctions: ['icons'] }],
  [
    { auction_type: 'Weekly', show_only: 'true' },
    { show_only: ['true'], Auctions: ['over'] },
  ],
])('the route %j selects %j', (params, selection) => {
  expect(read(params)).toEqual(selection);
});

test('what is written into a route is read back, in both forms', () => {
  // The values contain characters that the encoding itself uses, such as + and %, and '%2C' looks
  // encoded already; it has to come back as those three characters, not as a comma.
  const selection = {
    Item_Type: ['Cases/Boxes/Packs', 'Art'],
    Player: ['Umber, Tobias Jr.', 'Juniper & Sons'],
    Grade: ['NM-MT+ 8.5', '100%', 'AB_C', '%2C'],
    sort: ['Most_Bids'],
    show_only: ['Sold Items'],
  };
  const encoded = checkStateToEncode(selection);
  expect(encoded).toMatchObject({
    Item_Type: 'Cases%2FBoxes%2FPacks%2BArt',
    sort: 'Most_Bids',
    show_only: 'Sold%20Items',
  });
  expect(read(encoded)).toEqual(selection);
  const plain = toPlainRouteLists(selection);
  expect(plain).toMatchObject({ Item_Type: selection.Item_Type, show_only: ['Sold Items'] });
  expect(read(plain)).toEqual(selection);
});

// Allow_Offers alone is enough for the marketplace, even with the answer '0'.
test.each<[BuyRouteParams, string]>([
  [{}, 'Auction'],
  [{ auction_type: 'Weekly' }, 'Auction'],
  [{ auction_type: 'Fixed_Price' }, 'Marketplace'],
  [{ categoryType: 'marketplace' }, 'Marketplace'],
  [{ Allow_Offers: '0' }, 'Marketplace'],
])('the route %j is for the mode %s', (params, mode) => {
  expect(getShopMode(params)).toBe(mode);
});
