/*
 * Shows one lot of an order as a picture, beside its title and a line of labelled amounts. The
 * mini form stops at the picture. The total is worked out here from the price and the premium,
 * while the picture's address comes ready-made from the caller.
 */
import { StyleSheet, View } from 'react-native';
import { appI18n } from '../../../../i18n/i18n';
import { translationKeys } from '../../../../i18n/laterTexts';
import type { OrderLine } from '../../../../types/checkout';
import { OrvImage } from '../../../../ui/orv/OrvImage';
import { OrvText } from '../../../../ui/orv/OrvText';
import { color, fontSize, fontWeight } from '../../../../ui/theme/tokens';
import { CENTS, convertNumberToCurrency } from '../../../../utils/money/currency';
import { add } from '../../totals';

interface CheckoutOrderItemProps {
  lot: OrderLine;
  imgUrl: string;
  /** Only its picture. */
  isMini?: boolean;
}

const { billingSummary } = translationKeys.checkout;
const { buyPremium, winningBid } = translationKeys.singleLot;

/** A lot of an order, and what it has cost. */
export function CheckoutOrderItem({ lot, imgUrl, isMini }: CheckoutOrderItemProps) {
  const { title, price, buyerPremium } = lot;
  // Pairs a label's key with its amount, in the order shown. `as const` keeps each pair a tuple;
  // without it, label and amount would share one mixed type and the label could not be translated.
  // When rendered, a pair whose amount is not a number is left out, so 0 is shown but a missing
  // price is not.
  const amounts = [
    [winningBid, price],
    [buyPremium, buyerPremium],
    [billingSummary.total, add(price, buyerPremium)],
  ] as const;
  // The picture is 40 wide in the mini form and 80 otherwise. The title reaches it as `alt` in
  // both, so the lot is still named where no text is shown.
  return (
    <View style={styles.row}>
      <OrvImage
        src={imgUrl}
        srcSet={imgUrl}
        alt={title}
        width={isMini ? 40 : 80}
        effect="blur"
        style={styles.picture}
      />
      {isMini ? null : (
        <View style={styles.info}>
          <OrvText style={styles.title}>{title}</OrvText>
          <View style={styles.amounts}>
            {amounts.map(([label, amount]) =>
              typeof amount === 'number' ? (
                <View key={label} style={styles.amount}>
                  <OrvText style={styles.label}>{`${appI18n.string(label)}:`}</OrvText>
                  <OrvText style={styles.value}>{convertNumberToCurrency(amount, CENTS)}</OrvText>
                </View>
              ) : null,
            )}
          </View>
        </View>
      )}
    </View>
  );
}

/**
 * Amounts share a line while there is room: three of them need 3 × 72 for the bases and 2 × 8 for
 * the gaps, 232 in all. In less width the last ones wrap, and `flexGrow` fills what is left.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  picture: { borderRadius: 8, backgroundColor: color.lightBackground3 },
  info: { flex: 1, gap: 8 },
  title: { fontSize: fontSize.normal, color: color.lightForeground1 },
  amounts: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  amount: { flexGrow: 1, flexBasis: 72, justifyContent: 'space-between', gap: 2 },
  label: { fontSize: fontSize.small, color: color.lightForeground3 },
  value: { fontSize: fontSize.small, fontWeight: fontWeight.bold },
});
