/*
 * Drives one running house over HTTP through the less common standings of an account: unverified,
 * expired, not yet migrated, and in need of a step-up. The house opens once and is reset before
 * each test, so passwords, flags and grants of one test shouldn't reach the next. Codes are read
 * back through house.lastCode, which takes the place of a mailbox.
 */
import assert from 'node:assert/strict';
import { after, before, beforeEach, test } from 'node:test';
import { openForTests, type TestHouse } from './openForTests';

let house: TestHouse;
before(async () => {
  house = await openForTests();
});
beforeEach(() => house.reset());
after(() => house.http.close());

test('the status of an address sends each person to their page', async () => {
  const standings = [
    ['buyer', { forceChangePassword: false, emailVerified: true, velmorVersion: '2' }],
    ['unverified', { forceChangePassword: false, emailVerified: false, velmorVersion: '2' }],
    ['unverified-expired', { forceChangePassword: true, emailVerified: false, velmorVersion: '2' }],
    ['expired', { forceChangePassword: true, emailVerified: true, velmorVersion: '2' }],
    ['older', { forceChangePassword: false, emailVerified: true }],
  ] as const;
  // The name is passed as the assertion's message, so a failure says which of the five people got
  // the wrong standing.
  for (const [name, standing] of standings) {
    const { body } = await house.post('/api/user/status', { email: `${name}@velmor.test` });
    assert.deepEqual(body, standing, name);
  }
  const status = async (request: Record<string, unknown>) =>
    (await house.post('/api/user/status', request)).status;
  assert.equal(await status({ email: 'nobody@velmor.test' }), 404);
  assert.equal(await status({ email: 'pexa-new@velmor.test' }), 404);
  // The same address without the recaptcha field succeeds above, so it is the null that brings the
  // 400.
  assert.equal(await status({ email: 'buyer@velmor.test', recaptcha: null }), 400);
});

test('an older account sets its password only after its migration was prepared', async () => {
  const Username = 'older@velmor.test';
  const forgot = () => house.userPool('ForgotPassword', { Username });
  // The account has no version and isn't ready to migrate, so ForgotPassword refuses before it
  // sends a code.
  assert.equal((await forgot()).__type, 'NotAuthorizedException');

  await house.post('/api/user/prep-for-migration', { email: Username });
  await forgot();
  await house.userPool('ConfirmForgotPassword', {
    Username,
    ConfirmationCode: house.lastCode(),
    Password: 'Migrated-1',
  });
  const { body } = await house.post('/api/user/status', { email: Username });
  // ConfirmForgotPassword sets the version itself, so setting the password is what completes the
  // migration.
  assert.equal(body.velmorVersion, '2');
  assert.ok((await house.signIn(Username, 'Migrated-1')).id);
});

test('a profile changes only after a step-up with the e-mailed code', async () => {
  const { id, access } = await house.signIn('buyer@velmor.test');
  const save = () => house.post('/api/profile-attributes', { firstname: 'Dora' }, id);
  const verify = (verificationCode: string) =>
    house.post('/api/auth/step-up/verify', { verificationCode }, access);

  const saveOtherwise = () => house.post('/api/attributes', { birthdate: '1990-01-01' }, id);

  // Without a grant the first name is refused even while the flag is off, whereas the birth date
  // sent to the other path is refused only once the flag is on.
  assert.equal((await save()).status, 403);
  assert.equal((await saveOtherwise()).status, 200);
  house.flags['step-up-requirement'] = 'on';
  assert.equal((await saveOtherwise()).status, 403);
  // Initiate takes the access token only, so the id token gets a 401 and no code is sent.
  assert.equal((await house.post('/api/auth/step-up/initiate', {}, id)).status, 401);
  // With no code on its way, a guess is answered as expired and not as wrong.
  assert.deepEqual((await verify('123456')).body, { data: { error: 'EXPIRED_VERIFICATION_CODE' } });
  await house.post('/api/auth/step-up/initiate', {}, access);
  assert.deepEqual((await verify('wrong')).body, { data: { error: 'INVALID_VERIFICATION_CODE' } });
  assert.equal((await save()).status, 403);

  const granted = await verify(house.lastCode());
  // 900 seconds is the quarter of an hour that StepUp sets by default.
  assert.deepEqual(granted.body, { sessionTtl: 900 });
  assert.equal((await save()).status, 200);
  assert.equal((await house.get('/api/attributes', id)).body.firstname, 'Dora');
});
