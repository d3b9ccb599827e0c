import { useCallback, useEffect, useRef, useState } from 'react';
import { useIsInFront } from '../../frame/useIsInFront';

interface StoredListOptions<Query> {
  /** What the page shows at first. */
  first: Query;
  /** Whether the store holds the list of a query: several pages put theirs there. */
  isStored: (query: Query) => boolean;
  load: (query: Query) => Promise<{ success: boolean }>;
}

interface Shown<Query> {
  query: Query;
  state: 'due' | 'loading' | 'refreshing' | 'loaded' | 'failed';
}

/**
 * A list that a page loads into the store and shows from there. It loads when the page opens, and
 * when the page comes back to the front and finds another one's list. Until the answer to its newest
 * request is there, it is loading.
 */
export function useStoredList<Query>({ first, isStored, load }: StoredListOptions<Query>) {
  const isInFront = useIsInFront();
  const [shown, setShown] = useState<Shown<Query>>({ query: first, state: 'due' });
  const { query, state } = shown;
  const isDue = state === 'due' || (state === 'loaded' && !isStored(query));

  const latest = useRef({ shown, isDue, load });
  useEffect(() => {
    latest.current = { shown, isDue, load };
  });

  const start = useCallback(async (next: Shown<Query>, onFailure: Shown<Query>) => {
    setShown(next);
    const { success } = await latest.current.load(next.query);
    const end: Shown<Query> = success ? { query: next.query, state: 'loaded' } : onFailure;
    // By now the page may show something else.
    setShown((now) => (now === next ? end : now));
  }, []);

  /** Shows another list, or the same one anew. */
  const show = useCallback(
    (wanted: Query) =>
      start({ query: wanted, state: 'loading' }, { query: wanted, state: 'failed' }),
    [start],
  );

  /** The same without a spinner: the old rows stay until the new ones are there. */
  const refresh = useCallback(
    (wanted: Query = latest.current.shown.query) => {
      const { shown: before, isDue: isMissing } = latest.current;
      const hasRows = before.state === 'loaded' || before.state === 'refreshing';
      if (!hasRows || isMissing) return show(wanted);
      const kept: Shown<Query> = { query: before.query, state: 'loaded' };
      return start({ query: wanted, state: 'refreshing' }, kept);
    },
    [start, show],
  );

  useEffect(() => {
    if (isInFront && isDue) show(query);
  }, [isInFront, isDue, query, show]);

  return {
    query,
    isLoading: isDue || state === 'loading',
    hasFailed: state === 'failed',
    show,
    refresh,
  };
}
