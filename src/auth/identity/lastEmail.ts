/*
 * Keeps one e-mail address in storage and reports failures to the tracker instead of throwing
 * them.
 */
import { Tracker } from '../../analytics/tracker';
import { storage } from '../../platform/storage';

/** Outlives sign-outs, so that the user finds their address filled in. */
const LAST_EMAIL_KEY = 'lastUserEmail';

function report(message: string): void {
  Tracker.getInstance().track('authRepository', { message });
}

export async function saveLastEmail(email: string): Promise<void> {
  try {
    // Without `await`, a rejected write would escape the `catch`.
    await storage.setItem(LAST_EMAIL_KEY, email);
  } catch {
    report('error while saving last email to local storage');
  }
}

export async function getLastEmail(): Promise<string | undefined> {
  try {
    // Null becomes undefined, which is also the result of a failed read.
    return (await storage.getItem(LAST_EMAIL_KEY)) ?? undefined;
  } catch {
    report('error while getting last email from local storage');
    return undefined;
  }
}
