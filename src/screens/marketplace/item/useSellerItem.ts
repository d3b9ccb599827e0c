/*
 * Loads the user's fixed-price listings into the store and picks the one with the given lot id
 * from there. Nothing loads until the caller runs `loadSellerItem`.
 */
import { useCallback, useState } from 'react';
import { commonOperations } from '../../../store/connectors/withCommon';
import { useAppSelector, useOperations } from '../../../store/hooks';

const ownListings = { responseType: 'Data', queryType: 'All', auctionType: 'Fixed_Price' } as const;

/** The listing as one of those that the user sells, if it is one. */
export function useSellerItem(lotId?: string, userId?: string) {
  const { getUserSellerList } = useOperations(commonOperations);
  const [sellerList, setSellerList] = useState<'loading' | 'loaded' | 'failed'>('loading');
  const loadSellerItem = useCallback(async () => {
    // Without a user the state stays 'loading'.
    if (!userId) return;
    const { success } = await getUserSellerList(ownListings);
    // A failed reload doesn't undo an earlier success: 'loaded' stays 'loaded', while 'loading'
    // becomes 'failed'.
    setSellerList((known) => (success || known === 'loaded' ? 'loaded' : 'failed'));
  }, [userId, getUserSellerList]);
  const sellerItem = useAppSelector(({ common }) =>
    common.userInfo?.userLotInfo?.sellerLots?.lots?.find(({ lot_id }) => lot_id === lotId),
  );
  return { sellerItem, sellerList, loadSellerItem };
}
