/*
 * Stacks caption, input and message, and tells the input through `FieldNames` which texts belong
 * to it, so that `FieldInput` and `OrvPicker` can point screen readers at them. `MessageRoom`,
 * which `Field` turns on, decides whether the message line takes room even when it is empty.
 */
import { createContext, type ReactNode, use, useId } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { OrvText } from '../orv/OrvText';
import { generateTestID } from '../theme/testIds';
import { color, fontSize } from '../theme/tokens';
import { FieldNames } from './FieldNames';
import { sharedFormStyles } from './sharedFormStyles';

/** Whether each field keeps room for one line of message, so that a form stays where it is. */
export const MessageRoom = createContext(false);

interface FieldFrameProps {
  label?: string;
  errorMessage?: string;
  /** Gives way to the error. */
  helperText?: string;
  nativeID?: string;
  containerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The block of one form field: its caption, its input, and a line that helps or complains. */
export function FieldFrame(props: FieldFrameProps) {
  const { label, errorMessage, helperText, nativeID, containerStyle, children } = props;
  const [labelId, messageId] = [useId(), useId()];
  // An empty `errorMessage` counts as none, so the helper text shows again.
  const message = errorMessage || helperText;
  const hasRoom = use(MessageRoom);
  // An id is passed on only if the text that bears it is drawn; otherwise the input would refer to
  // nothing. Error and helper text can share `messageId`, as they never show together.
  const names = {
    labelId: label ? labelId : undefined,
    ...(message ? { messageId, message } : undefined),
  };

  return (
    <View
      style={[sharedFormStyles.inputContainer, hasRoom && styles.closed, containerStyle]}
      nativeID={nativeID}
    >
      {label ? (
        <OrvText nativeID={labelId} style={styles.caption}>
          {label}
        </OrvText>
      ) : null}
      <FieldNames value={names}>{children}</FieldNames>
      <View style={hasRoom && styles.room}>
        {errorMessage ? (
          <OrvText
            role="alert"
            style={[sharedFormStyles.errorText, hasRoom && styles.inRoom]}
            {...generateTestID(errorMessage)}
            accessibilityLabel={errorMessage}
            nativeID={messageId}
          >
            {errorMessage}
          </OrvText>
        ) : null}
        {helperText && !errorMessage ? (
          <OrvText
            style={sharedFormStyles.helperText}
            {...generateTestID(helperText)}
            accessibilityLabel={helperText}
            nativeID={messageId}
          >
            {helperText}
          </OrvText>
        ) : null}
      </View>
    </View>
  );
}

/**
 * `room` stands in for the margin that `closed` removes. Its 28 include 8 of padding, so 20 are
 * left for the message, and a higher one makes the field grow.
 */
const styles = StyleSheet.create({
  caption: { fontSize: fontSize.normal, color: color.black, marginBottom: 6 },
  closed: { marginBottom: 0 },
  room: { minHeight: 28, paddingBottom: 8 },
  inRoom: { marginTop: 4 },
});
