import { maybeCompleteAuthSession } from 'expo-web-browser';

/**
 * Ends a sign-in that ran in a browser window of its own, when this is that window. Anywhere else
 * there is nothing to end.
 */
export function completePendingSignIn(): void {
  try {
    maybeCompleteAuthSession();
  } catch {
    // The window that asked for the sign-in is gone: nobody waits for the answer.
  }
}
