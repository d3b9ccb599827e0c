import { useCallback, useState } from 'react';
import { useLoadWhenShown } from '../../../frame/useAfterGap';
import { accountOperations } from '../../../store/connectors/withAccount';
import { useOperations } from '../../../store/hooks';

/** Loads what the settings show, also when the user comes back from another page or provider. */
export function useSettingsLoads() {
  const operations = useOperations(accountOperations);
  const { getUserBiddingPower, getSellerPayoutDetails, getUserShippingDetails } = operations;
  const [addressState, setAddressState] = useState<'loading' | 'failed' | undefined>('loading');

  const loadAddress = useCallback(async () => {
    const { isUnknown } = await getUserShippingDetails();
    setAddressState(isUnknown ? 'failed' : undefined);
  }, [getUserShippingDetails]);

  useLoadWhenShown(
    useCallback(() => {
      getUserBiddingPower();
      getSellerPayoutDetails();
      loadAddress();
    }, [getUserBiddingPower, getSellerPayoutDetails, loadAddress]),
  );
  return { addressState, loadAddress };
}
