/*
 * Runs a job through `inOneWindow` with the browser's locks missing, refusing and granting, and
 * checks that it has run exactly once each time, even when it fails.
 */
import { inOneWindow } from './windowLock.web';

type Request = (name: string, options: object, begin: () => Promise<unknown>) => Promise<unknown>;

const refuse: Request = async () => {
  throw new Error('Refused, or waited for too long');
};

test.each<[string, Request | undefined, result: string]>([
  ['without locks', undefined, 'paid'],
  ['without its turn', refuse, 'paid'],
  ['in its turn', (_name, _options, begin) => begin(), 'paid'],
  ['in its turn, where it fails', (_name, _options, begin) => begin(), 'failed'],
])('something is done once %s', async (_, request, result) => {
  const locks = request && { request };
  // Without locks, reading `request` of undefined throws inside the `try` of `inOneWindow`, which
  // leads to its last line.
  Object.defineProperty(globalThis, 'navigator', { value: { locks }, configurable: true });
  const work = jest.fn(async () => {
    if (result === 'failed') throw result;
    return result;
  });
  await expect(inOneWindow('order', work).catch((error) => error)).resolves.toBe(result);
  expect(work).toHaveBeenCalledTimes(1);
});
