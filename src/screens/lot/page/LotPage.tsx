/*
 * Puts the lot page together and decides between loading, not found, failed and shown.
 * useLotBidding supplies both the query and a state that holds the current lot. That one bidding
 * object goes to the banner, the content and the modals, so they agree on price and standing, and
 * a press in one can open a modal in another. The hooks for watching and for similar lots take the
 * lot as input and therefore come after it.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { ScreenWrapper } from '../../../frame/ScreenWrapper';
import { useAfterGap } from '../../../frame/useAfterGap';
import { LoadFailed } from '../../../ui/LoadFailed';
import { MARKETPLACE_AUCTION_ID } from '../../../utils/search/lotLists';
import { SimilarLotsRow } from '../details/SimilarLotsRow';
import { WatchPrompt } from '../watch/WatchPrompt';
import { LotContent } from './LotContent';
import { LotModals } from './LotModals';
import { LotNotFound } from './LotNotFound';
import { LotStanding } from './LotStanding';
import { useLotBidding } from './useLotBidding';
import { useLotWatch } from './useLotWatch';
import { usePageToast } from './usePageToast';
import { useSimilarLots } from './useSimilarLots';

interface LotPageProps {
  /**
   * May be empty; the page then shows the notice for a missing lot at once, with no loading state.
   */
  slug: string;
  /** The search that led to the lot. */
  queryId?: string;
}

export function LotPage({ slug, queryId }: LotPageProps) {
  const navigation = useNavigation();
  const toast = usePageToast();
  const bidding = useLotBidding(slug, queryId, toast);
  const { query, refresh } = bidding;
  const { lot } = bidding.state;
  const watching = useLotWatch(lot, toast);
  const { similarLots, reloadSimilarLots } = useSimilarLots(query.data?.lot);

  // The two come from separate hooks, so each is reloaded by itself. Pulling the page down calls
  // refresh alone.
  useAfterGap(() => {
    refresh();
    reloadSimilarLots();
  });
  // Runs again for each new lot object, so the title of the screen follows a reload.
  useEffect(() => {
    if (lot) navigation.setOptions({ title: `${lot.title ?? ''} on Velmor Auctions` });
  }, [navigation, lot]);

  // Three cases end here: no slug, an answer without a lot, and a lot from the marketplace. The
  // second looks at query.data and not at the state, because an undefined lot in the state may
  // just mean that no answer has come yet.
  const isMissing =
    !slug || (query.data && !query.data.lot) || lot?.auction_id === MARKETPLACE_AUCTION_ID;
  // A reload with a lot already at hand doesn't count, so the page stays readable meanwhile.
  const isFirstLoad = slug !== '' && query.isLoading && !lot;

  return (
    <ScreenWrapper>
      {/* It stays in sight: whoever is outbid has to see it wherever they read. */}
      {lot && !isMissing ? <LotStanding lot={lot} bidding={bidding} /> : null}
      <ScreenWrapper
        isScrollViewEnabled
        isLoading={isFirstLoad}
        isRefreshing={isFirstLoad}
        onRefresh={refresh}
      >
        {isMissing ? <LotNotFound /> : null}
        {query.isLoadingError ? <LoadFailed onRetry={query.refetch} /> : null}
        {lot && !isMissing ? (
          <>
            <LotContent lot={lot} bidding={bidding} watching={watching} />
            {similarLots.length > 0 ? (
              <SimilarLotsRow similarLots={similarLots} addToWatchList={watching.addToWatchList} />
            ) : null}
            <LotModals bidding={bidding} />
          </>
        ) : null}
        <WatchPrompt {...watching.prompt} />
      </ScreenWrapper>
    </ScreenWrapper>
  );
}
