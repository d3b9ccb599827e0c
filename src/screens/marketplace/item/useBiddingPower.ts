import { useCallback } from 'react';
import { accountOperations } from '../../../store/connectors/withAccount';
import { useAppSelector, useOperations } from '../../../store/hooks';

/** What the user can still spend; 0 until it is known. */
export function useBiddingPower(userId?: string) {
  const { getUserBiddingPower } = useOperations(accountOperations);
  const loadBiddingPower = useCallback(() => {
    if (userId) getUserBiddingPower();
  }, [userId, getUserBiddingPower]);
  const biddingPower = useAppSelector(({ account }) =>
    Number(account.userData?.biddingPower?.data?.bidding_power ?? 0),
  );
  return { biddingPower, loadBiddingPower };
}
