import dayjs from 'dayjs';
import { type ComponentProps, useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, type TextInput, View, type ViewStyle } from 'react-native';
import { OrvTextFormat } from '../../../config/account/formats';
import { formatDOB, validateDOB } from '../../../utils/validation';
import { OrvIcomoonIcon } from '../../icons/OrvIcomoonIcon';
import { OrvTouchableOpacity } from '../../orv/OrvTouchableOpacity';
import { color, fontSize, grays } from '../../theme/tokens';
import { FieldFrame } from '../FieldFrame';
import { FieldInput } from '../FieldInput';
import { CalendarPopup } from './CalendarPopup';
import { type CalendarDate, fromFieldText, today, withYear } from './calendarDates';

export interface DatePickerProps extends ComponentProps<typeof TextInput> {
  /** A date as "07/04/1990", or what has been typed of it. */
  value?: string;
  /** Nothing is reported without a name. */
  name?: string;
  onChangeText?: (text: string) => void;
  /** Told of a picked day as "1990-07-04", before `onChangeText`. */
  setFieldValue?: (name: string, date: string) => void;
  label?: string;
  errorMessage?: string;
  /** The first and the last day that can be picked; the last is today unless given. */
  minDate?: CalendarDate;
  maxDate?: CalendarDate;
  /** Dates come from the calendar only, and a press on a filled field clears it. */
  disable?: boolean;
  /** Picking a day also closes the calendar, which would lie over the page that the day opens. */
  closesOnPick?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Lets a burst of choices in the list of years settle. */
const YEAR_DELAY = 500;

/** A date to be typed or picked from a month's calendar. */
export function DatePicker(props: DatePickerProps) {
  const { value = '', name, onChangeText, setFieldValue, label, errorMessage } = props;
  const { minDate, maxDate, disable = false, closesOnPick, ...others } = props;
  const { containerStyle, style, ...inputProps } = others;
  const row = useRef<View>(null);
  const [isOpen, setIsOpen] = useState(false);
  const [selectedDay, setSelectedDay] = useState(() => fromFieldText(value) ?? today());
  const [shownMonth, setShownMonth] = useState(selectedDay);
  const [awaitedYear, setAwaitedYear] = useState<number>();

  useEffect(() => {
    if (awaitedYear === undefined) return;
    const timer = setTimeout(() => {
      setShownMonth((month) => withYear(month, awaitedYear));
      setAwaitedYear(undefined);
    }, YEAR_DELAY);
    return () => clearTimeout(timer);
  }, [awaitedYear]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new message is the event itself.
  useEffect(() => setIsOpen(false), [errorMessage]);

  const report = (text: string) => {
    if (name) onChangeText?.(text);
  };
  const show = (day: CalendarDate) => {
    setSelectedDay(day);
    setShownMonth(day);
  };

  const toggle = () => {
    const day = value ? fromFieldText(value) : isOpen ? undefined : today();
    if (day) show(day);
    setIsOpen(!isOpen);
  };
  const type = (text: string) => {
    setIsOpen(false);
    if (validateDOB(text)) show(fromFieldText(text) ?? today());
    report(formatDOB(text));
  };
  const clear = () => {
    setIsOpen(false);
    report('');
  };
  const pick = (day: CalendarDate) => {
    if (closesOnPick) setIsOpen(false);
    setSelectedDay(day);
    if (name) setFieldValue?.(name, day);
    report(dayjs(day).format(OrvTextFormat.DOB));
  };

  const isClearable = disable && value !== '';
  const press = isClearable ? clear : toggle;
  const field = (
    <FieldInput
      {...inputProps}
      onChangeText={type}
      editable={!disable}
      tabIndex={disable ? -1 : 0}
      hasError={Boolean(errorMessage)}
      style={[styles.input, style]}
    />
  );

  return (
    <FieldFrame
      label={label}
      errorMessage={errorMessage}
      nativeID={name && `date-picker-${name}`}
      containerStyle={containerStyle}
    >
      <View ref={row} collapsable={false}>
        {disable ? (
          <OrvTouchableOpacity
            onPress={press}
            accessibilityLabel={[label || inputProps.placeholder, value].filter(Boolean).join(', ')}
          >
            <View pointerEvents="none" aria-hidden>
              {field}
            </View>
          </OrvTouchableOpacity>
        ) : (
          field
        )}
        <OrvTouchableOpacity
          style={styles.icon}
          onPress={press}
          accessibilityLabel={isClearable ? 'Clear date' : 'Calendar'}
          ariaState={isClearable ? undefined : { 'aria-expanded': isOpen }}
        >
          <OrvIcomoonIcon
            name={isClearable ? 'close' : 'calendar'}
            size={fontSize.xNormal}
            color={grays.navTextGray}
          />
        </OrvTouchableOpacity>
        {isOpen ? (
          <CalendarPopup
            field={row}
            onClose={() => setIsOpen(false)}
            selectedDay={selectedDay}
            shownMonth={shownMonth}
            shownYear={awaitedYear}
            minDate={minDate}
            maxDate={maxDate}
            onChangeMonth={setShownMonth}
            onChangeYear={setAwaitedYear}
            onPick={pick}
          />
        ) : null}
      </View>
    </FieldFrame>
  );
}

const styles = StyleSheet.create({
  // White also where it can't be typed into, since it still takes presses.
  input: { paddingVertical: 6, paddingRight: 40, backgroundColor: color.white },
  icon: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: 0,
    justifyContent: 'center',
    paddingHorizontal: 15,
  },
});
