import { useState } from 'react';
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import type { Offer, OfferAction } from '../../../types/offer';
import { checkIfOfferIsInRange, makeOfferErrors } from '../buying/offerRules';
import type { OfferAnswers } from './useOfferAnswers';

/** What the user is about to answer. */
export interface Draft {
  action?: OfferAction;
  /** Of a counteroffer, as digits and points. */
  amount: string;
  error: string;
}

const emptyDraft: Draft = { amount: '', error: '' };
const noAmounts = ['', '0', '00'];

const outOfRange = appI18n.string(translationKeys.fixedPrice.checkout.error.offerBetween);

/** What is wrong with the amount of a counteroffer, or an empty text. */
function getCounterError(offer: Offer, amount: string, isSeller: boolean): string {
  const value = Number(amount);
  if (!(value > 0)) return makeOfferErrors.invalidOffer;
  const { lotPrice, offerPrice } = offer;
  const isInRange = checkIfOfferIsInRange(lotPrice, offerPrice, value, isSeller);
  return isInRange ? '' : outOfRange;
}

/** Whether there is an answer that can be sent. Buyers needn't pay more than the listed price. */
export function isReady(offer: Offer, { action, amount }: Draft, isSeller: boolean): boolean {
  const { offerPrice = 0, lotPrice = Number.POSITIVE_INFINITY } = offer;
  if (action === 'COUNTER') return !noAmounts.includes(amount);
  if (action === 'ACCEPT' && !isSeller) return offerPrice < lotPrice;
  return action !== undefined;
}

/** The way through a modal of offers: choose one, answer it, see what came of it. */
export function useResponse<AnyOffer extends Offer>(
  isSeller: boolean,
  { answerOffer, isAnswering, outcome, forgetOutcome }: OfferAnswers,
) {
  const [offer, setOffer] = useState<AnyOffer>();
  const [draft, setDraft] = useState(emptyDraft);

  const goBack = () => {
    setOffer(undefined);
    setDraft(emptyDraft);
    forgetOutcome();
  };
  const send = () => {
    if (!offer || !draft.action) return;
    const isCounter = draft.action === 'COUNTER';
    const error = isCounter ? getCounterError(offer, draft.amount, isSeller) : '';
    setDraft({ ...draft, error });
    if (error) return;
    const amount = isCounter ? Number(draft.amount) : offer.offerPrice;
    answerOffer({ offer, action: draft.action, amount });
  };
  /** What is being sent stays as it is. */
  const edit = (changes: Draft) => {
    if (!isAnswering) setDraft(changes);
  };

  return {
    offer,
    outcome,
    isAnswering,
    canSend: offer !== undefined && isReady(offer, draft, isSeller),
    respondTo: setOffer,
    send,
    goBack,
    /** What the cards of the second step need. */
    choice: {
      draft,
      /** Another choice begins with an empty amount; the same one again takes it back. */
      chooseAction: (action: OfferAction) =>
        edit({ ...emptyDraft, action: action === draft.action ? undefined : action }),
      changeAmount: (amount: string) => edit({ ...draft, amount }),
    },
  };
}

export type Response<AnyOffer extends Offer> = ReturnType<typeof useResponse<AnyOffer>>;
export type Choice = Response<Offer>['choice'];
