/*
 * Puts an `OrvPicker` into a `FieldFrame` and passes choices on to the form. The choice comes back
 * from the form through `value`; nothing is stored here.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import type { FilterOption } from '../../config/options';
import { FieldFrame } from './FieldFrame';
import { OrvPicker } from './OrvPicker';
import { sharedFormStyles } from './sharedFormStyles';

interface OldPickerProps {
  label?: string;
  errorMessage?: string;
  value?: string;
  /** The choice shown while there is no value. */
  defaultValue?: string;
  pickerValues?: readonly FilterOption[];
  name?: string;
  setFieldValue?: (name: string, value: string) => void;
  /** Told of each choice after the form has it. Without it no picker is drawn. */
  onValueChange?: (value: string) => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The labelled drop-down of forms. */
export function OldPicker(props: OldPickerProps) {
  const { label, errorMessage, value, defaultValue, pickerValues, containerStyle } = props;
  const { name = '', setFieldValue, onValueChange } = props;

  const pick = (picked: string) => {
    // If either handler is absent the choice is dropped, so none is reported that the form didn't
    // get.
    if (!setFieldValue || !onValueChange) return;
    setFieldValue(name, picked);
    onValueChange(picked);
  };

  // An empty `value` falls back to `defaultValue`, then to the first option. With options 'a' and
  // 'b' and neither set, 'a' is shown, but `isDefault` is true and the form still holds nothing
  // until a choice is made.
  return (
    <FieldFrame label={label} errorMessage={errorMessage} containerStyle={containerStyle}>
      {pickerValues && onValueChange ? (
        <OrvPicker
          selectedValue={value || defaultValue || pickerValues[0]?.value}
          isDefault={!value}
          pickerItems={pickerValues}
          onValueChange={pick}
          testID={`orv-common-picker-${label ?? ''}`}
          pickerStyles={[
            sharedFormStyles.pickerInputContainer,
            containerStyle,
            errorMessage ? sharedFormStyles.inputErrorContainer : undefined,
          ]}
        />
      ) : null}
    </FieldFrame>
  );
}
