import { configureStore } from '@reduxjs/toolkit';
import type { Persistor } from 'redux-persist';
import { createPersistedReducer, createPersistor } from './persistence';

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

let appStore: { store: AppStore; persistor: Persistor } | undefined;

/** The one store of the app. The first call starts restoring what the device keeps of it. */
export function createAppStore() {
  if (!appStore) {
    const store = createStore();
    appStore = { store, persistor: createPersistor(store) };
  }
  return appStore;
}
