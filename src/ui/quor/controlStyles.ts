/*
 * Holds the corners, sizes and common frame that button-like controls put together into their
 * style. `sizesFor` has to be called with the window width, while the other sheets are the same at
 * every width.
 */
import { StyleSheet } from 'react-native';
import { CombineResponsiveStyles } from '../theme/responsive';

/** Corners of the buttons and links of this family. */
export const shapes = StyleSheet.create({
  circle: { borderRadius: 40 },
  default: { borderRadius: 4 },
  fullCircle: { borderRadius: 44 },
  pill: { borderRadius: 40 },
  rounded: { borderRadius: 8 },
  square: { borderRadius: 0 },
  edit: { borderRadius: 12 },
});

/**
 * Merged after a fixed size, this replaces the width alone: in a narrow window `medium` fills its
 * parent and stays 56 high.
 */
const stretched = { width: '100%' } as const;

/** Their sizes for a window width. The three largest stretch in narrow windows. */
export const sizesFor = CombineResponsiveStyles({
  defaultStyle: StyleSheet.create({
    small: { height: 56, width: 56 },
    medium: { height: 56, width: 153 },
    large: { height: 56, width: 185 },
    smallMedium: { height: 40, width: 142 },
    smallSmallMedium: { height: 40, width: 116 },
    xSmall: { height: 24, width: 96, paddingHorizontal: 20 },
    xSmallSquare: { height: 40, width: 40 },
    edit: { height: 40, width: 40 },
  }),
  mobileStyle: StyleSheet.create({ small: stretched, medium: stretched, large: stretched }),
});

/**
 * Derived from the picker's result, so a size added to the sheet above joins the type by itself.
 */
export type QuorSize = keyof ReturnType<typeof sizesFor>;

/**
 * The transparent border already takes up its 2 points, so a later style can colour it without
 * shifting the title.
 */
export const controlStyles = StyleSheet.create({
  base: {
    flexDirection: 'row',
    flexWrap: 'nowrap',
    justifyContent: 'center',
    alignItems: 'center',
    borderWidth: 2,
    borderColor: 'transparent',
    paddingHorizontal: 8,
  },
  disabled: { backgroundColor: '#FAFAFA' },
  disabledTitle: { color: '#CACACA' },
  titleHolder: { marginHorizontal: 11 },
});
