import { useCallback } from 'react';
import { followSession } from '../../platform/identity/sessionEntries';
import { useAppStore } from '../../store/hooks';
import type { SessionUser } from '../../types/user';
import { selectUser } from './selectors';
import { useSetUser } from './useSetUser';

interface ProfileChange {
  change: () => Promise<{ success: boolean }>;
  /** What the user has from then on. */
  saved: Partial<SessionUser>;
  isStored: (user: SessionUser) => boolean;
}

/** It may be that of a page that was left: a newer change mustn't arrive before it. */
let lastAnswer: Promise<unknown> = Promise.resolve();

/**
 * Changes the user's profile, one change after the other, and gives whether it is saved. Where the
 * change gives no success, what is stored decides: perhaps only the answer was lost.
 */
export function useProfileSave() {
  const store = useAppStore();
  const { setUser } = useSetUser();
  return useCallback(
    async ({ change, saved, isStored }: ProfileChange) => {
      const isStillSignedIn = followSession();
      const answer = lastAnswer.then(() => (isStillSignedIn() ? change() : { success: false }));
      lastAnswer = answer.catch(() => undefined);
      const { success } = await answer;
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
