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
  /** What they can still spend, once it is known. */
  biddingPower?: number;
  /** The user has just bought the listing. */
  isPurchased: boolean;
  /** The user's own offers on the listing. */
  offers?: BuyerItemOffer[];
  /** They could not be loaded. */
  areOffersMissing: boolean;
  /** The listing among those that the user sells. */
  sellerItem?: Lot;
  /** All that the user sells has been loaded. */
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

/** Whether the user sells the listing, if that is known. Not every listing names its seller. */
function isSeller({ lot, userId, sellerItem, isSellerKnown }: DealFacts): boolean | undefined {
  if (userId === undefined) return false;
  if (sellerItem) return true;
  if (lot?.seller_id) return lot.seller_id === userId;
  return isSellerKnown ? false : undefined;
}

/** How the user stands with a listing, and what they can do about it. */
export function getDealOptions(facts: DealFacts) {
  const { lot, userId, biddingPower = 0, isPurchased, offers, isPrivateSale } = facts;
  const mostRecentOffer = getMostRecentOffer(offers ?? []);
  const isOfferOpen = mostRecentOffer?.status === 'PENDING';
  const isWinner = isPurchased || (userId !== undefined && lot?.winner_id === userId);
  const isItemSold = isPurchased || lot?.status === 'Completed_Sold';
  const isOwn = isSeller(facts);
  const hasPrice = lot?.current_price !== undefined;
  const canAfford = userId === undefined || biddingPower > (lot?.current_price ?? 0);
  const ownMoves = offers?.filter(({ type }) => type !== 'COUNTER_BY_SELLER');
  const offersRemaining = ownMoves && Math.max(0, MAXIMUM_OFFERS - ownMoves.length);

  const showBuyNow = facts.isBuyItNowOn && !isItemSold;
  return {
    mostRecentOffer,
    /** Missing while it isn't known which offers there are. */
    offersRemaining,
    isOwn,
    /** An offer, or the answer to one, can come at any moment. */
    isOfferExpected: isOfferOpen || (isOwn === true && lot !== undefined && takesOffers(lot)),
    isWinner,
    isItemSold,
    showBuyNow,
    isBuyNowEnabled: isOwn === false && hasPrice && canAfford && !facts.areOffersMissing,
    showMakeOffer: (isPrivateSale || showBuyNow) && Boolean(lot?.allow_offers),
    isMakeOfferEnabled:
      !isOwn &&
      (hasPrice || isPrivateSale) &&
      !facts.areOffersMissing &&
      offersRemaining !== 0 &&
      !isOfferOpen &&
      canAfford,
  };
}

export type DealOptions = ReturnType<typeof getDealOptions>;
