import { translationKeys } from '../../i18n/i18n';
import type { CheckoutPayment, CheckoutShipping } from '../../store/slices/checkout';

const { errorFields } = translationKeys.checkout;

/** What keeps an order from being paid as it was chosen: the key of its text, if anything does. */
export function findComplaint(
  { paymentMethod, defaultCard, paymentId }: CheckoutPayment = {},
  { shippingMethod, termsCheckboxChecked }: CheckoutShipping = {},
): string | undefined {
  if (shippingMethod === 'vault' && !termsCheckboxChecked) return errorFields.agreeToVaultTerms;
  switch (paymentMethod) {
    case 'credit_card':
      return defaultCard && paymentId === defaultCard.id ? undefined : errorFields.noCC;
    case 'ach':
      return paymentId ? undefined : errorFields.noACH;
    case 'balance':
    case 'wire':
    case 'crypto':
      return undefined;
    default:
      return errorFields.noPayment;
  }
}
