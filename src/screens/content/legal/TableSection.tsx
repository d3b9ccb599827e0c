import { StyleSheet, View } from 'react-native';
import { OrvText } from '../../../ui/orv/OrvText';
import { color, fontWeight } from '../../../ui/theme/tokens';
import type { PolicyTable } from './policy';
import { policyText } from './TextSection';

/** A ruled grid whose columns share the width. Several lines in a cell are a list. */
export function TableSection({ table }: { table: PolicyTable }) {
  return (
    <View role="table" style={styles.table}>
      <View role="row" style={styles.row}>
        {table.headers.map((header, column) => (
          <View key={header} role="columnheader" style={[styles.cell, column > 0 && styles.next]}>
            <OrvText numberOfLines={2} style={[policyText.body, styles.header]}>
              {header}
            </OrvText>
          </View>
        ))}
      </View>
      {table.rows.map((cells) => (
        <View key={cells.join()} role="row" style={[styles.row, styles.below]}>
          {cells.map((lines, column) => (
            <View key={lines.join()} role="cell" style={[styles.cell, column > 0 && styles.next]}>
              {lines.map((line) => (
                <View key={line} style={styles.row}>
                  {lines.length > 1 && <OrvText style={[policyText.body, styles.dot]}>•</OrvText>}
                  <OrvText style={[policyText.body, styles.line]}>{line}</OrvText>
                </View>
              ))}
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  table: { marginVertical: 8, borderWidth: 1, borderColor: color.lightStroke1 },
  row: { flexDirection: 'row' },
  below: { borderTopWidth: 1, borderColor: color.lightStroke1 },
  cell: { flex: 1, padding: 8, gap: 4 },
  next: { borderLeftWidth: 1, borderColor: color.lightStroke1 },
  header: { fontWeight: fontWeight.bold, textAlign: 'center' },
  dot: { width: 16 },
  line: { flex: 1 },
});
