import { useState } from 'react';
import type { WithdrawalResult } from '../../../api/normalizers/balance';
import { selectUser } from '../../../auth/session/selectors';
import {
  isNeverShown,
  type Outcome,
  unknownOutcome,
  useOutcome,
} from '../../../auth/session/useOutcome';
import { ToasterType } from '../../../config/enums';
import { FeatureFlagsEnum } from '../../../flags/featureFlag';
import useDecision from '../../../flags/useDecision';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import type { AccountOperations } from '../../../store/connectors/withAccount';
import { useAppSelector, useAppStore } from '../../../store/hooks';
import type { BalanceWithdrawalStatus } from '../../../types/account';
import { useAction } from '../../../ui/useAction';
import { notePaymentEnd } from '../../paying/paymentEnds';
import { sendAlone, useIsPayoutUnderWay } from '../withdrawal/payoutLock';
import { withdrawOnce } from '../withdrawal/withdrawOnce';

export interface WithdrawalLoads {
  /** Whether money can be withdrawn; nothing while that isn't known. */
  isBalanceWithdrawableData?: BalanceWithdrawalStatus;
  getIsBalanceWithdrawable: AccountOperations['getIsBalanceWithdrawable'];
  setError: (type: ToasterType) => void;
}

const { modal } = translationKeys.Account.balance;

function describe(answer?: WithdrawalResult): Outcome {
  if (!answer) return unknownOutcome;
  return answer.statusCode === 200
    ? {
        isDone: true,
        title: appI18n.string(modal.success),
        reason: appI18n.string(modal.successExplain),
      }
    : { isDone: false, title: answer.errorMessage ?? '' };
}

/** Whether the form for payouts opens, and what it sends. */
export function useWithdrawal(props: WithdrawalLoads) {
  const { isBalanceWithdrawableData: status, getIsBalanceWithdrawable, setError } = props;
  const store = useAppStore();
  const userId = useAppSelector(selectUser)?.id;
  const { follow } = useOutcome();
  const hasPending = useDecision(FeatureFlagsEnum.balanceV2).decision.enabled;
  const showsPayouts = useDecision(FeatureFlagsEnum.switchBalanceToPayouts).decision.enabled;
  const needsTaxForm = hasPending && !showsPayouts;
  const [isOpen, setIsOpen] = useState(false);

  const { run: open, isRunning: isOpening } = useAction(async () => {
    if (needsTaxForm && !status) {
      const { success } = await getIsBalanceWithdrawable();
      if (!success) return setError(ToasterType.error);
      const { userData } = store.getState().account;
      if (userData?.isBalanceWithdrawableData?.requiresVerifiedTin) return;
    }
    setIsOpen(true);
  });

  const withdraw = (amount: string, isWindowShown: () => boolean) =>
    sendAlone(userId, async () => {
      const { tell } = follow();
      const outcome = describe(await withdrawOnce(amount, userId));
      notePaymentEnd();
      // The form shows nothing but success.
      tell(outcome, outcome.isDone ? isWindowShown : isNeverShown);
      return outcome.isDone;
    });

  return {
    isBlocked: needsTaxForm && status?.requiresVerifiedTin === true,
    isOpen,
    isOpening,
    open,
    close: () => setIsOpen(false),
    withdraw,
    isSending: useIsPayoutUnderWay(userId),
  };
}
