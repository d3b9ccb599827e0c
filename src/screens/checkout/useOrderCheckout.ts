import { useEffect, useEffectEvent, useState } from 'react';
import { useIsInFront } from '../../frame/useIsInFront';
import { appI18n, translationKeys } from '../../i18n/i18n';
import { openWebCheckout } from '../../platform/webCheckout';
import { findComplaint } from './findComplaint';
import { getWebCheckoutAddress } from './getWebCheckoutAddress';
import { payElsewhere, payOrder } from './orderPayments';
import { type CalculationOptions, useCalculation } from './useCalculation';
import { useCheckoutProblem } from './useCheckoutProblem';
import { useCvcCheck } from './useCvcCheck';
import { usePayment } from './usePayment';

const { genericIssue } = translationKeys.checkout.errorFields;

/** Errors that another address mends. */
const addressErrors = new Set<string | undefined>(['invalid_address', 'tax_error']);

/** What the checkout of one order knows and does. */
export function useOrderCheckout(options: CalculationOptions) {
  const { orderId } = options;
  const isInFront = useIsInFront();
  const calculation = useCalculation(options);
  const { own, calculate } = calculation;
  const { data, paymentData, shippingData } = own?.checkoutData ?? {};
  const isLoading = own?.isLoading ?? true;

  const [isEditingAddress, setIsEditingAddress] = useState(false);
  const [isBalanceOverridden, setIsBalanceOverridden] = useState(false);
  /** What is asked again because a problem was closed opens no window, should it fail again. */
  const [isDismissed, setIsDismissed] = useState(false);
  const { cvcInputs, checkCvc } = useCvcCheck();

  const { problem, setProblem, closeProblem, setError } = useCheckoutProblem(isInFront, () => {
    if (isEditingAddress || isPaying || isPaid || !isInFront) return;
    setIsDismissed(true);
    setIsBalanceOverridden(false);
    calculate();
  });
  const { pay, isPaying, isPaid } = usePayment(orderId, isInFront, (text) => setProblem({ text }));

  const showFailure = () => {
    const { errorMessage, errorType, displayModal } = own ?? {};
    const text = errorMessage || appI18n.string(genericIssue);
    setProblem({ text, isModal: displayModal });
    if (addressErrors.has(errorType)) setIsEditingAddress(true);
    if (errorType === 'missing_verified_tin') setIsBalanceOverridden(true);
  };
  // With another calculation, what was wrong with the last one is over.
  useEffect(() => {
    if (isLoading) setProblem(undefined);
  }, [isLoading, setProblem]);
  const showNewFailure = useEffectEvent(showFailure);
  const hasFailed = !isLoading && Boolean(own?.showError);
  useEffect(() => {
    if (hasFailed) showNewFailure();
  }, [hasFailed]);

  const initiateConfirmPayment = () =>
    pay(async () => {
      setProblem(undefined);
      const refuse = (errorMessage?: string) => ({ isPaid: false, errorMessage });
      // What could not be calculated is never paid.
      if (hasFailed) {
        setIsDismissed(false);
        showFailure();
        return undefined;
      }
      const complaint = findComplaint(paymentData, shippingData);
      if (complaint) return refuse(appI18n.string(complaint));

      const { paymentMethod, paymentId = '' } = paymentData ?? {};
      const cvcComplaint = paymentMethod === 'credit_card' ? await checkCvc() : undefined;
      if (cvcComplaint) return refuse(cvcComplaint);
      if (isLoading || !orderId || !paymentMethod || !data?.calculationId) {
        return refuse(appI18n.string(genericIssue));
      }
      const hasId = paymentMethod === 'credit_card' || paymentMethod === 'ach';
      return payOrder(paymentMethod, orderId, data.calculationId, hasId ? paymentId : '');
    });

  const payByBank = () =>
    pay(async () => {
      if (!orderId) return undefined;
      return payElsewhere(orderId, () => openWebCheckout(getWebCheckoutAddress(orderId)));
    });

  return {
    ...calculation,
    sendTo: (...destination: Parameters<typeof calculation.sendTo>) => {
      setIsDismissed(false);
      return calculation.sendTo(...destination);
    },
    isLoading,
    /** The order is being paid, or is paid: nothing can be changed. */
    isLocked: isPaying || isPaid,
    isPaying,
    hasSections: isLoading || data !== undefined || addressErrors.has(own?.errorType),
    problem,
    isProblemShown: isInFront && !isLoading && !isDismissed && Boolean(problem?.isModal),
    closeProblem,
    setError,
    isEditingAddress: isEditingAddress && isInFront,
    setIsEditingAddress,
    isBalanceOverridden,
    cvcInputs,
    initiateConfirmPayment,
    payByBank,
  };
}
