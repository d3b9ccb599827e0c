import { StyleSheet } from 'react-native';
import { OrvText } from '../../../ui/orv/OrvText';
import { OrvTouchableOpacity } from '../../../ui/orv/OrvTouchableOpacity';
import { color, fontSize } from '../../../ui/theme/tokens';

interface TextActionProps {
  text: string;
  /** Says what it acts on, where the text alone doesn't. */
  label?: string;
  onPress: () => void;
  isDangerous?: boolean;
}

/** A word that can be pressed, beside what it changes. */
export function TextAction({ text, label, onPress, isDangerous }: TextActionProps) {
  return (
    <OrvTouchableOpacity onPress={onPress} accessibilityLabel={label ?? text} hitSlop={12}>
      <OrvText style={[styles.text, isDangerous && styles.dangerous]}>{text}</OrvText>
    </OrvTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: fontSize.normal, textDecorationLine: 'underline', color: color.primary500 },
  dangerous: { color: color.dangerous },
});
