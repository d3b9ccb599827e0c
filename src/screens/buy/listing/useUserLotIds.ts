import { useCallback, useEffect } from 'react';
import { useIsSessionActive } from '../../../auth/session/useIsSessionActive';
import { commonOperations } from '../../../store/connectors/withCommon';
import { useOperations } from '../../../store/hooks';

/** Loads which lots the user watches and which are the user's own. Gives the way to ask again. */
export function useUserLotIds(): () => void {
  const { isLoggedIn } = useIsSessionActive();
  const { getUserWatchList, getUserSellerList } = useOperations(commonOperations);
  const load = useCallback(() => {
    if (!isLoggedIn) return;
    getUserWatchList({ responseType: 'Id' });
    getUserSellerList({ responseType: 'Id', queryType: 'All' });
  }, [isLoggedIn, getUserWatchList, getUserSellerList]);
  useEffect(load, [load]);
  return load;
}
