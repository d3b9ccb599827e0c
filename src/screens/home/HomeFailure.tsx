import { useQueries } from '@tanstack/react-query';
import { LoadFailed } from '../../ui/LoadFailed';
import { lotRowQuery } from './rows/useHomeRows';

interface HomeFailureProps {
  /** Something other than the cached rows couldn't be loaded. */
  hasFailed?: boolean;
  /** The cached rows. */
  queryTypes: readonly string[];
  onRetry: () => unknown;
}

/** Tells once for all of Home that something on it could never be loaded. */
export function HomeFailure({ hasFailed, queryTypes, onRetry }: HomeFailureProps) {
  const isRowMissing = useQueries({
    // The rows load by themselves.
    queries: queryTypes.map((queryType) => ({ ...lotRowQuery(queryType), enabled: false })),
    combine: (rows) => rows.some(({ isLoadingError }) => isLoadingError),
  });
  return hasFailed || isRowMissing ? <LoadFailed onRetry={onRetry} /> : null;
}
