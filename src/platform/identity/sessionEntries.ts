import { createQueue } from '../queue';
import { secureStorage } from '../secureStorage';
import type { KeyValueStore } from '../storage';

let session = 0;
let isOpen = true;
const inOrder = createQueue();

/** Tells, at any later time, whether the session of now still lasts. */
export function followSession(): () => boolean {
  const followed = session;
  return () => isOpen && followed === session;
}

/** Whether somebody can be signed in now. */
export const isSessionOpen = () => isOpen;

/** From now on a session may be stored. */
export function openSession(): void {
  isOpen = true;
}

/** Voids all work for the session that is under way: nothing of it is stored any more. */
export function closeSession(): void {
  isOpen = false;
  session += 1;
}

/**
 * The tokens on the device. Changes take effect in the order of their calls, and a token that
 * arrives after its session has ended isn't written.
 */
export const sessionEntries: KeyValueStore = {
  getItem: (key) => secureStorage.getItem(key),
  setItem(key, value) {
    const isCurrent = followSession();
    return inOrder(async () => {
      if (isCurrent()) await secureStorage.setItem(key, value);
    });
  },
  removeItem: (key) => inOrder(() => secureStorage.removeItem(key)),
  getAllKeys: () => secureStorage.getAllKeys(),
};
