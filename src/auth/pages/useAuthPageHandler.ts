/*
 * Looks up the status of an address, does what the account needs first, and only then shows the
 * page for it. Callers get a result instead of an exception.
 */
import { useCallback } from 'react';
import { getFailureStatus } from '../../api/http/failures';
import type { RecaptchaResult } from '../captcha/recaptcha';
import { prepUserForMigrationService, signUpService } from '../session/services';
import { failureText } from './forms/failureText';
import { type AuthPage, AuthPages } from './routes';

export type AuthPageResult = { success: true } | { success: false; errorMessage: string };

/** Gives the operation that shows the page which the account of an e-mail address needs next. */
export function useAuthPageHandler(
  setAuthPage: (page: AuthPage) => void,
  setShouldShowBanner: (isShown: boolean) => void,
) {
  const authPageHandler = useCallback(
    async (email: string, captcha?: RecaptchaResult): Promise<AuthPageResult> => {
      // Another page reads the same flag as its own notice.
      setShouldShowBanner(false);
      // Returns the page instead of showing it, so a failed resend or migration step leaves the
      // page unchanged unless the failure is a 404.
      const findPage = async (): Promise<AuthPage> => {
        const status = await signUpService.checkUserStatusByEmail(email, captcha);
        if (!status) return AuthPages.SignUp;
        const { emailVerified, forceChangePassword, velmorVersion } = status;
        // Comes before the forced password change, as the address has to be confirmed first. Only
        // an explicit false counts; a missing emailVerified goes on to the next test.
        if (velmorVersion && emailVerified === false) {
          await signUpService.resendConfirmationCode({ email });
          return AuthPages.EnterCode;
        }
        if (velmorVersion) return forceChangePassword ? AuthPages.ResetPassword : AuthPages.SignIn;
        setShouldShowBanner(true);
        await prepUserForMigrationService.prepUserForMigration(email);
        return AuthPages.ResetPassword;
      };
      try {
        setAuthPage(await findPage());
        return { success: true };
      } catch (error) {
        // A 404 means the address has no account, so sign-up is shown, yet the result is still a
        // failure.
        if (getFailureStatus(error) === 404) setAuthPage(AuthPages.SignUp);
        return { success: false, errorMessage: failureText(error) };
      }
    },
    [setAuthPage, setShouldShowBanner],
  );
  return { authPageHandler };
}
