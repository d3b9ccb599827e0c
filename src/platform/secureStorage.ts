import * as SecureStore from 'expo-secure-store';
import { CHUNK_LENGTH, chunkKey, splitText, toStoreKey } from './secureStorageForm';
import { type KeyValueStore, storage } from './storage';

/** The secure store can't list its keys: their names (not their values) are kept beside it. */
const KEY_LIST = 'secure-keys';

async function readKeys(): Promise<string[]> {
  const text = await storage.getItem(KEY_LIST);
  return text ? (JSON.parse(text) as string[]) : [];
}

/** Changes of the key list wait for each other, so that none is lost. */
let lastChange: Promise<unknown> = Promise.resolve();

function changeKeys(change: (keys: string[]) => string[]): Promise<void> {
  const next = lastChange.then(async () => {
    const keys = await readKeys();
    const changed = change(keys);
    if (changed !== keys) await storage.setItem(KEY_LIST, JSON.stringify(changed));
  });
  lastChange = next.catch(() => undefined);
  return next;
}

async function removeChunks(storeKey: string, from: number): Promise<void> {
  for (let index = from; ; index++) {
    const key = chunkKey(storeKey, index);
    if ((await SecureStore.getItemAsync(key)) === null) return;
    await SecureStore.deleteItemAsync(key);
  }
}

/**
 * The phone's secure store, for tokens. It takes only some characters in keys and about 2,000
 * bytes a value: keys are encoded, and long values are kept in numbered pieces.
 */
export const secureStorage: KeyValueStore = {
  async getItem(key) {
    const storeKey = toStoreKey(key);
    const head = await SecureStore.getItemAsync(storeKey);
    if (head === null) return null;
    const pieces = [head];
    while ((pieces[pieces.length - 1] ?? '').length === CHUNK_LENGTH) {
      const piece = await SecureStore.getItemAsync(chunkKey(storeKey, pieces.length));
      if (piece === null) break;
      pieces.push(piece);
    }
    return pieces.join('');
  },
  async setItem(key, value) {
    const storeKey = toStoreKey(key);
    const [head = '', ...rest] = splitText(value);
    // The head is written last: a reader never meets a new head with old pieces behind it.
    await removeChunks(storeKey, rest.length + 1);
    for (const [index, piece] of rest.entries()) {
      await SecureStore.setItemAsync(chunkKey(storeKey, index + 1), piece);
    }
    await SecureStore.setItemAsync(storeKey, head);
    await changeKeys((keys) => (keys.includes(key) ? keys : [...keys, key]));
  },
  async removeItem(key) {
    const storeKey = toStoreKey(key);
    await SecureStore.deleteItemAsync(storeKey);
    await removeChunks(storeKey, 1);
    await changeKeys((keys) => (keys.includes(key) ? keys.filter((one) => one !== key) : keys));
  },
  getAllKeys: readKeys,
};
