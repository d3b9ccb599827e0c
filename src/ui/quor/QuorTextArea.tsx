import { useId, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { OrvText } from '../orv/OrvText';
import { color, fontFamily } from '../theme/tokens';

export interface QuorTextAreaProps {
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  value?: string;
  onChangeText?: (text: string) => void;
  errorMessage?: string;
  errorMessageStyle?: StyleProp<TextStyle>;
  warningMessage?: string;
  successMessage?: string;
  isDisabled?: boolean;
  inputStyle?: StyleProp<TextStyle>;
  /** Has to give the field its room: the frame is only as high as its success line. */
  inputContainerStyle?: StyleProp<ViewStyle>;
}

/** The box is 64 high whatever size of text the phone is set to. */
const MAX_SCALE = 1.25;

/** One line of text, with a label in its box that makes way when the field is in use. */
export function QuorTextArea(props: QuorTextAreaProps) {
  const { label = '', value, errorMessage, isDisabled } = props;
  const [isFocused, setFocused] = useState(false);
  const errorId = useId();
  const isRaised = isFocused || value !== '';

  return (
    <View style={[styles.frame, props.inputContainerStyle]}>
      <OrvText
        aria-hidden
        maxFontSizeMultiplier={MAX_SCALE}
        style={[styles.label, isRaised ? styles.raised : styles.resting, props.labelStyle]}
      >
        {label}
      </OrvText>
      {isDisabled && <View style={styles.shield} />}
      <TextInput
        aria-label={label}
        aria-invalid={Boolean(errorMessage)}
        aria-describedby={errorMessage ? errorId : undefined}
        accessibilityHint={errorMessage}
        maxFontSizeMultiplier={MAX_SCALE}
        value={value}
        onChangeText={props.onChangeText}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        editable={!isDisabled}
        style={[
          styles.input,
          Boolean(errorMessage) && styles.invalid,
          props.inputStyle,
          isDisabled && styles.disabled,
        ]}
      />
      {Boolean(props.warningMessage) && (
        <OrvText style={[styles.message, styles.warning]}>{props.warningMessage}</OrvText>
      )}
      {Boolean(errorMessage) && (
        <OrvText
          role="alert"
          nativeID={errorId}
          style={[styles.message, styles.error, props.errorMessageStyle]}
        >
          {errorMessage}
        </OrvText>
      )}
      {Boolean(props.successMessage) && (
        <OrvText style={styles.success}>{props.successMessage}</OrvText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { paddingTop: 18 },
  label: { position: 'absolute', backgroundColor: color.white, color: '#555' },
  raised: { fontSize: 12, left: 17, top: 30 },
  resting: { fontSize: 15, left: 15, top: 18, paddingVertical: 24 },
  shield: { position: 'absolute', width: '100%', height: 90, zIndex: 2 },
  input: {
    position: 'absolute',
    top: 18,
    width: '100%',
    height: 64,
    zIndex: 1,
    fontFamily: fontFamily.AktivGrotesk,
    fontSize: 16,
    lineHeight: 20,
    letterSpacing: 0.3,
    // Without one it would follow the phone's dark mode, on a white page.
    color: color.lightForeground1,
    paddingLeft: 15,
    // Clear of the label, which stays in the box above the text.
    paddingTop: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: color.lightStroke1,
  },
  invalid: { borderColor: color.lightError2 },
  disabled: { borderColor: 'rgb(234, 234, 234)', color: '#494F55', backgroundColor: 'transparent' },
  message: { position: 'absolute', top: 80, marginTop: 10 },
  warning: { color: 'yellow' },
  error: { color: color.lightError2 },
  success: { color: color.lightSuccess2 },
});
