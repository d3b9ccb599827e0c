import { appI18n, translationKeys } from '../../i18n/i18n';
import { openWebCheckout } from '../../platform/webCheckout';
import type { CheckoutShipping } from '../../store/slices/checkout';
import type { CheckoutPaymentMethodId } from '../../types/checkout';
import { useCvcCheck } from '../paying/useCvcCheck';
import { findPaymentComplaint, findShippingComplaint } from './findComplaint';
import { getWebCheckoutAddress } from './getWebCheckoutAddress';
import { type HearPayment, payElsewhere, payOrder } from './orderPayments';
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
  const { orderId, calculationId, shipping, choice, paymentMethod, pay, complain } = options;
  const { cvcInputs, checkCvc } = useCvcCheck(choice.isCvcRequired);

  const payCalculated = (
    how: (hear: HearPayment, orderId: string, calculationId: string) => Promise<void>,
  ) =>
    pay(async (hear) => {
      const complaint = findShippingComplaint(shipping);
      if (complaint) return complain(appI18n.string(complaint));
      if (orderId && calculationId) return how(hear, orderId, calculationId);
      return complain(appI18n.string(translationKeys.checkout.errorFields.genericIssue));
    });

  return {
    cvcInputs,
    confirmOrder: () =>
      payCalculated(async (hear, ...calculation) => {
        const complaint = findPaymentComplaint(paymentMethod, choice);
        if (complaint) return complain(appI18n.string(complaint));
        const cvcComplaint = paymentMethod === 'credit_card' ? await checkCvc() : undefined;
        if (cvcComplaint) return complain(cvcComplaint);
        return payOrder(hear, paymentMethod, ...calculation, choice.idFor(paymentMethod));
      }),
    payByBank: () =>
      payCalculated((hear, id) =>
        payElsewhere(hear, id, () => openWebCheckout(getWebCheckoutAddress(id))),
      ),
  };
}
