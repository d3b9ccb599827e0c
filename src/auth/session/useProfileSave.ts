import { useCallback } from 'react';
import { followSession } from '../../platform/identity/sessionEntries';
import { useAppStore } from '../../store/hooks';
import type { SessionUser } from '../../types/user';
import { selectUser } from './selectors';
import { useSetUser } from './useSetUser';

interface ProfileChange {
  /** The answer to it. */
  change: Promise<{ success: boolean }>;
  /** What the user has from then on. */
  saved: Partial<SessionUser>;
  isStored: (user: SessionUser) => boolean;
}

/**
 * Waits for a change of the user's profile, loads the user anew, and gives whether it is saved. Where
 * the change gives no success, what is stored decides: perhaps only the answer was lost.
 */
export function useProfileSave() {
  const store = useAppStore();
  const { setUser } = useSetUser();
  return useCallback(
    async ({ change, saved, isStored }: ProfileChange) => {
      const isStillSignedIn = followSession();
      const { success } = await change;
      if (success) {
        if (isStillSignedIn()) setUser(saved);
        return true;
      }
      const isLoaded = await setUser();
      const user = selectUser(store.getState());
      return isLoaded && user !== null && isStored(user);
    },
    [store, setUser],
  );
}
