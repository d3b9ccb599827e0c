/*
 * Shows a lot's time as a line that renews itself each second. The text is worked out from the
 * status, the time and the number of bids at each tick, and the component then chooses between
 * nothing, a bare title, and a title with the time left, the date or both. A preview lot gets a
 * second line for its end.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { useEachSecond } from '../../../../frame/useEachSecond';
import { appI18n, translationKeys } from '../../../../i18n/i18n';
import { OrvText } from '../../../../ui/orv/OrvText';
import { color, fontSize, fontWeight } from '../../../../ui/theme/tokens';
import type { LotType } from '../../../../utils/lotStates';
import { getSingleLotTimeText, getTimeFormatting } from '../../../../utils/time';
import { checkForDesktopWidth } from '../../../../utils/width';
import { LotInfoLine } from '../../../ownLists/LotInfoLine';
import { useRowWidth } from '../../../ownLists/useRowWidth';

interface AccountLotRemainingTimeProps {
  lotStatus: LotType;
  /** The lot's end, or the start of a preview lot. */
  timeRemaining: string;
  /**
   * Read only for 'PREVIEW' lots, whose `timeRemaining` is the start. For others that prop is the
   * end already.
   */
  endTimestamp?: string;
  numberOfBids: number;
}

const { ends } = translationKeys.singleLot;

/** How long a lot still runs, or when it starts and ends. Its ticks redraw nothing else. */
export const AccountLotRemainingTime = memo(function AccountLotRemainingTime(
  props: AccountLotRemainingTimeProps,
) {
  const { lotStatus, timeRemaining, endTimestamp, numberOfBids } = props;
  const isWide = checkForDesktopWidth(useRowWidth());
  // This hook has to stay above the returns below, since React needs the same hooks in the same
  // order on each render. The function therefore also runs when `timeRemaining` is empty.
  const { title, timeLeft, type, extendedBidding } = useEachSecond(() =>
    getSingleLotTimeText(lotStatus, timeRemaining, numberOfBids, false),
  );
  if (!timeRemaining) return null;
  // No time is shown while a lot is being processed, and so the title goes without its colon.
  if (type === 'PROCESSING') return <LotInfoLine title={title} />;

  // Narrow rows have room for one of the two and prefer the time left. With a `timeLeft` of '5m',
  // a wide row shows '5m | ' and the date, a narrow one just '5m'. Without a `timeLeft`, both show
  // the date alone.
  const date = isWide || !timeLeft ? getTimeFormatting(lotStatus, timeRemaining) : '';
  return (
    <>
      <LotInfoLine title={`${title}:`}>
        <OrvText style={styles.time} testID="lot-time-left">
          {timeLeft ? <OrvText style={styles.timeLeft}>{timeLeft}</OrvText> : null}
          {timeLeft && date ? ` | ${date}` : date}
          {extendedBidding ? (
            <OrvText style={styles.extended}>{` (${extendedBidding})`}</OrvText>
          ) : null}
        </OrvText>
      </LotInfoLine>
      {lotStatus === 'PREVIEW' && endTimestamp ? (
        <LotInfoLine title={`${appI18n.string(ends)}:`}>
          <OrvText style={styles.time}>{getTimeFormatting(lotStatus, endTimestamp)}</OrvText>
        </LotInfoLine>
      ) : null}
    </>
  );
});

/**
 * Digits of equal width keep the line from shifting as the seconds change.
 */
const styles = StyleSheet.create({
  time: {
    textAlign: 'right',
    fontSize: fontSize.small,
    fontVariant: ['tabular-nums'],
    color: color.lightForeground3,
  },
  timeLeft: { fontWeight: fontWeight.bold, color: color.black },
  extended: { fontWeight: fontWeight.bold },
});
