/*
 * Builds the page of one listing: it loads the item by its slug, shows a loading, missing or
 * failed state where there is no lot, and otherwise lays out the banner, the content, similar lots
 * and the windows. The page owns the one piece of state that says which window is open; the
 * banner, the deal buttons and the link to an offer all change it, and ItemModals reads it. What
 * was sent is followed by functions from outside the page.
 */
import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import type { FollowSending } from '../../../auth/session/useOutcome';
import { ScreenWrapper } from '../../../frame/ScreenWrapper';
import { useAfterGap } from '../../../frame/useAfterGap';
import { useIsInFront } from '../../../frame/useIsInFront';
import type { SessionUser } from '../../../types/user';
import { LoadFailed } from '../../../ui/LoadFailed';
import { GoToURL } from '../../../ui/urlOpener';
import { MARKETPLACE_AUCTION_ID } from '../../../utils/search/lotLists';
import { SimilarLotsRow } from '../../lot/details/SimilarLotsRow';
import { LotNotFound } from '../../lot/page/LotNotFound';
import { useLotWatch } from '../../lot/page/useLotWatch';
import { usePageToast } from '../../lot/page/usePageToast';
import { useSimilarLots } from '../../lot/page/useSimilarLots';
import { WatchPrompt } from '../../lot/watch/WatchPrompt';
import { ItemContent } from './ItemContent';
import { ItemDeal } from './ItemDeal';
import { type ItemModal, ItemModals } from './ItemModals';
import { LotStatusBanner } from './LotStatusBanner';
import { generatePrivateSalesJotformUrl } from './privateSalesForm';
import { type DealOperations, useItem } from './useItem';
import { useOfferLink } from './useOfferLink';
import { useOfferPayment } from './useOfferPayment';
import { useWatchedIds } from './useWatchedIds';

interface ItemPageProps {
  slug: string;
  user?: SessionUser;
  makeOfferCheckout?: string;
  operations: DealOperations;
  followPurchase: FollowSending;
  followOffer: FollowSending;
}

/**
 * Kept outside the component so that useSimilarLots gets the same object at each render.
 * "satisfies" checks it against the hook's parameter without widening its type.
 */
const likeness = {
  fields: ['title', 'category', 'sub_category', 'player_subject', 'set'],
  auctionId: MARKETPLACE_AUCTION_ID,
} satisfies Parameters<typeof useSimilarLots>[1];

export function ItemPage(props: ItemPageProps) {
  const { slug, user, makeOfferCheckout, operations } = props;
  const navigation = useNavigation();
  const isInFront = useIsInFront();
  const toast = usePageToast();
  // Undefined means that no window is open.
  const [opened, open] = useState<ItemModal>();
  const item = useItem(slug, user?.id, operations.setApplicableCoupons);
  const { lot, query } = item;
  const payment = useOfferPayment(user?.id, toast);
  const watching = useLotWatch(lot, toast);
  const { similarLots, reloadSimilarLots } = useSimilarLots(lot, likeness);
  useAfterGap(reloadSimilarLots);

  useWatchedIds(user?.id);

  // Closing affects only the offer window: if "buyNow" is open, showOffer(false) leaves it open.
  // Reading the known value in the updater needs no dependency, so the function stays the same
  // between renders and can be handed to useOfferLink.
  const showOffer = useCallback(
    (isOpen: boolean) =>
      open((known) => (isOpen ? 'makeOffer' : known === 'makeOffer' ? undefined : known)),
    [],
  );
  // A link may open the offer window only where the button could: the button is shown and enabled
  // and the offers are known. Private sales are left out because their offers go through a form,
  // not this window.
  const canOffer =
    item.showMakeOffer && item.isMakeOfferEnabled && item.areOffersKnown && !item.isPrivateSale;
  useOfferLink(makeOfferCheckout, canOffer, showOffer);
  // GoToURL returns a function that opens the address, hence the second pair of brackets. Without
  // it a press would do nothing for a private sale.
  const makeOffer = () => {
    if (!item.isPrivateSale) open('makeOffer');
    else if (lot) GoToURL(generatePrivateSalesJotformUrl(lot, user), '_blank')();
  };

  // Stays empty until there is a lot, so the effect below leaves the screen's title alone while
  // loading. As the effect compares texts, loading the same lot again doesn't set the title again.
  const title = lot && `${lot.title ?? ''} on Velmor Marketplace`;
  useEffect(() => {
    if (title) navigation.setOptions({ title });
  }, [navigation, title]);

  // An empty slug doesn't count as loading, so the page says at once that the listing isn't found.
  // A later refresh with a lot on the page doesn't bring the loading state back, as isLoading is
  // true only while there is no data.
  const isFirstLoad = slug !== '' && query.isLoading;
  return (
    <ScreenWrapper
      isScrollViewEnabled
      isLoading={isFirstLoad}
      isRefreshing={isFirstLoad}
      onRefresh={item.refresh}
    >
      {slug === '' || (query.data && !lot) ? <LotNotFound isMarketplace /> : null}
      {query.isLoadingError ? <LoadFailed onRetry={query.refetch} /> : null}
      {lot ? (
        <>
          {item.loadMissingSellerItem ? (
            <LoadFailed onRetry={item.loadMissingSellerItem} />
          ) : (
            <LotStatusBanner
              mostRecentOffer={item.mostRecentOffer}
              sellerItem={item.sellerItem}
              currentPrice={lot.current_price ?? 0}
              finalPrice={(item.purchase ? lot.current_price : lot.final_price) ?? 0}
              isItemSold={item.isItemSold}
              isWinner={item.isWinner}
              openBuyerOfferModal={() => open('buyerOffers')}
              openSellerOfferModal={() => open('sellerOffers')}
            />
          )}
          <ItemContent lot={lot}>
            <ItemDeal
              lot={lot}
              item={item}
              watching={watching}
              onBuy={() => open('buyNow')}
              onOffer={makeOffer}
            />
          </ItemContent>
          {similarLots.length > 0 ? (
            <SimilarLotsRow similarLots={similarLots} addToWatchList={watching.addToWatchList} />
          ) : null}
          <ItemModals
            lot={lot}
            item={item}
            payment={payment}
            userId={user?.id}
            isInFront={isInFront}
            opened={opened}
            open={open}
            operations={operations}
            followPurchase={props.followPurchase}
            followOffer={props.followOffer}
          />
        </>
      ) : null}
      <WatchPrompt {...watching.prompt} />
    </ScreenWrapper>
  );
}
