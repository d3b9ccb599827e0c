import { useWindowDimensions, View } from 'react-native';
import { authI18n, translationKeys } from '../../../auth/i18n/authI18n';
import { Field } from '../../../ui/forms/Field';
import { useForm } from '../../../ui/forms/useForm';
import { OrvButton } from '../../../ui/orv/OrvButton';
import { CombineResponsiveStyles } from '../../../ui/theme/responsive';
import { validateNumberInput } from '../../../utils/eligibility';
import { formatDOB } from '../../../utils/validation';
import { accountFormStyles } from '../../paying/accountFormStyles';

export type ProfileFormValues = {
  firstName: string;
  lastName: string;
  phoneNumber: string;
  /** There is no field for it: it is saved as it was. */
  birthdate: string;
};

interface EditProfileDetailsProps extends Partial<ProfileFormValues> {
  /** Saves, and tells the user how that went. */
  onSubmit: (values: ProfileFormValues) => Promise<unknown>;
}

const { errorMessages, labels } = translationKeys.auth.authKeys;

const fields = [
  { name: 'firstName', type: 'TEXT', label: labels.firstName, autoCompleteType: 'fname' },
  { name: 'lastName', type: 'TEXT', label: labels.lastName, autoCompleteType: 'lname' },
  { name: 'phoneNumber', type: 'PHONE', label: labels.phonenumber, autoCompleteType: 'tel' },
] as const;

function validate({ firstName, lastName, phoneNumber }: ProfileFormValues) {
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
  const { firstName = '', lastName = '', phoneNumber = '', birthdate = '', onSubmit } = props;
  const sheet = pickStyles(useWindowDimensions().width);
  const form = useForm<ProfileFormValues>({
    initialValues: { firstName, lastName, phoneNumber, birthdate: formatDOB(birthdate) },
    validateOnBlur: false,
    validate,
    // A save that breaks off is reported by whoever saves. The form keeps what was typed.
    onSubmit: (values) => onSubmit({ ...values }).catch(() => undefined),
  });
  const isTouched = form.dirty || Object.keys(form.touched).length > 0;

  return (
    <View role="form" testID="edit-user-profile-form">
      <View style={sheet.fields}>
        {fields.map(({ label, ...field }) => {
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
        isLoading={form.isSubmitting}
        onPress={form.submit}
        styles={sheet.field}
      />
    </View>
  );
}
