import { logFailure } from '../../api/http/failures';
import { storage } from '../../platform/storage';
import { isObject } from '../../utils/objects';

/** What the device remembers until its outcome is known: money that leaves. */
export type NotedKind = 'payment' | 'payout';

/** What has gone out, with what it takes to find out what became of it. */
export interface Sent<Before = unknown> {
  /** By the device's clock. */
  at: number;
  /** Tells it from another one under its key. */
  what?: string;
  before?: Before;
}

const PREFIX = 'sending ';

function toNote(text: string | null): Sent | undefined {
  const note: unknown = JSON.parse(text ?? 'null');
  return isObject(note) && typeof note.at === 'number' ? (note as unknown as Sent) : undefined;
}

/** A device that can't keep or read a note doesn't keep anybody from paying. */
async function attempt<Value>(work: () => Promise<Value>): Promise<Value | undefined> {
  try {
    return await work();
  } catch (error) {
    logFailure('A note of what was sent', error);
    return undefined;
  }
}

export const readNote = (key: string) =>
  attempt(async () => toNote(await storage.getItem(PREFIX + key)));

export const writeNote = (key: string, sent: Sent) =>
  attempt(() => storage.setItem(PREFIX + key, JSON.stringify(sent)));

/**
 * Notes what goes out after an earlier one, and gives what counts from then on: if another window has
 * noted one meanwhile, it is that.
 */
export async function replaceNote(
  key: string,
  earlier: Sent | undefined,
  next: Sent,
): Promise<Sent> {
  const note = await readNote(key);
  if (note && note.at !== earlier?.at) return note;
  await writeNote(key, next);
  return next;
}

/** That of another window stays. */
export async function removeNote(key: string, { at }: Sent): Promise<void> {
  const note = await readNote(key);
  if (note?.at === at) await attempt(() => storage.removeItem(PREFIX + key));
}

/** The keys of what was sent by a user, and has no outcome yet. */
export async function listNotes(userId: string): Promise<string[]> {
  const keys = (await attempt(() => storage.getAllKeys())) ?? [];
  return keys
    .filter((key) => key.startsWith(`${PREFIX}${userId} `))
    .map((key) => key.slice(PREFIX.length));
}
