import { useCallback, useEffect, useRef } from 'react';
import { useIsShown } from '../../frame/useIsShown';
import { appI18n, translationKeys } from '../../i18n/i18n';
import { isSessionOpen } from '../../platform/identity/sessionEntries';
import { useAppStore } from '../../store/hooks';
import { showToast, type ToastKind } from '../../ui/orv/toasts/showToast';
import { selectUser } from './selectors';
import { followRefusals, nameRefused } from './signOut/refusedSession';

/** What became of something that was sent. */
export interface Outcome {
  /** Missing where nobody can tell. */
  isDone?: boolean;
  /** What the window says of it. */
  title: string;
  /** Why. */
  reason?: string;
  /** What it is about, if that wasn't known when `follow` was called. */
  subject?: string;
  /** Where what was done isn't good news, or what wasn't done no error. */
  kind?: ToastKind;
}

/** Nothing that may have arrived is called failed. Look it up before it is sent again. */
export const unknownOutcome: Outcome = {
  title: appI18n.string(translationKeys.messages.globalMessage.unknownOutcome),
  kind: 'info',
};

/** For an outcome that no window shows. */
export const isNeverShown = () => false;

/**
 * For what is sent in the user's name: a bid, a purchase, an offer, a payment, a payout. Hold it in
 * the page, like the `useAction` that sends, and call `follow` as it goes out, with the title of the
 * lot or the number of the order. The answer may come when the window was closed, the page left or
 * the session ended. `isSenderHere` tells whether the same user is still signed in: if not, the page
 * has nothing to do with the answer any more.
 *
 * `tell` gives whether the window that it was sent from tells the outcome, which `isWindowShown`
 * says (see `useIsShown`; without it, the page is the window). In every other case a toast tells it,
 * over whatever page is in front, but not to somebody else who has signed in since. It may be called
 * twice: first where nobody can tell yet, and again with the outcome. `takeBack` hides its toast, for
 * what something newer has settled.
 *
 * What is refused together with the session is named in the toast that tells of the sign-out, and has
 * none of its own. `promptSignIn` is for pages that don't ask their guests to sign in by themselves.
 * It runs when something came to nothing because the session has ended.
 */
export function useOutcome(promptSignIn?: () => void) {
  const store = useAppStore();
  const isPageShown = useIsShown();
  const prompt = useRef(promptSignIn);
  useEffect(() => {
    prompt.current = promptSignIn;
  });

  const follow = useCallback(
    (followed?: string) => {
      // The store forgets the user a moment after the session has ended.
      const readUserId = () => (isSessionOpen() ? selectUser(store.getState())?.id : undefined);
      const senderId = readUserId();
      const isSenderHere = () => readUserId() === senderId;
      const wasSessionRefused = followRefusals();
      let isUnknown = false;
      let takeBackToast: (() => void) | undefined;

      const tell = (outcome: Outcome, isWindowShown = isPageShown): boolean => {
        const { isDone, title, reason, subject = followed } = outcome;
        const { kind = isDone ? 'success' : 'error' } = outcome;
        const wasUnknown = isUnknown;
        isUnknown = isDone === undefined;
        // The outcome doesn't wait until the toast that nobody knows it yet has had its time.
        takeBackToast?.();
        const isSignedOut = readUserId() === undefined;
        if (!isSenderHere() && !isSignedOut) return false;
        if (!isSignedOut && isWindowShown()) return true;

        const isLostWithSession = isSignedOut && !isDone && !wasUnknown;
        if (isLostWithSession && isDone === false && wasSessionRefused()) {
          nameRefused(subject);
        } else {
          const text2 = [reason, subject].filter(Boolean).join('\n');
          takeBackToast = showToast({ type: kind, text1: title, text2, isKept: true });
        }
        if (isLostWithSession && isPageShown()) prompt.current?.();
        return false;
      };
      return { isSenderHere, tell, takeBack: () => takeBackToast?.() };
    },
    [store, isPageShown],
  );
  return { follow };
}

export type FollowSending = ReturnType<typeof useOutcome>['follow'];
