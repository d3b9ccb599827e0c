/*
 * Shows the e-mail field, the box for remembering the address and the submit button. A press
 * starts the form's submit and stores or clears the remembered address. The submit handler trims
 * the address, gives it to the parent, fetches a captcha result and passes both to the `onSubmit`
 * prop. What comes back decides where a failure appears: beside the field or as a toast. Moving to
 * another page on success is left to the caller.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { track } from '../../../analytics/productAnalytics';
import { CheckBox } from '../../../ui/forms/CheckBox';
import { Field } from '../../../ui/forms/Field';
import type { FormFieldDescriptor } from '../../../ui/forms/FormFieldDescriptor';
import { useForm } from '../../../ui/forms/useForm';
import { useToaster } from '../../../ui/forms/useToaster';
import { OrvText } from '../../../ui/orv/OrvText';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { trimFormValues } from '../../../utils/validation';
import type { RecaptchaResult } from '../../captcha/recaptcha';
import { useExecuteRecaptcha } from '../../captcha/useExecuteRecaptcha';
import { authI18n, translationKeys } from '../../i18n/authI18n';
import { failureText } from '../forms/failureText';
import { SubmitButton } from '../forms/SubmitButton';
import { enterEmailSchema } from '../forms/schemas';
import { AgreementSection } from '../frame/AgreementSection';
import { authPageStyles } from '../frame/authPageStyles';
import { FormTitle } from '../frame/FormTitle';
import { authPersistingService } from './authPersistingService';

/**
 * A failure without `isEmailError` is shown as a toast, with an empty text if there is no message.
 */
export interface EnterEmailResult {
  success: boolean;
  errorMessage?: string;
  /** The message is about the address, and stands beside it. */
  isEmailError?: boolean;
}

interface EnterEmailFormProps {
  email: string;
  setEmail: (email: string) => void;
  formTitle: string;
  formBody: string;
  shouldShowAgreementSection?: boolean;
  /**
   * Gets the trimmed address. It may report a failure in its result or by rejecting, and both
   * reach the user.
   */
  onSubmit: (email: string, captcha?: RecaptchaResult) => Promise<EnterEmailResult>;
  submitBtn?: string;
}

const { labels } = translationKeys.auth.authKeys;

/**
 * As a function it looks up the label at each call, not once when the module loads. `as const`
 * keeps the name as the literal 'email', while `satisfies` checks the shape of the list.
 */
const getEnterEmailFormFields = () =>
  [
    {
      name: 'email',
      type: 'TEXT',
      keyboardType: 'email-address',
      autoCompleteType: 'email',
      placeholder: '',
      label: authI18n.string(labels.email),
    },
  ] as const satisfies readonly FormFieldDescriptor[];

/** Asks for an e-mail address, and hands it on with a captcha result. */
export function EnterEmailForm(props: EnterEmailFormProps) {
  const { setEmail, formTitle, formBody, shouldShowAgreementSection = false, submitBtn } = props;
  const [isRemembered, setIsRemembered] = useState(true);
  const { toast, toaster } = useToaster();
  const executeRecaptcha = useExecuteRecaptcha();

  const form = useForm({
    initialValues: { email: props.email },
    validationSchema: enterEmailSchema,
    onSubmit: async (values, { setFieldError }) => {
      const { email } = trimFormValues(values);
      // Comes before the captcha and the request, so the parent has the address even if one of
      // them fails.
      setEmail(email);
      try {
        // Inside the `try`, so that a captcha that fails ends in a toast and `onSubmit` is not
        // called.
        const captcha = await executeRecaptcha('check_email');
        track('recaptcha-token-generated', { action: 'check_email' });
        const result = await props.onSubmit(email, captcha);
        if (result.success) return;
        if (result.isEmailError) setFieldError('email', result.errorMessage);
        else toast(result.errorMessage ?? '');
      } catch (error) {
        toast(failureText(error));
      }
    },
  });

  // The address is stored at the press, without waiting for the outcome of the submit. With the
  // box unticked an empty string takes the place of the one remembered before.
  const press = () => {
    form.submit();
    authPersistingService.saveLastEmail(isRemembered ? form.values.email : '');
  };

  // The agreement section changes the spacing around it: with it the box gets a small gap above
  // and the button a large one, without it the button gets the small one.
  return (
    <View style={authPageStyles.fill} role="form">
      <FormTitle>{formTitle}</FormTitle>
      <OrvText style={[CommonTextStyles.body4Text, authPageStyles.spacerSm]}>{formBody}</OrvText>
      <View style={authPageStyles.spacerLg}>
        {getEnterEmailFormFields().map((field) => (
          <Field key={field.name} field={field} form={form} autoComplete="email" />
        ))}
      </View>
      {shouldShowAgreementSection && <AgreementSection />}
      <CheckBox
        pallet="GRADIENT"
        style={shouldShowAgreementSection && authPageStyles.spacerSm}
        enabled={isRemembered}
        label={authI18n.string(labels.saveId)}
        accessibilityLabel={authI18n.string(labels.saveId)}
        onPress={setIsRemembered}
      />
      <View style={shouldShowAgreementSection ? authPageStyles.spacerLg : authPageStyles.spacerSm}>
        <SubmitButton
          title={submitBtn}
          onPress={press}
          isLoading={form.isSubmitting}
          testID="enter-email-button"
          accessibilityLabel="submit entered email"
        />
      </View>
      {toaster}
    </View>
  );
}
