/*
 * Draws one row of a bill, with its title on the left and its amount as currency on the right, or
 * nothing at all when the amount isn't a number.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { OrvText } from '../../../../ui/orv/OrvText';
import { color, fontSize, fontWeight } from '../../../../ui/theme/tokens';
import { CENTS, convertNumberToCurrency } from '../../../../utils/money/currency';

interface AmountRowProps {
  title: ReactNode;
  amount?: number;
  isStrong?: boolean;
  style?: StyleProp<TextStyle>;
}

/** One line of a bill. An amount that isn’t known has none. */
export function AmountRow({ title, amount, isStrong, style }: AmountRowProps) {
  // The type is tested, not truthiness: an amount of 0 still gets its row, and undefined drops the
  // title too. Callers can therefore pass optional amounts unchecked.
  if (typeof amount !== 'number') return null;
  // The last entry wins, so `style` can override colour and weight. A title that isn't a string
  // gets none of this.
  const text = [styles.text, isStrong && styles.strong, style];
  return (
    <View style={styles.row}>
      {typeof title === 'string' ? <OrvText style={[text, styles.title]}>{title}</OrvText> : title}
      <OrvText style={text}>{convertNumberToCurrency(amount, CENTS)}</OrvText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingVertical: 5,
  },
  text: { fontSize: fontSize.normal, color: color.lightForeground1 },
  title: { flexShrink: 1 },
  strong: { fontWeight: fontWeight.bold },
});
