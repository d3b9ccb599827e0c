import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import { OrvTextFormat } from '../config/account/formats';

dayjs.extend(customParseFormat);

/** Whether a text is a real date of birth, written exactly as "07/04/1990". */
export function validateDOB(text: string): boolean {
  return dayjs(text, OrvTextFormat.DOB, true).isValid();
}

/** Writes a date of birth in its mask; what is no date (yet) stays as typed. */
export function formatDOB(text: string): string {
  const date = dayjs(text, OrvTextFormat.DOB, true);
  return date.isValid() ? date.format(OrvTextFormat.DOB) : text;
}

export function onlyAllowNumberInput(text: string): string {
  return text.replace(/[^\d.]/g, '');
}

/** Whether a value is a text with nothing but white space in it. */
export function checkForEmptyString(value: unknown): boolean {
  return typeof value === 'string' && value.trim() === '';
}

export function trimFormValues<T extends Record<string, string>>(values: T): T {
  const trimmed = Object.entries(values).map(([name, value]) => [name, value.trim()]);
  return Object.fromEntries(trimmed) as T;
}

export function isValidAmericaZip(text: string): boolean {
  return /^\d{5}(-\d{4})?$/.test(text);
}

/** Whether a text is JSON that says something: 0, false, null and "" don't. */
export function isJSON(text: string): boolean {
  try {
    return Boolean(JSON.parse(text));
  } catch {
    return false;
  }
}

/** A key event of a text field: the phone wraps the key, the browser doesn't. */
export interface FieldKeyEvent {
  key?: string;
  nativeEvent?: { key?: string };
}

/** Submits a form when Enter is pressed in one of its fields. */
export function handleFormKeyDown(event: FieldKeyEvent, submit: () => void): void {
  if ((event.key ?? event.nativeEvent?.key) === 'Enter') submit();
}
