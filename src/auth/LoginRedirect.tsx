/*
 * Tells arrivals apart by the route's parameters: a sign-out, a failed sign-in, or neither, which
 * shows just a loader. The sign-out starts in an effect after the first render and changes the
 * loader's text as it goes. A failed sign-in gets a modal over a text that stays once the modal is
 * closed.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { OrvLoginTypeParams } from '../config/routes';
import { ScreenWrapper } from '../frame/ScreenWrapper';
import { appI18n, translationKeys } from '../i18n/i18n';
import { EmptyStateText } from '../ui/orv/info/EmptyStateText';
import { RedirectLoader } from '../ui/orv/loaders/RedirectLoader';
import { ActionModal } from '../ui/orv/modals/ActionModal';
import { useLogout } from './session/signOut/useLogout';

interface Params {
  loginType?: string;
  error?: string;
  error_description?: string;
}

const { fetchingUserInfo, loggingOutUser, errorWithLogout } =
  translationKeys.messages.globalMessage;

const { signInErrorHeading, signInErrorSubheading } =
  translationKeys.singleLot.bid.bidKeys.error.bidErrorMessages;

/** Where the hosted pages of the web site land: signs out, or says that a sign-in failed. */
export function LoginRedirect() {
  const { params } = useRoute<RouteProp<Record<string, Params | undefined>>>();
  // Holds a translation key, not a text; it is looked up at render.
  const [message, setMessage] = useState(fetchingUserInfo);
  const hasFailed = Boolean(params?.error || params?.error_description);
  // `hasFailed` counts on the first render alone, so closing the modal is final while this screen
  // stays mounted.
  const [isFailureShown, setIsFailureShown] = useState(hasFailed);
  const logout = useLogout(() => setMessage(errorWithLogout));
  const isLogout = params?.loginType === OrvLoginTypeParams.logout;

  // A new `logout` function would run this effect, and with it the sign-out, again, so `useLogout`
  // has to return a stable one.
  useEffect(() => {
    if (!isLogout) return;
    setMessage(loggingOutUser);
    logout();
  }, [isLogout, logout]);

  return (
    <ScreenWrapper pageTitle="loginRedirect">
      {hasFailed && !isLogout ? (
        // Nothing more will come.
        <EmptyStateText title={appI18n.string(signInErrorHeading)} />
      ) : (
        <RedirectLoader message={appI18n.string(message)} />
      )}
      <ActionModal
        isVisible={isFailureShown}
        isSignInPrompt
        heading={appI18n.string(signInErrorHeading)}
        subHeading={appI18n.string(signInErrorSubheading)}
        primaryButtonTitle={appI18n.string(translationKeys.buttons.buttonKeys.signIn)}
        closeModal={() => setIsFailureShown(false)}
      />
    </ScreenWrapper>
  );
}
