import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useIsInFront } from '../../frame/useIsInFront';
import type { CheckoutState } from '../../store/slices/checkout';
import type { OrderPayment } from './usePayment';

/**
 * Opens the confirmation of a paid order: at once, or when the user comes back to the screen. A
 * checkout that was opened for a paid order has nothing to come back to, and gives its place; so does
 * one that shows how the order could have been paid, not how it was. Gives whether the page has to
 * wait for that.
 */
export function usePaidOrder(
  orderId: string | undefined,
  { isPaid, isPaidElsewhere, lookUp }: OrderPayment,
  own: CheckoutState | undefined,
): boolean {
  const { dispatch } = useNavigation();
  const isInFront = useIsInFront();

  // An order that can't be paid any more may have been.
  const mayBePaid = own?.isLoading === false && own.errorType === 'invalid_order';
  const [hasAsked, setHasAsked] = useState(false);
  if (!mayBePaid && hasAsked) setHasAsked(false);
  const ask = useEffectEvent(lookUp);
  useEffect(() => {
    if (mayBePaid) ask().then(() => setHasAsked(true));
  }, [mayBePaid]);

  const isUseless = isPaidElsewhere || !own?.checkoutData?.data || own.showError;
  const [hasOpened, setHasOpened] = useState(false);
  useEffect(() => {
    if (!isPaid || !isInFront || hasOpened) return;
    setHasOpened(true);
    const open = isUseless ? StackActions.replace : StackActions.push;
    dispatch(open('confirmation', { orderId }));
  }, [isPaid, isInFront, hasOpened, isUseless, dispatch, orderId]);

  return isPaid ? isUseless : mayBePaid && !hasAsked;
}
