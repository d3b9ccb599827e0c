import { StyleSheet } from 'react-native';
import {
  color,
  fixedHeights,
  fontWeight,
  v2ColorSystem,
  v2FontSizes,
} from '../../../ui/theme/tokens';

/** The rows of the mobile menu. */
export const MobileNavBarStyles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: fixedHeights.mobileNavBar,
    borderBottomWidth: 1,
    borderBottomColor: v2ColorSystem.lightGray[100],
  },
  lastRow: { borderBottomWidth: 0 },
  titleWithBadges: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 8 },
  title: {
    flexShrink: 1,
    marginVertical: 8,
    color: color.lightForeground2,
    fontSize: v2FontSizes.small,
    fontWeight: fontWeight.light,
    lineHeight: 24,
    letterSpacing: -0.25,
  },
});
