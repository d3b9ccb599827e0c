export type AuthEvent = 'signIn' | 'tokenRefresh' | 'signOut';
export type AuthEventListener = (event: AuthEvent) => Promise<void>;

const listeners = new Set<AuthEventListener>();
let isSignOutUnheard = false;

/** Hears of what happens to the session. Returns how to stop. */
export function onAuthEvent(listener: AuthEventListener): () => void {
  listeners.add(listener);
  // A request can be refused before the app listens, and what it then forgets must be forgotten.
  if (isSignOutUnheard) announce('signOut');
  return () => listeners.delete(listener);
}

/** Settles when everybody has dealt with the event. */
export async function announce(event: AuthEvent): Promise<void> {
  if (event === 'signOut') isSignOutUnheard = listeners.size === 0;
  await Promise.allSettled([...listeners].map((listener) => listener(event)));
}
