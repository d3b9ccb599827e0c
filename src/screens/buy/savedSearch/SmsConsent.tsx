/*
 * Collects the phone number and the agreement that text messages need. Both values live in the
 * owner's form and go back through change; the one thing kept here is whether the user has
 * unticked the box, which brings up an error. SaveSearchMainCard mounts this block while it is
 * needed, so switching text messages off forgets that error.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FeatureFlag } from '../../../flags/featureFlag';
import { useFeatureFlag } from '../../../flags/useFeatureFlag';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import { CheckBox } from '../../../ui/forms/CheckBox';
import { PhoneNumber } from '../../../ui/forms/phone/PhoneNumber';
import { OrvText } from '../../../ui/orv/OrvText';
import { color } from '../../../ui/theme/tokens';
import type { SaveSearchForm } from './useSavedSearch';

interface SmsConsentProps {
  form: SaveSearchForm;
  change: (changes: Partial<SaveSearchForm>) => void;
  errorPhoneMessage?: string;
}

const { search, singleLot } = translationKeys;

/** Asks for a number, and for the consent to text messages. */
export function SmsConsent({ form, change, errorPhoneMessage }: SmsConsentProps) {
  // With this flag on, the number is shown but cannot be edited here.
  const isStepUpRequired = useFeatureFlag(FeatureFlag.stepUpRequirement);
  // Starts as false even though the box may be unticked, so no error shows before the user has
  // touched it.
  const [hasWithdrawn, setHasWithdrawn] = useState(false);
  const agree = (hasAgreedToTerms: boolean) => {
    // Ticking the box clears the error, unticking it shows the error.
    setHasWithdrawn(!hasAgreedToTerms);
    change({ hasAgreedToTerms });
  };
  return (
    <View style={styles.block}>
      <PhoneNumber
        value={form.phoneNumber}
        onChangeText={(phoneNumber) => change({ phoneNumber })}
        placeholder={appI18n.string(singleLot.bid.bidKeys.phoneRequired)}
        errorMessage={errorPhoneMessage}
        disable={isStepUpRequired}
      />
      <CheckBox
        enabled={form.hasAgreedToTerms}
        label={appI18n.string(search.notificationAgreement)}
        accessibilityLabel={appI18n.string(search.notificationAgreement)}
        onPress={agree}
      />
      {hasWithdrawn && (
        <OrvText role="alert" style={[styles.small, styles.error]}>
          {appI18n.string(search.termsOfServiceError)}
        </OrvText>
      )}
      <OrvText style={styles.small}>{appI18n.string(search.termsOfService)}</OrvText>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 8 },
  small: { fontSize: 11, color: color.lightForeground3 },
  error: { color: color.lightError2 },
});
