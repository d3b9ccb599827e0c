/*
 * Checks through a running house which tokens are accepted, how they end and come back, and how
 * often codes may be tried or sent. The three tests share one house and nothing resets it between
 * them, so a test that changes shared settings has to reset them itself, as the second one does.
 */
import assert from 'node:assert/strict';
import { generateKeyPairSync, sign } from 'node:crypto';
import { after, before, test } from 'node:test';
import { openForTests, type TestHouse } from './openForTests';

let house: TestHouse;
before(async () => {
  house = await openForTests();
});
after(() => house.http.close());

function encode(value: unknown): string {
  return Buffer.from(JSON.stringify(value)).toString('base64url');
}

test('only genuine tokens name a person', async () => {
  const { id, access } = await house.signIn('buyer@velmor.test');
  for (const token of [id, access]) {
    const { body } = await house.get('/whoami', token);
    assert.equal(body.email, 'buyer@velmor.test');
  }

  const [header = '', payload = '', signature = ''] = id.split('.');
  const claims = JSON.parse(Buffer.from(payload, 'base64url').toString());
  // The signature covers header and payload together, so claims with another subject can't go with
  // the old signature.
  const seller = encode({ ...claims, sub: '22222222-2222-4222-8222-222222222222' });
  const stranger = generateKeyPairSync('rsa', { modulusLength: 2048 }).privateKey;
  // A well-formed signature over unchanged content; only the key is not the house's own.
  const foreign = sign('RSA-SHA256', Buffer.from(`${header}.${payload}`), stranger);
  // The last entry ends in a dot, so its signature part is empty and readToken gives up before it
  // verifies anything.
  const forged = {
    nothing: undefined,
    'no token': 'nonsense',
    'another person under the same signature': `${header}.${seller}.${signature}`,
    'a foreign signature': `${header}.${payload}.${foreign.toString('base64url')}`,
    'no signature': `${encode({ alg: 'none' })}.${payload}.`,
  };
  for (const [what, token] of Object.entries(forged)) {
    assert.equal((await house.get('/whoami', token)).status, 401, what);
  }
});

test('a token runs out, is renewed, and can be refused everywhere', async () => {
  // With 0 seconds exp equals iat, and userOf refuses a token whose exp is not later than now, so
  // it is dead on issue.
  await house.post('/control/identity', { tokenSeconds: 0 });
  const { id, refresh } = await house.signIn('buyer@velmor.test');
  assert.equal((await house.get('/whoami', id)).status, 401);

  // The reset brings back the lifetime of an hour but keeps the session, so the earlier refresh
  // token still renews.
  house.reset();
  const renew = () => house.userPool('GetTokensFromRefreshToken', { RefreshToken: refresh });
  const { AuthenticationResult } = await renew();
  const renewed = (AuthenticationResult as { IdToken: string }).IdToken;
  assert.equal((await house.get('/whoami', renewed)).status, 200);

  await house.post('/control/identity/refuse', { email: 'buyer@velmor.test' });
  assert.equal((await house.get('/whoami', renewed)).status, 401);
  assert.equal((await renew()).__type, 'NotAuthorizedException');
  house.reset();
  // The very token that was refused works again, because the refusal is a state of the session and
  // the reset opens every session.
  assert.equal((await house.get('/whoami', renewed)).status, 200);
});

test('a code can neither be guessed nor asked for without end', async () => {
  const Username = 'unverified@velmor.test';
  const confirm = async (ConfirmationCode: string) =>
    (await house.userPool('ConfirmSignUp', { Username, ConfirmationCode })).__type;
  const resend = async () => (await house.userPool('ResendConfirmationCode', { Username })).__type;

  assert.equal(await confirm('123456'), 'ExpiredCodeException');
  await resend();
  for (let attempt = 0; attempt < 5; attempt += 1) {
    assert.equal(await confirm('wrong'), 'CodeMismatchException');
  }
  // After five wrong answers even the right code is turned down.
  assert.equal(await confirm(house.lastCode()), 'LimitExceededException');
  // The resend above was the first, and these nine make ten; the eleventh is refused.
  for (let sent = 1; sent < 10; sent += 1) assert.equal(await resend(), undefined);
  assert.equal(await resend(), 'LimitExceededException');
});
