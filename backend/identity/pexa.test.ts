/*
 * Plays the app's part in a Pexa sign-in: it submits the hosted page's form, takes the code from
 * the redirect, trades it for tokens and asks the user pool whom they belong to. `pexaSignIn`
 * chains these steps, and the tests use it to see how linking, unlinking and creating an account
 * change where the same Pexa id arrives.
 */
import assert from 'node:assert/strict';
import { createHash } from 'node:crypto';
import { after, before, beforeEach, test } from 'node:test';
import { type Fields, fieldsOf, textOf } from '../core/fields';
import { openForTests, type TestHouse } from './openForTests';

let house: TestHouse;
before(async () => {
  house = await openForTests();
});
// Tests here link and add accounts, so each one starts from a reset house.
beforeEach(() => house.reset());
after(() => house.http.close());

const verifier = 'a-verifier-that-only-the-app-knows-0123456789';
/**
 * A valid request, which the tests alter one value at a time. The challenge is the SHA-256 of
 * `verifier` in base64url; the verifier itself is first sent in `exchange`, which proves that both
 * requests come from the same app.
 */
const request = {
  client_id: 'localvelmorappclient000000',
  redirect_uri: 'velmor-app:///signInPexaRedirect',
  response_type: 'code',
  state: 'the-state-of-the-app',
  code_challenge: createHash('sha256').update(verifier).digest('base64url'),
  code_challenge_method: 'S256',
  identity_provider: 'pexa',
};

function submit(url: string, values: Record<string, string>) {
  return house.send({
    method: 'POST',
    url,
    headers: { 'content-type': 'application/x-www-form-urlencoded' },
    payload: new URLSearchParams(values).toString(),
  });
}

/**
 * Posts the choice of a person as the hosted page would. The redirect isn't followed, since its
 * target is an app address; state and code are read from the `location` header. A missing code
 * becomes an empty string and shows up only at the exchange.
 */
async function codeFor(pexaId: string): Promise<string> {
  const { headers } = await submit('/oauth2/authorize', { ...request, pexa_id: pexaId });
  const returned = new URL(String(headers.location));
  assert.equal(returned.searchParams.get('state'), request.state);
  return returned.searchParams.get('code') ?? '';
}

/**
 * `changes` is spread last, so a test can spoil a single value of an otherwise valid exchange.
 */
function exchange(code: string, changes: Record<string, string> = {}) {
  const { client_id, redirect_uri } = request;
  const grant_type = 'authorization_code';
  const values = { grant_type, client_id, redirect_uri, code, code_verifier: verifier };
  return submit('/oauth2/token', { ...values, ...changes });
}

async function pexaSignIn(pexaId: string): Promise<{ id: string; user: Fields }> {
  const { body } = await exchange(await codeFor(pexaId));
  const user = await house.userPool('GetUser', { AccessToken: textOf(body, 'access_token') });
  return { id: textOf(body, 'id_token'), user };
}

test('the hosted page lets only known apps and addresses through, with state and PKCE', async () => {
  const open = (changes: Record<string, string>) =>
    house.get(`/oauth2/authorize?${new URLSearchParams({ ...request, ...changes })}`);

  assert.match((await open({})).text, /Continue as Umar Novak/);
  // In turn: a foreign host, the app's scheme with a host added, a local address with another
  // path, and a host that merely begins with "localhost". None may receive a redirect, not even
  // one that reports the error.
  for (const redirect_uri of [
    'https://elsewhere.example/signInPexaRedirect',
    'velmor-app://elsewhere/signInPexaRedirect',
    'http://localhost:8081/elsewhere',
    'http://localhost.elsewhere.example/signInPexaRedirect',
  ]) {
    const { status, headers } = await open({ redirect_uri });
    assert.deepEqual([status, headers.location], [400, undefined], redirect_uri);
  }
  assert.equal((await open({ client_id: 'another' })).status, 400);
  // Here the address is a known one, so the error goes back to the app by redirect. An empty value
  // counts as missing.
  for (const missing of ['state', 'code_challenge']) {
    const { headers } = await open({ [missing]: '' });
    assert.match(String(headers.location), /^velmor-app:\/\/\/signInPexaRedirect\?error=invalid/);
  }
  // The state is the caller's text, so it must not reach the page as markup.
  assert.equal((await open({ state: '"><script>' })).text.includes('"><script>'), false);
});

