import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { ToasterType } from '../../config/enums';
import { hideToast, showToast } from '../../ui/orv/toasts/showToast';

export interface CheckoutProblem {
  text: string;
  /** It can't be mended here: it stands in a window, not in a toast. */
  isModal?: boolean;
}

/**
 * What went wrong last. A problem is closed when its toast hides, but not when the toast has to make
 * way for another one, or goes with its screen.
 */
export function useCheckoutProblem(isInFront: boolean, onClose: () => void) {
  const [problem, setProblem] = useState<CheckoutProblem>();

  const closeProblem = () => {
    setProblem(undefined);
    onClose();
  };
  const closeWithToast = useEffectEvent(closeProblem);
  useEffect(() => {
    if (!problem || problem.isModal || !isInFront) return;
    let isShown = true;
    const onHide = () => {
      if (!isShown) return;
      isShown = false;
      closeWithToast();
    };
    showToast({ type: 'error', text1: problem.text, onHide });
    return () => {
      if (!isShown) return;
      isShown = false;
      hideToast();
    };
  }, [problem, isInFront]);

  /** For the sections, which report in the way of all forms. */
  const setError = useCallback((type: ToasterType, text: string) => {
    if (type === ToasterType.error && text) setProblem({ text });
  }, []);

  return { problem, setProblem, closeProblem, setError };
}
