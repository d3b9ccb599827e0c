/*
 * Draws the heading of one numbered checkout step: the number in a black box, the title beside it
 * and a divider below. It keeps no state and counts nothing, so the number is whatever the caller
 * passes.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { OrvDivider } from '../../../ui/orv/OrvDivider';
import { OrvText } from '../../../ui/orv/OrvText';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { color, fontWeight } from '../../../ui/theme/tokens';

interface CheckoutHeaderProps {
  title: string;
  sectionNumber: number;
  containerStyles?: StyleProp<ViewStyle>;
}

/** The title of one of the steps to a paid order. */
export function CheckoutHeader({ title, sectionNumber, containerStyles }: CheckoutHeaderProps) {
  return (
    <View style={containerStyles}>
      <View style={styles.row}>
        <View style={styles.box}>
          <OrvText style={styles.number}>{sectionNumber}</OrvText>
        </View>
        <OrvText accessibilityRole="header" style={[CommonTextStyles.subtitle2Text, styles.title]}>
          {title}
        </OrvText>
      </View>
      <OrvDivider />
    </View>
  );
}

/**
 * The box has minimum sizes instead of fixed ones, so a longer number or enlarged text can widen
 * it. The title may shrink, which lets a long one wrap beside the box.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  box: {
    minWidth: 28,
    minHeight: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: color.black,
  },
  number: { color: color.white, fontWeight: fontWeight.bold },
  title: { flexShrink: 1 },
});
