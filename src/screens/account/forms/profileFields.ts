import type { ServedProfileValues } from '../../../api/normalizers/user';
import { translationKeys } from '../../../auth/i18n/authI18n';
import type { FormFieldDescriptor } from '../../../ui/forms/FormFieldDescriptor';

interface ProfileField extends FormFieldDescriptor {
  /** What the services call it. */
  sentAs: keyof ServedProfileValues;
}

const { labels } = translationKeys.auth.authKeys;

/** What users can change of their profile, in the order of the form. */
export const profileFields = [
  {
    name: 'firstName',
    sentAs: 'given_name',
    type: 'TEXT',
    label: labels.firstName,
    autoCompleteType: 'fname',
  },
  {
    name: 'lastName',
    sentAs: 'family_name',
    type: 'TEXT',
    label: labels.lastName,
    autoCompleteType: 'lname',
  },
  {
    name: 'phoneNumber',
    sentAs: 'phone_number',
    type: 'PHONE',
    label: labels.phonenumber,
    autoCompleteType: 'tel',
  },
] as const satisfies readonly ProfileField[];

export type ProfileFormValues = { [name in (typeof profileFields)[number]['name']]: string };

/** Only what the user has changed: the rest may have been changed elsewhere since. */
export function getProfileChanges(
  shown: ProfileFormValues,
  entered: ProfileFormValues,
): ServedProfileValues {
  const changed = profileFields.filter(({ name }) => entered[name] !== shown[name]);
  return Object.fromEntries(changed.map(({ name, sentAs }) => [sentAs, entered[name]]));
}

/** The changes by their names in the app. */
export function toProfile(changes: ServedProfileValues): Partial<ProfileFormValues> {
  const changed = profileFields.filter(({ sentAs }) => changes[sentAs] !== undefined);
  return Object.fromEntries(changed.map(({ name, sentAs }) => [name, changes[sentAs]]));
}

/** Whether the profile has these values by now. A phone number may be written in another way. */
export function holdsChanges(
  profile: Partial<ProfileFormValues>,
  changes: ServedProfileValues,
): boolean {
  return profileFields.every(({ name, sentAs, type }) => {
    const read = (text = '') => (type === 'PHONE' ? text.replace(/\D/g, '') : text.trim());
    const change = changes[sentAs];
    return change === undefined || read(profile[name]) === read(change);
  });
}
