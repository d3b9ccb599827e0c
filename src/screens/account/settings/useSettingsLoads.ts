import { useCallback, useState } from 'react';
import { useLoadWhenShown } from '../../../frame/useAfterGap';
import { accountOperations } from '../../../store/connectors/withAccount';
import { useOperations } from '../../../store/hooks';

/** Loads what the settings show, also when the user comes back from another page or provider. */
export function useSettingsLoads() {
  const operations = useOperations(accountOperations);
  const { getUserBiddingPower, getSellerPayoutDetails } = operations;
  const { getUserShippingDetails, fetchUserPaymentCards } = operations;
  const [addressState, setAddressState] = useState<'loading' | 'failed' | undefined>('loading');
  const [areCardsKnown, setAreCardsKnown] = useState(false);

  const loadAddress = useCallback(async () => {
    const { hasFailed } = await getUserShippingDetails();
    setAddressState(hasFailed ? 'failed' : undefined);
  }, [getUserShippingDetails]);
  const loadCards = useCallback(async () => {
    await fetchUserPaymentCards();
    setAreCardsKnown(true);
  }, [fetchUserPaymentCards]);

  useLoadWhenShown(
    useCallback(() => {
      getUserBiddingPower();
      getSellerPayoutDetails();
      loadAddress();
    }, [getUserBiddingPower, getSellerPayoutDetails, loadAddress]),
  );
  return { addressState, loadAddress, areCardsKnown, loadCards };
}
