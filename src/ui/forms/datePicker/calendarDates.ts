import dayjs from 'dayjs';
import { OrvTextFormat } from '../../../config/account/formats';
import { validateDOB } from '../../../utils/validation';

/** A day as "1990-07-04"; such texts sort by date. */
export type CalendarDate = string;

const FORM = 'YYYY-MM-DD';

const toForm = (date: dayjs.Dayjs): CalendarDate => date.format(FORM);

export const today = () => toForm(dayjs());

/** The last day that can be picked unless the caller names one. */
export const todayInUTC = (): CalendarDate => new Date().toISOString().slice(0, FORM.length);

/** The day of a field's text ("07/04/1990"), if it is a real date. */
export function fromFieldText(text: string): CalendarDate | undefined {
  return validateDOB(text) ? toForm(dayjs(text, OrvTextFormat.DOB, true)) : undefined;
}

export const addMonths = (date: CalendarDate, months: number) =>
  toForm(dayjs(date).add(months, 'month'));

export const withYear = (date: CalendarDate, year: number) => toForm(dayjs(date).year(year));

export const monthName = (date: CalendarDate) => dayjs(date).format('MMMM');

export const fullName = (date: CalendarDate) => dayjs(date).format('dddd, MMMM D, YYYY');

/** The weeks of a month, from Sunday, with gaps for the days of its neighbours. */
export function weeksOf(date: CalendarDate): (CalendarDate | null)[][] {
  const first = dayjs(date).startOf('month');
  const weeks: (CalendarDate | null)[][] = [];
  for (let day = 1 - first.day(); day <= first.daysInMonth(); day += 7) {
    weeks.push(
      Array.from({ length: 7 }, (_, offset) => {
        const dayOfMonth = day + offset;
        const isInMonth = dayOfMonth >= 1 && dayOfMonth <= first.daysInMonth();
        return isInMonth ? toForm(first.date(dayOfMonth)) : null;
      }),
    );
  }
  return weeks;
}
