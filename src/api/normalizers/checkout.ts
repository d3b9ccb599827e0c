import { OrvPageLinks } from '../../config/pageLinks';
import { appI18n } from '../../i18n/i18n';
import { translationKeys } from '../../i18n/laterTexts';
import type {
  CheckoutData,
  CheckoutError,
  CheckoutResult,
  CouponValidation,
} from '../../types/checkout';
import { asFailed } from '../http/failures';
import { isRecord } from './reply';

const { errorFields } = translationKeys.checkout;
const { ActionItems, buttons } = translationKeys;

interface ErrorRow {
  message: string;
  /** Errors that the user can't mend on the page open a window that leads elsewhere. */
  link?: string;
  linkTitle?: string;
}

const contactUs = { link: OrvPageLinks.contact, linkTitle: ActionItems.contactUs };
const unknownError: ErrorRow = { message: errorFields.badRequest, ...contactUs };

const CHECKOUT_ERRORS = new Map<unknown, ErrorRow>([
  ['invalid_address', { message: errorFields.invalidAddress }],
  ['tax_error', { message: errorFields.invalidAddress }],
  ['payment_error', { message: errorFields.paymentError }],
  ['shipping_cost_error', { message: errorFields.shippingError }],
  ['international_address', { message: errorFields.internationalError, ...contactUs }],
  [
    'invalid_order',
    {
      message: errorFields.invalidOrder,
      link: OrvPageLinks.accountPurchases,
      linkTitle: buttons.buttonKeys.viewOrders,
    },
  ],
  [
    'missing_verified_tin',
    {
      message: errorFields.noTin,
      link: OrvPageLinks.sellerTinForm,
      linkTitle: ActionItems.completeForm,
    },
  ],
]);

/** A calculation. One that tells no sum, taxes or fees has failed: what is charged isn't known. */
export function NormalizeCheckoutDetailsResponse(data?: unknown): CheckoutResult {
  const { subtotal, taxes, paymentOptionFees } = isRecord(data) ? data : {};
  return typeof subtotal === 'number' && isRecord(taxes) && isRecord(paymentOptionFees)
    ? { statusCode: 200, data: data as CheckoutData }
    : NormalizeCheckoutDetailsErrorResponse();
}

/** A calculation that failed, with the service's code and data and what the user is told. */
export function NormalizeCheckoutDetailsErrorResponse(
  error?: unknown,
  data?: unknown,
): CheckoutError {
  const { message, link, linkTitle } = CHECKOUT_ERRORS.get(error) ?? unknownError;
  return {
    statusCode: 400,
    error: error as string | undefined,
    data: data as CheckoutData | undefined,
    errorMessage: appI18n.string(message),
    displayModal: link !== undefined,
    ...(linkTitle && { modalButtonLink: link, modalButtonTitle: appI18n.string(linkTitle) }),
  };
}

export interface PaymentResult {
  /** 200 only when the order is paid. */
  statusCode: number;
  data?: unknown;
  errorMessage?: string;
}

/** A reply that doesn't say whether it is paid is no answer. */
export function NormalizeCheckoutPaymentResponse(data?: unknown): PaymentResult {
  const success = isRecord(data) ? data.success : undefined;
  if (typeof success !== 'boolean') return asFailed({ statusCode: 400, data });
  return { statusCode: success ? 200 : 400, data };
}

export function NormalizeCheckoutPaymentErrorResponse(error?: unknown): PaymentResult {
  const message =
    error === 'payment_declined' ? errorFields.cardDeclined : errorFields.genericIssue;
  return { statusCode: 400, errorMessage: appI18n.string(message) };
}

export function NormalizeValidateCouponResponse(data?: unknown): CouponValidation {
  const { is_valid, rejects, discounts } = isRecord(data) ? data : {};
  return {
    isValid: is_valid as boolean | undefined,
    rejects,
    discounts: discounts as CouponValidation['discounts'],
  };
}
