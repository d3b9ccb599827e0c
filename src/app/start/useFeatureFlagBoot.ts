import { useCallback } from 'react';
import { useFeatureFlagProvider } from '../../flags/contexts';

/** Starts the flag client. The function stays the same as long as the client does. */
export function useFeatureFlagBoot(): () => Promise<void> {
  const client = useFeatureFlagProvider();
  return useCallback(() => client.start(), [client]);
}
