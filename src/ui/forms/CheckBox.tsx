/*
 * Draws a pressable box with a label and, below, an error. The state lives here, but a change of
 * `enabled` from outside overrides it; a press flips it, unless `disablePress` is set, and then
 * reports the new value. The look of the box is left to `CheckBoxMark`, which gets the state and
 * the pallet.
 */
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { OrvText } from '../orv/OrvText';
import { OrvTouchableOpacity } from '../orv/OrvTouchableOpacity';
import { grays } from '../theme/tokens';
import { CheckBoxMark, type CheckBoxPallet } from './CheckBoxMark';
import { sharedFormStyles } from './sharedFormStyles';

export interface CheckBoxProps {
  /** The box follows this only when it changes, and keeps its own state otherwise. */
  enabled?: boolean;
  label?: ReactNode;
  /** Called after every press with the new value. */
  onPress?: (isChecked: boolean) => void;
  /** A press only reports: the caller changes the box through `enabled`. */
  disablePress?: boolean;
  /** Ignores presses, and shows it. */
  isDisabled?: boolean;
  /** Anything else draws "DEFAULT". */
  pallet?: string;
  errorMessage?: string;
  testID?: string;
  accessibilityLabel?: string;
  elementId?: string;
  style?: StyleProp<ViewStyle>;
  togglerStyle?: StyleProp<ViewStyle>;
  togglerBox?: StyleProp<ViewStyle>;
  enabledStyle?: StyleProp<ViewStyle>;
  disabledStyle?: StyleProp<ViewStyle>;
}

export function CheckBox(props: CheckBoxProps) {
  const { enabled, label, errorMessage, isDisabled, accessibilityLabel = '' } = props;
  const pallet: CheckBoxPallet =
    props.pallet === 'GRADIENT' || props.pallet === 'CIRCLE' ? props.pallet : 'DEFAULT';
  const [isChecked, setIsChecked] = useState(Boolean(enabled));
  // The `enabled` last acted on. Comparing with it, not with `isChecked`, is what lets a press
  // stand: with `enabled` fixed at false, as `MapFormFields` passes it, a pressed box stays
  // checked through later renders.
  const [followed, setFollowed] = useState(enabled);
  // Set while rendering, so React renders again at once and the old state isn't shown first.
  // `setFollowed` has to run here, or the condition would stay true and the renders would never
  // end.
  if (enabled !== followed) {
    setFollowed(enabled);
    // When `enabled` is taken away, the box keeps what it showed last.
    if (enabled !== undefined) setIsChecked(enabled);
  }

  const inlineError = errorMessage && ` ${errorMessage}`;

  const press = () => {
    if (!props.disablePress) setIsChecked(!isChecked);
    // `isChecked` is still the value of this render, so the report is the opposite of what was
    // shown, also with `disablePress`, where the box itself hasn't moved.
    props.onPress?.(!isChecked);
  };

  return (
    <View style={[pallet !== 'DEFAULT' && styles.spaced, props.style]}>
      <OrvTouchableOpacity
        onPress={press}
        disabled={isDisabled}
        accessibilityRole="checkbox"
        ariaState={{ 'aria-checked': isChecked, 'aria-disabled': isDisabled }}
        accessibilityLabel={accessibilityLabel}
        testID={props.testID}
        id={props.elementId}
        style={[styles.row, isDisabled && styles.dimmed, props.togglerStyle]}
      >
        <CheckBoxMark
          isChecked={isChecked}
          pallet={pallet}
          style={[props.togglerBox, isChecked ? props.enabledStyle : props.disabledStyle]}
        />
        <View style={[styles.label, pallet !== 'DEFAULT' && styles.wideLabel]}>
          {typeof label === 'string' ? <OrvText style={styles.text}>{label}</OrvText> : label}
        </View>
      </OrvTouchableOpacity>
      {inlineError ? (
        <OrvText role="alert" style={sharedFormStyles.signUpCheckbox}>
          {inlineError}
        </OrvText>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  spaced: { marginBottom: 18 },
  // Easier to hit than the box is high, without taking more room.
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 7, marginVertical: -7 },
  dimmed: { opacity: 0.5 },
  label: { flexShrink: 1, justifyContent: 'center' },
  wideLabel: { flexGrow: 1 },
  text: { color: grays.textGray },
});
