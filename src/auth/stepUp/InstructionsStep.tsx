/*
 * Shows the first page of the step-up window: the instructions, then an envelope beside the e-mail
 * address. It holds no state and sends nothing: `StepUpModal` owns the button that asks for the
 * code, and passes down the error of a failed try. That error comes as a translation key and is
 * shown below the address as an alert.
 */
import { StyleSheet, View } from 'react-native';
import { OrvText } from '../../ui/orv/OrvText';
import { generateTestID } from '../../ui/theme/testIds';
import { CommonTextStyles } from '../../ui/theme/textStyles';
import { authI18n, translationKeys } from '../i18n/authI18n';
import { OTP_ERROR_COLOR } from '../pages/code/OtpChar';
import { EnvelopeSVG } from './EnvelopeSVG';

/**
 * The address is displayed as given, so it must be masked before it gets here.
 */
interface InstructionsStepProps {
  maskedEmail: string;
  /** The key of a text, or nothing. */
  error: string;
}

const { instructions, emailInstructions } = translationKeys.auth.stepUpModal.instructionsStep;

/** Says where the code will go. */
export function InstructionsStep({ maskedEmail, error }: InstructionsStepProps) {
  return (
    <View style={styles.step}>
      <OrvText style={CommonTextStyles.subtitle1Text}>{authI18n.string(instructions)}</OrvText>
      <View style={styles.row}>
        <EnvelopeSVG />
        <View style={styles.address}>
          <OrvText style={CommonTextStyles.body1StrongText}>
            {authI18n.string(translationKeys.auth.authKeys.labels.email)}
          </OrvText>
          <OrvText style={CommonTextStyles.body2Text}>
            {authI18n.string(emailInstructions, { email: maskedEmail })}
          </OrvText>
        </View>
      </View>
      {error ? (
        <OrvText
          {...generateTestID('step-up-send-code-error')}
          accessibilityLabel={authI18n.string(error)}
          role="alert"
          style={[CommonTextStyles.body2Text, styles.error]}
        >
          {authI18n.string(error)}
        </OrvText>
      ) : null}
    </View>
  );
}

/**
 * `flex: 1` leaves the address the width beside the envelope, so a long text wraps within the row.
 */
const styles = StyleSheet.create({
  step: { gap: 24, padding: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  address: { flex: 1, gap: 4 },
  error: { color: OTP_ERROR_COLOR },
});
