import { authI18n, translationKeys } from '../../auth/i18n/authI18n';
import { stripeCountries } from '../../config/countries';
import type { CardHolder } from '../../platform/payments/cards';
import { type AddressFormValues, findMissing, getAddressFields } from './addressFields';

export type PaymentFormValues = AddressFormValues & { givenName: string; familyName: string };

const { labels } = translationKeys.auth.authKeys;

/** Countries whose billing addresses name a state. */
export const countriesWithState = ['AU', 'US'];

export function getPaymentFormFields(onCountryChange: (country: string) => void) {
  const { country, addressLine1, addressLine2, city, state, zipCode } =
    getAddressFields(onCountryChange);
  const name = { type: 'TEXT', keyboardType: 'default' } as const;
  return [
    {
      ...name,
      name: 'givenName',
      label: authI18n.string(labels.firstName),
      autoCompleteType: 'fname',
    },
    {
      ...name,
      name: 'familyName',
      label: authI18n.string(labels.lastName),
      autoCompleteType: 'lname',
    },
    country,
    addressLine1,
    addressLine2,
    city,
    state,
    zipCode,
  ] as const;
}

/** The fields that a card needs, where it is billed to the given country. */
export function neededFields(country: string) {
  const state = countriesWithState.includes(country) ? (['state'] as const) : [];
  return [
    'givenName',
    'familyName',
    'addressLine1',
    'city',
    'country',
    ...state,
    'zipCode',
  ] as const;
}

/** What to say under the fields. The country counts that was chosen, not the one in the form. */
export function validateFormValues(values: PaymentFormValues, country: string) {
  return findMissing({ ...values, country }, neededFields(country));
}

export function checkForCountryCode(fallback: string, countryName = ''): string {
  const name = countryName.toLowerCase();
  const found = name && stripeCountries.find(({ title }) => title.toLowerCase() === name);
  return found ? found.value : fallback;
}

/** The holder as the payment provider wants to know them: by the family name first. */
export function cardHolderOf(values: PaymentFormValues, country: string): CardHolder {
  const { givenName, familyName, addressLine1, addressLine2, city, state, zipCode } = values;
  return {
    name: `${familyName} ${givenName}`,
    address: {
      line1: addressLine1,
      line2: addressLine2,
      city,
      ...(state && countriesWithState.includes(country) && { state }),
      country,
      postal_code: zipCode,
    },
  };
}
