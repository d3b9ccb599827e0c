import { useCallback, useEffect, useState } from 'react';
import { useAfterGap } from '../../../frame/useAfterGap';
import type { AccountOperations } from '../../../store/connectors/withAccount';
import { WithdrawACHModal, type WithdrawACHModalProps } from './WithdrawACHModal';
import { WithdrawSetupACHModal } from './WithdrawSetupACHModal';

interface WithdrawMultiStepModalProps extends WithdrawACHModalProps {
  getSellerPayoutDetails: AccountOperations['getSellerPayoutDetails'];
}

/** How the user is paid out. The account for that has to be set up first. */
export function WithdrawMultiStepModal(props: WithdrawMultiStepModalProps) {
  const { getSellerPayoutDetails, ...view } = props;
  const { payoutData, state, onClose } = view;
  const [hasFailed, setHasFailed] = useState(false);
  const load = useCallback(async () => {
    const { success } = await getSellerPayoutDetails();
    setHasFailed(!success);
  }, [getSellerPayoutDetails]);
  const [hadPayoutData] = useState(Boolean(payoutData));
  useEffect(() => {
    if (!hadPayoutData) load();
  }, [hadPayoutData, load]);
  // The account is set up on pages of its provider, from where the user comes back.
  useAfterGap(load);

  return payoutData?.status === 'complete' ? (
    <WithdrawACHModal {...view} />
  ) : (
    <WithdrawSetupACHModal
      payoutData={payoutData}
      hasFailed={hasFailed}
      onRetry={load}
      state={state}
      onClose={onClose}
    />
  );
}
