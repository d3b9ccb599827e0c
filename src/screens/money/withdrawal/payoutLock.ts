import { useSyncExternalStore } from 'react';

/** Whose payout is under way. It goes on when its page is left. */
const senders = new Set<string | undefined>();
const listeners = new Set<() => void>();

function subscribe(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

function mark(change: () => void): void {
  change();
  for (const listener of listeners) listener();
}

/** Sends one payout of a user at a time, whichever page asks for it. Another one isn't sent at all. */
export async function sendAlone<Result>(
  userId: string | undefined,
  send: () => Promise<Result>,
): Promise<Result | undefined> {
  if (senders.has(userId)) return undefined;
  mark(() => senders.add(userId));
  try {
    return await send();
  } finally {
    mark(() => senders.delete(userId));
  }
}

export function useIsPayoutUnderWay(userId: string | undefined): boolean {
  return useSyncExternalStore(subscribe, () => senders.has(userId));
}
