/*
 * Renders a text inside a touchable that gets the role, the test id and the disabled state. The
 * area that takes a press reaches 12 units beyond the text on every side, so neighbours that are
 * closer than that can overlap with it.
 */
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { OrvText } from '../../../ui/orv/OrvText';
import { OrvTouchableOpacity } from '../../../ui/orv/OrvTouchableOpacity';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { color } from '../../../ui/theme/tokens';

interface TextButtonProps {
  title: string;
  onPress: () => void;
  /** "link" where it leads to another page. */
  role?: 'button' | 'link';
  disabled?: boolean;
  testID?: string;
  /**
   * Applied last, so a colour given here also replaces the one that marks a disabled button.
   */
  textStyle?: StyleProp<TextStyle>;
}

/** An underlined text to press. */
export function TextButton(props: TextButtonProps) {
  const { title, onPress, role = 'button', disabled, testID, textStyle } = props;
  return (
    <OrvTouchableOpacity
      role={role}
      onPress={onPress}
      disabled={disabled}
      ariaState={{ 'aria-disabled': disabled }}
      testID={testID}
      hitSlop={12}
    >
      <OrvText style={[styles.title, disabled && styles.disabled, textStyle]}>{title}</OrvText>
    </OrvTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  title: { ...CommonTextStyles.body2Text, textDecorationLine: 'underline' },
  disabled: { color: color.lightForeground3 },
});
