import { useRef } from 'react';
import type { View } from 'react-native';
import { focusOn, watchFocus } from '../../../platform/focus';

/**
 * Gives the props of the view around a button and its pop-out: Escape closes the pop-out, and so
 * does the focus when it leaves. The button, which needs the ref, gets the focus back.
 */
export function usePopoutKeys(isOpen: boolean, onClose: () => void) {
  const button = useRef<View>(null);
  const onKey = (key: string) => {
    if (key !== 'Escape') return;
    focusOn(button.current);
    onClose();
  };
  return { button, keys: isOpen ? watchFocus({ onKey, onLeave: onClose }) : undefined };
}
