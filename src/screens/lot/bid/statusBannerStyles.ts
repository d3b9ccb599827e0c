import { StyleSheet } from 'react-native';
import { color, fixedWidth, fontSize, fontWeight } from '../../../ui/theme/tokens';

/** The strip across the top of a lot's page, whatever kind of lot it is. */
export const statusBannerStyles = StyleSheet.create({
  bar: {
    width: '100%',
    minHeight: 53.5,
    justifyContent: 'center',
    paddingVertical: 5,
    paddingHorizontal: 10,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    width: '100%',
    maxWidth: fixedWidth.mainMaxWidth,
  },
  centred: { justifyContent: 'center' },
  spread: { justifyContent: 'space-between' },
  texts: { flexShrink: 1 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 5 },
  heading: {
    color: color.white,
    fontSize: fontSize.normal,
    fontWeight: fontWeight.medium,
    letterSpacing: 0.5,
  },
  text: { color: color.white, fontSize: fontSize.small, fontWeight: fontWeight.normal },
  icon: { marginLeft: 4 },
  button: {
    width: 118,
    marginVertical: 0,
    marginLeft: 16,
    paddingVertical: 10,
    paddingHorizontal: 4,
  },
  buttonTitle: { fontSize: fontSize.small, fontWeight: fontWeight.normal },
});
