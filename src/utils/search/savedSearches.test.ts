/*
 * Checks how a search's parameters become a line of text, how listing addresses are built and read
 * back, and when parameters hold only defaults. The address tests chain getListingAddress,
 * urlToObject and getSearchCriteria, since each step adds or removes one layer of encoding.
 */
import { checkStateToEncode } from './listing/routeValues';
import {
  extractSearchTerm,
  getListingAddress,
  getSearchCriteria,
  hexToEmoji,
  urlToObject,
  validateFacetObject,
} from './savedSearches';

// Amounts are formatted only when both bounds are set, so a lone MinPrice stays "100". "100%"
// can't be decoded and is kept as it stands.
test.each<[object | undefined, string | undefined]>([
  [undefined, undefined],
  [{ page: '1', sort: 'Featured' }, ''],
  [{ Category: 'Sport', search: 'red%20sox', Local_Search: 'bat' }, '"Red sox" • Sport • Bat'],
  [{ search: '', Item_Type: 'Single_Cards' }, '"Single Cards"'],
  [{ search: 'a', MinPrice: '100', MaxPrice: '500' }, '"A" • $100.00 to $500.00'],
  [{ search: 'a', MinPrice: '100', MinYear: '1950', MaxYear: '1960' }, '"A" • 100 • 1950 to 1960'],
  [
    { Category: '100%', Certification: 'PSACard', Item_Type: 'gameUsed' },
    '"100%" • PSA Card • Game Used',
  ],
])('%j is told as %s', (parameters, text) => {
  expect(getSearchCriteria(parameters as Record<string, string>)).toBe(text);
});

test('an address is taken apart', () => {
  expect(urlToObject('https://site/buy?search=red+sox&page=1&page=2')).toEqual({
    search: 'red sox',
    page: '2',
  });
  expect(extractSearchTerm('/buy')).toBeUndefined();
  const address = getListingAddress({ categoryType: 'c', Item_Type: 'Single%20Cards' });
  expect(address).toMatch(/\/buy\/c\?Item_Type=Single%2520Cards$/);
  // urlToObject undoes one encoding, leaving "Single%20Cards", and getSearchCriteria undoes the
  // other.
  expect(getSearchCriteria(urlToObject(address))).toBe('"Single Cards"');
  // The comma is protected as %2C before both encodings, so restoreValue has to bring it back at
  // the end.
  const withComma = getListingAddress(checkStateToEncode({ Item_Type: ['Art, Prints'] }));
  expect(getSearchCriteria(urlToObject(withComma))).toBe('"Art, Prints"');
});

const plain = { Auctions: 'a', number_of_lots: 24, page: '1', sort: '' };
// All four defaults must be present. An undefined search is ignored, but an empty one counts as a
// parameter.
test.each<[object | undefined, boolean]>([
  [undefined, false],
  [plain, true],
  [{ ...plain, search: undefined }, true],
  [{ ...plain, search: '' }, false],
  [{ ...plain, Category: 'Sport' }, false],
  [{ page: '1' }, false],
])('%j holds nothing but defaults: %s', (parameters, isPlain) => {
  expect(validateFacetObject(parameters as Record<string, string>)).toBe(isPlain);
});

test('icons are codes with or without a mark', () => {
  expect(['0x1F600', '#1F600', '1F600', undefined].map(hexToEmoji)).toEqual([
    '1F600',
    '1F600',
    '1F600',
    undefined,
  ]);
});
