/*
 * Holds two style sheets for account rows, one for wide and one for narrow layouts.
 * `LotListStyles` spreads the first into its default styles, after those of the cards and the
 * sideways rows, and the second into its mobile styles, after the narrow card styles. A later
 * spread wins, so a name used here must not also be used in those sheets, or it would replace
 * their style everywhere.
 */
import { StyleSheet } from 'react-native';
import {
  color,
  fontSize,
  fontWeight,
  itemImage,
  v2FontSizes,
  v2LineHeights,
} from '../../../ui/theme/tokens';

/**
 * A bar 4 wide along the left edge, as high as its parent. Being absolute, it takes no room from
 * the content beside it. `as const` keeps 'absolute' a literal type, where a plain object would
 * widen it to string and no longer fit a style.
 */
const NARROW_STRIP = {
  position: 'absolute',
  width: 4,
  height: '100%',
  left: 0,
  zIndex: 1,
} as const;

/** Rows of the user's own lots: bids, sales, offers and purchases. */
export const accountRowStyles = StyleSheet.create({
  accountLotStyle: { width: '100%', backgroundColor: color.white, paddingVertical: 16 },
  lotGridView: { flexDirection: 'row', flexWrap: 'wrap' },
  cardGrid: { flex: 1, flexDirection: 'row' },
  /** Lets what follows start a line of its own. */
  flexBreakStyle: { width: '100%', height: 0 },
  rowDivider: { marginVertical: 0 },

  itemImageContainerList: { width: '100%', maxWidth: itemImage.desktop.width, overflow: 'hidden' },
  itemAccountImage: itemImage.mobile,
  /** How the user stands on the lot: a band over the picture, a strip beside it when narrow. */
  outbidContainer: {
    position: 'absolute',
    zIndex: 1,
    top: 0,
    width: '100%',
    alignItems: 'center',
    paddingVertical: 4,
  },
  bidText: {
    color: color.white,
    fontSize: fontSize.normal,
    fontWeight: fontWeight.light,
    textAlign: 'center',
  },

  newitemTitle: {
    color: color.lightForeground1,
    fontSize: v2FontSizes.small,
    lineHeight: v2LineHeights.small,
    fontWeight: fontWeight.bold,
  },
  itemPrice: { color: color.lightForeground1, fontSize: fontSize.normal },
  timeRemaining: { flexDirection: 'row', alignItems: 'center' },
  timeDigits: { fontSize: fontSize.normal, fontVariant: ['tabular-nums'] },
  blueText: { color: color.blueNotification },
  grayText: { color: color.lightForeground3 },
  greenText: { color: color.greenText },
  doesNotAllowOffersStyle: { color: color.lightForeground3, fontSize: fontSize.small },

  quorButtonContainer: { width: 186, gap: 8 },
  newButtonRow: { flexDirection: 'column', gap: 8 },
  newButtonStyles: { width: '100%' },
  newButtonIcon: { marginRight: 6 },
  removeWatchlistText: {
    color: color.lightForeground2,
    fontSize: fontSize.small,
    textAlign: 'center',
    textDecorationLine: 'underline',
  },
});

/**
 * Names only some of the wide styles, plus `mobileGradientStyles` and `wonText`, which exist here
 * alone. The row becomes a column, and the buttons move from a column into a row, where `flex: 1`
 * with an automatic width lets them share the space. A strip 4 wide can't carry text, so `bidText`
 * has a colour of its own here instead of the white that goes on the band.
 */
export const narrowAccountRowStyles = StyleSheet.create({
  lotGridView: { flexDirection: 'column', flexWrap: 'nowrap', gap: 8 },
  cardGrid: { flexGrow: 0, flexBasis: 'auto' },
  itemImageContainerList: { maxWidth: itemImage.mobile.width },
  outbidContainer: NARROW_STRIP,
  mobileGradientStyles: NARROW_STRIP,
  bidText: {
    color: color.redNotification,
    fontSize: fontSize.small,
    fontWeight: fontWeight.medium,
    textAlign: 'left',
  },
  wonText: { color: color.primary500 },
  newitemTitle: { fontSize: v2FontSizes.xSmall },
  quorButtonContainer: { width: '100%' },
  /** The first button stands on the right. */
  newButtonRow: { flexDirection: 'row-reverse' },
  newButtonStyles: { flex: 1, width: 'auto', maxWidth: '100%' },
});
