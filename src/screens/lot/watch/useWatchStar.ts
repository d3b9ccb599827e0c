import { track } from '../../../analytics/productAnalytics';
import { useIsWatched } from './useIsWatched';

/** Starts to add a lot to the user's watch list or to remove it, as `useWatchList` gives it. */
export type WatchRequest = (lotId: string, add: boolean) => unknown;

/** The star of a lot card. */
export function useWatchStar(id: string, title?: string, addToWatchList?: WatchRequest) {
  const isWatched = useIsWatched(id);
  const toggle = () => {
    if (!addToWatchList) return;
    addToWatchList(id, !isWatched);
    track('lot-item-card-add-to-watch', { title, id });
  };
  return { isWatched, toggle };
}
