import { isUnanswered } from '../../api/http/failures';
import { submitPaymentForCheckout } from '../../api/orders/checkout';
import { type Follower, joinSending, sendOnce } from '../../auth/session/sendings';
import { inOneWindow } from '../../platform/windowLock';
import type { CheckoutPaymentMethodId } from '../../types/checkout';
import { notePaymentEnd } from '../paying/paymentEnds';
import {
  askWhetherPaid,
  findJustPaid,
  type OrderOfUser,
  type PaymentOutcome,
  paidNow,
  unpaid,
} from './paidOrders';

/** Who pays an order, or has paid it. */
export interface Payer extends OrderOfUser {
  isSenderHere: () => boolean;
  /** Told how a payment ended, and before that, if so, that nobody can tell yet. */
  hear: (outcome: PaymentOutcome) => void;
}

/** An order that was paid in another way than this page's was paid elsewhere. */
function follow(payer: Payer, paymentMethod?: CheckoutPaymentMethodId): Follower<PaymentOutcome> {
  const { key, isSenderHere, hear } = payer;
  return {
    key,
    isSenderHere,
    notedAs: 'payment',
    async ask() {
      const found = await askWhetherPaid(payer);
      if (found?.isPaid === false) return 'absent';
      return found && { ...found, isElsewhere: found.paymentMethod !== paymentMethod };
    },
    hear(found, isOwn) {
      if (found) notePaymentEnd();
      const outcome = found === 'absent' ? unpaid() : (found ?? {});
      hear(isOwn ? outcome : { ...outcome, isElsewhere: true });
    },
  };
}

/** Hears of a payment that was made on another page, or before the app was started anew. */
export const joinPayment = (payer: Payer, isFallback?: boolean) =>
  joinSending(follow(payer), isFallback);

/**
 * Pays an order, unless that has happened: elsewhere, or by an earlier try whose answer was lost.
 * Where nobody can tell, nothing is paid.
 */
export function payOrder(
  payer: Payer,
  paymentMethod: CheckoutPaymentMethodId,
  calculationId: string,
  paymentId?: string,
): void {
  const { orderId, key } = payer;
  const findPayment = async () => {
    const found = payer.isSenderHere() ? await askWhetherPaid(payer) : undefined;
    return found && { ...found, isElsewhere: true };
  };
  sendOnce({
    ...follow(payer, paymentMethod),
    what: `${paymentMethod} ${paymentId}`,
    // Another window sees what this one has noted only some milliseconds later.
    send: (goOut) =>
      inOneWindow(key, async () => {
        const before = await findPayment();
        if (before?.isPaid) return before;
        if (!payer.isSenderHere()) return unpaid();

        // One of another window is followed, also where nobody can tell yet what became of it.
        if (!(await goOut(undefined))) return undefined;
        if (!before) return unpaid();
        const answer = await submitPaymentForCheckout(
          paymentMethod,
          orderId,
          calculationId,
          paymentId,
        );
        if (answer.statusCode === 200) return paidNow(key, paymentMethod);
        if (isUnanswered(answer)) return undefined;
        const after = await findPayment();
        return after?.isPaid ? after : unpaid(answer.errorMessage);
      }),
  });
}

/** Lets the buyer pay elsewhere. Who comes back without having paid knows it, and is told nothing. */
export function payElsewhere(payer: Payer, pay: () => Promise<boolean>): void {
  const follower = follow(payer, 'ach');
  /** The buyer has come back, and no other window has sent a payment: what isn't there won't come. */
  let isBack = false;
  sendOnce({
    ...follower,
    what: 'ach',
    async ask(before) {
      const found = await follower.ask(before);
      return found === 'absent' && isBack ? { isPaid: false } : found;
    },
    async send(goOut) {
      const justPaid = await findJustPaid(payer.key);
      if (justPaid) return { ...justPaid, isElsewhere: true };
      if (await pay().catch(() => false)) return paidNow(payer.key, 'ach');
      isBack = await goOut(undefined);
      return undefined;
    },
  });
}
