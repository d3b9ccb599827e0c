/*
 * Draws the back button of a header; where it leads is decided by the caller's `onPress`.
 */
import { StyleSheet } from 'react-native';
import { OrvIcomoonIcon } from '../../ui/icons/OrvIcomoonIcon';
import { OrvTouchableOpacity } from '../../ui/orv/OrvTouchableOpacity';
import { color, fontSize } from '../../ui/theme/tokens';

export function BackArrow({ onPress }: { onPress: () => void }) {
  return (
    <OrvTouchableOpacity onPress={onPress} accessibilityLabel="Back" style={styles.button}>
      <OrvIcomoonIcon name="arrow_back" size={fontSize.xxLarge} color={color.lightForeground2} />
    </OrvTouchableOpacity>
  );
}

/**
 * The area to touch is fixed at 48 by 48, whatever the size of the icon.
 */
const styles = StyleSheet.create({
  button: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
});
