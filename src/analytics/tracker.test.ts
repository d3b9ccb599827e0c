/*
 * Checks which events the tracker passes on, what it adds to them and when it complains. The
 * analytics module is mocked to hand out one shared logEvent, while console.error is silenced and
 * counted.
 */
import { getMessagingAnalytics } from '../platform/analytics';
import { Tracker } from './tracker';

jest.mock('../platform/analytics');

const logEvent = jest.fn();
const consoleError = jest.spyOn(console, 'error').mockImplementation(() => undefined);
const random = jest.spyOn(Math, 'random');

beforeEach(() => {
  // Clears the recorded calls but keeps the implementations, so console.error stays silent from
  // test to test.
  jest.clearAllMocks();
  jest.mocked(getMessagingAnalytics).mockReturnValue({ logEvent });
});

test('nothing is logged, and nothing complained of, until a rate is set', () => {
  new Tracker().track('API Error');
  expect(logEvent).not.toHaveBeenCalled();
  expect(consoleError).not.toHaveBeenCalled();
});

test.each([
  [100, 0.999, 1],
  [50, 0.49, 1],
  [50, 0.51, 0],
  [0, 0.01, 0],
])('at a rate of %p a draw of %p logs %p events', (rate, draw, events) => {
  // The tracker compares the draw times 100 with the rate: 0.49 gives 49, within 50, and is
  // logged; 0.51 gives 51 and is dropped.
  random.mockReturnValueOnce(draw);
  const tracker = new Tracker();
  tracker.init();
  tracker.setSamplingRate(rate);
  tracker.track('API Error');
  expect(logEvent).toHaveBeenCalledTimes(events);
});

test('an event names the last known user and the phone, whatever its properties say', () => {
  const tracker = new Tracker();
  tracker.init();
  tracker.setSamplingRate(100);
  tracker.setUser('ann');
  tracker.setUser('');
  // A bad rate changes nothing.
  tracker.setSamplingRate(-1);
  tracker.setSamplingRate(Number.NaN);
  expect(consoleError).toHaveBeenCalledTimes(2);
  tracker.track('API Error', { status: 500, userId: 'x', OS: 'y' });
  // The tracker writes its own userId and OS after the caller's properties, so 'x' and 'y' are
  // overwritten while status stays.
  expect(logEvent).toHaveBeenCalledWith('API Error', { status: 500, userId: 'ann', OS: 'android' });
});

test('a sampled event before the start is reported as a mistake', () => {
  const tracker = new Tracker();
  // A rate of 100 lets any draw through, so the call gets as far as the check for init.
  tracker.setSamplingRate(100);
  tracker.track('API Error');
  expect(consoleError).toHaveBeenCalledWith('Tracker is not initialized.');
});
