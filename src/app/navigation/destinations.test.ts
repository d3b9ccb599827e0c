/*
 * Checks how links become destinations in the app, how screens and their parameters become
 * addresses, and how secrets are masked for the log. The first table goes through findDestination
 * and the second through makePath, while a further test sends one set of parameters through both.
 */
import { env } from '../../config/env';
import { findDestination } from './destinations';
import { maskLink } from './links';
import { makePath } from './paths';

/**
 * The address comes from the config, so the rows follow whichever site is configured.
 */
const site = env.envURL;

// The constructor path shows why openers are looked up by own keys: a plain lookup would find the
// function inherited from Object.prototype. The row with the site's address followed by another
// domain shows that comparing the beginning of a url isn't enough.
test.each([
  ['velmor-app:///', { tab: 'Home', screen: 'home' }],
  [site, { tab: 'Home', screen: 'home' }],
  [`${site}/`, { tab: 'Home', screen: 'home' }],
  [
    'velmor-app:///buy/Category/Comics?sort=Highest_Bids&page=2#top',
    {
      tab: 'Buy',
      params: { categoryType: 'Category', categoryName: 'Comics', sort: 'Highest_Bids', page: '2' },
    },
  ],
  // The query wins over the path, a doubled key is a list, and a bad escape stays as it is.
  [
    `${site}/buy/a?categoryType=b&Team=x&Team=y+z&search=100%`,
    {
      params: { categoryType: 'b', categoryName: undefined, Team: ['x', 'y z'], search: '100%' },
    },
  ],
  [`${site}/buy?accessToken=a&idToken=b&sort=c`, { params: { sort: 'c' } }],
  [
    'velmor-app:///item/some-lot?queryId=1',
    { tab: 'Home', screen: 'item', params: { id: 'some-lot' } },
  ],
  [
    `${site}/fixed-price/item/some-card/?makeOfferCheckout=true`,
    { screen: 'fixedPriceItem', params: { id: 'some-card', makeOfferCheckout: 'true' } },
  ],
  ['velmor-app:///account/settings', { tab: 'Account', prefersBrowser: false }],
  ['velmor-app:///account/summary', { tab: 'Account', prefersBrowser: true }],
  [`${site}/checkout/42`, { tab: 'Account', screen: 'checkout', params: { orderId: '42' } }],
  ['velmor-app:///signInPexaRedirect?code=1', { kind: 'root', params: { code: '1' } }],
  ['velmor-app:///login-redirect/signin-pexa', { kind: 'pexaSignIn' }],
  ['velmor-app:///login-redirect/logout', { kind: 'nothing' }],
  // With two slashes the first word is the host.
  ['velmor-app://item/some-lot', { kind: 'unknown' }],
  ['velmor-app:///update-app', { kind: 'unknown' }],
  ['velmor-app:///constructor', { kind: 'unknown' }],
  ['velmor-app:///buy?constructor=a', { params: { constructor: 'a' } }],
  // Pages of other hosts aren't ours.
  ['https://elsewhere.test/buy', { kind: 'unknown' }],
  [`${site}.elsewhere.test/buy`, { kind: 'unknown' }],
  ['', { kind: 'unknown' }],
])('%s leads to %j', (url, expected) => {
  // A row lists only the fields it is about, and toMatchObject ignores the rest.
  const { params, ...rest } = expected as { params?: object };
  const destination = findDestination(url);
  expect(destination).toMatchObject(rest);
  // The parameters are compared as a whole, so an extra key such as accessToken fails the row,
  // which toMatchObject would let pass. Keys that are undefined make no difference.
  if (params) expect(destination).toHaveProperty('params', { ...params });
});

// An escape in a path segment stays as it is, but in the query its percent sign is escaped again:
// Sold%20Items becomes Sold%2520Items. The item's queryId and the nested object don't reach the
// address.
test.each([
  ['home', undefined, '/'],
  ['item', { id: 'some-lot', queryId: '1' }, '/item/some-lot'],
  ['buy', { search: 'a b&c', Team: ['x', 'y'] }, '/buy?search=a%20b%26c&Team=x&Team=y'],
  ['buy', { categoryType: 'Sport', categoryName: 'Base%20Ball' }, '/buy/Sport/Base%20Ball'],
  ['buy', { show_only: 'Sold%20Items' }, '/buy?show_only=Sold%2520Items'],
  ['account', { pageName: 'settings', nested: { not: 'text' } }, '/account/settings'],
  ['accountMenu', undefined, '/accountMenu'],
])('the address of %s with %j is %s', (screen, params, path) => {
  expect(makePath(screen, params)).toBe(path);
});

test('an address leads back to the parameters it was made from', () => {
  // An escaped slash must not split the path, a bare percent sign and a plus must survive the
  // query, and the empty sort must come back as an empty string instead of vanishing.
  const params = {
    categoryType: 'Sport',
    categoryName: 'Ice%2FHockey',
    search: '100% +1',
    sort: '',
  };
  expect(findDestination(makePath('buy', params))).toHaveProperty('params', params);
});

// The part after the # is masked like the query, while sort stays readable.
test('secrets of a link are masked for the log', () => {
  expect(maskLink('velmor-app:///x?code=a&state=b&sort=c&accessToken=d#id_token=e')).toBe(
    'velmor-app:///x?code=***&state=***&sort=c&accessToken=***#id_token=***',
  );
});
