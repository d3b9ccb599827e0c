import { showToast } from '../../ui/orv/toasts/showToast';
import { useIsMounted } from '../../ui/useIsMounted';

/**
 * For a window that sends something and shows what came of it. The answer may come when the window
 * was closed: `tellLateRefusal` then shows a refusal in a toast.
 */
export function useLateRefusal() {
  const isOpen = useIsMounted();
  const tellLateRefusal = (title: string, reason?: string) => {
    if (!isOpen.current) showToast({ type: 'error', text1: title, text2: reason });
  };
  return { isOpen, tellLateRefusal };
}
