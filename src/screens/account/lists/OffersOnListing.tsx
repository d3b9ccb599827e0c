import { useIsInFront } from '../../../frame/useIsInFront';
import type { Lot } from '../../../types/lot';
import { CounterofferModal } from '../../marketplace/offers/lazyModals';
import { takesOffers } from '../../marketplace/offers/offerState';
import { useWaitForAnswers } from '../../marketplace/offers/useWaitForAnswers';

interface OffersOnListingProps {
  /** All listings of the list. */
  lots?: readonly Lot[];
  /** The listing whose offers are open. */
  lot?: Lot;
  /** The offer to begin with, as a link names it. */
  offerId?: string;
  onClose: () => void;
  /** Loads the list anew. Keep it stable. */
  reload: () => void;
}

/** Where the seller answers the offers on a listing. */
export function OffersOnListing(props: OffersOnListingProps) {
  const { lots = [], lot, offerId, onClose, reload } = props;
  useWaitForAnswers(lots.some(takesOffers), reload);
  const isInFront = useIsInFront();
  return lot ? (
    <CounterofferModal
      key={lot.lot_id}
      isVisible={isInFront}
      lot={lot}
      selectedOfferIdParam={offerId}
      onClose={() => {
        onClose();
        reload();
      }}
    />
  ) : null;
}
