import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { OrvText } from '../orv/OrvText';
import { generateTestID } from '../theme/testIds';
import { color, fontSize } from '../theme/tokens';
import { sharedFormStyles } from './sharedFormStyles';

interface FieldFrameProps {
  label?: string;
  /** Native id of the caption, by which the input says what it is called. */
  labelId?: string;
  errorMessage?: string;
  /** Gives way to the error. */
  helperText?: string;
  nativeID?: string;
  containerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The block of one form field: its caption, its input, and a line that helps or complains. */
export function FieldFrame(props: FieldFrameProps) {
  const { label, labelId, errorMessage, helperText, nativeID, containerStyle, children } = props;
  return (
    <View style={[sharedFormStyles.inputContainer, containerStyle]} nativeID={nativeID}>
      {label ? (
        <OrvText nativeID={labelId} style={styles.caption}>
          {label}
        </OrvText>
      ) : null}
      {children}
      {errorMessage ? (
        <OrvText role="alert" style={sharedFormStyles.errorText} {...generateTestID(errorMessage)}>
          {errorMessage}
        </OrvText>
      ) : null}
      {helperText && !errorMessage ? (
        <OrvText style={sharedFormStyles.helperText} {...generateTestID(helperText)}>
          {helperText}
        </OrvText>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  caption: { fontSize: fontSize.normal, color: color.black, marginBottom: 6 },
});
