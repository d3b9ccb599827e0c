import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { OrvText } from '../../ui/orv/OrvText';
import { color, fontSize, fontWeight } from '../../ui/theme/tokens';

interface LabelledValueProps {
  label: string;
  valueStyles?: StyleProp<TextStyle>;
  /** Anything but text is drawn as it is. Without one the name is left out, too. */
  children: ReactNode;
}

/** A value below its name, one of several beside each other. */
export function LabelledValue({ label, valueStyles, children }: LabelledValueProps) {
  if (!children) return null;
  return (
    <View style={styles.column}>
      <OrvText style={styles.label}>{label}</OrvText>
      {typeof children === 'string' ? (
        <OrvText style={[styles.value, valueStyles]}>{children}</OrvText>
      ) : (
        children
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, gap: 2 },
  label: { fontSize: fontSize.small, color: color.lightForeground3 },
  value: {
    fontSize: fontSize.medium,
    fontWeight: fontWeight.medium,
    fontVariant: ['tabular-nums'],
  },
});
