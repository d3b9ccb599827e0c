import { StyleSheet, View } from 'react-native';
import { OrvText } from '../../../ui/orv/OrvText';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { useAction } from '../../../ui/useAction';
import { authI18n, translationKeys } from '../../i18n/authI18n';
import { TextButton } from '../frame/TextButton';
import { useCountdown } from './useCountdown';

const RESEND_WAIT = 30_000;

const { resendTimeout, stillNoCode } = translationKeys.auth.stepUpModal.enterCodeStep;

interface HelperProps {
  disabled: boolean;
  onResend?: () => Promise<void>;
}

/** Offers a new code once the first one has had its time to arrive. */
export function Helper({ disabled, onResend }: HelperProps) {
  const { timer, reset, isActive } = useCountdown(RESEND_WAIT);
  // Only the newest code is good: a second press would make the first e-mail's one useless.
  const { run: resend, isRunning } = useAction(async () => {
    await onResend?.();
    reset();
  });

  if (isActive) {
    return (
      <OrvText style={CommonTextStyles.body4Text}>
        {authI18n.string(resendTimeout, { timer })}
      </OrvText>
    );
  }

  return (
    <View style={styles.row}>
      <OrvText style={CommonTextStyles.body4Text}>{authI18n.string(stillNoCode)}</OrvText>
      <TextButton
        title={authI18n.string(translationKeys.buttons.buttonKeys.resendCode)}
        onPress={resend}
        disabled={disabled || isRunning}
      />
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 6 } });
