import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DropDown } from '../../../platform/dropDown';
import { OrvText } from '../../orv/OrvText';
import { OrvTouchableOpacity } from '../../orv/OrvTouchableOpacity';
import { color, fixedZIndexes, fontSize, fontWeight, grays } from '../../theme/tokens';
import { addMonths, type CalendarDate, monthName } from './calendarDates';
import { DatePickerArrows } from './DatePickerArrows';
import { MonthGrid } from './MonthGrid';

interface CalendarPopupProps {
  selectedDay: CalendarDate;
  shownMonth: CalendarDate;
  /** A year that has been chosen and not been applied yet. */
  shownYear?: number;
  minDate?: CalendarDate;
  maxDate?: CalendarDate;
  onChangeMonth: (month: CalendarDate) => void;
  onChangeYear: (year: number) => void;
  onPick: (day: CalendarDate) => void;
}

const YEARS = 200;

function listYears() {
  const newest = new Date().getFullYear();
  return Array.from({ length: YEARS }, (_, age) => {
    const year = String(newest - age);
    return { label: year, value: year };
  });
}

/** A month's calendar with arrows to its neighbours and a list of years. */
export function CalendarPopup(props: CalendarPopupProps) {
  const { selectedDay, shownMonth, shownYear, onChangeMonth, onChangeYear, onPick } = props;
  const [years] = useState(listYears);
  return (
    <View style={styles.panel}>
      <View style={styles.header}>
        <OrvTouchableOpacity
          style={styles.arrow}
          onPress={() => onChangeMonth(addMonths(shownMonth, -1))}
          accessibilityLabel="Previous month"
        >
          <DatePickerArrows direction="left" />
        </OrvTouchableOpacity>
        <OrvText style={styles.month} aria-live="polite">
          {monthName(shownMonth)}
        </OrvText>
        <View style={styles.year}>
          <DropDown
            items={years}
            selectedValue={String(shownYear ?? shownMonth.slice(0, 4))}
            onValueChange={(year) => onChangeYear(Number(year))}
            accessibilityLabel="Year"
            textStyle={styles.yearText}
          />
        </View>
        <OrvTouchableOpacity
          style={styles.arrow}
          onPress={() => onChangeMonth(addMonths(shownMonth, 1))}
          accessibilityLabel="Next month"
        >
          <DatePickerArrows direction="right" />
        </OrvTouchableOpacity>
      </View>
      <MonthGrid
        month={shownMonth}
        selectedDay={selectedDay}
        minDate={props.minDate}
        maxDate={props.maxDate}
        onPick={onPick}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    top: '100%',
    marginTop: 4,
    width: '100%',
    minWidth: 280,
    maxWidth: 380,
    padding: 5,
    borderRadius: 4,
    backgroundColor: color.white,
    boxShadow: '0 8px 28px rgba(0, 0, 0, 0.16)',
    elevation: 8,
    zIndex: fixedZIndexes.popout,
  },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  arrow: { padding: 12 },
  month: {
    flexGrow: 1,
    textAlign: 'right',
    fontSize: fontSize.normal,
    fontWeight: fontWeight.bold,
    color: color.primary500,
  },
  year: { flexGrow: 1, flexBasis: 100, maxWidth: 130 },
  yearText: { fontSize: fontSize.normal, color: grays.textGray },
});
