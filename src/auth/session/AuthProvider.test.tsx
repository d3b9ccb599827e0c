/*
 * Runs the provider against a store, a query client and session entries that aren't mocked here,
 * while the profile call and the identity session are. Four of the tests announce identity events
 * and look at what these leave in the store, the entries and the query cache; the last one drives
 * `useLogout`. Promises held back by `defer` let a sign-in, a token refresh and a sign-out
 * overtake each other in a chosen order.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, render, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import type { Persistor } from 'redux-persist';
import { getAllAWSUserAttributes } from '../../api/account/profile';
import { FeatureFlagContext } from '../../flags/contexts';
import { announce } from '../../platform/identity/events';
import {
  getCredentials,
  getStoredTokens,
  getTokens,
  signOut,
} from '../../platform/identity/session';
import { closeSession, openSession, sessionEntries } from '../../platform/identity/sessionEntries';
import { storage } from '../../platform/storage';
import { ActionTypes } from '../../store/actionTypes';
import { createStore } from '../../store/store';
import { AuthProvider } from './AuthProvider';
import { setSession } from './actions';
import { useLogout } from './signOut/useLogout';

jest.mock('../../api/account/profile');
jest.mock('../../platform/identity/session');
jest.mock('../../platform/links');

const ann = { id: '1', email: 'ann@velmor.test' };
const ben = { id: '2', email: 'ben@velmor.test' };
const loadUser = jest.mocked(getAllAWSUserAttributes);
/**
 * The name ends up in the stored token, so a test can tell which answer was written; `exp` 9 is
 * expected back as the entry '9'.
 */
const tokensOf = (name: string) => ({
  idToken: name,
  accessToken: `${name}-a`,
  claims: { exp: 9 },
});

/** A promise that the test settles. */
function defer<T>() {
  // A promise runs its executor at once, so this placeholder is replaced before `defer` returns.
  let resolve: (value: T) => void = () => undefined;
  const promise = new Promise<T>((settle) => {
    resolve = settle;
  });
  return { promise, resolve };
}

function open() {
  const store = createStore();
  // With an infinite `gcTime` the cache starts no timers for unused queries, which could keep Jest
  // from ending.
  const queryClient = new QueryClient({ defaultOptions: { queries: { gcTime: Infinity } } });
  const persistor = { purge: jest.fn(async () => undefined) };
  const flags = { start: jest.fn(), fetch: jest.fn(), variant: () => ({ value: 'off' }) };
  const wrapper = ({ children }: { children?: ReactNode }) => (
    <Provider store={store}>
      <QueryClientProvider client={queryClient}>
        <FeatureFlagContext value={flags}>
          <AuthProvider persistor={persistor as unknown as Persistor}>{children}</AuthProvider>
        </FeatureFlagContext>
      </QueryClientProvider>
    </Provider>
  );
  return { store, queryClient, persistor, wrapper };
}

/**
 * Closes the session before the announcement, so that a set-up still under way can notice that its
 * session is over. Gives the announcement's promise, for the caller to wait for the clean-up.
 */
const endSession = () => {
  closeSession();
  return announce('signOut');
};

beforeEach(() => {
  // The test before may have left the session closed, and the sign-in handler goes on only while
  // the session it follows is current.
  openSession();
  loadUser.mockReset().mockResolvedValue(ann);
  jest.mocked(getCredentials).mockResolvedValue({ authenticated: true });
  jest.mocked(getTokens).mockReset().mockResolvedValue(tokensOf('ann'));
  jest.spyOn(console, 'error').mockImplementation();
});
afterEach(() => jest.restoreAllMocks());

test('a sign-in brings the user and the tokens', async () => {
  const { store, wrapper } = open();
  render(<Text>screen</Text>, { wrapper });
  await act(() => announce('signIn'));
  expect(store.getState().session).toMatchObject({ user: ann, isLoading: false });
  expect(await sessionEntries.getItem('token')).toBe('"ann"');
  expect(await sessionEntries.getItem('tokenExpiryTime')).toBe('9');

  // Forgets the calls made by the sign-in but keeps the answer, so the last expectation is about
  // the refresh alone.
  jest.mocked(getTokens).mockClear();
  jest.mocked(getStoredTokens).mockResolvedValue(tokensOf('renewed'));
  await act(() => announce('tokenRefresh'));
  expect(await sessionEntries.getItem('token')).toBe('"renewed"');
  // Asking for fresh tokens could renew them once more, and so on.
  expect(getTokens).not.toHaveBeenCalled();
});

