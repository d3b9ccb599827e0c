/*
 * Shows the time left until a moment as a row of figures with their units. Each second
 * getCountdownUnits works out the units afresh from the end time, so nothing is counted down in
 * state and a late tick adds no error. The result maps translation keys to numbers, and Countdown
 * draws its entries in the order in which they were put in.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useEachSecond } from '../../../frame/useEachSecond';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import { OrvText } from '../../../ui/orv/OrvText';
import { color, fontSize, fontWeight } from '../../../ui/theme/tokens';
import { getTimeRemaining } from '../../../utils/time';

interface CountdownProps {
  /** In UTC. */
  endTime: string;
  /**
   * Comes after the default style of the figures, so a tile can make them smaller.
   */
  timeStyles?: StyleProp<TextStyle>;
  timeTitleStyles?: StyleProp<TextStyle>;
  containerStyles?: StyleProp<ViewStyle>;
}

const { days, hours, minutes, seconds } = translationKeys.accessibility;

/** The units that a countdown shows: seconds only on the last day, days only before it. */
export function getCountdownUnits(endTime: string): { [titleKey: string]: number } {
  const left = getTimeRemaining(endTime);
  if (left.days > 0) return { [days]: left.days, [hours]: left.hrs, [minutes]: left.mins };
  // Past the end, what remains is negative.
  const hrs = Math.max(left.hrs, 0);
  const mins = Math.max(left.mins, 0);
  const sec = Math.max(left.sec, 0);
  // A false spread adds no entry. Minutes stay while there are hours: 2 hours and 5 seconds give
  // 2, 0 and 5, but 45 seconds give a single 45. Seconds are there even at 0, so the row doesn't
  // go empty at the end.
  return {
    ...(hrs > 0 && { [hours]: hrs }),
    ...((hrs > 0 || mins > 0) && { [minutes]: mins }),
    [seconds]: sec,
  };
}

/** Counts down to a moment in large figures, each above the name of its unit. */
export function Countdown(props: CountdownProps) {
  const units = useEachSecond(() => getCountdownUnits(props.endTime));
  return (
    <View style={[styles.row, props.containerStyles]}>
      {Object.entries(units).map(([titleKey, count]) => (
        <View key={titleKey} style={styles.unit}>
          <OrvText style={[styles.time, props.timeStyles]}>
            {String(count).padStart(2, '0')}
          </OrvText>
          <OrvText style={[styles.title, props.timeTitleStyles]}>
            {appI18n.string(titleKey)}
          </OrvText>
        </View>
      ))}
    </View>
  );
}

/**
 * Figures of equal width and a minimum width for each unit keep the row from shifting as the
 * numbers change.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  unit: { alignItems: 'center', minWidth: 72 },
  time: {
    color: color.white,
    fontSize: fontSize.xHuge,
    fontWeight: fontWeight.extrabold,
    fontVariant: ['tabular-nums'],
  },
  title: { color: color.white, fontSize: fontSize.normal, fontWeight: fontWeight.normal },
});
