/*
 * Shows a centred check mark above a heading and a sentence, both fixed translated texts; it takes
 * no props and keeps no state.
 */
import { StyleSheet, View } from 'react-native';
import { appI18n, translationKeys } from '../../i18n/i18n';
import { OrvIcomoonIcon } from '../../ui/icons/OrvIcomoonIcon';
import { OrvText } from '../../ui/orv/OrvText';
import { color, fontSize, fontWeight } from '../../ui/theme/tokens';

/**
 * These are keys, not texts: `appI18n.string` looks each one up while the body is drawn, so
 * nothing is translated when the module loads.
 */
const { success, successExplain } = translationKeys.Account.balance.modal;

/** The last step of a withdrawal. */
export function SuccessBody() {
  return (
    <View style={styles.body}>
      <OrvIcomoonIcon name="Checkmark-Circle-1" size={40} color={color.greenSuccess} />
      <OrvText style={styles.heading}>{appI18n.string(success)}</OrvText>
      <OrvText style={styles.sentence}>{appI18n.string(successExplain)}</OrvText>
    </View>
  );
}

const styles = StyleSheet.create({
  body: { alignItems: 'center', gap: 12, padding: 16 },
  heading: { fontSize: fontSize.huge, fontWeight: fontWeight.bolder },
  sentence: { fontSize: fontSize.normal, fontWeight: fontWeight.bold, textAlign: 'center' },
});
