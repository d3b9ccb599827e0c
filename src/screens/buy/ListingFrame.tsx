import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ScreenWrapper } from '../../frame/ScreenWrapper';
import type { BuyRouteParams } from '../../types/routes';
import { mapBuyRoutesToSEOData } from '../../utils/search/buyRouteSeo';
import { getSearchText } from '../../utils/search/listing/listingSearch';
import { getAuctionKind, getBuyPath } from '../../utils/search/listing/routeKind';
import { checkForDesktopWidth } from '../../utils/width';
import { useWatchList } from '../lot/watch/useWatchList';
import { WatchPrompt } from '../lot/watch/WatchPrompt';
import { LotGrid, type LotGridProps } from './grid/LotGrid';
import { listingMaxWidth } from './listingSizes';

interface ListingFrameProps extends Omit<LotGridProps, 'addToWatchList' | 'searchText'> {
  params: BuyRouteParams;
  isLoading: boolean;
  /** The marketplace is a matter of private sales, and its page is called so. */
  isPrivateSales?: boolean;
  /** The filters beside the lots, in wide windows. */
  column: ReactNode;
}

function useTitle(params: BuyRouteParams, isPrivateSales?: boolean) {
  const navigation = useNavigation();
  const kind = getAuctionKind(params);
  const path = kind ? `/buy?auction_type=${kind}` : getBuyPath(params);
  const title = mapBuyRoutesToSEOData(path, isPrivateSales).pageData?.title;
  useEffect(() => {
    navigation.setOptions({ title });
  }, [navigation, title]);
}

/** The page of a listing, wherever its lots come from. */
export function ListingFrame(props: ListingFrameProps) {
  const { params, isLoading, isPrivateSales, column, ...grid } = props;
  const isWide = checkForDesktopWidth(useWindowDimensions().width);
  const { addToWatchList, prompt } = useWatchList();
  useTitle(params, isPrivateSales);

  return (
    <ScreenWrapper isLoading={isLoading}>
      <View style={styles.row}>
        {isWide && column}
        <LotGrid {...grid} searchText={getSearchText(params)} addToWatchList={addToWatchList} />
      </View>
      <WatchPrompt {...prompt} />
    </ScreenWrapper>
  );
}

const styles = StyleSheet.create({
  row: {
    flex: 1,
    flexDirection: 'row',
    width: '100%',
    maxWidth: listingMaxWidth,
    alignSelf: 'center',
  },
});
