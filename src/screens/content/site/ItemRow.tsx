/*
 * Draws pieces for private sale side by side, each as a framed picture with its estimated value
 * and its title. ItemRow shares the width evenly among its pieces, and Item sizes the card by
 * whether the picture lies or stands. The frame's measure is used both in the card's width and in
 * the styles, so the two must change together.
 */
import { StyleSheet, View } from 'react-native';
import { env } from '../../../config/env';
import { OrvDivider } from '../../../ui/orv/OrvDivider';
import { OrvImage } from '../../../ui/orv/OrvImage';
import { OrvText } from '../../../ui/orv/OrvText';
import { color, fontSize, fontWeight, grays } from '../../../ui/theme/tokens';
import { convertNumberToCurrency } from '../../../utils/money/currency';
import type { ShowcasePiece } from './privateSalesItems';

const PICTURES = `${env.cloudFrontURL}/assets/images/private-sales/items/`;
const LONG_SIDE = 320;
const SHORT_SIDE = 200;
/** On each side of a picture. */
const FRAME = 10;

/** Some pieces side by side, with a line below. */
export function ItemRow({ items }: { items?: ShowcasePiece[] }) {
  // Missing items draw nothing, not even the divider. Titles serve as keys, so they must differ
  // within a row.
  if (!items) return null;
  return (
    <>
      <View style={styles.row}>
        {items.map((item) => (
          <View key={item.title} style={styles.place}>
            <Item item={item} />
          </View>
        ))}
      </View>
      <OrvDivider />
    </>
  );
}

export function Item({ item }: { item: ShowcasePiece }) {
  // A horizontal piece is 320 wide and 200 high, which makes its card 320 + 2 * 10 = 340 wide. In
  // a narrower place the card shrinks with maxWidth and the picture's width follows, while its
  // height stays.
  const [width, height] = item.horizontal ? [LONG_SIDE, SHORT_SIDE] : [SHORT_SIDE, LONG_SIDE];
  return (
    <>
      <View style={[styles.card, { width: width + 2 * FRAME }]}>
        <View style={styles.frame}>
          <OrvImage
            src={PICTURES + item.image}
            alt={item.title}
            style={{ width: '100%', height }}
          />
        </View>
        <View style={styles.value}>
          <OrvText style={styles.label}>Current Estimated Value</OrvText>
          <OrvText style={styles.price}>{convertNumberToCurrency(item.price)}</OrvText>
        </View>
      </View>
      <OrvText style={styles.title}>{item.title}</OrvText>
    </>
  );
}

/**
 * The frame's padding of 9 and its border of 1 add up to FRAME, which leaves the picture its full
 * 320 of a 340 card.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 24 },
  place: { flex: 1, alignItems: 'center', gap: 12 },
  card: { maxWidth: '100%', alignItems: 'center', backgroundColor: color.white },
  frame: {
    width: '100%',
    padding: FRAME - 1,
    borderWidth: 1,
    borderColor: grays.imageBorder,
  },
  // Lies over the lower edge of the frame.
  value: { alignItems: 'center', marginTop: -14, minWidth: 120, backgroundColor: color.white },
  label: {
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderRadius: 14,
    overflow: 'hidden',
    backgroundColor: grays.dark,
    fontSize: fontSize.small,
  },
  price: { padding: 6, fontSize: fontSize.xNormal, fontWeight: fontWeight.bold },
  title: {
    maxWidth: SHORT_SIDE,
    fontSize: fontSize.normal,
    textAlign: 'center',
    textTransform: 'uppercase',
  },
});
