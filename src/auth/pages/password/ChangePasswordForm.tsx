/*
 * Lets a signed-in user replace the password, given the current one. A submission passes the
 * schema, then goes through `sendOnce` to the service, and ends in `onChangePassword` or in an
 * error text. The request can outlast both the form and the session it was sent from, so the code
 * after it asks `isOpen` and `isCurrent` before it reports anything.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getFailureMessage } from '../../../api/http/failures';
import { followSession } from '../../../platform/identity/sessionEntries';
import { useAppSelector } from '../../../store/hooks';
import { Field } from '../../../ui/forms/Field';
import { sharedFormStyles } from '../../../ui/forms/sharedFormStyles';
import { useForm } from '../../../ui/forms/useForm';
import { OrvText } from '../../../ui/orv/OrvText';
import { showToast } from '../../../ui/orv/toasts/showToast';
import { useIsMounted } from '../../../ui/useIsMounted';
import { authI18n, translationKeys } from '../../i18n/authI18n';
import { selectUser } from '../../session/selectors';
import { passwordField } from '../forms/passwordField';
import { SubmitButton } from '../forms/SubmitButton';
import { changePasswordSchema } from '../forms/schemas';
import { useSendOnce } from '../forms/useSendOnce';
import { authPageStyles } from '../frame/authPageStyles';
import { keepFocusOnPress } from '../frame/keepFocusOnPress';
import { AccountOfPassword } from './AccountOfPassword';
import { changePasswordService } from './changePasswordService';
import { isRight } from './isRight';
import { PasswordRules } from './PasswordRules';

interface OpenFormProps {
  /** Called for every new password, though its form may have been closed meanwhile. */
  onChangePassword?: () => void;
  /** Called when the form has done its work. */
  onClose?: () => void;
}

interface ChangePasswordFormProps extends OpenFormProps {
  /** Whether the modal around the form is open. A closed form forgets what was typed. */
  visible?: boolean;
}

const { fields, instructions, submit } = translationKeys.auth.changePasswordModal;

const initialValues = { currentPassword: '', password: '', confirmPassword: '' };

/**
 * A function, so that the labels are looked up at each render and not once at loading. `as const`
 * keeps the names as literal types, which must match the keys of `initialValues`.
 */
const formFields = () =>
  [
    { name: 'currentPassword', ...passwordField, label: authI18n.string(fields.current.label) },
    { name: 'password', ...passwordField, label: authI18n.string(fields.newPassword.label) },
    {
      name: 'confirmPassword',
      ...passwordField,
      label: authI18n.string(fields.confirmPassword.label),
    },
  ] as const;

export function ChangePasswordForm({ visible = true, ...props }: ChangePasswordFormProps) {
  // A change of `visible` changes the key, so React drops the old `OpenForm` and mounts a fresh
  // one. The error text and the requests remembered by `useSendOnce` go with it, but a submission
  // under way runs on.
  return <OpenForm key={String(visible)} {...props} />;
}

function OpenForm({ onChangePassword, onClose }: OpenFormProps) {
  const isOpen = useIsMounted();
  const [error, setError] = useState('');
  const email = useAppSelector(selectUser)?.email;
  const sendOnce = useSendOnce();

  const form = useForm({
    initialValues,
    validationSchema: changePasswordSchema,
    validateOnChange: true,
    onSubmit: async ({ currentPassword, password }) => {
      setError('');
      // Has to come before the `await`: it ties this submission to the session in which it was
      // made.
      const isCurrent = followSession();
      try {
        // Say "A" is to become "B" and the answer is lost. "B" is then remembered and
        // `wasAccepted` is asked at once. If that can't tell either, the next try may be refused
        // because "A" is no longer current; as "B" is remembered, it is asked again, and a yes
        // counts as success.
        await sendOnce({
          id: password,
          send: () => changePasswordService(currentPassword, password),
          // Changing the new password into itself takes the new one to be the present one.
          wasAccepted: () => isRight(changePasswordService(password, password)),
        });
      } catch (failure) {
        const { commonAWSError } = translationKeys.auth.authKeys.errorMessages;
        const text = getFailureMessage(failure) ?? authI18n.string(commonAWSError);
        // An open form shows the failure itself. A closed one can't, so a toast does, unless the
        // session has changed: then nobody is told.
        if (isOpen.current) setError(text);
        else if (isCurrent()) showToast({ type: 'error', text1: text });
        return false;
      }
      // Asks about the session only, so a form closed in the meantime still reports its success.
      if (isCurrent()) onChangePassword?.();
      return true;
    },
    onSaved: onClose,
  });

  // Brings its own `keepFocusOnPress`, which the sign-in pages get from `AuthPageWrapper`.
  return (
    <View style={[authPageStyles.formContainer, styles.inModal]} role="form" {...keepFocusOnPress}>
      {email ? <AccountOfPassword email={email} /> : null}
      {formFields().map((field) => (
        <Field
          key={field.name}
          field={field}
          form={form}
          autoComplete={field.name === 'currentPassword' ? 'current-password' : 'new-password'}
        />
      ))}
      <PasswordRules instructions={authI18n.string(instructions)} />
      <OrvText role="alert" style={sharedFormStyles.errorText}>
        {error}
      </OrvText>
      <View style={[authPageStyles.buttonContainer, authPageStyles.spacerSm]}>
        <SubmitButton
          title={authI18n.string(submit)}
          onPress={form.submit}
          isLoading={form.isSubmitting}
          testID="change-password-button"
        />
      </View>
    </View>
  );
}

/**
 * Overrides the vertical centring of `formContainer`, as it comes later in the style array.
 */
const styles = StyleSheet.create({
  inModal: { justifyContent: 'flex-start', paddingBottom: 32 },
});
