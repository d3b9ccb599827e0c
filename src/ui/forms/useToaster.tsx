import { useState } from 'react';
import { ToasterType } from '../../config/enums';
import { Toaster } from '../orv/toasts/Toaster';

const none = { type: ToasterType.error as ToasterType, message: '' };

/** A form's messages that belong to no field. One is shown at a time, until it has gone. */
export function useToaster() {
  const [{ type, message }, setToast] = useState(none);
  return {
    toast: (text: string, kind: ToasterType = ToasterType.error) =>
      setToast({ type: kind, message: text }),
    toaster: (
      <Toaster
        visible={message !== ''}
        content={message}
        toasterType={type}
        closeAlert={() => setToast(none)}
      />
    ),
  };
}
