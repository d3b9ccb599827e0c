/*
 * Keeps the state that the sign-in pages share and draws one page at a time, chosen by `authPage`.
 * A page moves on by calling `setAuthPage`, and the address entered on one is there for the next
 * because it lives here. Two effects call `leave`: one on the hardware back button, one when a
 * session exists. Both act only while this screen is in front.
 */
import { useEffect, useState } from 'react';
import { BackHandler } from 'react-native';
import { useIsInFront } from '../../frame/useIsInFront';
import { useNavigateOutOfSignIn } from '../session/navigation/useNavigateOutOfSignIn';
import { useIsSessionActive } from '../session/useIsSessionActive';
import { EnterEmailPage } from './email/EnterEmailPage';
import { ResetPasswordPage } from './password/ResetPasswordPage';
import { SignInPage } from './password/SignInPage';
import { type AuthPage, AuthPages } from './routes';
import { ConfirmCodePage } from './signUp/ConfirmCodePage';
import { SignUpPage } from './signUp/SignUpPage';

/** Signing in and signing up: one page after the other, until there is a session. */
export function SignIn() {
  const [authPage, setAuthPage] = useState<AuthPage>(AuthPages.EnterEmail);
  const [email, setEmail] = useState('');
  // Set by the sign-up page and read by the page that confirms the code, by which time the first
  // is no longer drawn.
  const [password, setPassword] = useState('');
  const [shouldShowBanner, setShouldShowBanner] = useState(false);
  const { isLoggedIn } = useIsSessionActive();
  const leave = useNavigateOutOfSignIn();
  // The hosted pages return to a screen above this one, and links open others there.
  const isInFront = useIsInFront();

  useEffect(() => {
    if (!isInFront) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      leave();
      // Tells React Native that the press is dealt with, so no other back action follows.
      return true;
    });
    return () => subscription.remove();
  }, [isInFront, leave]);

  useEffect(() => {
    // A session that starts while another screen lies above is acted on later, when `isInFront`
    // turns true and runs the effect again.
    if (isLoggedIn && isInFront) leave();
  }, [isLoggedIn, isInFront, leave]);

  const page = { authPage, setAuthPage, email, setEmail };
  const banner = { shouldShowBanner, setShouldShowBanner };
  switch (authPage) {
    case AuthPages.EnterEmail:
      return <EnterEmailPage {...page} setShouldShowBanner={setShouldShowBanner} />;
    case AuthPages.SignUp:
      return <SignUpPage {...page} setPassword={setPassword} />;
    case AuthPages.SignIn:
      return <SignInPage {...page} {...banner} />;
    case AuthPages.ResetPassword:
      return <ResetPasswordPage {...page} {...banner} />;
    case AuthPages.EnterCode:
      return (
        <ConfirmCodePage {...page} password={password} setShouldShowBanner={setShouldShowBanner} />
      );
    default:
      return null;
  }
}
