import { toOutcome } from '../../api/http/failures';
import { getOrderDetails } from '../../api/orders/orders';
import { readNote, writeNote } from '../../auth/session/sendingNotes';
import { isMinuteOver } from '../../auth/session/sendings';
import { appI18n } from '../../i18n/i18n';
import { translationKeys } from '../../i18n/laterTexts';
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

/** By the keys of their payments: no other user finds them. */
const known = new Map<string, PaymentOutcome>();

function paid(key: string, paymentMethod?: CheckoutPaymentMethodId): PaymentOutcome {
  const outcome = { isPaid: true, paymentMethod };
  known.set(key, outcome);
  return outcome;
}

export const unpaid = (errorMessage?: string): PaymentOutcome => ({
  isPaid: false,
  errorMessage: errorMessage ?? appI18n.string(translationKeys.checkout.errorFields.notThrough),
});

/** How an order was paid that the app knows to be paid, even if it reads unpaid or can't load. */
export const findPaidOrder = (key = '') => known.get(key);

/** Begins the key of the note that a payment has once the services have called it successful. */
const JUST_PAID = 'just paid ';

/**
 * For a minute the answer to a payment counts, though the order may still read unpaid. The device
 * remembers it for other windows, and beyond a restart.
 */
export async function paidNow(
  key: string,
  paymentMethod: CheckoutPaymentMethodId,
): Promise<PaymentOutcome> {
  await writeNote(JUST_PAID + key, { at: Date.now(), what: paymentMethod });
  return paid(key, paymentMethod);
}

/** How an order was paid within the last minute, whatever it reads. */
export async function findJustPaid(key: string): Promise<PaymentOutcome | undefined> {
  const note = await readNote(JUST_PAID + key);
  if (!note || isMinuteOver(note.at)) return undefined;
  return paid(key, note.what as CheckoutPaymentMethodId);
}

export interface OrderOfUser {
  orderId: string;
  /** That of its payment, from `useSendingKey`. */
  key: string;
}

/** Asks the services whether the order is paid, and how; nothing when they don't tell. */
export async function askWhetherPaid(order: OrderOfUser): Promise<PaymentOutcome | undefined> {
  const { orderId, key } = order;
  const answer = toOutcome(await getOrderDetails(orderId));
  const { invoiceStatus, paymentMethod } = (answer.ok && answer.data.data) || {};
  if (isOrderPaid(invoiceStatus)) return paid(key, paymentMethod);
  return (await findJustPaid(key)) ?? (invoiceStatus ? unpaid() : undefined);
}
