import { useEffect, useRef } from 'react';
import { ToasterType } from '../../../config/enums';
import { showToast, type ToastKind } from './showToast';

interface ToasterProps {
  /** The toast is shown when this becomes true; a change of the text alone shows nothing new. */
  visible: boolean;
  content: string;
  toasterType: ToasterType;
  /** Called when the toast has gone. Take the toaster away then, or the next message won't show. */
  closeAlert?: () => void;
  /** Without effect on the phone, as are the next three. */
  pallet?: string;
  autoClose?: boolean;
  domNode?: unknown;
  timeoutInterval?: number;
}

export const toastKinds: { [type in ToasterType]: ToastKind } = {
  [ToasterType.error]: 'error',
  [ToasterType.warning]: 'info',
  [ToasterType.success]: 'success',
  [ToasterType.none]: 'info',
  [ToasterType.notification]: 'info',
};

/** Shows a toast for a message that a screen holds. Draws nothing itself. */
export function Toaster(props: ToasterProps) {
  const { visible } = props;
  const latest = useRef(props);
  useEffect(() => {
    latest.current = props;
  });

  useEffect(() => {
    if (!visible) return;
    const { toasterType, content } = latest.current;
    showToast({
      type: toastKinds[toasterType],
      text1: content,
      onHide: () => latest.current.closeAlert?.(),
    });
  }, [visible]);

  return null;
}
