import { useEffect, useEffectEvent, useState } from 'react';
import { useIsInFront } from '../../frame/useIsInFront';
import { appI18n, translationKeys } from '../../i18n/i18n';
import { openWebCheckout } from '../../platform/webCheckout';
import { useCvcCheck } from '../paying/useCvcCheck';
import { findComplaint } from './findComplaint';
import { getWebCheckoutAddress } from './getWebCheckoutAddress';
import { payElsewhere, payOrder } from './orderPayments';
import { type CalculationOptions, useCalculation } from './useCalculation';
import { useCheckoutProblem } from './useCheckoutProblem';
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
  /** The last calculation was made anew because somebody had closed what was wrong. */
  const [isSecondTry, setIsSecondTry] = useState(false);
  const { cvcInputs, checkCvc } = useCvcCheck();

  const hasFailed = !isLoading && Boolean(own?.showError);

  /** There is no third try: it would go on like that for as long as the page is open. */
  const tryAgain = () => {
    if (isPaying || isPaid || !isInFront || (hasFailed && isSecondTry)) return;
    setIsSecondTry(true);
    setIsBalanceOverridden(false);
    calculate(isBalanceOverridden ? { useBalance: false } : {});
  };
  const { problem, setProblem, closeProblem, setError } = useCheckoutProblem(isInFront, () => {
    if (!isEditingAddress) tryAgain();
  });
  const { pay, isPaying, isPaid } = usePayment(orderId, isInFront, (text) => setProblem({ text }));

  const showFailure = (mayOpenEditor: boolean) => {
    const { errorMessage, errorType, displayModal } = own ?? {};
    const text = errorMessage || appI18n.string(genericIssue);
    setProblem({ text, isModal: displayModal });
    if (mayOpenEditor && addressErrors.has(errorType)) setIsEditingAddress(true);
    if (errorType === 'missing_verified_tin') setIsBalanceOverridden(true);
  };
  // With another calculation, what was wrong with the last one is over.
  useEffect(() => {
    if (isLoading) setProblem(undefined);
  }, [isLoading, setProblem]);
  const showNewFailure = useEffectEvent(() => showFailure(!isSecondTry));
  useEffect(() => {
    if (hasFailed) showNewFailure();
    else if (!isLoading) setIsSecondTry(false);
  }, [hasFailed, isLoading]);

  // An address that was refused goes with its editor: that of the account counts again.
  const dropRefusedAddress = useEffectEvent(() => {
    if (hasFailed) tryAgain();
  });
  useEffect(() => {
    if (!isEditingAddress) dropRefusedAddress();
  }, [isEditingAddress]);

  const initiateConfirmPayment = () =>
    pay(async () => {
      setProblem(undefined);
      const refuse = (errorMessage?: string) => ({ isPaid: false, errorMessage });
      // What could not be calculated is never paid.
      if (hasFailed) {
        setIsSecondTry(false);
        showFailure(true);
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
      setIsSecondTry(false);
      return calculation.sendTo(...destination);
    },
    isLoading,
    /** The order is being paid, or is paid: nothing can be changed. */
    isLocked: isPaying || isPaid,
    isPaying,
    hasSections: isLoading || data !== undefined || addressErrors.has(own?.errorType),
    problem,
    isProblemShown: isInFront && !isLoading && !isSecondTry && Boolean(problem?.isModal),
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
