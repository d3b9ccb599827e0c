import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { useEachSecond } from '../../../frame/useEachSecond';
import { InfoRow } from '../../../ui/orv/info/InfoRow';
import { OrvText } from '../../../ui/orv/OrvText';
import { color, fontSize, fontWeight } from '../../../ui/theme/tokens';
import type { LotType } from '../../../utils/lotStates';
import { getSingleLotTimeText, getTimeFormatting } from '../../../utils/time';

interface TimeRowProps {
  lotType: LotType;
  timeStamp: string;
  numberOfBids: number;
}

/** How long the lot still runs, and until when. Its ticks redraw nothing else. */
export const TimeRow = memo(function TimeRow({ lotType, timeStamp, numberOfBids }: TimeRowProps) {
  const { title, timeLeft, type, extendedBidding } = useEachSecond(() =>
    getSingleLotTimeText(lotType, timeStamp, numberOfBids, false),
  );
  if (type === 'PROCESSING') {
    return <InfoRow title={title} titleStyles={styles.title} containerStyle={styles.row} />;
  }
  const countdown = [styles.timeLeft, type === 'RED' && styles.urgent];
  const end = getTimeFormatting(lotType, timeStamp);
  return (
    <InfoRow title={`${title}:`} titleStyles={styles.title} containerStyle={styles.row}>
      <OrvText style={styles.end} testID="lot-time-left">
        {timeLeft ? <OrvText style={countdown}>{timeLeft}</OrvText> : null}
        {timeLeft ? ` | ${end}` : end}
      </OrvText>
      {extendedBidding ? <OrvText style={countdown}>{extendedBidding}</OrvText> : null}
    </InfoRow>
  );
});

const styles = StyleSheet.create({
  row: { paddingVertical: 8, columnGap: 16 },
  title: { fontSize: fontSize.normal, color: color.lightForeground1 },
  end: {
    textAlign: 'right',
    fontSize: fontSize.small,
    fontVariant: ['tabular-nums'],
    color: color.lightForeground3,
  },
  timeLeft: {
    textAlign: 'right',
    fontSize: fontSize.normal,
    fontWeight: fontWeight.medium,
    color: color.black,
  },
  urgent: { color: color.lightError2 },
});
