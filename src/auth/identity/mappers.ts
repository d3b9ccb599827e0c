import type { SignUpValues } from './types';

/** An account's user name is its e-mail address. */
export function mapToCognitoSignUpParams(values: SignUpValues) {
  const { givenName, familyName, email, phoneNumber, password } = values;
  return {
    username: email,
    password,
    attributes: {
      email,
      given_name: givenName,
      family_name: familyName,
      phone_number: phoneNumber,
    },
  };
}
