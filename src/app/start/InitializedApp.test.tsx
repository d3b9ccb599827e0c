/*
 * Drives `InitializedApp` on a fake clock with flag clients and preparations that fail, finish or
 * hang. Each test begins a new start, so the ten seconds are counted afresh.
 */
import { act, render, screen } from '@testing-library/react-native';
import { StrictMode } from 'react';
import { Text } from 'react-native';
import { FeatureFlagContext } from '../../flags/contexts';
import { InitializedApp } from './InitializedApp';
import { beginStart, waitAtStart } from './waitAtStart';

jest.mock('../../auth/captcha/useLoadRecaptcha', () => ({ useLoadRecaptcha: () => undefined }));

/**
 * Never settles, so only the time limit can open the app.
 */
const never = () => new Promise<void>(() => undefined);

/**
 * Strict mode runs the mount effects twice, which is what puts the joining of a start under way to
 * the test.
 */
function open(start: () => Promise<void>, prepare?: () => Promise<unknown>) {
  const onBooted = jest.fn();
  const client = { start, fetch: start, variant: () => ({}) };
  render(
    <StrictMode>
      <FeatureFlagContext.Provider value={client}>
        <InitializedApp prepare={prepare} onBooted={onBooted}>
          <Text>open</Text>
        </InitializedApp>
      </FeatureFlagContext.Provider>
    </StrictMode>,
  );
  return onBooted;
}

/**
 * The async variant also lets promise callbacks run between timers, so even `wait(0)` is enough
 * for a start that has already settled.
 */
const wait = (milliseconds: number) =>
  act(async () => {
    await jest.advanceTimersByTimeAsync(milliseconds);
  });

beforeEach(() => {
  jest.useFakeTimers();
  // Comes after the clock is faked, so that the start is not measured in real time.
  beginStart();
});
afterEach(() => jest.useRealTimers());

test('the app opens once its flags are here or have failed, and starts them once', async () => {
  const warn = jest.spyOn(console, 'warn');
  const start = jest.fn(() => Promise.reject(new Error('no flags')));
  const onBooted = open(start);
  expect(screen.queryByText('open')).toBeNull();
  expect(onBooted).not.toHaveBeenCalled();
  await wait(0);
  expect(screen.getByText('open')).toBeTruthy();
  expect(onBooted).toHaveBeenCalled();
  expect(start).toHaveBeenCalledTimes(1);
  // The warning belongs to a changed `boot` function; the second effect run of strict mode must
  // not count as one.
  expect(warn).not.toHaveBeenCalled();
});

test.each([
  ['the flags', never, async () => undefined],
  ['the stored session', async () => undefined, never],
])('it waits ten seconds for %s, not longer', async (_what, start, prepare) => {
  open(start, prepare);
  await wait(9_999);
  expect(screen.queryByText('open')).toBeNull();
  await wait(1);
  expect(screen.getByText('open')).toBeTruthy();
});

// The first check uses up 5,000 ms before the app mounts. After 4,999 more it is still closed, and
// at 10,000 in all it opens, although its flags never arrive.
test('it waits for no longer than another check has left of the ten seconds', async () => {
  waitAtStart(never(), 5_000);
  await wait(5_000);
  open(never);
  await wait(4_999);
  expect(screen.queryByText('open')).toBeNull();
  await wait(1);
  expect(screen.getByText('open')).toBeTruthy();
});
