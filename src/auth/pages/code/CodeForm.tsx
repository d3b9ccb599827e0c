/*
 * Connects the code input with the sending of the code and the request for a new one. A full input
 * calls `submit`, which locks the form, waits for `onSubmit`, shows a text if it failed, and then
 * empties the cells whatever the outcome. `Helper` calls `resend` once its countdown is over. Both
 * catch the failures of their callbacks and turn them into the one `error` under the cells.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { track } from '../../../analytics/productAnalytics';
import { OrvText } from '../../../ui/orv/OrvText';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { VerificationCodeError } from '../../errors';
import { authI18n, translationKeys } from '../../i18n/authI18n';
import { OtpInput, type OtpInputRef } from '../OneTimeCodeInput';
import { Helper } from './Helper';

interface CodeFormProps {
  /** Fails with a `VerificationCodeError` as its message. */
  onSubmit: (code: string) => Promise<void>;
  onResend: () => Promise<void>;
  /** As the user may see it: see `maskEmail`. */
  email: string;
  subTitle?: string;
}

const { enterCodePageKeys, errorMessages } = translationKeys.auth.authKeys;
const texts = errorMessages.verificationCode;

/** Failures with a text of their own. All others read as a wrong code. */
const submitFailures: { [failure: string]: string } = {
  [VerificationCodeError.tooManyAttempts]: texts.tooManyAttempts,
  [VerificationCodeError.expiredVerificationCode]: texts.expiredCode,
  [VerificationCodeError.requestTimeout]: texts.requestTimeoutError,
  [VerificationCodeError.unknownError]: texts.unknownError,
  [VerificationCodeError.limitExceeded]: texts.limitExceeded,
};

const messageOf = (error: unknown) => (error instanceof Error ? error.message : 'Unknown error');

/** Takes the six digits from an e-mail, and sends them with the last one. */
export function CodeForm({ onSubmit, onResend, email, subTitle }: CodeFormProps) {
  const input = useRef<OtpInputRef>(null);
  const [error, setError] = useState('');
  const [isSubmitting, setIsSubmitting] = useState(false);

  // `clear` does not report to `onTextChange`, so an error set just before stays visible. The
  // focus has to be asked for because `blurOnFilled` took it away when the code was complete.
  const startAnew = () => {
    input.current?.clear();
    input.current?.focus();
  };

  const submit = async (code: string) => {
    // Disables the input and the resend link, so no second code can go out while this one is on
    // its way.
    setIsSubmitting(true);
    try {
      await onSubmit(code);
    } catch (failure) {
      const message = messageOf(failure);
      track('pexa-sso', { message: 'pexa-link-user-error', error: message });
      const key = submitFailures[message];
      // Every failure is tracked above. This second event marks those that are shown as a wrong
      // code.
      if (!key) track('pexa-sso', { message: 'pexa-link-user-invalid-otp' });
      setError(authI18n.string(key ?? texts.invalidCode));
    }
    setIsSubmitting(false);
    startAnew();
  };

  // Does not pass a failure of `onResend` on, so `Helper` starts its countdown again either way.
  const resend = async () => {
    setError('');
    startAnew();
    try {
      await onResend();
    } catch (failure) {
      const isLimit = messageOf(failure) === VerificationCodeError.limitExceeded;
      setError(authI18n.string(isLimit ? texts.limitExceeded : texts.unknownError));
    }
  };

  // `onTextChange` also reports an empty code when the user deletes the last digit. The error
  // stays then, and goes with the next digit entered.
  return (
    <View style={styles.form}>
      <OrvText style={CommonTextStyles.subtitle1Text}>
        {authI18n.string(enterCodePageKeys.enterVerificationText, { email })}
      </OrvText>
      {subTitle ? <OrvText style={CommonTextStyles.body4Text}>{subTitle}</OrvText> : null}
      <OtpInput
        ref={input}
        blurOnFilled
        disabled={isSubmitting}
        error={error}
        onTextChange={(code) => code && setError('')}
        onFilled={submit}
      />
      <Helper disabled={isSubmitting} onResend={resend} />
    </View>
  );
}

const styles = StyleSheet.create({ form: { width: '100%', gap: 16 } });
