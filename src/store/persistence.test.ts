/*
 * Checks what the persisted store brings back after a restart. A typical test launches a store,
 * dispatches, flushes so that the writes are done, and launches a second store that reads the same
 * entry. The entry `persist:root` outlives a single store, so it is removed before each test. The
 * sign-out tests also look at the entry's text, since the state alone doesn't show what stays on
 * the device.
 */
import { parse } from 'flatted';
import type { Persistor } from 'redux-persist';
import { storage } from '../platform/storage';
import type { SessionUser } from '../types/user';
import { ActionTypes, CLEAR_SESSION, SET_SESSION, SET_SESSION_LOADING } from './actionTypes';
import { createPersistor, createStore, whenRestored } from './store';

const user: SessionUser = { id: 'u1', email: 'ann@example.com' };
const dismissOnboarding = {
  type: ActionTypes.SET_IS_ONBOARDING_DISMISSED,
  details: { isOnboardingDismissed: true },
} as const;

/**
 * Filled by `launch`, and emptied by `afterEach` through `splice(0)`, so that no test flushes the
 * persistors of an earlier one.
 */
const persistors: Persistor[] = [];

/** The app as it comes up again on the same device. */
async function launch() {
  const store = createStore();
  const persistor = createPersistor(store);
  persistors.push(persistor);
  await whenRestored(persistor);
  return { store, persistor };
}

/**
 * Builds an entry by hand in the layout that redux-persist reads: each slice's flatted text is
 * encoded as JSON once more, and then the object around them. `{ storage: '[{}]' }` becomes
 * `{"storage":"\"[{}]\""}`.
 */
const entryWith = (slices: object) =>
  JSON.stringify(
    Object.fromEntries(Object.entries(slices).map(([key, text]) => [key, JSON.stringify(text)])),
  );

beforeEach(() => storage.removeItem('persist:root'));
afterEach(async () => {
  // The mocks have to go first: the flushes below would otherwise still write through a `setItem`
  // that rejects.
  jest.restoreAllMocks();
  // What they still have to write would land in the next test.
  for (const persistor of persistors.splice(0)) await persistor.flush();
});

test('the flags and the user survive a restart, other slices do not', async () => {
  const { store, persistor } = await launch();
  store.dispatch(dismissOnboarding);
  store.dispatch({ type: SET_SESSION, payload: user });
  // `shop` isn't on the whitelist, so this search must be gone after the restart.
  store.dispatch({ type: ActionTypes.ADD_USER_SEARCH_DATA, details: { userSearch: 'card' } });
  await persistor.flush();

  const { storage: flags, session, shop } = (await launch()).store.getState();
  expect(flags.isOnboardingDismissed).toBe(true);
  expect(session.user).toEqual(user);
  expect(shop.userSearch).toBe('');
});

test('a sign-in that the end of the app cut short is not under way after a restart', async () => {
  const { store, persistor } = await launch();
  // The flush stores `isLoading: true`, and the reconciler puts false over it when the next store
  // restores the session.
  store.dispatch({ type: SET_SESSION_LOADING, payload: true });
  await persistor.flush();
  expect((await launch()).store.getState().session.isLoading).toBe(false);
});

test('a field that the stored copy lacks keeps its value', async () => {
  // Lacks `isFooterVisible`. The stored flags are spread over those of the fresh state, so the
  // missing one keeps its initial false.
  const stored = '[{"isOnboardingDismissed":true,"isWeeklyAuctionAnnouncementDismissed":true}]';
  await storage.setItem('persist:root', entryWith({ storage: stored }));
  const { store } = await launch();
  expect(store.getState().storage).toEqual({
    isOnboardingDismissed: true,
    isWeeklyAuctionAnnouncementDismissed: true,
    isFooterVisible: false,
  });
});

test('records that are shared or refer to themselves come back so', async () => {
  const { store, persistor } = await launch();
  const shared = { text: '1' };
  // Spreading `a` and `b` in gets them past the compiler's check for unknown properties.
  const knot: SessionUser & { self?: unknown } = { ...user, ...{ a: shared, b: shared } };
  knot.self = knot;
  store.dispatch({ type: SET_SESSION, payload: knot });
  await persistor.flush();

  const restored = (await launch()).store.getState().session.user as unknown as {
    a: object;
    b: object;
    self: object;
  };
  // `toBe` compares identity: a restore that made equal copies would fail here. Plain JSON
  // couldn't even write `self`, it throws on a cycle.
  expect(restored.self).toBe(restored);
  expect(restored.a).toBe(restored.b);
  expect(restored.a).toEqual({ text: '1' });
});

