import { useSyncExternalStore } from 'react';

export interface WishOutcome {
  success: boolean;
  /** What the last press wished. */
  isOn: boolean;
}

interface Wish {
  isOn: boolean;
  outcome?: Promise<WishOutcome>;
}

/** What users wish while its requests are under way, by user and what it is about. */
const wishes = new Map<string, Wish>();
const listeners = new Set<() => void>();

const keyOf = (userId: string | undefined, what: string) => `${userId}/${what}`;

function tell(): void {
  for (const listener of [...listeners]) listener();
}

function subscribe(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/**
 * Carries out a wish for what is either on or off, such as the star of a lot. Quick presses could
 * overtake each other on their way: there is one request at a time, after which the last wish is
 * sent, if it is another.
 */
export function wish(
  userId: string | undefined,
  what: string,
  isOn: boolean,
  send: (isOn: boolean) => Promise<{ success: boolean }>,
): Promise<WishOutcome> {
  const key = keyOf(userId, what);
  const current: Wish = wishes.get(key) ?? { isOn };
  current.isOn = isOn;
  wishes.set(key, current);

  const carryOut = async (): Promise<WishOutcome> => {
    const sent = current.isOn;
    const { success } = await send(sent);
    if (current.isOn !== sent) return carryOut();
    wishes.delete(key);
    tell();
    return { success, isOn: sent };
  };
  current.outcome ??= carryOut();
  tell();
  return current.outcome;
}

/** What the user wishes, until it is answered. */
export function useWish(userId: string | undefined, what: string): boolean | undefined {
  return useSyncExternalStore(subscribe, () => wishes.get(keyOf(userId, what))?.isOn);
}
