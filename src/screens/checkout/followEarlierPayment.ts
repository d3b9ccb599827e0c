import { type FollowSending, isNeverShown } from '../../auth/session/useOutcome';
import { joinPayment } from './orderPayments';
import type { PaymentOutcome } from './paidOrders';
import { describePayment, nameOrder } from './paymentTexts';

/** Tells by a toast what became of a payment, unless its checkout is open and does so. */
export function followEarlierPayment(follow: FollowSending, key: string, orderId: string): void {
  const { isSenderHere, tell } = follow(nameOrder(orderId));
  const hear = (outcome: PaymentOutcome) => {
    tell(describePayment(outcome), isNeverShown);
  };
  joinPayment({ orderId, key, isSenderHere, hear }, true);
}
