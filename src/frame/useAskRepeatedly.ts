import { useCallback } from 'react';
import { useWhileShown } from './useWhileShown';

const nothing = () => {};

/**
 * Asks every so many milliseconds while the screen is shown, for what others decide and no live
 * message tells. Keep `ask` stable.
 */
export function useAskRepeatedly(isWaiting: boolean, ask: () => unknown, everyMs: number): void {
  useWhileShown(
    useCallback(() => {
      if (!isWaiting) return nothing;
      const timer = setInterval(ask, everyMs);
      return () => clearInterval(timer);
    }, [isWaiting, ask, everyMs]),
  );
}
