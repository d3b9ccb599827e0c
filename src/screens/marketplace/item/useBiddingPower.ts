/*
 * Reads the user's bidding power from the store and offers a way to load it there; for guests that
 * does nothing.
 */
import { useCallback } from 'react';
import { accountOperations } from '../../../store/connectors/withAccount';
import { useAppSelector, useOperations } from '../../../store/hooks';

/** What the user can still spend, once it is known. */
export function useBiddingPower(userId?: string) {
  const { getUserBiddingPower } = useOperations(accountOperations);
  const loadBiddingPower = useCallback(async () => {
    if (userId) await getUserBiddingPower();
  }, [userId, getUserBiddingPower]);
  const answer = useAppSelector(({ account }) => account.userData?.biddingPower);
  // Undefined both before an answer has come and after one without a figure. Just the second
  // counts as missing, so loading isn't taken for failure.
  const power = answer?.data?.bidding_power;
  return {
    biddingPower: power,
    isPowerMissing: answer !== undefined && power === undefined,
    loadBiddingPower,
  };
}
