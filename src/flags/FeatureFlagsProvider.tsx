// Saving the context's file makes a new context, but compiled code would keep the old one's provider.
'use no memo';

import { type ReactNode, useCallback, useState } from 'react';
import { env } from '../config/env';
import { createFeatureFlagClient, type FeatureFlagClient } from '../platform/featureFlags';
import { FeatureFlagContext, FeatureFlagRefreshContext } from './contexts';
import { RefetchWrapper } from './ForegroundRefetcher';
import { useRefetchFlagsForUser } from './useRefetchFlagsForUser';

/**
 * Separates the choice of factory from the building of the client: the API key is read when the
 * returned function runs, not when the module loads.
 */
export function makeInitializeFeatureFlags(
  createClient: (apiKey: string) => FeatureFlagClient,
): () => FeatureFlagClient {
  return () => createClient(env.amplitude.apiKey);
}

export const initializeFeatureFlags = makeInitializeFeatureFlags(createFeatureFlagClient);

/**
 * A component of its own because a hook called in FeatureFlagsProviderBase itself could not see
 * the contexts which that component provides.
 */
function Refetcher({ enabled, onRefetch }: { enabled: boolean; onRefetch: () => void }) {
  useRefetchFlagsForUser({ enabled, onRefetch });
  return null;
}

export function FeatureFlagsProviderBase({ children }: { children: ReactNode }) {
  // Stays false until start succeeds, which holds back the refetch for a changed user.
  const [enabled, setEnabled] = useState(false);
  const [refetchedAt, setRefetchedAt] = useState<number>();
  const handleRefetch = useCallback(() => setRefetchedAt(Date.now()), []);
  // The initializer keeps one client object across renders. A new object each time would render
  // every reader of the context again.
  const [client] = useState(() => {
    console.log('Initializing feature flags');
    const created = initializeFeatureFlags();
    return {
      // When the inner start fails, neither state changes and the caller gets the rejection.
      start: async () => {
        await created.start();
        setEnabled(true);
        // The app may have stopped waiting for this answer: whoever read a default reads again.
        setRefetchedAt(Date.now());
      },
      fetch: () => created.fetch(),
      variant: (key: string, fallback?: string) => created.variant(key, fallback),
    } satisfies FeatureFlagClient;
  });
  return (
    <FeatureFlagContext.Provider value={client}>
      <FeatureFlagRefreshContext.Provider value={refetchedAt}>
        {children}
        <Refetcher enabled={enabled} onRefetch={handleRefetch} />
      </FeatureFlagRefreshContext.Provider>
    </FeatureFlagContext.Provider>
  );
}

/**
 * RefetchWrapper has to sit inside the base, since it needs both the client and the outer refresh
 * time.
 */
export function FeatureFlagsProvider({ children }: { children: ReactNode }) {
  return (
    <FeatureFlagsProviderBase>
      <RefetchWrapper>{children}</RefetchWrapper>
    </FeatureFlagsProviderBase>
  );
}
