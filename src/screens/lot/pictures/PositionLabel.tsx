/*
 * Writes the place of a picture among all, counted from 1: index 0 of 3 reads "1 of 3".
 */
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { OrvText } from '../../../ui/orv/OrvText';
import { fontSize, grays } from '../../../ui/theme/tokens';

interface PositionLabelProps {
  index: number;
  count: number;
  style: StyleProp<TextStyle>;
}

export function PositionLabel({ index, count, style }: PositionLabelProps) {
  // The caller's style comes last and brings the offsets, as the label's own has none.
  return <OrvText style={[styles.label, style]}>{`${index + 1} of ${count}`}</OrvText>;
}

const styles = StyleSheet.create({
  label: {
    position: 'absolute',
    padding: 5,
    fontSize: fontSize.small,
    backgroundColor: grays.menuGray,
    color: grays.otherTextGray,
  },
});
