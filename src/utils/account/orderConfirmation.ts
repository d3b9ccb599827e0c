import { appI18n } from '../../i18n/i18n';
import { translationKeys } from '../../i18n/laterTexts';

/** What a payment method leads to: a paid order, one in processing, or one to act on. */
export function getConfirmationHeadingText(paymentMethod?: string): string {
  const { confirmation, errorFields } = translationKeys.checkout;
  switch (paymentMethod) {
    case 'ach':
      return appI18n.string(confirmation.orderProcessing);
    case 'balance':
    case 'credit_card':
      return appI18n.string(confirmation.orderConfirmed);
    case 'crypto':
    case 'wire':
      return appI18n.string(confirmation.orderPending);
    default:
      return appI18n.string(errorFields.noPayment);
  }
}
