/*
 * Checks which page an account path or a list title leads to. The titles are the English texts, as
 * the lookup goes by translated text.
 */
import {
  checkIfMyAccountRefreshScreen,
  checkIfScreenExists,
  checkIfSellingScreen,
  mapSellingTitleToScreen,
} from './accountScreens';

// A path that isn't open to the user falls back to the summary when signed in and to the sign-in
// page otherwise.
test.each([
  [true, '/account/orders', '/account/orders'],
  [true, '/account/seller/fixed-price', '/account/summary'],
  [true, undefined, '/account/summary'],
  [false, '/account/orders', '/signIn'],
])('signed in: %p, the path %p opens %s', (isSignedIn, path, opened) => {
  expect(checkIfScreenExists(isSignedIn, path)).toBe(opened);
});

// `Selling` is a selling title but no sub-list; unknown and empty titles also fall back to
// `seller`.
test.each([
  ['Active Selling', true, true, 'active'],
  ['Awaiting Payment', true, true, 'awaiting-payment'],
  ['Payment Received', true, true, 'payment-received'],
  ['Selling', false, true, 'seller'],
  ['Watching', false, false, 'seller'],
  ['', false, false, 'seller'],
])('the list titled %j', (title, isSubList, isSelling, screen) => {
  expect(checkIfMyAccountRefreshScreen(title)).toBe(isSubList);
  expect(checkIfSellingScreen(title)).toBe(isSelling);
  expect(mapSellingTitleToScreen(title)).toBe(screen);
});
