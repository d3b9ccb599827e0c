/*
 * Draws a row of cells for a one-time code and lays an invisible text field over them. What is
 * typed, pasted or autofilled goes from that field to `useOtpInput`, which strips and cuts it and
 * keeps the result as `text`. The cells are worked out anew from `text` and the focus at each draw
 * and hold nothing themselves. A press on a cell puts the focus in the field, and a parent can do
 * the same, or change the text, through the ref.
 */
import { type Ref, useId, useImperativeHandle } from 'react';
import {
  type ColorValue,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { OrvText } from '../../ui/orv/OrvText';
import { authI18n, translationKeys } from '../i18n/authI18n';
import { OTP_ERROR_COLOR, OtpChar } from './code/OtpChar';
import { useOtpInput } from './code/useOtpInput';

export interface Theme {
  containerStyle?: StyleProp<ViewStyle>;
  pinCodeContainerStyle?: StyleProp<ViewStyle>;
  pinCodeTextStyle?: StyleProp<TextStyle>;
  focusStickStyle?: StyleProp<ViewStyle>;
  focusedPinCodeContainerStyle?: StyleProp<ViewStyle>;
  /**
   * Comes after the focused style and wins over it. A cell that shows a placeholder does not count
   * as filled.
   */
  filledPinCodeContainerStyle?: StyleProp<ViewStyle>;
  /**
   * Replaces the default grey background instead of adding to it.
   */
  disabledPinCodeContainerStyle?: StyleProp<ViewStyle>;
  placeholderTextStyle?: StyleProp<TextStyle>;
}

export interface OtpInputRef {
  /** Empties the cells without telling `onTextChange`. */
  clear: () => void;
  focus: () => void;
  /**
   * The value is stripped and cut like typed text, but neither `onTextChange` nor `onFilled` is
   * called.
   */
  setValue: (value: string) => void;
}

export interface OtpInputProps {
  /**
   * The default of 6 stands here and in `useOtpInput`, and the two must agree: one sets the number
   * of cells, the other the length at which the text is cut.
   */
  numberOfDigits?: number;
  type?: 'numeric' | 'alphanumeric';
  /**
   * Drops typed changes and presses on the cells. `clear` and `setValue` still work.
   */
  disabled?: boolean;
  autoFocus?: boolean;
  /** Shown under the cells, whose borders turn red. */
  error?: string;
  secureTextEntry?: boolean;
  /** No caret. */
  hideStick?: boolean;
  focusColor?: ColorValue;
  focusStickBlinkingDuration?: number;
  /** Its characters stand in the empty cells. */
  placeholder?: string;
  theme?: Theme;
  /**
   * Spread after the field's own props, so an `onChangeText` given here replaces the handler that
   * feeds the cells. `style` is merged instead.
   */
  textInputProps?: TextInputProps;
  onTextChange?: (text: string) => void;
  /**
   * Called after `onTextChange`, with the stripped code, and after the blur if `blurOnFilled` is
   * set.
   */
  onFilled?: (text: string) => void;
  blurOnFilled?: boolean;
  ref?: Ref<OtpInputRef>;
}

/**
 * Takes a code that was sent to the user. One invisible field behind the cells does the typing,
 * pasting and autofill, and is the only part that a screen reader meets.
 */
export function OtpInput(props: OtpInputProps) {
  const { numberOfDigits = 6, type = 'numeric', disabled = false, autoFocus = true } = props;
  const { error, secureTextEntry = false, focusColor = 'blue', placeholder } = props;
  const { theme = {}, textInputProps } = props;
  const field = useOtpInput(props);
  const { text, isFocused, focusedInputIndex, clear, focus, setTextWithRef } = field;
  const errorId = useId();
  // With no dependency list the handle is renewed at each render, so `setValue` follows the
  // current `type` and `numberOfDigits`.
  useImperativeHandle(props.ref, () => ({ clear, focus, setValue: setTextWithRef }));

  const lastIndex = numberOfDigits - 1;
  const isComplete = text.length === numberOfDigits;
  const cells = Array.from({ length: numberOfDigits }, (_, index) => {
    // With the placeholder "123" and the text "9", the cells read 9, 2, 3 and then stay blank.
    const isPlaceholderCell = Boolean(placeholder) && !text[index];
    // The caret's index is the length of the text: "123" puts it in cell 3. A full code of six
    // gives 6, which matches no cell, so the last cell keeps the focus border without a caret.
    const isCaretCell = index === focusedInputIndex && !disabled && isFocused;
    return (
      <OtpChar
        key={index}
        index={index}
        char={(isPlaceholderCell ? placeholder?.[index] : text[index]) ?? ''}
        isPlaceholderCell={isPlaceholderCell}
        isFocusedInput={isCaretCell}
        isFocusedContainer={isCaretCell || (isComplete && index === lastIndex && isFocused)}
        hasError={Boolean(error)}
        disabled={disabled}
        secureTextEntry={secureTextEntry}
        hideStick={props.hideStick ?? false}
        focusColor={focusColor}
        focusStickBlinkingDuration={props.focusStickBlinkingDuration}
        theme={theme}
        onPress={field.handlePress}
      />
    );
  });

  return (
    <View style={[styles.container, theme.containerStyle]}>
      <View style={styles.row} aria-hidden>
        {cells}
      </View>
      {error ? (
        <OrvText role="alert" nativeID={errorId} testID="otp-input-error" style={styles.error}>
          {error}
        </OrvText>
      ) : null}
      <View style={styles.fieldArea}>
        <TextInput
          ref={field.input}
          testID="otp-input-hidden"
          value={text}
          onChangeText={field.handleTextChange}
          inputMode={type === 'numeric' ? 'numeric' : 'text'}
          autoComplete="one-time-code"
          autoFocus={autoFocus}
          secureTextEntry={secureTextEntry}
          onFocus={field.handleFocus}
          onBlur={field.handleBlur}
          aria-label={authI18n.string(translationKeys.auth.authKeys.labels.enterCode)}
          aria-invalid={Boolean(error)}
          aria-describedby={error ? errorId : undefined}
          caretHidden
          {...textInputProps}
          style={[styles.field, textInputProps?.style]}
        />
      </View>
    </View>
  );
}

/**
 * The field's height of 60 equals that of a cell in `OtpChar`.
 */
const styles = StyleSheet.create({
  container: { width: '100%' },
  row: { flexDirection: 'row', gap: 10 },
  error: { marginTop: 8, color: OTP_ERROR_COLOR },
  // As large as the cells, so that the offers of autofill appear beside them. Presses go through.
  fieldArea: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  field: { width: '100%', height: 60, opacity: 0 },
});
