/*
 * Maps what became of a purchase to the step that the modal shows next, and each step to the
 * translation keys of its title and button. Several outcomes share a step, so the views need to
 * know just the steps.
 */
import { translationKeys } from '../../../i18n/laterTexts';

export interface Purchase {
  /** The new order's number, where the house has told it. */
  order?: string;
}

/** What became of a purchase. */
export type BuyNowOutcome =
  | 'success'
  | 'invalid_input'
  | 'already_sold'
  | 'payment_declined'
  | 'max_retry_attempts'
  | 'insufficient_balance'
  | 'price_changed'
  | 'balance_changed'
  | 'missing_verified_tin'
  | 'unknown_error'
  /** Nobody can tell. */
  | 'unanswered'
  /** The seller had accepted the user's lower offer first. */
  | 'offer_accepted';

/**
 * BUY_NOW is the step before buying; no outcome leads back to it.
 */
export type BuyNowStep =
  | 'BUY_NOW'
  | 'ORDER_SUCCESS'
  | 'PAYMENT_DECLINED'
  | 'PRICE_CHANGED'
  | 'MISSING_VERIFIED_TIN'
  | 'UNKNOWN_ERROR'
  | 'OUTCOME_UNKNOWN';

/**
 * Partial on purpose of the lookup below: outcomes without an entry, such as already_sold or
 * balance_changed, end in the general error. A balance that is too small counts as a declined
 * payment.
 */
const steps: { [outcome in BuyNowOutcome]?: BuyNowStep } = {
  success: 'ORDER_SUCCESS',
  payment_declined: 'PAYMENT_DECLINED',
  insufficient_balance: 'PAYMENT_DECLINED',
  price_changed: 'PRICE_CHANGED',
  missing_verified_tin: 'MISSING_VERIFIED_TIN',
  unanswered: 'OUTCOME_UNKNOWN',
};

export function getStepAfterPurchase(outcome: BuyNowOutcome): BuyNowStep {
  // So "insufficient_balance" gives PAYMENT_DECLINED, and "max_retry_attempts" falls through to
  // UNKNOWN_ERROR.
  return steps[outcome] ?? 'UNKNOWN_ERROR';
}

/**
 * These are keys, not texts, so they still have to go through the translation before they are
 * shown.
 */
const { checkout, actions } = translationKeys.fixedPrice;
const { done } = translationKeys.buttons.buttonKeys;

/** The keys of each step's title and of its button. */
export const buyNowTexts: Record<BuyNowStep, { title: string; button: string }> = {
  BUY_NOW: { title: actions.buyNow, button: actions.reviewAndConfirm },
  ORDER_SUCCESS: {
    title: checkout.buySuccess,
    button: translationKeys.checkout.confirmation.checkoutOrder,
  },
  PAYMENT_DECLINED: {
    title: checkout.paymentErrorTitle,
    button: checkout.paymentErrorButtonText,
  },
  PRICE_CHANGED: { title: checkout.priceChangErrorTitle, button: done },
  MISSING_VERIFIED_TIN: {
    title: checkout.paymentErrorTitle,
    button: translationKeys.ActionItems.completeForm,
  },
  UNKNOWN_ERROR: { title: checkout.genericErrorTitle, button: done },
  OUTCOME_UNKNOWN: { title: translationKeys.messages.globalMessage.unknownOutcome, button: done },
};
