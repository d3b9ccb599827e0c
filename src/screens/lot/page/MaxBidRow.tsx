/*
 * Shows the highest amount the user has offered, with a title and a short note. The clock is read
 * each second, but just one boolean comes out of it, and together with the user's standing that
 * decides the colour of the amount.
 */
import { StyleSheet, View } from 'react-native';
import { useEachSecond } from '../../../frame/useEachSecond';
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import { InfoRow } from '../../../ui/orv/info/InfoRow';
import { OrvText } from '../../../ui/orv/OrvText';
import { color, fontSize, fontWeight } from '../../../ui/theme/tokens';
import { convertNumberToCurrency } from '../../../utils/money/currency';
import { getSingleLotTimeText } from '../../../utils/time';
import type { LotBidInfoProps } from './LotBidInfo';

const { maxBid: maxBidKey, bidlotInfo } = translationKeys.singleLot;

/** The user's own maximum bid; red when it is too low and the time is short. */
export function MaxBidRow(props: LotBidInfoProps & { maxBid: number }) {
  const { maxBid, lotType, timeStamp, numberOfBids, userLotType } = props;
  // Cut down to a boolean so that one tick gives the same content as the next until the type
  // becomes RED or stops being it. Returning the remaining time as well would make each tick
  // differ.
  const { isShort } = useEachSecond(() => {
    const { type } = getSingleLotTimeText(lotType, timeStamp, numberOfBids, false);
    return { isShort: type === 'RED' };
  });
  // Both have to hold. A leading user sees no red in the last moments, and neither does one whose
  // standing is the plain OUTBID.
  const isUrgent = isShort && userLotType === 'EXTENDED OUTBID';
  const title = (
    <View>
      <OrvText style={styles.title}>{`${appI18n.string(maxBidKey)}:`}</OrvText>
      <OrvText style={styles.note}>
        {appI18n.string(bidlotInfo.bidlotInfoKeys.maxBidDescription)}
      </OrvText>
    </View>
  );
  // urgent comes last in the array, so its colour replaces the one from amount; a false in its
  // place is ignored.
  return (
    <InfoRow title={title} containerStyle={styles.row}>
      <OrvText style={[styles.amount, isUrgent && styles.urgent]} testID="lot-max-bid">
        {convertNumberToCurrency(maxBid)}
      </OrvText>
    </InfoRow>
  );
}

const styles = StyleSheet.create({
  row: { paddingVertical: 8, columnGap: 16 },
  title: { fontSize: fontSize.normal, color: color.lightForeground1 },
  note: { fontSize: fontSize.small, color: color.lightForeground3 },
  amount: {
    fontSize: fontSize.xNormal,
    fontWeight: fontWeight.medium,
    fontVariant: ['tabular-nums'],
    color: color.lightForeground1,
  },
  urgent: { color: color.redNotification },
});
