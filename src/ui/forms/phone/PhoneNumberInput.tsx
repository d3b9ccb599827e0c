import { AsYouType, type CountryCode, getCountryCallingCode } from 'libphonenumber-js/min';
import { useState } from 'react';
import type { StyleProp, TextInputProps, TextStyle } from 'react-native';
import { generateTestID } from '../../theme/testIds';
import { FieldInput } from '../FieldInput';

interface PhoneNumberInputProps {
  country: CountryCode;
  /** In international form, or empty. */
  value: string;
  onChange: (value: string) => void;
  onBlur?: TextInputProps['onBlur'];
  onSubmitEditing?: TextInputProps['onSubmitEditing'];
  placeholder?: string;
  isDisabled?: boolean;
  testID?: string;
  hasError?: boolean;
  style?: StyleProp<TextStyle>;
}

/** Shows the country's calling code and takes the rest of the number, in groups as it is written. */
export function PhoneNumberInput(props: PhoneNumberInputProps) {
  const { country, value, onChange, testID, isDisabled } = props;
  const [typed, setTyped] = useState('');
  const isTypedCurrent = typed !== '' && toInternational(typed, country) === value;
  const shown = isTypedCurrent ? typed : format(value, country);

  const change = (text: string) => {
    const next = toInternational(text, country);
    // Grouping the digits again after a deletion or a change in the middle would move the cursor.
    const isEditedInside = text.startsWith('+') && !text.startsWith(shown);
    setTyped(isEditedInside ? text : format(next, country));
    onChange(next);
  };

  return (
    <FieldInput
      {...(testID ? generateTestID(testID) : undefined)}
      // Its caption names it.
      accessibilityLabel={undefined}
      value={shown}
      onChangeText={change}
      onBlur={(event) => {
        setTyped('');
        props.onBlur?.(event);
      }}
      onSubmitEditing={props.onSubmitEditing}
      // As in `Field`, where it says why.
      submitBehavior="blurAndSubmit"
      blurOnSubmit={false}
      placeholder={props.placeholder}
      keyboardType="phone-pad"
      autoComplete="tel"
      editable={!isDisabled}
      aria-disabled={isDisabled}
      hasError={props.hasError}
      style={props.style}
    />
  );
}

function format(value: string, country: CountryCode): string {
  return new AsYouType().input(value) || `+${getCountryCallingCode(country)}`;
}

/** The number in international form, or an empty text while there is no more than a calling code. */
function toInternational(text: string, country: CountryCode): string {
  // The cursor may have stood before the calling code.
  const [before = '', after] = text.split('+').map((part) => part.replace(/\D/g, ''));
  const digits = (after ?? '') + before;
  if (getCountryCallingCode(country).startsWith(digits)) return '';
  if (after !== undefined) return `+${digits}`;
  const typing = new AsYouType(country);
  typing.input(digits);
  return typing.getNumberValue() ?? '';
}
