import { parse, stringify } from 'flatted';
import { createTransform, type PersistConfig, type Persistor, persistReducer } from 'redux-persist';
import { storage } from '../platform/storage';
import type { SessionUser } from '../types/user';
import { type RootAction, rootReducer } from './rootReducer';
import { initialSession } from './slices/session';

type State = ReturnType<typeof rootReducer>;

export const STORED_COPY = 'persist:root';

let lastWrite = Promise.resolve();

const config: PersistConfig<State> = {
  key: 'root',
  whitelist: ['storage', 'session'],
  storage: {
    ...storage,
    // One write at a time, so that a slow one can't land on top of a later one.
    setItem(key: string, value: string) {
      lastWrite = lastWrite.catch(() => undefined).then(() => storage.setItem(key, value));
      return lastWrite;
    },
  },
  transforms: [
    createTransform(
      (slice) => stringify(slice),
      (text) => parse(text),
    ),
  ],
  // A slow device may take its time: giving up would overwrite what it holds.
  timeout: 0,
  stateReconciler: (stored: Partial<State>, _, state) => ({
    ...state,
    storage: { ...state.storage, ...stored.storage },
    // A sign-in or sign-out that came before the restore is newer than the stored user.
    session:
      state.session === initialSession
        ? // Whatever was being loaded when the app ended isn't any more.
          { ...initialSession, ...stored.session, isLoading: false }
        : state.session,
  }),
};

export const createPersistedReducer = () => persistReducer<State, RootAction>(config, rootReducer);

/** Who is signed in by a stored copy of the store. */
export function readStoredUser(copy: string | null): SessionUser | null {
  const { session } = JSON.parse(copy ?? '{}') as { session?: string };
  return session ? (parse(JSON.parse(session)) as State['session']).user : null;
}

/**
 * Brings the device's copy up to date, or removes it where that fails: an old one could name a user
 * who has signed out since.
 */
export async function rewriteStoredCopy(persistor: Persistor): Promise<void> {
  await persistor.flush();
  await lastWrite.catch(() => storage.removeItem(STORED_COPY));
}
