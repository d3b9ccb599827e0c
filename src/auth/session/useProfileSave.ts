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

/**
 * Changes the user's profile and gives whether it is saved. Where the change gives no success, what is
 * stored decides: perhaps only the answer was lost.
 */
export function useProfileSave() {
  const store = useAppStore();
  const { setUser } = useSetUser();
  return useCallback(
    ({ change, saved, isStored }: ProfileChange) =>
      inOrder(async (isStillSignedIn) => {
        const { success } = await change();
        if (!isStillSignedIn()) return success;
        if (success) {
          setUser(saved);
          return true;
        }
        const isLoaded = await setUser();
        const user = selectUser(store.getState());
        return isLoaded && user !== null && isStored(user);
      }),
    [store, setUser],
  );
}
