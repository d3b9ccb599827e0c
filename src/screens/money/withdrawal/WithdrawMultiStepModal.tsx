import { useEffect, useState } from 'react';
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
  const [hadPayoutData] = useState(Boolean(payoutData));
  useEffect(() => {
    if (!hadPayoutData) getSellerPayoutDetails();
  }, [hadPayoutData, getSellerPayoutDetails]);
  // The account is set up on pages of its provider, from where the user comes back.
  useAfterGap(getSellerPayoutDetails);

  return payoutData?.status === 'complete' ? (
    <WithdrawACHModal {...view} />
  ) : (
    <WithdrawSetupACHModal payoutData={payoutData} state={state} onClose={onClose} />
  );
}
