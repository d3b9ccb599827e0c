import { useCallback, useEffect, useEffectEvent, useReducer } from 'react';
import { ToasterType } from '../../config/enums';
import { useIsInFront } from '../../frame/useIsInFront';
import { appI18n, translationKeys } from '../../i18n/i18n';
import { openWebCheckout } from '../../platform/webCheckout';
import { useCvcCheck } from '../paying/useCvcCheck';
import { findComplaint } from './findComplaint';
import { getWebCheckoutAddress } from './getWebCheckoutAddress';
import { payElsewhere, payOrder } from './orderPayments';
import { canAddressMend, recover, untroubled } from './recovery';
import { calculateTotals } from './totals';
import { type CalculationOptions, useCalculation } from './useCalculation';
import { usePayment } from './usePayment';
import { usePaymentChoice } from './usePaymentChoice';
import { useProblemToast } from './useProblemToast';

const { genericIssue } = translationKeys.checkout.errorFields;

export type OrderCheckoutOptions = Omit<CalculationOptions, 'useBalance'>;

/** What the checkout of one order knows and does. */
export function useOrderCheckout(options: OrderCheckoutOptions) {
  const { orderId } = options;
  const isInFront = useIsInFront();
  const payment = usePaymentChoice();
  const { method, setUseBalance, isAddingCard } = payment;
  const calculation = useCalculation({ ...options, useBalance: payment.useBalance });
  const { own, shipping, calculate } = calculation;
  const data = own?.checkoutData?.data;
  const totals = calculateTotals(data, method);
  const isLoading = own?.isLoading ?? true;

  const [recovery, step] = useReducer(recover, untroubled);
  const { problem, isEditingAddress, isSecondTry } = recovery;
  const { cvcInputs, checkCvc } = useCvcCheck(payment.isCvcRequired);
  const complain = useCallback((text: string) => step({ type: 'refused', text }), []);
  const { pay, isPaying, isPaid } = usePayment(orderId, isInFront, complain);

  const hasFailed = !isLoading && Boolean(own?.showError);
  const outcome = hasFailed ? 'failed' : 'calculated';
  const stage = isLoading ? 'calculating' : outcome;
  const follow = useEffectEvent((type: typeof stage) => {
    step({ type, calculation: own });
    if (type === 'failed' && own?.errorType === 'missing_verified_tin') setUseBalance(false);
  });
  useEffect(() => follow(stage), [stage]);

  /** There is no third try: it would go on like that for as long as the page is open. */
  const tryAgain = () => {
    if (isPaying || isPaid || !isInFront || (hasFailed && isSecondTry)) return;
    step({ type: 'tryAgain' });
    calculate();
  };
  const closeProblem = () => {
    step({ type: 'closeProblem' });
    if (!isEditingAddress) tryAgain();
  };
  useProblemToast(problem, isInFront, closeProblem);

  const setIsEditingAddress = (isEditing: boolean) => {
    step({ type: 'editAddress', isEditing });
    // An address that was refused goes with its editor: that of the account counts again.
    if (!isEditing && hasFailed) tryAgain();
  };

  const initiateConfirmPayment = () =>
    pay(async () => {
      step({ type: 'closeProblem' });
      const refuse = (errorMessage?: string) => ({ isPaid: false, errorMessage });
      // What could not be calculated is never paid.
      if (hasFailed) {
        step({ type: 'startOver' });
        step({ type: 'failed', calculation: own });
        return undefined;
      }
      const { paymentMethod } = totals;
      const paymentId = payment.idFor(paymentMethod);
      const complaint = findComplaint(paymentMethod, paymentId, shipping);
      if (complaint) return refuse(appI18n.string(complaint));

      const cvcComplaint = paymentMethod === 'credit_card' ? await checkCvc() : undefined;
      if (cvcComplaint) return refuse(cvcComplaint);
      if (isLoading || !orderId || !data?.calculationId) {
        return refuse(appI18n.string(genericIssue));
      }
      return payOrder(paymentMethod, orderId, data.calculationId, paymentId);
    });

  const payByBank = () =>
    pay(async () => {
      if (!orderId) return undefined;
      return payElsewhere(orderId, () => openWebCheckout(getWebCheckoutAddress(orderId)));
    });

  return {
    ...calculation,
    payment,
    totals,
    setUseBalance: (useBalance: boolean) => {
      setUseBalance(useBalance);
      calculate({ useBalance });
    },
    sendTo: (...destination: Parameters<typeof calculation.sendTo>) => {
      step({ type: 'startOver' });
      return calculation.sendTo(...destination);
    },
    isLoading,
    /** The order is being paid, or is paid: nothing can be changed. */
    isLocked: isPaying || isPaid,
    isPaying,
    hasSections:
      isLoading ||
      isEditingAddress ||
      isAddingCard ||
      data !== undefined ||
      canAddressMend(own?.errorType),
    problem,
    isProblemShown: isInFront && !isLoading && !isSecondTry && Boolean(problem?.isModal),
    closeProblem,
    /** For the sections, which report in the way of all forms. */
    setError: (type: ToasterType, text: string) => {
      if (type === ToasterType.error && text) complain(text);
    },
    isEditingAddress: isEditingAddress && isInFront,
    setIsEditingAddress,
    cvcInputs,
    initiateConfirmPayment,
    payByBank,
  };
}
