import type { Lot } from '../../../types/lot';
import { List } from '../../../ui/List';
import type { LotRowCardsProps } from './LotRowCards';

/** A row of any length: only the cards near the window exist. */
export function LongLotRow({ items, renderCard, keyOf, height, contentStyle }: LotRowCardsProps) {
  return (
    <List
      horizontal
      showsHorizontalScrollIndicator={false}
      data={items}
      renderItem={({ item, index }: { item: Lot; index: number }) => renderCard(item, index)}
      keyExtractor={keyOf}
      estimatedItemSize={256}
      style={{ height }}
      contentContainerStyle={contentStyle}
    />
  );
}
