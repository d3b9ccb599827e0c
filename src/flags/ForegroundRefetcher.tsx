/*
 * Keeps flags fresh across absences of the app. Mounting stores the current time, and each return
 * to the foreground compares the stored time with the clock. When it is too old, the client
 * fetches and a new refresh time goes down through the context, which makes the flag hooks below
 * read again.
 */
import { type ReactNode, useCallback, useContext, useEffect, useRef, useState } from 'react';
import { storage } from '../platform/storage';
import { FeatureFlagRefreshContext, useFeatureFlagProvider } from './contexts';
import { useAppForegroundEffect } from './useAppForegroundEffect';

const LAST_FETCHED_KEY = 'feature-flag-last-fetched';
const TIME_TO_LIVE = 120_000;

/** Fetches the flags again when the app comes back after more than two minutes. */
export function ForegroundRefetcher({ onRefetch }: { onRefetch: () => void }) {
  const client = useFeatureFlagProvider();
  // Set only once the first time is stored. If that write fails, returns to the foreground are
  // ignored for as long as this component stays mounted.
  const isInitialTimeStored = useRef(false);

  useEffect(() => {
    const now = Date.now();
    storage.setItem(LAST_FETCHED_KEY, String(now)).then(
      () => {
        console.log('Initial last fetch happened at ', now);
        isInitialTimeStored.current = true;
      },
      (error: unknown) => console.error(error),
    );
  }, []);

  const refetchWhenOld = useCallback(async () => {
    if (!isInitialTimeStored.current) {
      console.log('First fetch not done yet');
      return;
    }
    try {
      const stored = await storage.getItem(LAST_FETCHED_KEY);
      if (stored) {
        const lastFetched = Number.parseInt(stored, 10);
        console.log('Last fetched at ', lastFetched);
        const elapsed = Date.now() - lastFetched;
        // At exactly 120,000 ms the flags still count as fresh; 120,001 refetches. A stored text
        // that is no number gives NaN, which fails this comparison and so refetches too.
        if (elapsed <= TIME_TO_LIVE) return;
        console.log('Time passed ', elapsed, ' is greater than TTL ', TIME_TO_LIVE);
      } else {
        console.log('No last fetched time, refetching');
      }
    } catch (error) {
      console.error(error);
      return;
    }
    try {
      console.log('Refetching feature flags');
      await client.fetch();
      await storage.setItem(LAST_FETCHED_KEY, String(Date.now()));
      console.log('Saved last fetched time');
    } catch (error) {
      console.error(error);
    }
    // Reached after a failed fetch as well, so readers look again anyway. The stored time is then
    // unchanged, and the next return tries once more.
    onRefetch();
  }, [client, onRefetch]);

  useAppForegroundEffect(refetchWhenOld);
  return null;
}

/** Its children see the later of the two refetches: this one and that of the provider above. */
export function RefetchWrapper({ children }: { children: ReactNode }) {
  // With an outer time of 1000 and an own time of 3000 the children get 3000; before either
  // refetch they get 0.
  const outerRefresh = useContext(FeatureFlagRefreshContext);
  const [refetchedAt, setRefetchedAt] = useState<number>();
  const handleRefetch = useCallback(() => setRefetchedAt(Date.now()), []);
  return (
    <FeatureFlagRefreshContext.Provider value={Math.max(outerRefresh ?? 0, refetchedAt ?? 0)}>
      {children}
      <ForegroundRefetcher onRefetch={handleRefetch} />
    </FeatureFlagRefreshContext.Provider>
  );
}
