/*
 * Runs `isMigrated` on claims that hold the marker directly, inside the JSON text, empty,
 * unparsable or not at all.
 */
import { isMigrated } from './useOktaMigrationLogout';

// `'null'` parses without an error, so that row needs the `?.` after the parse.
test.each([
  [{ velmorVersion: '2' }, true],
  [{ 'custom:internal': '{"velmorVersion":"2"}' }, true],
  [{ velmorVersion: '', 'custom:internal': '{"velmorVersion":""}' }, false],
  [{ 'custom:internal': 'null' }, false],
  [{ 'custom:internal': 'no JSON' }, false],
  [{}, false],
])('a session whose token says %j counts as migrated: %s', (claims, expected) => {
  expect(isMigrated(claims)).toBe(expected);
});
