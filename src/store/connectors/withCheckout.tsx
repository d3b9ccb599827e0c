import type { CheckoutAddressType } from '../../api/enums';
import { isUnanswered } from '../../api/http/failures';
import { getCheckoutDetails } from '../../api/orders/checkout';
import { getOrderDetails } from '../../api/orders/orders';
import type { ShippingAddress } from '../../types/account';
import type { CheckoutError } from '../../types/checkout';
import { ActionTypes } from '../actionTypes';
import { createNewestOnly } from '../answerOrder';
import { record, recordLoad } from '../record';
import type { AppliedCoupon, CheckoutShipping } from '../slices/checkout';
import type { AppDispatch } from '../store';
import { connect } from './connect';

type CheckoutAnswer = { statusCode: number } & Partial<Omit<CheckoutError, 'statusCode'>>;

/** Only the answer to the newest question is stored, and ends the loading. */
const calculations = createNewestOnly();
const paidOrders = createNewestOnly();

export const checkoutOperations = (dispatch: AppDispatch) => ({
  /** Gives the store to a checkout that has come to the front, without what others left there. */
  openCheckout(holder: string, shipping: CheckoutShipping) {
    calculations.start();
    dispatch({ type: ActionTypes.OPEN_CHECKOUT, details: { holder, ...shipping } });
  },

  /** What the order costs, sent there and paid so. */
  getCheckoutData(
    orderId: string,
    addressType?: CheckoutAddressType,
    shipping_address?: ShippingAddress,
    useBalance?: boolean,
    coupons?: string[],
  ) {
    const isNewest = calculations.start();
    dispatch({ type: ActionTypes.SET_CHECKOUT_LOADING, details: { isLoading: true } });
    const answer = getCheckoutDetails(orderId, addressType, shipping_address, useBalance, coupons);
    return record(dispatch, answer, (result: CheckoutAnswer) => {
      if (!isNewest()) return undefined;
      const { data: checkoutData, error: errorType, ...rest } = result;
      const isCalculated = rest.statusCode === 200 && checkoutData;
      const isRefused = !isCalculated && !isUnanswered(result);
      return {
        type: isCalculated ? ActionTypes.ADD_CHECKOUT_DATA : ActionTypes.ERROR_CHECKOUT_DATA,
        details: { ...rest, errorType, isRefused, checkoutData },
      };
    });
  },

  /** The order as it was paid. A failure empties the store. */
  getOrderData(orderId: string) {
    return recordLoad(
      dispatch,
      paidOrders,
      getOrderDetails(orderId),
      ({ data: orderData }) => ({
        type: ActionTypes.ADD_CHECKOUT_ORDER_DATA,
        details: { orderData, orderId },
      }),
      { type: ActionTypes.ERROR_CHECKOUT_DATA },
    );
  },

  setApplicableCoupons(applicableCoupons: AppliedCoupon[]) {
    dispatch({ type: ActionTypes.SET_APPLICABLE_COUPONS, details: { applicableCoupons } });
  },
  setIsLoading(isLoading: boolean) {
    dispatch({ type: ActionTypes.SET_CHECKOUT_LOADING, details: { isLoading } });
  },
  setShippingMethod(
    shippingMethod: CheckoutShipping['shippingMethod'],
    termsCheckboxChecked: boolean,
  ) {
    const details = { shippingMethod, termsCheckboxChecked };
    dispatch({ type: ActionTypes.SET_CHECKOUT_SHIPPING_METHOD, details });
  },
});

export type CheckoutOperations = ReturnType<typeof checkoutOperations>;

/**
 * Gives `checkout`, the order that somebody is about to pay or has paid, and the operations that
 * load it and take down where it shall go.
 */
export const withCheckout = connect('checkout', (state) => state.checkout, checkoutOperations);
