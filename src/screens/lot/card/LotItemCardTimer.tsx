/*
 * Works out the time text of one lot and draws it as a single row. `useEachSecond` is handed a
 * function that builds the text from the current props, and its result supplies the title, the
 * countdown, the note on extended bidding and the colour. A countdown, when there is one, takes
 * the place of the title and date.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useEachSecond } from '../../../frame/useEachSecond';
import { OrvIcomoonIcon } from '../../../ui/icons/OrvIcomoonIcon';
import { OrvText } from '../../../ui/orv/OrvText';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { color, fontSize, fontWeight } from '../../../ui/theme/tokens';
import type { LotType } from '../../../utils/lotStates';
import {
  getSingleLotTimeText,
  getTimeFormatting,
  type SingleLotTimeText,
} from '../../../utils/time';

interface LotItemCardTimerProps {
  status?: LotType;
  /** The start of a preview lot, the end or the sale of others. */
  timeStamp?: string;
  /**
   * Adds a clock before a running countdown. Without `timeLeft` no clock shows, even in list view.
   */
  listView?: boolean;
  numberOfBids?: number;
  isFixedPrice?: boolean;
  /** "PREVIEW" always names the date instead of counting down. */
  pallet?: 'DEFAULT' | 'PREVIEW';
}

/** The time line of a lot card. Its ticks redraw nothing else. */
export const LotItemCardTimer = memo(function LotItemCardTimer(props: LotItemCardTimerProps) {
  const { status, timeStamp, listView, numberOfBids = 0, isFixedPrice = false, pallet } = props;
  const time = useEachSecond(() =>
    getSingleLotTimeText(status, timeStamp, numberOfBids, isFixedPrice),
  );
  const { title, timeLeft, extendedBidding } = time;
  const date = getTimeFormatting(status, timeStamp);
  const tint = { color: colorOf(time) };

  // Stands below the hook because React needs the same hooks in the same order in each render,
  // whatever the pallet.
  if (pallet === 'PREVIEW') {
    return (
      <OrvText numberOfLines={1} style={[CommonTextStyles.caption4Text, styles.itemLotNumber]}>
        {`${title}: ${date}`}
      </OrvText>
    );
  }
  const text = [CommonTextStyles.caption4Text, styles.itemTime, tint];
  return (
    <View style={styles.row}>
      {listView && timeLeft ? (
        <OrvIcomoonIcon name="Clock" size={16} style={[styles.clockIcon, tint]} />
      ) : null}
      <OrvText style={text}>{timeLeft || `${title}: ${date}`}</OrvText>
      {extendedBidding && <OrvText style={text}>{extendedBidding}</OrvText>}
    </View>
  );
});

/**
 * Extended bidding is tested first, so its blue also wins over a type of 'RED'.
 */
function colorOf({ type, extendedBidding }: SingleLotTimeText): string {
  if (extendedBidding) return color.tarrowBlue;
  return type === 'RED' ? color.lightError2 : color.lightForeground3;
}

/**
 * `tabular-nums` gives digits one width, so the line doesn't shift sideways as the seconds change.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  clockIcon: { marginRight: 4 },
  itemTime: {
    fontSize: fontSize.small,
    fontWeight: fontWeight.light,
    fontVariant: ['tabular-nums'],
    letterSpacing: 0.3,
    marginRight: 4,
  },
  itemLotNumber: { color: color.lightForeground3, marginRight: 8 },
});
