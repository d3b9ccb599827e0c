import dayjs from 'dayjs';
import { parseTimestamp } from './time';

/** "Sat. 6/22/24, 08:00 PM" in the device's time zone, or "08:00 PM" alone. */
export function humanReadableTime(timestamp?: string, isLong = true): string {
  const moment = parseTimestamp(timestamp);
  if (Number.isNaN(moment)) return '';
  return dayjs(moment).format(isLong ? 'ddd[.] M/DD/YY, hh:mm A' : 'hh:mm A');
}
