import { useEffect, useEffectEvent } from 'react';
import { showToast } from '../../ui/orv/toasts/showToast';
import { useIsMounted } from '../../ui/useIsMounted';
import type { CheckoutProblem } from './recovery';

/**
 * Shows a problem that needs no window. It is closed when its toast hides, but not when the toast has
 * to make way for another one, or goes with its screen. Only what became of a payment keeps its time
 * when the screen is left.
 */
export function useProblemToast(
  problem: CheckoutProblem | undefined,
  isInFront: boolean,
  onClose: () => void,
): void {
  const closeWithToast = useEffectEvent(onClose);
  // It must be told of the end before the effect below is.
  const isMounted = useIsMounted();
  const shown = isInFront || problem?.isOutcome ? problem : undefined;
  useEffect(() => {
    if (!shown || shown.isModal) return;
    let isShown = true;
    const onHide = () => {
      if (!isShown) return;
      isShown = false;
      closeWithToast();
    };
    const { text, isOutcome } = shown;
    const takeBack = showToast({ type: 'error', text1: text, isKept: isOutcome, onHide });
    return () => {
      if (!isShown) return;
      isShown = false;
      if (isMounted.current || !isOutcome) takeBack();
    };
  }, [shown, isMounted]);
}
