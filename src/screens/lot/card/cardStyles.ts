/*
 * Gives a lot card its measures and colours in grid and list layout, with a smaller sheet for
 * narrow widths. A card takes `itemContainer` first and then the grid or the list container, so
 * the shared background and corners are set once. `LotListStyles` merges both sheets with those of
 * other rows under one set of names, so a name must stay unique across them.
 */
import { StyleSheet } from 'react-native';
import {
  color,
  fontSize,
  fontWeight,
  grays,
  gridItemImage,
  gridItemImageContainer,
  listItemImage,
  listItemImageContainer,
  v2FontSizes,
} from '../../../ui/theme/tokens';

/**
 * The width of a grid card unless `fullWidthGrid` follows it in the style array, as in
 * `LotItemCard`; the order there decides which width holds. Heights in the grid aren't fixed: the
 * content and its text part grow, and the automatic top margin of `itemPriceContainer` pushes the
 * price to the bottom, so cards of equal height show their prices in line.
 */
const GRID_CARD_WIDTH = 240;
/**
 * Serves as width, height and line height at once. The equal line height centres the icon's glyph
 * vertically, and half the size as radius, 14, makes the square a circle.
 */
const WATCH_BUTTON_SIZE = 28;
/**
 * Set as padding and not as an offset, so the button's box reaches into the corner of the card: 28
 * + 2 × 8 = 44 each way around an icon of 28.
 */
const WATCH_BUTTON_INSET = 8;

/** The lot card in both layouts. */
export const cardStyles = StyleSheet.create({
  itemContainer: { backgroundColor: color.white, borderRadius: 12 },
  itemContainerGrid: { width: GRID_CARD_WIDTH, overflow: 'hidden' },
  fullWidthGrid: { width: '100%' },
  itemContainerList: { width: '100%', height: 180, justifyContent: 'center' },
  /** The content in list layout; `gridList` is that in grid layout. */
  gridView: { flexDirection: 'row', alignItems: 'center' },
  gridList: { flexDirection: 'column', flexGrow: 1 },

  itemImageContainer: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: grays.previewGray,
    overflow: 'hidden',
    /** The frame of what has the focus: around the picture, the card would cut it off. */
    outlineOffset: -2,
  },
  itemImageGridContainer: {
    width: '100%',
    height: gridItemImageContainer.desktop.height,
    borderRadius: 8,
  },
  itemImageListContainer: { ...listItemImageContainer.desktop, borderRadius: 12 },
  itemImageSizeGrid: gridItemImage.desktop,
  itemImageSizeList: listItemImage.desktop,
  errorIndicator: {
    position: 'absolute',
    zIndex: 1,
    top: 2,
    left: 2,
    width: 12,
    height: 12,
    borderRadius: 6,
    borderWidth: 2,
    borderColor: color.lightBackground1,
    backgroundColor: color.lightError2,
  },

  itemTextContainerGrid: { flexGrow: 1, paddingTop: 10, paddingHorizontal: 2 },
  itemTextContainerList: { flex: 1, marginLeft: 16, marginRight: 48 },
  itemRow: { flexDirection: 'row', alignItems: 'center' },
  itemLotNumber: { color: color.lightForeground3, flexShrink: 1, marginRight: 8 },
  itemTitle: { color: color.lightForeground1, fontWeight: fontWeight.normal },
  /** Keeps the prices of neighbours in line. */
  itemTitleGrid: { minHeight: 40 },
  trendingBadge: {
    color: color.primary500,
    backgroundColor: color.primary25,
    borderColor: color.primary500,
    borderWidth: 1,
    borderRadius: 4,
    fontSize: v2FontSizes.xxxSmall,
    fontWeight: fontWeight.bolder,
    paddingHorizontal: 4,
    marginRight: 6,
    overflow: 'hidden',
  },
  itemPriceContainer: { marginTop: 'auto', paddingTop: 6 },
  itemPriceRow: { flexDirection: 'row', alignItems: 'baseline' },
  bidAmount: { color: color.lightForeground1, marginRight: 8 },
  bidNumber: { color: color.lightForeground3, fontWeight: fontWeight.light },
  itemFooter: { minHeight: 20, justifyContent: 'center' },

  watchListButton: {
    position: 'absolute',
    top: 0,
    right: 0,
    padding: WATCH_BUTTON_INSET,
    opacity: 0.8,
  },
  watchListIcon: {
    width: WATCH_BUTTON_SIZE,
    height: WATCH_BUTTON_SIZE,
    lineHeight: WATCH_BUTTON_SIZE,
    borderRadius: WATCH_BUTTON_SIZE / 2,
    textAlign: 'center',
    overflow: 'hidden',
    color: color.lightForeground1,
    backgroundColor: color.white,
  },

  itemButtonContainer: { width: 186, alignItems: 'flex-end' },
  listViewButton: {
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 20,
    borderWidth: 1,
    borderColor: color.lightStroke1,
    paddingHorizontal: 16,
    paddingVertical: 10,
    marginBottom: 8,
  },
  listViewButtonSelected: { borderColor: color.lightForeground2 },
  listViewButtonIcon: { marginRight: 6 },
  watchListText: { fontSize: fontSize.normal },
});

/**
 * Restates what changes in list layout on a narrow screen. The text gives up the 48 on its right,
 * and the button's gap of 8 moves from below it to above it.
 */
export const narrowCardStyles = StyleSheet.create({
  gridView: { flexDirection: 'row' },
  itemTextContainerList: { flex: 2, marginRight: 0 },
  itemButtonContainer: { width: '100%' },
  listViewButton: { marginTop: 8, marginBottom: 0 },
});
