/*
 * Builds the input descriptors of an address and picks out which required entries are blank.
 * Labels and messages are looked up when a function is called, not when the module loads. The
 * payment form takes single descriptors from `getAddressFields` by key and arranges them in its
 * own order, then hands `findMissing` the names it needs for the chosen country. Both results are
 * keyed by field name, so a message can be matched to its input.
 */
import { authI18n, translationKeys } from '../../auth/i18n/authI18n';
import { stripeCountries } from '../../config/countries';
import type { FormFieldDescriptor } from '../../ui/forms/FormFieldDescriptor';
import { checkForEmptyString } from '../../utils/validation';

export type AddressFormValues = {
  addressLine1: string;
  addressLine2: string;
  city: string;
  state: string;
  country: string;
  zipCode: string;
};

/**
 * Ties `name` to the keys of the form values, so a descriptor can't point at a value the form
 * doesn't hold.
 */
type AddressField = FormFieldDescriptor & { name: keyof AddressFormValues };

const { errorMessages, labels } = translationKeys.auth.authKeys;

/** The fields of an address, in the order of its own form. That of a card has another one. */
export function getAddressFields(
  onCountryChange: (country: string) => void,
  country?: string,
): { [name in keyof AddressFormValues]: AddressField & { name: name } } {
  // `as const` keeps the literal types, which would otherwise widen to `string`. The country is a
  // picker and doesn't spread this.
  const text = { type: 'TEXT', keyboardType: 'default' } as const;
  const label = (key: string) => authI18n.string(key);
  return {
    addressLine1: {
      ...text,
      name: 'addressLine1',
      label: label(labels.address),
      autoCompleteType: 'street-address',
    },
    addressLine2: {
      ...text,
      name: 'addressLine2',
      label: label(labels.address2),
      autoCompleteType: 'street-address',
    },
    city: { ...text, name: 'city', label: label(labels.city), autoCompleteType: 'city' },
    state: { ...text, name: 'state', label: label(labels.state), autoCompleteType: 'state' },
    country: {
      name: 'country',
      type: 'PICKER',
      label: label(labels.country),
      autoCompleteType: 'country',
      pickerValues: stripeCountries,
      defaultValue: country,
      onValueChange: onCountryChange,
    },
    zipCode: {
      ...text,
      name: 'zipCode',
      label: label(labels.zipCode),
      autoCompleteType: 'postal-code',
    },
  };
}

/**
 * `addressLine2` has no message here, and the keys bound `Name`, so the compiler rejects it as a
 * needed field.
 */
const messages = {
  givenName: errorMessages.firstName,
  familyName: errorMessages.lastName,
  addressLine1: errorMessages.addressLine1,
  city: errorMessages.city,
  state: errorMessages.state,
  country: errorMessages.country,
  zipCode: errorMessages.zipCode,
};

/** What to say of those of the given fields that hold nothing but blanks. */
export function findMissing<Name extends keyof typeof messages>(
  values: { [name in Name]?: string },
  names: readonly Name[],
): { [name in Name]?: string } {
  // An absent or empty value counts as missing before the blank check runs. With `{ state: 'TX' }`
  // and the names `city` and `state`, only `city` is kept.
  const missing = names.filter((name) => !values[name] || checkForEmptyString(values[name]));
  // `Object.fromEntries` forgets which keys it was given, hence the cast. With nothing missing the
  // result is an empty object, not undefined.
  return Object.fromEntries(missing.map((name) => [name, authI18n.string(messages[name])])) as {
    [name in Name]?: string;
  };
}
