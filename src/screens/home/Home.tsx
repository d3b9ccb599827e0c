/*
 * Draws the start screen from two sources: the store, through the connectors, and useHomeData,
 * which delivers the auctions and tells whether the lot rows come from the query cache or from the
 * store. The upper part with the auctions is drawn first, and the rows and banners follow in a
 * deferred render. One useWatchList serves all the rows, so they share a single prompt, and one
 * HomeFailure gathers the failures of all sources.
 */
import { useContext, useDeferredValue } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { track } from '../../analytics/productAnalytics';
import { useIsSessionActive } from '../../auth/session/useIsSessionActive';
import { PageNames } from '../../config/pageNames';
import { OrvDataTextId } from '../../config/testIds';
import { ScreenWrapper } from '../../frame/ScreenWrapper';
import { SignInBanner } from '../../frame/SignInBanner';
import { SteadyBelow } from '../../frame/SteadyBelow';
import { useNextScreen } from '../../frame/useNextScreen';
import { type CommonOperations, withCommon } from '../../store/connectors/withCommon';
import { type HomeOperations, withHome } from '../../store/connectors/withHome';
import type { CommonState } from '../../store/slices/common';
import type { HomeState } from '../../store/slices/home';
import type { Lot } from '../../types/lot';
import { mainColumn } from '../../ui/theme/commonStyles';
import { useWatchList } from '../lot/watch/useWatchList';
import { WatchPrompt } from '../lot/watch/WatchPrompt';
import { fetchLotAndSearch } from '../nextScreens';
import { AuctionSection } from './auctions/AuctionSection';
import SellWithUsBanner from './banners/SellWithUsBanner';
import { VersionLine } from './banners/VersionLine';
import { HomeContext } from './HomeContext';
import { HomeFailure } from './HomeFailure';
import { CachedLotRow } from './rows/CachedLotRow';
import { StoredLotRows } from './rows/StoredLotRows';
import { WatchListRow } from './rows/WatchListRow';
import { useHomeData } from './useHomeData';

interface HomeProps extends CommonOperations, HomeOperations {
  common: CommonState;
  home: HomeState;
}

/**
 * Stands outside the component, so it stays the same function through all renders. The flag add
 * selects the event: true reports 'home-add-to-watchlist', false the removal.
 */
function trackWish({ lot_id, title }: Lot, add: boolean) {
  track(add ? 'home-add-to-watchlist' : 'home-remove-from-watchlist', { lotId: lot_id, title });
}

/** What is on at the auction house, and the lots that the user watches. */
function Home(props: HomeProps) {
  const { common, home } = props;
  const { isLoggedIn } = useIsSessionActive();
  const { width } = useWindowDimensions();
  const { isActionModalShownDefault } = useContext(HomeContext);
  const { addToWatchList, prompt } = useWatchList({
    onWish: trackWish,
    isPromptShownDefault: isActionModalShownDefault,
  });
  const { isLoading, auctions, rows, ...data } = useHomeData(props, isLoggedIn);
  // Undefined as long as any part of the user's data is missing, so the uses below have to allow
  // for that.
  const watchlist = common.userInfo?.userLotInfo?.watchlistLots;
  // The auctions and the tab bar don't wait for what lies below them.
  const isLowerPartDrawn = useDeferredValue(true, false);
  // Needed only to look for failures. Without stored lots this is an empty array, and some() on it
  // gives false.
  const storedRows = Object.values(home.lotData?.lots ?? {});
  // The second argument stays false until there are auctions, which ties the work for the
  // following screens to the arrival of this one's main content.
  useNextScreen(fetchLotAndSearch, auctions !== undefined);

  // HomeFailure gets the query types only if the rows are cached; with an empty list it watches no
  // queries, and stored rows report through showError instead. Pulling to refresh calls loadData,
  // while the retry calls loadAll. The banner for signing in waits until loading has ended.
  return (
    <ScreenWrapper
      pageTitle={PageNames.home}
      isScrollViewEnabled
      isLoading={isLoading}
      isRefreshing={isLoading}
      onRefresh={data.loadData}
    >
      <View style={mainColumn}>
        {!isLoading && <SignInBanner isLoggedIn={isLoggedIn} />}
        {isLoggedIn && (
          <SteadyBelow>
            <WatchListRow watchlist={watchlist} addToWatchList={addToWatchList} />
          </SteadyBelow>
        )}
        <AuctionSection auctions={auctions} />
        <HomeFailure
          hasFailed={
            data.haveAuctionsFailed ||
            watchlist?.showError ||
            storedRows.some(({ showError }) => showError)
          }
          queryTypes={rows.areCached ? rows.queryTypes : []}
          onRetry={data.loadAll}
        />
        {isLowerPartDrawn &&
          (rows.areCached ? (
            rows.queryTypes.map((queryType) => (
              <CachedLotRow key={queryType} {...{ queryType, addToWatchList }} />
            ))
          ) : (
            <StoredLotRows rows={home.lotData?.lots} addToWatchList={addToWatchList} />
          ))}
      </View>
      {isLowerPartDrawn && (
        <>
          <SellWithUsBanner width={width} testID={OrvDataTextId.homePage.sellWithUsBanner} />
          <VersionLine />
        </>
      )}
      <WatchPrompt {...prompt} testID={OrvDataTextId.homePage.actionModal} />
    </ScreenWrapper>
  );
}

/**
 * The connectors supply the state and the operations in HomeProps, so Home is used without props,
 * as in <Home />.
 */
export default withCommon(withHome(Home));
