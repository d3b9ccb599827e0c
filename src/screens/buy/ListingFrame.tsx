/*
 * Lays out a Buy listing: the filter column in wide windows, the grid of lots, and the prompt that
 * belongs to the watch list. Both Buy screens pass in their listing, actions and column, so the
 * frame needn't know how the lots were found or how filters are applied. It fills in what the grid
 * needs from the listing and also sets the title of the page.
 */
import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ScreenWrapper } from '../../frame/ScreenWrapper';
import type { BuyRouteParams } from '../../types/routes';
import { mapBuyRoutesToSEOData } from '../../utils/search/buyRouteSeo';
import { getSearchText } from '../../utils/search/listing/listingSearch';
import { getAuctionKind, getBuyPath, getShopMode } from '../../utils/search/listing/routeKind';
import { checkForDesktopWidth } from '../../utils/width';
import { useWatchList } from '../lot/watch/useWatchList';
import { WatchPrompt } from '../lot/watch/WatchPrompt';
import { LotGrid, type LotGridProps } from './grid/LotGrid';
import { countPages } from './listing/shownListing';
import type { Listing } from './listing/useListing';
import type { ListingActions } from './listing/useListingActions';
import { listingMaxWidth } from './listingSizes';

/** What the screen decides itself: how its lots are drawn, and what its filters offer and do. */
type OwnGridProps = Pick<
  LotGridProps,
  | 'gridView'
  | 'setGridView'
  | 'facets'
  | 'sort'
  | 'onFacetClick'
  | 'addStaticFacetToState'
  | 'addFacetsToURL'
  | 'searchAllFacets'
  | 'searchWithoutFacets'
>;

/**
 * The grid props come from the screen because the two listings differ in them. Whatever follows
 * from the listing or its actions is worked out in the frame.
 */
interface ListingFrameProps extends OwnGridProps {
  shown: Listing;
  actions: ListingActions;
  /** The marketplace is a matter of private sales, and its page is called so. */
  isPrivateSales?: boolean;
  /** The filters beside the lots, in wide windows. */
  column: ReactNode;
}

/**
 * Sets the screen's title from the texts kept for its path. An auction kind goes before the path
 * of the route and is looked up as a query on /buy.
 */
function useTitle(params: BuyRouteParams, isPrivateSales?: boolean) {
  const navigation = useNavigation();
  const kind = getAuctionKind(params);
  const path = kind ? `/buy?auction_type=${kind}` : getBuyPath(params);
  const title = mapBuyRoutesToSEOData(path, isPrivateSales).pageData?.title;
  // Navigation options may not be set while drawing, hence the effect. It runs again only when the
  // title or the navigation object changes.
  useEffect(() => {
    navigation.setOptions({ title });
  }, [navigation, title]);
}

/** The page of a listing, wherever its lots come from. */
export function ListingFrame(props: ListingFrameProps) {
  // What remains in grid is just the screen's own grid props, which go on unchanged.
  const { shown, actions, isPrivateSales, column, ...grid } = props;
  const { params, listing } = shown;
  const result = listing?.auctionData;
  // Follows the window, so the column comes and goes as the width crosses the desktop limit.
  const isWide = checkForDesktopWidth(useWindowDimensions().width);
  // The grid starts watching a lot, and the prompt drawn after it gets its state from the same
  // hook call.
  const { addToWatchList, prompt } = useWatchList();
  useTitle(params, isPrivateSales);

  // Without a listing the wrapper is told to load, and the grid's props fall back to no lots, no
  // chips and page 1. An error message is passed on only if the result says to show it.
  return (
    <ScreenWrapper isLoading={!listing}>
      <View style={styles.row}>
        {isWide && column}
        <LotGrid
          {...grid}
          items={result?.lots ?? []}
          isGridLoading={shown.isGridLoading}
          errorMessage={result?.showError ? result.errorMessage : undefined}
          onRefresh={shown.search}
          activePage={listing?.page ?? 1}
          totalPages={countPages(result, Number(listing?.numberOfLots))}
          getPageRoute={actions.getPageRoute}
          shopMode={getShopMode(params)}
          onToggleShopMode={actions.onToggleShopMode}
          selectedFacets={listing?.selectedFacets}
          chips={listing?.newSelectedFacets ?? []}
          searchText={getSearchText(params)}
          removeSearchText={actions.removeSearchText}
          addToWatchList={addToWatchList}
        />
      </View>
      <WatchPrompt {...prompt} />
    </ScreenWrapper>
  );
}

/**
 * The row takes the full width up to a maximum and is centred beyond that.
 */
const styles = StyleSheet.create({
  row: {
    flex: 1,
    flexDirection: 'row',
    width: '100%',
    maxWidth: listingMaxWidth,
    alignSelf: 'center',
  },
});
