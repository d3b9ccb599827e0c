/*
 * Checks `fetchInTime` on a faked clock: a request is given up after ten seconds, whether no
 * answer comes or only its body hangs, and other failures come out as the kind that the identity
 * library recognises.
 */
import { fetchInTime } from './timeLimit';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** Rejects when the request is ended, as a browser does. */
const hang = (signal?: AbortSignal | null) =>
  new Promise<never>((_, reject) => {
    signal?.addEventListener('abort', () => reject(new Error('aborted')));
  });

test.each([
  ['an answer', async (_: unknown, init?: RequestInit) => hang(init?.signal)],
  [
    'the rest of an answer',
    async (_: unknown, init?: RequestInit) =>
      ({ status: 200, text: () => hang(init?.signal) }) as unknown as Response,
  ],
])('a request that waits for %s is ended after ten seconds', async (_what, send) => {
  // The expectation is attached before the clock moves, because the rejection happens during the
  // advance and would otherwise have no handler yet.
  const failure = expect(fetchInTime(send, 'https://in/')).rejects.toMatchObject({
    code: 'NoAnswerException',
  });
  await jest.advanceTimersByTimeAsync(10_000);
  await failure;
});

test('an answer arrives whole, and every failure is one that the library knows', async () => {
  const refuse = async () => new Response('{"a":1}', { status: 400, headers: { 'x-a': 'b' } });
  const reply = await fetchInTime(refuse, 'https://in/');
  expect([reply.status, reply.headers.get('x-a'), await reply.json()]).toEqual([
    400,
    'b',
    { a: 1 },
  ]);
  const lost = async () => Promise.reject(new Error('fetch failed: no route to host'));
  await expect(fetchInTime(lost, 'https://in/')).rejects.toBeInstanceOf(TypeError);
  // Neither the answer nor the failure leaves its ten-second timer behind.
  expect(jest.getTimerCount()).toBe(0);
});
