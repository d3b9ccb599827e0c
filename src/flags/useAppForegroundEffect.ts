import { useEffect } from 'react';
import { getAppState, onAppStateChange } from '../platform/appState';

/** Calls back each time the app returns from the background. Keep the callback stable. */
export function useAppForegroundEffect(callback: () => void): void {
  useEffect(() => {
    let previous = getAppState();
    return onAppStateChange((state) => {
      const wasAway = previous === 'inactive' || previous === 'background';
      previous = state;
      if (wasAway && state === 'active') callback();
    });
  }, [callback]);
}
