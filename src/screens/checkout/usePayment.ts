import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useAction } from '../../ui/useAction';
import type { PaymentOutcome } from './orderPayments';

/**
 * Runs one payment of the order at a time. When it is paid, its confirmation opens: at once, or when
 * the user comes back to the screen.
 */
export function usePayment(
  orderId: string | undefined,
  isInFront: boolean,
  onFailure: (text: string) => void,
) {
  const { dispatch } = useNavigation();
  const [isPaid, setIsPaid] = useState(false);
  const [isConfirmationDue, setIsConfirmationDue] = useState(false);

  const { run: pay, isRunning: isPaying } = useAction(
    async (how: () => Promise<PaymentOutcome | undefined>) => {
      const outcome = await how();
      if (outcome?.isPaid) {
        setIsPaid(true);
        setIsConfirmationDue(true);
      } else if (outcome?.errorMessage) onFailure(outcome.errorMessage);
    },
  );

  useEffect(() => {
    if (!isConfirmationDue || !isInFront) return;
    setIsConfirmationDue(false);
    dispatch(StackActions.push('confirmation', { orderId }));
  }, [isConfirmationDue, isInFront, dispatch, orderId]);

  return { pay, isPaying, isPaid };
}
