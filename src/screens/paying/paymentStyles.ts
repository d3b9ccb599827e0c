import { StyleSheet } from 'react-native';
import { color, fontSize, fontWeight } from '../../ui/theme/tokens';

/** What the ways to pay share. */
export const paymentStyles = StyleSheet.create({
  body: { gap: 12 },
  /** A text with a button at its end. */
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  text: { fontSize: fontSize.normal, color: color.lightForeground1 },
  note: { flexShrink: 1, fontSize: fontSize.normal, color: color.lightForeground3 },
  brand: { fontSize: fontSize.normal, fontWeight: fontWeight.bold, textTransform: 'capitalize' },
  link: { fontSize: fontSize.normal, fontWeight: fontWeight.bold, textDecorationLine: 'underline' },
  linkArea: { alignSelf: 'flex-start', justifyContent: 'center', minHeight: 44 },
  editButton: {
    width: 'auto',
    alignSelf: 'flex-end',
    paddingVertical: 8,
    marginVertical: 0,
    borderRadius: 8,
  },
});
