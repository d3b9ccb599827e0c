/*
 * Lays out the whole filter panel: a scrolling part with the heading, view buttons, clear and save
 * links, selected values and filter groups, and a fixed footer with the results button. It holds
 * no selection of its own. Changes go up through the callbacks, and the new state returns as
 * `selectedFacets`, `chips` and `totalLots`. Values of the service's groups go to `onClick`; the
 * app's own groups and dismissed pills go to `onStaticClick`.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { GlobalFacetsEnum } from '../../../config/facets';
import { OrvDataTextId } from '../../../config/testIds';
import { FeatureFlagsEnum } from '../../../flags/featureFlag';
import useDecision from '../../../flags/useDecision';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import type { SavedSearch } from '../../../types/savedSearch';
import type {
  FacetBadge,
  FacetChange,
  FacetConfig,
  GridView,
  SelectedFacets,
} from '../../../types/search';
import { OrvButton } from '../../../ui/orv/OrvButton';
import { OrvText } from '../../../ui/orv/OrvText';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { color } from '../../../ui/theme/tokens';
import { ClearFilters } from '../grid/ClearFilters';
import { GridViewButtons } from '../grid/GridViewButtons';
import { SelectedValues } from '../grid/SelectedValues';
import { SaveSearchLink } from '../savedSearch/SaveSearchLink';
import { FacetGroups } from './FacetGroups';

interface MobileFacetsProps {
  facets: readonly FacetConfig[];
  selectedFacets?: SelectedFacets;
  /**
   * Keep it stable between renders: it is passed down to the memoized groups and values, which are
   * all drawn again when it changes.
   */
  onClick: (changes: FacetChange[]) => void;
  /** A change among the filters that the app adds, or a dismissed value. */
  onStaticClick: (changes: FacetChange[]) => void;
  /**
   * Called by the results button, which does nothing else. Ranges that are typed but not applied
   * count only if the caller takes them from `TypedRanges`.
   */
  searchAllFacets: () => void;
  removeAllFacetsFromState: () => void;
  gridView: GridView;
  setGridView: (view: GridView) => void;
  totalLots: number;
  /**
   * Each chip brings the changes that undo it in `urlData`. Dismissing the auction 'a1' sends `{
   * type: 'Auctions', facet: 'a1', insert: false }`.
   */
  chips: readonly FacetBadge[];
  /**
   * Left out, the app's own groups are shown.
   */
  isStaticFacetsHidden?: boolean;
  showSaveSearchFacets?: boolean;
  previouslySavedData?: SavedSearch;
  setPreviouslySavedData: (saved?: SavedSearch) => void;
}

/** The older panel of filters, as large as the screen. */
export function MobileFacets(props: MobileFacetsProps) {
  const { facets, selectedFacets = {}, onStaticClick } = props;
  const isWithoutTags = useDecision(FeatureFlagsEnum.filterByTag).decision.enabled;
  // The group of tags is dropped while the flag is enabled; other groups pass either way. A tag
  // that is already selected stays in `selectedFacets`, since just the list of groups is filtered.
  const shown = facets.filter(({ title }) => !(isWithoutTags && title === GlobalFacetsEnum.tags));
  // The footer is a sibling of the `ScrollView`, not its child, so the results button stays in
  // view however long the filters are.
  return (
    <View style={styles.panel}>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.header}>
          <OrvText role="heading" style={CommonTextStyles.subtitle2Text}>
            {appI18n.string(translationKeys.Auctions.filter.filterKeys.title)}
          </OrvText>
          <GridViewButtons gridView={props.gridView} setGridView={props.setGridView} />
          <ClearFilters onPress={props.removeAllFacetsFromState} />
          {props.showSaveSearchFacets && (
            <SaveSearchLink
              selectedFacets={selectedFacets}
              previouslySavedData={props.previouslySavedData}
              setPreviouslySavedData={props.setPreviouslySavedData}
            />
          )}
        </View>
        <SelectedValues chips={props.chips} onChange={onStaticClick} />
        <FacetGroups
          facets={shown}
          selectedFacets={selectedFacets}
          onClick={props.onClick}
          onStaticClick={onStaticClick}
          areStaticFacetsHidden={props.isStaticFacetsHidden}
        />
      </ScrollView>
      <View style={styles.footer}>
        <OrvButton
          title={`Show ${props.totalLots} Results`}
          onPress={props.searchAllFacets}
          testID={OrvDataTextId.buyPage.facets.showResults}
          styles={styles.button}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { flex: 1, backgroundColor: color.white },
  content: { padding: 16 },
  header: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 16 },
  footer: { padding: 16, borderTopWidth: 1, borderTopColor: color.lightStroke2 },
  button: { maxWidth: '100%' },
});
