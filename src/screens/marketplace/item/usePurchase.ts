import { useEffect, useRef, useState } from 'react';
import type { FollowSending, Outcome } from '../../../auth/session/useOutcome';
import { useIsShown } from '../../../frame/useIsShown';
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import type { FixedPriceItemOperations } from '../../../store/connectors/withFixedPriceItem';
import type { Lot } from '../../../types/lot';
import { useAction } from '../../../ui/useAction';
import { notePaymentEnd } from '../../paying/paymentEnds';
import {
  type BuyNowOutcome,
  buyNowTexts,
  getStepAfterPurchase,
  type Purchase,
} from '../buying/buyNowSteps';
import { describeResult } from '../buying/describeResult';

interface PurchaseOptions {
  lot?: Lot;
  userId?: string;
  isAllowed: boolean;
  /** What was bought here already. */
  purchase?: Purchase;
  setPurchase: (purchase: Purchase) => void;
  askForListing: () => Promise<{ lot?: Lot } | undefined>;
  askForOffers: () => Promise<unknown>;
  /** Where a purchase is confirmed. It may be closed, and opened again, while one is under way. */
  modal: PurchaseModal;
  follow: FollowSending;
  submit: FixedPriceItemOperations['submitBuyNowRequestForItemV2'];
}

export interface PurchaseModal {
  isOpen: boolean;
  close: () => void;
}

function describePurchase(outcome: BuyNowOutcome): Outcome {
  if (outcome === 'offer_accepted') {
    return { isDone: true, title: appI18n.string(translationKeys.fixedPrice.acceptedOffer) };
  }
  const step = getStepAfterPurchase(outcome);
  return describeResult(step, buyNowTexts[step].title);
}

/**
 * Buys a listing, once, and tells what became of it: a purchase without an answer is looked for
 * before another one is sent.
 */
export function usePurchase(options: PurchaseOptions) {
  const { lot, userId, isAllowed, purchase, setPurchase, askForListing, modal } = options;
  const isAnswerMissing = useRef(false);
  /** What the modal shows, as long as it is open. */
  const [outcome, setOutcome] = useState<BuyNowOutcome>();
  if (outcome && !modal.isOpen) setOutcome(undefined);
  const isOpen = useRef(modal.isOpen);
  useEffect(() => {
    isOpen.current = modal.isOpen;
  }, [modal.isOpen]);
  const isPageShown = useIsShown();

  /** Asks the house whom it has sold the listing to. */
  const findPurchase = async (price: number): Promise<BuyNowOutcome> => {
    const answer = await askForListing();
    isAnswerMissing.current = !answer;
    if (!answer) return 'unanswered';
    if (userId === undefined || answer.lot?.winner_id !== userId) return 'unknown_error';
    // Offers are always lower.
    if ((answer.lot.final_price ?? price) < price) {
      await options.askForOffers();
      return 'offer_accepted';
    }
    setPurchase({});
    return 'success';
  };

  const buy = async (price: number, isSenderHere: () => boolean): Promise<BuyNowOutcome> => {
    if (purchase) return 'success';
    // What can't be bought any more may be the user's: by a purchase from this page's last visit, say.
    if (isAnswerMissing.current || !isAllowed) {
      const found = await findPurchase(price);
      if (found !== 'unknown_error') return found;
    }
    if (!lot || !isAllowed) return 'unknown_error';
    if (!(price > 0)) return 'invalid_input';
    const { status, order } = await options.submit(lot.lot_id, price);
    if (status === 'OK') {
      setPurchase({ order });
      askForListing();
      return 'success';
    }
    const found = isSenderHere() ? await findPurchase(price) : 'unanswered';
    if (status === 'error' || found === 'success' || found === 'offer_accepted') return found;
    // A service that refuses a purchase says why.
    return status === 'PRICE_CHANGED' ? 'price_changed' : 'unknown_error';
  };

  const { run: buyNow } = useAction(async (price: number) => {
    const { isSenderHere, tell } = options.follow(lot?.title);
    const result = await buy(price, isSenderHere);
    notePaymentEnd();
    // The modal has no step for an accepted offer.
    const isInModal = () => result !== 'offer_accepted' && isOpen.current && isPageShown();
    if (tell(describePurchase(result), isInModal)) setOutcome(result);
    else if (result === 'offer_accepted') modal.close();
  });
  return { buyNow, outcome };
}
