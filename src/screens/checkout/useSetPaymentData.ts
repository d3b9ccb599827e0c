/*
 * Joins six checkout store operations into one callback that takes a whole payment, so that a new
 * method never goes in while the old card, fees or tax stay behind. The callback changes only when
 * one of the six operations does.
 */
import { useCallback } from 'react';
import type { CheckoutOperations } from '../../store/connectors/withCheckout';
import type { CheckoutPayment } from '../../store/slices/checkout';

/** Gives the operation that stores how the order is paid, whole. */
export function useSetPaymentData(operations: CheckoutOperations) {
  const { setPaymentMethod, setDefaultCard, setPaymentId } = operations;
  const { setUseBalanceToPay, setPaymentFees, setTaxFee } = operations;
  return useCallback(
    (payment: CheckoutPayment) => {
      setPaymentMethod(payment.paymentMethod);
      setDefaultCard(payment.defaultCard);
      setPaymentId(payment.paymentId);
      setUseBalanceToPay(payment.useBalance);
      setPaymentFees(payment.paymentFees);
      setTaxFee(payment.taxFee);
    },
    [setPaymentMethod, setDefaultCard, setPaymentId, setUseBalanceToPay, setPaymentFees, setTaxFee],
  );
}
