/*
 * Loads one auction by the slug in the route and shows its header, its content and, in a wide
 * window, some of its lots. The auction's status decides which lots are asked for. While the
 * auction loads, the wrapper is told so; after that the page shows the auction, a way to try
 * again, or a text that there is nothing.
 */
import { useNavigation } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { getAuctionDetails, getLotsData } from '../../../../api/lots';
import { cachedCall } from '../../../../api/queries';
import { PageNames } from '../../../../config/pageNames';
import { ScreenWrapper } from '../../../../frame/ScreenWrapper';
import { appI18n } from '../../../../i18n/i18n';
import { translationKeys } from '../../../../i18n/laterTexts';
import type { Auction } from '../../../../types/auction';
import { LoadFailed } from '../../../../ui/LoadFailed';
import { EmptyStateText } from '../../../../ui/orv/info/EmptyStateText';
import { mainColumn } from '../../../../ui/theme/commonStyles';
import { useParams } from '../../../../ui/useParams';
import { checkForDesktopWidth } from '../../../../utils/width';
import { LotList } from '../../../lot/row/LotList';
import { useWatchList } from '../../../lot/watch/useWatchList';
import { WatchPrompt } from '../../../lot/watch/WatchPrompt';
import { AuctionDetailsHeader } from '../AuctionDetailsHeader';
import { AuctionDetailsContent } from './AuctionDetailsContent';

const { noDataHeading } = translationKeys.Auctions.calendar.auctionCalendarPage;

/** One auction: when it runs, what it is about, and how its bidding ends. */
export default function AuctionDetails() {
  // Both are part of the query's key, so another slug or `queryId` is another answer in the cache.
  // Without a slug the query is disabled and the page shows its empty state.
  const { auctionSlug, queryId } = useParams('auctionDetails');
  const isWide = checkForDesktopWidth(useWindowDimensions().width);
  // `isLoadingError` is true only if the first load fails. A later failure leaves `data` in place,
  // and the auction stays on the page.
  const { data, isLoading, isLoadingError, refetch } = useQuery({
    ...cachedCall(['auctions', auctionSlug, queryId], () =>
      getAuctionDetails(undefined, 'asc', 1, auctionSlug, undefined, queryId || undefined),
    ),
    enabled: Boolean(auctionSlug),
  });
  // One auction is asked for. An empty list gives undefined here, which leads to the empty state,
  // not to the retry.
  const auction = data?.auctions[0];

  const navigation = useNavigation();
  const title = auction?.title;
  // Waits for the answer, since the title isn't in the route. Without one the screen keeps the
  // title it has.
  useEffect(() => {
    if (title) navigation.setOptions({ title: `${title} | Velmor` });
  }, [navigation, title]);

  return (
    <ScreenWrapper pageTitle={PageNames.auctionDetails} isScrollViewEnabled isLoading={isLoading}>
      {auction ? (
        <>
          <AuctionDetailsHeader
            auctionId={auction.auctionId}
            auctionStatus={auction.status}
            auctionTitle={title}
            auctionStartTime={auction.startTimestamp}
            auctionEndTime={auction.endTimestamp}
            imageSource={auction.primaryImage}
            buyersPremium={String(auction.buyerPremium ?? '')}
          />
          <View style={styles.body}>
            <AuctionDetailsContent auction={auction} />
            {isWide && <AuctionLots auction={auction} />}
          </View>
        </>
      ) : isLoadingError ? (
        <LoadFailed onRetry={refetch} />
      ) : (
        <EmptyStateText title={appI18n.string(noDataHeading)} containerStyles={styles.empty} />
      )}
    </ScreenWrapper>
  );
}

/** The lots that an auction is known for. */
function AuctionLots({ auction: { auctionId, status, title } }: { auction: Auction }) {
  // Any other status, `Extended_Bidding` too, counts as not over and gets featured lots.
  const isOver = status === 'Completed';
  const queryType = isOver ? 'Highest_Bids' : 'Featured';
  // This component is drawn only in a wide window, so a narrow one never sends this request.
  const { data } = useQuery(
    cachedCall(['lotsData', queryType, auctionId], () =>
      getLotsData({ queryType, keyword: '', from: 0, auctionId: [auctionId], size: 10 }),
    ),
  );
  // Has to stand above the early return, as React needs the same hooks on each draw.
  const { addToWatchList, prompt } = useWatchList();
  const lots = data?.body?.lots;
  // Covers loading, a failure and an empty list alike: the section is simply left out.
  if (!lots?.length) return null;
  // Keeps the word from appearing twice: "Weekly" gives "Featured in Weekly Auction", and so does
  // "Weekly Auction".
  const featured = `Featured in ${title}${/auction$/i.test(title ?? '') ? '' : ' Auction'}`;
  return (
    <>
      <LotList
        title={isOver ? 'Top Lots' : featured}
        items={lots}
        addToWatchList={addToWatchList}
      />
      <WatchPrompt {...prompt} />
    </>
  );
}

const styles = StyleSheet.create({ body: mainColumn, empty: { padding: 48 } });
