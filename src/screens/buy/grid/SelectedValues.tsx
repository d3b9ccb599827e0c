/*
 * Lays out the search text and the chips as pills in a row with a divider below, and adds the
 * clear button only for callers that pass `onClear`.
 */
import { StyleSheet, View } from 'react-native';
import { OrvDivider } from '../../../ui/orv/OrvDivider';
import { SelectionPills, type SelectionPillsProps } from '../badges/SelectionPills';
import { SingleBadgeStyles } from '../badges/SingleBadgeStyles';
import { ClearFilters } from './ClearFilters';

interface SelectedValuesProps extends SelectionPillsProps {
  /** With it, "Clear Filters" stands behind the values. */
  onClear?: () => void;
}

/** What is selected, each value to be dismissed. */
export function SelectedValues({ onClear, ...selection }: SelectedValuesProps) {
  // Without this return the divider would be left standing under an empty row.
  if (!selection.searchText && selection.chips.length === 0) return null;
  return (
    <>
      <View style={[SingleBadgeStyles.badgeContainer, styles.row]}>
        <SelectionPills {...selection} />
        {onClear && <ClearFilters onPress={onClear} />}
      </View>
      <OrvDivider />
    </>
  );
}

const styles = StyleSheet.create({ row: { alignItems: 'center' } });
