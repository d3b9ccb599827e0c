/*
 * Checks the form helpers that judge, clean or submit typed text.
 */
import {
  checkForEmptyString,
  formatDOB,
  handleFormKeyDown,
  isJSON,
  isValidAmericaZip,
  onlyAllowNumberInput,
  trimFormValues,
  validateDOB,
} from './validation';

// Parsing is strict, so 30 February is refused instead of rolling into March. Formatting returns
// the same text in each row: a valid date is already in the mask, anything else stays as typed.
test.each([
  ['07/04/1990', true],
  ['02/29/2000', true],
  ['7/4/1990', false],
  ['02/30/2020', false],
  ['07/04/90', false],
  ['07-04-1990', false],
  ['07/04/1990 ', false],
  ['', false],
])('%j is a date of birth: %p', (text, isValid) => {
  expect(validateDOB(text)).toBe(isValid);
  expect(formatDOB(text)).toBe(text);
});

// Without the m flag, $ matches only at the very end, so a trailing line break fails.
test.each([
  ['12345', true],
  ['12345-6789', true],
  ['1234', false],
  ['12345-678', false],
  ['12345\n', false],
])('%j is a ZIP code: %p', (text, isValid) => {
  expect(isValidAmericaZip(text)).toBe(isValid);
});

// 0 and null do parse but are falsy; plain words make the parser throw, which also counts as
// false.
test.each([
  ['{}', true],
  ['"a"', true],
  ['0', false],
  ['null', false],
  ['plain words', false],
])('%j is JSON that says something: %p', (text, isValid) => {
  expect(isJSON(text)).toBe(isValid);
});

test('typed text is cleaned', () => {
  expect(onlyAllowNumberInput('$1,234.50')).toBe('1234.50');
  expect(trimFormValues({ city: ' New York ', state: 'NY' })).toEqual({
    city: 'New York',
    state: 'NY',
  });
  expect(['   ', '', ' a ', 0, undefined].map(checkForEmptyString)).toEqual([
    true,
    true,
    false,
    false,
    false,
  ]);
});

test('only Enter submits a form, on the phone and in the browser', () => {
  const submit = jest.fn();
  handleFormKeyDown({ nativeEvent: { key: 'a' } }, submit);
  expect(submit).not.toHaveBeenCalled();
  handleFormKeyDown({ nativeEvent: { key: 'Enter' } }, submit);
  handleFormKeyDown({ key: 'Enter' }, submit);
  expect(submit).toHaveBeenCalledTimes(2);
});
