/*
 * Runs the Amplify auth library against the identity service over a real HTTP port, so that both
 * ends of the protocol are checked together. The library keeps its configuration and signed-in
 * session in module-wide state, so `before` configures it once and the steps within a test build
 * on each other. Most steps go through the library; where a test needs the service's own view, it
 * goes through the helpers of the test house instead.
 */
import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import { Amplify } from 'aws-amplify';
import {
  confirmResetPassword,
  confirmSignUp,
  fetchAuthSession,
  fetchUserAttributes,
  getCurrentUser,
  resetPassword,
  signIn,
  signOut,
  signUp,
  updatePassword,
  updateUserAttributes,
} from 'aws-amplify/auth';
import settings from '../../settings/localHouse.json';
import { openForTests, type TestHouse } from './openForTests';
import { READY_MADE_PASSWORD } from './people/readyMade';

// The library that the app signs in with, against the real addresses.
let house: TestHouse;

before(async () => {
  house = await openForTests();
  // Port 0 lets the system choose a free one. The endpoints below are built from the origin that
  // `listen` resolves to, so the library can't be configured before this.
  const origin = await house.http.listen({ port: 0, host: '127.0.0.1' });
  const { userPoolId, clientId, identityPoolId } = settings.identity;
  Amplify.configure({
    Auth: {
      Cognito: {
        userPoolId,
        userPoolClientId: clientId,
        identityPoolId,
        allowGuestAccess: true,
        userPoolEndpoint: `${origin}/identity/user-pool`,
        identityPoolEndpoint: `${origin}/identity/identity-pool`,
      },
    },
  });
});
after(() => house.http.close());

test('a person signs in, stays signed in, changes their record and signs out', async () => {
  // Nobody is signed in yet, so this asks for a guest session, which `allowGuestAccess` permits.
  // It passes if it doesn't throw.
  await fetchAuthSession();
  await assert.rejects(signIn({ username: 'buyer@velmor.test', password: 'wrong' }), {
    name: 'NotAuthorizedException',
  });
  const signedIn = await signIn({
    username: 'buyer@velmor.test',
    password: READY_MADE_PASSWORD,
  });
  assert.equal(signedIn.nextStep.signInStep, 'DONE');

  const { userId } = await getCurrentUser();
  const first = await fetchAuthSession();
  assert.equal(first.identityId, `us-east-2:${userId}`);
  assert.ok(house.house.identity?.knowsAccessKey(first.credentials?.accessKeyId ?? ''));
  assert.equal(first.tokens?.idToken?.payload.velmorVersion, '2');

  await updateUserAttributes({ userAttributes: { given_name: 'Dora' } });
  assert.equal((await fetchUserAttributes()).given_name, 'Dora');
  // The ID token in hand was issued before the change and still carries the old name. Only a
  // forced refresh fetches one with the new claim.
  const renewed = await fetchAuthSession({ forceRefresh: true });
  assert.equal(renewed.tokens?.idToken?.payload.given_name, 'Dora');

  await assert.rejects(updatePassword({ oldPassword: 'wrong', newPassword: 'Another-1234' }), {
    name: 'NotAuthorizedException',
  });
  await signOut();
  // `renewed` still holds the token after the library has forgotten it. Sending it straight to the
  // service shows that signing out ended the session there too.
  const accessToken = String(renewed.tokens?.accessToken);
  const afterwards = await house.userPool('GetUser', { AccessToken: accessToken });
  assert.equal(afterwards.__type, 'NotAuthorizedException');
});

test('a newcomer signs up, confirms with the code, and later resets the password', async () => {
  const username = 'newcomer@velmor.test';
  const password = 'First-Pass1';
  // Long enough, with lowercase letters and a digit, so the missing uppercase letter is the first
  // rule it breaks. The refusal must leave no account behind, or the next sign-up would fail.
  await assert.rejects(signUp({ username, password: 'tooweak1' }), {
    name: 'InvalidPasswordException',
  });
  await signUp({ username, password, options: { userAttributes: { given_name: 'Ann' } } });
  await assert.rejects(signUp({ username, password }), { name: 'UsernameExistsException' });

  const tooEarly = await signIn({ username, password });
  assert.equal(tooEarly.nextStep.signInStep, 'CONFIRM_SIGN_UP');
  await assert.rejects(confirmSignUp({ username, confirmationCode: 'nope' }), {
    name: 'CodeMismatchException',
  });
  await confirmSignUp({ username, confirmationCode: house.lastCode() });

  await resetPassword({ username });
  // The code is looked up at each call, but no new one is requested in between, so all three
  // resets send the same code. The refusal over a used password must leave it valid; the
  // successful reset uses it up, and the third attempt finds it expired.
  const reset = (newPassword: string) =>
    confirmResetPassword({ username, newPassword, confirmationCode: house.lastCode() });
  await assert.rejects(reset(password), { name: 'PasswordHistoryPolicyViolationException' });
  await reset('Second-Pass2');
  await assert.rejects(reset('Third-Pass3'), { name: 'ExpiredCodeException' });

  assert.equal((await house.signIn(username, password)).refusal, 'NotAuthorizedException');
  assert.ok((await house.signIn(username, 'Second-Pass2')).id);
});
