/*
 * Shows one of three steps in a modal and fits heading, footer and buttons to it. The step isn't
 * stored but follows from the response, so whoever sets or clears `offer` and `outcome` moves the
 * modal.
 */
import type { ReactNode } from 'react';
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import type { Offer } from '../../../types/offer';
import { QuorModal } from '../../../ui/quor/QuorModal';
import type { OfferOutcome } from './offerAnswers';
import type { Response } from './useResponse';

interface ResponseModalProps {
  isVisible: boolean;
  /**
   * `respondTo` takes one side's own kind of offer; without it, the responses of buyers and
   * sellers both fit.
   */
  response: Omit<Response<Offer>, 'respondTo'>;
  /** The offers, the answer, and what came of it. */
  cards: [offers: ReactNode, answer: ReactNode, outcome: ReactNode];
  /** Leads on from the last step. */
  doneTitle: string;
  onDone: () => void;
  onClose: () => void;
}

const { Account, counteroffer, buttons, messages } = translationKeys;
const { respond, listingSold, failedOffer } = Account.userOffer;

/**
 * A result added to the type won't compile until it has a title here.
 */
const outcomeTitles: { [result in OfferOutcome['result']]: string } = {
  ACCEPT: listingSold,
  DECLINE: counteroffer.responseSent,
  COUNTER: counteroffer.responseSent,
  FAIL: failedOffer,
  UNKNOWN: messages.globalMessage.unknownOutcome,
};

/** The frame in which buyers and sellers answer one another. */
export function ResponseModal({ response, ...props }: ResponseModalProps) {
  const { offer, outcome } = response;
  // The outcome goes first, as the offer may still be set: with both, the step is 2.
  const step = outcome ? 2 : offer ? 1 : 0;
  // All three entries are built at every step, so the last needs a fallback before there is an
  // outcome. It is never seen, as step 2 implies one.
  const heading = [
    Account.summary.userLots.offerList,
    respond,
    outcomeTitles[outcome?.result ?? 'FAIL'],
  ][step];
  const isAnswer = step === 1;
  // The main button sends only in step 1 and otherwise calls `onDone`. Going back is withheld
  // while an answer is on its way.
  return (
    <QuorModal
      isVisible={props.isVisible}
      heading={appI18n.string(heading ?? '')}
      modalStep={step}
      contentCards={props.cards}
      hasFooter={step > 0}
      showBackButton={isAnswer && !response.isAnswering}
      onBack={response.goBack}
      buttonPrimaryTitle={
        isAnswer ? appI18n.string(buttons.buttonKeys.sendResponse) : props.doneTitle
      }
      onClickPrimary={isAnswer ? response.send : props.onDone}
      disablePrimaryBtn={isAnswer && !response.canSend}
      isPrimaryBtnLoading={isAnswer && response.isAnswering}
      onClose={props.onClose}
    />
  );
}
