/*
 * Puts a title above a sideways row of lot cards and passes presses on their stars to the caller.
 * The cards know a lot by its id only, so the row looks up the whole record before it calls
 * `addToWatchList`. The functions given to the cards are kept stable, because `LotRowCards` relies
 * on that to redraw a card for its own lot only.
 */
import { memo, useCallback, useEffect, useRef } from 'react';
import {
  type StyleProp,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import type { Lot } from '../../../types/lot';
import { OrvText } from '../../../ui/orv/OrvText';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { formatTestId } from '../../../utils/testIds';
import { getLotCardProps } from '../card/getLotCardProps';
import { LotItemCard } from '../card/LotItemCard';
import { pickLotListStyles } from '../card/LotListStyles';
import type { AddToWatchList } from '../watch/useWatchList';
import { LotRowCards } from './LotRowCards';
import { useRowHeight } from './useRowHeight';

export interface LotListProps {
  title: string;
  items: Lot[];
  /** As of a lot card, with the lot's record. Keep it stable. */
  addToWatchList?: AddToWatchList;
  titleStyle?: StyleProp<TextStyle>;
  titleContainerStyle?: StyleProp<ViewStyle>;
}

/** A titled row of lots that scrolls sideways. */
export const LotList = memo(function LotList(props: LotListProps) {
  const { title, items, addToWatchList } = props;
  const styles = pickLotListStyles(useWindowDimensions().width);
  // Computed from the window and not from the cards, so the row has its height from the first
  // drawing.
  const height = useRowHeight();
  const shownTitle = title.replace('_', ' ');

  // A callback that changed with the lots would redraw all cards for each new price.
  const shownItems = useRef(items);
  // Runs after the drawing is committed, so a press finds the lots that are on the screen.
  useEffect(() => {
    shownItems.current = items;
  }, [items]);
  // Returns false, which stands for no request, when the caller gave no handler or the lot has
  // left the row in the meantime.
  const watch = useCallback(
    (lotId: string, add: boolean) => {
      const lot = shownItems.current.find(({ lot_id }) => lot_id === lotId);
      return addToWatchList && lot ? addToWatchList(lotId, add, lot) : false;
    },
    [addToWatchList],
  );
  // `items` is left out of the dependencies on purpose: the lot comes as an argument. The number
  // in the test id counts from 1.
  const renderCard = useCallback(
    (lot: Lot, index: number) => (
      <LotItemCard
        {...getLotCardProps(lot)}
        dataTextIdPrefix={formatTestId(`${shownTitle}-${index + 1}`)}
        containerStyles={styles.listItemContainer}
        addToWatchList={watch}
      />
    ),
    [shownTitle, styles, watch],
  );

  // An empty row still shows its title.
  return (
    <View style={styles.itemContainerOuter}>
      <View style={[styles.itemsTitleContainer, props.titleContainerStyle]}>
        <OrvText
          role="heading"
          style={[CommonTextStyles.subtitle1Text, styles.itemsTitle, props.titleStyle]}
        >
          {shownTitle}
        </OrvText>
      </View>
      {items.length > 0 && (
        <LotRowCards
          items={items}
          renderCard={renderCard}
          keyOf={({ lot_id }) => `${title}-${lot_id}`}
          height={height}
          contentStyle={styles.itemsContainer}
        />
      )}
    </View>
  );
});
