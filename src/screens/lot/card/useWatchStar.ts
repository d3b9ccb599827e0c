import { useState } from 'react';
import { track } from '../../../analytics/productAnalytics';
import { selectIsAuthenticated } from '../../../auth/session/selectors';
import { useAppSelector } from '../../../store/hooks';
import { checkForWatchList } from '../../../utils/search/lotLists';

/**
 * Starts to add a lot to the user's watch list or to remove it. Gives the request, or false when
 * there is none, as for a guest who is asked to sign in first.
 */
export type WatchRequest = (lotId: string, add: boolean) => false | Promise<unknown>;

/** The star of a lot: follows the stored watch list, and a press until it is answered. */
export function useWatchStar(id: string, title?: string, addToWatchList?: WatchRequest) {
  const isStored = useAppSelector((state) => {
    const watched = state.common.userInfo?.userLotInfo?.watchlistLots?.lotIds;
    return selectIsAuthenticated(state) && checkForWatchList(watched ?? [], id);
  });
  const [press, setPress] = useState<{ isWatched: boolean }>();
  const isWatched = press?.isWatched ?? isStored;

  const toggle = () => {
    if (!addToWatchList) return;
    const request = addToWatchList(id, !isWatched);
    track('lot-item-card-add-to-watch', { title, id });
    if (!request) return;
    const newPress = { isWatched: !isWatched };
    setPress(newPress);
    // The store has the outcome by then: a failed press flips back.
    request.finally(() => setPress((newest) => (newest === newPress ? undefined : newest)));
  };

  return { isWatched, toggle };
}
