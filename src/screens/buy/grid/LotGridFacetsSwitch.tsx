/*
 * Draws the button that folds the filters in and out, with the number of selected values beside
 * its label. Whether they are open is the parent's to keep: a press only calls onClickSwitch, and
 * showFacets decides the colours, the chevron and the state that is announced.
 */
import { StyleSheet } from 'react-native';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import type { SelectedFacets } from '../../../types/search';
import { OrvIcomoonIcon } from '../../../ui/icons/OrvIcomoonIcon';
import { OrvText } from '../../../ui/orv/OrvText';
import { OrvTouchableOpacity } from '../../../ui/orv/OrvTouchableOpacity';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { color, fontSize, grays } from '../../../ui/theme/tokens';

export interface LotGridFacetsSwitchProps {
  showFacets: boolean;
  selectedFacets?: SelectedFacets;
  onClickSwitch: () => void;
}

/** Opens and closes the filters, and tells how many values are selected. */
export function LotGridFacetsSwitch(props: LotGridFacetsSwitchProps) {
  const { showFacets, selectedFacets, onClickSwitch } = props;
  // Counts values, not groups: two values in one group and one in another give "(3)". An empty
  // selection gives "(0)", while no selection at all leaves the count out.
  const count = selectedFacets && `(${Object.values(selectedFacets).flat().length})`;
  const label = appI18n.string(translationKeys.Auctions.filter.filterKeys.selectFilter);
  // Shared by both icons, and its colour by the text, so the three change together.
  const look = { size: fontSize.normal, color: showFacets ? grays.normal : grays.textGray };
  return (
    <OrvTouchableOpacity
      onPress={onClickSwitch}
      aria-expanded={showFacets}
      style={[styles.button, showFacets && styles.active]}
    >
      <OrvIcomoonIcon name="filter" {...look} />
      <OrvText style={[CommonTextStyles.body2Text, { color: look.color }]}>
        {`${label} ${count ?? ''}`}
      </OrvText>
      <OrvIcomoonIcon name={showFacets ? 'chevron-up' : 'chevron-down'} {...look} />
    </OrvTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 44,
    borderWidth: 1,
    borderColor: color.lightStroke2,
  },
  active: { backgroundColor: grays.menuGray, borderColor: grays.borderGray },
});
