import { useSyncExternalStore } from 'react';

export interface WatchOutcome {
  success: boolean;
  /** What the last press wished. */
  isWatched: boolean;
}

interface Wish {
  isWatched: boolean;
  outcome?: Promise<WatchOutcome>;
}

/** What users wished of a lot while its requests are under way, by user and lot. */
const wishes = new Map<string, Wish>();
const listeners = new Set<() => void>();

const keyOf = (userId: string | undefined, lotId: string) => `${userId}/${lotId}`;

function tell(): void {
  for (const listener of [...listeners]) listener();
}

function subscribe(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/**
 * Carries out a wish. Quick presses could overtake each other on their way: a lot has one request at
 * a time, after which the last wish is sent, if it is another.
 */
export function wish(
  userId: string | undefined,
  lotId: string,
  isWatched: boolean,
  send: (isWatched: boolean) => Promise<{ success: boolean }>,
): Promise<WatchOutcome> {
  const key = keyOf(userId, lotId);
  const current: Wish = wishes.get(key) ?? { isWatched };
  current.isWatched = isWatched;
  wishes.set(key, current);

  const carryOut = async (): Promise<WatchOutcome> => {
    const sent = current.isWatched;
    const { success } = await send(sent);
    if (current.isWatched !== sent) return carryOut();
    wishes.delete(key);
    tell();
    return { success, isWatched: sent };
  };
  current.outcome ??= carryOut();
  tell();
  return current.outcome;
}

/** What the user wishes of a lot, until it is answered. */
export function useWish(userId: string | undefined, lotId: string): boolean | undefined {
  return useSyncExternalStore(subscribe, () => wishes.get(keyOf(userId, lotId))?.isWatched);
}
