/*
 * Lets the user allow or refuse text messages with a check box that follows the tap. A tap is
 * filed as a wish under the user's id, and the save runs as that wish's callback. The result comes
 * back to the tap handler, which reports it through setError, for success as well as failure.
 * Until there is a wish, the box shows the consent stored with the user.
 */
import { StyleSheet } from 'react-native';
import { selectUser } from '../../../auth/session/selectors';
import { ToasterType } from '../../../config/enums';
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import { useAppStore } from '../../../store/hooks';
import type { SessionUser } from '../../../types/user';
import { CheckBox } from '../../../ui/forms/CheckBox';
import { OrvText } from '../../../ui/orv/OrvText';
import { color, fontSize } from '../../../ui/theme/tokens';
import { useWish, wish } from '../../../ui/wishes';
import { useSmsConsent } from '../../lot/bid/useSmsConsent';
import type { SetError } from '../useReports';
import { AccountInfoHeader } from './AccountInfoHeader';

/**
 * Names the wish as well as the check box in tests. Reading and filing the wish must use the same
 * name, or the box wouldn't follow the tap.
 */
const CONSENT = 'sms-consent';

const keys = translationKeys.Account.userProfilePage.userProfilePageKeys;

interface CommunicationPreferencesProps {
  user: SessionUser;
  setError: SetError;
}

/** Whether the house may send the user text messages. */
export function CommunicationPreferences({ user, setError }: CommunicationPreferencesProps) {
  // The store itself and not a selected user: the callback below may run later and has to see who
  // is signed in at that moment.
  const store = useAppStore();
  const save = useSmsConsent();
  const chosen = useWish(user.id, CONSENT);
  // If the user has changed by the time the callback runs, it returns success: false without
  // saving, and the error is reported.
  const choose = async (isChosen: boolean) => {
    const { success } = await wish(user.id, CONSENT, isChosen, async (smsConsent) => {
      // A wish that was waiting isn't the next user's.
      if (selectUser(store.getState())?.id !== user.id) return { success: false };
      return save({ sub: user.id, smsConsent });
    });
    if (success) setError(ToasterType.success, appI18n.string(keys.successMessage));
    else setError(ToasterType.error);
  };
  const label = appI18n.string(keys.smsConsentLabel);
  // The wish wins unless it is null or undefined. A wish of false over a stored consent of true
  // shows an empty box, where || would bring the tick back.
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
        testID={CONSENT}
      />
      <OrvText style={styles.description}>{appI18n.string(keys.smsConsentDescription)}</OrvText>
    </>
  );
}

const styles = StyleSheet.create({
  description: { fontSize: fontSize.small, color: color.lightForeground3 },
});
