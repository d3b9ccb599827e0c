import type { FollowSending } from '../../../auth/session/useOutcome';
import type { Lot } from '../../../types/lot';
import type { BuyerItemOffer } from '../../../types/offer';
import { CounterofferModal, ManageOfferModal } from '../offers/lazyModals';
import type { ItemModal } from './ItemModals';

interface OfferModalsProps {
  lot: Lot;
  /** "buyerOffers" are the user's own, "sellerOffers" those on the user's own listing. */
  opened?: ItemModal;
  /** On another page they don't show. */
  isInFront: boolean;
  mostRecentOffer?: BuyerItemOffer;
  onClose: () => void;
  follow: FollowSending;
}

/** Where offers on the listing are answered. */
export function OfferModals(props: OfferModalsProps) {
  const { lot, opened, isInFront, mostRecentOffer, onClose, follow } = props;
  const shared = { isVisible: isInFront, follow, onClose };
  if (opened === 'sellerOffers') return <CounterofferModal {...shared} lot={lot} />;
  if (opened !== 'buyerOffers') return null;
  const isOver = mostRecentOffer?.status === 'EXPIRED' || mostRecentOffer?.status === 'DECLINED';
  return (
    <ManageOfferModal
      {...shared}
      lotId={lot.lot_id}
      lotTitle={lot.title}
      lotMetaSlug={lot.meta_slug ?? ''}
      offerIdParam={mostRecentOffer?.offer_id}
      selectedFilter={isOver ? 'closed' : 'active'}
    />
  );
}
