import { useQuery } from '@tanstack/react-query';
import { cachedCall } from '../../api/queries';
import { useAfterGap } from '../../frame/useAfterGap';

/** For how long, in milliseconds, one answer serves the headers of all screens. */
const FRESH_TIME = 30_000;

interface HeaderRequest<T> {
  name: string;
  /** Whom the answer is for. Somebody else's is never given, nor kept. */
  userId?: string;
  isEnabled?: boolean;
  /** It may have changed elsewhere while nobody looked. */
  isAskedAfterGap?: boolean;
  send: () => Promise<T>;
}

/**
 * Asks for something that every header shows. Each screen has a header of its own, so they share
 * the answer, and it is asked for again only when a further screen opens some time later.
 */
export function useHeaderRequest<T>(request: HeaderRequest<T>) {
  const { name, userId, isEnabled = true, isAskedAfterGap = false, send } = request;
  const { data, refetch } = useQuery({
    ...cachedCall(
      userId ? ['user-header', name, userId] : ['header', name],
      // What only fills the store gives no answer of its own.
      async () => (await send()) ?? null,
    ),
    enabled: isEnabled,
    staleTime: FRESH_TIME,
    gcTime: 0,
    notifyOnChangeProps: ['data'],
  });
  useAfterGap(() => {
    if (isEnabled && isAskedAfterGap) refetch();
  });
  return data ?? undefined;
}
