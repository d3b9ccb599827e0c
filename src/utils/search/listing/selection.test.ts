/*
 * Checks how facet changes alter a selection, how the result is encoded for a route, and how chips
 * describe it. The first tests feed insertions and removals through applyFacetChanges and
 * getEncodedFacets. The later ones pass selections to formatInsertedFacets and look at the titles,
 * keys and urlData of its chips.
 */
import type { Auction } from '../../../types/auction';
import type { FacetChange, SelectedFacets } from '../../../types/search';
import { formatInsertedFacets } from './chips';
import { applyFacetChanges, getEncodedFacets } from './selection';

const insert = (type: string, facet: string): FacetChange => ({ type, facet, insert: true });
const remove = (type: string, facet: string): FacetChange => ({ type, facet, insert: false });

// Sorts and bounds hold one value, so inserting "Most_Bids" replaces "Featured", and removing
// MaxPrice with an empty facet still drops "90".
test.each<[SelectedFacets | undefined, FacetChange[], SelectedFacets]>([
  [undefined, [insert('Sport', 'Golf')], { Sport: ['Golf'] }],
  [undefined, [remove('Sport', 'Golf')], {}],
  [{ Sport: ['Golf'] }, [insert('Sport', 'Soccer')], { Sport: ['Golf', 'Soccer'] }],
  [{ Sport: ['Golf', 'Soccer'] }, [remove('Sport', 'Golf')], { Sport: ['Soccer'] }],
  [{ Sport: ['Golf'], Set: ['A'] }, [remove('Sport', 'Golf')], { Set: ['A'] }],
  [{ sort: ['Featured'] }, [insert('sort', 'Most_Bids')], { sort: ['Most_Bids'] }],
  [
    { MinPrice: ['50'], MaxPrice: ['90'] },
    [insert('MinPrice', '60'), remove('MaxPrice', '')],
    { MinPrice: ['60'] },
  ],
])('%j with the changes %j becomes %j', (selection, changes, changed) => {
  expect(applyFacetChanges(changes, selection)).toEqual(changed);
});

test('in a route a new value comes first', () => {
  // The values are joined as "Comics+Art" before encoding, which turns the plus into %2B.
  expect(
    getEncodedFacets('Item_Type', 'Comics', true, { Item_Type: ['Art'] }).encodedFacet,
  ).toEqual({
    Item_Type: 'Comics%2BArt',
  });
  // The number 1 is turned into text first, otherwise it would not match the selected "1".
  expect(getEncodedFacets('Allow_Offers', 1, false, { Allow_Offers: ['1'] }).encodedFacet).toEqual(
    {},
  );
});

const titles = (selection: SelectedFacets) => {
  const auctions = [{ auctionId: 'a1', title: 'The Weekly Auction' }] as Auction[];
  return formatInsertedFacets(selection, auctions).map(({ title }) => title);
};

test('chips name what is selected, ranges as a whole', () => {
  expect(
    titles({ Auctions: ['a1', 'gone'], sort: ['Highest_Bids'], Allow_Offers: ['0', '1'] }),
  ).toEqual(['The Weekly Auction', '', 'Highest Price', 'Fixed Price', 'Allows Offers']);
  expect(titles({ MinPrice: ['99.50'], MaxPrice: ['500'], MaxYear: ['1987'] })).toEqual([
    '$99.50 to $500',
    'Min to 1987',
  ]);
  // A lone bound still yields both changes. Without an insert flag, applyFacetChanges takes them
  // as removals, so the empty MaxYear facet is harmless.
  expect(formatInsertedFacets({ MinYear: ['1988'] })[0]?.urlData).toEqual([
    { type: 'MinYear', facet: '1988', title: 'MinYear' },
    { type: 'MaxYear', facet: '', title: 'MaxYear' },
  ]);
});

test('a chip keeps its own key and removes its own value where another group has the same', () => {
  const chips = formatInsertedFacets({ Tags: ['Rookie'], Set: ['Rookie'] });
  // Both chips read "Rookie", so a key made from the value alone would collide.
  expect(new Set(chips.map(({ key }) => key)).size).toBe(2);
  expect(chips.map(({ urlData }) => urlData)).toEqual([
    [{ type: 'Tags', facet: 'Rookie' }],
    [{ type: 'Set', facet: 'Rookie' }],
  ]);
});
