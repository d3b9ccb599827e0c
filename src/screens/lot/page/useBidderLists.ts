import { useEffect } from 'react';
import { useAfterGap } from '../../../frame/useAfterGap';
import { commonOperations } from '../../../store/connectors/withCommon';
import { useAppSelector, useOperations } from '../../../store/hooks';

const ids = { responseType: 'Id', queryType: 'All' } as const;

/** Loads what bidding needs to know of the user, and gives the lists of lots that they are part of. */
export function useBidderLists(userId?: string) {
  const { getUserWatchList, getUserSellerList, checkUserPaymentCards, checkUserShippingDetails } =
    useOperations(commonOperations);
  useEffect(() => {
    if (!userId) return;
    let isWanted = true;
    const loads = [
      () => getUserWatchList(ids),
      () => getUserSellerList(ids),
      checkUserPaymentCards,
      checkUserShippingDetails,
    ];
    // One after the other: the lot comes first.
    const run = async () => {
      for (const load of loads) if (isWanted) await load();
    };
    run();
    return () => {
      isWanted = false;
    };
  }, [
    userId,
    getUserWatchList,
    getUserSellerList,
    checkUserPaymentCards,
    checkUserShippingDetails,
  ]);

  // Another window may have changed them.
  useAfterGap(() => {
    if (userId) getUserWatchList(ids);
  });

  const lists = useAppSelector(({ common }) => common.userInfo?.userLotInfo);
  return {
    userId,
    sellerLotIds: lists?.sellerLots?.lotIds,
    outbidLotIds: lists?.outbidLots?.lotIds,
    winningLotIds: lists?.winningLots?.lotIds,
  };
}
