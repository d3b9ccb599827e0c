/*
 * Chooses the body of the offer modal by the step that useMakeOffer is in, and hands each view its
 * share of the offer, the listing and the payment inputs. The views for entering and reviewing
 * report back through the setters and the press function on the offer object, so no state is kept
 * here. The payment step is loaded on demand, with a placeholder until it is there.
 */
import { ActivityIndicator } from 'react-native';
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import type { SavedCard } from '../../../types/account';
import { LoadFailed } from '../../../ui/LoadFailed';
import { lazyPart } from '../../../ui/lazyPart';
import { grays } from '../../../ui/theme/tokens';
import { MakeOffer } from './MakeOffer';
import type { MakeOfferPaymentProps } from './MakeOfferPayment';
import { OfferDeclined } from './OfferDeclined';
import {
  BuyNowGenericError,
  BuyNowPaymentError,
  BuyNowPriceChangeError,
  getRefusal,
  ResultText,
  WaitingForOutcome,
} from './ResultText';
import { ReviewOffer } from './ReviewOffer';
import type { OfferOnItsWay } from './useMakeOffer';

/** What the payment step takes from the page. */
export type PaymentInputs = Omit<
  MakeOfferPaymentProps,
  | 'payWithBalanceAmount'
  | 'useBalanceChecked'
  | 'setUseBalanceChecked'
  | 'disableNonBalanceSections'
>;

interface MakeOfferStepViewProps {
  offer: OfferOnItsWay;
  listingPrice?: number;
  offersRemaining?: number;
  payment: PaymentInputs;
  /**
   * The card shown in the review. It is separate from the card inside payment, which the payment
   * step uses.
   */
  defaultCard?: SavedCard;
}

/** The forms for cards and addresses come a moment later. */
const MakeOfferPayment = lazyPart(
  () => import('./MakeOfferPayment').then((part) => part.MakeOfferPayment),
  WaitingPayment,
);

export function MakeOfferStepView(props: MakeOfferStepViewProps) {
  const { offer, listingPrice, offersRemaining, payment, defaultCard } = props;
  const { offerPrice, balanceUse } = offer;
  // There is no default case, so a new step needs its own case here to show anything.
  switch (offer.step) {
    // Submitting from the keyboard calls the same function as the modal's main button.
    case 'MAKE_OFFER':
      return (
        <MakeOffer
          listingPrice={listingPrice}
          offersRemaining={offersRemaining}
          offerAmount={offer.offerAmount}
          offerError={offer.offerError}
          changeText={offer.setOfferAmount}
          onSubmit={offer.press}
        />
      );
    // The page's inputs are joined here by the four that depend on the offer. With a balance of
    // 5,000 and an offer of 800 the use is FULL, which disables the card section; with 350 it is
    // PARTIAL and the cards stay open.
    case 'REVIEW_PAYMENT':
      return (
        <MakeOfferPayment
          {...payment}
          payWithBalanceAmount={balanceUse.payWithBalanceAmount}
          useBalanceChecked={offer.useBalanceChecked}
          setUseBalanceChecked={offer.setUseBalanceChecked}
          disableNonBalanceSections={balanceUse.payWithBalance === 'FULL'}
        />
      );
    // Spreading balanceUse supplies both payWithBalance and its amount, so the review shows the
    // same split as the payment step.
    case 'REVIEW_OFFER':
      return (
        <ReviewOffer
          {...balanceUse}
          reviewFlow="MAKE_OFFER"
          offerPrice={offerPrice}
          cardToBeUsed={defaultCard}
          isTermsChecked={offer.isTermsChecked}
          toggleIsTermsChecked={() => offer.setIsTermsChecked(!offer.isTermsChecked)}
        />
      );
    case 'PRICE_CHANGED':
      return <BuyNowPriceChangeError />;
    case 'OFFER_CREATED':
      return (
        <ResultText>
          {appI18n.string(translationKeys.fixedPrice.checkout.offerSentHelper)}
        </ResultText>
      );
    case 'OFFER_DECLINED':
      return <OfferDeclined {...{ offerPrice, listingPrice, offersRemaining }} />;
    case 'UNKNOWN_ERROR':
      return <BuyNowGenericError />;
    case 'OUTCOME_UNKNOWN':
      return <WaitingForOutcome />;
    // Both are refusals with a text of their own, found by the step's name: one for the payment,
    // one for the tax number.
    case 'PAYMENT_DECLINED':
    case 'UNVERIFIED_TIN':
      return <BuyNowPaymentError errorMessage={getRefusal(offer.step)} />;
  }
}

/**
 * Doubles as the loading and the failed state of the payment step: a retry function means that
 * loading can be tried again, and without one it shows the spinner.
 */
function WaitingPayment({ onRetry }: { onRetry?: () => void }) {
  if (onRetry) return <LoadFailed onRetry={onRetry} />;
  return <ActivityIndicator size="large" color={grays.otherTextGray} />;
}
