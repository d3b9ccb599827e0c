import { fixedWidth } from '../../ui/theme/tokens';

/** Of the filters beside the lots, in wide windows. */
export const facetColumnWidth = 300;

/** Of filters and lots together. */
export const listingMaxWidth = fixedWidth.mainMaxWidthNew;

/** Between the lots, one below the other. */
export const listViewGap = 4;
export const gridViewGap = 36;
