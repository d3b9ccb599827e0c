import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { useIsInFront } from '../../frame/useIsInFront';
import type { CheckoutOperations } from '../../store/connectors/withCheckout';
import type { CheckoutShipping, CheckoutState } from '../../store/slices/checkout';
import type { ShippingAddress } from '../../types/account';
import type { CheckoutResult } from '../../types/checkout';
import type { ShippingSectionType } from './sections/shipping/ShippingSection';
import { useOwnCheckout } from './useOwnCheckout';
import { useStored } from './useStored';

/** What to calculate the order for. Without a destination, it goes where the page says. */
export interface Wishes {
  destination?: ShippingSectionType;
  address?: ShippingAddress;
  useBalance?: boolean;
  coupons?: string[];
}

export interface CalculationOptions extends CheckoutOperations {
  orderId?: string;
  checkout: CheckoutState;
}

/**
 * Where the order goes, and what it costs to send it there. The destination stands here only: what is
 * shown, calculated and paid all take it from the same place.
 */
export function useCalculation(options: CalculationOptions) {
  const { orderId, checkout, getCheckoutData, setIsLoading, setShippingMethod } = options;
  const isInFront = useIsInFront();
  const [shipping, setShipping] = useState<CheckoutShipping>({
    shippingMethod: 'address',
    termsCheckboxChecked: false,
  });

  const calculate = async (wishes: Wishes = {}): Promise<CheckoutResult | undefined> => {
    const { destination = shipping.shippingMethod, address, useBalance, coupons } = wishes;
    if (orderId) {
      const addressType = destination === 'vault' ? 'vault' : 'home';
      return getCheckoutData(orderId, addressType, address, useBalance, coupons);
    }
    setIsLoading(false);
    return undefined;
  };

  const own = useOwnCheckout(checkout, options.openCheckout, shipping, () => {
    calculate(own && { useBalance, coupons });
  });
  const { data, paymentData, shippingData, applicableCoupons } = own?.checkoutData ?? {};
  const useBalance = paymentData?.useBalance;
  const coupons = applicableCoupons?.map(({ code }) => code) ?? [];

  const store = useCallback(
    ({ shippingMethod, termsCheckboxChecked }: CheckoutShipping) =>
      setShippingMethod(shippingMethod, Boolean(termsCheckboxChecked)),
    [setShippingMethod],
  );
  useStored(shipping, shippingData, own && store);

  /** The terms of the vault have to be accepted each time that it is chosen. */
  const sendTo = (destination: ShippingSectionType, address?: ShippingAddress) => {
    setShipping({
      shippingMethod: destination,
      termsCheckboxChecked: destination === 'address',
    });
    const balance = address ? undefined : Boolean(useBalance);
    return calculate({ destination, address, useBalance: balance, coupons });
  };

  const isShipToVaultDisabled = Boolean(
    data?.lots?.some(({ vaultable }) => vaultable !== undefined && !vaultable),
  );
  const [isHomeForced, setIsHomeForced] = useState(false);
  const sendHome = useEffectEvent(() => {
    if (shipping.shippingMethod === 'vault') sendTo('address');
    else calculate();
  });
  useEffect(() => {
    if (!isShipToVaultDisabled || isHomeForced || !isInFront) return;
    setIsHomeForced(true);
    sendHome();
  }, [isShipToVaultDisabled, isHomeForced, isInFront]);

  const removeCoupon = (couponCode: string) => {
    const left = applicableCoupons?.filter(({ code }) => code !== couponCode) ?? [];
    options.setApplicableCoupons(left);
    calculate({ useBalance: Boolean(useBalance), coupons: left.map(({ code }) => code) });
  };

  return {
    own,
    shipping,
    acceptTerms: (areAccepted: boolean) =>
      setShipping({ shippingMethod: 'vault', termsCheckboxChecked: areAccepted }),
    calculate,
    sendTo,
    isShipToVaultDisabled,
    coupons,
    /** Only for coupons that were entered here. */
    removeCoupon: applicableCoupons && removeCoupon,
  };
}
