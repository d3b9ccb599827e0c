import { useSyncExternalStore } from 'react';
import { useAppSelector } from '../../store/hooks';
import { selectUser } from './selectors';
import type { Sent } from './sendingNotes';
import type { Follower } from './sendings';

/** Something that was sent, and whose outcome isn't known yet. */
export interface UnderWay extends Pick<Follower<unknown>, 'isSenderHere' | 'ask' | 'hear'> {
  /** What the page that hears of it has sent itself; `null` for a page that has sent nothing. */
  what?: string | null;
  sent: Sent;
  /** `hear` was told that nobody knows yet. */
  isUnknown?: boolean;
  /** The house has told nothing for the whole minute: it may be sent again, after another look. */
  isSilent?: boolean;
}

const all = new Map<string, UnderWay>();
const listeners = new Set<() => void>();

export const findUnderWay = (key: string) => all.get(key);

/** Also tells the pages when something about it has changed. Without a `sending` it is over. */
export function setUnderWay(key: string, sending?: UnderWay): void {
  if (sending) all.set(key, sending);
  else all.delete(key);
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** Nothing for guests, who send nothing. A payout has no id: there is one of a user at a time. */
export function useSendingKey(kind: string, id?: string): string | undefined {
  const userId = useAppSelector(selectUser)?.id;
  return userId && [userId, kind, id].filter(Boolean).join(' ');
}

/**
 * Whether something is on its way that must not be sent a second time, whichever page has sent it.
 * With a `part`, only if that is in its `what`.
 */
export function useIsUnderWay(key: string | undefined, part = ''): boolean {
  return useSyncExternalStore(subscribe, () => {
    const sending = key === undefined ? undefined : all.get(key);
    return sending !== undefined && !sending.isSilent && (sending.sent.what ?? '').includes(part);
  });
}

/** What the house has been asked about, and nobody knows yet what became of it. */
export function useUnknown(key: string | undefined): Sent | undefined {
  return useSyncExternalStore(subscribe, () => {
    const sending = key === undefined ? undefined : all.get(key);
    return sending?.isUnknown ? sending.sent : undefined;
  });
}
