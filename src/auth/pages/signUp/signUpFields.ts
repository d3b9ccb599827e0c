/*
 * Builds the translated descriptions of the sign-up fields, grouped the way SignUpForm lays them
 * out.
 */
import type { FormFieldDescriptor } from '../../../ui/forms/FormFieldDescriptor';
import { authI18n, translationKeys } from '../../i18n/authI18n';
import { passwordField } from '../forms/passwordField';
import type { SignUpFormValues } from './useCreateAccount';

const { labels } = translationKeys.auth.authKeys;

/** Each placeholder is the field's first value: only the e-mail address has one. */
export const getAuthSignUpFormFields = (initialValues: SignUpFormValues) => {
  // The name, label and placeholder come after the spread, so rest can add settings but not
  // replace these three. Without rest the field is plain text.
  const describe = (
    name: keyof SignUpFormValues,
    label: string,
    rest: Omit<FormFieldDescriptor, 'name'> = { type: 'TEXT' },
  ) => ({ ...rest, name, label: authI18n.string(label), placeholder: initialValues[name] });

  // SignUpForm picks autofill hints for names by position, so first name must precede last name.
  return {
    names: [describe('givenName', labels.firstName), describe('familyName', labels.lastName)],
    email: describe('email', labels.email),
    phoneNumber: describe('phoneNumber', labels.phonenumber, { type: 'PHONE' }),
    password: describe('password', labels.password, passwordField),
    confirmPassword: describe('confirmPassword', labels.confirmPassword, passwordField),
  };
};
