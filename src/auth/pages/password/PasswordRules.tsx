/*
 * Shows the caller's instructions and, while the `passwordReuseRestriction` flag is on, one more
 * translated sentence. `ResetPasswordForm` uses that same sentence as its complaint about a
 * password used before, whatever the flag says.
 */
import { FeatureFlagsEnum } from '../../../flags/featureFlag';
import useDecision from '../../../flags/useDecision';
import { OrvText } from '../../../ui/orv/OrvText';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { authI18n, translationKeys } from '../../i18n/authI18n';

/** What a new password has to be like. */
export function PasswordRules({ instructions }: { instructions: string }) {
  const { decision } = useDecision(FeatureFlagsEnum.passwordReuseRestriction);
  const { resetPasswordRequirement } = translationKeys.auth.authKeys.helperText;
  return (
    <OrvText style={CommonTextStyles.body4Text}>
      {instructions}
      {decision.enabled && ` ${authI18n.string(resetPasswordRequirement)}`}
    </OrvText>
  );
}
