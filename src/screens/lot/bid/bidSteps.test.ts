/*
 * Checks the quick bids, the lowest bid and the errors for typed amounts against the real
 * increments.
 */
import { getIncrementAmount } from '../../../utils/money/bidIncrements';
import { getCustomBidError, getMinimumBid, getQuickBids } from './bidSteps';

test.each([
  [100, false, [100, 110], 100],
  [150, true, [160, 170, 180], 160],
  [49, true, [51, 53], 51],
  [42.5, true, [45, 47], 45],
  [1_500_000, true, [1_600_000, 1_700_000], 1_600_000],
  [0, false, [], 0],
])(
  'on a base of %p, with bids: %p, quick bids are %j and the lowest bid is %p',
  (base, hasBids, amounts, minimum) => {
    // A row that expects no amounts still asks for two, so its empty list comes from the missing
    // price and not from a count of zero.
    const quickBids = getQuickBids(base, getIncrementAmount(base), hasBids, amounts.length || 2);
    expect(quickBids.map(({ amount }) => amount)).toEqual(amounts);
    expect(getMinimumBid(base, hasBids)).toBe(minimum);
  },
);

// The minimum is checked first: 155.5 is too low, 160.5 is merely not whole. 1.2.3 becomes NaN,
// which isn't below 160 but is no integer either.
test.each([
  ['', 160, 'Please bid at least $160'],
  ['155.5', 160, 'Please bid at least $160'],
  ['-200', 160, 'Please bid at least $160'],
  ['160.5', 160, 'Invalid bid, please try again'],
  ['1.2.3', 160, 'Invalid bid, please try again'],
  ['.', 0, 'Invalid bid, please try again'],
  ['160', 160, ''],
])('"%s" where at least %p is needed: "%s"', (amount, minimum, error) => {
  expect(getCustomBidError(amount, minimum)).toBe(error);
});
