import { useEffect } from 'react';

/**
 * Most people open a lot next. Its page, and with it what all later parts of the app share, is
 * fetched once Home has drawn and has nothing else to do.
 */
export function useNextScreen(isDrawn: boolean): void {
  useEffect(() => {
    if (!isDrawn) return;
    const request = requestIdleCallback(() => {
      // Without a network there will be another chance: when a lot is opened.
      import('../lot/AuctionItem').catch(() => undefined);
    });
    return () => cancelIdleCallback(request);
  }, [isDrawn]);
}
