/*
 * Takes the user from the code that the hosted sign-in sent back to the step that comes next. The
 * code is exchanged first; once that is done and the store has a user, the status decides between
 * leaving the sign-in and showing a page to confirm a link or create an account. Two refs steer
 * the ending: `hasLeft` lets one ending win and silences later failures, while `isUnlinked` marks
 * a Pexa sign-in that must be abandoned if the screen goes away before `finish` succeeds.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { track } from '../../analytics/productAnalytics';
import { useAppSelector } from '../../store/hooks';
import { showToast } from '../../ui/orv/toasts/showToast';
import { useExecuteRecaptcha } from '../captcha/useExecuteRecaptcha';
import { authI18n, translationKeys } from '../i18n/authI18n';
import { type AuthPage, AuthPages } from '../pages/routes';
import { useNavigateOutOfSignIn } from '../session/navigation/useNavigateOutOfSignIn';
import { useNavigateToSignIn } from '../session/navigation/useNavigateToSignIn';
import { selectUser } from '../session/selectors';
import { signInService } from '../session/services';
import { useInitializeSession } from '../session/useInitializeSession';
import { useSessionFailure } from '../session/useSessionFailure';
import { PexaVelmorUserStatus } from './PexaAuthRepository';
import { pexaSSOService } from './pexaSSOService';
import type { PexaUserData } from './pexaUser';
import { useSignInWithPexaIsActive } from './useSignInWithPexaIsActive';

/** What the hosted sign-in sent back, and the page that the Pexa user needs next. */
export function usePexaReturn({ code, state }: { code?: string; state?: string }) {
  const isActive = useSignInWithPexaIsActive();
  const userId = useAppSelector(selectUser)?.id;
  const executeRecaptcha = useExecuteRecaptcha();
  const { initializeSession } = useInitializeSession();
  const goToSignIn = useNavigateToSignIn();
  const goHome = useNavigateOutOfSignIn();

  const [pexaUser, setPexaUser] = useState<PexaUserData>();
  const [isLoading, setIsLoading] = useState(true);
  const [authPage, setAuthPage] = useState<AuthPage>(AuthPages.SignInPexa);
  const [isSignedIn, setIsSignedIn] = useState(false);
  const hasLeft = useRef(false);
  // A Pexa user without a Velmor account has no business anywhere else in the app.
  const isUnlinked = useRef(false);
  // The flag is cleared before the await, so the unmount that follows `goBackToSignIn` doesn't
  // abandon a second time. A failure is swallowed, since the way back to the sign-in has to go on.
  const abandon = useCallback(async () => {
    if (!isUnlinked.current) return;
    isUnlinked.current = false;
    await pexaSSOService.abandonSignIn().catch(() => undefined);
  }, []);
  useEffect(() => {
    // React's strict mode runs an effect's clean-up and then the effect again in development;
    // without this the ref would still say that the user has left.
    hasLeft.current = false;
    return () => {
      hasLeft.current = true;
      abandon();
    };
  }, [abandon]);

  const goBackToSignIn = useCallback(async () => {
    // That screen lets pass whoever is signed in.
    await abandon();
    goToSignIn();
  }, [abandon, goToSignIn]);

  const fail = useCallback(() => {
    if (hasLeft.current) return;
    // Set before going back, so a second failure shows no second toast.
    hasLeft.current = true;
    const message = translationKeys.auth.authKeys.errorMessages.pexaSSO.signIn.default;
    showToast({ type: 'error', text1: authI18n.string(message) });
    goBackToSignIn();
  }, [goBackToSignIn]);

  const finish = useCallback(async () => {
    const isInitialized = await initializeSession();
    if (!isInitialized) fail();
    else if (!hasLeft.current) {
      hasLeft.current = true;
      // Without this the unmount that follows `goHome` would abandon the sign-in that has just
      // succeeded.
      isUnlinked.current = false;
      goHome();
    }
  }, [initializeSession, goHome, fail]);

  const checkStatus = useCallback(async () => {
    try {
      if (!(await signInService.checkAuthentication())) return fail();
      setIsLoading(true);
      const captcha = await executeRecaptcha('check_email/pexa_sso');
      const status = await pexaSSOService.getVelmorUserStatus(captcha);
      // Loading isn't ended on this path, as the screen is about to be left.
      if (status === PexaVelmorUserStatus.USER_LINKED) return await finish();
      setPexaUser(await pexaSSOService.getPexaUserData());
      setAuthPage(
        status === PexaVelmorUserStatus.USER_NOT_LINKED
          ? AuthPages.ConfirmPexaLinkAccount
          : AuthPages.CreatePexaAccount,
      );
      setIsLoading(false);
    } catch {
      fail();
    }
  }, [executeRecaptcha, finish, fail]);

  useEffect(() => {
    if (!isActive) {
      // Marked as left first, so a failure still to come shows no toast.
      hasLeft.current = true;
      goToSignIn();
    } else if (code) {
      track('pexa-sso', { message: 'pexa-user-login-success' });
      pexaSSOService.completeSignIn({ code, state }).then(() => {
        isUnlinked.current = true;
        // The exchange may end after the unmount, whose own call of `abandon` found nothing to
        // give up yet.
        if (hasLeft.current) abandon();
        else setIsSignedIn(true);
      }, fail);
    } else {
      const error = 'Missing code parameter in URL';
      track('pexa-sso', { message: 'pexa-user-login-error', error });
      fail();
    }
  }, [isActive, code, state, goToSignIn, fail, abandon]);

  // Runs again when a completed link signs the user in as somebody else: as the Velmor account.
  useEffect(() => {
    if (isSignedIn && userId) checkStatus();
  }, [isSignedIn, userId, checkStatus]);

  useSessionFailure(fail);

  return { pexaUser, isLoading, setIsLoading, authPage, setAuthPage, finish, goBackToSignIn };
}
