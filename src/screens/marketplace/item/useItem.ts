import { useCallback, useState } from 'react';
import { FeatureFlag } from '../../../flags/featureFlag';
import { useFeatureFlag } from '../../../flags/useFeatureFlag';
import { useAfterGap, useLoadWhenShown } from '../../../frame/useAfterGap';
import type { FixedPriceItemOperations } from '../../../store/connectors/withFixedPriceItem';
import type { Purchase } from '../buying/buyNowSteps';
import { useWaitForAnswers } from '../offers/useWaitForAnswers';
import { getDealOptions } from './dealOptions';
import type { GuestPrompt } from './GuestPrompts';
import { useBiddingPower } from './useBiddingPower';
import { useBuyerOffers } from './useBuyerOffers';
import { useListing } from './useListing';
import { useOffer } from './useOffer';
import { usePurchase } from './usePurchase';
import { useSellerItem } from './useSellerItem';

export type DealOperations = Pick<
  FixedPriceItemOperations,
  'submitBuyNowRequestForItemV2' | 'submitUserOfferForItem' | 'setApplicableCoupons'
>;

/** A listing, how the user stands with it, and what they can do about it. */
export function useItem(
  slug: string,
  userId: string | undefined,
  operations: DealOperations,
  promptSignIn: (prompt: GuestPrompt) => void,
) {
  const { setApplicableCoupons } = operations;
  const isBuyItNowOn = useFeatureFlag(FeatureFlag.buyItNowOn);
  const isPrivateSale = useFeatureFlag(FeatureFlag.marketplaceJotFormOffer);
  const { query, lot, askForListing } = useListing(slug);
  const { offers, areOffersKnown, askForOffers } = useBuyerOffers(lot?.lot_id, userId);
  const { sellerItem, sellerList, loadSellerItem } = useSellerItem(lot?.lot_id, userId);
  const { biddingPower, isPowerMissing, loadBiddingPower } = useBiddingPower(userId);
  const [purchase, setPurchase] = useState<Purchase>();

  const options = getDealOptions({
    lot,
    userId,
    biddingPower,
    isPurchased: purchase !== undefined,
    offers,
    areOffersKnown,
    sellerItem,
    isSellerKnown: sellerList === 'loaded',
    isBuyItNowOn,
    isPrivateSale,
  });
  const { buyNow } = usePurchase({
    lot,
    userId,
    isAllowed: options.showBuyNow && options.isBuyNowEnabled,
    purchase,
    setPurchase,
    askForListing,
    askForOffers,
    promptSignIn: () => promptSignIn('buyNow'),
    submit: operations.submitBuyNowRequestForItemV2,
  });
  const { submitOffer, isOffering } = useOffer({
    lot,
    isAllowed: options.showMakeOffer && options.isMakeOfferEnabled,
    offers,
    askForOffers,
    askForListing,
    promptSignIn: () => promptSignIn('makeOffer'),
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
  const loadMissing = isPriceMissing
    ? query.refetch
    : isPowerMissing
      ? loadBiddingPower
      : undefined;
  return {
    ...options,
    isMakeOfferEnabled: options.isMakeOfferEnabled && !isOffering,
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
    loadMissing: options.isOwn ? undefined : loadMissing,
    purchase,
    buyNow,
    submitOffer,
    refresh,
  };
}

export type Item = ReturnType<typeof useItem>;
