import { toOutcome } from '../../api/http/failures';
import { submitPaymentForCheckout } from '../../api/orders/checkout';
import { getOrderDetails } from '../../api/orders/orders';
import { appI18n, translationKeys } from '../../i18n/i18n';

export interface PaymentOutcome {
  isPaid: boolean;
  /** Why not. */
  errorMessage?: string;
}

/** What an order reads that is paid, or on its way to be: it must not be paid again. */
const paidStatuses = new Set<string | undefined>(['Paid', 'User_Submitted', 'Payment_Processing']);

export function isOrderPaid(status: string | undefined): boolean {
  return paidStatuses.has(status);
}

/** Payments that still run, by order. They go on when their screen is left, or opened anew. */
const running = new Map<string, Promise<PaymentOutcome>>();

/** Pays an order once at a time, whichever screen asks for it. */
function payOnce(orderId: string, pay: () => Promise<PaymentOutcome>): Promise<PaymentOutcome> {
  const started = running.get(orderId);
  if (started) return started;
  const payment = pay().finally(() => running.delete(orderId));
  running.set(orderId, payment);
  return payment;
}

const failed = (errorMessage?: string): PaymentOutcome => ({
  isPaid: false,
  errorMessage: errorMessage ?? appI18n.string(translationKeys.checkout.errorFields.genericIssue),
});

/** Asks the services whether the order is paid; nothing when they don't tell. */
async function askWhetherPaid(orderId: string): Promise<boolean | undefined> {
  const answer = toOutcome(await getOrderDetails(orderId));
  return answer.ok ? isOrderPaid(answer.data.data?.invoiceStatus) : undefined;
}

type PaymentDetails = Parameters<typeof submitPaymentForCheckout>;

/**
 * Pays an order, unless that has happened: elsewhere, or by an earlier try whose answer was lost.
 * Where nobody can tell, nothing is paid.
 */
export function payOrder(...details: PaymentDetails): Promise<PaymentOutcome> {
  const [, orderId] = details;
  return payOnce(orderId, async () => {
    const wasPaid = await askWhetherPaid(orderId);
    if (wasPaid !== false) return wasPaid ? { isPaid: true } : failed();
    const { statusCode, errorMessage } = await submitPaymentForCheckout(...details);
    if (statusCode === 200 || (await askWhetherPaid(orderId))) return { isPaid: true };
    return failed(errorMessage);
  });
}

/** Lets the buyer pay elsewhere. Whatever that ends with, only the order itself tells the truth. */
export function payElsewhere(
  orderId: string,
  pay: () => Promise<boolean>,
): Promise<PaymentOutcome> {
  return payOnce(orderId, async () => {
    const hasSucceeded = await pay().catch(() => false);
    return { isPaid: hasSucceeded || (await askWhetherPaid(orderId)) === true };
  });
}
