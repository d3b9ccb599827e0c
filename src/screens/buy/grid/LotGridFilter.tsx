/*
 * Lays out the controls above a listing: search, sort, view and page size. The search and sort
 * elements are built once and then placed in one of two layouts, chosen by the view prop. No value
 * is kept here: each control shows what the props say and reports a change through its callback.
 */
import { StyleSheet, View } from 'react-native';
import {
  AWSFixedPriceSortParams,
  AWSItemNumbers,
  AWSSortParams,
  SoldItemsAWSSortParams,
} from '../../../config/sorts';
import { OrvDataTextId } from '../../../config/testIds';
import { FeatureFlag } from '../../../flags/featureFlag';
import { useFeatureFlag } from '../../../flags/useFeatureFlag';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import type { GridView, SelectedFacets } from '../../../types/search';
import { color, fixedZIndexes } from '../../../ui/theme/tokens';
import type { SearchSuggestion } from '../../search/bar/SuggestionList';
import { SearchBarV2 } from '../../search/SearchBarV2';
import { GridViewButtons } from './GridViewButtons';
import { LotGridFacetsSwitch, type LotGridFacetsSwitchProps } from './LotGridFacetsSwitch';
import { LotGridPicker } from './LotGridPicker';

/**
 * Extends the props of the filter switch, so the narrow bar can hand its own props straight on to
 * it.
 */
export interface LotGridFilterProps extends LotGridFacetsSwitchProps {
  /** "MOBILE" is the narrow bar. */
  view?: string;
  /** The listing is that of the marketplace. */
  isFixedPrice: boolean;
  activeSort: string;
  onActiveSortChange: (sort: string) => void;
  /**
   * The page size as text, like the sort, because both are values of a picker.
   */
  activeLotNumber: string;
  onNumberOfLotsChange: (size: string) => void;
  gridView: GridView;
  setGridView: (view: GridView) => void;
  getSearchDataForShopSearch: (text: string) => void;
  searchWithLocalUserSearch: (text: string) => void;
  resetSearchData: () => void;
  userSearchItems?: readonly SearchSuggestion[];
}

/**
 * The marketplace is checked first, so show_only makes no difference there. Elsewhere a selection
 * with show_only gets the sorts for sold items, and one without it, or no selection at all, gets
 * the usual ones.
 */
function chooseSorts(isFixedPrice: boolean, selectedFacets: SelectedFacets = {}) {
  if (isFixedPrice) return AWSFixedPriceSortParams;
  return selectedFacets.show_only ? SoldItemsAWSSortParams : AWSSortParams;
}

/** The search, the sort and the looks of a listing in one bar. */
export function LotGridFilter(props: LotGridFilterProps) {
  const { isFixedPrice, selectedFacets } = props;
  // Only changes the placeholder of the marketplace search. The hook is called for other listings
  // too, because hooks can't depend on a condition.
  const isPrivateSales = useFeatureFlag(FeatureFlag.marketplaceJotFormOffer);
  const { privateSalesSearch, fixedPriceSearch, lotSearch } = translationKeys.accessibility;
  const marketplaceSearch = isPrivateSales ? privateSalesSearch : fixedPriceSearch;
  const { filters } = OrvDataTextId.buyPage;

  // Kept in a variable since both layouts use it, though only one of them is ever drawn.
  const search = (
    <SearchBarV2
      pallet="DEFAULT"
      useDebounce
      placeholder={appI18n.string(isFixedPrice ? marketplaceSearch : lotSearch)}
      autoCompleteSearch={props.getSearchDataForShopSearch}
      onClick={props.searchWithLocalUserSearch}
      resetSearch={props.resetSearchData}
      searchItems={props.userSearchItems}
    />
  );
  const sort = (
    <View style={styles.sort}>
      <LotGridPicker
        pickerItems={chooseSorts(isFixedPrice, selectedFacets)}
        selectedValue={props.activeSort}
        onValueChange={props.onActiveSortChange}
        testID={filters.filter}
      />
    </View>
  );

  // The narrow bar has the filter switch but neither the view buttons nor the page size. Any other
  // view, also undefined, gets the wide bar.
  if (props.view === 'MOBILE') {
    return (
      <View style={styles.narrowBar}>
        <View style={styles.row}>
          <LotGridFacetsSwitch {...props} />
          {sort}
        </View>
        {search}
      </View>
    );
  }
  // The search sits in a box that grows up to its greatest width; the box of the sort grows too,
  // within its own limits.
  return (
    <View style={[styles.row, styles.wideBar]}>
      <View style={styles.search}>{search}</View>
      <GridViewButtons gridView={props.gridView} setGridView={props.setGridView} />
      {sort}
      <View style={styles.size}>
        <LotGridPicker
          pickerItems={AWSItemNumbers}
          selectedValue={props.activeLotNumber}
          onValueChange={props.onNumberOfLotsChange}
          testID={filters.numberOfItems}
        />
      </View>
    </View>
  );
}

/**
 * Both bars take the zIndex of the navbar, which the rows inside them don't need. The sort starts
 * from a width of 150 and may grow to 200, while the page size stays at 130.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  wideBar: { justifyContent: 'flex-end', width: '100%', zIndex: fixedZIndexes.navbar },
  narrowBar: {
    width: '100%',
    gap: 12,
    padding: 16,
    backgroundColor: color.lightBackground1,
    zIndex: fixedZIndexes.navbar,
  },
  search: { flex: 1, maxWidth: 480 },
  sort: { width: 150, flexGrow: 1, maxWidth: 200 },
  size: { width: 130 },
});
