/*
 * Shows at most the first five lots of an order and, if there are more, a link with the number of
 * the rest. Pressing the link opens a modal that gets the full list, not just the rest. Whether
 * the modal is open is the one state kept here; the link toggles it and the modal's own closing
 * resets it.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { appI18n } from '../../../../i18n/i18n';
import { translationKeys } from '../../../../i18n/laterTexts';
import type { OrderLine } from '../../../../types/checkout';
import { OrvText } from '../../../../ui/orv/OrvText';
import { OrvTouchableOpacity } from '../../../../ui/orv/OrvTouchableOpacity';
import { fontWeight } from '../../../../ui/theme/tokens';
import { createLotImageURL } from '../../../../utils/images';
import { CheckoutOrderItem } from './CheckoutOrderItem';
import { OrderReviewModal } from './OrderReviewModal';

interface CheckoutOrderReviewProps {
  lots?: OrderLine[];
  /** A row of pictures. */
  isMini?: boolean;
  containerStyles?: StyleProp<ViewStyle>;
}

/**
 * Both the cut of the list and the count of the rest come from this number, so they change
 * together.
 */
const SHOWN = 5;

/** The first lots of an order, and the way to all of them. */
export function CheckoutOrderReview(props: CheckoutOrderReviewProps) {
  // Lots left undefined count as an empty list, which keeps `length` and `slice` working. The
  // default does not cover null.
  const { lots = [], isMini, containerStyles } = props;
  const [isReviewOpen, setIsReviewOpen] = useState(false);
  // Seven lots give 2: the fifth one, at index 4, is faded and the link reads '+2'. Five give 0
  // and three give -2, so every use asks for more than 0 before it fades a lot or shows the link.
  const hidden = lots.length - SHOWN;
  return (
    <View style={[styles.list, isMini && styles.row, containerStyles]}>
      {lots.slice(0, SHOWN).map((lot, index) => (
        <View key={lot.lotId} style={hidden > 0 && index === SHOWN - 1 && styles.faded}>
          <CheckoutOrderItem
            lot={lot}
            isMini={isMini}
            imgUrl={createLotImageURL(lot.lotId, lot.primaryImageName)}
          />
        </View>
      ))}
      {hidden > 0 ? (
        <OrvTouchableOpacity
          style={styles.viewAll}
          onPress={() => setIsReviewOpen((isOpen) => !isOpen)}
        >
          <OrvText style={styles.count}>{`+${hidden}`}</OrvText>
          <OrvText style={[styles.count, styles.link]}>
            {appI18n.string(translationKeys.checkout.item.viewAllItems)}
          </OrvText>
        </OrvTouchableOpacity>
      ) : null}
      <OrderReviewModal state={isReviewOpen} onClose={() => setIsReviewOpen(false)} lots={lots} />
    </View>
  );
}

/**
 * The row's styles come after the list's, so its gap of 8 replaces the 16 in the mini form.
 */
const styles = StyleSheet.create({
  list: { gap: 16 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  faded: { opacity: 0.25 },
  viewAll: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  count: { fontWeight: fontWeight.bold },
  link: { textDecorationLine: 'underline' },
});
