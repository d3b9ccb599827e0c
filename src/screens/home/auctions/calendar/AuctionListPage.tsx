/*
 * Loads the auctions into the store and shows those that the filters and the search text leave.
 * useAuctionFilters holds the filters, sortAuctionSearchData applies them to the stored list, and
 * AuctionList draws the result. Wide windows show filters and auctions side by side. Narrow ones
 * show either the filter panel or the auctions, and the page remembers the filters from the moment
 * the panel opened to tell whether they have changed.
 */
import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useCallback, useEffect, useMemo, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ScreenWrapper } from '../../../../frame/ScreenWrapper';
import { type AuctionOperations, withAuction } from '../../../../store/connectors/withAuction';
import type { AuctionState } from '../../../../store/slices/auction';
import { LoadFailed } from '../../../../ui/LoadFailed';
import { OrvText } from '../../../../ui/orv/OrvText';
import { mainColumn } from '../../../../ui/theme/commonStyles';
import { CommonTextStyles } from '../../../../ui/theme/textStyles';
import { sortAuctionSearchData } from '../../../../utils/search/auctionFacets';
import { checkForDesktopWidth } from '../../../../utils/width';
import { AuctionCalendarFacets } from './AuctionCalendarFacets';
import { AuctionCalendarMobileFacets } from './AuctionCalendarMobileFacets';
import { AuctionList } from './AuctionList';
import { AuctionSearchBar } from './AuctionSearchBar';
import { type AuctionPageName, useAuctionFilters } from './useAuctionFilters';

interface AuctionListPageProps extends Pick<AuctionOperations, 'getAuctionDetails'> {
  auction: AuctionState;
  page: AuctionPageName;
  title: string;
  /** Stands between the heading and the auctions. */
  note?: ReactNode;
}

/** All auctions of the house, to be narrowed down by date, state and title on the device. */
export const AuctionListPage = withAuction(function AuctionListPage(props: AuctionListPageProps) {
  const { page, title, note, getAuctionDetails } = props;
  const { auctionsList } = props.auction;
  const isWide = checkForDesktopWidth(useWindowDimensions().width);
  // The second argument is true in narrow windows, where changes are made in the panel and the
  // results are opened on leaving it.
  const filters = useAuctionFilters(page, !isWide);
  const { params, facetData, lastDay, searchText, changeFacet } = filters;
  /** While the panel of a phone is open: the filters with which it opened. */
  const [earlier, setEarlier] = useState<object>();
  const isFilterOpen = earlier !== undefined;

  // Auctions already in the store are shown at once and not requested again. An empty list counts
  // as not loaded.
  const [load, setLoad] = useState<'done' | 'running' | 'failed'>(
    auctionsList?.length ? 'done' : 'running',
  );
  // A retry calls this directly and leaves the state at 'failed' meanwhile, so the failure message
  // stays until a request succeeds.
  const loadAuctions = useCallback(async () => {
    const { success } = await getAuctionDetails({ status: 'All', order: 'desc' });
    setLoad(success ? 'done' : 'failed');
  }, [getAuctionDetails]);
  useEffect(() => {
    if (load === 'running') loadAuctions();
  }, [load, loadAuctions]);

  const navigation = useNavigation();
  useEffect(() => navigation.setOptions({ title: `${title} | Velmor` }), [navigation, title]);

  // A text of blanks alone becomes '' and so counts as no search; other text is passed on as
  // typed, outer blanks included.
  const { auctionData, total } = useMemo(
    () => sortAuctionSearchData(facetData, auctionsList ?? [], searchText.trim() && searchText),
    [facetData, auctionsList, searchText],
  );
  // A failure shows only when there is nothing to list. Passing undefined while loading brings the
  // spinner; an empty array would claim that nothing was found.
  const list =
    load === 'failed' && !auctionsList?.length ? (
      <LoadFailed onRetry={loadAuctions} />
    ) : (
      <AuctionList auctions={load === 'running' ? undefined : auctionData} isMobile={!isWide} />
    );

  if (!isWide) {
    // Closes the panel, and opens results only if the filters changed since it opened. They are
    // compared by identity, so params must stay the same object while nothing changes. The
    // constant earlier still holds its value after setEarlier, which takes effect with the next
    // render.
    const showResults = () => {
      setEarlier(undefined);
      if (earlier && earlier !== params) filters.openResults(earlier);
    };
    // The total is held back until loading is done, or the button would announce 0 results too
    // early. The toggle closes through showResults too, so both ways out of the panel apply the
    // changes.
    return (
      <ScreenWrapper pageTitle={page}>
        <AuctionCalendarMobileFacets
          {...{ title, facetData, changeFacet, lastDay, searchText, isFilterOpen }}
          search={filters.search}
          totalLots={load === 'done' ? total : undefined}
          onToggle={() => (isFilterOpen ? showResults() : setEarlier(params))}
          onShowResults={showResults}
        />
        {!isFilterOpen && (
          <>
            {note}
            {list}
          </>
        )}
      </ScreenWrapper>
    );
  }
  return (
    <ScreenWrapper pageTitle={page}>
      <View style={styles.page}>
        <View style={styles.titleRow}>
          <OrvText role="heading" style={CommonTextStyles.display5Text}>
            {title}
          </OrvText>
          {note}
        </View>
        <View style={styles.columns}>
          <View style={styles.facets}>
            <AuctionCalendarFacets {...{ facetData, changeFacet, lastDay }} />
          </View>
          <View style={styles.results}>
            <AuctionSearchBar searchText={searchText} search={filters.search} />
            {list}
          </View>
        </View>
      </View>
    </ScreenWrapper>
  );
});

/**
 * Filters and results share the width 1 to 3: of 1232 left after the gap of 32, the filters get
 * 308 and the results 924.
 */
const styles = StyleSheet.create({
  page: { ...mainColumn, flex: 1, paddingHorizontal: 16 },
  titleRow: { flexDirection: 'row', alignItems: 'baseline', gap: 24, paddingVertical: 24 },
  columns: { flex: 1, flexDirection: 'row', gap: 32 },
  // The calendar of a date lies over the auctions.
  facets: { flex: 1, zIndex: 1 },
  results: { flex: 3, gap: 20 },
});
