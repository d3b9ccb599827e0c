import type { ShippingAddress } from './account';

/** Where an order goes: to the user's address or to the partner vault. */
export type CheckoutDestination = 'home' | 'vault';

/** How an order is paid. */
export type CheckoutPaymentMethodId = 'credit_card' | 'balance' | 'ach' | 'wire' | 'crypto';

export interface CheckoutRequest {
  orderId: string;
  addressType?: CheckoutDestination;
  shipping_address?: ShippingAddress;
  useBalance?: boolean;
  coupons?: string[];
}

export interface OrderLine {
  lotId: string;
  title?: string;
  price?: number;
  buyerPremium?: number;
  primaryImageName?: string;
  /** False when the lot can't be shipped to the vault. */
  vaultable?: boolean;
}

export interface CheckoutAddress {
  line1?: string;
  line2?: string;
  city?: string;
  state?: string;
  country?: string;
  postalCode?: string;
}

export interface OrderAdjustment {
  /** A value of `OrderAdjustmentCategories`. */
  category: string;
  amount: number;
  metadata?: { couponCode?: string };
}

/** The calculation of one order, as the service sends it. Amounts are US dollars. */
export interface CheckoutData {
  calculationId?: string;
  lots?: OrderLine[];
  name?: string;
  address?: CheckoutAddress;
  priceTotal?: number;
  bpTotal?: number;
  fees?: { shipping?: number; handling?: number; insurance?: number };
  /** Before the payment method's fee and tax. */
  subtotal?: number;
  paymentOptionFees?: { creditCard?: number; ach?: number; wire?: number; crypto?: number };
  taxes?: { creditCard?: number; ach?: number; wire?: number; crypto?: number; balance?: number };
  accountBalance?: number;
  balanceTotal?: number;
  /** "full_balance" when the balance pays the whole order. */
  balancePurchaseType?: string;
  adjustments?: OrderAdjustment[];
  adjustmentsTotal?: number;
  achClientId?: string;
}

/** One order, as the service sends it. */
export interface CheckoutOrderData {
  invoiceStatus?: string;
  paymentMethod?: CheckoutPaymentMethodId;
  costMetadata?: {
    addressType?: CheckoutDestination;
    address?: CheckoutAddress;
    lots?: OrderLine[];
  };
  invoiceNumber?: string | number;
  /** Brand or bank, a blank, and the last four digits. */
  last4?: string;
  name?: string;
  totalAmount?: number;
}

/** A calculation that failed, and how to tell the user. */
export interface CheckoutError {
  statusCode: 400;
  /** The service's code. */
  error?: string;
  data?: CheckoutData;
  errorMessage: string;
  displayModal: boolean;
  modalButtonLink?: string;
  modalButtonTitle?: string;
}

export type CheckoutResult = { statusCode: 200; data?: CheckoutData } | CheckoutError;

export interface PaymentRequest {
  payment_method: CheckoutPaymentMethodId;
  order_id: string;
  calculation_id?: string;
  payment_method_id?: string;
  use_balance?: boolean;
}

export interface CouponValidation {
  isValid?: boolean;
  rejects?: unknown;
  discounts?: { amount?: number }[];
}
