import { parsePhoneNumberFromString } from 'libphonenumber-js/min';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { fontSize } from '../../theme/tokens';
import { FieldFrame } from '../FieldFrame';
import { OrvPicker } from '../OrvPicker';
import { sharedFormStyles } from '../sharedFormStyles';
import { countryCodeChoices, isCountry } from './countryCodes';
import type { PhoneNumberProps } from './PhoneNumber';
import { PhoneNumberInput } from './PhoneNumberInput';

export default function PhoneNumberFields(props: PhoneNumberProps) {
  const { value = '', onChangeText, countryLabel = 'Country Code', label, disable } = props;
  const [country, setCountry] = useState(() => parsePhoneNumberFromString(value)?.country ?? 'US');

  return (
    <>
      <FieldFrame
        nativeID="phoneNumberCountry"
        label={countryLabel}
        containerStyle={props.containerStyle}
      >
        <OrvPicker
          testID="phone-number-country-code"
          pickerItems={countryCodeChoices}
          selectedValue={country}
          onValueChange={(picked) => {
            // The number belonged to the country before.
            onChangeText?.('');
            if (isCountry(picked)) setCountry(picked);
          }}
          disabled={disable}
          pickerStyles={sharedFormStyles.pickerInputContainer}
        />
      </FieldFrame>
      <FieldFrame
        nativeID="phoneNumber"
        label={label}
        errorMessage={props.errorMessage}
        containerStyle={props.containerStyle}
      >
        {onChangeText ? (
          <PhoneNumberInput
            key={country}
            country={country}
            value={value}
            onChange={onChangeText}
            onBlur={props.onBlur}
            onSubmitEditing={props.onSubmitEditing}
            placeholder={props.placeholder}
            isDisabled={disable}
            testID={props.testID}
            hasError={Boolean(props.errorMessage)}
            style={[styles.input, props.style]}
          />
        ) : null}
      </FieldFrame>
    </>
  );
}

const styles = StyleSheet.create({
  input: { color: '#4A4F54', fontSize: fontSize.xNormal },
});
