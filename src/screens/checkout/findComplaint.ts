import { translationKeys } from '../../i18n/i18n';
import type { CheckoutShipping } from '../../store/slices/checkout';
import type { CheckoutPaymentMethodId } from '../../types/checkout';

const { errorFields } = translationKeys.checkout;

/** What to say where one of these has nothing to pay with. */
const missing: { [method in CheckoutPaymentMethodId]?: string } = {
  credit_card: errorFields.noCC,
  ach: errorFields.noACH,
};

/** What keeps an order from being paid as it was chosen: the key of its text, if anything does. */
export function findComplaint(
  paymentMethod: CheckoutPaymentMethodId,
  paymentId: string,
  { shippingMethod, termsCheckboxChecked }: CheckoutShipping,
): string | undefined {
  if (shippingMethod === 'vault' && !termsCheckboxChecked) return errorFields.agreeToVaultTerms;
  return paymentId ? undefined : missing[paymentMethod];
}
