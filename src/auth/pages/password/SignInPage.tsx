/*
 * Frames the sign-in form and shows a success banner above it while the shared flag is set. The
 * flag belongs to the parent, so it has to be lowered before the user moves on to the password
 * reset.
 */
import { View } from 'react-native';
import { authI18n, translationKeys } from '../../i18n/authI18n';
import { AuthPageWrapper } from '../frame/AuthPageWrapper';
import { authPageStyles } from '../frame/authPageStyles';
import { ColorBanner } from '../frame/ColorBanner';
import { type AuthPageProps, AuthPages } from '../routes';
import { SignInForm } from './SignInForm';

interface SignInPageProps extends AuthPageProps {
  email: string;
  /**
   * On this page the flag means that a password was changed successfully; ResetPasswordPage uses
   * it for an expired one.
   */
  shouldShowBanner: boolean;
  setShouldShowBanner: (isShown: boolean) => void;
}

export function SignInPage(props: SignInPageProps) {
  const { authPage, setAuthPage, email, shouldShowBanner, setShouldShowBanner } = props;

  const resetPassword = () => {
    // The page for that reads the same flag as its own notice.
    setShouldShowBanner(false);
    setAuthPage(AuthPages.ResetPassword);
  };

  return (
    <AuthPageWrapper authPage={authPage} setAuthPage={setAuthPage}>
      <View style={authPageStyles.formContainer}>
        {shouldShowBanner && (
          <ColorBanner
            color="success"
            text={authI18n.string(translationKeys.auth.authKeys.bannerMessages.passwordSuccess)}
          />
        )}
        <SignInForm email={email} onForgotPassword={resetPassword} />
      </View>
    </AuthPageWrapper>
  );
}
