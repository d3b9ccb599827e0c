/*
 * Drives the date field through a small stateful form and checks what it reports and what its
 * calendar shows. The clock stands at a fixed moment until a test advances it, which settles
 * today's date, the list of years and the delay on a chosen year. Both callbacks write into one
 * shared list, so their order is checked along with their contents.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { DatePicker, type DatePickerProps } from './DatePicker';

// Noon keeps the local and the UTC date equal in time zones less than twelve hours from UTC. The
// last day that can be picked is taken in UTC, so the two must agree here.
beforeEach(() => jest.useFakeTimers({ now: new Date('2026-03-10T12:00:00') }));
afterEach(() => jest.useRealTimers());

const reports: string[][] = [];
beforeEach(() => {
  reports.length = 0;
});

function Form({ start = '', ...props }: Partial<DatePickerProps> & { start?: string }) {
  const [value, setValue] = useState(start);
  return (
    <DatePicker
      name="from"
      testID="date"
      value={value}
      setFieldValue={(name, day) => reports.push([name, day])}
      onChangeText={(text) => {
        // An entry of one text comes from `onChangeText`, one of two from `setFieldValue`. The
        // text also becomes the value, which the next press on the icon reads.
        reports.push([text]);
        setValue(text);
      }}
      {...props}
    />
  );
}

const toggle = () => fireEvent.press(screen.getByLabelText('Calendar'));
/**
 * The list starts at 2026 while no later month is shown, so a row's position is its distance from
 * that year: 1990 is at 36.
 */
const pickYear = (year: number) =>
  fireEvent(screen.getByLabelText('Year'), 'select', { nativeEvent: { position: 2026 - year } });

test('a picked day is reported to the form, then as text, and the calendar stays', () => {
  render(<Form start="02/03/2020" />);
  toggle();
  fireEvent.press(screen.getByLabelText('Friday, February 14, 2020'));
  expect(reports).toEqual([['from', '2020-02-14'], ['02/14/2020']]);
  expect(screen.getByLabelText('Friday, February 14, 2020')).toBeSelected();
});

test('the calendar closes with the pick where the day opens another page', () => {
  render(<Form start="02/03/2020" closesOnPick />);
  toggle();
  fireEvent.press(screen.getByLabelText('Friday, February 14, 2020'));
  expect(reports).toHaveLength(2);
  expect(screen.queryByLabelText('Year')).toBeNull();
});

test('without a name nothing is reported', () => {
  render(<Form name={undefined} />);
  toggle();
  fireEvent.press(screen.getByLabelText('Monday, March 9, 2026'));
  expect(reports).toEqual([]);
});

test('only real dates move the calendar', () => {
  render(<Form start="02/03/2020" />);
  // Typing closes an open calendar, so the toggle after each text opens it again, on the day it
  // held before.
  for (const text of ['02/30/2020', '2/3/2021', '02-03-2021']) {
    fireEvent.changeText(screen.getByTestId('date'), text);
    toggle();
    expect(screen.getByLabelText('Monday, February 3, 2020')).toBeSelected();
  }
  fireEvent.changeText(screen.getByTestId('date'), '07/04/1990');
  expect(screen.queryByLabelText('Year')).toBeNull();
  toggle();
  expect(screen.getByLabelText('Wednesday, July 4, 1990')).toBeSelected();
});

test('days outside the bounds cannot be picked', () => {
  render(<Form minDate="2026-03-05" />);
  toggle();
  // March 4 is before the given first day, and March 11 is after today, the last day where none is
  // given.
  for (const day of ['Wednesday, March 4, 2026', 'Wednesday, March 11, 2026']) {
    fireEvent.press(screen.getByLabelText(day));
  }
  expect(reports).toEqual([]);
  fireEvent.press(screen.getByLabelText('Thursday, March 5, 2026'));
  expect(reports).toHaveLength(2);
});

test('of a burst of years only the last one shows, in the month reached by the arrows', () => {
  render(<Form start="02/03/2020" />);
  toggle();
  fireEvent.press(screen.getByLabelText('Next month'));
  pickYear(1990);
  // The first choice has waited 400 of its 500 ms when the second replaces it and starts the wait
  // anew. After 400 more the year is still 2020; the last 100 complete the second wait.
  act(() => jest.advanceTimersByTime(400));
  pickYear(1991);
  act(() => jest.advanceTimersByTime(400));
  expect(screen.getByLabelText('Sunday, March 1, 2020')).toBeOnTheScreen();
  act(() => jest.advanceTimersByTime(100));
  expect(screen.getByLabelText('Friday, March 1, 1991')).toBeOnTheScreen();
});

test('a field that cannot be typed into is cleared by a press, and opens on today at the next', () => {
  render(<Form start="02/03/2020" disable />);
  fireEvent.press(screen.getByLabelText('Clear date'));
  expect(reports).toEqual([['']]);
  toggle();
  expect(screen.getByLabelText('Tuesday, March 10, 2026')).toBeSelected();
});
