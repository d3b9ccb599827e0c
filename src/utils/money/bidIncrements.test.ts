/*
 * Checks that a bid takes the first row whose maxAmount it doesn't exceed: 49 still rises by 2,
 * 49.01 by 5.
 */
import { getIncrementAmount } from './bidIncrements';

test.each([
  [-5, 2],
  [0, 2],
  [49, 2],
  [49.01, 5],
  [99, 5],
  [100, 10],
  [2499, 100],
  [2500, 250],
  [1_499_999, 50_000],
  [1_499_999.5, 100_000],
  [9_000_000, 100_000],
  [Number.NaN, 100_000],
])('the next bid above %p is %p higher', (amount, increment) => {
  expect(getIncrementAmount(amount)).toBe(increment);
});
