import { configureStore, type Store } from '@reduxjs/toolkit';
import { type Persistor, persistStore } from 'redux-persist';
import { createPersistedReducer, rewriteStoredCopy } from './persistence';
import type { rootReducer } from './rootReducer';

/** A store of its own, which nothing is restored into. */
export function createStore() {
  return configureStore({
    reducer: createPersistedReducer(),
    // These walk through thousands of lots at each action.
    middleware: (defaults) => defaults({ serializableCheck: false, immutableCheck: false }),
  });
}

export type AppStore = ReturnType<typeof createStore>;
export type AppDispatch = AppStore['dispatch'];
export type RootState = ReturnType<typeof rootReducer>;

/** Starts restoring the slices that the device keeps, and from then on writes their changes. */
export function createPersistor(store: AppStore): Persistor {
  // Its own actions aren't among ours.
  const persistor = persistStore(store as unknown as Store);
  return {
    ...persistor,
    /**
     * Comes after CLEAR_SESSION: leaves nothing of the user on the device, but keeps the flags of
     * the `storage` slice. Removing the copy would lose those, and the next write of any change
     * would bring it back.
     */
    async purge() {
      await whenRestored(persistor);
      await rewriteStoredCopy(persistor);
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

let appStore: { store: AppStore; persistor: Persistor } | undefined;

/** The one store of the app. The first call starts restoring what the device keeps of it. */
export function createAppStore() {
  if (!appStore) {
    const store = createStore();
    appStore = { store, persistor: createPersistor(store) };
  }
  return appStore;
}
