import { StyleSheet } from 'react-native';
import { color, fontFamily, fontSize, fontWeight } from '../../../ui/theme/tokens';

/** What the notes below the bidding controls share. */
export const noteStyles = StyleSheet.create({
  title: {
    fontFamily: fontFamily.AktivGrotesk,
    fontSize: fontSize.normal,
    color: color.lightForeground1,
  },
  row: { flexDirection: 'row', marginTop: 12 },
  text: {
    fontSize: fontSize.small,
    fontWeight: fontWeight.light,
    lineHeight: 18,
    color: color.lightForeground1,
  },
});
