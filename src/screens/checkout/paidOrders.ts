import { toOutcome } from '../../api/http/failures';
import { getOrderDetails } from '../../api/orders/orders';
import { isMinuteOver } from '../../auth/session/sendings';
import { appI18n } from '../../i18n/i18n';
import { translationKeys } from '../../i18n/laterTexts';
import { followSession } from '../../platform/identity/sessionEntries';
import type { CheckoutPaymentMethodId } from '../../types/checkout';

export interface PaymentOutcome {
  /** Missing while nobody can tell. */
  isPaid?: boolean;
  paymentMethod?: CheckoutPaymentMethodId;
  /** Why it isn't paid. */
  errorMessage?: string;
  /** It was paid from another screen or device, maybe in another way than this screen shows. */
  isElsewhere?: boolean;
}

/** What an order reads that is paid, or on its way to be: it must not be paid again. */
const paidStatuses = new Set<string | undefined>(['Paid', 'User_Submitted', 'Payment_Processing']);

export function isOrderPaid(status: string | undefined): boolean {
  return paidStatuses.has(status);
}

interface KnownPayment {
  outcome: PaymentOutcome;
  at: number;
  isSessionOpen: () => boolean;
}

const known = new Map<string, KnownPayment>();

export function paid(orderId: string, paymentMethod?: CheckoutPaymentMethodId): PaymentOutcome {
  const outcome = { isPaid: true, paymentMethod };
  known.set(orderId, { outcome, at: Date.now(), isSessionOpen: followSession() });
  return outcome;
}

export const unpaid = (errorMessage?: string): PaymentOutcome => ({
  isPaid: false,
  errorMessage: errorMessage ?? appI18n.string(translationKeys.checkout.errorFields.notThrough),
});

/** How an order was paid that the app knows to be paid, for when it can't be loaded. */
export function findPaidOrder(orderId: string | undefined): PaymentOutcome | undefined {
  const { outcome, isSessionOpen } = known.get(String(orderId)) ?? {};
  return isSessionOpen?.() ? outcome : undefined;
}

/** The same while the order itself may still read unpaid: for a minute, the payment's answer counts. */
export function findJustPaidOrder(orderId: string | undefined): PaymentOutcome | undefined {
  const { at = 0 } = known.get(String(orderId)) ?? {};
  return isMinuteOver(at) ? undefined : findPaidOrder(orderId);
}

/** Asks the services whether the order is paid, and how; nothing when they don't tell. */
export async function askWhetherPaid(orderId: string): Promise<PaymentOutcome | undefined> {
  const answer = toOutcome(await getOrderDetails(orderId));
  const { invoiceStatus, paymentMethod } = (answer.ok && answer.data.data) || {};
  if (!invoiceStatus) return undefined;
  if (isOrderPaid(invoiceStatus)) return paid(orderId, paymentMethod);
  return findJustPaidOrder(orderId) ?? unpaid();
}
