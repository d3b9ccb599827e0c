import type { QueryClient } from '@tanstack/react-query';

/** What everybody gets the same answer to, by the first part of its key. */
const publicQueries: unknown[] = ['auctions', 'header', 'lot', 'lotsData'];

/**
 * Drops all cached answers but the public ones. What is still on the screen empties, and isn't asked
 * for again: the service would only refuse.
 */
export function forgetUserQueries(queryClient: QueryClient): void {
  const queries = queryClient
    .getQueryCache()
    .findAll({ predicate: ({ queryKey }) => !publicQueries.includes(queryKey[0]) });
  for (const query of queries) {
    query.reset();
    queryClient.getQueryCache().remove(query);
  }
}
