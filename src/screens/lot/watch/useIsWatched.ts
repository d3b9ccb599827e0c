import { selectIsAuthenticated, selectUser } from '../../../auth/session/selectors';
import { useAppSelector } from '../../../store/hooks';
import { useWish } from '../../../ui/wishes';
import { checkForWatchList } from '../../../utils/search/lotLists';

/** Whether the user watches a lot: as the last press wished it, otherwise as the store knows it. */
export function useIsWatched(lotId: string): boolean {
  const isStored = useAppSelector((state) => {
    const watched = state.common.userInfo?.userLotInfo?.watchlistLots?.lotIds;
    return selectIsAuthenticated(state) && checkForWatchList(watched ?? [], lotId);
  });
  const userId = useAppSelector((state) => selectUser(state)?.id);
  return useWish(userId, lotId) ?? isStored;
}
