import { StyleSheet } from 'react-native';
import {
  color,
  fixedHeights,
  fixedZIndexes,
  fontWeight,
  v2ColorSystem,
  v2FontSizes,
} from '../../../ui/theme/tokens';

/** Shared by the drop-down buttons and the links of the wide bar. */
export const NavButtonStyles = StyleSheet.create({
  place: { marginRight: 18 },
  /** The pop-out has to cover the screen below. */
  raised: { zIndex: fixedZIndexes.popout },
  control: {
    flexDirection: 'row',
    alignItems: 'center',
    maxHeight: fixedHeights.navBar,
    paddingVertical: 16,
    paddingHorizontal: 10,
    borderRadius: 8,
  },
  open: { backgroundColor: '#F3F3F3' },
  title: {
    color: color.lightForeground3,
    fontSize: v2FontSizes.xSmall,
    fontWeight: fontWeight.normal,
  },
  activeTitle: { color: v2ColorSystem.black[50] },
});
