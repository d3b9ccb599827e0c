import { toOutcome } from '../../api/http/failures';
import { submitPaymentForCheckout } from '../../api/orders/checkout';
import { notePaymentEnd } from '../paying/paymentEnds';
import {
  askWhetherPaid,
  findOutWhetherPaid,
  type PaymentOutcome,
  paid,
  unpaid,
} from './paidOrders';

/** Told how a payment ended, and before that, if so, that nobody can tell yet. */
export type HearPayment = (outcome: PaymentOutcome) => void;

interface Payment {
  hear: HearPayment;
  isUnknown?: boolean;
  end?: Promise<void>;
}

/** Payments that still run, by order. They go on when their screen is left, or opened anew. */
const running = new Map<string, Payment>();

export const isBeingPaid = (orderId: string) => running.has(orderId);

/** Follows a payment that runs, in place of the screen that did so before. */
export function joinPayment(orderId: string, hear: HearPayment): Promise<void> | undefined {
  const payment = running.get(orderId);
  if (!payment) return undefined;
  payment.hear = (outcome) => hear({ ...outcome, isElsewhere: true });
  if (payment.isUnknown) hear({});
  return payment.end;
}

/** Pays an order once at a time, whichever screen asks for it. */
function payOnce(
  orderId: string,
  hear: HearPayment,
  pay: () => Promise<PaymentOutcome | undefined>,
): Promise<void> {
  const joined = joinPayment(orderId, hear);
  if (joined) return joined;
  const payment: Payment = { hear };
  const run = async () => {
    let outcome = await pay();
    if (outcome && outcome.isPaid === undefined) {
      payment.isUnknown = true;
      payment.hear(outcome);
      outcome = await findOutWhetherPaid(orderId);
    }
    running.delete(orderId);
    notePaymentEnd();
    if (outcome) payment.hear(outcome);
  };
  running.set(orderId, payment);
  payment.end = run();
  return payment.end;
}

type PaymentDetails = Parameters<typeof submitPaymentForCheckout>;

/**
 * Pays an order, unless that has happened: elsewhere, or by an earlier try whose answer was lost.
 * Where nobody can tell, nothing is paid.
 */
export function payOrder(hear: HearPayment, ...details: PaymentDetails): Promise<void> {
  const [paymentMethod, orderId] = details;
  return payOnce(orderId, hear, async () => {
    const before = await askWhetherPaid(orderId);
    if (!before) return unpaid();
    if (before.isPaid) return { ...before, isElsewhere: true };

    const answer = await submitPaymentForCheckout(...details);
    if (answer.statusCode === 200) return paid(orderId, paymentMethod);
    const after = await askWhetherPaid(orderId);
    if (after?.isPaid) return after;
    const sent = toOutcome(answer);
    const isRefused = !sent.ok && sent.reason === 'refused';
    return isRefused ? unpaid(answer.errorMessage) : (after ?? {});
  });
}

/** Lets the buyer pay elsewhere. Who comes back without having paid knows it. */
export function payElsewhere(
  hear: HearPayment,
  orderId: string,
  pay: () => Promise<boolean>,
): Promise<void> {
  return payOnce(orderId, hear, async () => {
    const hasSucceeded = await pay().catch(() => false);
    if (hasSucceeded) return paid(orderId, 'ach');
    const outcome = (await askWhetherPaid(orderId)) ?? {};
    return outcome.isPaid === false ? undefined : outcome;
  });
}
