/*
 * Takes the seller through three cards: the offers, the answer to one of them, and what came of
 * it. `useResponse` holds the chosen offer and the outcome, which decide the cards that exist, and
 * `useOfferAnswers` does the sending. An offer named by a link is opened as if the seller had
 * chosen it, but once at most.
 */
import { memo, useCallback, useState } from 'react';
import type { FollowSending } from '../../../auth/session/useOutcome';
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import type { Lot } from '../../../types/lot';
import type { LotOffer } from '../../../types/offer';
import { CounterofferActionResponseCard } from './answer/CounterofferActionResponseCard';
import { CounterofferSellerActionCard } from './answer/CounterofferSellerActionCard';
import { CounterofferSellerOverviewCard } from './CounterofferSellerOverviewCard';
import { isOfferLocked } from './offerState';
import { ResponseModal } from './ResponseModal';
import { useOfferAnswers } from './useOfferAnswers';
import { useResponse } from './useResponse';

interface CounterofferModalProps {
  isVisible: boolean;
  lot: Lot;
  /** The offer to begin with, as a link names it. */
  selectedOfferIdParam?: string;
  follow?: FollowSending;
  onClose: () => void;
}

const { backToAllOffers } = translationKeys.counteroffer;

/** Where the seller sees the offers on a listing and answers them. Mount it only while it is open. */
export const CounterofferModal = memo(function CounterofferModal(props: CounterofferModalProps) {
  const { lot, follow, onClose } = props;
  const { lot_id: lotId, title: lotTitle } = lot;
  const answers = useOfferAnswers({ isSeller: true, lotId, lotTitle, follow });
  const response = useResponse<LotOffer>(true, answers);
  const { offer, outcome, respondTo } = response;
  // Held here and not in the list card, so the open pages don't depend on that card staying
  // mounted.
  const [pages, setPages] = useState({ active: 1, closed: 1 });
  // The param only sets the first value; a later change of the prop has no effect while the modal
  // is mounted.
  const [linkedOfferId, setLinkedOfferId] = useState(props.selectedOfferIdParam);
  // Choosing by hand drops the link, or a linked offer that loads later could replace the seller's
  // choice.
  const respond = (chosen: LotOffer) => {
    setLinkedOfferId(undefined);
    respondTo(chosen);
  };
  // Kept stable because an effect in the list card depends on it.
  const followLink = useCallback(
    (linked: LotOffer) => {
      // Cleared even if the offer is locked, so the link isn't tried again after going back.
      setLinkedOfferId(undefined);
      // A locked offer can't be answered, so the seller stays at the list.
      if (!isOfferLocked(linked, true)) respondTo(linked);
    },
    [respondTo],
  );

  // After an accepted offer the last button closes the modal; after any other outcome it leads
  // back to the offers.
  return (
    <ResponseModal
      isVisible={props.isVisible}
      response={response}
      doneTitle={appI18n.string(backToAllOffers)}
      onDone={outcome?.result === 'ACCEPT' ? onClose : response.goBack}
      onClose={onClose}
      cards={[
        <CounterofferSellerOverviewCard
          key="offers"
          lot={lot}
          pages={pages}
          setPages={setPages}
          linkedOfferId={linkedOfferId}
          onLinkFound={followLink}
          isAnswering={answers.isAnswering}
          onRespond={respond}
        />,
        offer ? (
          <CounterofferSellerActionCard key="answer" offer={offer} {...response.choice} />
        ) : null,
        outcome ? (
          <CounterofferActionResponseCard key="outcome" outcome={outcome} isSeller />
        ) : null,
      ]}
    />
  );
});
