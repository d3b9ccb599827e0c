import type { Lot } from '../../../types/lot';
import type { BuyerItemOffer } from '../../../types/offer';
import type { ItemModal } from './ItemModals';

interface OfferModalsProps {
  lot: Lot;
  /** "buyerOffers" are the user's own, "sellerOffers" those on the user's own listing. */
  opened?: ItemModal;
  /** On another page they don't show. */
  isInFront: boolean;
  mostRecentOffer?: BuyerItemOffer;
  onClose: () => void;
  /** Loads the listing, its offers and the user's own listings anew. */
  onOfferAction: () => void;
}

/** Where offers on the listing are answered. */
export function OfferModals(_props: OfferModalsProps) {
  return null;
}
