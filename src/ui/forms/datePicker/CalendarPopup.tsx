/*
 * Shows the open calendar of a date field in a modal window and places it by measurement. The
 * field is measured after mounting and the panel reports its own size on layout; until both are
 * known the panel is drawn transparent, then it moves to the computed spot. No date is kept here:
 * the selected day, the shown month and an awaited year come in as props, and choices go out
 * through callbacks, so the caller decides what the next render shows.
 */
import { type RefObject, useEffect, useState } from 'react';
import { type LayoutRectangle, Modal, StyleSheet, useWindowDimensions, View } from 'react-native';
import { DropDown } from '../../../platform/dropDown';
import { OutsidePress } from '../../orv/info/OutsidePress';
import { OrvText } from '../../orv/OrvText';
import { OrvTouchableOpacity } from '../../orv/OrvTouchableOpacity';
import { color, fontSize, fontWeight, grays } from '../../theme/tokens';
import { addMonths, type CalendarDate, monthName, today } from './calendarDates';
import { DatePickerArrows } from './DatePickerArrows';
import { MonthGrid } from './MonthGrid';

interface CalendarPopupProps {
  /** What the calendar opens beneath. */
  field: RefObject<View | null>;
  /**
   * Called for a press outside the panel and for the system's own request to close, such as
   * Android's back button.
   */
  onClose: () => void;
  selectedDay: CalendarDate;
  shownMonth: CalendarDate;
  /** A year that has been chosen and not been applied yet. */
  shownYear?: number;
  minDate?: CalendarDate;
  maxDate?: CalendarDate;
  /**
   * Gets a whole day in the neighbouring month. Where that month is too short the day is cut to
   * its end, so going back from March 31 gives the last day of February.
   */
  onChangeMonth: (month: CalendarDate) => void;
  onChangeYear: (year: number) => void;
  onPick: (day: CalendarDate) => void;
}

const YEARS = 200;

/** Back from this year, or from the later one that can be picked or that the arrows have reached. */
function listYears(...days: CalendarDate[]) {
  // With today in 2026, a shown month in 2020 and no later bound, the list runs from 2026 down to
  // 1827. Once the arrows reach January 2027 it starts at 2027, so that the drop-down has a row
  // for the shown year.
  const newest = Math.max(...[today(), ...days].map((day) => Number(day.slice(0, 4))));
  return Array.from({ length: YEARS }, (_, age) => {
    const year = String(newest - age);
    return { label: year, value: year };
  });
}

const MARGIN = 8;
const GAP = 4;

type Size = Pick<LayoutRectangle, 'width' | 'height'>;

/** Beneath the field, or above it where there is more room, and always within the window. */
function placeCalendar(field: LayoutRectangle, calendar: Size, window: Size) {
  // The greatest top at which the panel still ends MARGIN short of the window's bottom. With a
  // window 800 high and a calendar of 320 it is 472. A field at y 100 and 40 high puts the panel
  // at 144; one at y 600 would need 644, so the panel goes above it, to 276.
  const lowest = window.height - calendar.height - MARGIN;
  const beneath = field.y + field.height + GAP;
  const above = field.y - calendar.height - GAP;
  // With room on neither side the panel takes the lowest spot that fits and may cover the field.
  // In a window too short for it, the top stays at MARGIN.
  const inView = above >= MARGIN ? above : Math.max(MARGIN, lowest);
  return {
    left: Math.max(MARGIN, Math.min(field.x, window.width - calendar.width - MARGIN)),
    top: beneath <= lowest ? beneath : inView,
  };
}

/**
 * A month's calendar with arrows to its neighbours and a list of years. A press elsewhere closes it.
 * It has a window of its own: outside its parent the phone lets nothing be touched.
 */
export function CalendarPopup({ field, onClose, ...props }: CalendarPopupProps) {
  const window = useWindowDimensions();
  const [anchor, setAnchor] = useState<LayoutRectangle>();
  const [size, setSize] = useState<LayoutRectangle>();
  useEffect(() => {
    field.current?.measureInWindow((x, y, width, height) => setAnchor({ x, y, width, height }));
  }, [field]);

  // Layout is reported again when the panel's height changes, as between months of five and six
  // weeks, and the place is then worked out anew.
  const place = anchor && size && placeCalendar(anchor, size, window);
  return (
    <Modal transparent animationType="none" onRequestClose={onClose}>
      <OutsidePress onPress={onClose} />
      <View
        onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
        style={[styles.panel, { width: anchor?.width }, place ?? styles.unplaced]}
      >
        <MonthPage {...props} />
      </View>
    </Modal>
  );
}

/**
 * The heading and the grid follow `shownMonth`, but the drop-down prefers `shownYear`, so a chosen
 * year is visible there before the month has moved to it.
 */
function MonthPage(props: Omit<CalendarPopupProps, 'field' | 'onClose'>) {
  const { selectedDay, shownMonth, shownYear, onChangeMonth, onChangeYear, onPick } = props;
  const { minDate, maxDate } = props;
  const years = listYears(shownMonth, maxDate ?? '');
  return (
    <>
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
        minDate={minDate}
        maxDate={maxDate}
        onPick={onPick}
      />
    </>
  );
}

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    minWidth: 280,
    maxWidth: 380,
    padding: 5,
    borderRadius: 4,
    backgroundColor: color.white,
    boxShadow: '0 8px 28px rgba(0, 0, 0, 0.16)',
    elevation: 8,
  },
  unplaced: { opacity: 0 },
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
