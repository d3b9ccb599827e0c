import { useState } from 'react';
import { selectUser } from '../../../auth/session/selectors';
import { useSender } from '../../../auth/session/useSender';
import { ToasterType } from '../../../config/enums';
import { FeatureFlagsEnum } from '../../../flags/featureFlag';
import useDecision from '../../../flags/useDecision';
import type { AccountOperations } from '../../../store/connectors/withAccount';
import { useAppStore } from '../../../store/hooks';
import type { BalanceWithdrawalStatus } from '../../../types/account';
import { useAction } from '../../../ui/useAction';
import { withdrawOnce } from '../withdrawal/withdrawOnce';

export interface WithdrawalLoads {
  /** Whether money can be withdrawn; nothing while that isn't known. */
  isBalanceWithdrawableData?: BalanceWithdrawalStatus;
  getIsBalanceWithdrawable: AccountOperations['getIsBalanceWithdrawable'];
  setError: (type: ToasterType) => void;
}

/** Whether the form for payouts opens, and what it sends. */
export function useWithdrawal(props: WithdrawalLoads, loadAmounts: () => Promise<void>) {
  const { isBalanceWithdrawableData: status, getIsBalanceWithdrawable, setError } = props;
  const store = useAppStore();
  const { followSender } = useSender();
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

  const { run: withdraw, isRunning: isSending } = useAction(async (amount: string) => {
    const isSenderHere = followSender();
    const answer = await withdrawOnce(amount, selectUser(store.getState())?.id);
    const isDone = answer.statusCode === 200;
    if (isSenderHere(isDone) && !isDone) await loadAmounts();
    return answer;
  });

  return {
    isBlocked: needsTaxForm && status?.requiresVerifiedTin === true,
    isOpen,
    isOpening,
    open,
    close: () => setIsOpen(false),
    withdraw,
    isSending,
  };
}
