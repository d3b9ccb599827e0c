import { useRef, useState } from 'react';
import { ToasterType } from '../../config/enums';
import { Toaster } from '../orv/toasts/Toaster';

interface Message {
  id: number;
  type: ToasterType;
  text: string;
}

const isError = ({ type }: Message) => type === ToasterType.error;

/**
 * A form's messages that belong to no field. One is shown at a time, until it has gone; only an error
 * doesn't wait for the end of good news.
 */
export function useToaster() {
  const [shown, setShown] = useState<Message>();
  const count = useRef(0);

  const toast = (text: string, type: ToasterType = ToasterType.error) => {
    if (!text) return;
    count.current += 1;
    const next: Message = { id: count.current, type, text };
    setShown((current) => (!current || (isError(next) && !isError(current)) ? next : current));
  };

  return {
    toast,
    toaster: shown ? (
      <Toaster
        key={shown.id}
        visible
        content={shown.text}
        toasterType={shown.type}
        // The toast that gave way to an error ends after that has come.
        closeAlert={() => setShown((current) => (current === shown ? undefined : current))}
      />
    ) : null,
  };
}
