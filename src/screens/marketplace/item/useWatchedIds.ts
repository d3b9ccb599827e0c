import { useCallback } from 'react';
import { useLoadWhenShown } from '../../../frame/useAfterGap';
import { commonOperations } from '../../../store/connectors/withCommon';
import { useOperations } from '../../../store/hooks';

/** Loads which lots the user watches, by which all stars are marked. */
export function useWatchedIds(userId?: string): void {
  const { getUserWatchList } = useOperations(commonOperations);
  useLoadWhenShown(
    useCallback(() => {
      if (userId) getUserWatchList({ responseType: 'Id', queryType: 'All' });
    }, [userId, getUserWatchList]),
  );
}
