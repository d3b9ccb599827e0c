/*
 * Plays sendings through on fake timers: `send` stands for the service's answer, `ask` for what
 * the house says later, `hear` for the page that is told. After the reset `ask` and `send` give
 * undefined, so nobody knows the outcome until a test sets an answer. `restart` loads a second
 * copy of the module, which has just the stored notes to go by and serves as a new start or as
 * another window.
 */
import { asFailed } from '../../api/http/failures';
import { storage } from '../../platform/storage';
import { listNotes } from './sendingNotes';
import { type Found, joinSending, type Sending, sendOnce } from './sendings';
import { findUnderWay } from './underWay';

const ask = jest.fn<Promise<Found<string>>, [unknown]>();
const send = jest.fn<Promise<string | undefined>, []>();
const hear = jest.fn();
let isSenderHere = true;
let key = '';
let tests = 0;

beforeEach(() => {
  for (const mock of [ask, send, hear]) mock.mockReset();
  jest.useFakeTimers();
  isSenderHere = true;
  // Notes and what is under way can outlast a test, so each one takes its own key.
  key = `ann payout${++tests}`;
});
afterEach(() => jest.useRealTimers());

const pass = (milliseconds = 0) => jest.advanceTimersByTimeAsync(milliseconds);

const sending = (what: string, listener = hear): Sending<string, string> => ({
  key,
  what,
  notedAs: 'payout',
  isSenderHere: () => isSenderHere,
  ask,
  // Leaves out the third argument, so the expected calls are pairs.
  hear: (found, isOwn) => listener(found, isOwn),
  async send(goOut) {
    return (await goOut(`before ${what}`)) ? send() : undefined;
  },
});

/** The app is started anew: all that it knows is what the device remembers. */
function restart() {
  let again: typeof import('./sendings') | undefined;
  jest.isolateModules(() => {
    again = require('./sendings');
  });
  return again as typeof import('./sendings');
}

test('what isn’t there within the minute may still come, and fails at its end', async () => {
  ask.mockResolvedValue('absent');
  sendOnce(sending('100'));
  await pass(59_900);
  expect(hear.mock.calls).toEqual([[undefined, true]]);
  // The last pause is cut to end at 60,001 ms, the first moment that counts as over the minute;
  // only then is 'absent' believed.
  await pass(200);
  expect(hear.mock.calls).toEqual([
    [undefined, true],
    ['absent', true],
  ]);
  // One question follows the sending at once, eight more come after growing pauses up to about 49
  // seconds, and one at the minute's end: ten.
  expect(ask.mock.calls.length).toBeLessThan(15);
  expect(findUnderWay(key)).toBeUndefined();
});

test.each([
  ['an answer that was lost', () => send.mockResolvedValue(asFailed({}) as string)],
  ['a sending that fails here', () => send.mockRejectedValue(new Error('Not readable'))],
  ['a question that fails here', () => ask.mockRejectedValueOnce(new Error('Not readable'))],
])('%s tells nothing, and the house is asked', async (_, prepare) => {
  jest.spyOn(console, 'error').mockImplementation();
  prepare();
  sendOnce(sending('100'));
  await pass();
  expect(hear.mock.calls).toEqual([[undefined, true]]);
  ask.mockResolvedValue('done');
  await pass(1000);
  expect(hear).toHaveBeenLastCalledWith('done', true);
  expect(findUnderWay(key)).toBeUndefined();
});

