import { StyleSheet } from 'react-native';
import { navBarBreakpoint } from '../../config/breakpoints';
import { CommonTextStyles } from './textStyles';
import { color, fixedWidth } from './tokens';

/** Keeps what a page shows together in the middle of a wide window. */
export const mainColumn = {
  width: '100%',
  maxWidth: fixedWidth.mainMaxWidth,
  alignSelf: 'center',
} as const;

/** The frame that screens merge with their own styles. Empty entries are names they refer to. */
export const CommonScreenStyles = {
  defaultStyle: {
    ...StyleSheet.create({
      mainContainer: { width: '100%', backgroundColor: color.white, flex: 1 },
      topContainer: { backgroundColor: color.white },
      nonScrollViewTopContainer: { flex: 1 },
      withBannerContainer: {},
      loadingContainer: {
        flex: 1,
        width: '100%',
        justifyContent: 'center',
        alignItems: 'center',
        margin: 'auto',
        overflow: 'hidden',
      },
      flexContainer: { flex: 1 },
      footerStyles: { flex: 1 },
      mainContent: {},
      flexRow: { flexDirection: 'row' },
      widthFull: { width: '100%' },
      widthFitContent: {},
    }),
    ...CommonTextStyles,
  },
  mobileStyle: StyleSheet.create({
    topContainer: {},
    withBannerContainer: {},
    mainContainer: { paddingHorizontal: 0 },
    versionBuildText: { textAlign: 'center', paddingVertical: 6, backgroundColor: 'black' },
  }),
  breakpoint: {
    width: navBarBreakpoint,
    less: StyleSheet.create({
      topContainer: {},
      withBannerContainer: {},
      mainContainer: { paddingHorizontal: 0 },
    }),
  },
};
