/*
 * Draws one facet value as a checkbox and reports a tick or untick as a change for its facet. The
 * parent owns the state through `active`. Since the component is memoized, a stable `selected`
 * spares the unchanged rows of a long list.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { OrvDataTextId } from '../../../config/testIds';
import type { FacetChange } from '../../../types/search';
import { CheckBox } from '../../../ui/forms/CheckBox';
import { OrvText } from '../../../ui/orv/OrvText';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { formatTestId } from '../../../utils/testIds';

interface SingleFacetProps {
  title?: string;
  /** The number of lots that have the value. */
  count?: number;
  value: string | number;
  /** The facet that the value belongs to. */
  type: string;
  active: boolean;
  selected: (changes: FacetChange[]) => void;
  containerStyles?: StyleProp<ViewStyle>;
}

/** One value to tick. */
export const SingleFacet = memo(function SingleFacet(props: SingleFacetProps) {
  const { title = '', count, value, type, active, selected, containerStyles } = props;
  // A count of 0 is left out like a missing one: 12 gives 'Baseball (12)', 0 just 'Base'. The
  // label is also part of the test ID, which therefore changes with the count.
  const label = count ? `${title} (${count})` : title;
  return (
    <CheckBox
      pallet="GRADIENT"
      enabled={active}
      label={<OrvText style={CommonTextStyles.body2Text}>{label}</OrvText>}
      accessibilityLabel={label}
      onPress={(insert) => selected([{ type, facet: value, insert }])}
      style={[styles.row, containerStyles]}
      testID={formatTestId(`${OrvDataTextId.buyPage.facets.facetItems}-${type}-${label}`)}
    />
  );
});

const styles = StyleSheet.create({ row: { marginBottom: 0, paddingVertical: 12 } });
