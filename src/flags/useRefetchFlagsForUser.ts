import { useEffect, useRef } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '../store/store';
import { useFeatureFlagProvider } from './contexts';

interface Options {
  enabled?: boolean;
  onRefetch: () => void;
}

/** Flags are decided for each user: another user means another fetch. */
export function useRefetchFlagsForUser({ enabled = true, onRefetch }: Options): void {
  const client = useFeatureFlagProvider();
  const userId = useSelector((state: RootState) => state.session.user?.id);
  const fetchedFor = useRef<string | undefined>(undefined);
  useEffect(() => {
    if (!enabled || userId === fetchedFor.current) return;
    // The analytics client has to hear of the user first: flags are asked for under its user id.
    const timer = setTimeout(() => {
      fetchedFor.current = userId;
      client.fetch().then(onRefetch, () => undefined);
    }, 0);
    return () => clearTimeout(timer);
  }, [client, enabled, userId, onRefetch]);
}
