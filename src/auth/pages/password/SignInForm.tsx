/*
 * Signs a user in with address and password, and reports failures either at the fields or as a
 * toast. A resolved sign-in doesn't navigate from here: the button goes on showing its loading
 * state while the store says the session is loading. A session that fails after that is reported
 * by its own hook, outside the submit handler. Both outcomes of the sign-in request are tracked.
 */
import { View } from 'react-native';
import { track } from '../../../analytics/productAnalytics';
import { useAppSelector } from '../../../store/hooks';
import { Field } from '../../../ui/forms/Field';
import type { FormFieldDescriptor } from '../../../ui/forms/FormFieldDescriptor';
import { useForm } from '../../../ui/forms/useForm';
import { useToaster } from '../../../ui/forms/useToaster';
import { OrvSignInException } from '../../errors';
import { authI18n, translationKeys } from '../../i18n/authI18n';
import { selectIsSessionLoading } from '../../session/selectors';
import { signInService } from '../../session/services';
import { useSessionFailure } from '../../session/useSessionFailure';
import { failureCode } from '../forms/failureCode';
import { SubmitButton } from '../forms/SubmitButton';
import { signInSchema } from '../forms/schemas';
import { authPageStyles } from '../frame/authPageStyles';
import { FormTitle } from '../frame/FormTitle';
import { TextButton } from '../frame/TextButton';

interface SignInFormProps {
  /**
   * The first value of the address field. When it isn't empty, the password field takes the focus,
   * as that is what's left to type.
   */
  email: string;
  onForgotPassword: () => void;
}

const { labels, errorMessages, signInPageKeys } = translationKeys.auth.authKeys;

/**
 * The placeholders repeat the initial values. The const tuple keeps the order and the literal
 * names, on which the destructuring in SignInForm relies.
 */
const getAuthSignInFormFields = (initialValues: { email: string; password: string }) =>
  [
    {
      name: 'email',
      type: 'TEXT',
      label: authI18n.string(labels.email),
      placeholder: initialValues.email,
    },
    {
      name: 'password',
      type: 'TEXT',
      label: authI18n.string(labels.password),
      placeholder: initialValues.password,
      secureTextEntry: true,
    },
  ] as const satisfies readonly FormFieldDescriptor[];

export function SignInForm({ email, onForgotPassword }: SignInFormProps) {
  const { toast, toaster } = useToaster();
  // Once the password was right, the session still takes a moment.
  const isSessionLoading = useAppSelector(selectIsSessionLoading);

  // The catch in onSubmit sees only a rejected signIn, so a later failure of the session needs
  // this separate toast.
  useSessionFailure(() => toast(authI18n.string(errorMessages.commonAWSError)));

  const form = useForm({
    initialValues: { email, password: '' },
    validationSchema: signInSchema,
    onSubmit: async (values, { setErrors }) => {
      try {
        await signInService.signIn(values);
        track('auth', { message: 'login-success' });
      } catch (error) {
        // A failure without a code is tracked as 'unknown' and ends in the general toast.
        const code = failureCode(error);
        track('auth', { message: 'login-error', error: code ?? 'unknown' });
        if (code === OrvSignInException.notAuthorized) {
          const invalidSignIn = authI18n.string(errorMessages.invalidSignIn);
          // Both fields get the same text, so the message doesn't tell which of the two was wrong.
          setErrors({ email: invalidSignIn, password: invalidSignIn });
        } else {
          toast(authI18n.string(errorMessages.commonAWSError));
        }
      }
    },
  });
  const [emailField, passwordField] = getAuthSignInFormFields(form.initialValues);

  return (
    <View style={authPageStyles.fill} role="form">
      <FormTitle testID="welcome-back-text">{authI18n.string(signInPageKeys.formTitle)}</FormTitle>
      <View style={authPageStyles.spacerLg}>
        <Field field={emailField} form={form} autoComplete="username" />
        <Field
          field={passwordField}
          form={form}
          autoComplete="current-password"
          autoFocus={email !== ''}
        />
      </View>
      <TextButton
        title={authI18n.string(translationKeys.buttons.buttonKeys.forgotPassword)}
        onPress={onForgotPassword}
      />
      <View style={authPageStyles.spacerLg}>
        <SubmitButton
          onPress={form.submit}
          isLoading={form.isSubmitting || isSessionLoading}
          testID="sign-in-button"
        />
      </View>
      {toaster}
    </View>
  );
}
