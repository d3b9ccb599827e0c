/*
 * Compares in both directions, since the result must not depend on order. Keys count even when
 * their values are undefined: { a: undefined } differs from { b: undefined }.
 */
import { deepEqual } from './objects';

test.each([
  [{ a: { b: [1, { c: null }] } }, { a: { b: [1, { c: null }] } }, true],
  [{ a: 1, b: 2 }, { b: 2, a: 1 }, true],
  [{ a: 1 }, { a: '1' }, false],
  [{ a: undefined }, { b: undefined }, false],
  [{ a: undefined }, { b: 1 }, false],
  [{ a: ['x', 'y'] }, { a: ['y', 'x'] }, false],
  [{ a: null }, { a: {} }, false],
  [{ a: 1 }, { a: 1, b: 1 }, false],
])('%j against %j', (first, second, expected) => {
  expect(deepEqual(first, second)).toBe(expected);
  expect(deepEqual(second, first)).toBe(expected);
});
