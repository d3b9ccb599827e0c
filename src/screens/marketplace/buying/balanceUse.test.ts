/*
 * Checks the split of an offer between balance and card together with the card fee, by feeding the
 * result of the first function into the second.
 */
import { getBalanceUse, getPaymentFeeAmount } from './balanceUse';

// The fee starts above 10,000: exactly 10,000 by card costs nothing, while 30,000 less 5,000
// leaves 25,000 and costs 750.
test.each([
  ['nothing of the balance', false, 350, 20_000, ['NONE', 0, 600]],
  ['at the limit for fees', false, 0, 10_000, ['NONE', 0, 0]],
  ['a part of it', true, 5000, 30_000, ['PARTIAL', 5000, 750]],
  ['a part that leaves little', true, 5000, 15_000, ['PARTIAL', 5000, 0]],
  ['an empty balance', true, 0, 20_000, ['PARTIAL', 0, 0]],
  ['all that it takes', true, 30_000, 20_000, ['FULL', 20_000, 0]],
])('an offer that uses %s', (_, isWanted, balance, price, expected) => {
  const use = getBalanceUse(isWanted, balance, price);
  const fee = getPaymentFeeAmount(price, use);
  expect([use.payWithBalance, use.payWithBalanceAmount, fee]).toEqual(expected);
});
