/*
 * Checks which page submitSearch opens, and with which parameters, by recording the calls to a
 * mock push.
 */
import { submitSearch } from './submitSearch';

const MARKETPLACE = ['fixed_price_marketplace'];

/**
 * Drops the navigator from the parameters, as each case gets a fresh mock.
 */
type Submission = Parameters<typeof submitSearch> extends [unknown, ...infer Rest] ? Rest : never;

// A showOnly value outranks the usual sort, and the marketplace id counts only when it stands
// alone.
test.each<[Submission, unknown[]]>([
  [['', false, 'Sold%20Items', MARKETPLACE, true], ['buy']],
  [['  '], ['buy']],
  [
    ['1956-rookie', true, undefined, undefined, true],
    ['item', { id: '1956-rookie' }],
  ],
  [['bat'], ['buy', { search: 'bat', sort: 'Ending_Soonest' }]],
  [
    ['bat', false, 'Sold%20Items', undefined, true],
    ['buy', { search: 'bat', sort: 'Highest_Bids', show_only: 'Sold%20Items' }],
  ],
  [
    ['bat', false, undefined, MARKETPLACE, true],
    ['buy', { search: 'bat', sort: 'Recently_Created', auction_type: 'Fixed_Price' }],
  ],
  [
    ['bat', false, undefined, MARKETPLACE, false],
    ['fixedPrice', { search: 'bat', sort: 'Recently_Created' }],
  ],
  [
    ['bat', false, undefined, [...MARKETPLACE, 'A1'], true],
    ['buy', { search: 'bat', sort: 'Ending_Soonest' }],
  ],
])('%j opens %j', (submission, page) => {
  const push = jest.fn();
  submitSearch({ push }, ...submission);
  // Comparing the whole call list also proves that push ran exactly once.
  expect(push.mock.calls).toEqual([page]);
});
