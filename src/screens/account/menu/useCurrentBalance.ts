/*
 * Reads the balance from the store and keeps it fresh, asking again when the screen is shown and
 * when a payment ends. The answer isn't used directly: the amount comes from the store.
 */
import { useCallback, useState } from 'react';
import { useLoadWhenShown } from '../../../frame/useAfterGap';
import { accountOperations } from '../../../store/connectors/withAccount';
import { useAppSelector, useOperations } from '../../../store/hooks';
import { CENTS, formatKnownAmount } from '../../../utils/money/currency';
import { usePaymentEnds } from '../../paying/paymentEnds';

/** What the user has at the house. There is no amount before it is known. */
export function useCurrentBalance(): { balance?: string; isLoading: boolean } {
  const { getCurrentBalance } = useOperations(accountOperations);
  const balance = useAppSelector(({ account }) => account.userData?.currentBalance);
  // Lowered after the first load, whether it succeeded or failed, and not raised again, so reloads
  // don't hide a known amount.
  const [isLoading, setIsLoading] = useState(true);
  // Memoized, since two hooks receive it.
  const load = useCallback(() => {
    getCurrentBalance().finally(() => setIsLoading(false));
  }, [getCurrentBalance]);
  useLoadWhenShown(load);
  usePaymentEnds(load);
  return { balance: formatKnownAmount(balance, CENTS), isLoading };
}
