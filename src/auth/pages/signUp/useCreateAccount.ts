/*
 * Registers an account from the typed values and, on success, hands password and address to the
 * parent and opens the code page. An address other than the parent's is first put to the status
 * check, then the sign-up is sent through sendOnce. Failures end in a toast or at the field they
 * concern, and the user stays on the form.
 */
import type { FormikHelpers } from 'formik';
import { track } from '../../../analytics/productAnalytics';
import { getFailureMessage } from '../../../api/http/failures';
import { trimFormValues } from '../../../utils/validation';
import { useExecuteRecaptcha } from '../../captcha/useExecuteRecaptcha';
import { OrvSignInException } from '../../errors';
import { authI18n, translationKeys } from '../../i18n/authI18n';
import type { SignUpValues } from '../../identity/types';
import { signUpService } from '../../session/services';
import { failureCode } from '../forms/failureCode';
import { useSendOnce } from '../forms/useSendOnce';
import { type AuthPage, AuthPages } from '../routes';

/**
 * Every field is a string here, with the repeated password added to what the sign-up itself knows.
 */
export type SignUpFormValues = { [name in keyof SignUpValues | 'confirmPassword']: string };

interface SignUpFlow {
  email: string;
  setEmail: (email: string) => void;
  setPassword: (password: string) => void;
  setAuthPage: (page: AuthPage) => void;
  toast: (message: string) => void;
}

const { errorMessages } = translationKeys.auth.authKeys;

/** Gives the operation that registers an account and goes on to the code that confirms it. */
export function useCreateAccount(flow: SignUpFlow) {
  const executeRecaptcha = useExecuteRecaptcha();
  const sendOnce = useSendOnce();

  const showFailure = (error: unknown, form: FormikHelpers<SignUpFormValues>) => {
    const code = failureCode(error);
    track('auth', { message: 'signup-error', error: code ?? 'unknown' });
    // An empty text stands in for a missing message, so the searches below work without a null
    // check.
    const message = getFailureMessage(error) ?? '';
    if (code === OrvSignInException.userExists) {
      form.setFieldError('email', authI18n.string(errorMessages.email.alreadyInUse));
    } else if (code !== OrvSignInException.lambdaValidation) {
      // Only a lambdaValidation failure has its message searched; other codes, or none, get the
      // general toast.
      flow.toast(authI18n.string(errorMessages.commonAWSError));
    } else if (message.includes('phone number') && message.includes('already exists')) {
      form.setFieldError('phoneNumber', authI18n.string(errorMessages.phonenumber.alreadyInUse));
    } else {
      flow.toast(authI18n.string(errorMessages.errorContactSupport));
    }
  };

  return async function createAccountHandler(
    typed: SignUpFormValues,
    form: FormikHelpers<SignUpFormValues>,
  ): Promise<void> {
    const values = trimFormValues(typed);
    const isOtherEmail = values.email !== flow.email;
    // Only a failed captcha stops the sign-up here, as a rejected status check is swallowed.
    if (isOtherEmail) {
      try {
        const captcha = await executeRecaptcha('check_email');
        // The server wants to have been asked about the address; its answer changes nothing here.
        await signUpService.checkUserStatusByEmail(values.email, captcha).catch(() => undefined);
      } catch {
        flow.toast(authI18n.string(errorMessages.commonAWSError));
        return;
      }
    }
    try {
      // The id joins address and password, so changing either makes it a different request. As
      // JSON, ['a','bc'] and ['ab','c'] stay distinct. A userExists refusal can count as the trace
      // of an earlier send that was accepted.
      await sendOnce({
        id: JSON.stringify([values.email, values.password]),
        send: () => signUpService.signUp(values),
        wasAccepted: (refusal) => failureCode(refusal) === OrvSignInException.userExists,
      });
    } catch (error) {
      showFailure(error, form);
      return;
    }
    track('auth', { message: 'signup-success' });
    // The password and address are handed over before the page changes, because the code form
    // needs both to confirm and sign in.
    flow.setPassword(values.password);
    if (isOtherEmail) flow.setEmail(values.email);
    flow.setAuthPage(AuthPages.EnterCode);
  };
}
