import { onlineManager, QueryClient, queryOptions } from '@tanstack/react-query';
import { onNetworkChange } from '../platform/network';
import { toOutcome } from './http/failures';

/** The cache of server queries. A failed call is for the user to repeat, not for the cache. */
export function createQueryClient(): QueryClient {
  onlineManager.setEventListener(onNetworkChange);
  return new QueryClient({
    defaultOptions: {
      queries: {
        retry: false,
        networkMode: 'always',
        // Returning to the app or to its window reloads nothing.
        refetchOnWindowFocus: false,
        // Back online, only what has nothing to show yet loads by itself.
        refetchOnReconnect: ({ state }) => state.data === undefined,
      },
    },
  });
}

/** The answer as it is. Throws for a failed one, which is how a cached call tells of it. */
export function orThrow<Answer>(answer: Answer): Answer {
  const outcome = toOutcome(answer);
  if (!outcome.ok) throw new Error(`Not loaded: ${outcome.reason}`);
  return outcome.data;
}

/**
 * A call whose answer the cache keeps, as `useQuery(cachedCall(['lot', slug], () => getLots([slug])))`.
 * A call that failed throws here, so that what was loaded before stays on the screen. Decide by
 * `data` and `isLoadingError`, never by `error`: a failed repeat sets that, too.
 */
export function cachedCall<Answer>(
  queryKey: readonly unknown[],
  call: (signal: AbortSignal) => Promise<Answer>,
) {
  return queryOptions({
    queryKey,
    queryFn: async ({ signal }) => orThrow(await call(signal)),
  });
}