test('a code is good once, for the app that asked for it', async () => {
  const refused = async (code: string, changes?: Record<string, string>) =>
    (await exchange(code, changes)).body.error;
  // Each refusal below gets a fresh code, so that it can't be caused by an earlier use.
  assert.equal(await refused(await codeFor('1001'), { code_verifier: 'guess' }), 'invalid_grant');
  assert.equal(
    await refused(await codeFor('1001'), { redirect_uri: 'http://localhost/signInPexaRedirect' }),
    'invalid_grant',
  );
  const code = await codeFor('1001');
  assert.equal(await refused(code), undefined);
  assert.equal(await refused(code), 'invalid_grant');
});

test('a Pexa account is linked by an e-mailed code, and unlinked again', async () => {
  const email = 'pexa-unlinked@velmor.test';
  // An account with the same e-mail address exists, but a matching address alone doesn't link the
  // two.
  assert.equal((await pexaSignIn('1002')).user.Username, 'pexa_1002');

  const start = () =>
    house.userPool('InitiateAuth', {
      AuthFlow: 'CUSTOM_AUTH',
      AuthParameters: { USERNAME: email },
    });
  const answer = (challenge: Fields, ANSWER: string, userId = '1002') =>
    house.userPool('RespondToAuthChallenge', {
      ChallengeName: 'CUSTOM_CHALLENGE',
      Session: challenge.Session,
      ChallengeResponses: { USERNAME: email, ANSWER },
      ClientMetadata: { FLOW_TYPE: 'LINK_USER', USER_ID: userId, PROVIDER: 'pexa' },
    });

  // 1001 is the id that the ready-made linked account already carries, so it can't be linked to
  // this address.
  assert.match(textOf(await answer(await start(), '0', '1001'), 'message'), /ACCOUNT_LINK_ERROR/);
  // Two rounds are opened and only the second is current. The newest code must fail with the first
  // round's session, and that failure must not spoil the second.
  const stale = await answer(await start(), '0');
  const asked = await answer(await start(), '0');
  assert.equal((await answer(stale, house.lastCode())).__type, 'NotAuthorizedException');
  // A wrong code brings another challenge instead of ending the round. The next answer uses the
  // session of that new challenge, and the code already sent still works.
  const askedAgain = await answer(asked, 'wrong');
  assert.equal(askedAgain.ChallengeName, 'CUSTOM_CHALLENGE');
  const done = await answer(askedAgain, house.lastCode());
  const token = textOf(fieldsOf(done.AuthenticationResult), 'IdToken');
  assert.equal((await house.get('/whoami', token)).body.email, email);

  // The same Pexa id now arrives at the Velmor account, and after the unlinking at its own user
  // again.
  assert.equal((await pexaSignIn('1002')).user.Username, email);
  await house.post('/api/federated-users/unlink', { provider_name: 'pexa' }, token);
  assert.equal((await pexaSignIn('1002')).user.Username, 'pexa_1002');
});

test('a Pexa user without an account gets one, once', async () => {
  // The token belongs to the `pexa_1003` user and serves both calls. The second is refused because
  // the first has made an account with that e-mail address.
  const { id } = await pexaSignIn('1003');
  const create = () =>
    house.post('/api/federated-users/', { providerName: 'pexa', phoneNumber: '+12175550199' }, id);
  assert.equal((await create()).status, 200);
  assert.equal((await create()).status, 400);
  const { status } = await house.post('/api/user/status', { email: 'pexa-new@velmor.test' });
  assert.equal(status, 200);
});
