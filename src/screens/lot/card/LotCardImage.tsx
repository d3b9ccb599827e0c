/*
 * Draws the picture of a lot card as a link to the lot and tracks each press. Size and container
 * styles depend on the window width and on whether the card stands in a list or a grid.
 */
import { memo } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { track } from '../../../analytics/productAnalytics';
import { OrvDataTextId } from '../../../config/testIds';
import { OrvImage } from '../../../ui/orv/OrvImage';
import { LotCardLink } from './LotCardLink';
import type { LotItemCardProps } from './LotItemCard';
import { pickLotListStyles } from './LotListStyles';

/**
 * memo skips the redraw while all props are shallowly equal, so a new price inside the card leaves
 * the picture alone. A prop that is a new object or function on each render would undo that.
 */
export const LotCardImage = memo(function LotCardImage(
  props: LotItemCardProps & { testID: string },
) {
  const { id, title, imageKey, listView, isErrorShown, testID } = props;
  const styles = pickLotListStyles(useWindowDimensions().width);
  // The spread comes first so that the callback, test id and style set here win over props of the
  // same name.
  return (
    <LotCardLink
      {...props}
      callBack={() => track('lot-item-card-click', { title, id })}
      testID={`${testID}-${OrvDataTextId.lotItemCards.lotImage}`}
      style={[
        styles.itemImageContainer,
        listView ? styles.itemImageListContainer : styles.itemImageGridContainer,
      ]}
    >
      {isErrorShown && <View style={styles.errorIndicator} />}
      <OrvImage
        src={imageKey}
        alt={title}
        effect="blur"
        style={listView ? styles.itemImageSizeList : styles.itemImageSizeGrid}
      />
    </LotCardLink>
  );
});
