import { StyleSheet } from 'react-native';
import { color, fontSize, fontWeight } from '../../../ui/theme/tokens';

/** What the steps of a withdrawal share. */
export const withdrawalStyles = StyleSheet.create({
  body: { alignItems: 'center', gap: 16, padding: 16 },
  heading: { fontSize: fontSize.huge, fontWeight: fontWeight.bold, textAlign: 'center' },
  text: { fontSize: fontSize.normal, color: color.lightForeground2, textAlign: 'center' },
  button: { maxWidth: '100%', marginVertical: 0, borderRadius: 16 },
});
