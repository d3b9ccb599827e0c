/*
 * Tests how sessions begin and end, by password and through the hosted pages, with the identity
 * library, the browser opener and `fetch` replaced by mocks. One listener collects the announced
 * events for all tests, which compare them in order. Between tests only these events and `fetch`
 * are reset here.
 */
import { callIdentity } from '../identity';
import { openBrowser } from '../links';
import { onAuthEvent } from './events';
import { completeHostedSignIn, startHostedSignIn } from './hostedSignIn';
import { hasSession, signIn, signOut } from './session';
import { followSession, sessionEntries } from './sessionEntries';
import { configureIdentity } from './settings';

jest.mock('../links');
// Jest lifts this call above the imports, so the fake library has to be built inside it. Tests
// reach its mocks through `callIdentity`.
jest.mock('../identity', () => {
  const identity = {
    auth: {
      signIn: jest.fn(),
      decodeJWT: (token: string) => ({ payload: { username: 'ann' }, toString: () => token }),
    },
    cognito: {
      generateState: () => 'our-state',
      generateCodeVerifier: () => ({ value: 'v', method: 'S256', toCodeChallenge: () => 'c' }),
      cognitoCredentialsProvider: { clearCredentialsAndIdentityId: jest.fn() },
    },
    tokenOrchestrator: { setTokens: jest.fn() },
  };
  return {
    loadIdentity: async () => identity,
    getLoadedIdentity: () => undefined,
    callIdentity: async (call: (library: typeof identity) => unknown) => call(identity),
  };
});

/**
 * The last part must equal the `clientId` given to `configureIdentity`, as the library names its
 * entries by it.
 */
const library = 'CognitoIdentityServiceProvider.client';
const fetchMock = jest.fn();
const events: string[] = [];

beforeAll(() => {
  global.fetch = fetchMock;
  configureIdentity({
    region: 'r',
    userPoolId: 'r_pool',
    identityPoolId: 'r:pool',
    clientId: 'client',
    bucket: 'b',
    hostedPages: {
      authorizationEndpoint: 'https://in/a',
      tokenEndpoint: 'https://in/t',
      scopes: [],
    },
  });
  // `announce` calls its listeners at once and this one pushes before any wait, so even an
  // announcement that nobody awaits is recorded in order.
  onAuthEvent(async (event) => void events.push(event));
});

beforeEach(() => {
  events.length = 0;
  // Unless a test sets an answer, requests fail as they do offline.
  fetchMock.mockReset().mockRejectedValue(new TypeError('No network'));
});

/**
 * Stores a session without a sign-in: who was last signed in, and a refresh token under that name.
 */
async function holdSession() {
  await sessionEntries.setItem(`${library}.LastAuthUser`, 'ann@velmor.test');
  await sessionEntries.setItem(`${library}.ann@velmor.test.refreshToken`, 'refresh');
}

test.each([
  ['CONFIRM_SIGN_UP', 'UserNotConfirmedException'],
  ['RESET_PASSWORD', 'PasswordResetRequiredException'],
  ['CONFIRM_SIGN_IN_WITH_TOTP_CODE', 'UnsupportedSignInStepException'],
])('a sign-in that wants %s first is refused with %s', async (signInStep, code) => {
  // The library doesn't fail here but resolves with a further step, which `signIn` must turn into
  // a rejection.
  await callIdentity(async ({ auth }) => {
    jest.mocked(auth.signIn).mockResolvedValueOnce({ nextStep: { signInStep } } as never);
  });
  await expect(signIn({ username: 'ann', password: 'p' })).rejects.toMatchObject({ code });
  expect(events).toEqual([]);
});

test('a sign-in ends the session before it, and the work for that', async () => {
  await holdSession();
  // Taken while the first session is held, so it must turn false once ben signs in.
  const isCurrent = followSession();
  await callIdentity(async ({ auth }) => {
    jest.mocked(auth.signIn).mockResolvedValueOnce({ nextStep: { signInStep: 'DONE' } } as never);
  });
  await signIn({ username: 'ben', password: 'p' });
  // The old session's end comes first, so that what listeners forget is ann's and not ben's.
  expect(events).toEqual(['signOut', 'signIn']);
  expect(isCurrent()).toBe(false);
});

test('signing out works without a network, and tokens that arrive later are dropped', async () => {
  await holdSession();
  expect(await hasSession()).toBe(true);
  await signOut('https://in/logout');
  // Plays a late answer that writes its entry after the sign-out; nothing of it may stay.
  await sessionEntries.setItem(`${library}.LastAuthUser`, 'ann@velmor.test');
  expect(await sessionEntries.getAllKeys()).toEqual([]);
  expect(events).toEqual(['signOut']);
  // The mock records the request although it fails: the refresh token was sent along, and the
  // failure didn't stop the sign-out.
  expect(fetchMock.mock.calls[0]?.[1].body).toContain('"Token":"refresh"');
  // This session didn't come from the hosted pages, so their logout page stays closed.
  expect(openBrowser).not.toHaveBeenCalled();
});

test('only the hosted sign-in that this app began is completed, and only once', async () => {
  await startHostedSignIn('pexa', 'velmor-app:///back');
  const opened = new URL(jest.mocked(openBrowser).mock.lastCall?.[0] ?? '');
  expect(Object.fromEntries(opened.searchParams)).toMatchObject({
    state: 'our-state',
    code_challenge: 'c',
    redirect_uri: 'velmor-app:///back',
  });

  const foreign = completeHostedSignIn({ code: 'stolen', state: 'their-state' });
  // A wrong state is refused before the code is exchanged, and the pending entry stays for the
  // right answer below.
  await expect(foreign).rejects.toMatchObject({ code: 'InvalidStateException' });
  expect(fetchMock).not.toHaveBeenCalled();

  const tokens = { access_token: 'a', id_token: 'i', refresh_token: 'r' };
  fetchMock.mockResolvedValue({ ok: true, json: async () => tokens });
  const returned = { code: 'good', state: 'our-state' };
  // Both calls have the same state and share one promise, so the code is exchanged once.
  await Promise.all([completeHostedSignIn(returned), completeHostedSignIn(returned)]);
  expect(events).toEqual(['signIn']);
  expect(fetchMock).toHaveBeenCalledTimes(1);
  expect(fetchMock.mock.calls[0]?.[1].body).toContain('code_verifier=v');

  // The page is loaded again while the session lasts.
  await holdSession();
  // The state is the remembered one and a session is there, so this ends before it looks for the
  // pending entry, which is used up.
  await completeHostedSignIn(returned);
  expect(fetchMock).toHaveBeenCalledTimes(1);

  await signOut('https://in/logout');
  expect(openBrowser).toHaveBeenLastCalledWith('https://in/logout', { newWindow: false });
  // Without the session the same return no longer counts as done, and no pending entry is left to
  // match it.
  await expect(completeHostedSignIn(returned)).rejects.toThrow();
});
