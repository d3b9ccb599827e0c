/*
 * Checks what keeps a user from bidding and when an address is complete. Each case changes a
 * complete profile or address, so the result can be put down to that change.
 */
import { checkIfUserCanBidOnLot, checkIfUserHasShipping } from './eligibility';

const user = { firstName: 'Dana', lastName: 'Reed', phoneNumber: '+12125550100' };
const MAY_BID = {
  profileIncomplete: false,
  isNotLoggedIn: false,
  hasNoPaymentInfo: false,
  hasNoShipping: false,
};

// The placeholder names count only in their own field: swapped, they pass. The placeholder number
// counts only in its exact form, so one with a space passes.
test.each([
  [{}, false],
  [{ firstName: 'FirstName' }, true],
  [{ lastName: 'LastName' }, true],
  [{ firstName: 'LastName', lastName: 'FirstName' }, false],
  [{ lastName: 'undefined' }, true],
  [{ lastName: '' }, true],
  [{ phoneNumber: undefined }, true],
  [{ phoneNumber: '+15551234567' }, true],
  [{ phoneNumber: '+1 5551234567' }, false],
])('a profile with %j is incomplete: %p', (change, profileIncomplete) => {
  expect(checkIfUserCanBidOnLot(true, { ...user, ...change }, true, true)).toEqual({
    ...MAY_BID,
    profileIncomplete,
  });
});

test('each missing thing is told by itself', () => {
  expect(checkIfUserCanBidOnLot(true, user, false, true)).toEqual({
    ...MAY_BID,
    hasNoShipping: true,
  });
  // The flags don't hide each other: without a user all four are set at once, the incomplete
  // profile included.
  expect(checkIfUserCanBidOnLot(false, null, false, false)).toEqual({
    profileIncomplete: true,
    isNotLoggedIn: true,
    hasNoPaymentInfo: true,
    hasNoShipping: true,
  });
});

test('an address needs everything but a second line', () => {
  const address = {
    line1: '1 Elm',
    city: 'Erie',
    state: 'PA',
    country: 'US',
    postal_code: '16501',
  };
  expect(checkIfUserHasShipping(address)).toBe(true);
  // One field is emptied at a time, so each is shown to be required by itself.
  for (const field of Object.keys(address)) {
    expect(checkIfUserHasShipping({ ...address, [field]: '' })).toBe(false);
  }
  expect(checkIfUserHasShipping(undefined)).toBe(false);
});
