import { useCallback, useEffect, useState } from 'react';
import type { ToasterType } from '../../../config/enums';
import { useIsInFront } from '../../../frame/useIsInFront';
import { showToast } from '../../../ui/orv/toasts/showToast';
import { toastKinds } from '../../../ui/orv/toasts/Toaster';

export type PageToast = (type: ToasterType, text: string) => void;

/** Shows a toast, but never on another page: one that comes late waits for the user's return. */
export function usePageToast(): PageToast {
  const isInFront = useIsInFront();
  const [message, setMessage] = useState<{ type: ToasterType; text: string }>();

  useEffect(() => {
    if (!message || !isInFront) return;
    showToast({ type: toastKinds[message.type], text1: message.text });
    setMessage(undefined);
  }, [message, isInFront]);

  return useCallback((type, text) => setMessage({ type, text }), []);
}
