import { translationKeys } from '../../i18n/i18n';
import type { CheckoutShipping } from '../../store/slices/checkout';
import type { CheckoutPaymentMethodId } from '../../types/checkout';
import type { PaymentChoice } from './usePaymentChoice';

const { errorFields } = translationKeys.checkout;

/** What keeps an order from going where it was chosen to go: the key of its text, if anything does. */
export function findShippingComplaint(shipping: CheckoutShipping): string | undefined {
  const { shippingMethod, termsCheckboxChecked } = shipping;
  const isRefused = shippingMethod === 'vault' && !termsCheckboxChecked;
  return isRefused ? errorFields.agreeToVaultTerms : undefined;
}

/** What keeps it from being paid as it was chosen. */
export function findPaymentComplaint(
  paymentMethod: CheckoutPaymentMethodId,
  { cards, idFor }: PaymentChoice,
): string | undefined {
  if (idFor(paymentMethod)) return undefined;
  if (paymentMethod === 'ach') return errorFields.noACH;
  if (paymentMethod !== 'credit_card') return undefined;
  return cards ? errorFields.noCC : errorFields.cardsNotLoaded;
}
