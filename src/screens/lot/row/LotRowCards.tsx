import { type ReactElement, useDeferredValue } from 'react';
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import type { Lot } from '../../../types/lot';
import { lazyPart } from '../../../ui/lazyPart';
import { OwnPlace } from '../../../ui/OwnPlace';

export interface LotRowCardsProps {
  items: Lot[];
  /** Keep it stable, so that a card redraws for its own lot only. */
  renderCard: (lot: Lot, index: number) => ReactElement;
  keyOf: (lot: Lot) => string;
  height: number;
  contentStyle: StyleProp<ViewStyle>;
}

/** Up to here all cards exist at once. That is what most rows have, and it needs no list. */
const SHORT_ROW = 24;
/** As many as a phone shows before anybody scrolls, and one more. */
const FIRST_CARDS = 3;

const LongLotRow = lazyPart(
  () => import('./LongLotRow').then((module) => module.LongLotRow),
  ({ height }: LotRowCardsProps) => <View style={{ height }} />,
);

/** The cards of a row, which scrolls sideways. */
export function LotRowCards(props: LotRowCardsProps) {
  const { items, renderCard, keyOf, height, contentStyle } = props;
  // The cards out of sight come after everything that is in sight.
  const shown = useDeferredValue(items, items.slice(0, FIRST_CARDS));
  if (items.length > SHORT_ROW) return <LongLotRow {...props} />;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={{ height, flexGrow: 0 }}
      contentContainerStyle={contentStyle}
    >
      {shown.map((lot, index) => (
        <OwnPlace key={keyOf(lot)}>{() => renderCard(lot, index)}</OwnPlace>
      ))}
    </ScrollView>
  );
}
