import { isUnanswered, logFailure } from '../../api/http/failures';
import { type NotedKind, readNote, removeNote, replaceNote, type Sent } from './sendingNotes';
import { findUnderWay, setUnderWay, type UnderWay } from './underWay';

/** For so long a service may still be at what it has called timed out. */
const STILL_AT_IT_MS = 60_000;

/** Whether a moment is so long ago. If the clock was set back since, nobody waits for it. */
export const isMinuteOver = (at: number) => Math.abs(Date.now() - at) > STILL_AT_IT_MS;

/**
 * What became of something that was sent: "absent" when it hasn't arrived, and can't any more;
 * nothing while nobody knows.
 */
export type Found<Result> = Result | 'absent' | undefined;

/** Hears what becomes of something that is on its way, whoever has sent it. */
export interface Follower<Result, Before = unknown> {
  /** User, kind and id, from `useSendingKey`: one of a key is on its way at a time. */
  key: string;
  /** From `follow` of `useOutcome`: nobody else asks in the sender's name. */
  isSenderHere: () => boolean;
  /** For money that leaves, the kind that its key names: the device remembers it. */
  notedAs?: NotedKind;
  /** Asks the house, by plain calls, as the page may be gone. Gives nothing without an answer. */
  ask(before: Before): Promise<Found<Result>>;
  /**
   * Hears first, if so, that nobody knows yet, and then the outcome. `isOwn` tells whether it is that
   * of what was sent here, and not of something else that was on its way already; `what` names it.
   */
  hear(found: Found<Result>, isOwn: boolean, what?: string): void;
}

export interface Sending<Result, Before = unknown> extends Follower<Result, Before> {
  /** Tells it from another one under the key: the amount of an offer, say. */
  what?: string;
  /**
   * Calls `goOut` right before it goes out, with what was there before, for `ask` to compare with. If
   * that gives false, another window was faster: nothing more is sent, and that one is followed.
   * Gives nothing then. Where the answer was lost, it gives nothing or what `submit` has given; a
   * refusal is an answer.
   */
  send(goOut: (before: Before) => Promise<boolean>): Promise<Result | undefined>;
}

type Begun = Follower<unknown> & Partial<Pick<Sending<unknown>, 'what' | 'send'>>;

/** What was lost on its way, or has failed here, is no answer. */
async function answerOf(work: () => Promise<Found<unknown>>): Promise<Found<unknown>> {
  try {
    const answer = await work();
    return isUnanswered(answer) ? undefined : answer;
  } catch (error) {
    logFailure('What became of something sent', error);
    return undefined;
  }
}

/** Within the minute, what isn't there may still come. */
async function look(sending: UnderWay): Promise<Found<unknown>> {
  const { sent } = sending;
  const isLast = isMinuteOver(sent.at);
  const found = sending.isSenderHere() ? await answerOf(() => sending.ask(sent.before)) : undefined;
  sending.isSilent = isLast && found === undefined;
  return found === 'absent' && !isLast ? undefined : found;
}

const LONGEST_PAUSE_MS = 30_000;

/** Pauses grow, but the minute's end is always asked at. */
function wait(pause: number, { at }: Sent): Promise<void> {
  const left = at + STILL_AT_IT_MS - Date.now();
  const milliseconds = Math.min(pause, LONGEST_PAUSE_MS, left >= 0 ? left + 1 : pause);
  return new Promise((resolve) => setTimeout(resolve, milliseconds));
}

function tell(sending: UnderWay, found: Found<unknown>): void {
  const { what } = sending.sent;
  sending.hear(found, sending.what === what, what);
}

/**
 * Sends it, unless an earlier one has arrived or still may. Gives what became of the one that counts.
 */
async function sendAfter(
  earlier: Sent | undefined,
  { key, notedAs, what, send }: Begun,
  sending: UnderWay,
): Promise<Found<unknown>> {
  if (earlier) {
    sending.sent = earlier;
    const found = await look(sending);
    if (found !== 'absent') return found;
  }
  if (!send) return 'absent';
  // Should it be refused, that is told of this one.
  sending.sent = { ...sending.sent, what };
  const goOut = async (before: unknown) => {
    const next = { at: Date.now(), what, before };
    sending.sent = notedAs ? await replaceNote(key, earlier, next) : next;
    return sending.sent === next;
  };
  const answer = await answerOf(() => send(goOut));
  return answer ?? look(sending);
}

/** Asks until it is found, or something else counts under its key. */
async function waitFor(key: string, sending: UnderWay): Promise<Found<unknown>> {
  let found: Found<unknown>;
  for (let pause = 1000; found === undefined && findUnderWay(key) === sending; pause *= 1.5) {
    if (!sending.isUnknown) tell(sending, undefined);
    sending.isUnknown = true;
    setUnderWay(key, sending);
    await wait(pause, sending.sent);
    if (findUnderWay(key) === sending) found = await look(sending);
  }
  return found;
}

/** Sends something, or follows what was sent `earlier`, and tells what became of it. */
async function begin(begun: Begun, earlier?: Sent): Promise<void> {
  const { key, notedAs, what, send } = begun;
  const sending: UnderWay = {
    ...begun,
    what: send ? what : null,
    sent: { at: Date.now(), what },
  };
  setUnderWay(key, sending);
  const noted = earlier ?? (notedAs ? await readNote(key) : undefined);
  const found = (await sendAfter(noted, begun, sending)) ?? (await waitFor(key, sending));
  // It was sent again, or something else has settled it.
  if (findUnderWay(key) !== sending) return;
  if (notedAs) await removeNote(key, sending.sent);
  setUnderWay(key);
  tell(sending, found);
}

function join(sending: UnderWay, { hear }: Follower<unknown>, what?: string | null): void {
  Object.assign(sending, { hear, what });
  if (sending.isUnknown) tell(sending, undefined);
}

/**
 * Sends something once: while one is on its way under the key, another one isn't sent, and `hear` is
 * told of the first.
 */
export function sendOnce<Result, Before>(sending: Sending<Result, Before>): void {
  const running = findUnderWay(sending.key);
  if (running && !running.isSilent) join(running, sending, sending.what);
  else begin(sending, running?.sent);
}

/** Follows what is on its way under the key, in place of the page that did so before. */
export async function joinSending<Result, Before>(
  follower: Follower<Result, Before>,
  /** Only where no page does. */
  isFallback = false,
): Promise<void> {
  const isKnown = findUnderWay(follower.key) !== undefined;
  const sent = !isKnown && follower.notedAs ? await readNote(follower.key) : undefined;
  const running = findUnderWay(follower.key);
  if (!running && sent) begin(follower, sent);
  if (running && !isFallback) join(running, follower, null);
}
