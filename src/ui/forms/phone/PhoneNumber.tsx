import type { StyleProp, TextInputProps, TextStyle, ViewStyle } from 'react-native';
import { lazyPart } from '../../lazyPart';
import { FieldFrame } from '../FieldFrame';
import { FieldInput } from '../FieldInput';

export interface PhoneNumberProps {
  /** In international form, "+" and digits, or empty. */
  value?: string;
  onChangeText?: (value: string) => void;
  /** The number was left, not the choice of its country. */
  onBlur?: TextInputProps['onBlur'];
  onSubmitEditing?: TextInputProps['onSubmitEditing'];
  label?: string;
  countryLabel?: string;
  placeholder?: string;
  errorMessage?: string;
  disable?: boolean;
  style?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Takes the same room, so that the form doesn't jump. */
function LoadingFields({ countryLabel = 'Country Code', label, containerStyle }: PhoneNumberProps) {
  return (
    <>
      <FieldFrame label={countryLabel} containerStyle={containerStyle}>
        <FieldInput editable={false} />
      </FieldFrame>
      <FieldFrame label={label} containerStyle={containerStyle}>
        <FieldInput editable={false} />
      </FieldFrame>
    </>
  );
}

/**
 * A phone number: a choice of the country above the number itself. The numbering plans of all
 * countries are too much to load before somebody types a number.
 */
export const PhoneNumber = lazyPart<PhoneNumberProps>(
  () => import('./PhoneNumberFields').then((module) => module.default),
  LoadingFields,
);
