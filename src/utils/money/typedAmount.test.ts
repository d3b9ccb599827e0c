/*
 * Checks both steps of reading an amount. In "1,250,5" three digits follow the first comma, so it
 * goes; the last stays as decimal point.
 */
import { readTypedAmount, toDecimal } from './typedAmount';

test.each([
  ['150', '150', '150'],
  ['150,', '150,', '150.'],
  ['150,50', '150,50', '150.50'],
  ['150.50', '150.50', '150.50'],
  ['$1,250', '1250', '1250'],
  ['1,250.50', '1250.50', '1250.50'],
  ['1,25,000', '125000', '125000'],
  ['1,250,5', '1250,5', '1250.5'],
])('%p stays %p in its field, and is %p', (text, typed, amount) => {
  expect(readTypedAmount(text)).toBe(typed);
  expect(toDecimal(typed)).toBe(amount);
});
