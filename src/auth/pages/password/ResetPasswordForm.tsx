/*
 * Takes an e-mailed code and a new password, sends them to the service and, on success, moves on
 * to the sign-in page with a banner. A refusal goes to the field that caused it, where that is
 * known, and otherwise to a toast; the form then stays as it is for another try. Asking for a new
 * code runs apart from the submission and reports by toast alone.
 */
import { View } from 'react-native';
import { track } from '../../../analytics/productAnalytics';
import { ToasterType } from '../../../config/enums';
import { Field } from '../../../ui/forms/Field';
import { useForm } from '../../../ui/forms/useForm';
import { useToaster } from '../../../ui/forms/useToaster';
import { trimFormValues } from '../../../utils/validation';
import { OrvSignUpException } from '../../errors';
import { authI18n, translationKeys } from '../../i18n/authI18n';
import { signInService } from '../../session/services';
import { EmailedCode } from '../forms/EmailedCode';
import { failureCode, isCodeRefused } from '../forms/failureCode';
import { passwordField } from '../forms/passwordField';
import { SubmitButton } from '../forms/SubmitButton';
import { resetPasswordSchema } from '../forms/schemas';
import { useSendOnce } from '../forms/useSendOnce';
import { authPageStyles } from '../frame/authPageStyles';
import { FormTitle } from '../frame/FormTitle';
import { type AuthPage, AuthPages } from '../routes';
import { AccountOfPassword } from './AccountOfPassword';
import { isRight } from './isRight';
import { PasswordRules } from './PasswordRules';
import { resetPasswordService } from './resetPasswordService';

interface ResetPasswordFormProps {
  email: string;
  setAuthPage: (page: AuthPage) => void;
  setShouldShowBanner: (isShown: boolean) => void;
}

const { createNewPasswordPageKeys, enterCodePageKeys, errorMessages, helperText, labels } =
  translationKeys.auth.authKeys;

const initialValues = { code: '', password: '', confirmPassword: '' };

const formFields = () =>
  [
    { name: 'password', ...passwordField, label: authI18n.string(labels.password) },
    { name: 'confirmPassword', ...passwordField, label: authI18n.string(labels.confirmPassword) },
  ] as const;

/** Sets a new password with the code from the e-mail. */
export function ResetPasswordForm(props: ResetPasswordFormProps) {
  const { email, setAuthPage, setShouldShowBanner } = props;
  const { toast, toaster } = useToaster();
  const sendOnce = useSendOnce();

  const form = useForm({
    initialValues,
    validationSchema: resetPasswordSchema,
    onSubmit: async (values, { setFieldError }) => {
      // The schema trims what it checks, not what the form holds, so the values are trimmed again
      // here. Otherwise a password pasted with a blank behind it would pass the check without the
      // blank and be set with it.
      const { code, password } = trimFormValues(values);
      try {
        // The code is no part of the id. If an answer was lost and the user tries again with a
        // newer code but the same password, it still counts as the same request, and a refusal
        // leads to the question whether the first one went through.
        await sendOnce({
          id: password,
          send: () => resetPasswordService.resetPassword({ email, code, password }),
          // The old password is unknown here, so signing in with the new one serves as the test of
          // whether it was set.
          wasAccepted: () => isRight(signInService.signIn({ email, password })),
        });
      } catch (error) {
        const failure = failureCode(error);
        // Tracks the service's code for the failure, or "unknown" if it has none, but neither the
        // message nor the address.
        track('auth', { message: 'password-reset-error', error: failure ?? 'unknown' });
        // Two kinds of refusal can be put right in a field: a password used before, and a wrong or
        // expired code. Everything else gets the general text.
        if (failure === OrvSignUpException.passwordAlreadyUsedCode) {
          setFieldError('password', authI18n.string(helperText.resetPasswordRequirement));
        } else if (isCodeRefused(error)) {
          setFieldError('code', authI18n.string(errorMessages.invalidCode));
        } else {
          toast(authI18n.string(errorMessages.commonAWSError));
        }
        // Ends the submission without the success steps below, so the user stays on this page.
        return;
      }
      track('auth', { message: 'password-reset-success' });
      // The banner and the page are both kept outside this form, so they last when the sign-in
      // page takes its place.
      setShouldShowBanner(true);
      setAuthPage(AuthPages.SignIn);
    },
  });

  const resend = async () => {
    // A rejection is turned into `undefined`, so it ends in the same error toast as an empty
    // result and never reaches the button that called `resend`.
    const result = await resetPasswordService
      .sendPasswordResetCode({ email })
      .catch(() => undefined);
    if (result) toast(authI18n.string(enterCodePageKeys.confirmCodeSent), ToasterType.success);
    else toast(authI18n.string(errorMessages.commonAWSError));
  };

  return (
    <View style={authPageStyles.fill} role="form">
      <FormTitle>{authI18n.string(createNewPasswordPageKeys.formTitle)}</FormTitle>
      <EmailedCode email={email} form={form} onResend={resend} />
      <View style={authPageStyles.spacerLg}>
        <AccountOfPassword email={email} />
        {formFields().map((field) => (
          <Field key={field.name} field={field} form={form} autoComplete="new-password" />
        ))}
      </View>
      <PasswordRules instructions={authI18n.string(helperText.passwordRequirements)} />
      <View style={authPageStyles.spacerLg}>
        <SubmitButton
          onPress={form.submit}
          isLoading={form.isSubmitting}
          testID="reset-password-button"
        />
      </View>
      {toaster}
    </View>
  );
}
