import { StyleSheet, View } from 'react-native';
import { OrvDataTextId } from '../../../config/testIds';
import type { FacetChange, SelectedFacets } from '../../../types/search';
import { OrvDivider } from '../../../ui/orv/OrvDivider';
import { type AuctionName, getBadges, handleFacetClose } from '../../../utils/search/facetChips';
import { formatTestId } from '../../../utils/testIds';
import { SingleBadge } from '../badges/SingleBadge';
import { SingleBadgeStyles } from '../badges/SingleBadgeStyles';
import { ClearFilters } from './ClearFilters';

interface SelectedValuesProps {
  selectedFacets?: SelectedFacets;
  auctionId?: AuctionName[];
  onChange: (changes: FacetChange[]) => void;
  /** With it, "Clear Filters" stands behind the values. */
  onClear?: () => void;
}

/** What is selected, each value to be dismissed. */
export function SelectedValues(props: SelectedValuesProps) {
  const { selectedFacets = {}, auctionId, onChange, onClear } = props;
  const groups = getBadges(selectedFacets, auctionId);
  const { facets } = OrvDataTextId.buyPage;
  if (groups.length === 0) return null;
  return (
    <>
      <View style={[SingleBadgeStyles.badgeContainer, styles.row]}>
        {groups.flat().map((title, position) => (
          <SingleBadge
            key={`badge-${title}-${position}`}
            title={title}
            pallet="WITHICON"
            withIcon="Dismiss"
            styles={styles.badge}
            onClick={() => handleFacetClose(title, onChange, selectedFacets, auctionId)}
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
