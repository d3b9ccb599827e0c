import * as SecureStore from 'expo-secure-store';
import { createQueue } from './queue';
import { remember } from './rememberedStore';
import { CHUNK_LENGTH, chunkKey, splitText, toStoreKey } from './secureStorageForm';
import { storage } from './storage';

/** The secure store can't list its keys: their names (not their values) are kept beside it. */
const KEY_LIST = 'secure-keys';

/** A value in pieces must not be read while they are being replaced. */
const inOrder = createQueue();

async function readKeys(): Promise<string[]> {
  const text = await storage.getItem(KEY_LIST);
  return text ? (JSON.parse(text) as string[]) : [];
}

const writeKeys = (keys: string[]) => storage.setItem(KEY_LIST, JSON.stringify(keys));

async function removeChunks(storeKey: string, from: number): Promise<void> {
  for (let index = from; ; index++) {
    const key = chunkKey(storeKey, index);
    if ((await SecureStore.getItemAsync(key)) == null) return;
    await SecureStore.deleteItemAsync(key);
  }
}

async function read(key: string): Promise<string | null> {
  const storeKey = toStoreKey(key);
  const head = await SecureStore.getItemAsync(storeKey);
  if (head == null) return null;
  const pieces = [head];
  while (pieces[pieces.length - 1]?.length === CHUNK_LENGTH) {
    const piece = await SecureStore.getItemAsync(chunkKey(storeKey, pieces.length));
    if (piece == null) break;
    pieces.push(piece);
  }
  return pieces.join('');
}

async function write(key: string, value: string): Promise<void> {
  const storeKey = toStoreKey(key);
  const keys = await readKeys();
  // Listed first: what the list doesn't name would outlive a sign-out.
  if (!keys.includes(key)) await writeKeys([...keys, key]);
  const [head = '', ...rest] = splitText(value);
  await removeChunks(storeKey, rest.length + 1);
  for (const [index, piece] of rest.entries()) {
    await SecureStore.setItemAsync(chunkKey(storeKey, index + 1), piece);
  }
  await SecureStore.setItemAsync(storeKey, head);
}

async function remove(key: string): Promise<void> {
  const storeKey = toStoreKey(key);
  await SecureStore.deleteItemAsync(storeKey);
  await removeChunks(storeKey, 1);
  const keys = await readKeys();
  if (keys.includes(key)) await writeKeys(keys.filter((one) => one !== key));
}

/**
 * The phone's secure store, for tokens. It takes only some characters in keys and about 2,000
 * bytes a value: keys are encoded, and long values are kept in numbered pieces.
 */
export const secureStorage = remember({
  getItem: (key) => inOrder(() => read(key)),
  setItem: (key, value) => inOrder(() => write(key, value)),
  removeItem: (key) => inOrder(() => remove(key)),
  getAllKeys: () => inOrder(readKeys),
});
