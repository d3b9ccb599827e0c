import { useEffect, useEffectEvent } from 'react';
import { showToast } from '../../ui/orv/toasts/showToast';
import type { CheckoutProblem } from './recovery';

/**
 * Shows a problem that needs no window. It is closed when its toast hides, but not when the toast has
 * to make way for another one, or goes with its screen.
 */
export function useProblemToast(
  problem: CheckoutProblem | undefined,
  isInFront: boolean,
  onClose: () => void,
): void {
  const closeWithToast = useEffectEvent(onClose);
  useEffect(() => {
    if (!problem || problem.isModal || !isInFront) return;
    let isShown = true;
    const onHide = () => {
      if (!isShown) return;
      isShown = false;
      closeWithToast();
    };
    const { text, isOutcome } = problem;
    const takeBack = showToast({ type: 'error', text1: text, isKept: isOutcome, onHide });
    return () => {
      if (!isShown) return;
      isShown = false;
      takeBack();
    };
  }, [problem, isInFront]);
}
