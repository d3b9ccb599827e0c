/*
 * Checks how lot timestamps become countdowns, titles and local dates. The clock is frozen at one
 * moment before each test and released after it, so an end built as an offset from that moment
 * leaves just that much time. The tables go from parsing through the countdown parts to the
 * finished texts, as the functions build on each other. Expected dates are built from the device's
 * clock instead, because they are formatted in its zone.
 */
import {
  formatTimeRemaining,
  getLocalDate,
  getLocalTime,
  getLotTimestamp,
  getSingleLotTimeText,
  getTimeFormatting,
  getTimeRemaining,
  isTimeZeroDuration,
  parseTimestamp,
} from './time';

/**
 * Months count from 0, so this is noon UTC on 5 June 2024.
 */
const NOW = Date.UTC(2024, 5, 5, 12);
const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;

const endsIn = (milliseconds: number) => new Date(NOW + milliseconds).toISOString();

beforeEach(() => jest.useFakeTimers({ now: NOW }));
afterEach(() => jest.useRealTimers());

// A text without a zone is read as UTC. Fraction digits after the third are dropped, and an offset
// is taken off: 17:30 at +0530 is 12:00 UTC.
test.each([
  '2024-06-05T12:00:00',
  '2024-06-05 12:00',
  '2024-06-05T12:00:00.000123',
  '2024-06-05T12:00:00.000Z',
  '2024-06-05T07:00:00-05:00',
  '2024-06-05 12:00:00+00',
  '2024-06-05T07:00:00-05',
  '2024-06-05T17:30:00.000+0530',
])('%s is noon in UTC', (timestamp) => {
  expect(parseTimestamp(timestamp)).toBe(NOW);
});

test.each([undefined, null, '', 'soon', '5 June'])('%p is no time', (timestamp) => {
  expect(parseTimestamp(timestamp)).toBeNaN();
});

// Hours wrap at 24 and minutes at 60: 51 hours 15 minutes give 2 days, 51 % 24 = 3 hours and 3075
// % 60 = 15 minutes.
test.each([
  [59 * SECOND, '0M 59S', false],
  [HOUR, '1H 0M', false],
  [24 * HOUR, '1D 0H 0M', false],
  [51 * HOUR + 15 * MINUTE, '2D 3H 15M', false],
  [-3 * SECOND, '0M 0S', true],
  [-2 * HOUR - 5 * MINUTE, '0M 0S', true],
  [-2 * HOUR, '0M 0S', false],
])('%p ms before the end the countdown reads %s', (left, text, hasRunOut) => {
  expect(formatTimeRemaining(getTimeRemaining(endsIn(left)))).toBe(text);
  expect(isTimeZeroDuration(endsIn(left))).toBe(hasRunOut);
});

test('past the end the parts are negative, without an end they are 0', () => {
  // Days are rounded down, so -0.09 becomes -1; the other parts are cut toward zero, and -125 % 60
  // leaves -5 minutes.
  expect(getTimeRemaining(endsIn(-2 * HOUR - 5 * MINUTE))).toEqual({
    days: -1,
    hrs: -2,
    mins: -5,
    sec: 0,
  });
  expect(getTimeRemaining('')).toEqual({ days: 0, hrs: 0, mins: 0, sec: 0 });
  expect(isTimeZeroDuration('')).toBe(false);
});

const CLOSING = 'Bidding is closed.\nSale will be finalized in the next 30 seconds.';
const EXTENDING = 'Regular bidding has ended.\nExtended bidding will start in the next 10 seconds.';

// Red needs less than an hour left, hence 61 and 59 minutes. A live lot past its end goes on to
// extended bidding only with more than one bid, so 2 bids and 1 bid give different titles.
test.each([
  ['PREVIEW', HOUR, 0, false, { title: 'Starts', timeLeft: '', type: 'DEFAULT' }],
  ['COMPLETED_SOLD', -HOUR, 3, true, { title: 'Sold', timeLeft: '', type: 'DEFAULT' }],
  ['COMPLETED_SOLD', -HOUR, 3, false, { title: 'Ended', timeLeft: '', type: 'DEFAULT' }],
  ['COMPLETED_UNSOLD', -HOUR, 3, false, { title: 'Ended', timeLeft: '', type: 'DEFAULT' }],
  ['LIVE', 61 * MINUTE, 0, false, { title: 'Ends', timeLeft: '1H 1M', type: 'DEFAULT' }],
  ['LIVE', 59 * MINUTE, 0, false, { title: 'Ends', timeLeft: '59M 0S', type: 'RED' }],
  ['LIVE', -SECOND, 2, false, { title: EXTENDING, timeLeft: '0M 0S', type: 'PROCESSING' }],
  ['LIVE', -SECOND, 1, false, { title: CLOSING, timeLeft: '0M 0S', type: 'PROCESSING' }],
  [
    'EXTENDED',
    MINUTE,
    2,
    false,
    { title: 'Ends', timeLeft: '1M 0S', type: 'RED', extendedBidding: 'Extended Bidding' },
  ],
  ['EXTENDED', -SECOND, 2, false, { title: CLOSING, timeLeft: '0M 0S', type: 'PROCESSING' }],
  ['FIXED_PRICE', -SECOND, 0, true, { title: 'Ends', timeLeft: '0M 0S', type: 'DEFAULT' }],
] as const)('a %s lot, %p ms before its end, with %p bids', (lotType, left, bids, fixed, text) => {
  expect(getSingleLotTimeText(lotType, endsIn(left), bids, fixed)).toEqual(text);
});

test('a preview lot counts down to its start', () => {
  expect(getLotTimestamp('PREVIEW', 'end', 'start')).toBe('start');
  expect(getLotTimestamp('LIVE', 'end', 'start')).toBe('end');
  expect(getLotTimestamp('PREVIEW', 'end')).toBe('');
});

test('dates and times are shown as the device has them', () => {
  // Written without a zone from the device's own clock, so that any time zone passes.
  const local = (hour: number, minute: number) => new Date(2024, 5, 5, hour, minute).toISOString();
  expect(getTimeFormatting('LIVE', local(15, 5))).toBe('Wed, 6/05/24, 3:05 PM');
  expect(getTimeFormatting('FIXED_PRICE', local(0, 5))).toBe('6/05/24, 12:05 AM');
  expect(getTimeFormatting('LIVE', undefined)).toBe('');
  expect(getLocalDate(local(15, 5))).toBe('06/05/24');
  // Only a whole hour is shortened, so 3:05 keeps its form even on request.
  expect(getLocalTime(local(15, 5), true)).toBe('3:05 pm');
  expect(getLocalTime(local(15, 0))).toBe('3:00 pm');
  expect(getLocalTime(local(15, 0), true)).toBe('3 p.m.');
});
