import type { ReactElement } from 'react';

export interface PaymentProviderProps {
  publishableKey: string;
  merchantIdentifier: string;
  children: ReactElement;
}

/** The payment kit exists on the phone only; a browser shows the same screens without it. */
export function PaymentProvider({ children }: PaymentProviderProps) {
  return children;
}
