import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { ToasterType } from '../../../config/enums';
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import type { SessionUser } from '../../../types/user';
import { CheckBox } from '../../../ui/forms/CheckBox';
import { OrvText } from '../../../ui/orv/OrvText';
import { color, fontSize } from '../../../ui/theme/tokens';
import { useAction } from '../../../ui/useAction';
import { useSmsConsent } from '../../lot/bid/useSmsConsent';
import type { SetError } from '../useReports';
import { AccountInfoHeader } from './AccountInfoHeader';

const keys = translationKeys.Account.userProfilePage.userProfilePageKeys;

interface CommunicationPreferencesProps {
  user: SessionUser;
  setError: SetError;
}

/** Whether the house may send the user text messages. */
export function CommunicationPreferences({ user, setError }: CommunicationPreferencesProps) {
  const save = useSmsConsent();
  /** What the user has just chosen, until it is saved or has failed to be. */
  const [chosen, setChosen] = useState<boolean>();
  const wish = useRef(false);
  const { run: carryOut } = useAction(async () => {
    let sent: boolean;
    let success: boolean;
    do {
      sent = wish.current;
      ({ success } = await save({ sub: user.id, smsConsent: sent }));
    } while (wish.current !== sent);
    setChosen(undefined);
    if (success) setError(ToasterType.success, appI18n.string(keys.successMessage));
    else setError(ToasterType.error);
  });
  /** Another press during the save counts after it. */
  const choose = (smsConsent: boolean) => {
    wish.current = smsConsent;
    setChosen(smsConsent);
    carryOut();
  };
  const label = appI18n.string(keys.smsConsentLabel);
  return (
    <>
      <AccountInfoHeader title={appI18n.string(keys.commPrefs)} />
      <CheckBox
        pallet="GRADIENT"
        label={label}
        accessibilityLabel={label}
        enabled={chosen ?? Boolean(user.smsConsent)}
        disablePress
        onPress={choose}
        testID="sms-consent"
      />
      <OrvText style={styles.description}>{appI18n.string(keys.smsConsentDescription)}</OrvText>
    </>
  );
}

const styles = StyleSheet.create({
  description: { fontSize: fontSize.small, color: color.lightForeground3 },
});
