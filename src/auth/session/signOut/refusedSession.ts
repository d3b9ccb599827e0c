import { appI18n, translationKeys } from '../../../i18n/i18n';
import { isSessionOpen } from '../../../platform/identity/sessionEntries';
import type { SessionUser } from '../../../types/user';
import { showToast } from '../../../ui/orv/toasts/showToast';
import { AuthRepository } from '../../identity/AuthRepository';

const { signedOut } = translationKeys.messages.globalMessage;

let ending: Promise<void> | undefined;
let takeBack: (() => void) | undefined;
/** What was sent, and refused with the session. */
let refused: string | undefined;
let refusals = 0;

/** Tells, at any later time, whether a session has been refused since now. */
export function followRefusals(): () => boolean {
  const before = refusals;
  return () => refusals > before;
}

function tellSignOut(): void {
  takeBack?.();
  takeBack = showToast({
    type: 'error',
    text1: appI18n.string(signedOut),
    text2: refused,
    isKept: true,
    onHide() {
      takeBack = undefined;
    },
  });
}

/**
 * Signs out whoever the services refuse, and tells them when everything is cleaned up: once, though
 * several calls may be refused together, and nobody who wasn't signed in.
 */
export function endRefusedSession(readUser: () => SessionUser | null): Promise<void> {
  const end = async () => {
    const wasSignedIn = isSessionOpen() && readUser() !== null;
    refused = undefined;
    if (wasSignedIn) refusals += 1;
    await AuthRepository.signOut();
    if (wasSignedIn) tellSignOut();
  };
  ending ??= end().finally(() => {
    ending = undefined;
  });
  return ending;
}

/** Names in the toast of the refusal what came to nothing by it. One that has gone stays away. */
export function nameRefused(subject?: string): void {
  refused = subject;
  if (takeBack) tellSignOut();
}
