import { StyleSheet } from 'react-native';
import { color, fontSize, fontWeight, grays } from './theme/tokens';

/** Of the blocks of text below the content of information pages, and of lists that open like them. */
export const OrvSEOAccordionStyles = StyleSheet.create({
  boxShadowWrapper: { width: '100%', boxShadow: '0 -1px 3px rgba(0, 0, 0, 0.06)' },
  mainContainer: {
    width: '100%',
    maxWidth: 1150,
    alignSelf: 'center',
    padding: 16,
    backgroundColor: color.white,
  },
  mobileMainContainer: { width: '100%' },
  titleContainer: { flexDirection: 'row', gap: 12 },
  arrowContainer: { justifyContent: 'center' },
  arrowIcon: { fontSize: fontSize.normal },
  title: { flexShrink: 1, fontSize: fontSize.xxLarge, fontWeight: fontWeight.bold },
  contentHeading: {
    marginTop: 12,
    marginLeft: 26,
    fontSize: fontSize.large,
    fontWeight: fontWeight.medium,
  },
  contentParagraph: {
    marginTop: 8,
    marginLeft: 26,
    fontSize: fontSize.normal,
    color: grays.textGray,
  },
  animatedContainer: {},
  collapsedAccordion: {},
  expandedAccordion: { flex: 1 },
});
