/*
 * Runs the secure storage against a mocked expo-secure-store that refuses bad keys and long
 * values. The tests write through the real queue, encoding and splitting, then read back with the
 * memory emptied, so that the pieces in the store have to add up to the value. Each key has to be
 * removed by tests that others follow, since nothing clears the entries between them.
 */
import { secureStorage } from './secureStorage';

/**
 * Jest lifts the mock's factory above the imports and lets it use outer variables only if their
 * names start with 'mock'.
 */
const mockEntries = new Map<string, string>();

/** What the store gives, not what was kept in memory. */
function readStore(key: string): Promise<string | null> {
  secureStorage.forget();
  return secureStorage.getItem(key);
}

/** As strict as the phone's: these keys, so many bytes, and every call takes a while. */
jest.mock('expo-secure-store', () => {
  const check = async (key: string, value = '') => {
    if (!/^[\w.-]+$/.test(key)) throw new Error(`Invalid key ${key}`);
    if (Buffer.byteLength(value) > 2048) throw new Error(`Too long: ${key}`);
    // Giving way here lets other calls run between two steps of a write, as on a phone.
    await new Promise(setImmediate);
  };
  return {
    getItemAsync: (key: string) => check(key).then(() => mockEntries.get(key) ?? null),
    setItemAsync: (key: string, value: string) =>
      check(key, value).then(() => void mockEntries.set(key, value)),
    deleteItemAsync: (key: string) => check(key).then(() => void mockEntries.delete(key)),
  };
});

const KEY = 'CognitoIdentityServiceProvider.id.ann+1@velmor.test.idToken';

test.each([0, 1, 599, 600, 601, 1200, 5000])(
  'a value of %p characters comes back',
  async (length) => {
    // '€' takes three bytes in UTF-8: 600 of them are 1800 bytes and fit in one entry, 1200 are
    // 3600 and don't.
    for (const character of ['a', '€']) {
      await secureStorage.setItem(KEY, character.repeat(length));
      expect(await readStore(KEY)).toBe(character.repeat(length));
    }
    expect(await secureStorage.getAllKeys()).toEqual([KEY]);
    await secureStorage.removeItem(KEY);
    expect(await readStore(KEY)).toBeNull();
    expect(await secureStorage.getAllKeys()).toEqual([]);
    // Looks at the store itself, where a forgotten piece would remain though the key is no longer
    // listed.
    expect(mockEntries.size).toBe(0);
  },
);

test('who reads while a value is replaced gets the old one or the new one', async () => {
  const [old, next] = ['o'.repeat(1500), 'n'.repeat(900)];
  await secureStorage.setItem(KEY, old);
  // Queued before the write, so this one gets the old value.
  const reads = [readStore(KEY)];
  const written = secureStorage.setItem(KEY, next);
  for (let read = 0; read < 8; read++) {
    await new Promise(setImmediate);
    reads.push(readStore(KEY));
  }
  await written;
  // Any mixture of pieces would add a third member to the set, and both whole values have to turn
  // up.
  expect(new Set(await Promise.all(reads))).toEqual(new Set([old, next]));
  await secureStorage.removeItem(KEY);
});

test('keys that differ only in characters that the store refuses stay apart', async () => {
  // 40 is the hexadecimal code of '@', so an encoding that spells it '_40_' must treat the
  // underscore as special too.
  const keys = ['a@b', 'a+b', 'a_b', 'a_40_b'];
  await Promise.all(keys.map((key) => secureStorage.setItem(key, key)));
  expect(await Promise.all(keys.map(readStore))).toEqual(keys);
  // The writes are queued in the order of the calls, so the list keeps that order.
  expect(await secureStorage.getAllKeys()).toEqual(keys);
});
