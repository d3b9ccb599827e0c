/*
 * Starts the loads behind the settings and tells how far they have come. User, bidding power,
 * payout details and address load whenever useLoadWhenShown runs its callback; cards wait until
 * the caller uses loadCards. The loading values start out set and aren't set again, so they
 * describe the first load only.
 */
import { useCallback, useState } from 'react';
import { useSetUser } from '../../../auth/session/useSetUser';
import { useLoadWhenShown } from '../../../frame/useAfterGap';
import { accountOperations } from '../../../store/connectors/withAccount';
import { useOperations } from '../../../store/hooks';

/** Loads what the settings show, also when the user comes back from another page or provider. */
export function useSettingsLoads() {
  const operations = useOperations(accountOperations);
  const { getUserBiddingPower, getSellerPayoutDetails } = operations;
  const { getUserShippingDetails, fetchUserPaymentCards } = operations;
  const { setUser } = useSetUser();
  const [addressState, setAddressState] = useState<'loading' | 'failed' | undefined>('loading');
  const [areCardsLoading, setAreCardsLoading] = useState(true);
  const [isPayoutLoading, setIsPayoutLoading] = useState(true);

  const loadAddress = useCallback(async () => {
    const { isUnknown } = await getUserShippingDetails();
    // Undefined means that the load has ended with a known answer. A later load that fails turns
    // it into 'failed' again.
    setAddressState(isUnknown ? 'failed' : undefined);
  }, [getUserShippingDetails]);
  const loadCards = useCallback(async () => {
    await fetchUserPaymentCards();
    setAreCardsLoading(false);
  }, [fetchUserPaymentCards]);

  useLoadWhenShown(
    useCallback(() => {
      // None of these is awaited, so a slow answer to one doesn't hold up the others.
      setUser();
      getUserBiddingPower();
      getSellerPayoutDetails().then(() => setIsPayoutLoading(false));
      loadAddress();
    }, [setUser, getUserBiddingPower, getSellerPayoutDetails, loadAddress]),
  );
  return { addressState, loadAddress, areCardsLoading, loadCards, isPayoutLoading };
}
