import { useCallback } from 'react';
import { useAppStore } from '../../store/hooks';
import type { SessionUser } from '../../types/user';
import { selectUser } from './selectors';
import { useSetUser } from './useSetUser';

/**
 * Waits for a change of the user's profile, loads the user anew, and gives whether it is saved. Where
 * the change gives no success, what is stored decides: perhaps only the answer was lost.
 */
export function useProfileSave() {
  const store = useAppStore();
  const { setUser } = useSetUser();
  return useCallback(
    async (change: Promise<{ success: boolean }>, isStored: (user: SessionUser) => boolean) => {
      const { success } = await change;
      const isLoaded = await setUser();
      const user = selectUser(store.getState());
      return success || (isLoaded && user !== null && isStored(user));
    },
    [store, setUser],
  );
}
