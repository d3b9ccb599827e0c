import { useState } from 'react';
import type { MakeOfferStatus } from '../../../api/enums';
import { OrvPageLinks } from '../../../config/pageLinks';
import { appI18n } from '../../../i18n/i18n';
import type { SavedCard } from '../../../types/account';
import { GoToURL } from '../../../ui/urlOpener';
import { useAction } from '../../../ui/useAction';
import { useLateRefusal } from '../useLateRefusal';
import { getBalanceUse } from './balanceUse';
import { getStepAfterOffer, type MakeOfferStep, makeOfferTexts } from './makeOfferSteps';
import { checkIfOfferIsValid } from './offerRules';
import { getRefusal } from './ResultText';

export interface MakeOfferOptions {
  listingPrice?: number;
  offersRemaining?: number;
  accountBalance: number;
  /** The card that was chosen in the payment step. */
  defaultCard?: SavedCard;
  /** Whether it can pay. If not, the user has been told why. */
  onClickPayment: () => Promise<boolean>;
  submitOffer: (
    amount: number,
    cardId: string,
    useBalance: boolean,
    balanceAmount: number,
  ) => Promise<MakeOfferStatus | undefined>;
  closeModal: () => void;
  openBuyNowModal: () => void;
}

/** An offer on its way from the amount to the answer. */
export function useMakeOffer(options: MakeOfferOptions) {
  const { listingPrice, offersRemaining, accountBalance, defaultCard, closeModal } = options;
  const [step, setStep] = useState<MakeOfferStep>('MAKE_OFFER');
  const [offerAmount, setOfferAmount] = useState('');
  const [offerError, setOfferError] = useState('');
  const [isTermsChecked, setIsTermsChecked] = useState(false);
  const [useBalanceChecked, setUseBalanceChecked] = useState(false);
  const offerPrice = Number(offerAmount);
  const balanceUse = getBalanceUse(useBalanceChecked, accountBalance, offerPrice);

  const reviewAmount = () => {
    const error = checkIfOfferIsValid(listingPrice, offerAmount);
    setOfferError(error);
    if (!error) setStep('REVIEW_PAYMENT');
  };
  const { run: reviewPayment, isRunning: isChecking } = useAction(async () => {
    if (await options.onClickPayment()) setStep('REVIEW_OFFER');
  });
  const { tellLateRefusal } = useLateRefusal();
  const { run: submit, isRunning: isSending } = useAction(async () => {
    if (!defaultCard) return;
    const { payWithBalance, payWithBalanceAmount } = balanceUse;
    const usesBalance = payWithBalance !== 'NONE';
    const { submitOffer } = options;
    const status = await submitOffer(offerPrice, defaultCard.id, usesBalance, payWithBalanceAmount);
    if (!status) return;
    const next = getStepAfterOffer(status);
    setStep(next);
    const reason = getRefusal(next);
    if (reason) tellLateRefusal(appI18n.string(makeOfferTexts[next].title), reason);
  });
  const buyInstead = () => {
    closeModal();
    options.openBuyNowModal();
  };

  const press: Record<MakeOfferStep, () => void> = {
    MAKE_OFFER: reviewAmount,
    REVIEW_PAYMENT: reviewPayment,
    REVIEW_OFFER: submit,
    OFFER_CREATED: closeModal,
    OFFER_DECLINED: offersRemaining === 0 ? buyInstead : () => setStep('MAKE_OFFER'),
    UNKNOWN_ERROR: closeModal,
    PAYMENT_DECLINED: GoToURL(OrvPageLinks.accountSettings),
    UNVERIFIED_TIN: GoToURL(OrvPageLinks.sellerTinForm),
  };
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
    isSending,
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
