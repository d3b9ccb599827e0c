import { useEffectEvent, useId, useLayoutEffect, useState } from 'react';
import { useIsSessionActive } from '../../auth/session/useIsSessionActive';
import { useIsInFront } from '../../frame/useIsInFront';
import type { CheckoutOperations } from '../../store/connectors/withCheckout';
import type { CheckoutShipping, CheckoutState } from '../../store/slices/checkout';

interface OwnCheckoutOptions extends Pick<CheckoutOperations, 'openCheckout'> {
  checkout: CheckoutState;
  isLocked: boolean;
}

/**
 * Several checkouts can lie in one stack, and share one place in the store: it belongs to the one in
 * front. A screen that comes back takes it again, and calculates its order anew, unless that is
 * being paid or is paid; until then it sees what it had there. Gives nothing before the first time.
 */
export function useOwnCheckout(
  { checkout, openCheckout, isLocked }: OwnCheckoutOptions,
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
  const isKept = isLocked && own !== undefined;
  useLayoutEffect(() => {
    if (isLoggedIn && isInFront && !isHolder && !isKept) open();
  }, [isLoggedIn, isInFront, isHolder, isKept]);

  return own;
}
