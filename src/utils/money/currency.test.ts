/*
 * Checks how amounts become dollar text, where a numeric string or infinity shows as zero instead
 * of being converted.
 */
import { CENTS, convertNumberToCurrency, convertNumberToDebitOrCredit } from './currency';

test.each([
  [1234, undefined, '$1,234'],
  [1_234_567.8, CENTS, '$1,234,567.80'],
  [-5, CENTS, '-$5.00'],
  [-0, CENTS, '$0.00'],
  ['1234', undefined, '$0'],
  [undefined, CENTS, '$0.00'],
  [Number.POSITIVE_INFINITY, undefined, '$0'],
])('%p with %j reads %s', (amount, digits, text) => {
  expect(convertNumberToCurrency(amount, digits)).toBe(text);
});

// The minus comes from the currency format itself; the function adds just the plus, and nothing to
// zero.
test.each([
  [5, '+$5.00'],
  [-5, '-$5.00'],
  [0, '$0.00'],
])('as debit or credit %p reads %s', (amount, text) => {
  expect(convertNumberToDebitOrCredit(amount, CENTS)).toBe(text);
});
