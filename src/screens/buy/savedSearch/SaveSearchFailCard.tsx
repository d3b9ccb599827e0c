/*
 * Shows a centred, general failure text; SaveSearchModal holds it as its second card and turns to
 * it once the outcome is 'failed'.
 */
import { StyleSheet, View } from 'react-native';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import { OrvText } from '../../../ui/orv/OrvText';
import { CommonTextStyles } from '../../../ui/theme/textStyles';

/** Says that the search could not be saved, changed or deleted. */
export function SaveSearchFailCard() {
  // The alert role lets assistive technology announce the text when the card appears.
  return (
    <View style={styles.card}>
      <OrvText
        role="alert"
        style={[CommonTextStyles.subtitle2Text, CommonTextStyles.centerAlignText]}
      >
        {appI18n.string(translationKeys.Account.balance.errors.generic)}
      </OrvText>
    </View>
  );
}

const styles = StyleSheet.create({ card: { paddingHorizontal: 45, paddingVertical: 35 } });
