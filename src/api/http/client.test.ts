/*
 * Drives the shared client against a local service and checks what goes out and what comes back:
 * which token a request carries, when it is renewed, when the user is signed out, and how nulls
 * are taken out of replies. Tokens come from an in-memory secureStorage that store fills, and the
 * identity service is a set of mocks given to configureApiClient. The storage outlives a single
 * test, so a test that depends on certain tokens has to call store first.
 */
import { env } from '../../config/env';
import { closeSession, openSession } from '../../platform/identity/sessionEntries';
import { secureStorage } from '../../platform/secureStorage';
import { answerJson, answerText, startService } from '../testing/service';
import { apiClient, configureApiClient } from './client';
import { wasRefused } from './failures';

jest.mock('axios', () => jest.requireActual('../../../node_modules/axios/dist/node/axios.cjs'));
jest.mock('../../platform/secureStorage', () => {
  // The map is made inside the factory, because Jest hoists jest.mock above the file's own
  // variables.
  const entries = new Map<string, string>();
  return {
    secureStorage: {
      getItem: async (key: string) => entries.get(key) ?? null,
      setItem: async (key: string, value: string) => void entries.set(key, value),
      removeItem: async (key: string) => void entries.delete(key),
    },
  };
});

/**
 * In seconds, like the stored expiry times, while Date.now gives milliseconds.
 */
const NOW = 1_700_000_000;
const services = {
  refreshIdToken: jest.fn(async () => 'fresh.id.token' as string | undefined),
  signOut: jest.fn(async () => undefined),
  trackError: jest.fn(),
};
let service: Awaited<ReturnType<typeof startService>>;

beforeAll(async () => {
  configureApiClient(services);
  service = await startService(apiClient);
});
afterAll(() => service.stop());

beforeEach(() => {
  // clearAllMocks forgets calls but keeps implementations. The next line therefore puts back the
  // usual token after a test that made every refresh fail.
  jest.clearAllMocks();
  services.refreshIdToken.mockResolvedValue('fresh.id.token');
  // The clock stands at the last millisecond of the second NOW. An expiry of exactly NOW must
  // still count as valid, which it wouldn't if the client compared 1,700,000,000.999 without
  // rounding down.
  jest.spyOn(Date, 'now').mockReturnValue(NOW * 1000 + 999);
  jest.spyOn(console, 'log').mockImplementation();
  service.requests.length = 0;
  service.answer = answerJson({});
});
afterEach(() => jest.restoreAllMocks());

/**
 * Keys that aren't given are removed, so no token from an earlier test stays behind.
 */
async function store(entries: Record<string, string | undefined>) {
  for (const key of ['token', 'tokenExpiryTime', 'accessToken']) {
    const value = entries[key];
    if (value === undefined) await secureStorage.removeItem(key);
    else await secureStorage.setItem(key, value);
  }
}

async function getSentHeaders(headers?: Record<string, string | boolean>) {
  await apiClient.get('https://lots.example/api/lots', { headers });
  return service.requests[0]?.headers ?? {};
}

/**
 * Stored values are JSON texts, hence the inner quotes. Without them, as in the last case of the
 * table below, the token can't be parsed and the request goes out without one.
 */
const token = '"id.token"';
const accessToken = '"access.token"';

test.each([
  ['signed out', {}, undefined],
  ['signed out, with an old expiry left over', { tokenExpiryTime: '1' }, undefined],
  ['an expiry in this very second', { token, tokenExpiryTime: `${NOW}` }, 'id.token'],
  ['an expiry in the last second', { token, tokenExpiryTime: `${NOW - 1}` }, 'fresh.id.token'],
  ['a token that never expires', { token, tokenExpiryTime: '0' }, 'id.token'],
  ['an expiry that is no number', { token, tokenExpiryTime: '"soon"' }, 'id.token'],
  ['a token without an expiry', { token }, 'id.token'],
  ['a token that cannot be read', { token: 'id.token' }, undefined],
])('%s: the request carries the right token', async (_case, entries, authorization) => {
  await store(entries);
  const headers = await getSentHeaders({ Authorization: 'of the caller', company_id: 'x' });
  // The caller's own Authorization doesn't get through: the token replaces it, or it is dropped
  // when there is none. Node gives header names in lower case.
  expect(headers.authorization).toBe(authorization);
  expect(headers.company_id).toBe('x');
  expect(services.refreshIdToken).toHaveBeenCalledTimes(authorization === 'fresh.id.token' ? 1 : 0);
});

