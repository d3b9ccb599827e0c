/*
 * Loads the listing and the buyer's offer side by side and shows them as a header above a list of
 * one. The header appears as soon as the listing is there, while the offer's area waits for both.
 * Pressing the offer hands it to `onRespond`; this card sends no answer itself.
 */
import { useQuery } from '@tanstack/react-query';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { cachedCall } from '../../../api/queries';
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import type { AccountOffer } from '../../../types/offer';
import { LoadFailed } from '../../../ui/LoadFailed';
import { EmptyStateText } from '../../../ui/orv/info/EmptyStateText';
import { color } from '../../../ui/theme/tokens';
import { createThumbnailImageURL } from '../../../utils/images';
import { useListing } from '../item/useListing';
import { findBuyerOffer, type WantedOffer } from './findBuyerOffer';
import { LotOfferHeader } from './rows/LotOfferHeader';
import { SellerLotCounterofferList } from './rows/SellerLotCounterofferList';
import { useOfferNews } from './useWaitForAnswers';

interface BuyerOverviewProps {
  lotMetaSlug: string;
  /**
   * Part of the key under which the offer is looked up, so another offer id or filter means
   * another lookup.
   */
  wanted: WantedOffer;
  /**
   * Locks the offer while an answer to it is on its way.
   */
  isAnswering: boolean;
  onRespond: (offer: AccountOffer) => void;
}

/** The user's own offer, with the listing that it is for. */
export function CounterofferBuyerOverviewCard(props: BuyerOverviewProps) {
  const { lotMetaSlug, wanted, isAnswering, onRespond } = props;
  const { lot, query: listing } = useListing(lotMetaSlug);
  // Not kept, as an answer changes it.
  const found = useQuery({
    ...cachedCall(['buyerOffer', wanted], () => findBuyerOffer(wanted)),
    gcTime: 0,
  });
  // Stays undefined while loading and also when no offer matches, so the pending state has to be
  // checked before "no offers" is shown.
  const offer = found.data?.offer;
  // A new state is looked for only while the offer is pending; an offer still loading doesn't
  // count as pending.
  useOfferNews(offer?.offerStatus === 'PENDING', found.refetch);

  // `isLoadingError` is set only when the first load fails. If a later refetch fails, the offer
  // already on screen stays.
  if (listing.isLoadingError || found.isLoadingError) {
    // Either request may have failed, so both are repeated.
    const retry = () => Promise.all([listing.refetch(), found.refetch()]);
    return <LoadFailed onRetry={retry} />;
  }
  // In the header, a current price of 0 or none gives way to the minimum bid: 0 and 25 show 25.
  return (
    <>
      {lot ? (
        <LotOfferHeader
          isSeller={false}
          imgUrl={createThumbnailImageURL(lot)}
          lotTitle={lot.title}
          lotPrice={lot.current_price || lot.min_bid_price}
          numberOfBuyerOffersRemaining={offer?.numberOfBuyerOffersRemaining}
          isCountLoading={found.isPending}
        />
      ) : null}
      <View style={styles.offer}>
        {listing.isPending || found.isPending ? (
          <ActivityIndicator size="small" color={color.lightForeground3} style={styles.notice} />
        ) : lot && offer ? (
          <SellerLotCounterofferList
            offers={[offer]}
            lot={lot}
            isSeller={false}
            isLocked={isAnswering}
            onRespond={onRespond}
          />
        ) : (
          <EmptyStateText
            title={appI18n.string(translationKeys.counteroffer.noOffersFound)}
            containerStyles={styles.notice}
          />
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  offer: { paddingHorizontal: 16, paddingBottom: 16 },
  notice: { paddingVertical: 32 },
});
