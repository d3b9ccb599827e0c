import { useEffect, useEffectEvent, useReducer } from 'react';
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
import { useConfirmation } from './useConfirmation';
import { useLookUp } from './useLookUp';
import { usePayment } from './usePayment';
import { usePaymentChoice } from './usePaymentChoice';
import { useProblemToast } from './useProblemToast';

const { genericIssue } = translationKeys.checkout.errorFields;

export type OrderCheckoutOptions = Omit<CalculationOptions, 'useBalance' | 'isLocked'>;

/** What the checkout of one order knows and does. */
export function useOrderCheckout(options: OrderCheckoutOptions) {
  const { orderId } = options;
  const isInFront = useIsInFront();
  const [recovery, step] = useReducer(recover, untroubled);
  const { problem, isEditingAddress, isSecondTry } = recovery;
  const complain = (text: string) => step({ type: 'refused', text });
  const order = usePayment(orderId, (text) => step({ type: 'refused', text, isOutcome: true }));
  const { pay, isPaying, isPaid } = order;
  const isLocked = isPaying || isPaid;

  const payment = usePaymentChoice();
  const { method, setUseBalance, isAddingCard } = payment;
  const { useBalance } = payment;
  const calculation = useCalculation({ ...options, useBalance, isLocked });
  const { own, shipping, calculate } = calculation;
  const data = own?.checkoutData?.data;
  const totals = calculateTotals(data, method);

  const mayBePaid = !own?.isLoading && own?.errorType === 'invalid_order';
  const isLookingUp = useLookUp(mayBePaid, order.lookUp);
  const isEmpty = !data || own.showError;
  useConfirmation(orderId, isPaid, isEmpty);
  const isLoading = !own || own.isLoading || isLookingUp || (isPaid && isEmpty);

  const { cvcInputs, checkCvc } = useCvcCheck(payment.isCvcRequired);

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
    if (isLocked || !isInFront || (hasFailed && isSecondTry)) return;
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
    pay(async (hear) => {
      step({ type: 'closeProblem' });
      // What could not be calculated is never paid.
      if (hasFailed) {
        step({ type: 'startOver' });
        step({ type: 'failed', calculation: own });
        return;
      }
      const { paymentMethod } = totals;
      const paymentId = payment.idFor(paymentMethod);
      const complaint = findComplaint(paymentMethod, paymentId, shipping);
      const cvcComplaint =
        !complaint && paymentMethod === 'credit_card' ? await checkCvc() : undefined;
      if (complaint) complain(appI18n.string(complaint));
      else if (cvcComplaint) complain(cvcComplaint);
      else if (isLoading || !orderId || !data?.calculationId)
        complain(appI18n.string(genericIssue));
      else await payOrder(hear, paymentMethod, orderId, data.calculationId, paymentId);
    });

  const payByBank = () =>
    pay(async (hear) => {
      if (!orderId) return;
      await payElsewhere(hear, orderId, () => openWebCheckout(getWebCheckoutAddress(orderId)));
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
    isLocked,
    isPaying,
    isPaid,
    paymentNote: order.note,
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
