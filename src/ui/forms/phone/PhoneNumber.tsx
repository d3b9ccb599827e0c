import { lazy, Suspense } from 'react';
import type { StyleProp, TextInputProps, TextStyle, ViewStyle } from 'react-native';
import { FieldFrame } from '../FieldFrame';
import { FieldInput } from '../FieldInput';

export interface PhoneNumberProps {
  /** In international form, "+" and digits, or empty. */
  value?: string;
  onChangeText?: (value: string) => void;
  /** The number was left, not the choice of its country. */
  onBlur?: TextInputProps['onBlur'];
  label?: string;
  countryLabel?: string;
  placeholder?: string;
  errorMessage?: string;
  disable?: boolean;
  style?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

// The numbering plans of all countries are too much to load before somebody types a number.
const PhoneNumberFields = lazy(() => import('./PhoneNumberFields'));

/** A phone number: a choice of the country above the number itself. */
export function PhoneNumber(props: PhoneNumberProps) {
  return (
    <Suspense fallback={<LoadingFields {...props} />}>
      <PhoneNumberFields {...props} />
    </Suspense>
  );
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
