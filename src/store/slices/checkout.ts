import type { CheckoutData, CheckoutOrderData } from '../../types/checkout';
import {
  ActionTypes,
  CLEAR_SESSION,
  type ClearSessionAction,
  type StoreAction,
} from '../actionTypes';

/** A coupon that was accepted, and what it takes off in US dollars. */
export interface AppliedCoupon {
  code: string;
  value?: number;
}

export interface CheckoutShipping {
  shippingMethod?: 'address' | 'vault';
  /** The terms of the vault were accepted. */
  termsCheckboxChecked?: boolean;
}

/** How a failed calculation is told. */
interface CheckoutFailure {
  errorMessage?: string;
  displayModal?: boolean;
  errorType?: string;
  /** The service has answered: the same question gets the same answer. */
  isRefused?: boolean;
  modalButtonLink?: string;
  modalButtonTitle?: string;
}

export interface CheckoutState extends CheckoutFailure {
  /** The open checkout that all of this belongs to: several can lie in one stack. */
  holder?: string;
  /** True until the first calculation has ended. */
  isLoading: boolean;
  showError: boolean;
  checkoutData?: {
    data?: CheckoutData;
    orderData?: CheckoutOrderData;
    /** The order that `orderData` was asked for. */
    orderId?: string;
    applicableCoupons?: AppliedCoupon[];
    shippingData?: CheckoutShipping;
  };
}

interface Calculation extends CheckoutFailure {
  statusCode?: number;
  checkoutData?: CheckoutData;
}

export interface CheckoutDetails {
  OPEN_CHECKOUT: { holder: string } & CheckoutShipping;
  ADD_CHECKOUT_DATA: Calculation;
  ERROR_CHECKOUT_DATA: Calculation;
  ADD_CHECKOUT_ORDER_DATA: { orderData?: CheckoutOrderData; orderId?: string };
  SET_APPLICABLE_COUPONS: { applicableCoupons?: AppliedCoupon[] };
  SET_CHECKOUT_LOADING: { isLoading?: boolean };
  SET_CHECKOUT_SHIPPING_METHOD: CheckoutShipping;
}

const initialState: CheckoutState = { isLoading: true, showError: false, errorMessage: '' };

export function checkoutReducer(
  state: CheckoutState = initialState,
  action: StoreAction<CheckoutDetails> | ClearSessionAction,
): CheckoutState {
  switch (action.type) {
    case ActionTypes.OPEN_CHECKOUT: {
      if (!action.details) return state;
      const { holder, ...shippingData } = action.details;
      return { ...initialState, holder, checkoutData: { shippingData } };
    }
    case ActionTypes.ADD_CHECKOUT_DATA: {
      const data = action.details?.checkoutData;
      if (!data) return state;
      return {
        ...withCheckoutData(state, { data }),
        ...failureOf(action.details),
        isLoading: false,
        showError: false,
      };
    }
    case ActionTypes.ERROR_CHECKOUT_DATA:
      return {
        ...state,
        ...failureOf(action.details),
        isLoading: false,
        showError: true,
        checkoutData: { data: action.details?.checkoutData },
        // An order that could not be read leaves nothing of the checkout that lies beneath it.
        holder: action.details && state.holder,
      };
    case ActionTypes.ADD_CHECKOUT_ORDER_DATA: {
      const { orderData, orderId } = action.details ?? {};
      return orderData ? withCheckoutData(state, { orderData, orderId }) : state;
    }
    case ActionTypes.SET_APPLICABLE_COUPONS:
      return withCheckoutData(state, { applicableCoupons: action.details?.applicableCoupons });
    case ActionTypes.SET_CHECKOUT_SHIPPING_METHOD: {
      const { shippingMethod, termsCheckboxChecked } = action.details ?? {};
      return withCheckoutData(state, {
        shippingData: { ...state.checkoutData?.shippingData, shippingMethod, termsCheckboxChecked },
      });
    }

    case ActionTypes.SET_CHECKOUT_LOADING:
      return { ...state, isLoading: Boolean(action.details?.isLoading) };
    case CLEAR_SESSION:
      return initialState;
    default:
      return state;
  }
}

function withCheckoutData(
  state: CheckoutState,
  changes: CheckoutState['checkoutData'],
): CheckoutState {
  return { ...state, checkoutData: { ...state.checkoutData, ...changes } };
}

function failureOf(details: CheckoutFailure = {}): CheckoutFailure {
  const { errorMessage, displayModal, errorType, isRefused } = details;
  const { modalButtonLink, modalButtonTitle } = details;
  return { errorMessage, displayModal, errorType, isRefused, modalButtonLink, modalButtonTitle };
}
