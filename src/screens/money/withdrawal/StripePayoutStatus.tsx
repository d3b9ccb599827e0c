/*
 * Draws a card in the colours of success, with a check mark, the name of the payout account, the
 * word for complete, and an edit button. It is given no status and checks none, so it may be
 * rendered only once the account is complete. WithdrawMultiStepModal sees to that before it gets
 * to WithdrawACHModal.
 */
import { StyleSheet, View } from 'react-native';
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import { OrvIcomoonIcon } from '../../../ui/icons/OrvIcomoonIcon';
import { OrvButton } from '../../../ui/orv/OrvButton';
import { OrvText } from '../../../ui/orv/OrvText';
import { color, fontSize, fontWeight } from '../../../ui/theme/tokens';

const { sellerPayoutAccount, complete } =
  translationKeys.Account.userProfilePage.userProfilePageKeys;

/** Tells that the payout account is set up, and leads to where it is changed. */
export function StripePayoutStatus({ onPressEdit }: { onPressEdit?: () => void }) {
  // Where the payout data holds no URL, onPressEdit is undefined; the card looks the same then.
  return (
    <View style={styles.card}>
      <View style={styles.circle}>
        <OrvIcomoonIcon name="check-circle" size={20} color={color.lightSuccess2} />
      </View>
      <View style={styles.texts}>
        <OrvText style={styles.name}>{`${appI18n.string(sellerPayoutAccount)}:`}</OrvText>
        <OrvText style={styles.text}>{appI18n.string(complete)}</OrvText>
      </View>
      <OrvButton
        title={appI18n.string(translationKeys.Account.balance.edit)}
        pallet="white-round"
        onPress={onPressEdit}
        styles={styles.button}
        textStyles={styles.buttonText}
      />
    </View>
  );
}

/**
 * The texts take what width is left, which holds the button at the far edge. The icon of 20 with 8
 * of padding on both sides makes 36, and a radius of 18 is half of that, so the three have to
 * change together for the circle to stay round.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    width: '100%',
    padding: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: color.lightSuccess2,
    backgroundColor: color.lightSuccess25,
  },
  circle: { padding: 8, borderRadius: 18, backgroundColor: color.lightSuccess100 },
  texts: { flex: 1 },
  name: { fontSize: fontSize.normal, fontWeight: fontWeight.bold, color: color.lightSuccess900 },
  text: { fontSize: fontSize.normal, color: color.lightSuccess900 },
  button: {
    minHeight: 44,
    paddingHorizontal: 20,
    borderColor: color.lightSuccess900,
    backgroundColor: color.lightSuccess900,
  },
  buttonText: { color: color.white },
});
