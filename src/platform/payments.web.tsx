import type { PaymentProviderProps } from './payments';
import { cardStandIn } from './payments/cardStandIn';

/** The payment kit exists on the phone only; a browser shows the same screens without it. */
export function PaymentProvider({ children }: PaymentProviderProps) {
  return children;
}

export const { CardEntry, useCardPayments } = cardStandIn;
