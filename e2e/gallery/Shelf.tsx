/*
 * Sets a small title above its children, which keep their own height and wrap onto further lines,
 * 12 apart, when the width runs out.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { OrvText } from '../../src/ui/orv/OrvText';

/** A row of widgets that belong together, under their name. */
export function Shelf({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View>
      <OrvText style={styles.title}>{title}</OrvText>
      <View style={styles.row}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: 11, color: '#065FF5', marginBottom: 6 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, alignItems: 'flex-start' },
});
