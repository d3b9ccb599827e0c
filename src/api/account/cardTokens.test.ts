/*
 * Runs the three card-token functions against the same four answers of a payment client: a token,
 * an error with a message, an empty reply and a rejection. A second test covers the error messages
 * of an identity update that is refused.
 */
import { checkForCVCVerification, generateCardToken, generateCVCToken } from './cardTokens';
import { configureIdentityProfile, updateAWSUSerAttributes } from './identityProfile';

/**
 * A function, so that each call makes its own rejected promise and none is left unhandled before a
 * test uses it.
 */
const rejection = () => Promise.reject(new Error('offline'));

// Each row holds the client's answer, then the results expected for the card, the CVC and the
// check. In the last row only the card's message carries the reason, "offline".
test.each([
  [async () => ({ token: 't' }), { token: 't' }, { token: 't' }, { success: true }],
  [
    async () => ({ error: { message: 'Expired' } }),
    { token: null, errorMessage: 'Expired' },
    { token: null, errorMessage: 'Expired' },
    { success: false, errorMessage: 'Expired' },
  ],
  [
    async () => ({}),
    { token: null, errorMessage: 'Card token error, please try again' },
    { token: null, errorMessage: 'CVC token error, please try again' },
    { success: false, errorMessage: 'Something went wrong. Try again' },
  ],
  [
    rejection,
    { token: null, errorMessage: 'Card token error, please try again offline' },
    { token: null, errorMessage: 'CVC token error, please try again' },
    { success: false, errorMessage: 'Error with CVC, Try again' },
  ],
])('card tokens, case %#', async (createToken, card, cvc, check) => {
  expect(await generateCardToken({}, { createToken })).toEqual(card);
  expect(await generateCVCToken({}, { createToken })).toEqual(cvc);
  expect(await checkForCVCVerification({}, { createToken })).toEqual(check);
});

test('an update that the identity service refuses says why, or at least that it failed', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const updateUserAttributes = jest.fn(rejection);
  configureIdentityProfile({
    currentAuthenticatedUser: rejection,
    changePassword: rejection,
    updateUserAttributes,
  });
  expect(await updateAWSUSerAttributes({})).toEqual({ success: false, errorMessage: 'offline' });
  // Rejects once with an object that has no message, which leads to the general text instead of
  // "offline".
  updateUserAttributes.mockRejectedValueOnce({});
  expect(await updateAWSUSerAttributes({})).toEqual({
    success: false,
    errorMessage: 'There was an error, please try again',
  });
});
