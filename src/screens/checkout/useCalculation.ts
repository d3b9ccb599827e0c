import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { useIsInFront } from '../../frame/useIsInFront';
import type { CheckoutOperations } from '../../store/connectors/withCheckout';
import type { AppliedCoupon, CheckoutShipping, CheckoutState } from '../../store/slices/checkout';
import type { ShippingAddress } from '../../types/account';
import type { CheckoutResult } from '../../types/checkout';
import { getUnsavedAddress } from '../paying/useAddressSave';
import type { ShippingSectionType } from './sections/shipping/ShippingSection';
import { useOwnCheckout } from './useOwnCheckout';
import { useStored } from './useStored';

/** What to calculate the order for, where that isn't as the page says. */
interface Wishes {
  destination?: ShippingSectionType;
  address?: ShippingAddress;
  useBalance?: boolean;
  coupons?: AppliedCoupon[];
}

export interface CalculationOptions extends CheckoutOperations {
  orderId?: string;
  checkout: CheckoutState;
  /** The balance pays what it can. */
  useBalance: boolean;
  /** The order is being paid, or is paid: what it costs stays. */
  isLocked: boolean;
}

/**
 * Where the order goes, and what it costs to send it there. The destination stands here only: what is
 * shown, calculated and paid all take it from the same place.
 */
export function useCalculation(options: CalculationOptions) {
  const { orderId, getCheckoutData, setIsLoading, setShippingMethod } = options;
  const isInFront = useIsInFront();
  const [shipping, setShipping] = useState<CheckoutShipping>({
    shippingMethod: 'address',
    termsCheckboxChecked: false,
  });

  /** An address that was entered here, or was being saved as the page came to the front. */
  const [unsavedAddress, setUnsavedAddress] = useState<ShippingAddress>();

  /** Asks for all that the page shows each time, so that no choice is lost on the way. */
  const calculate = async (wishes: Wishes = {}): Promise<CheckoutResult | undefined> => {
    const { destination = shipping.shippingMethod, useBalance = options.useBalance } = wishes;
    const { address = getUnsavedAddress(unsavedAddress), coupons = applicableCoupons } = wishes;
    const codes = coupons?.map(({ code }) => code) ?? [];
    if (orderId) {
      return destination === 'vault'
        ? getCheckoutData(orderId, 'vault', undefined, useBalance, codes)
        : getCheckoutData(orderId, 'home', address, useBalance, codes);
    }
    setIsLoading(false);
    return undefined;
  };

  const own = useOwnCheckout(options, shipping, () => {
    setUnsavedAddress(getUnsavedAddress(unsavedAddress));
    calculate();
  });
  const { data, shippingData, applicableCoupons } = own?.checkoutData ?? {};

  const store = useCallback(
    ({ shippingMethod, termsCheckboxChecked }: CheckoutShipping) =>
      setShippingMethod(shippingMethod, Boolean(termsCheckboxChecked)),
    [setShippingMethod],
  );
  useStored(shipping, shippingData, own && store);

  /** The terms of the vault have to be accepted each time that it is chosen. */
  const sendTo = async (destination: ShippingSectionType, address?: ShippingAddress) => {
    setShipping({
      shippingMethod: destination,
      termsCheckboxChecked: destination === 'address',
    });
    const answer = await calculate({ destination, address });
    if (address && answer?.statusCode === 200) setUnsavedAddress(address);
    return answer;
  };

  const isShipToVaultDisabled = Boolean(
    data?.lots?.some(({ vaultable }) => vaultable !== undefined && !vaultable),
  );
  const mustGoHome = isShipToVaultDisabled && shipping.shippingMethod === 'vault' && isInFront;
  const sendHome = useEffectEvent(() => sendTo('address'));
  useEffect(() => {
    if (mustGoHome) sendHome();
  }, [mustGoHome]);

  const removeCoupon = (couponCode: string) => {
    const coupons = applicableCoupons?.filter(({ code }) => code !== couponCode) ?? [];
    options.setApplicableCoupons(coupons);
    calculate({ coupons });
  };

  return {
    own,
    shipping,
    acceptTerms: (areAccepted: boolean) =>
      setShipping({ shippingMethod: 'vault', termsCheckboxChecked: areAccepted }),
    calculate,
    sendTo,
    isShipToVaultDisabled,
    /** Only for coupons that were entered here. */
    removeCoupon: applicableCoupons && removeCoupon,
  };
}
