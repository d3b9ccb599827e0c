/*
 * Renders the profile's fields from `profileFields` and submits only the values that differ from
 * those the form opened with. On a save the entered values are trimmed, compared with the opening
 * ones and passed to `onSubmit` under the names the services use. Validation trims in the same
 * way, so a name of nothing but spaces counts as missing.
 */
import { useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import type { ServedProfileValues } from '../../../api/normalizers/user';
import { authI18n, translationKeys } from '../../../auth/i18n/authI18n';
import { Field } from '../../../ui/forms/Field';
import { useForm } from '../../../ui/forms/useForm';
import { OrvButton } from '../../../ui/orv/OrvButton';
import { CombineResponsiveStyles } from '../../../ui/theme/responsive';
import { validateNumberInput } from '../../../utils/eligibility';
import { trimFormValues } from '../../../utils/validation';
import { accountFormStyles } from '../../paying/accountFormStyles';
import { getProfileChanges, type ProfileFormValues, profileFields } from './profileFields';

interface EditProfileDetailsProps extends Partial<ProfileFormValues> {
  /** Saves what the user has changed, tells them how that went, and gives whether it is saved. */
  onSubmit: (changes: ServedProfileValues) => Promise<boolean>;
  /** A save runs, perhaps that of an earlier opening. */
  isSaving?: boolean;
  onSaved: () => void;
}

const { errorMessages } = translationKeys.auth.authKeys;

/**
 * Gives an entry only for a field with a complaint. The order of the phone checks matters: a later
 * spread wins, so an empty number is reported as missing even if it also fails the format check.
 */
function validate(values: ProfileFormValues) {
  const { firstName, lastName, phoneNumber } = trimFormValues(values);
  const { noPhone, noValid } = errorMessages.phonenumber;
  return {
    ...(!firstName && { firstName: authI18n.string(errorMessages.firstName) }),
    ...(!lastName && { lastName: authI18n.string(errorMessages.lastName) }),
    ...(!validateNumberInput(phoneNumber) && { phoneNumber: authI18n.string(noValid) }),
    ...(!phoneNumber && { phoneNumber: authI18n.string(noPhone) }),
  };
}

const pickStyles = CombineResponsiveStyles(accountFormStyles);

/** Changes the names and the phone number of the signed-in user. */
export function EditProfileDetails(props: EditProfileDetailsProps) {
  const { firstName = '', lastName = '', phoneNumber = '' } = props;
  const { onSubmit, isSaving, onSaved } = props;
  const sheet = pickStyles(useWindowDimensions().width);
  // The state keeps the first values even if the props change later. They are what changes are
  // measured against: with "Dana" shown and "Dan " entered, only `given_name: 'Dan'` is sent.
  const [shown] = useState<ProfileFormValues>({ firstName, lastName, phoneNumber });
  const form = useForm<ProfileFormValues>({
    initialValues: shown,
    validateOnBlur: false,
    validate,
    // While a save runs, another submit gives undefined and doesn't call `onSubmit`.
    onSubmit: (values) =>
      isSaving ? undefined : onSubmit(getProfileChanges(shown, trimFormValues(values))),
    onSaved,
  });
  const isTouched = form.dirty || Object.keys(form.touched).length > 0;

  return (
    <View role="form" testID="edit-user-profile-form">
      <View style={sheet.fields}>
        {profileFields.map(({ label, sentAs, ...field }) => {
          // `label` is a translation key, and its text serves as the placeholder too. `sentAs` is
          // taken out above so that it doesn't reach the field.
          const text = authI18n.string(label);
          return (
            <Field
              key={field.name}
              field={{ ...field, label: text, placeholder: text }}
              form={form}
              autoCapitalize="words"
              containerStyle={sheet.field}
            />
          );
        })}
      </View>
      <OrvButton
        title={authI18n.string(translationKeys.buttons.buttonKeys.save)}
        pallet={isTouched ? 'black' : 'disable'}
        isLoading={isSaving}
        onPress={form.submit}
        styles={sheet.field}
      />
    </View>
  );
}