test('a stored copy that cannot be read is left behind', async () => {
  // The outer JSON is sound and only the slice's own text is cut short, so it is the transform's
  // `parse` that throws.
  await storage.setItem('persist:root', entryWith({ storage: '[{"isOnb' }));
  const { store } = await launch();
  expect(store.getState().storage.isOnboardingDismissed).toBe(false);
});

describe('signing out', () => {
  /** What the device holds, as text: nothing of the user may be found in it. */
  const stored = async () => (await storage.getItem('persist:root')) ?? '';

  test('leaves the flags and nothing of the user on the device', async () => {
    const { store, persistor } = await launch();
    store.dispatch(dismissOnboarding);
    store.dispatch({ type: SET_SESSION, payload: user });
    await persistor.flush();

    store.dispatch({ type: CLEAR_SESSION });
    // The purge has to leave a current copy behind, not just delete the entry, because the next
    // launch still expects the flag.
    await persistor.purge();
    expect(await stored()).not.toContain(user.email);
    const next = (await launch()).store.getState();
    expect(next.storage.isOnboardingDismissed).toBe(true);
    expect(next.session.user).toBeNull();
  });

  test('is not undone by a write of the old user that is still under way', async () => {
    const { store, persistor } = await launch();
    await persistor.flush();
    // Taken before the spy replaces it, so that the held-back write can still reach the storage
    // once it is let go.
    const write = storage.setItem;
    let finishSlowWrite = () => {};
    // Holds back one write only; the next goes straight through. The spy takes effect because the
    // persist config looks up `storage.setItem` anew at each write.
    jest.spyOn(storage, 'setItem').mockImplementationOnce(async (key, value) => {
      await new Promise<void>((resolve) => {
        finishSlowWrite = resolve;
      });
      await write(key, value);
    });
    store.dispatch({ type: SET_SESSION, payload: user });
    persistor.flush();
    await Promise.resolve();

    store.dispatch({ type: CLEAR_SESSION });
    const purged = persistor.purge();
    // `setImmediate` fires after the waiting promise callbacks, so by then the slow write has
    // begun and `finishSlowWrite` is its resolver. Called earlier, it would still be the empty
    // function, and the purge would wait for ever.
    await new Promise((resolve) => setImmediate(resolve));
    finishSlowWrite();
    await purged;
    expect(await stored()).not.toContain(user.email);
  });

  test('removes the copy when it cannot be rewritten', async () => {
    const { store, persistor } = await launch();
    store.dispatch({ type: SET_SESSION, payload: user });
    await persistor.flush();

    jest.spyOn(console, 'error').mockImplementation(() => {});
    // Fails every write from here on, also the one that should replace the user's copy. What
    // remains is to remove the entry, for which `stored` gives an empty text.
    jest.spyOn(storage, 'setItem').mockRejectedValue(new Error('disk full'));
    store.dispatch({ type: CLEAR_SESSION });
    await persistor.purge();
    expect(await stored()).toBe('');
  });

  test('before the restore keeps the stored user out', async () => {
    const first = await launch();
    first.store.dispatch(dismissOnboarding);
    first.store.dispatch({ type: SET_SESSION, payload: user });
    await first.persistor.flush();

    // `launch` would wait for the restore, so the store is set up by hand to let the sign-out come
    // first. The reconciler then finds a session that isn't `initialSession` any more and keeps
    // it, but still takes the stored flags.
    const store = createStore();
    const persistor = createPersistor(store);
    store.dispatch({ type: CLEAR_SESSION });
    await persistor.purge();
    expect(store.getState().session.user).toBeNull();
    expect(store.getState().storage.isOnboardingDismissed).toBe(true);
    expect(await stored()).not.toContain(user.email);
  });
});

test('a slice is written in the circular-safe form', async () => {
  const { persistor } = await launch();
  await persistor.flush();
  const slices = JSON.parse((await storage.getItem('persist:root')) ?? '');
  expect(parse(JSON.parse(slices.storage)).isFooterVisible).toBe(false);
  // Flatted writes an array whose first item is the slice and whose further items are the strings
  // and objects it refers to. The flags are plain booleans, so there is just one item.
  expect(JSON.parse(JSON.parse(slices.storage))).toHaveLength(1);
});
