/*
 * Checks the memory that remember puts in front of a slow store. A map plays the device, and its
 * mocked getItem counts how often a read gets past the memory. All tests share one store, so both
 * the map and the memory are emptied before each.
 */
import { remember } from './rememberedStore';

const entries = new Map<string, string>();
const device = {
  getItem: jest.fn(async (key: string) => entries.get(key) ?? null),
  setItem: jest.fn(async (key: string, value: string) => void entries.set(key, value)),
  removeItem: async (key: string) => void entries.delete(key),
  getAllKeys: async () => [...entries.keys()],
};
const store = remember(device);

beforeEach(() => {
  entries.clear();
  store.forget();
  device.getItem.mockClear();
});

test('each entry is read once, until another window has changed the store', async () => {
  entries.set('token', 'old');
  // The second read starts before the first has ended, and has to share its promise.
  expect(await Promise.all([store.getItem('token'), store.getItem('token')])).toEqual([
    'old',
    'old',
  ]);
  expect(await store.getItem('none')).toBeNull();
  expect(await store.getItem('none')).toBeNull();
  // One read for 'token' and one for 'none': a null is remembered like any value.
  expect(device.getItem).toHaveBeenCalledTimes(2);
  entries.set('token', 'of another window');
  store.forget();
  expect(await store.getItem('token')).toBe('of another window');
});

test('changes are known at once and reach the device', async () => {
  const written = store.setItem('token', 'new');
  // The write is still pending here; the read waits for its outcome instead of asking the device.
  expect(await store.getItem('token')).toBe('new');
  await written;
  expect(entries.get('token')).toBe('new');
  await store.removeItem('token');
  expect(await store.getItem('token')).toBeNull();
  expect(device.getItem).not.toHaveBeenCalled();
});

test('what failed is not remembered', async () => {
  entries.set('token', 'old');
  device.setItem.mockRejectedValueOnce(new Error('full'));
  await expect(store.setItem('token', 'new')).rejects.toThrow('full');
  // A failed write leaves neither 'new' nor a gap: the device is asked what it still holds.
  expect(await store.getItem('token')).toBe('old');
  store.forget();
  device.getItem.mockRejectedValueOnce(new Error('locked'));
  await expect(store.getItem('token')).rejects.toThrow('locked');
  expect(await store.getItem('token')).toBe('old');
});
