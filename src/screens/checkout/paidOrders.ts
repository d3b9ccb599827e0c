import { toOutcome } from '../../api/http/failures';
import { getOrderDetails } from '../../api/orders/orders';
import { appI18n } from '../../i18n/i18n';
import { translationKeys } from '../../i18n/laterTexts';
import { followSession } from '../../platform/identity/sessionEntries';
import type { CheckoutPaymentMethodId } from '../../types/checkout';
import { getConfirmationHeadingText } from '../../utils/account/orderConfirmation';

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

const known = new Map<string, { outcome: PaymentOutcome; isSessionOpen: () => boolean }>();

export function paid(orderId: string, paymentMethod?: CheckoutPaymentMethodId): PaymentOutcome {
  const outcome = { isPaid: true, paymentMethod };
  known.set(orderId, { outcome, isSessionOpen: followSession() });
  return outcome;
}

export const unpaid = (errorMessage?: string): PaymentOutcome => ({
  isPaid: false,
  errorMessage: errorMessage ?? appI18n.string(translationKeys.checkout.errorFields.notThrough),
});

/** What a paid order is headed, also where nobody tells how it was paid. */
export function getPaidHeading(paymentMethod?: CheckoutPaymentMethodId): string {
  return paymentMethod
    ? getConfirmationHeadingText(paymentMethod)
    : appI18n.string(translationKeys.checkout.confirmation.orderConfirmed);
}

/** How an order was paid that the app knows to be paid, for when it can't be loaded. */
export function findPaidOrder(orderId: string | undefined): PaymentOutcome | undefined {
  const { outcome, isSessionOpen } = known.get(String(orderId)) ?? {};
  return isSessionOpen?.() ? outcome : undefined;
}

/** Asks the services whether the order is paid, and how; nothing when they don't tell. */
export async function askWhetherPaid(orderId: string): Promise<PaymentOutcome | undefined> {
  const answer = toOutcome(await getOrderDetails(orderId));
  const { invoiceStatus, paymentMethod } = (answer.ok && answer.data.data) || {};
  if (!invoiceStatus) return undefined;
  return isOrderPaid(invoiceStatus) ? paid(orderId, paymentMethod) : unpaid();
}

const LONGEST_PAUSE_MS = 30_000;

/** Goes on asking until the services tell, or the session ends. */
export async function findOutWhetherPaid(orderId: string): Promise<PaymentOutcome | undefined> {
  const isSessionOpen = followSession();
  for (let pause = 1000; ; pause = Math.min(pause * 2, LONGEST_PAUSE_MS)) {
    await new Promise((resolve) => setTimeout(resolve, pause));
    if (!isSessionOpen()) return undefined;
    const outcome = await askWhetherPaid(orderId);
    if (outcome) return outcome;
  }
}
