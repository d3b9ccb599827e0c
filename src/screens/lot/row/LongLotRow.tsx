import { type ReactElement, useCallback, useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Lot } from '../../../types/lot';
import { List } from '../../../ui/List';
import type { LotRowCardsProps } from './LotRowCards';

/** Of a card with the space behind it. */
const CARD_WIDTH = 256;

/** A row of any length: only the cards near the window exist. */
export function LongLotRow({ items, renderCard, keyOf, height, contentStyle }: LotRowCardsProps) {
  const renderItem = useCallback(
    ({ item, index }: { item: Lot; index: number }) => (
      <View style={[styles.place, { height }]}>
        <LaterCard card={renderCard(item, index)} />
      </View>
    ),
    [renderCard, height],
  );
  return (
    <List
      horizontal
      showsHorizontalScrollIndicator={false}
      data={items}
      renderItem={renderItem}
      keyExtractor={keyOf}
      estimatedItemSize={CARD_WIDTH}
      drawDistance={2 * CARD_WIDTH}
      style={{ height }}
      contentContainerStyle={contentStyle}
    />
  );
}

/** Drawing a card takes longer than a frame: scrolling goes first. */
function LaterCard({ card }: { card: ReactElement }) {
  return useDeferredValue<ReactElement | null>(card, null);
}

const styles = StyleSheet.create({ place: { flexDirection: 'row', width: CARD_WIDTH } });