test('a refresh without a result sends the request without a token', async () => {
  await store({ token, tokenExpiryTime: '1' });
  services.refreshIdToken.mockResolvedValueOnce(undefined);
  expect((await getSentHeaders()).authorization).toBeUndefined();
});

test.each([
  ['the version check', env.api.compatibility.url, 0],
  ['lots', env.api.lots.url, 3_000],
])('%s does without a token that takes too long', async (_what, url, patience) => {
  await store({ token, tokenExpiryTime: '1' });
  // This refresh never settles, so only the client's own limit can let the request go.
  services.refreshIdToken.mockImplementationOnce(() => new Promise(() => undefined));
  const start = performance.now();
  await apiClient.post(url, {});
  expect(service.requests[0]?.headers.authorization).toBeUndefined();
  // With a patience of 3,000 the call must take between 2,950 and 4,000 milliseconds; with 0 only
  // the upper bound of 1,000 matters. performance.now does the measuring because Date.now is
  // frozen.
  expect(performance.now() - start).toBeGreaterThan(patience - 50);
  expect(performance.now() - start).toBeLessThan(patience + 1_000);
});

test('while the identity service is away nobody is signed out', async () => {
  await store({ token, tokenExpiryTime: '1' });
  services.refreshIdToken.mockRejectedValue(new Error('no answer'));
  // What only the user may ask isn't sent at all.
  const bid = apiClient.post('https://bids.example/api/place_bid', {});
  // The bid is refused before it is sent: the caller sees a refusal, yet the service has seen no
  // request.
  expect(wasRefused(await bid.catch((error: unknown) => error))).toBe(true);
  expect(service.requests).toHaveLength(0);
  await apiClient.post(env.api.auctions.url, {});
  expect(service.requests).toHaveLength(1);
  // A token that ran out on the way.
  await store({ token, tokenExpiryTime: '0' });
  // The expiry of '0' lets the token pass as valid, so it takes the 401 to show that it is not. A
  // renewal that gets no answer proves nothing about the user, who stays signed in.
  service.answer = answerJson({}, 401);
  await expect(apiClient.get('/a')).rejects.toMatchObject({ response: { status: 401 } });
  expect(services.signOut).not.toHaveBeenCalled();
});

test.each([
  [true, 'access.token'],
  [false, 'id.token'],
])('with useAccessToken %p the request carries the %s, never the flag', async (flag, expected) => {
  // With the flag set, the expiry of '1' has long passed, yet no refresh follows: the stored
  // expiry time isn't applied to the access token.
  await store({ token, accessToken, tokenExpiryTime: flag ? '1' : '0' });
  const headers = await getSentHeaders({ useAccessToken: flag });
  expect(headers.authorization).toBe(expected);
  expect(Object.keys(headers)).not.toContain('useaccesstoken');
  expect(services.refreshIdToken).not.toHaveBeenCalled();
});

test.each([
  [500, 0],
  [403, 0],
  [401, 1],
])('a reply with %p is reported and signs out %p times', async (status, signOuts) => {
  service.answer = answerJson({ reason: 'x' }, status);
  const failure = apiClient.post('https://bids.example/api/place_bid', {});
  await expect(failure).rejects.toMatchObject({ response: { status, data: { reason: 'x' } } });
  expect(services.signOut).toHaveBeenCalledTimes(signOuts);
  // Comparing the whole list of calls proves that there is exactly one report, also for the 401,
  // and that it holds nothing beyond these four fields.
  expect(services.trackError.mock.calls).toEqual([
    [
      {
        message: `Request failed with status code ${status}`,
        status,
        url: expect.stringContaining('/api/place_bid'),
        method: 'post',
      },
    ],
  ]);
});

