/*
 * Covers the user's side of the API: the session user, profile updates, cards, addresses and
 * totals. What the tests share is the difference between a value that is missing, one that is
 * falsy and a load that failed. Several of them depend on the matcher: `toStrictEqual` and
 * `Object.entries` reveal undefined keys that `toEqual` would pass over.
 */
import { mapToUser } from '../mappers/user';
import {
  mapUserDataToShippingData,
  NormalizeGetStripeUserCards,
  NormalizeGetUserShippingAddress,
  toAddress,
} from './cards';
import { NormalizeUserBuyingTotalResponse, NormalizeUserSellingTotalResponse } from './totals';
import {
  NormalizeNewUpdateAWSUserData,
  NormalizeUpdateAWSUserData,
  NormalizeUserAttributes,
} from './user';

test('the session user has the fields that the service sent, and no others', () => {
  const user = mapToUser({
    sub: 'u1',
    email: '',
    firstname: 'Dana',
    lastName: 'Reed',
    smsConsent: false,
  });
  // Compared as entries, so a key with an undefined value would show up. False is a value that was
  // sent and must be kept.
  expect(Object.entries(user)).toEqual([
    ['id', 'u1'],
    ['email', ''],
    ['firstName', 'Dana'],
    ['smsConsent', false],
  ]);
});

test('profile updates carry only what has a value, under the names of their service', () => {
  const values = {
    given_name: 'Dana',
    phone_number: '+12025550123',
    email: 'd@x.org',
    birthdate: '',
  };
  expect(NormalizeUpdateAWSUserData(values)).toStrictEqual({
    email: 'd@x.org',
    given_name: 'Dana',
    phone_number: '+12025550123',
  });
  // The email is left out because SERVER_ATTRIBUTES has no entry for it, and `given_name` changes
  // its name to `firstname`.
  expect(NormalizeNewUpdateAWSUserData(values)).toStrictEqual({
    firstname: 'Dana',
    phoneNumber: '+12025550123',
  });
  // An empty profile gives an empty update, no profile gives none.
  expect(NormalizeNewUpdateAWSUserData({})).toEqual({});
  expect(NormalizeNewUpdateAWSUserData()).toBeUndefined();
});

// When `attributes` is there, it wins and the outer `sub` is ignored. A flat user needs both `sub`
// and `email`, and its other fields are dropped.
test.each([
  [{ attributes: { email: 'a' }, sub: 's' }, { attributes: { email: 'a' } }],
  [{ sub: 's', email: 'e', other: 1 }, { attributes: { sub: 's', email: 'e' } }],
  [{ sub: 's' }, undefined],
])('the identity user %j has %j', (identityUser, user) => {
  expect(NormalizeUserAttributes(identityUser)).toEqual({ success: user !== undefined, user });
});

test('having no cards is told from a load that failed', () => {
  // Both answers have the status 400, so the empty `body` is the only sign that the user simply
  // has no cards.
  expect(NormalizeGetStripeUserCards({ statusCode: 200, body: [] })).toEqual({
    statusCode: 400,
    body: [],
  });
  expect(NormalizeGetStripeUserCards({ statusCode: 500, body: [] })).toEqual({ statusCode: 400 });
});

test('what lacks an id or the card itself is no card', () => {
  const visa = { id: 'a', card: { brand: 'visa' } };
  const body = [visa, { id: 'b' }, { card: visa.card }];
  expect(NormalizeGetStripeUserCards({ statusCode: 200, body }).body).toEqual([visa]);
});

test('an address counts only when it is complete', () => {
  const address = { line1: '12 Oak St', city: 'Springfield', country: 'US', postal_code: '62701' };
  const withState = { statusCode: 200, body: { address: { ...address, state: 'IL' } } };
  // `toBe` asks for the very same object: a complete address is handed on, not copied.
  expect(NormalizeGetUserShippingAddress(withState)).toBe(withState);
  expect(NormalizeGetUserShippingAddress({ statusCode: 200, body: { address } })).toEqual({
    statusCode: 400,
  });
  // Having none is an answer. An empty reply is none.
  expect(toAddress(NormalizeGetUserShippingAddress({ statusCode: 200, body: {} })).ok).toBe(true);
  expect(toAddress(NormalizeGetUserShippingAddress({})).ok).toBe(false);

  const form = { addressLine1: '12 Oak St', city: 'Springfield', state: 'IL', country: 'US' };
  expect(mapUserDataToShippingData({ ...form, zipCode: '62701' })).toEqual({
    address: { ...address, state: 'IL', line2: '' },
  });
  // Without the zip code nothing is returned, rather than an address with a gap.
  expect(mapUserDataToShippingData(form)).toBeUndefined();
});

test('totals are numbers, and a reply that lacks one of four groups counts as none', () => {
  const group = { total: '120.5', total_with_premium: 'unknown' };
  const groups = { winning_current_bids: group, winning_max_bids: {}, losing_bids: {} };
  // An empty group is enough for the reply to be whole; its amounts are merely unknown.
  const whole = { statusCode: 200, buying_totals: { ...groups, completed_unpaid: {} } };
  expect(NormalizeUserBuyingTotalResponse(whole)).toMatchObject({
    statusCode: 200,
    buying_totals: { winning_current_bids: { total: 120.5, total_with_premium: undefined } },
  });
  expect(
    NormalizeUserBuyingTotalResponse({ statusCode: 200, buying_totals: groups }),
  ).toMatchObject({
    statusCode: 400,
    buying_totals: { winning_current_bids: { total: undefined } },
  });
  // Buying totals pass on the status of the reply, here without any groups, whereas selling totals
  // answer 200 for any record.
  expect(NormalizeUserBuyingTotalResponse({ statusCode: 207 }).statusCode).toBe(207);
  expect(NormalizeUserSellingTotalResponse({ statusCode: 500 }).statusCode).toBe(200);
});
