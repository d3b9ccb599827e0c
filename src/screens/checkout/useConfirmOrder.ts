/*
 * Puts checks in front of both ways to pay, and starts the payment only when none of them
 * complains. Both run inside `pay`, which supplies the payer; the first complaint ends the
 * attempt. Paying in the app also checks the payment choice and, for cards, the CVC.
 */
import { appI18n, translationKeys } from '../../i18n/i18n';
import { openWebCheckout } from '../../platform/webCheckout';
import type { CheckoutShipping } from '../../store/slices/checkout';
import type { CheckoutPaymentMethodId } from '../../types/checkout';
import { useCvcCheck } from '../paying/useCvcCheck';
import { findPaymentComplaint, findShippingComplaint } from './findComplaint';
import { getWebCheckoutAddress } from './getWebCheckoutAddress';
import { type Payer, payElsewhere, payOrder } from './orderPayments';
import type { OrderPayment } from './usePayment';
import type { PaymentChoice } from './usePaymentChoice';

interface ConfirmOptions {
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
  const { calculationId, shipping, choice, paymentMethod, pay, complain } = options;
  const { cvcInputs, checkCvc } = useCvcCheck(choice.isCvcRequired);

  // Runs `how` only with a destination that passes and a calculation to pay for. useOrderCheckout
  // gives no calculationId while loading, so a press at that moment ends in the generic complaint.
  const payCalculated = (how: (payer: Payer, calculationId: string) => void | Promise<void>) =>
    pay(async (payer) => {
      const complaint = findShippingComplaint(shipping);
      if (complaint) return complain(appI18n.string(complaint));
      if (calculationId) return how(payer, calculationId);
      return complain(appI18n.string(translationKeys.checkout.errorFields.genericIssue));
    });

  return {
    cvcInputs,
    confirmOrder: () =>
      payCalculated(async (payer, calculationId) => {
        const complaint = findPaymentComplaint(paymentMethod, choice);
        if (complaint) return complain(appI18n.string(complaint));
        // Goes by the method that really pays: with a full balance, calculateTotals gives
        // 'balance' even if a card was chosen, and no CVC is asked for. The complaint is already
        // text, not a translation key.
        const cvcComplaint = paymentMethod === 'credit_card' ? await checkCvc() : undefined;
        if (cvcComplaint) return complain(cvcComplaint);
        payOrder(payer, paymentMethod, calculationId, choice.idFor(paymentMethod));
      }),
    payByBank: () =>
      payCalculated((payer) =>
        payElsewhere(payer, () => openWebCheckout(getWebCheckoutAddress(payer.orderId))),
      ),
  };
}
