import { type Outcome, unknownOutcome } from '../../auth/session/useOutcome';
import { appI18n } from '../../i18n/i18n';
import { translationKeys } from '../../i18n/laterTexts';
import type { CheckoutPaymentMethodId } from '../../types/checkout';
import { getConfirmationHeadingText } from '../../utils/account/orderConfirmation';
import type { PaymentOutcome } from './paidOrders';

/** What a paid order is headed, also where nobody tells how it was paid. */
export function getPaidHeading(paymentMethod?: CheckoutPaymentMethodId): string {
  return paymentMethod
    ? getConfirmationHeadingText(paymentMethod)
    : appI18n.string(translationKeys.checkout.confirmation.orderConfirmed);
}

/** How a payment ended, as the checkout or a toast tells it. */
export function describePayment(outcome: PaymentOutcome): Outcome {
  const { isPaid, paymentMethod, errorMessage = '' } = outcome;
  if (isPaid === undefined) return unknownOutcome;
  return { isDone: isPaid, title: isPaid ? getPaidHeading(paymentMethod) : errorMessage };
}

/** What a toast calls the order. */
export const nameOrder = (orderId: string) =>
  `${appI18n.string(translationKeys.Account.userOrder.id)} ${orderId}`;
