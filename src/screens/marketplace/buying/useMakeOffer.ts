/*
 * Runs an offer from the typed amount through payment and review to its answer. The step that the
 * user has reached is kept in state, while the answer comes from outside as options.result; the
 * step to show is worked out at each render from these two and from the price that the user has
 * seen. The button's action and whether it is disabled are then looked up by that step, so the
 * window needs to know nothing of the flow.
 */
import { useState } from 'react';
import { OrvPageLinks } from '../../../config/pageLinks';
import type { SavedCard } from '../../../types/account';
import { GoToURL } from '../../../ui/urlOpener';
import { useAction } from '../../../ui/useAction';
import { getBalanceUse } from './balanceUse';
import { getStepAfterOffer, type MakeOfferStep, type OfferResult } from './makeOfferSteps';
import { checkIfOfferIsValid } from './offerRules';
import { useSeenPrice } from './useSeenPrice';

export interface MakeOfferOptions {
  listingPrice?: number;
  offersRemaining?: number;
  accountBalance: number;
  /** The card that was chosen in the payment step. */
  defaultCard?: SavedCard;
  /** Whether it can pay. If not, the user has been told why. */
  onClickPayment: () => Promise<boolean>;
  submitOffer: (amount: number, cardId: string, useBalance: boolean, balanceAmount: number) => void;
  isSending: boolean;
  /** What became of the offer. */
  result?: OfferResult;
  forgetResult: () => void;
  closeModal: () => void;
  openBuyNowModal: () => void;
}

/** The steps in which the user hears of a new price: nothing is sent, or it was refused. */
const openSteps: MakeOfferStep[] = [
  'MAKE_OFFER',
  'REVIEW_PAYMENT',
  'REVIEW_OFFER',
  'UNKNOWN_ERROR',
];

/** An offer on its way from the amount to the answer. */
export function useMakeOffer(options: MakeOfferOptions) {
  const { listingPrice, offersRemaining, accountBalance, defaultCard, closeModal } = options;
  const { isSending, result } = options;
  const [chosenStep, chooseStep] = useState<MakeOfferStep>('MAKE_OFFER');
  // A result outranks the chosen step, so it has to be forgotten as well. Otherwise the window
  // would stay at the result, whatever step is chosen.
  const setStep = (next: MakeOfferStep) => {
    options.forgetResult();
    chooseStep(next);
  };
  const [offerAmount, setOfferAmount] = useState('');
  const [offerError, setOfferError] = useState('');
  const [isTermsChecked, setIsTermsChecked] = useState(false);
  const [useBalanceChecked, setUseBalanceChecked] = useState(false);
  // While the user types this can be NaN, for instance for ".", or 0 for an empty text.
  // reviewAmount doesn't go on with either.
  const offerPrice = Number(offerAmount);
  const balanceUse = getBalanceUse(useBalanceChecked, accountBalance, offerPrice);

  const reviewAmount = () => {
    const error = checkIfOfferIsValid(listingPrice, offerAmount);
    setOfferError(error);
    if (!error) setStep('REVIEW_PAYMENT');
  };
  const { run: reviewPayment, isRunning: isChecking } = useAction(async () => {
    if (!(await options.onClickPayment())) return;
    // The user may have gone back meanwhile.
    chooseStep((known) => (known === 'REVIEW_PAYMENT' ? 'REVIEW_OFFER' : known));
  });
  const submit = () => {
    if (!defaultCard) return;
    const { payWithBalance, payWithBalanceAmount } = balanceUse;
    const usesBalance = payWithBalance !== 'NONE';
    options.submitOffer(offerPrice, defaultCard.id, usesBalance, payWithBalanceAmount);
  };
  const { hasPriceChanged, acceptPrice } = useSeenPrice(listingPrice);
  // With a result of offerDeclined and REVIEW_OFFER as the chosen step, this is OFFER_DECLINED.
  const knownStep = result ? getStepAfterOffer(result) : chosenStep;
  // News of a price waits while an offer is being sent, and is left out after an answer such as
  // OFFER_CREATED, which it would cover.
  const isPriceNews = hasPriceChanged && !isSending && openSteps.includes(knownStep);
  const step = isPriceNews ? 'PRICE_CHANGED' : knownStep;
  const goOnWithPrice = () => {
    acceptPrice();
    setOfferError('');
    setStep('MAKE_OFFER');
  };
  // The order matters where both callbacks set the same state, as on the item page: the last call
  // wins, so closing second would leave no window open.
  const buyInstead = () => {
    closeModal();
    options.openBuyNowModal();
  };

  const press: Record<MakeOfferStep, () => void> = {
    MAKE_OFFER: reviewAmount,
    REVIEW_PAYMENT: reviewPayment,
    REVIEW_OFFER: submit,
    PRICE_CHANGED: goOnWithPrice,
    OFFER_CREATED: closeModal,
    OFFER_DECLINED: offersRemaining === 0 ? buyInstead : () => setStep('MAKE_OFFER'),
    UNKNOWN_ERROR: closeModal,
    OUTCOME_UNKNOWN: closeModal,
    PAYMENT_DECLINED: GoToURL(OrvPageLinks.accountSettings),
    UNVERIFIED_TIN: GoToURL(OrvPageLinks.sellerTinForm),
  };
  // Steps that aren't listed give undefined and so count as enabled. "000" isn't caught here but
  // by checkIfOfferIsValid, once the button is pressed.
  const isDisabled: { [step in MakeOfferStep]?: boolean } = {
    MAKE_OFFER: ['', '0', '00'].includes(offerAmount),
    REVIEW_PAYMENT: isChecking,
    REVIEW_OFFER: isSending || !isTermsChecked,
  };

  return {
    step,
    setStep,
    press: press[step],
    isDisabled: isDisabled[step],
    offerAmount,
    setOfferAmount,
    offerError,
    offerPrice,
    balanceUse,
    useBalanceChecked,
    setUseBalanceChecked,
    isTermsChecked,
    setIsTermsChecked,
  };
}

export type OfferOnItsWay = ReturnType<typeof useMakeOffer>;
