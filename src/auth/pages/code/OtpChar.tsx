/*
 * Draws a single cell from its props: a caret if the next character goes here, otherwise the
 * character, a bullet in its place, or a faded placeholder. It keeps no state, and a press is
 * handed up to `onPress`, with which the input focuses its hidden field.
 */
import { type ColorValue, Pressable, StyleSheet } from 'react-native';
import { OrvText } from '../../../ui/orv/OrvText';
import { generateTestID } from '../../../ui/theme/testIds';
import { color, grays } from '../../../ui/theme/tokens';
import type { Theme } from '../OneTimeCodeInput';
import { VerticalStick } from './VerticalStick';

interface OtpCharProps {
  index: number;
  /** The entered character, or the placeholder's. */
  char: string;
  isPlaceholderCell: boolean;
  /** The next character goes here. */
  isFocusedInput: boolean;
  /**
   * Also true for the last cell of a full code, which has no caret.
   */
  isFocusedContainer: boolean;
  hasError: boolean;
  disabled: boolean;
  secureTextEntry: boolean;
  hideStick: boolean;
  focusColor: ColorValue;
  focusStickBlinkingDuration?: number;
  /**
   * The type comes from the module that imports this one. Imported as a type alone, it makes no
   * cycle at run time.
   */
  theme: Theme;
  onPress: () => void;
}

/**
 * Shared with the input, so that the message under the cells has the colour of their borders.
 */
export const OTP_ERROR_COLOR = '#EB1B2E';

/** One cell of a code input. It only shows what the field behind the cells holds. */
export function OtpChar(props: OtpCharProps) {
  const { index, char, isPlaceholderCell, isFocusedContainer, hasError, disabled, theme } = props;
  // A placeholder is not masked by `secureTextEntry` and does not get the filled style.
  const isFilled = Boolean(char) && !isPlaceholderCell;
  // Later styles win, so the red border of an error covers the focus colour and whatever the theme
  // sets. The `tabIndex` keeps the cells out of the tab order, where the hidden field stands for
  // all of them.
  return (
    <Pressable
      {...generateTestID(`otp-input-char-${index}`)}
      disabled={disabled}
      onPress={props.onPress}
      tabIndex={-1}
      style={[
        styles.cell,
        theme.pinCodeContainerStyle,
        isFocusedContainer && { borderColor: props.focusColor },
        isFocusedContainer && theme.focusedPinCodeContainerStyle,
        isFilled && theme.filledPinCodeContainerStyle,
        disabled && (theme.disabledPinCodeContainerStyle ?? styles.disabled),
        hasError && styles.inError,
      ]}
    >
      {props.isFocusedInput && !props.hideStick ? (
        <VerticalStick
          focusColor={props.focusColor}
          style={theme.focusStickStyle}
          focusStickBlinkingDuration={props.focusStickBlinkingDuration}
        />
      ) : (
        <OrvText
          style={[
            styles.char,
            theme.pinCodeTextStyle,
            isPlaceholderCell && [styles.placeholder, theme.placeholderTextStyle],
          ]}
        >
          {isFilled && props.secureTextEntry ? '•' : char}
        </OrvText>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  cell: {
    flex: 1,
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: '#DFDFDE',
    borderRadius: 12,
  },
  disabled: { backgroundColor: grays.light },
  inError: { borderColor: OTP_ERROR_COLOR },
  char: { fontSize: 28, color: color.lightForeground1 },
  placeholder: { opacity: 0.5 },
});
