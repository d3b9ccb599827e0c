import { useIsInFront } from '../../../frame/useIsInFront';
import { accountOperations } from '../../../store/connectors/withAccount';
import { useOperations } from '../../../store/hooks';
import type { Lot } from '../../../types/lot';
import { CounterofferModal } from '../../marketplace/offers/lazyModals';
import { useOfferAnswers } from '../../marketplace/offers/useOfferAnswers';

interface OffersOnListingProps {
  /** The listing whose offers are open. */
  lot?: Lot;
  /** The offer to begin with, as a link names it. */
  offerId?: string;
  onClose: () => void;
  /** An offer was answered: the list is another one. */
  onChange: () => void;
}

/** Where the seller answers the offers on a listing. Keep it mounted: an answer may outlast the modal. */
export function OffersOnListing({ lot, offerId, onClose, onChange }: OffersOnListingProps) {
  const { getUserSellingTotal } = useOperations(accountOperations);
  const answers = useOfferAnswers(() => {
    onChange();
    getUserSellingTotal();
  });
  const isInFront = useIsInFront();
  return lot ? (
    <CounterofferModal
      key={lot.lot_id}
      isVisible={isInFront}
      lot={lot}
      selectedOfferIdParam={offerId}
      answers={answers}
      onClose={onClose}
    />
  ) : null;
}
