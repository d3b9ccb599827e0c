import { StyleSheet, View } from 'react-native';
import { OrvDataTextId } from '../../../config/testIds';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import type { FacetChange, SelectedFacets } from '../../../types/search';
import { OrvDivider } from '../../../ui/orv/OrvDivider';
import { OrvText } from '../../../ui/orv/OrvText';
import { OrvTouchableOpacity } from '../../../ui/orv/OrvTouchableOpacity';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { type AuctionName, getBadges, handleFacetClose } from '../../../utils/search/facetChips';
import { formatTestId } from '../../../utils/testIds';
import { SingleBadge } from '../badges/SingleBadge';
import { SingleBadgeStyles } from '../badges/SingleBadgeStyles';

interface SelectedValuesProps {
  selectedFacets?: SelectedFacets;
  auctionId?: AuctionName[];
  onChange: (changes: FacetChange[]) => void;
  onClear: () => void;
}

/** What is selected, each value to be dismissed, or all at once. */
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
        <OrvTouchableOpacity onPress={onClear} testID={facets.clearFacets} style={styles.clear}>
          <OrvText style={[CommonTextStyles.body2Text, CommonTextStyles.underlineText]}>
            {appI18n.string(translationKeys.Auctions.filter.filterKeys.clearFilters)}
          </OrvText>
        </OrvTouchableOpacity>
      </View>
      <OrvDivider />
    </>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center' },
  badge: { borderRadius: 18, paddingHorizontal: 14 },
  clear: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 8 },
});
