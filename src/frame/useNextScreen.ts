import { useEffect } from 'react';

/**
 * Fetches the screen that most people open next, once this one has drawn and has nothing else to do.
 * `load` is the `prefetch` of a `lazyScreen`.
 */
export function useNextScreen(load: () => Promise<unknown>, isDrawn = true): void {
  useEffect(() => {
    if (!isDrawn) return;
    const request = requestIdleCallback(() => {
      // Without a network there will be another chance: when the screen is opened.
      load().catch(() => undefined);
    });
    return () => cancelIdleCallback(request);
  }, [load, isDrawn]);
}
