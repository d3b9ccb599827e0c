/*
 * Checks that a helper holds one subscription at a time and filters what it passes on, and which
 * message types count as changes. A fake broker stores each handler under its joined topics, so a
 * test can send messages itself and see what is still open.
 */
import { type LiveUpdateHandler, subscribe } from '../platform/liveUpdates';
import { MQTTHelper, setMQTTTypeHandler, whenToUpdateBidFromMQTT } from './liveUpdates';

jest.mock('../platform/liveUpdates', () => ({ subscribe: jest.fn() }));

/** A broker that keeps the open subscriptions. */
const open = new Map<string, LiveUpdateHandler>();

beforeEach(() => {
  open.clear();
  jest.mocked(subscribe).mockImplementation((topics, handler) => {
    const name = topics.join();
    open.set(name, handler);
    return { unsubscribe: () => open.delete(name) };
  });
});

const bid = { value: { type: 'BID_UPDATE', lot_id: 'L1', bid: 120 } };

test('messages and failures reach the subscriber, what is no message does not', () => {
  const callback = jest.fn();
  new MQTTHelper().subscribe(['Users/U1/L1', 'Lots/L1'], callback);
  const handler = open.get('Users/U1/L1,Lots/L1');
  handler?.next(bid);
  // The value is a text and not an object with a type, so it is dropped before the callback.
  handler?.next({ value: 'garbage' });
  handler?.error({ error: { errorCode: 8 } });
  expect(callback.mock.calls).toEqual([[bid], [{ error: { errorCode: 8 } }]]);
});

test('a new subscription replaces the open one, and helpers leave each other alone', () => {
  const below = new MQTTHelper();
  const above = new MQTTHelper();
  // A helper that has never subscribed can be closed.
  above.unsubscribe();
  below.subscribe(['Lots/L1'], jest.fn());
  above.subscribe(['Lots/L2'], jest.fn());
  // This closes L2 first, but L1 belongs to the other helper and stays.
  above.subscribe(['Lots/L3'], jest.fn());
  expect([...open.keys()]).toEqual(['Lots/L1', 'Lots/L3']);
  above.unsubscribe();
  above.unsubscribe();
  expect([...open.keys()]).toEqual(['Lots/L1']);
});

// OUTBID names no lot state, so the current one is kept, and without one the result is empty.
// EXTENDED_BIDDING brings its own state, which replaces LIVE.
test.each([
  ['OUTBID', 'LIVE', true, { lotType: 'LIVE', userLotType: 'OUTBID' }],
  ['OUTBID', undefined, true, {}],
  ['EXTENDED_BIDDING', 'LIVE', true, { lotType: 'EXTENDED', userLotType: 'DEFAULT' }],
  ['AUCTION_ENDED', 'LIVE', true, {}],
  ['BID_UPDATE', 'LIVE', true, {}],
  ['WINNER', 'LIVE', true, {}],
  ['END_TIMESTAMP_CHANGED', 'LIVE', false, {}],
  [undefined, 'LIVE', false, {}],
] as const)('%p on a lot that is %p', (type, lotType, isActedOn, states) => {
  expect(whenToUpdateBidFromMQTT(type)).toBe(isActedOn);
  expect(setMQTTTypeHandler(type, lotType)).toEqual(states);
});
