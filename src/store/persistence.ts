import type { Store } from '@reduxjs/toolkit';
import { parse, stringify } from 'flatted';
import {
  createTransform,
  type PersistConfig,
  type Persistor,
  persistReducer,
  persistStore,
} from 'redux-persist';
import { storage } from '../platform/storage';
import { type RootAction, type RootState, rootReducer } from './rootReducer';
import { initialSession } from './slices/session';

const entry = 'persist:root';

let lastWrite = Promise.resolve();

const config: PersistConfig<RootState> = {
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
  stateReconciler: (stored: Partial<RootState>, _, state) => ({
    ...state,
    storage: { ...state.storage, ...stored.storage },
    // A sign-in or sign-out that came before the restore is newer than the stored user.
    session:
      state.session === initialSession ? { ...initialSession, ...stored.session } : state.session,
  }),
};

export const createPersistedReducer = () =>
  persistReducer<RootState, RootAction>(config, rootReducer);

/** Starts restoring the slices that the device keeps, and from then on writes their changes. */
export function createPersistor(store: Store<RootState, RootAction>): Persistor {
  // Its own actions aren't among ours.
  const persistor = persistStore(store as unknown as Store);
  return {
    ...persistor,
    /**
     * Comes after CLEAR_SESSION: leaves nothing of the user on the device, but keeps the flags of
     * the `storage` slice. Removing the entry would lose those, and the next write of any change
     * would bring it back.
     */
    async purge() {
      await whenRestored(persistor);
      await persistor.flush();
      await lastWrite.catch(() => storage.removeItem(entry));
    },
  };
}

/** Settles when the stored slices are back, or can't be had. */
export function whenRestored(persistor: Persistor): Promise<void> {
  return new Promise((resolve) => {
    const settle = () => {
      if (!persistor.getState().bootstrapped) return;
      unsubscribe();
      resolve();
    };
    const unsubscribe = persistor.subscribe(settle);
    settle();
  });
}
