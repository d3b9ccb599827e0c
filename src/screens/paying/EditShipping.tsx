/*
 * Shows the shipping address in a modal form that starts with the values from the props and closes
 * after a successful save. The form holds what is typed, while the country also has a state of its
 * own here, because the set of fields is built from it. On saving, validate checks a trimmed copy,
 * and onSubmit hands trimmed values to the caller, whose promise decides whether the form closes.
 */
import { useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { authI18n, translationKeys as authKeys } from '../../auth/i18n/authI18n';
import { translationKeys } from '../../i18n/laterTexts';
import { Field } from '../../ui/forms/Field';
import { useForm } from '../../ui/forms/useForm';
import { OrvAppModal } from '../../ui/orv/modals/OrvAppModal';
import { OrvText } from '../../ui/orv/OrvText';
import { CombineResponsiveStyles } from '../../ui/theme/responsive';
import { isValidAmericaZip, trimFormValues } from '../../utils/validation';
import { accountFormStyles } from './accountFormStyles';
import { type AddressFormValues, findMissing, getAddressFields } from './addressFields';

/**
 * Each part of the address may be undefined but must be passed, so the compiler notices a caller
 * that forgets one.
 */
interface EditShippingProps extends Record<keyof AddressFormValues, string | undefined> {
  isVisible: boolean;
  closeModal: () => void;
  /** Saves. True closes the form. */
  onSubmit: (values: AddressFormValues) => Promise<boolean>;
  /** A save runs, perhaps that of an earlier opening. */
  isLoading?: boolean;
}

const { buttonKeys } = translationKeys.buttons;
const { shippingAddressUpdateSubHeading } =
  translationKeys.Account.userProfilePage.userProfilePageKeys;
const { invalidZip } = authKeys.auth.authKeys.errorMessages;

/**
 * Returns messages by field name. The zip's format is checked for the US only: with country CA any
 * zip that is filled in passes. An empty one skips the format check and is left to findMissing, so
 * it counts as missing, not as wrong.
 */
function validate(typed: AddressFormValues) {
  const values = trimFormValues(typed);
  const { country, zipCode } = values;
  const isZipWrong = zipCode && country === 'US' && !isValidAmericaZip(zipCode);
  return {
    ...(isZipWrong && { zipCode: authI18n.string(invalidZip) }),
    ...findMissing(values, ['addressLine1', 'city', 'state', 'country', 'zipCode']),
  };
}

const pickStyles = CombineResponsiveStyles(accountFormStyles);

/** Enters or changes the address that orders are sent to. Mount it anew for each opening. */
export function EditShipping(props: EditShippingProps) {
  const { isVisible, closeModal, onSubmit, isLoading } = props;
  // Missing parts become empty text, so the form starts with strings throughout.
  const { addressLine1 = '', addressLine2 = '', city = '', state = '', zipCode = '' } = props;
  const [country, setCountry] = useState(props.country ?? '');
  const sheet = pickStyles(useWindowDimensions().width);
  const form = useForm<AddressFormValues>({
    initialValues: { addressLine1, addressLine2, city, state, zipCode, country },
    validateOnBlur: false,
    validate,
    // Stops a second save here too, not only through the disabled button. The values are trimmed
    // again because validate returns messages and keeps its trimmed copy to itself.
    onSubmit: (values) => (isLoading ? undefined : onSubmit(trimFormValues(values))),
    onSaved: closeModal,
  });

  // The fields are keyed by name, so one that remains after a change of country keeps its input.
  return (
    <OrvAppModal
      isVisible={isVisible}
      title={authI18n.string(buttonKeys.editShippingAddress)}
      onClose={closeModal}
      primaryButtonTitle={authI18n.string(buttonKeys.save)}
      onPrimaryButtonPress={form.submit}
      isPrimaryButtonDisabled={isLoading}
    >
      <View style={sheet.modalForm} role="form" testID="edit-user-shipping-form">
        <OrvText style={sheet.note}>{authI18n.string(shippingAddressUpdateSubHeading)}</OrvText>
        {Object.values(getAddressFields(setCountry, country)).map((field) => (
          <Field key={field.name} field={field} form={form} autoCapitalize="words" />
        ))}
      </View>
    </OrvAppModal>
  );
}
