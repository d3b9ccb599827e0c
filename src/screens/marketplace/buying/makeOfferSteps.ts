/*
 * Names the steps of making an offer, turns the answer to a sent offer into the step that shows
 * it, and holds what each step's window says. An answer goes through getStepAfterOffer, and the
 * step that comes out is the key to look up in makeOfferTexts. The texts there are translation
 * keys, so they have to be translated before they are shown.
 */
import { MakeOfferStatus } from '../../../api/enums';
import { OrvDataTextId } from '../../../config/testIds';
import { translationKeys } from '../../../i18n/laterTexts';

export type MakeOfferStep =
  | 'MAKE_OFFER'
  | 'REVIEW_PAYMENT'
  | 'REVIEW_OFFER'
  | 'PRICE_CHANGED'
  | 'OFFER_CREATED'
  | 'OFFER_DECLINED'
  | 'UNKNOWN_ERROR'
  | 'OUTCOME_UNKNOWN'
  | 'PAYMENT_DECLINED'
  | 'UNVERIFIED_TIN';

/** What became of an offer. "unanswered" is one of which nobody can tell. */
export type OfferResult = MakeOfferStatus | 'unanswered';

/**
 * A declined payment and an insufficient balance share one step. The map is partial, so a status
 * without an entry still compiles and is left to the fallback in getStepAfterOffer.
 */
const stepOf: { [status in OfferResult]?: MakeOfferStep } = {
  [MakeOfferStatus.offerCreated]: 'OFFER_CREATED',
  [MakeOfferStatus.offerDeclined]: 'OFFER_DECLINED',
  [MakeOfferStatus.paymentDeclined]: 'PAYMENT_DECLINED',
  [MakeOfferStatus.insufficientBalance]: 'PAYMENT_DECLINED',
  [MakeOfferStatus.unverifiedTIN]: 'UNVERIFIED_TIN',
  unanswered: 'OUTCOME_UNKNOWN',
};

export function getStepAfterOffer(result: OfferResult): MakeOfferStep {
  return stepOf[result] ?? 'UNKNOWN_ERROR';
}

const { checkout, actions } = translationKeys.fixedPrice;
const buttons = translationKeys.buttons.buttonKeys;
const testIds = OrvDataTextId.marketPlaceItemPage.makeOfferModal;

interface StepTexts {
  /** Keys. */
  title: string;
  button: string;
  /** The button's, which the lot's title follows. */
  testId?: string;
  /** Where "back" leads. */
  back?: MakeOfferStep;
}

/**
 * As a Record it needs an entry for each step: a name added to MakeOfferStep doesn't compile until
 * it has its texts here. Only the two review steps have a "back", so from REVIEW_OFFER it leads to
 * REVIEW_PAYMENT and then to MAKE_OFFER, while a result can't be stepped back from.
 */
export const makeOfferTexts: Record<MakeOfferStep, StepTexts> = {
  MAKE_OFFER: {
    title: checkout.makeOfferTitle,
    button: buttons.continue,
    testId: testIds.reviewPaymentButton,
  },
  REVIEW_PAYMENT: {
    title: checkout.paymentMethodText,
    button: checkout.reviewOffer,
    testId: testIds.reviewAndConfirmButton,
    back: 'MAKE_OFFER',
  },
  REVIEW_OFFER: {
    title: checkout.reviewOffer,
    button: actions.agreeAndMakeOffer,
    testId: testIds.submitOfferButton,
    back: 'REVIEW_PAYMENT',
  },
  PRICE_CHANGED: { title: checkout.priceChangErrorTitle, button: buttons.done },
  OFFER_CREATED: { title: checkout.offerSent, button: buttons.done },
  OFFER_DECLINED: { title: checkout.offerDeclined, button: actions.makeNewOffer },
  UNKNOWN_ERROR: { title: checkout.genericErrorTitle, button: buttons.done },
  OUTCOME_UNKNOWN: {
    title: translationKeys.messages.globalMessage.unknownOutcome,
    button: buttons.done,
  },
  PAYMENT_DECLINED: {
    title: checkout.paymentErrorTitle,
    button: checkout.paymentErrorButtonText,
  },
  UNVERIFIED_TIN: {
    title: checkout.paymentErrorTitle,
    button: translationKeys.ActionItems.completeForm,
  },
};
