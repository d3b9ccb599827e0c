/*
 * Shows the e-mail form until a reset code has been requested, then swaps in the form that takes
 * the code and the new password. Which step is shown is local state, so a freshly mounted page
 * begins with the address again. The address and the banner flag come from the props, and the flag
 * decides whether the first step carries the notice about an expired password. The operation given
 * to the e-mail form catches its own failures and returns them as a result with a text to show, so
 * nothing is thrown at the form.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { getFailureMessage, getFailureStatus } from '../../../api/http/failures';
import { useExecuteRecaptcha } from '../../captcha/useExecuteRecaptcha';
import { UserStatusError } from '../../errors';
import { authI18n, translationKeys } from '../../i18n/authI18n';
import { signUpService } from '../../session/services';
import { EnterEmailForm, type EnterEmailResult } from '../email/EnterEmailForm';
import { failureText } from '../forms/failureText';
import { AuthPageWrapper } from '../frame/AuthPageWrapper';
import { authPageStyles } from '../frame/authPageStyles';
import { ColorBanner } from '../frame/ColorBanner';
import type { AuthPageProps } from '../routes';
import { ResetPasswordForm } from './ResetPasswordForm';
import { resetPasswordService } from './resetPasswordService';

interface ResetPasswordPageProps extends AuthPageProps {
  email: string;
  setEmail: (email: string) => void;
  /**
   * Besides the banner, this turns on the agreement section of the e-mail form. SignInPage reads a
   * flag of the same name for its success notice.
   */
  shouldShowBanner: boolean;
  setShouldShowBanner: (isShown: boolean) => void;
}

const { bannerMessages, errorMessages, resetPasswordPageKeys } = translationKeys.auth.authKeys;

/** A new password in two steps: the address that gets a code, then the code with the password. */
export function ResetPasswordPage(props: ResetPasswordPageProps) {
  const { authPage, setAuthPage, email, setEmail, shouldShowBanner, setShouldShowBanner } = props;
  const [isCodeSent, setIsCodeSent] = useState(false);
  const executeRecaptcha = useExecuteRecaptcha();

  const requestCode = async (address: string): Promise<EnterEmailResult> => {
    try {
      // Each captcha result is good for one request, and the form's own may have been used.
      const captcha = await executeRecaptcha('check_email');
      // A rejected check, such as a 404, jumps to the catch, so no code is sent and the e-mail
      // form stays.
      const status = await signUpService.checkUserStatusByEmail(address, captcha);
      await resetPasswordService.sendPasswordResetCode({ email: address });
      setIsCodeSent(true);
      // An empty status counts here like one without velmorVersion: both raise the flag.
      if (!status?.velmorVersion) setShouldShowBanner(true);
      return { success: true };
    } catch (error) {
      return describeFailure(error);
    }
  };

  return (
    <AuthPageWrapper authPage={authPage} setAuthPage={setAuthPage}>
      <View style={authPageStyles.formContainer}>
        {isCodeSent ? (
          <ResetPasswordForm
            email={email}
            setAuthPage={setAuthPage}
            setShouldShowBanner={setShouldShowBanner}
          />
        ) : (
          <>
            {shouldShowBanner && (
              <ColorBanner
                color="info"
                text={authI18n.string(bannerMessages.passwordExpiredReset)}
              />
            )}
            <EnterEmailForm
              email={email}
              setEmail={setEmail}
              formTitle={authI18n.string(resetPasswordPageKeys.formTitle)}
              formBody={authI18n.string(resetPasswordPageKeys.resetPasswordInstructions)}
              submitBtn={authI18n.string(translationKeys.buttons.buttonKeys.send)}
              shouldShowAgreementSection={shouldShowBanner}
              onSubmit={requestCode}
            />
          </>
        )}
      </View>
    </AuthPageWrapper>
  );
}

/**
 * A 404 and the two user-status messages share one text, but only the 404 sets isEmailError to
 * true. Any other failure gets its text from failureText and carries no isEmailError.
 */
function describeFailure(error: unknown): EnterEmailResult {
  const message = getFailureMessage(error);
  const isEmailError = getFailureStatus(error) === 404;
  const isUnknown =
    isEmailError ||
    message === UserStatusError.emailDoesNotExist ||
    message === UserStatusError.emailCheckFailed;
  return isUnknown
    ? {
        success: false,
        errorMessage: authI18n.string(errorMessages.email.doNotRecognize),
        isEmailError,
      }
    : { success: false, errorMessage: failureText(error) };
}
