/*
 * Pins the premium on both sides of the cut-off, and how missing or unreadable prices, percentages
 * and end dates are treated.
 */
import { calculateBuyersPremium, checkCutOffDate } from './buyersPremium';

const EARLIER = '2024-06-22T00:00:00Z';
/**
 * The comparison is strict: EARLIER is exactly the cut-off moment and keeps the former rule, one
 * second more changes it.
 */
const CURRENT = '2024-06-22T00:00:01Z';

test.each([
  [EARLIER, false],
  [CURRENT, true],
  ['2024-06-22T00:00:01', true],
  ['2024-06-21T23:00:00-05:00', true],
  [undefined, false],
  ['soon', false],
])('an auction that ends at %p follows the current rule: %p', (end, isCurrent) => {
  expect(checkCutOffDate(end)).toBe(isCurrent);
});

// Zero percent counts under the current rule, so 100 stays 100, but falls back to 20 under the
// earlier one. An unreadable end such as 'soon' also gets the earlier rule.
test.each([
  // A flat premium for small prices, whatever the percentage
  [0, undefined, undefined, 19],
  [86.35, undefined, CURRENT, 105.35],
  [80, 25, CURRENT, 99],
  ['100', undefined, undefined, 19],
  // The percentage from there on
  [86.36, undefined, undefined, 105.3592],
  [1000, null, CURRENT, 1220],
  [100, 25, CURRENT, 125],
  [100, '25', CURRENT, 125],
  [100, 0, CURRENT, 100],
  // The earlier rule has no flat premium
  [50, undefined, EARLIER, 60],
  [100, 15, EARLIER, 115],
  [100, 0, EARLIER, 120],
  [100, undefined, 'soon', 120],
])('a price of %p with %p percent, ended at %p, costs %p', (price, percent, end, total) => {
  expect(calculateBuyersPremium(price, percent, end)).toBeCloseTo(total, 8);
});
