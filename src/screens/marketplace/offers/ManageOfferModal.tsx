/*
 * Takes the buyer through one offer on a listing: seeing it, answering it, and reading what came
 * of the answer. `respondTo` puts the offer into the shared response, which brings up the answer
 * card, and the outcome brings up the last one. `useOfferAnswers` does the sending for the buyer's
 * side.
 */
import { memo } from 'react';
import type { FollowSending } from '../../../auth/session/useOutcome';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import type { AccountOffer } from '../../../types/offer';
import { CounterofferActionResponseCard } from './answer/CounterofferActionResponseCard';
import { CounterofferBuyerActionCard } from './answer/CounterofferBuyerActionCard';
import { CounterofferBuyerOverviewCard } from './CounterofferBuyerOverviewCard';
import type { OfferFilter } from './findBuyerOffer';
import { ResponseModal } from './ResponseModal';
import { useOfferAnswers } from './useOfferAnswers';
import { useResponse } from './useResponse';

interface ManageOfferModalProps {
  isVisible: boolean;
  lotId: string;
  lotMetaSlug: string;
  /** Without it, the newest offer on the listing is shown. */
  offerIdParam?: string;
  /**
   * Narrows the search for the offer, together with the lot and the offer id.
   */
  selectedFilter: OfferFilter;
  lotTitle?: string;
  follow?: FollowSending;
  onClose: () => void;
}

/** Where the buyer sees an offer and answers the seller. Mount it only while it is open. */
export const ManageOfferModal = memo(function ManageOfferModal(props: ManageOfferModalProps) {
  // `memo` skips a redraw only if every prop is unchanged, so `onClose` and `follow` should be
  // stable.
  const { lotId, offerIdParam, selectedFilter, onClose } = props;
  // `isSeller` comes after the spread, so no prop can override it. The lot id, its title and
  // `follow` come from the props.
  const answers = useOfferAnswers({ ...props, isSeller: false });
  const response = useResponse<AccountOffer>(false, answers);
  const { offer, outcome } = response;
  // Both ways out close the modal: with one offer there is no list to return to. Cards not reached
  // yet are `null`, which keeps the three in their places.
  return (
    <ResponseModal
      isVisible={props.isVisible}
      response={response}
      doneTitle={appI18n.string(translationKeys.buttons.buttonKeys.done)}
      onDone={onClose}
      onClose={onClose}
      cards={[
        <CounterofferBuyerOverviewCard
          key="offer"
          lotMetaSlug={props.lotMetaSlug}
          wanted={{ lotId, offerId: offerIdParam, filter: selectedFilter }}
          isAnswering={answers.isAnswering}
          onRespond={response.respondTo}
        />,
        offer ? (
          <CounterofferBuyerActionCard key="answer" offer={offer} {...response.choice} />
        ) : null,
        outcome ? (
          <CounterofferActionResponseCard key="outcome" outcome={outcome} isSeller={false} />
        ) : null,
      ]}
    />
  );
});
