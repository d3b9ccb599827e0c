import { useCallback } from 'react';
import { useWhileShown } from '../../frame/useWhileShown';

const listeners = new Set<() => void>();

/**
 * Whoever pays, buys or offers in the user's name, or pays out, tells here when that has ended, well
 * or badly.
 */
export function notePaymentEnd(): void {
  for (const listener of listeners) listener();
}

/**
 * For pages that show what was paid, offered or is due: runs when one of these ends while they are in
 * front. Keep `load` stable.
 */
export function usePaymentEnds(load: () => void): void {
  useWhileShown(
    useCallback(() => {
      listeners.add(load);
      return () => listeners.delete(load);
    }, [load]),
  );
}
