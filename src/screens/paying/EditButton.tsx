/*
 * Renders one of two buttons: the edit button while the section is closed, and an arrow with the
 * closing text while it is open. Both call the same onPress, and the parent owns the open state,
 * so it has to flip isOpen itself.
 */
import { StyleSheet } from 'react-native';
import { appI18n } from '../../i18n/i18n';
import { translationKeys } from '../../i18n/laterTexts';
import { OrvIcomoonIcon } from '../../ui/icons/OrvIcomoonIcon';
import { OrvButton } from '../../ui/orv/OrvButton';
import { OrvText } from '../../ui/orv/OrvText';
import { OrvTouchableOpacity } from '../../ui/orv/OrvTouchableOpacity';
import { paymentStyles } from './paymentStyles';

const { close, edit } = translationKeys.ActionItems;

/** Opens what can be changed, and closes it again. */
export function EditButton({ isOpen, onPress }: { isOpen?: boolean; onPress: () => void }) {
  // A missing isOpen counts as closed.
  if (!isOpen) {
    return (
      <OrvButton
        pallet="edit"
        showIcon
        title={appI18n.string(edit)}
        onPress={onPress}
        styles={paymentStyles.editButton}
      />
    );
  }
  return (
    <OrvTouchableOpacity style={styles.close} onPress={onPress}>
      <OrvIcomoonIcon name="angle-left" />
      <OrvText>{appI18n.string(close)}</OrvText>
    </OrvTouchableOpacity>
  );
}

/**
 * The minimum height keeps the row easy to press, though it holds just an icon and a word.
 */
const styles = StyleSheet.create({
  close: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 40 },
});
