import { StyleSheet, View } from 'react-native';
import { OrvDataTextId } from '../../../config/testIds';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import type { FacetBadge, FacetChange, SelectedFacets } from '../../../types/search';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { formatBadges } from '../../../utils/search/facetChips';
import { FacetBadgePills } from '../badges/FacetBadges';
import { SingleBadge } from '../badges/SingleBadge';
import { SingleBadgeStyles as badges } from '../badges/SingleBadgeStyles';

export interface LotGridFacetBadgesProps {
  selectedFacets?: SelectedFacets;
  /** The chips of the selection, by facet. */
  newSelectedFacets?: Record<string, FacetBadge[]>;
  addFacetsToURL: (changes: FacetChange[]) => void;
  searchWithoutFacets: () => void;
}

/** The chips above the lots of a wide window. */
export function LotGridFacetBadges(props: LotGridFacetBadgesProps) {
  const { selectedFacets = {}, newSelectedFacets = {}, searchWithoutFacets } = props;
  if (Object.keys(selectedFacets).length === 0) return null;
  return (
    <View style={[badges.badgeContainer, styles.row]}>
      <FacetBadgePills badgeData={formatBadges(newSelectedFacets)} onClick={props.addFacetsToURL} />
      <SingleBadge
        title={appI18n.string(translationKeys.Auctions.filter.filterKeys.clearFilters)}
        pallet="DEFAULT"
        styles={badges.facetBadge}
        textStyles={[badges.facetBadgeText, CommonTextStyles.underlineText]}
        onClick={searchWithoutFacets}
        testID={OrvDataTextId.buyPage.facets.clearFacets}
      />
    </View>
  );
}

const styles = StyleSheet.create({ row: { paddingHorizontal: 12, paddingVertical: 8 } });
