import dayjs from 'dayjs';
import { appI18n, translationKeys } from '../i18n/i18n';
import { getServiceTime } from '../platform/clock';
import type { LotType } from './lotStates';

/** Whole numbers; past the end they are negative. */
export interface TimeRemaining {
  days: number;
  hrs: number;
  mins: number;
  sec: number;
}

export interface SingleLotTimeText {
  title: string;
  /** The countdown, or an empty text. */
  timeLeft: string;
  /** "RED" in the last hour, "PROCESSING" between the end and the server's decision. */
  type: 'DEFAULT' | 'RED' | 'PROCESSING';
  /** Only while extended bidding runs. */
  extendedBidding?: string;
}

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

const TIMESTAMP =
  /^(\d{4}-\d\d-\d\d)(?:[T ](\d\d:\d\d(?::\d\d(?:\.\d{1,3})?)?)\d*\s*(Z|[+-]\d\d(?::?\d\d)?)?)?$/i;

/**
 * The moment of a service's timestamp, in milliseconds since 1970, or NaN. Without a zone it is
 * UTC, which the platform's own reading takes for local time.
 */
export function parseTimestamp(timestamp?: string | null): number {
  const [, date, time = '00:00', zone = 'Z'] = TIMESTAMP.exec(timestamp ?? '') ?? [];
  const [, hours, minutes = '00'] = /^([+-]\d\d):?(\d\d)?$/.exec(zone) ?? [];
  return date ? Date.parse(`${date}T${time}${hours ? `${hours}:${minutes}` : 'Z'}`) : Number.NaN;
}

export function getTimeRemaining(endTimestamp?: string): TimeRemaining {
  const left = parseTimestamp(endTimestamp) - getServiceTime();
  // An unreadable end and minus zero both count as 0.
  const part = (unit: number, size: number) => Math.trunc(left / unit) % size || 0;
  return {
    days: Math.floor(left / DAY) || 0,
    hrs: part(HOUR, 24),
    mins: part(MINUTE, 60),
    sec: part(SECOND, 60),
  };
}

/** The countdown: "2D 3H 15M", "5H 0M" or "4M 9S". It stops at "0M 0S". */
export function formatTimeRemaining(remaining: TimeRemaining): string {
  const days = Math.max(remaining.days, 0);
  const hrs = Math.max(remaining.hrs, 0);
  const mins = Math.max(remaining.mins, 0);
  const sec = Math.max(remaining.sec, 0);
  if (days > 0) return `${days}D ${hrs}H ${mins}M`;
  return hrs > 0 ? `${hrs}H ${mins}M` : `${mins}M ${sec}S`;
}

/** Whether a lot's time has run out. */
export function isTimeZeroDuration(endTimestamp?: string): boolean {
  const { mins, sec } = getTimeRemaining(endTimestamp);
  return mins < 0 || sec < 0;
}

/** The title and the countdown of a lot. */
export function getSingleLotTimeText(
  lotType: LotType | undefined,
  endTimestamp: string | undefined,
  numberOfBids: number,
  isFixedPrice: boolean,
): SingleLotTimeText {
  const { starts, ends, ended, sold, bid } = translationKeys.singleLot;
  const { lotEnterClosingState, lotEnterExtendedBidding } = bid.bidKeys.messages.bidMessage;

  if (lotType === 'PREVIEW') return withoutCountdown(starts);
  if (lotType === 'COMPLETED_SOLD') return withoutCountdown(isFixedPrice ? sold : ended);
  if (lotType === 'COMPLETED_UNSOLD') return withoutCountdown(ended);

  const timeLeft = formatTimeRemaining(getTimeRemaining(endTimestamp));
  const isExtended = lotType === 'EXTENDED';
  if ((isExtended || lotType === 'LIVE') && isTimeZeroDuration(endTimestamp)) {
    const goesOn = !isExtended && numberOfBids > 1;
    const title = appI18n.string(goesOn ? lotEnterExtendedBidding : lotEnterClosingState);
    return { title, timeLeft, type: 'PROCESSING' };
  }
  const left = parseTimestamp(endTimestamp) - getServiceTime();
  return {
    title: appI18n.string(ends),
    timeLeft,
    type: left > 0 && left < HOUR ? 'RED' : 'DEFAULT',
    ...(isExtended && { extendedBidding: appI18n.string(bid.bidKeys.extendedBidding) }),
  };
}

function withoutCountdown(titleKey: string): SingleLotTimeText {
  return { title: appI18n.string(titleKey), timeLeft: '', type: 'DEFAULT' };
}

/** What a lot's timer counts to: the start of a preview lot, the end of all others. */
export function getLotTimestamp(
  lotType: LotType | undefined,
  endTimestamp?: string,
  startTimestamp?: string,
): string {
  return (lotType === 'PREVIEW' ? startTimestamp : endTimestamp) ?? '';
}

/** "Wed, 6/05/24, 3:05 PM", without the weekday for marketplace items. */
export function getTimeFormatting(lotType: LotType | undefined, timestamp?: string): string {
  const weekday = lotType === 'FIXED_PRICE' ? '' : 'ddd, ';
  return formatLocal(timestamp, `${weekday}M/DD/YY, h:mm A`);
}

/** "06/05/24" */
export function getLocalDate(timestamp?: string): string {
  return formatLocal(timestamp, 'MM/DD/YY');
}

/** "June 5, 3:05 PM" */
export function getLocalDayAndTime(timestamp?: string): string {
  return formatLocal(timestamp, 'MMMM D, h:mm A');
}

/** "3:05 pm"; on request a whole hour is shortened to "3 p.m.". */
export function getLocalTime(timestamp?: string, isCompact = false): string {
  const time = formatLocal(timestamp, 'h:mm a');
  return isCompact ? time.replace(/:00 ([ap])m$/, ' $1.m.') : time;
}

function formatLocal(timestamp: string | undefined, format: string): string {
  const moment = parseTimestamp(timestamp);
  return Number.isNaN(moment) ? '' : dayjs(moment).format(format);
}

/** The short name of the device's time zone, such as "EST". */
export function getLocalTimeZone(): string {
  const time = new Date().toLocaleTimeString('en-US', { timeZoneName: 'short' });
  return time.slice(time.lastIndexOf(' ') + 1);
}
