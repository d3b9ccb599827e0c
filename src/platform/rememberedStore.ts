import type { KeyValueStore } from './storage';

/** Keeps what was read or written in memory: reading a secure store takes its time. */
export function remember(store: KeyValueStore) {
  const known = new Map<string, Promise<string | null>>();

  /** A failure is no answer: the next read tries again. */
  function keep(key: string, value: Promise<string | null>): Promise<string | null> {
    known.set(key, value);
    value.catch(() => {
      if (known.get(key) === value) known.delete(key);
    });
    return value;
  }

  async function change(key: string, value: string | null, done: Promise<void>): Promise<void> {
    // Whoever reads meanwhile waits for what comes of it.
    keep(
      key,
      done.then(
        () => value,
        () => store.getItem(key),
      ),
    );
    await done;
  }

  return {
    getItem: (key: string) => known.get(key) ?? keep(key, store.getItem(key)),
    setItem: (key: string, value: string) => change(key, value, store.setItem(key, value)),
    removeItem: (key: string) => change(key, null, store.removeItem(key)),
    getAllKeys: () => store.getAllKeys(),
    /** Somebody else has changed the store. */
    forget: () => known.clear(),
  };
}
