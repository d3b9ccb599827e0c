/*
 * Shows the time left and the end of a lot in one row. Two clocks run: the outer one works out
 * what changes rarely, such as the title, the urgency and whether there is a countdown at all, and
 * the inner one in Countdown works out the running text.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { useEachSecond } from '../../../frame/useEachSecond';
import { InfoRow } from '../../../ui/orv/info/InfoRow';
import { OrvText } from '../../../ui/orv/OrvText';
import { color, fontSize, fontWeight } from '../../../ui/theme/tokens';
import type { LotType } from '../../../utils/lotStates';
import {
  formatTimeRemaining,
  getSingleLotTimeText,
  getTimeFormatting,
  getTimeRemaining,
} from '../../../utils/time';

interface TimeRowProps {
  lotType: LotType;
  timeStamp: string;
  numberOfBids: number;
}

/** How long the lot still runs, and until when. */
export const TimeRow = memo(function TimeRow({ lotType, timeStamp, numberOfBids }: TimeRowProps) {
  // timeLeft is taken out of the result and replaced by whether there is any. Left in, it would
  // differ at each tick and the whole row would be redrawn along with the countdown.
  const { title, isCounting, type, extendedBidding } = useEachSecond(() => {
    const { timeLeft, ...rest } = getSingleLotTimeText(lotType, timeStamp, numberOfBids, false);
    return { ...rest, isCounting: timeLeft !== '' };
  });
  // While the lot is being processed the title stands alone, with no colon, end or countdown after
  // it.
  if (type === 'PROCESSING') {
    return <InfoRow title={title} titleStyles={styles.title} containerStyle={styles.row} />;
  }
  // The later style wins, so RED replaces black. The line on extended bidding below uses the same
  // style and turns red along with the countdown.
  const countdown = [styles.timeLeft, type === 'RED' && styles.urgent];
  // Stands after a bar while a countdown runs and by itself otherwise.
  const end = getTimeFormatting(lotType, timeStamp);
  return (
    <InfoRow title={`${title}:`} titleStyles={styles.title} containerStyle={styles.row}>
      <OrvText style={styles.end} testID="lot-time-left">
        {isCounting ? <Countdown timeStamp={timeStamp} style={countdown} /> : null}
        {isCounting ? ` | ${end}` : end}
      </OrvText>
      {extendedBidding ? <OrvText style={countdown}>{extendedBidding}</OrvText> : null}
    </InfoRow>
  );
});

/** A tick redraws this text only. */
function Countdown({ timeStamp, style }: { timeStamp: string; style: StyleProp<TextStyle> }) {
  // Works from timeStamp alone, so an end that moves reaches the countdown through its prop.
  const { timeLeft } = useEachSecond(() => ({
    timeLeft: formatTimeRemaining(getTimeRemaining(timeStamp)),
  }));
  return (
    <OrvText style={style} testID="lot-countdown">
      {timeLeft}
    </OrvText>
  );
}

/**
 * tabular-nums gives the digits one width, which keeps the line from shifting as the numbers
 * change.
 */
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
