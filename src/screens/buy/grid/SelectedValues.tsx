import { StyleSheet, View } from 'react-native';
import { OrvDataTextId } from '../../../config/testIds';
import type { FacetChange, SelectedFacets } from '../../../types/search';
import { OrvDivider } from '../../../ui/orv/OrvDivider';
import { type AuctionName, getBadges, handleFacetClose } from '../../../utils/search/facetChips';
import { formatTestId } from '../../../utils/testIds';
import { SingleBadge } from '../badges/SingleBadge';
import { SingleBadgeStyles } from '../badges/SingleBadgeStyles';
import { ClearFilters } from './ClearFilters';

export interface SearchText {
  /** The words of the search. */
  searchText?: string;
  removeSearchText?: () => void;
}

interface SelectedValuesProps extends SearchText {
  selectedFacets?: SelectedFacets;
  auctionId?: AuctionName[];
  onChange: (changes: FacetChange[]) => void;
  /** With it, "Clear Filters" stands behind the values. */
  onClear?: () => void;
}

/** What is selected, each value to be dismissed. */
export function SelectedValues(props: SelectedValuesProps) {
  const { searchText, removeSearchText, selectedFacets = {}, auctionId, onChange, onClear } = props;
  const values = getBadges(selectedFacets, auctionId).flat();
  const chips = values.map((title) => ({
    title,
    remove: () => handleFacetClose(title, onChange, selectedFacets, auctionId),
  }));
  if (searchText) chips.unshift({ title: searchText, remove: () => removeSearchText?.() });
  const { facets } = OrvDataTextId.buyPage;
  if (chips.length === 0) return null;
  return (
    <>
      <View style={[SingleBadgeStyles.badgeContainer, styles.row]}>
        {chips.map(({ title, remove }, position) => (
          <SingleBadge
            key={`badge-${title}-${position}`}
            title={title}
            pallet="WITHICON"
            withIcon="Dismiss"
            styles={styles.badge}
            onClick={remove}
            testID={formatTestId(`${facets.facetsBadge}-${title}`)}
          />
        ))}
        {onClear && <ClearFilters onPress={onClear} />}
      </View>
      <OrvDivider />
    </>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center' },
  badge: { borderRadius: 18, paddingHorizontal: 14 },
});
