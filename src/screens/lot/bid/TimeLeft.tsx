/*
 * Draws one line that joins a countdown, or a title once the lot is processing, with the lot's
 * formatted time. The first half comes from the callback given to useEachSecond, the second is
 * formatted when the component renders.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { useEachSecond } from '../../../frame/useEachSecond';
import { OrvText } from '../../../ui/orv/OrvText';
import { color, fontSize } from '../../../ui/theme/tokens';
import type { LotType } from '../../../utils/lotStates';
import {
  formatTimeRemaining,
  getSingleLotTimeText,
  getTimeFormatting,
  getTimeRemaining,
} from '../../../utils/time';

interface TimeLeftProps {
  lotType?: LotType;
  timeStamp: string;
  numberOfBids?: number;
}

/** How long the lot still runs, and until when. Its ticks redraw nothing else. */
export const TimeLeft = memo(function TimeLeft(props: TimeLeftProps) {
  const { lotType, timeStamp, numberOfBids = 0 } = props;
  const { text } = useEachSecond(() => {
    // Only the type PROCESSING takes the title; for any other type it is dropped, and the time
    // remaining until timeStamp is shown.
    const { type, title } = getSingleLotTimeText(lotType, timeStamp, numberOfBids, false);
    const isOver = type === 'PROCESSING';
    return { text: isOver ? title : formatTimeRemaining(getTimeRemaining(timeStamp)) };
  });
  return (
    <OrvText style={styles.text}>{`${text} | ${getTimeFormatting(lotType, timeStamp)}`}</OrvText>
  );
});

const styles = StyleSheet.create({
  text: {
    textAlign: 'right',
    fontSize: fontSize.small,
    fontVariant: ['tabular-nums'],
    color: color.lightForeground1,
  },
});
