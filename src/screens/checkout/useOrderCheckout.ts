import { useEffect, useEffectEvent, useReducer, useRef } from 'react';
import { ToasterType } from '../../config/enums';
import { useIsInFront } from '../../frame/useIsInFront';
import { canAddressMend, recover, untroubled } from './recovery';
import { calculateTotals } from './totals';
import { type CalculationOptions, useCalculation } from './useCalculation';
import { useConfirmOrder } from './useConfirmOrder';
import { usePaidOrder } from './usePaidOrder';
import { usePayment } from './usePayment';
import { usePaymentChoice } from './usePaymentChoice';
import { useProblemToast } from './useProblemToast';

export type OrderCheckoutOptions = Omit<CalculationOptions, 'useBalance' | 'isLocked'>;

/** What the checkout of one order knows and does. */
export function useOrderCheckout(options: OrderCheckoutOptions) {
  const { orderId } = options;
  const isInFront = useIsInFront();
  const [recovery, step] = useReducer(recover, untroubled);
  const { problem, isEditingAddress, isSecondTry } = recovery;
  const complain = (text: string) => step({ type: 'refused', text });
  const order = usePayment(orderId, (text) => step({ type: 'refused', text, isOutcome: true }));
  const { isPaying, isPaid } = order;
  const isLocked = isPaying || isPaid;

  const payment = usePaymentChoice();
  const { method, setUseBalance, isAddingCard } = payment;
  const { useBalance } = payment;
  const calculation = useCalculation({ ...options, useBalance, isLocked });
  const { own, shipping, calculate } = calculation;
  const data = own?.checkoutData?.data;
  const totals = calculateTotals(data, method);

  const isWaiting = usePaidOrder(orderId, order, own);
  const isLoading = !own || own.isLoading || isWaiting;

  const hasFailed = !isLoading && Boolean(own?.showError);
  const outcome = hasFailed ? 'failed' : 'calculated';
  const stage = isLoading ? 'calculating' : outcome;
  /** Nobody tells what the vault costs: the way back to the address stays. */
  const isVaultUnanswered = shipping.shippingMethod === 'vault' && own?.isRefused === false;
  /** Where the order was calculated for last: what is refused later doesn't send it elsewhere. */
  const lastDestination = useRef(shipping.shippingMethod);
  const follow = useEffectEvent((type: typeof stage) => {
    if (type === 'calculated') lastDestination.current = shipping.shippingMethod;
    const isVaultNew = shipping.shippingMethod === 'vault' && lastDestination.current !== 'vault';
    const isBalanceRefused = own?.errorType === 'missing_verified_tin';
    const isVaultRefused = own?.isRefused && !isBalanceRefused && isVaultNew;
    step({ type, calculation: own, isLasting: isVaultRefused });
    if (type !== 'failed') return;
    if (isBalanceRefused) setUseBalance(false);
    if (isVaultRefused) calculation.sendTo('address');
  });
  useEffect(() => follow(stage), [stage]);

  /** There is no third try: it would go on like that for as long as the page is open. */
  const tryAgain = () => {
    if (isLocked || !isInFront || (hasFailed && isSecondTry)) return;
    step({ type: 'tryAgain' });
    calculate();
    if (!payment.cards) payment.loadCards();
  };
  const closeProblem = () => {
    step({ type: 'closeProblem' });
    if (!isEditingAddress && !problem?.isLasting) tryAgain();
  };
  useProblemToast(problem, isInFront, closeProblem);

  const setIsEditingAddress = (isEditing: boolean) => {
    step({ type: 'editAddress', isEditing });
    // An address that was refused goes with its editor: that of the account counts again.
    if (!isEditing && hasFailed) tryAgain();
  };

  const { cvcInputs, confirmOrder, payByBank } = useConfirmOrder({
    calculationId: isLoading ? undefined : data?.calculationId,
    shipping,
    choice: payment,
    paymentMethod: totals.paymentMethod,
    pay: order.pay,
    complain,
  });
  /** What could not be calculated is never paid: its problem shows again. */
  const unlessFailed = (pay: () => Promise<void>) => () => {
    step({ type: 'startOver' });
    if (hasFailed) step({ type: 'failed', calculation: own });
    else pay();
  };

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
    isWaitingForCard: totals.paymentMethod === 'credit_card' && payment.isCardLoading,
    isPaid,
    paymentNote: order.note,
    hasSections:
      isLoading ||
      isEditingAddress ||
      isAddingCard ||
      data !== undefined ||
      canAddressMend(own?.errorType) ||
      isVaultUnanswered,
    problem,
    isProblemShown: isInFront && !isSecondTry && Boolean(problem?.isModal),
    closeProblem,
    /** For the sections, which report in the way of all forms. */
    setError: (type: ToasterType, text: string) => {
      if (type === ToasterType.error && text) complain(text);
    },
    isEditingAddress: isEditingAddress && isInFront,
    setIsEditingAddress,
    cvcInputs,
    initiateConfirmPayment: unlessFailed(confirmOrder),
    payByBank: unlessFailed(payByBank),
  };
}
