/*
 * Collects the details of a new account and passes them to the operation from useCreateAccount,
 * which does the requests, the error display and the move to the next page. This component only
 * wires that operation to the form state, the toast and the field descriptions. Both password
 * fields share one focus state, which shows the password requirements while the user is in either
 * of them.
 */
import { StyleSheet, View } from 'react-native';
import { Field } from '../../../ui/forms/Field';
import { useForm } from '../../../ui/forms/useForm';
import { useToaster } from '../../../ui/forms/useToaster';
import { OrvText } from '../../../ui/orv/OrvText';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { spacing } from '../../../ui/theme/tokens';
import { authI18n, translationKeys } from '../../i18n/authI18n';
import { SubmitButton } from '../forms/SubmitButton';
import { SignUpSchema } from '../forms/schemas';
import { AgreementSection } from '../frame/AgreementSection';
import { authPageStyles } from '../frame/authPageStyles';
import { FormTitle } from '../frame/FormTitle';
import { RecaptchaAgreementSection } from '../frame/RecaptchaAgreementSection';
import type { AuthPage } from '../routes';
import { getAuthSignUpFormFields } from './signUpFields';
import { type SignUpFormValues, useCreateAccount } from './useCreateAccount';
import { usePasswordFocus } from './usePasswordFocus';

export interface SignUpFormProps {
  email: string;
  setEmail: (email: string) => void;
  /**
   * Receives the trimmed password after a successful sign-up, before the page changes.
   */
  setPassword: (password: string) => void;
  setAuthPage: (page: AuthPage) => void;
}

const { helperText, signUpPageKeys } = translationKeys.auth.authKeys;

export function SignUpForm(props: SignUpFormProps) {
  const { toast, toaster } = useToaster();
  const { isPasswordFocused, enterPassword, leavePassword } = usePasswordFocus();
  // The parent's setters pass straight through; the toast is added because it is rendered in this
  // form.
  const createAccount = useCreateAccount({ ...props, toast });
  // Only the address can be filled in beforehand, from what the parent already holds.
  const initialValues: SignUpFormValues = {
    givenName: '',
    familyName: '',
    email: props.email,
    phoneNumber: '',
    password: '',
    confirmPassword: '',
  };
  const form = useForm({
    initialValues,
    validationSchema: SignUpSchema,
    onSubmit: createAccount,
  });
  // Made from the initial values, so the placeholders don't follow the typing. The given name has
  // to stay first in names: the autofill hint below is chosen by index, 0 for 'given-name' and the
  // other for 'family-name'.
  const fields = getAuthSignUpFormFields(form.initialValues);
  // Shared by the two password fields, which differ only in the name they report on leaving.
  const passwordWiring = (name: 'password' | 'confirmPassword') => ({
    form,
    autoComplete: 'new-password' as const,
    onSubmitEditing: undefined,
    onFocus: enterPassword,
    // This handler has two duties: it tells the form that the field was left, and it starts the
    // delayed end of the focus state. Moving to the other password field calls enterPassword,
    // which cancels that timer, so the requirements don't flicker.
    onBlur: () => {
      form.leaveField(name);
      leavePassword();
    },
  });

  return (
    <View style={authPageStyles.formContainer}>
      <View style={authPageStyles.fill}>
        <FormTitle>{authI18n.string(signUpPageKeys.formTitle)}</FormTitle>
        <View style={authPageStyles.spacerLg} role="form">
          <View style={styles.names}>
            {fields.names.map((field, index) => (
              <Field
                key={field.name}
                field={field}
                form={form}
                autoComplete={index === 0 ? 'given-name' : 'family-name'}
                autoCapitalize="words"
                containerStyle={styles.name}
              />
            ))}
          </View>
          <Field
            field={fields.email}
            form={form}
            autoComplete="username"
            onSubmitEditing={undefined}
          />
          <Field field={fields.phoneNumber} form={form} />
          <Field field={fields.password} {...passwordWiring('password')} />
          <Field field={fields.confirmPassword} {...passwordWiring('confirmPassword')} />
          <View style={styles.end}>
            {isPasswordFocused && (
              <OrvText style={CommonTextStyles.body4Text}>
                {authI18n.string(helperText.passwordRequirements)}
              </OrvText>
            )}
            <AgreementSection />
            <SubmitButton
              onPress={form.submit}
              isLoading={form.isSubmitting}
              testID="create-account-button"
              accessibilityLabel="submit create account"
            />
          </View>
        </View>
      </View>
      <RecaptchaAgreementSection />
      {toaster}
    </View>
  );
}

/**
 * Two names at 48% take 96% of the row, and space-between turns the other 4% into the gap.
 */
const styles = StyleSheet.create({
  names: { flexDirection: 'row', justifyContent: 'space-between' },
  name: { width: '48%' },
  end: { marginTop: 10, gap: spacing[400] },
});
