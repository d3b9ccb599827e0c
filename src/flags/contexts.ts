import { createContext, useContext } from 'react';
import type { FeatureFlagClient } from '../platform/featureFlags';

export const FeatureFlagContext = createContext<FeatureFlagClient | undefined>(undefined);

/** When the flags were last fetched again (epoch milliseconds). Every flag hook reads anew then. */
export const FeatureFlagRefreshContext = createContext<number | undefined>(undefined);

export function useFeatureFlagProvider(): FeatureFlagClient {
  const client = useContext(FeatureFlagContext);
  if (!client) {
    throw new Error('useFeatureFlagProvider must be used within a FeatureFlagsProvider');
  }
  return client;
}
