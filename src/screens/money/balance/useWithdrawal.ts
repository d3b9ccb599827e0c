/*
 * Holds the state of the payout form and starts payouts from it. Opening may first load the
 * withdrawal status, which decides whether a tax form stands in the way. Sending is tracked under
 * a shared key and not in this hook, so closing the form, or mounting it anew, doesn't lose a
 * payout that is under way.
 */
import { useState } from 'react';
import { useIsUnderWay, useSendingKey, useUnknown } from '../../../auth/session/underWay';
import { useOutcome } from '../../../auth/session/useOutcome';
import { ToasterType } from '../../../config/enums';
import { FeatureFlagsEnum } from '../../../flags/featureFlag';
import useDecision from '../../../flags/useDecision';
import type { AccountOperations } from '../../../store/connectors/withAccount';
import { useAppStore } from '../../../store/hooks';
import type { BalanceWithdrawalStatus } from '../../../types/account';
import { useAction } from '../../../ui/useAction';
import { type PayoutForm, payOut } from '../withdrawal/payouts';

export interface WithdrawalLoads {
  /** Whether money can be withdrawn; nothing while that isn't known. */
  isBalanceWithdrawableData?: BalanceWithdrawalStatus;
  getIsBalanceWithdrawable: AccountOperations['getIsBalanceWithdrawable'];
  setError: (type: ToasterType) => void;
}

/** Whether the form for payouts opens, and what it sends. */
export function useWithdrawal(props: WithdrawalLoads) {
  const { isBalanceWithdrawableData: status, getIsBalanceWithdrawable, setError } = props;
  const store = useAppStore();
  const key = useSendingKey('payout');
  const { follow } = useOutcome();
  const hasPending = useDecision(FeatureFlagsEnum.balanceV2).decision.enabled;
  const showsPayouts = useDecision(FeatureFlagsEnum.switchBalanceToPayouts).decision.enabled;
  // The tax check applies with the newer balance alone. If the payout flag is on too, it is
  // skipped.
  const needsTaxForm = hasPending && !showsPayouts;
  const [isOpen, setIsOpen] = useState(false);

  const { run: open, isRunning: isOpening } = useAction(async () => {
    // A status that is already known isn't loaded again. If the request fails, the form stays
    // closed and an error is shown.
    if (needsTaxForm && !status) {
      const { success } = await getIsBalanceWithdrawable();
      if (!success) return setError(ToasterType.error);
      // Read from the store because `status` still holds the value from the render in which the
      // press happened.
      const { userData } = store.getState().account;
      if (userData?.isBalanceWithdrawableData?.requiresVerifiedTin) return;
    }
    setIsOpen(true);
  });

  return {
    isBlocked: needsTaxForm && status?.requiresVerifiedTin === true,
    isOpen,
    isOpening,
    open,
    // Hides the form and nothing more. A payout that was sent goes on.
    close: () => setIsOpen(false),
    withdraw: (amount: string, form: PayoutForm) => {
      // Without a key a payout couldn't be tracked, so none is sent.
      if (key) payOut(key, follow(), amount, form);
    },
    isSending: useIsUnderWay(key),
    unknownAmount: useUnknown(key)?.what,
  };
}