test.each([
  [false, 'token', 'fresh.id.token'],
  [true, 'accessToken', 'fresh.access.token'],
])('a token that ran out on the way is renewed (access token: %p)', async (flag, key, fresh) => {
  await store({ token, accessToken, tokenExpiryTime: '0' });
  services.refreshIdToken.mockImplementationOnce(async () => {
    // In the access-token case the stored token differs from the returned one, so the repeat must
    // read the storage: with the returned id token it would get another 401.
    await secureStorage.setItem(key, JSON.stringify(fresh));
    return 'fresh.id.token';
  });
  service.answer = (reply, request) =>
    answerJson({}, request.headers.authorization === fresh ? 200 : 401)(reply, request);
  const headers = { useAccessToken: flag };
  const { status } = await apiClient.post('https://bids.example/a', { maximum: 5 }, { headers });
  expect(status).toBe(200);
  // The first request got the 401 and the second is the repeat, which has to carry the same body,
  // neither lost nor turned into JSON twice.
  expect(service.requests.map(({ text }) => text)).toEqual(['{"maximum":5}', '{"maximum":5}']);
  expect(services.signOut).not.toHaveBeenCalled();
  expect(services.trackError).not.toHaveBeenCalled();
});

test('a refusal that comes after the user has gone leaves the next one alone', async () => {
  await store({ token, tokenExpiryTime: '0' });
  // The session changes while the request is on its way, so the 401 belongs to a user who has
  // left. Renewing or signing out now would hit the session opened since.
  service.answer = (reply, request) => {
    closeSession();
    openSession();
    answerJson({}, 401)(reply, request);
  };
  await expect(apiClient.post('/a', {})).rejects.toMatchObject({ response: { status: 401 } });
  expect(service.requests).toHaveLength(1);
  expect(services.signOut).not.toHaveBeenCalled();
});

test('a failing sign-out is logged, and the caller still gets the reply', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  services.signOut.mockRejectedValueOnce(new Error('offline'));
  service.answer = answerJson({}, 401);
  await expect(apiClient.get('/a')).rejects.toMatchObject({ response: { status: 401 } });
  expect(log).toHaveBeenCalledWith('logout Error: offline');
});

test('a dropped connection and a time-out fail without a report', async () => {
  service.answer = (reply) => reply.destroy();
  await expect(apiClient.get('/a')).rejects.toThrow();
  service.answer = () => undefined;
  const slow = apiClient.get('/a', { timeout: 30, timeoutErrorMessage: 'too slow' });
  await expect(slow).rejects.toThrow('too slow');
  expect(services.trackError).not.toHaveBeenCalled();
  expect(services.signOut).not.toHaveBeenCalled();
});

test('the page of a hotspot is no answer', async () => {
  service.answer = answerText('<!DOCTYPE html><title>Log in to the Wi-Fi</title>');
  await expect(apiClient.put('/a', {})).rejects.toThrow('The reply is a web page');
});

test.each([200, 422])('a reply with %p has no nulls: what is null is missing', async (status) => {
  // Covers a null field, a null list entry, a null inside an entry, and vaultable, which becomes
  // false instead of vanishing.
  const order = { fees: null, lots: [null, { title: 'a', image: null, vaultable: null }] };
  service.answer = answerJson({ data: order, error: null }, status);
  // Without this, axios would reject the 422 and there would be no resolved reply to read data
  // from.
  const { data } = await apiClient.get('/a', { validateStatus: null });
  // toStrictEqual also tells a missing key from one that is undefined, which toEqual would let
  // pass.
  expect(data).toStrictEqual({ data: { lots: [{ title: 'a', vaultable: false }] } });
});
