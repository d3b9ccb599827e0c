import { StyleSheet, View } from 'react-native';
import { appI18n } from '../../../../i18n/i18n';
import { translationKeys } from '../../../../i18n/laterTexts';
import type { Lot } from '../../../../types/lot';
import type { CounterOffer } from '../../../../types/offer';
import { OrvText } from '../../../../ui/orv/OrvText';
import { color, fontSize, fontWeight } from '../../../../ui/theme/tokens';
import { formatPrice } from '../../../../utils/money/offerAmount';
import { getTimeFormatting } from '../../../../utils/time';
import { ExpandableList } from './ExpandableList';
import { describeDistance, describeStep } from './offerRow';

interface HistoryProps {
  counteroffers: CounterOffer[];
  lot: Lot;
  isSeller: boolean;
}

const { counterofferHistory } = translationKeys.counteroffer;

/** What was named before the price that counts now. Sellers, who see many offers, open it first. */
export function CounterofferExpandableList({ counteroffers, lot, isSeller }: HistoryProps) {
  const steps = counteroffers.map((counteroffer) => (
    <CounterofferExpandableListItem
      key={counteroffer.offerId}
      counteroffer={counteroffer}
      lot={lot}
      isSeller={isSeller}
    />
  ));
  if (!isSeller) return <View style={styles.steps}>{steps}</View>;
  return (
    <ExpandableList
      listHeader={appI18n.string(counterofferHistory, { count: counteroffers.length })}
      listItems={<View style={styles.steps}>{steps}</View>}
    />
  );
}

interface StepProps {
  counteroffer: CounterOffer;
  lot: Lot;
  isSeller: boolean;
}

function CounterofferExpandableListItem({ counteroffer, lot, isSeller }: StepProps) {
  const { sender, isOwn } = describeStep(counteroffer, isSeller);
  const { offerPrice } = counteroffer;
  return (
    <View style={styles.step}>
      {offerPrice === undefined ? null : (
        <OrvText style={styles.text}>
          <OrvText style={styles.amount}>{formatPrice(offerPrice)}</OrvText>
          {` ${describeDistance(offerPrice, lot)}`}
        </OrvText>
      )}
      <OrvText style={styles.text}>
        {getTimeFormatting('FIXED_PRICE', counteroffer.createdAt)}
      </OrvText>
      <View style={styles.sender}>
        <OrvText style={styles.text}>{sender}</OrvText>
        {isOwn ? <View style={styles.dot} /> : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  steps: { gap: 8, paddingBottom: 12 },
  step: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12, rowGap: 2 },
  sender: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  text: { fontSize: fontSize.small, lineHeight: 18, color: color.lightForeground3 },
  amount: { fontWeight: fontWeight.bold, color: color.lightForeground1 },
  dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: color.lightForeground3 },
});
