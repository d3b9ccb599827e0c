/*
 * Requests a code as soon as it is mounted, shows a loader until the resulting challenge arrives,
 * and then shows the form for entering the code. The challenge in state joins the two halves:
 * sending a code stores it, and confirming passes it back with the Pexa user id. A resend replaces
 * it.
 */
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { track } from '../../analytics/productAnalytics';
import { RedirectLoader } from '../../ui/orv/loaders/RedirectLoader';
import { showToast } from '../../ui/orv/toasts/showToast';
import { VerificationCodeError } from '../errors';
import { authI18n, translationKeys } from '../i18n/authI18n';
import { CodeForm } from '../pages/code/CodeForm';
import { maskEmail } from '../pages/code/maskEmail';
import { loaderStyles } from '../pages/frame/AuthLoader';
import { pexaSSOService } from './pexaSSOService';
import type { PexaUserData } from './pexaUser';

interface ConfirmPexaLinkAccountFormProps {
  pexaUser?: PexaUserData;
  /** Called each time a code was sent. */
  onLoaded: () => Promise<void>;
  onFinish: () => Promise<void>;
  /** Called when no code could be sent. */
  onRefused: () => void;
}

/**
 * Derived from the service, so it follows whatever the request for a code resolves to.
 */
type Challenge = Awaited<ReturnType<typeof pexaSSOService.initiateLinkPexaAccount>>;

const { errorMessages } = translationKeys.auth.authKeys;

const showError = (key: string) => showToast({ type: 'error', text1: authI18n.string(key) });

/** Links a Pexa account with a code that only the owner of the Velmor account gets. */
export function ConfirmPexaLinkAccountForm(props: ConfirmPexaLinkAccountFormProps) {
  const { pexaUser, onLoaded, onFinish, onRefused } = props;
  // Only the newest one is good for confirming.
  const [challenge, setChallenge] = useState<Challenge>();

  const requestCode = async (request: () => Promise<Challenge>) => {
    try {
      // Stored only after the request succeeded, so a failed resend leaves the previous challenge
      // in state.
      setChallenge(await request());
      await onLoaded();
    } catch (error) {
      // The service rethrows linking failures with a `VerificationCodeError` code as the message,
      // which is why the message is compared.
      const isLimit = (error as Error).message === VerificationCodeError.limitExceeded;
      showError(isLimit ? errorMessages.sendCode.limitExceeded : errorMessages.errorContactSupport);
      onRefused();
    }
  };

  // Guards against the effect running twice for one mount, as React's Strict Mode does in
  // development. A second request would send another code and make the first challenge useless.
  const isRequested = useRef(false);
  // Keeps the function from the first render, so the effect needs no dependencies.
  const requestFirstCode = useRef(() => requestCode(pexaSSOService.initiateLinkPexaAccount));
  useEffect(() => {
    if (isRequested.current) return;
    isRequested.current = true;
    requestFirstCode.current();
  }, []);

  const confirm = async (code: string) => {
    track('pexa-sso', { message: 'pexa-link-user-enter-otp' });
    if (!pexaUser || !challenge) {
      showError(errorMessages.errorContactSupport);
      return;
    }
    // A rejection is not caught here: it goes to the caller of `onSubmit`, and `onFinish` is not
    // reached.
    await pexaSSOService.confirmLinkPexaAccount(challenge, pexaUser.pexaUserId, code);
    track('pexa-sso', { message: 'pexa-link-user-success' });
    await onFinish();
  };

  // The challenge is never cleared, so a resend keeps the code form on screen.
  if (!challenge) {
    const { fetchingUserInfo } = translationKeys.messages.globalMessage;
    return (
      <View style={[loaderStyles.spacer, loaderStyles.centered]}>
        <RedirectLoader message={authI18n.string(fetchingUserInfo)} />
      </View>
    );
  }
  return (
    <CodeForm
      email={pexaUser?.email ? maskEmail(pexaUser.email) : '-'}
      subTitle={authI18n.string(translationKeys.auth.pexaSSO.codeSubTitle)}
      onSubmit={confirm}
      onResend={() => requestCode(pexaSSOService.resendLinkPexaAccountCode)}
    />
  );
}
