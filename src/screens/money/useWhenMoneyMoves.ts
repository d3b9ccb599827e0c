import { useCallback, useEffect, useRef } from 'react';
import { useAfterGap } from '../../frame/useAfterGap';
import { usePaymentEnds } from '../paying/paymentEnds';

/**
 * For what a page shows of the user's money: runs when the page is shown again, after every gap, and
 * when a payment or a payout ends.
 */
export function useWhenMoneyMoves(askAgain: () => void): void {
  const newest = useRef(askAgain);
  useEffect(() => {
    newest.current = askAgain;
  }, [askAgain]);
  useAfterGap(askAgain);
  usePaymentEnds(useCallback(() => newest.current(), []));
}
