import type { TextInputProps } from 'react-native';

/** What a field asks for, in the words of the form descriptions. */
export type AutoCompleteType =
  | 'fname'
  | 'lname'
  | 'email'
  | 'tel'
  | 'password'
  | 'off'
  | 'street-address'
  | 'city'
  | 'state'
  | 'country'
  | 'postal-code';

/**
 * The same in the words that phones and browsers both know. They have none in common for cities
 * and states.
 */
export const autofillHints: { [type in AutoCompleteType]: TextInputProps['autoComplete'] } = {
  fname: 'given-name',
  lname: 'family-name',
  email: 'email',
  tel: 'tel',
  password: 'current-password',
  off: 'off',
  'street-address': 'street-address',
  city: undefined,
  state: undefined,
  country: 'country',
  'postal-code': 'postal-code',
};
