import { useEffect, useState } from 'react';
import { useIsSessionActive } from '../../../auth/session/useIsSessionActive';

/**
 * Loads what a form is filled with, once somebody is signed in. Tells whether that is under way; a
 * failed load ends it too. Keep `load` stable.
 */
export function useLoadForUser(load: () => Promise<unknown>): boolean {
  const { isLoggedIn } = useIsSessionActive();
  const [isLoaded, setIsLoaded] = useState(false);
  useEffect(() => {
    if (!isLoggedIn) return;
    let isCurrent = true;
    setIsLoaded(false);
    load().finally(() => {
      if (isCurrent) setIsLoaded(true);
    });
    return () => {
      isCurrent = false;
    };
  }, [isLoggedIn, load]);
  return isLoggedIn && !isLoaded;
}
