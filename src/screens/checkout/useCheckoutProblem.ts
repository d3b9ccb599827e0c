import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { ToasterType } from '../../config/enums';
import { hideToast, showToast } from '../../ui/orv/toasts/showToast';

export interface CheckoutProblem {
  text: string;
  /** It can't be mended here: it stands in a window, not in a toast. */
  isModal?: boolean;
}

/**
 * What went wrong last. The toast of a problem closes it when it hides; one that another problem has
 * replaced, or that belongs to a screen beneath, closes nothing.
 */
export function useCheckoutProblem(isInFront: boolean, onClose: () => void) {
  const [problem, setProblem] = useState<CheckoutProblem>();

  const closeProblem = (closed?: CheckoutProblem) => {
    if (!closed || closed !== problem) return;
    setProblem(undefined);
    onClose();
  };
  const closeLater = useEffectEvent(closeProblem);
  useEffect(() => {
    if (!problem || problem.isModal || !isInFront) return;
    showToast({ type: 'error', text1: problem.text, onHide: () => closeLater(problem) });
    return hideToast;
  }, [problem, isInFront]);

  /** For the sections, which report in the way of all forms. */
  const setError = useCallback((type: ToasterType, text: string) => {
    if (type === ToasterType.error && text) setProblem({ text });
  }, []);

  return { problem, setProblem, closeProblem, setError };
}
