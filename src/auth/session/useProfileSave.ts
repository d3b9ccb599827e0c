import { useCallback } from 'react';
import { useAppStore } from '../../store/hooks';
import type { SessionUser } from '../../types/user';
import { createSaveQueue } from './saveQueue';
import { selectUser } from './selectors';
import { useSetUser } from './useSetUser';

interface ProfileChange {
  change: () => Promise<{ success: boolean }>;
  /** What the user has from then on. */
  saved: Partial<SessionUser>;
  isStored: (user: SessionUser) => boolean;
}

const inOrder = createSaveQueue();
/** A consent to text messages alone waits for no name: its user may sign out meanwhile. */
const consentsInOrder = createSaveQueue();

/**
 * Changes the user's profile and gives whether it is saved. Where the change gives no success, what is
 * stored decides: perhaps only the answer was lost.
 */
export function useProfileSave() {
  const store = useAppStore();
  const { setUser } = useSetUser();
  return useCallback(
    ({ change, saved, isStored }: ProfileChange) => {
      const isConsentAlone = saved.smsConsent !== undefined && saved.phoneNumber === undefined;
      const run = isConsentAlone ? consentsInOrder : inOrder;
      return run(selectUser(store.getState())?.id, async (isStillSignedIn) => {
        const { success } = await change();
        if (!isStillSignedIn()) return success;
        if (success) {
          setUser(saved);
          return true;
        }
        const user = await setUser();
        return user !== undefined && isStored(user);
      });
    },
    [store, setUser],
  );
}
