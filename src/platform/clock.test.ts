import { getServiceTime, noteServiceTime } from './clock';

const NOW = Date.UTC(2024, 5, 5, 12);
const SECOND = 1000;
const MINUTE = 60 * SECOND;

beforeAll(() => jest.useFakeTimers({ now: NOW }));
afterAll(() => jest.useRealTimers());

/** A service's answer that took as long as given, by a clock that is ahead of the device's. */
function answer(ahead: number, took = SECOND): void {
  const date = new Date(NOW + ahead).toUTCString();
  noteServiceTime(date, { sentAt: NOW - took, answeredAt: NOW });
}

const isAheadBy = () => Math.round((getServiceTime() - NOW) / SECOND);

test('the clock follows the services, and leaves small differences and impossible ones alone', () => {
  answer(-2 * SECOND);
  expect(isAheadBy()).toBe(0);
  answer(-5 * MINUTE);
  expect(isAheadBy()).toBe(-299);

  // A slow answer says less than a quick one before it.
  answer(-5 * MINUTE, 10 * MINUTE);
  answer(-2 * 24 * 60 * MINUTE);
  noteServiceTime(undefined, { sentAt: NOW, answeredAt: NOW });
  noteServiceTime('soon', { sentAt: NOW, answeredAt: NOW });
  expect(isAheadBy()).toBe(-299);

  // Somebody sets the device right.
  answer(0);
  expect(isAheadBy()).toBe(0);
});
