import type { Lot } from '../../../types/lot';
import type { BuyerItemOffer } from '../../../types/offer';
import { parseTimestamp } from '../../../utils/time';
import { takesOffers } from '../offers/offerState';

/** How often a buyer may offer for one listing. */
const MAXIMUM_OFFERS = 5;

interface DealFacts {
  lot?: Lot;
  /** Nobody is signed in without it. */
  userId?: string;
  biddingPower: number;
  /** The user has just bought the listing. */
  isPurchased: boolean;
  /** The user's own offers on the listing. */
  offers?: BuyerItemOffer[];
  areOffersKnown: boolean;
  /** The listing among those that the user sells. */
  sellerItem?: Lot;
  isSellerKnown: boolean;
  isBuyItNowOn: boolean;
  /** Offers go to a form of the private sales. */
  isPrivateSale: boolean;
}

/** The newest offer; of two that are as new, the first. */
export function getMostRecentOffer(offers: BuyerItemOffer[]): BuyerItemOffer | undefined {
  return offers.reduce<BuyerItemOffer | undefined>(
    (newest, offer) =>
      newest && !(parseTimestamp(offer.created_at) > parseTimestamp(newest.created_at))
        ? newest
        : offer,
    undefined,
  );
}

/** How the user stands with a listing, and what they can do about it. */
export function getDealOptions(facts: DealFacts) {
  const { lot, userId, isPurchased, offers = [], sellerItem, isPrivateSale } = facts;
  const mostRecentOffer = getMostRecentOffer(offers);
  const isOfferOpen = mostRecentOffer?.status === 'PENDING';
  const isWinner = isPurchased || (userId !== undefined && lot?.winner_id === userId);
  const isItemSold = isPurchased || lot?.status === 'Completed_Sold';
  // The list of what the user sells comes later, or not at all.
  const isOwn = Boolean(sellerItem) || (userId !== undefined && lot?.seller_id === userId);
  const canAfford = userId === undefined || facts.biddingPower > (lot?.current_price ?? 0);
  const ownMoves = offers.filter(({ type }) => type !== 'COUNTER_BY_SELLER');
  const offersRemaining = MAXIMUM_OFFERS - ownMoves.length;

  const showBuyNow = facts.isBuyItNowOn && !isItemSold;
  return {
    mostRecentOffer,
    offersRemaining,
    /** An offer, or the answer to one, can come at any moment. */
    isOfferExpected: isOfferOpen || (isOwn && lot !== undefined && takesOffers(lot)),
    isWinner,
    isItemSold,
    showBuyNow,
    isBuyNowEnabled: !isOwn && facts.isSellerKnown && canAfford,
    showMakeOffer: (isPrivateSale || showBuyNow) && Boolean(lot?.allow_offers),
    isMakeOfferEnabled:
      !isOwn && facts.areOffersKnown && offersRemaining > 0 && !isOfferOpen && canAfford,
  };
}

export type DealOptions = ReturnType<typeof getDealOptions>;
