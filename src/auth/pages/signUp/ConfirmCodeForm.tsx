/*
 * Confirms an account with the e-mailed code, then moves the user on: by signing in when the
 * password is known, otherwise by looking up the page the account needs. Confirming and moving on
 * are separate steps of one submit, and the first is remembered, so a failure in the second can be
 * retried without sending the code again. Failures of either step meet in one catch, which marks
 * the code field for a refused code and shows a toast for the rest.
 */
import { useRef } from 'react';
import { View } from 'react-native';
import { ToasterType } from '../../../config/enums';
import { useAppSelector } from '../../../store/hooks';
import { useForm } from '../../../ui/forms/useForm';
import { useToaster } from '../../../ui/forms/useToaster';
import { trimFormValues } from '../../../utils/validation';
import { useExecuteRecaptcha } from '../../captcha/useExecuteRecaptcha';
import { authI18n, translationKeys } from '../../i18n/authI18n';
import { selectIsSessionLoading } from '../../session/selectors';
import { signInService, signUpService } from '../../session/services';
import { useSessionFailure } from '../../session/useSessionFailure';
import { EmailedCode } from '../forms/EmailedCode';
import { isCodeRefused } from '../forms/failureCode';
import { SubmitButton } from '../forms/SubmitButton';
import { confirmCodeSchema } from '../forms/schemas';
import { useSendOnce } from '../forms/useSendOnce';
import { authPageStyles } from '../frame/authPageStyles';
import { FormTitle } from '../frame/FormTitle';
import type { AuthPage } from '../routes';
import { useAuthPageHandler } from '../useAuthPageHandler';

export interface ConfirmCodeFormProps {
  email: string;
  /** Known right after the sign-up: then the user needn't type it again. */
  password: string;
  setAuthPage: (page: AuthPage) => void;
  setShouldShowBanner: (isShown: boolean) => void;
}

const initialValues = { code: '' };

const { enterCodePageKeys, errorMessages } = translationKeys.auth.authKeys;

/** Confirms a new account with the code from the e-mail, and signs in. */
export function ConfirmCodeForm(props: ConfirmCodeFormProps) {
  const { email, password, setAuthPage, setShouldShowBanner } = props;
  const { toast, toaster } = useToaster();
  const executeRecaptcha = useExecuteRecaptcha();
  const { authPageHandler } = useAuthPageHandler(setAuthPage, setShouldShowBanner);
  const isSessionLoading = useAppSelector(selectIsSessionLoading);
  const sendOnce = useSendOnce();
  // After the code was taken, another press goes on from there.
  const isConfirmed = useRef(false);

  // Tells whether a confirmation that got no answer went through after all. An empty status or a
  // missing emailVerified counts as no.
  const isVerified = async () => {
    const captcha = await executeRecaptcha('check_email');
    const status = await signUpService.checkUserStatusByEmail(email, captcha);
    return status?.emailVerified === true;
  };

  // An empty password means it isn't known here, so the page handler asks for the account's status
  // and shows the matching page.
  const goOn = async () => {
    if (password) {
      await signInService.signIn({ email, password });
      return;
    }
    const captcha = await executeRecaptcha('check_email');
    const result = await authPageHandler(email, captcha);
    // The handler reports failure as a value. Throwing turns it into a rejection, so the submit
    // handler's catch shows a toast for it too.
    if (!result.success) throw new Error(result.errorMessage);
  };

  useSessionFailure(() => toast(authI18n.string(errorMessages.commonAWSError)));

  const form = useForm({
    initialValues,
    validationSchema: confirmCodeSchema,
    onSubmit: async (values, { setFieldError }) => {
      try {
        if (!isConfirmed.current) {
          // The address is the id and the code is not part of it. When the answer is lost,
          // isVerified decides whether the code was taken.
          await sendOnce({
            id: email,
            send: () => signUpService.confirmSignUp({ email, ...trimFormValues(values) }),
            wasAccepted: isVerified,
          });
          // Set only once the confirmation has gone through and before goOn, which may still fail.
          // Set any later, a retry would send a used code.
          isConfirmed.current = true;
        }
        await goOn();
      } catch (error) {
        if (isCodeRefused(error)) {
          setFieldError('code', authI18n.string(errorMessages.invalidCode));
        } else {
          toast(authI18n.string(errorMessages.commonAWSError));
        }
      }
    },
  });

  // Resolves whether or not the code could be sent, since both outcomes end in a toast.
  const resend = async () => {
    try {
      await signUpService.resendConfirmationCode({ email });
      toast(authI18n.string(enterCodePageKeys.confirmCodeSent), ToasterType.success);
    } catch {
      toast(authI18n.string(enterCodePageKeys.confirmCodeError));
    }
  };

  return (
    <View style={authPageStyles.formContainer}>
      <View style={authPageStyles.fill} role="form">
        <FormTitle>{authI18n.string(enterCodePageKeys.formTitle)}</FormTitle>
        <EmailedCode email={email} form={form} onResend={resend} />
        <View style={authPageStyles.spacerLg}>
          <SubmitButton
            onPress={form.submit}
            isLoading={form.isSubmitting || isSessionLoading}
            testID="confirm-code-button"
          />
        </View>
      </View>
      {toaster}
    </View>
  );
}
