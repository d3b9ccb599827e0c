import { appI18n, translationKeys } from '../../i18n/i18n';
import { openWebCheckout } from '../../platform/webCheckout';
import type { CheckoutShipping } from '../../store/slices/checkout';
import type { CheckoutPaymentMethodId } from '../../types/checkout';
import { useCvcCheck } from '../paying/useCvcCheck';
import { findComplaint } from './findComplaint';
import { getWebCheckoutAddress } from './getWebCheckoutAddress';
import { payElsewhere, payOrder } from './orderPayments';
import type { OrderPayment } from './usePayment';
import type { PaymentChoice } from './usePaymentChoice';

interface ConfirmOptions {
  orderId?: string;
  /** The calculation that is on the screen. */
  calculationId?: string;
  shipping: CheckoutShipping;
  choice: PaymentChoice;
  paymentMethod: CheckoutPaymentMethodId;
  pay: OrderPayment['pay'];
  /** Told what keeps the order from being paid. */
  complain: (text: string) => void;
}

/** Pays the order as it is shown, in the app or on the site. */
export function useConfirmOrder(options: ConfirmOptions) {
  const { orderId, calculationId, choice, paymentMethod, pay, complain } = options;
  const { cvcInputs, checkCvc } = useCvcCheck(choice.isCvcRequired);

  const confirmOrder = () =>
    pay(async (hear) => {
      const paymentId = choice.idFor(paymentMethod);
      const complaint = findComplaint(paymentMethod, paymentId, options.shipping);
      if (complaint) return complain(appI18n.string(complaint));
      const cvcComplaint = paymentMethod === 'credit_card' ? await checkCvc() : undefined;
      if (cvcComplaint) return complain(cvcComplaint);
      if (!orderId || !calculationId) {
        return complain(appI18n.string(translationKeys.checkout.errorFields.genericIssue));
      }
      return payOrder(hear, paymentMethod, orderId, calculationId, paymentId);
    });

  const payByBank = () =>
    pay(async (hear) => {
      if (!orderId) return;
      await payElsewhere(hear, orderId, () => openWebCheckout(getWebCheckoutAddress(orderId)));
    });

  return { cvcInputs, confirmOrder, payByBank };
}
