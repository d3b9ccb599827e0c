import { StyleSheet } from 'react-native';
import { color, fontSize, fontWeight } from '../../../ui/theme/tokens';

/** The table of movements, and the cards that stand for its rows in narrow windows. */
export const transactionStyles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 12,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: color.lightStroke2,
  },
  cell: { flex: 1, fontSize: fontSize.medium, fontVariant: ['tabular-nums'] },
  wideCell: { flex: 3 },
  title: { fontSize: fontSize.small, fontWeight: fontWeight.bold, color: color.lightForeground3 },
  card: {
    gap: 8,
    paddingVertical: 16,
    borderBottomWidth: 1,
    borderBottomColor: color.lightStroke2,
  },
  columns: { flexDirection: 'row', gap: 12 },
  gray: { fontSize: fontSize.medium, color: color.lightForeground3 },
  text: { fontSize: fontSize.medium, color: color.lightForeground1 },
  bold: { fontSize: fontSize.normal, fontWeight: fontWeight.bold },
  credit: { color: color.lightSuccess900 },
  debit: { color: color.lightError2 },
});
