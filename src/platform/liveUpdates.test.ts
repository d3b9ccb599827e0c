/*
 * Checks how followers share topics on a mocked connection, where a map holds what is open and
 * tests send messages by calling the stored callbacks. Faked time lets the delayed arranging run.
 * The followed topics live in module state that outlasts a test, so each test has to unsubscribe
 * its followers before it ends.
 */
import { onConnectionChange, openTopic } from './liveUpdates/connection';

jest.mock('./liveUpdates/connection', () => ({
  openTopic: jest.fn(),
  onConnectionChange: jest.fn(),
  isConnectionOpen: () => true,
}));

import { subscribe } from './liveUpdates';

/**
 * The listener is registered once, while the module is imported, so it is taken from the mock's
 * first call.
 */
const [[tellConnection] = []] = jest.mocked(onConnectionChange).mock.calls;

/** The topics on the connection, and how many there ever were at once. */
const onConnection = new Map<string, (message: unknown) => void>();
let most = 0;

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(openTopic).mockImplementation((topic, next) => {
    expect(onConnection.has(topic)).toBe(false);
    onConnection.set(topic, next);
    most = Math.max(most, onConnection.size);
    return () => onConnection.delete(topic);
  });
});
// Ten seconds outlast the two that an abandoned topic is kept open, so a topic still here has a
// follower left.
afterEach(() => {
  jest.advanceTimersByTime(10_000);
  expect(onConnection.size).toBe(0);
  expect(most).toBeLessThanOrEqual(50);
});

const follow = (topics: string[], isInSight = () => true) => {
  const handler = { next: jest.fn(), error: jest.fn(), listening: jest.fn(), isInSight };
  return { ...handler, ...subscribe(topics, handler) };
};
const wait = (seconds = 0.01) => jest.advanceTimersByTime(seconds * 1000);

test('a topic is on the connection once, however many follow it', () => {
  const cards = [follow(['Lots/1']), follow(['Lots/1']), follow(['Users/u/1', 'Lots/1'])];
  wait();
  expect([...onConnection.keys()].sort()).toEqual(['Lots/1', 'Users/u/1']);
  cards[0]?.unsubscribe();
  onConnection.get('Lots/1')?.('news');
  expect(cards.map(({ next }) => next.mock.calls)).toEqual([
    [],
    [[{ value: 'news' }]],
    [[{ value: 'news' }]],
  ]);
  for (const { unsubscribe } of cards) unsubscribe();
});

test('with more topics than places, those in sight come first and the others follow', () => {
  let firstInSight = 0;
  const lots = Array.from({ length: 60 }, (_, place) =>
    follow([`Lots/${place}`], () => place >= firstInSight && place < firstInSight + 10),
  );
  wait();
  expect(onConnection.size).toBe(50);
  expect(onConnection.has('Lots/55')).toBe(false);
  firstInSight = 50;
  // The one-second check first closes topics out of sight; those now in sight are opened by the
  // next arranging, once places are free.
  wait(1);
  wait();
  expect(onConnection.size).toBe(50);
  expect(onConnection.has('Lots/55')).toBe(true);
  expect(lots[55]?.listening).toHaveBeenCalledTimes(1);
  const waiting = lots.filter((_, place) => !onConnection.has(`Lots/${place}`));
  expect(waiting).toHaveLength(10);
  for (const lot of lots) if (!waiting.includes(lot)) lot.unsubscribe();
  wait(3);
  for (const { listening, unsubscribe } of waiting) {
    expect(listening).toHaveBeenCalled();
    unsubscribe();
  }
});

test('who comes back soon finds the topic open, and hears what was missed', () => {
  follow(['Lots/1']).unsubscribe();
  wait();
  const first = follow(['Lots/1']);
  wait(1);
  first.unsubscribe();
  wait(1);
  const second = follow(['Lots/1']);
  expect(second.listening).not.toHaveBeenCalled();
  second.unsubscribe();
  // Nobody follows at this moment, so the message only marks the topic, and the next follower is
  // told within `subscribe` itself, before any timer runs.
  onConnection.get('Lots/1')?.('news');
  const third = follow(['Lots/1']);
  expect(third.listening).toHaveBeenCalledTimes(1);
  expect(openTopic).toHaveBeenCalledWith('Lots/1', expect.anything());
  third.unsubscribe();
});

test('all followers hear that the connection was lost, and when it is back', () => {
  const page = follow(['Users/u/1', 'Lots/1']);
  wait();
  // Opening the topics has already called `listening`. After the reconnection one call is due for
  // both topics, because followers are gathered in a set.
  page.listening.mockClear();
  tellConnection?.('lost');
  expect(page.error.mock.calls).toEqual([[{ error: { errorCode: 8 } }]]);
  tellConnection?.('open');
  expect(page.listening).toHaveBeenCalledTimes(1);
  page.unsubscribe();
});
