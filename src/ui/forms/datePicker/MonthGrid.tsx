/*
 * Lays out one month as rows of seven cells and decides which days can be picked. It keeps no
 * state: the month, the selection and the bounds come from the caller, and a press hands the day
 * back. Days stay year-month-day texts throughout, so plain text comparison settles both the
 * selection and the bounds.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { focusNeighbour, watchFocus } from '../../../platform/focus';
import { OrvText } from '../../orv/OrvText';
import { OrvTouchableOpacity } from '../../orv/OrvTouchableOpacity';
import { color, fontSize } from '../../theme/tokens';
import { type CalendarDate, fullName, today, todayInUTC, weeksOf } from './calendarDates';

interface MonthGridProps {
  /** Any day of the month. */
  month: CalendarDate;
  selectedDay: CalendarDate;
  minDate?: CalendarDate;
  maxDate?: CalendarDate;
  onPick: (day: CalendarDate) => void;
}

/**
 * Sunday comes first to match the rows of `weeksOf`; starting on another day here would put the
 * dates under the wrong names.
 */
const WEEKDAYS = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'];

/** How far the arrow keys go from a day. */
const steps: { [key: string]: number } = {
  ArrowLeft: -1,
  ArrowRight: 1,
  ArrowUp: -7,
  ArrowDown: 7,
};

/** The days of one month, by weeks. */
export function MonthGrid({ month, selectedDay, minDate = '', maxDate, onPick }: MonthGridProps) {
  // This fallback goes by UTC, while the mark for today goes by local time. At 20:00 on March 10,
  // five hours behind UTC, the last day is already March 11.
  const lastDay = maxDate || todayInUTC();
  const grid = useRef<View>(null);
  const followKey = (key: string) => {
    const step = steps[key];
    // Other keys have no step and are ignored. Counting buttons passes over the gaps, which are
    // plain views.
    if (step) focusNeighbour(grid.current, step, 'button');
  };

  return (
    <View ref={grid} {...watchFocus({ onKey: followKey })}>
      <View style={styles.week}>
        {WEEKDAYS.map((weekday) => (
          <OrvText key={weekday} style={[styles.cell, styles.text, styles.weekday]}>
            {weekday}
          </OrvText>
        ))}
      </View>
      {weeksOf(month).map((week, index) => (
        <View key={index} style={styles.week}>
          {week.map((day, weekday) => {
            // A gap still takes up its cell, which keeps the days under their weekdays: April 2026
            // begins on a Wednesday, after three gaps.
            if (!day) return <View key={weekday} style={styles.cell} />;
            const isSelected = day === selectedDay;
            // Both bounds can be picked themselves: with a `minDate` of 2026-03-05, March 5 is in
            // and March 4 is out.
            const isOut = day < minDate || day > lastDay;
            return (
              <OrvTouchableOpacity
                key={weekday}
                onPress={() => onPick(day)}
                disabled={isOut}
                accessibilityLabel={fullName(day)}
                aria-pressed={isSelected || undefined}
                ariaState={{ 'aria-selected': isSelected, 'aria-disabled': isOut }}
                style={styles.cell}
              >
                <View style={[styles.day, isSelected && styles.selectedDay]}>
                  <OrvText
                    style={[
                      styles.text,
                      day === today() && styles.today,
                      isOut && styles.outText,
                      isSelected && styles.selectedText,
                    ]}
                  >
                    {Number(day.slice(-2))}
                  </OrvText>
                  {isSelected ? <View style={styles.dot} /> : null}
                </View>
              </OrvTouchableOpacity>
            );
          })}
        </View>
      ))}
    </View>
  );
}

const DAY_SIZE = 36;

/**
 * Later styles win in a day's text: the selected colour over the one for days out of bounds, and
 * that over today's.
 */
const styles = StyleSheet.create({
  week: { flexDirection: 'row' },
  cell: { flex: 1, alignItems: 'center', paddingVertical: 2, textAlign: 'center' },
  text: {
    fontFamily: 'monospace',
    fontSize: fontSize.xNormal,
    fontWeight: '300',
    color: '#2d4150',
  },
  weekday: { color: '#b6c1cd', paddingBottom: 6 },
  day: {
    width: DAY_SIZE,
    height: DAY_SIZE,
    borderRadius: DAY_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  today: { color: '#00adf5' },
  outText: { color: '#d9e1e8' },
  selectedDay: { backgroundColor: color.primary500 },
  selectedText: { color: color.white },
  dot: {
    position: 'absolute',
    bottom: 4,
    width: 4,
    height: 4,
    borderRadius: 2,
    backgroundColor: color.white,
  },
});
