/*
 * Brings together all that the page of a listing needs: the listing, the user's offers, the
 * seller's copy and the bidding power. These facts go through getDealOptions on every render, and
 * what is being sent at the moment then narrows the result. The listing comes first, as the other
 * hooks need its id. The result also carries the means to load again what has failed or may have
 * changed.
 */
import { useCallback, useState } from 'react';
import { useIsUnderWay, useSendingKey } from '../../../auth/session/underWay';
import type { FollowSending } from '../../../auth/session/useOutcome';
import { FeatureFlag } from '../../../flags/featureFlag';
import { useFeatureFlag } from '../../../flags/useFeatureFlag';
import { useAfterGap, useLoadWhenShown } from '../../../frame/useAfterGap';
import type { FixedPriceItemOperations } from '../../../store/connectors/withFixedPriceItem';
import type { Lot } from '../../../types/lot';
import type { Purchase } from '../buying/buyNowSteps';
import { useWaitForAnswers } from '../offers/useWaitForAnswers';
import { getDealOptions } from './dealOptions';
import { useBiddingPower } from './useBiddingPower';
import { useBuyerOffers } from './useBuyerOffers';
import { useListing } from './useListing';
import { useSellerItem } from './useSellerItem';

export type DealOperations = Pick<
  FixedPriceItemOperations,
  'submitBuyNowRequestForItemV2' | 'submitUserOfferForItem' | 'setApplicableCoupons'
>;

/** A listing, how the user stands with it, and what they can do about it. */
export function useItem(
  slug: string,
  userId: string | undefined,
  setApplicableCoupons: DealOperations['setApplicableCoupons'],
) {
  const isBuyItNowOn = useFeatureFlag(FeatureFlag.buyItNowOn);
  const isPrivateSale = useFeatureFlag(FeatureFlag.marketplaceJotFormOffer);
  const { query, lot } = useListing(slug);
  const { refetch: reloadListing } = query;
  // Until the listing is loaded there is no id, and the offers aren't asked for.
  const ownOffers = useBuyerOffers(lot?.lot_id, userId);
  const { offers, areOffersMissing, reloadOffers } = ownOffers;
  const { sellerItem, sellerList, loadSellerItem } = useSellerItem(lot?.lot_id, userId);
  const { biddingPower, isPowerMissing, loadBiddingPower } = useBiddingPower(userId);
  // Set once the user has bought here. It marks the listing as sold and won at once, before the
  // listing itself is loaded anew and says so.
  const [purchase, setPurchase] = useState<Purchase>();

  const options = getDealOptions({
    lot,
    userId,
    biddingPower,
    isPurchased: purchase !== undefined,
    offers,
    areOffersMissing,
    sellerItem,
    isSellerKnown: sellerList === 'loaded',
    isBuyItNowOn,
    isPrivateSale,
  });
  // Sendings are looked up by kind and listing, so one for another listing doesn't count.
  const isBuying = useIsUnderWay(useSendingKey('purchase', lot?.lot_id));
  const isOffering = useIsUnderWay(useSendingKey('offer', lot?.lot_id));
  /** An "Accept" buys the listing, too. */
  const isAccepting = useIsUnderWay(useSendingKey('answer', lot?.lot_id), 'ACCEPT');

  // Kept stable by useCallback, as are reloadDeal and refresh, since they are handed to hooks that
  // may act again when the function changes.
  const loadStanding = useCallback(() => {
    // Coupons are for one visit.
    setApplicableCoupons([]);
    loadSellerItem();
    loadBiddingPower();
  }, [setApplicableCoupons, loadSellerItem, loadBiddingPower]);
  useLoadWhenShown(loadStanding);
  /** What an answer to an offer can change. */
  const reloadDeal = useCallback(() => {
    reloadListing();
    reloadOffers();
  }, [reloadListing, reloadOffers]);
  useAfterGap(reloadDeal);
  const refresh = useCallback(() => {
    reloadDeal();
    loadStanding();
  }, [reloadDeal, loadStanding]);
  // Waits while an offer of the user is pending, or while the user's own listing takes offers.
  useWaitForAnswers(options.isOfferExpected, refresh);

  // A listing that is still loading isn't missing its price; one that has arrived without it is.
  const isPriceMissing = lot !== undefined && lot.current_price === undefined;
  const isAnythingMissing = isPriceMissing || isPowerMissing || areOffersMissing;
  // Asks again just for what is missing. The other entries are false, which Promise.all lets
  // through.
  const loadMissing = () =>
    Promise.all([
      isPriceMissing && reloadListing(),
      isPowerMissing && loadBiddingPower(),
      areOffersMissing && reloadOffers(),
    ]);
  // The options are spread first, so that the two flags below replace theirs: nothing can be
  // bought while an "Accept" is on its way, and no second offer made while one is being sent.
  return {
    ...options,
    isBuyNowEnabled: options.isBuyNowEnabled && !isAccepting,
    isMakeOfferEnabled: options.isMakeOfferEnabled && !isOffering,
    slug,
    query,
    lot,
    offers,
    areOffersKnown: ownOffers.areOffersKnown,
    addOffer: ownOffers.addOffer,
    isPrivateSale,
    sellerItem,
    /** Loads the listing as the seller's, where that has failed. */
    loadMissingSellerItem:
      sellerList === 'failed' && !sellerItem && options.isOwn !== false
        ? loadSellerItem
        : undefined,
    /** Loads what nobody can buy or offer without, where that has failed. */
    loadMissing: isAnythingMissing && !options.isOwn ? loadMissing : undefined,
    isBuying: isBuying || (isAccepting && !options.isOwn),
    isOffering,
    purchase,
    setPurchase,
    refresh,
  };
}

export type Item = ReturnType<typeof useItem>;

/** What the windows need in which a listing is bought, or offered for. */
export interface Deal {
  /**
   * Required here, unlike in Item, where it is undefined until loaded: a window can be opened just
   * with a listing and a signed-in user.
   */
  lot: Lot;
  item: Item;
  userId: string;
  follow: FollowSending;
  close: () => void;
}
