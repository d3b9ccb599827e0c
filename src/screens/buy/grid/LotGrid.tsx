/*
 * Puts a listing together: chips in a wide window, a bar of controls, the lots with their pages,
 * and a modal with the filters. Its only state is whether that modal is open; the rest comes in as
 * props, and changes go back through the callbacks. While the modal is open the lots are
 * unmounted, so their list is built anew when it closes.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { checkForDesktopWidth } from '../../../utils/width';
import { pickLotListStyles } from '../../lot/card/LotListStyles';
import { LotGridFacetBadges, type LotGridFacetBadgesProps } from './LotGridFacetBadges';
import { LotGridLots, type LotGridLotsProps } from './LotGridLots';
import { LotGridMobileFacets, type LotGridMobileFacetsProps } from './LotGridMobileFacets';
import { LotGridMobileFilters, type LotGridMobileFiltersProps } from './LotGridMobileFilters';

/**
 * Built from the props of the parts, so that a changed type in one of them reaches the callers of
 * this component.
 */
export interface LotGridProps
  extends LotGridLotsProps,
    LotGridFacetBadgesProps,
    Pick<LotGridMobileFiltersProps, 'shopMode' | 'onToggleShopMode' | 'setGridView'>,
    Pick<LotGridMobileFacetsProps, 'facets' | 'selectedFacets' | 'sort' | 'addStaticFacetToState'> {
  /** A change among the filters of the modal. */
  onFacetClick: LotGridMobileFacetsProps['addFacetToState'];
  /** "Show Results" */
  searchAllFacets: () => void;
}

/** The lots that a listing found, with everything to refine it. */
export function LotGrid(props: LotGridProps) {
  const { searchText, chips, gridView } = props;
  // Read through the hook, so turning the device or resizing the window draws the layout again.
  const { width } = useWindowDimensions();
  const [areFacetsOpen, setAreFacetsOpen] = useState(false);
  // Keeps the same identity between drawings, as it only ever sets true.
  const openFacets = useCallback(() => setAreFacetsOpen(true), []);
  // A link among the filters opens its page in front of them.
  useFocusEffect(useCallback(() => () => setAreFacetsOpen(false), []));
  // Some callbacks change their name on the way to the modal: onFacetClick becomes
  // addFacetToState, searchWithoutFacets becomes removeAllFacetsFromState and searchAllFacets
  // becomes onClickSearch. The badge total counts the search text as one more chip, so three chips
  // and a text make 4.
  return (
    <View style={pickLotListStyles(width).mainContainer}>
      {checkForDesktopWidth(width) && <LotGridFacetBadges {...props} />}
      <LotGridMobileFilters
        shopMode={props.shopMode}
        onToggleShopMode={props.onToggleShopMode}
        gridView={gridView}
        setGridView={props.setGridView}
        openFacets={openFacets}
        totalBadges={chips.length + (searchText ? 1 : 0)}
      />
      {/* Behind the modal, the cards would follow live prices that nobody sees. */}
      {!areFacetsOpen && (
        <View role="main" style={styles.lots}>
          <LotGridLots
            items={props.items}
            gridView={gridView}
            activePage={props.activePage}
            totalPages={props.totalPages}
            getPageRoute={props.getPageRoute}
            isGridLoading={props.isGridLoading}
            errorMessage={props.errorMessage}
            onRefresh={props.onRefresh}
            addToWatchList={props.addToWatchList}
          />
        </View>
      )}
      <LotGridMobileFacets
        isVisible={areFacetsOpen}
        closeModal={() => setAreFacetsOpen(false)}
        facets={props.facets}
        searchText={searchText}
        removeSearchText={props.removeSearchText}
        selectedFacets={props.selectedFacets}
        sort={props.sort}
        chips={chips}
        addFacetToState={props.onFacetClick}
        addStaticFacetToState={props.addStaticFacetToState}
        removeAllFacetsFromState={props.searchWithoutFacets}
        onClickSearch={props.searchAllFacets}
      />
    </View>
  );
}

/**
 * Lets the lots fill the height that the bars above them leave.
 */
const styles = StyleSheet.create({ lots: { flex: 1 } });
