import { View } from 'react-native';
import { Field } from '../../../ui/forms/Field';
import type { Form, FormValues } from '../../../ui/forms/useForm';
import { OrvText } from '../../../ui/orv/OrvText';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { useAction } from '../../../ui/useAction';
import { authI18n, translationKeys } from '../../i18n/authI18n';
import { authPageStyles } from '../frame/authPageStyles';
import { TextButton } from '../frame/TextButton';

interface EmailedCodeProps<Values extends FormValues & { code: string }> {
  email: string;
  form: Form<Values>;
  onResend: () => Promise<void>;
}

const { enterCodePageKeys, labels } = translationKeys.auth.authKeys;

/** The field for a code from an e-mail: whom that went to, and a way to get another. */
export function EmailedCode<Values extends FormValues & { code: string }>({
  email,
  form,
  onResend,
}: EmailedCodeProps<Values>) {
  // Only the newest code is good: a second press would make the first e-mail's one useless.
  const { run: resend } = useAction(onResend);
  return (
    <>
      <OrvText style={[CommonTextStyles.body4Text, authPageStyles.spacerSm]}>
        {authI18n.string(enterCodePageKeys.enterVerificationText, { email })}
      </OrvText>
      <View style={authPageStyles.spacerLg}>
        <Field
          field={{ name: 'code', type: 'TEXT', label: authI18n.string(labels.enterCode) }}
          form={form}
          autoComplete="one-time-code"
          autoFocus
        />
      </View>
      <TextButton
        title={authI18n.string(translationKeys.buttons.buttonKeys.resendCode)}
        onPress={resend}
      />
    </>
  );
}
