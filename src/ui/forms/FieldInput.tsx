/*
 * Wraps a `TextInput` with the parts that depend on its surroundings: the names from `FieldNames`,
 * the lock from `FormLock`, and border and background for focus, lock and error. Focus is the only
 * state held here.
 */
import { type ComponentProps, type Ref, use, useState } from 'react';
import { StyleSheet, TextInput } from 'react-native';
import { color, fontSize, grays } from '../theme/tokens';
import { FieldNames } from './FieldNames';
import { FormLock } from './FormLock';
import { sharedFormStyles } from './sharedFormStyles';

interface FieldInputProps extends ComponentProps<typeof TextInput> {
  hasError?: boolean;
  ref?: Ref<TextInput>;
}

/** The input box of the form fields: blue while it has the focus, red while it is in error. */
export function FieldInput({ hasError, onFocus, onBlur, style, ...rest }: FieldInputProps) {
  const [isFocused, setIsFocused] = useState(false);
  const { labelId, messageId, message } = use(FieldNames);
  // Either source locks. A missing `editable` counts as editable, and `editable={true}` can't open
  // a locked form, since the result is set after `rest`.
  const isLocked = use(FormLock) || rest.editable === false;
  return (
    <TextInput
      placeholderTextColor={grays.normal}
      aria-labelledby={labelId}
      aria-describedby={messageId}
      accessibilityHint={message}
      {...rest}
      editable={!isLocked}
      onFocus={(event) => {
        setIsFocused(true);
        onFocus?.(event);
      }}
      onBlur={(event) => {
        // The caller's handler still has to run: `Field` learns through it that the field was
        // left.
        setIsFocused(false);
        onBlur?.(event);
      }}
      aria-invalid={hasError}
      style={[
        sharedFormStyles.inputBoxStyles,
        styles.text,
        isLocked && styles.readOnly,
        isFocused && styles.focused,
        style,
        hasError && sharedFormStyles.inputErrorContainer,
      ]}
    />
  );
}

const styles = StyleSheet.create({
  text: {
    color: grays.textGray,
    fontSize: fontSize.xNormal,
    backgroundColor: color.white,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  readOnly: { backgroundColor: color.lightBackground2 },
  focused: { borderColor: color.primary500 },
});
