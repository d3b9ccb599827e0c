/*
 * Joins a `FieldFrame` for caption and messages with a `FieldInput` for typing, and adds an eye
 * button when the field is a password. Props that belong to the frame or to the button are picked
 * out; the others travel on to the `TextInput`. The text itself is the caller's, and only whether
 * it is hidden is kept here.
 */
import { type ComponentProps, useState } from 'react';
import { type StyleProp, StyleSheet, type TextInput, View, type ViewStyle } from 'react-native';
import { OrvIcomoonIcon } from '../icons/OrvIcomoonIcon';
import { OrvTouchableOpacity } from '../orv/OrvTouchableOpacity';
import { fontSize, grays } from '../theme/tokens';
import { type AutoCompleteType, autofillHints } from './autofillHints';
import { FieldFrame } from './FieldFrame';
import { FieldInput } from './FieldInput';

export interface TextboxProps extends ComponentProps<typeof TextInput> {
  label?: string;
  errorMessage?: string;
  helperText?: string;
  /** A red border without a message. */
  showError?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  autoCompleteType?: AutoCompleteType;
  /** Without effect on the phone. */
  typeForInput?: string;
}

/** A labelled text field of one line. Passwords can be shown and hidden again. */
export function Textbox(props: TextboxProps) {
  // What isn't named here travels on to the input, so `typeForInput` is taken out under a name
  // that isn't used.
  const {
    label,
    errorMessage,
    helperText,
    showError,
    containerStyle,
    secureTextEntry,
    autoCompleteType,
    typeForInput: _,
    style,
    ...inputProps
  } = props;
  // Read from the prop at the first render only; afterwards the eye button changes it.
  const [isTextHidden, setIsTextHidden] = useState(secureTextEntry);

  // An `autoComplete` given directly wins over the one looked up from `autoCompleteType`, because
  // it comes later.
  return (
    <FieldFrame
      label={label}
      errorMessage={errorMessage}
      helperText={helperText}
      containerStyle={containerStyle}
    >
      <View>
        <FieldInput
          autoComplete={autoCompleteType && autofillHints[autoCompleteType]}
          {...inputProps}
          secureTextEntry={secureTextEntry && isTextHidden}
          hasError={Boolean(errorMessage) || showError}
          style={[secureTextEntry && styles.withToggle, style]}
        />
        {secureTextEntry ? (
          <OrvTouchableOpacity
            style={styles.toggle}
            onPress={() => setIsTextHidden(!isTextHidden)}
            accessibilityLabel="Show password"
            ariaState={{ 'aria-checked': !isTextHidden }}
            accessibilityRole="switch"
          >
            <OrvIcomoonIcon
              name={isTextHidden ? 'eye' : 'eye-slash'}
              size={fontSize.xNormal}
              color={grays.navTextGray}
            />
          </OrvTouchableOpacity>
        ) : null}
      </View>
    </FieldFrame>
  );
}

/**
 * The button lies over the right end of the input, so `withToggle` keeps the text from running
 * under it.
 */
const styles = StyleSheet.create({
  withToggle: { paddingRight: 46 },
  toggle: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: 0,
    paddingHorizontal: 15,
    justifyContent: 'center',
  },
});
