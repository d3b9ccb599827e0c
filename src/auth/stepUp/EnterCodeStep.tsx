/*
 * Shows where the code went, takes it, and has `stepUpService` check it once the input is filled,
 * with no button to press. While the check runs, `isSubmitting` disables the input and the resend
 * helper. Success calls `onVerified`, failure shows a translated reason that goes away with
 * typing, and either way the input is emptied afterwards.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { OrvText } from '../../ui/orv/OrvText';
import { CommonTextStyles } from '../../ui/theme/textStyles';
import { useIsMounted } from '../../ui/useIsMounted';
import { authI18n, translationKeys } from '../i18n/authI18n';
import { Helper } from '../pages/code/Helper';
import { OtpInput, type OtpInputRef } from '../pages/OneTimeCodeInput';
import { stepUpService } from './stepUpService';
import { getCodeFailureText, isTooManyAttempts } from './stepUpTexts';

interface EnterCodeStepProps {
  maskedEmail: string;
  onVerified: () => void;
}

const { enterVerificationText } = translationKeys.auth.authKeys.enterCodePageKeys;

/** Takes the e-mailed code, and checks it with its last digit. */
export function EnterCodeStep({ maskedEmail, onVerified }: EnterCodeStepProps) {
  const input = useRef<OtpInputRef>(null);
  const [error, setError] = useState('');
  const [isSubmitting, setIsSubmitting] = useState(false);
  const isOpen = useIsMounted();

  // The handle is null while the input isn't mounted, hence the `?.`: the window may have closed
  // during a request.
  const startAnew = () => {
    input.current?.focus();
    input.current?.clear();
  };

  const submit = async (code: string) => {
    setIsSubmitting(true);
    try {
      await stepUpService.verifyCode(code);
      // Who has closed the window meanwhile no longer wants what it was for.
      if (isOpen.current) onVerified();
    } catch (failure) {
      setError(authI18n.string(getCodeFailureText(failure)));
    }
    setIsSubmitting(false);
    startAnew();
  };

  const resend = async () => {
    setError('');
    startAnew();
    try {
      await stepUpService.resendCode();
    } catch (failure) {
      // `getCodeFailureText` speaks of refused codes: it would call LIMIT_EXCEEDED, for one, an
      // invalid code, though none was entered. So a resend shows just the failure that reads the
      // same for both.
      if (isTooManyAttempts(failure)) setError(authI18n.string(getCodeFailureText(failure)));
    }
  };

  return (
    <View style={styles.step}>
      <OrvText style={CommonTextStyles.subtitle1Text}>
        {authI18n.string(enterVerificationText, { email: maskedEmail })}
      </OrvText>
      <OtpInput
        ref={input}
        blurOnFilled
        disabled={isSubmitting}
        error={error}
        onTextChange={() => setError('')}
        onFilled={submit}
      />
      <Helper disabled={isSubmitting} onResend={resend} />
    </View>
  );
}

const styles = StyleSheet.create({ step: { gap: 16, padding: 16 } });
