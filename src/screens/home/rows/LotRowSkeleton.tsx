/*
 * Draws a grey bar for the title and five grey cards where a row of lots will stand. The row's
 * height comes from `useRowHeight` and the picture's size from the shared tokens. Cards that don't
 * fit are cut off at the edge.
 */
import { StyleSheet, View } from 'react-native';
import { color, grays, gridItemImageContainer } from '../../../ui/theme/tokens';
import { useRowHeight } from '../../lot/row/useRowHeight';

/**
 * Serve only as keys. One more entry draws one more card.
 */
const cards = ['first', 'second', 'third', 'fourth', 'fifth'];

/** Holds the place of a row of lots that is still loading. */
export function LotRowSkeleton() {
  // The height of the whole strip of cards. Inside this function it hides the module's `height`,
  // which is that of a picture.
  const height = useRowHeight();
  return (
    <View aria-busy style={styles.row}>
      <View style={styles.title} />
      <View style={[styles.cards, { height }]}>
        {cards.map((card) => (
          <View key={card} style={styles.card}>
            <View style={styles.picture} />
            <View style={styles.line} />
            <View style={styles.line} />
            <View style={[styles.line, styles.price]} />
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * Spread first in each style, so that later values win: the picture's radius is 8, not 6.
 */
const shape = { backgroundColor: grays.previewGray, borderRadius: 6 };
const { width, height } = gridItemImageContainer.desktop;

const styles = StyleSheet.create({
  row: {
    paddingVertical: 14,
    paddingLeft: 16,
    borderTopWidth: 1,
    borderTopColor: color.lightStroke2,
  },
  title: { ...shape, width: 140, height: 20, marginTop: 4, marginBottom: 16 },
  cards: { flexDirection: 'row', gap: 16, overflow: 'hidden' },
  card: { width, gap: 12 },
  picture: { ...shape, width, height, borderRadius: 8 },
  line: { ...shape, height: 16, width: '90%' },
  price: { width: '45%' },
});