test('after a silent minute it can be sent again, once it is known not to have arrived', async () => {
  sendOnce(sending('100'));
  await pass(100_000);
  expect(findUnderWay(key)?.isSilent).toBe(true);
  const again = jest.fn();
  // The silent one is begun anew with its earlier note, so the house is asked before anything goes
  // out. It still gives nothing, and `send` stays at one call.
  sendOnce(sending('100', again));
  await pass();
  expect(again.mock.calls).toEqual([[undefined, true]]);
  expect(send).toHaveBeenCalledTimes(1);

  ask.mockResolvedValueOnce('absent');
  send.mockResolvedValueOnce('done');
  sendOnce(sending('100', again));
  await pass();
  expect(ask).toHaveBeenLastCalledWith('before 100');
  expect(again).toHaveBeenLastCalledWith('done', true);
  expect(send).toHaveBeenCalledTimes(2);
  await pass(100_000);
  // The first page heard just that nobody knew; its loop ended when another sending took the key.
  expect(hear).toHaveBeenCalledTimes(1);
});

test('another one isn’t sent meanwhile, and the success of the first isn’t its own', async () => {
  const other = jest.fn();
  sendOnce(sending('100'));
  // Joins the running one: `hear` is replaced, and '150' against the '100' that was sent makes
  // `isOwn` false.
  sendOnce(sending('150', other));
  await pass();
  ask.mockResolvedValue('done');
  await pass(1000);
  expect(other.mock.calls).toEqual([
    [undefined, false],
    ['done', false],
  ]);
  expect(hear).not.toHaveBeenCalled();
  expect(send).toHaveBeenCalledTimes(1);
});

test('nobody asks for somebody who has left; when they are back, it goes on', async () => {
  sendOnce(sending('100'));
  await pass();
  isSenderHere = false;
  ask.mockClear();
  await pass(100_000);
  expect(ask).not.toHaveBeenCalled();
  isSenderHere = true;
  ask.mockResolvedValue('done');
  // Pauses are at most 30 seconds, so the next look falls within this time.
  await pass(30_000);
  expect(hear).toHaveBeenLastCalledWith('done', true);
});

test('a restart forgets nothing', async () => {
  sendOnce(sending('100'));
  await pass();
  expect(await listNotes('ann')).toContain(key);
  // The prefix ends with a space after the user, so 'an' doesn't match the notes of 'ann'.
  expect(await listNotes('an')).toEqual([]);

  const { sendOnce: sendAgain, joinSending: joinAgain } = restart();
  const [page, fallback] = [jest.fn(), jest.fn()];
  joinAgain(sending('100', page));
  joinAgain(sending('100', fallback), true);
  await pass();
  // Joining alone leaves `what` at null, which isn't '100'. Sending the same again sets it, so the
  // outcome is told as its own.
  sendAgain(sending('100', page));
  await pass();
  expect(send).toHaveBeenCalledTimes(1);
  ask.mockResolvedValue('done');
  await pass(2000);
  expect(ask).toHaveBeenLastCalledWith('before 100');
  expect(page).toHaveBeenLastCalledWith('done', true);
  expect(fallback).not.toHaveBeenCalled();
  expect(await listNotes('ann')).not.toContain(key);
});

test('while another window sends, nothing goes out here, and the outcome is told', async () => {
  const other = jest.fn();
  const slow = sending('150', other);
  sendOnce(sending('100'));
  restart().sendOnce({
    ...slow,
    async send(goOut) {
      // Both windows read the note before either has written one, so this one gets as far as its
      // `send`. Half a second later `goOut` finds the other's note and gives false.
      await new Promise((resolve) => setTimeout(resolve, 500));
      return slow.send(goOut);
    },
  });
  await pass(500);
  ask.mockResolvedValue('done');
  await pass(2000);
  expect(send).toHaveBeenCalledTimes(1);
  expect(ask).toHaveBeenLastCalledWith('before 100');
  expect(other).toHaveBeenLastCalledWith('done', false);
});

test('nothing is followed where nothing is on its way, or the note of it can’t be read', async () => {
  await joinSending(sending('100'));
  // Cut-off JSON makes the parser throw; that is logged and counts as no note.
  await storage.setItem(`sending ${key}`, '{"at":');
  await joinSending(sending('100'));
  expect(findUnderWay(key)).toBeUndefined();
});
