/*
 * Covers how selected facets turn into chip texts, how dismissing a text finds the values behind
 * it, and how chips are flattened into one row.
 */
import { formatBadges, getBadges, handleFacetClose } from './facetChips';

const auctions = [{ id: 'A1', title: 'Weekly Auction' }];
/**
 * 'Sport' stands under two facets, so dismissing that one text has to yield two changes.
 */
const selection = {
  Auctions: ['A1'],
  Category: ['Sport'],
  Allow_Offers: ['1'],
  Tags: ['Sport'],
  sort: ['Highest_Bids'],
};

test('chips name auctions and sorts by their title', () => {
  const others = [['Sport'], ['1'], ['Sport'], ['Highest Price']];
  expect(getBadges(selection, auctions)).toEqual([['Weekly Auction'], ...others]);
  // Without auctions to look up, the id itself is the text.
  expect(getBadges(selection)).toEqual([['A1'], ...others]);
});

test.each([
  ['Weekly Auction', [{ type: 'Auctions', facet: 'A1', insert: false }]],
  ['Highest Price', [{ type: 'sort', facet: 'Highest_Bids', insert: false }]],
  ['1', [{ type: 'Allow_Offers', facet: '1', insert: false }]],
  [
    'Sport',
    [
      { type: 'Category', facet: 'Sport', insert: false },
      { type: 'Tags', facet: 'Sport', insert: false },
    ],
  ],
  ['Comics', []],
])('dismissing %s removes its value wherever it is selected', (text, changes) => {
  const onChange = jest.fn();
  handleFacetClose(text, onChange, selection, auctions);
  // Jest keeps one argument list per call: [[change]] is a call whose one argument is a list with
  // one change.
  expect(onChange.mock.calls).toEqual(changes.map((change) => [[change]]));
});

test('the chips of all facets stand in one row', () => {
  const chip = (key: string) => ({ title: key, key, urlData: [] });
  expect(formatBadges({ Sport: [chip('a'), chip('b')], Team: [], Tags: [chip('c')] })).toEqual([
    chip('a'),
    chip('b'),
    chip('c'),
  ]);
});
