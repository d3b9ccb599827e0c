import { useEffectEvent, useId, useLayoutEffect, useState } from 'react';
import { useIsSessionActive } from '../../auth/session/useIsSessionActive';
import { useIsInFront } from '../../frame/useIsInFront';
import type { CheckoutOperations } from '../../store/connectors/withCheckout';
import type { CheckoutShipping, CheckoutState } from '../../store/slices/checkout';

/**
 * Several checkouts can lie in one stack, and share one place in the store: it belongs to the one in
 * front. A screen that comes back takes it again, and calculates its order anew; until then it sees
 * what it had there. Gives nothing before the first time.
 */
export function useOwnCheckout(
  checkout: CheckoutState,
  openCheckout: CheckoutOperations['openCheckout'],
  shipping: CheckoutShipping,
  onOpen: () => void,
): CheckoutState | undefined {
  const holder = useId();
  const isInFront = useIsInFront();
  const { isLoggedIn } = useIsSessionActive();
  const isHolder = checkout.holder === holder;
  const [own, setOwn] = useState<CheckoutState>();
  if (isHolder && own !== checkout) setOwn(checkout);

  const open = useEffectEvent(() => {
    openCheckout(holder, shipping);
    onOpen();
  });
  useLayoutEffect(() => {
    if (isLoggedIn && isInFront && !isHolder) open();
  }, [isLoggedIn, isInFront, isHolder]);

  return own;
}
