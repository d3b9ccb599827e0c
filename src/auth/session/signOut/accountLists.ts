import type { QueryClient } from '@tanstack/react-query';

/** The user's lot lists are cached under keys that begin with the list's title and this ending. */
export const ACCOUNT_LIST_KEY_END = '-lots';

/**
 * Drops the user's lot lists. A list that is still on the screen empties, and isn't asked for again:
 * the service would only refuse.
 */
export function forgetAccountLists(queryClient: QueryClient): void {
  const queries = queryClient
    .getQueryCache()
    .findAll({ predicate: ({ queryKey }) => String(queryKey[0]).endsWith(ACCOUNT_LIST_KEY_END) });
  for (const query of queries) {
    query.reset();
    queryClient.getQueryCache().remove(query);
  }
}
