/*
 * Shows a titled value, with an optional control beside the title and a substitute text in another
 * colour when there is no value.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { OrvText } from '../../../ui/orv/OrvText';
import { color, fontSize, fontWeight } from '../../../ui/theme/tokens';

interface InfoBlockProps {
  title: string;
  /**
   * An empty string counts as missing, just like undefined.
   */
  value?: string;
  /** Stands in for a missing value. */
  missingText?: string;
  /** A control beside the title. */
  children?: ReactNode;
}

/** One thing that the house knows of the user. */
export function InfoBlock({ title, value, missingText, children }: InfoBlockProps) {
  // Text and colour go by the same test of value, so the substitute never appears in the normal
  // colour. Without a missingText the second line is rendered with no text in it.
  return (
    <View style={styles.block}>
      <View style={styles.head}>
        <OrvText style={styles.title}>{title}</OrvText>
        {children}
      </View>
      <OrvText style={[styles.value, !value && styles.missing]}>{value || missingText}</OrvText>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { width: '100%', maxWidth: 250 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { fontSize: fontSize.normal, fontWeight: fontWeight.bold, color: color.lightForeground1 },
  value: { marginTop: 4, fontSize: fontSize.normal, color: color.lightForeground2 },
  missing: { color: color.redNotification },
});
