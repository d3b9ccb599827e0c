/*
 * Tests the flag hooks through the real provider and store, with the flag client and the app state
 * replaced. A small component prints five flags as one line of text, so each test changes the
 * variants, triggers a refetch and checks which line is shown. Fake timers control the age of the
 * last fetch.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { onAppStateChange } from '../platform/appState';
import { createFeatureFlagClient } from '../platform/featureFlags';
import { SET_SESSION } from '../store/actionTypes';
import { createStore } from '../store/store';
import { useFeatureFlagProvider } from './contexts';
import { FeatureFlagsProvider } from './FeatureFlagsProvider';
import { FeatureFlagsEnum } from './featureFlag';
import { useFeatureFlag, useFeatureFlagNumber, useLegacyFeatureFlag } from './useFeatureFlag';

jest.mock('../platform/featureFlags');
// The app starts out active, and the listeners passed to onAppStateChange are recorded for
// changeState to call.
jest.mock('../platform/appState', () => ({
  getAppState: () => 'active',
  onAppStateChange: jest.fn(() => () => undefined),
}));

const TWO_MINUTES = 120_000;

/**
 * The mocked client looks in here on each read, so a test can replace the variants after
 * rendering; the screen changes only once the hooks read again.
 */
let variants: Record<string, string>;
const start = jest.fn(async () => undefined);
const fetch = jest.fn(async () => undefined);

function Flags() {
  // The expected lines below list the values in this order. The first two read the same flag,
  // without and with a default of true.
  const values = [
    useFeatureFlag('a'),
    useFeatureFlag('a', true),
    useFeatureFlagNumber('n', 7),
    useLegacyFeatureFlag(FeatureFlagsEnum.tridDeprecation),
    useLegacyFeatureFlag(FeatureFlagsEnum.payWithCrypto, true),
  ];
  const client = useFeatureFlagProvider();
  // Pressing the text starts the client, which nothing else in these tests does.
  return <Text onPress={() => client.start()}>{values.join(' ')}</Text>;
}

async function open() {
  const store = createStore();
  render(
    <Provider store={store}>
      <FeatureFlagsProvider>
        <Flags />
      </FeatureFlagsProvider>
    </Provider>,
  );
  // Lets pending promises settle, among them the storing of the first fetch time, without which a
  // return to the foreground would be ignored.
  await act(async () => undefined);
  return store;
}

/**
 * Passes each state in turn to every listener recorded since the last clearing. Unsubscribing does
 * nothing in the mock, so listeners that were given up are called too.
 */
async function changeState(...states: string[]) {
  await act(async () => {
    for (const state of states) {
      for (const [listener] of jest.mocked(onAppStateChange).mock.calls) listener(state);
    }
  });
}

beforeEach(() => {
  jest.useFakeTimers();
  // Clears the recorded calls but keeps the mocks' implementations.
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockImplementation(() => undefined);
  variants = {};
  jest.mocked(createFeatureFlagClient).mockReturnValue({
    start,
    fetch,
    variant: (key, fallback) => ({ value: variants[key] ?? fallback }),
  });
});

afterEach(() => jest.useRealTimers());

// With no variants the last flag reads false despite its argument of true, unlike the second.
// "12.5%" reads as 12.5.
test.each([
  [{}, 'false true 7 true false'],
  [{ a: 'on', n: '12.5%' }, 'true true 12.5 true false'],
  // Only "on" is true, and a text without a number is 0.
  [{ a: 'true', n: 'many' }, 'false false 0 true false'],
  [{ trid_deprecation: 'off', checkout_pay_with_crypto: 'on' }, 'false true 7 false true'],
])('with the variants %j the flags read %s', async (given, expected) => {
  variants = given;
  await open();
  expect(screen.getByText(expected)).toBeTruthy();
});

test('flags are read again after a return from a long absence, even when the fetch fails', async () => {
  await open();
  variants = { a: 'on' };
  jest.advanceTimersByTime(TWO_MINUTES);
  await changeState('background', 'active');
  // Exactly two minutes is not yet too old, so the new variants stay unread; the one millisecond
  // added below tips it over.
  expect(fetch).not.toHaveBeenCalled();
  expect(screen.getByText(/^false/)).toBeTruthy();

  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  fetch.mockRejectedValueOnce(new Error('no network'));
  jest.advanceTimersByTime(1);
  await changeState('background', 'active');
  expect(fetch).toHaveBeenCalledTimes(1);
  expect(screen.getByText(/^true/)).toBeTruthy();
});

test('another user has other flags, once the first fetch is done', async () => {
  const store = await open();
  const signIn = async (id: string) => {
    await act(async () => {
      store.dispatch({ type: SET_SESSION, payload: { id, email: `${id}@velmor.test` } });
    });
    await act(async () => jest.advanceTimersByTime(0));
  };
  await signIn('ann');
  // Signing in before the client has started fetches nothing. Once started, it fetches for ann,
  // and bob's sign-in makes the second fetch.
  expect(fetch).not.toHaveBeenCalled();
  variants = { a: 'on' };
  await act(async () => screen.getByText(/^false/).props.onPress());
  await act(async () => jest.advanceTimersByTime(0));
  expect(fetch).toHaveBeenCalledTimes(1);
  expect(screen.getByText(/^true/)).toBeTruthy();
  await signIn('bob');
  expect(fetch).toHaveBeenCalledTimes(2);
});
