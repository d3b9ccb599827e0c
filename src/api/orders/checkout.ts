/*
 * Prices an order, checks a coupon and sends the payment, each with one POST that carries
 * `withTenant`. The price calculation sorts out its failures here, while the coupon check leaves
 * that to `load` and the payment to `submit`. Nothing is remembered between the calls: a
 * `calculation_id` reaches the payment only if the caller passes it on.
 */
import { env } from '../../config/env';
import type { ShippingAddress } from '../../types/account';
import type {
  CheckoutPaymentMethodId,
  CheckoutRequest,
  CheckoutResult,
  CouponValidation,
  PaymentRequest,
} from '../../types/checkout';
import type { CheckoutAddressType } from '../enums';
import { apiClient, withTenant } from '../http/client';
import { asFailed, getFailureBody, logFailure, wasRefused } from '../http/failures';
import { load, submit } from '../http/requests';
import {
  NormalizeCheckoutDetailsErrorResponse,
  NormalizeCheckoutDetailsResponse,
  NormalizeCheckoutPaymentErrorResponse,
  NormalizeCheckoutPaymentResponse,
  NormalizeValidateCouponResponse,
} from '../normalizers/checkout';
import { isRecord } from '../normalizers/reply';

/** What the order costs, shipped and paid like this. `toOutcome` tells a refusal from a lost answer. */
export async function getCheckoutDetails(
  orderId: string,
  addressType?: CheckoutAddressType,
  shipping_address?: ShippingAddress,
  useBalance?: boolean,
  coupons?: string[],
): Promise<CheckoutResult> {
  const request: CheckoutRequest = { orderId, addressType, shipping_address, useBalance, coupons };
  try {
    const { data } = await apiClient.post<unknown>(env.api.checkout.calculate, request, withTenant);
    const answer = NormalizeCheckoutDetailsResponse(data);
    // A reply that didn't throw can still carry another code in its body: with a `statusCode` of
    // 422 it is marked as failed, though the request itself went through.
    return answer.statusCode === 200 ? answer : asFailed(answer);
  } catch (error) {
    logFailure('getCheckoutDetails', error);
    const body = getFailureBody(error);
    // There may be no body, or one that is plain text. Reading `error` from `undefined` would
    // throw inside this `catch` and reject the promise.
    const answer = isRecord(body)
      ? NormalizeCheckoutDetailsErrorResponse(body.error, body.data)
      : NormalizeCheckoutDetailsErrorResponse();
    return wasRefused(error) ? answer : asFailed(answer);
  }
}

export function validateCoupon(lot_ids: string[], coupon_code: string): Promise<CouponValidation> {
  return load(
    'validateCoupon',
    () => apiClient.post(env.api.coupon.validate, { lot_ids, coupon_code }, withTenant),
    (data) => NormalizeValidateCouponResponse(data),
  );
}

/** Pays an order. Only the status code 200 means that it is paid. */
export function submitPaymentForCheckout(
  payment_method: CheckoutPaymentMethodId,
  order_id: string,
  calculation_id?: string,
  payment_method_id?: string,
  use_balance?: boolean,
) {
  // An empty `payment_method_id` becomes `undefined`, which JSON leaves out. A `use_balance` of
  // `false` is still sent.
  const request: PaymentRequest = {
    payment_method,
    order_id,
    calculation_id,
    payment_method_id: payment_method_id || undefined,
    use_balance,
  };
  return submit(
    'submitPaymentForCheckout',
    () => apiClient.post(env.api.checkout.payment, request, withTenant),
    NormalizeCheckoutPaymentResponse,
    ({ error }) => NormalizeCheckoutPaymentErrorResponse(error),
  );
}
