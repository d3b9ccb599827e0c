/*
 * Draws a row with the search text, the selected values, a button that clears them and, where
 * allowed, a link to save the search. It keeps no state: removing one chip goes out through
 * addFacetsToURL, and clearing through searchWithoutFacets. With neither text nor chips there is
 * no row at all.
 */
import { StyleSheet, View } from 'react-native';
import { OrvDataTextId } from '../../../config/testIds';
import { FeatureFlagsEnum } from '../../../flags/featureFlag';
import useDecision from '../../../flags/useDecision';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import type { FacetBadge, FacetChange } from '../../../types/search';
import { lazyPart } from '../../../ui/lazyPart';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { type SearchText, SelectionPills } from '../badges/SelectionPills';
import { SingleBadge } from '../badges/SingleBadge';
import { SingleBadgeStyles as badges } from '../badges/SingleBadgeStyles';
import type { SaveSearchLinkProps } from '../savedSearch/SaveSearchLink';

/**
 * The props for saving are optional here, so a listing that offers no saving can leave them out.
 */
export interface LotGridFacetBadgesProps
  extends SearchText,
    Partial<Omit<SaveSearchLinkProps, 'selectedFacets'>> {
  /** Those of the selection. */
  chips: readonly FacetBadge[];
  addFacetsToURL: (changes: FacetChange[]) => void;
  searchWithoutFacets: () => void;
  /** There is nothing that would be worth saving. */
  hideSaveFacetSearch?: boolean;
}

/**
 * The dynamic import loads the link's code separately from this row.
 */
const SaveSearchLink = lazyPart<SaveSearchLinkProps>(
  () => import('../savedSearch/SaveSearchLink').then((part) => part.SaveSearchLink),
  () => null,
);

/** The chips above the lots of a wide window. */
export function LotGridFacetBadges(props: LotGridFacetBadgesProps) {
  const { searchText, chips, searchWithoutFacets } = props;
  const { previouslySavedData, setPreviouslySavedData, hideSaveFacetSearch } = props;
  // Has to stay above the early return, since React needs the same hooks in the same order at each
  // drawing.
  const canSave = useDecision(FeatureFlagsEnum.saveSearch).decision.enabled;
  // Either one is enough: a search text without chips still gets the row. Returning null also
  // avoids an empty strip of padding.
  if (!searchText && chips.length === 0) return null;
  return (
    <View style={[badges.badgeContainer, styles.row]}>
      <SelectionPills
        searchText={searchText}
        removeSearchText={props.removeSearchText}
        chips={chips}
        onChange={props.addFacetsToURL}
      />
      <SingleBadge
        title={appI18n.string(translationKeys.Auctions.filter.filterKeys.clearFilters)}
        pallet="DEFAULT"
        styles={badges.facetBadge}
        textStyles={[badges.facetBadgeText, CommonTextStyles.underlineText]}
        onClick={searchWithoutFacets}
        testID={OrvDataTextId.buyPage.facets.clearFacets}
      />
      {canSave && setPreviouslySavedData && !hideSaveFacetSearch && (
        <SaveSearchLink
          previouslySavedData={previouslySavedData}
          setPreviouslySavedData={setPreviouslySavedData}
        />
      )}
    </View>
  );
}

/**
 * Listed after badgeContainer in the style array, so these paddings win over its own.
 */
const styles = StyleSheet.create({ row: { paddingHorizontal: 12, paddingVertical: 8 } });
