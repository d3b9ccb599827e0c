import { useCallback, useState } from 'react';
import type { FollowSending } from '../../../auth/session/useOutcome';
import { FeatureFlag } from '../../../flags/featureFlag';
import { useFeatureFlag } from '../../../flags/useFeatureFlag';
import { useAfterGap, useLoadWhenShown } from '../../../frame/useAfterGap';
import type { FixedPriceItemOperations } from '../../../store/connectors/withFixedPriceItem';
import type { Purchase } from '../buying/buyNowSteps';
import { useWaitForAnswers } from '../offers/useWaitForAnswers';
import { getDealOptions } from './dealOptions';
import { useBiddingPower } from './useBiddingPower';
import { useBuyerOffers } from './useBuyerOffers';
import { useListing } from './useListing';
import { useOffer } from './useOffer';
import { type PurchaseModal, usePurchase } from './usePurchase';
import { useSellerItem } from './useSellerItem';

export type DealOperations = Pick<
  FixedPriceItemOperations,
  'submitBuyNowRequestForItemV2' | 'submitUserOfferForItem' | 'setApplicableCoupons'
>;

interface ItemOptions {
  slug: string;
  userId?: string;
  operations: DealOperations;
  buyNowModal: PurchaseModal;
  followPurchase: FollowSending;
  followOffer: FollowSending;
}

/** A listing, how the user stands with it, and what they can do about it. */
export function useItem({ slug, userId, operations, ...sending }: ItemOptions) {
  const { setApplicableCoupons } = operations;
  const isBuyItNowOn = useFeatureFlag(FeatureFlag.buyItNowOn);
  const isPrivateSale = useFeatureFlag(FeatureFlag.marketplaceJotFormOffer);
  const { query, lot, askForListing } = useListing(slug);
  const ownOffers = useBuyerOffers(lot?.lot_id, userId);
  const { offers, areOffersMissing, askForOffers } = ownOffers;
  const { sellerItem, sellerList, loadSellerItem } = useSellerItem(lot?.lot_id, userId);
  const { biddingPower, isPowerMissing, loadBiddingPower } = useBiddingPower(userId);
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
  const { buyNow, outcome } = usePurchase({
    lot,
    userId,
    isAllowed: options.showBuyNow && options.isBuyNowEnabled,
    purchase,
    setPurchase,
    askForListing,
    askForOffers,
    modal: sending.buyNowModal,
    follow: sending.followPurchase,
    submit: operations.submitBuyNowRequestForItemV2,
  });
  const { submitOffer, isOffering } = useOffer({
    lot,
    isAllowed: options.showMakeOffer && options.isMakeOfferEnabled,
    offers,
    askForOffers,
    askForListing,
    follow: sending.followOffer,
    submit: operations.submitUserOfferForItem,
  });

  const loadStanding = useCallback(() => {
    // Coupons are for one visit.
    setApplicableCoupons([]);
    loadSellerItem();
    loadBiddingPower();
  }, [setApplicableCoupons, loadSellerItem, loadBiddingPower]);
  useLoadWhenShown(loadStanding);
  /** What an answer to an offer can change. */
  const reloadDeal = useCallback(() => {
    askForListing();
    askForOffers();
  }, [askForListing, askForOffers]);
  useAfterGap(reloadDeal);
  const refresh = useCallback(() => {
    reloadDeal();
    loadStanding();
  }, [reloadDeal, loadStanding]);
  useWaitForAnswers(options.isOfferExpected, refresh);

  const isPriceMissing = lot !== undefined && lot.current_price === undefined;
  const isAnythingMissing = isPriceMissing || isPowerMissing || areOffersMissing;
  const loadMissing = () =>
    Promise.all([
      isPriceMissing && query.refetch(),
      isPowerMissing && loadBiddingPower(),
      areOffersMissing && askForOffers(),
    ]);
  return {
    ...options,
    isMakeOfferEnabled: options.isMakeOfferEnabled && !isOffering,
    areOffersKnown: ownOffers.areOffersKnown,
    isPrivateSale,
    query,
    lot,
    sellerItem,
    /** Loads the listing as the seller's, where that has failed. */
    loadMissingSellerItem:
      sellerList === 'failed' && !sellerItem && options.isOwn !== false
        ? loadSellerItem
        : undefined,
    /** Loads what nobody can buy or offer without, where that has failed. */
    loadMissing: isAnythingMissing && !options.isOwn ? loadMissing : undefined,
    purchase,
    buyNow,
    outcome,
    submitOffer,
    refresh,
  };
}

export type Item = ReturnType<typeof useItem>;
