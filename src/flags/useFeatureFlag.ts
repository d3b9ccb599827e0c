// The client answers anew after a refresh, when nothing has changed that the compiler looks at.
'use no memo';

import { useContext, useMemo } from 'react';
import { FeatureFlagRefreshContext, useFeatureFlagProvider } from './contexts';
import useDecision from './useDecision';
import { flagValueToVariantValue, variantToFlagNumberValue, variantToFlagValue } from './variants';

/** Whether a remote flag is on. It is read again only after a fetch. */
export function useFeatureFlag(key: string, defaultValue = false): boolean {
  const client = useFeatureFlagProvider();
  const refreshedAt = useContext(FeatureFlagRefreshContext);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a refresh changes what the client answers
  return useMemo(
    () => variantToFlagValue(client.variant(key, flagValueToVariantValue(defaultValue))),
    [client, key, defaultValue, refreshedAt],
  );
}

export function useFeatureFlagNumber(key: string, defaultValue = 0): number {
  const client = useFeatureFlagProvider();
  const refreshedAt = useContext(FeatureFlagRefreshContext);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a refresh changes what the client answers
  return useMemo(
    () => variantToFlagNumberValue(client.variant(key, String(defaultValue))),
    [client, key, defaultValue, refreshedAt],
  );
}

/** The remote flag where the service has one, else the app's own decision. */
export function useLegacyFeatureFlagMaybe(key: string): boolean | undefined {
  const client = useFeatureFlagProvider();
  const { decision, clientReady } = useDecision(key);
  const variant = client.variant(key);
  if (variant.value) return variantToFlagValue(variant);
  return clientReady ? decision.enabled : undefined;
}

export function useLegacyFeatureFlag(key: string, defaultValue = false): boolean {
  return useLegacyFeatureFlagMaybe(key) ?? defaultValue;
}