test('a sign-out forgets everything of the user, even when steps of it fail', async () => {
  const { store, queryClient, persistor, wrapper } = open();
  render(<Text>screen</Text>, { wrapper });
  await act(() => announce('signIn'));
  store.dispatch({ type: ActionTypes.SET_CURRENT_BALANCE, details: { currentBalance: 7 } });
  store.dispatch({
    type: ActionTypes.ADD_BID_TO_QUEUE,
    details: { bid: { lotId: '7', bidAmount: 5 } },
  });
  store.dispatch({ type: ActionTypes.ADD_USER_SEARCH_DATA, details: { userSearch: 'comics' } });
  queryClient.setQueryData(['Selling-lots', 'all'], 'of the user');
  queryClient.setQueryData(['lotsData', 'trending'], 'for everybody');
  await storage.setItem('step_up_state', '{}');
  // The purge fails, yet the user's state, tokens and queries are still expected to be gone.
  persistor.purge.mockRejectedValue(new Error('no room'));

  await act(endSession);
  const { session, account, bulkBid, shop } = store.getState();
  expect(shop.userSearch).toBe('');
  expect([session.user, account.userData, bulkBid.bidQueue]).toEqual([null, {}, []]);
  expect(await sessionEntries.getItem('token')).toBeNull();
  expect(await sessionEntries.getItem('accessToken')).toBeNull();
  expect(await storage.getItem('step_up_state')).toBeNull();
  expect(persistor.purge).toHaveBeenCalledTimes(1);
  // Of the two cached queries the user's own goes, and the one that is the same for everybody
  // stays.
  expect(queryClient.getQueryCache().getAll()).toMatchObject([
    { queryKey: ['lotsData', 'trending'] },
  ]);
});

test('a session set-up that a sign-out overtakes writes nothing any more', async () => {
  const { store, wrapper } = open();
  render(<Text>screen</Text>, { wrapper });
  const tokens = defer<ReturnType<typeof tokensOf>>();
  const user = defer<typeof ann>();
  loadUser.mockReturnValue(user.promise);
  await act(async () => {
    const signIn = announce('signIn');
    // Lets the sign-in run until it hangs on the user's promise, before the refresh is made to
    // hang on the tokens.
    await new Promise(setImmediate);
    jest.mocked(getStoredTokens).mockReturnValue(tokens.promise);
    const refresh = announce('tokenRefresh');
    await endSession();
    // Both answers come after the clean-up is done. Awaiting the two handlers gives a late write
    // the time to happen, so the checks below would catch it.
    tokens.resolve(tokensOf('late'));
    user.resolve(ann);
    await Promise.all([signIn, refresh]);
  });
  expect(store.getState().session).toMatchObject({ user: null, isLoading: false });
  expect(await sessionEntries.getItem('token')).toBeNull();
});

test('the next user’s session is set up after the clean-up behind the last one', async () => {
  const { store, persistor, wrapper } = open();
  // Put into the store directly, so that `loadUser` has no calls yet when the test checks that the
  // sign-in waits.
  store.dispatch(setSession(ann));
  render(<Text>screen</Text>, { wrapper });
  const purge = defer<undefined>();
  persistor.purge.mockReturnValue(purge.promise);
  loadUser.mockResolvedValue(ben);
  await act(async () => {
    // Not awaited here: the clean-up hangs on the purge, and the sign-in has to arrive meanwhile.
    const signOutDone = endSession();
    // Opened before the announcement, as the handler follows the session that is current when it
    // starts.
    openSession();
    const signInDone = announce('signIn');
    await new Promise(setImmediate);
    expect(loadUser).not.toHaveBeenCalled();
    purge.resolve(undefined);
    await Promise.all([signOutDone, signInDone]);
  });
  expect(store.getState().session.user).toEqual(ben);
  // `getTokens` still answers with ann's name. What counts is that a token is there: a clean-up
  // that ran after the sign-in would have removed it.
  expect(await sessionEntries.getItem('token')).toBe('"ann"');
});

test('two taps on a logout control sign out once; a failure reaches the caller', async () => {
  const { store, wrapper } = open();
  const onError = jest.fn();
  const { result } = renderHook(() => useLogout(onError), { wrapper });
  jest.mocked(signOut).mockRejectedValueOnce(new Error('locked'));
  const settle = () => act(async () => void (await new Promise(setImmediate)));
  // Both calls come before the first has settled, so the second must be dropped: one `signOut`,
  // one `onError`.
  result.current();
  result.current();
  await settle();
  expect(signOut).toHaveBeenCalledTimes(1);
  expect(onError).toHaveBeenCalledTimes(1);
  expect(store.getState().account.errorMessage).toBe('Logout error');
  // A failure has to free the control again, so this tap brings the count to two.
  result.current();
  await settle();
  expect(signOut).toHaveBeenCalledTimes(2);
});
