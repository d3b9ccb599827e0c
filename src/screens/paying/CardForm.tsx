/*
 * Collects a new card and its billing address in a modal and hands the holder's data to the
 * caller's `save`. The card details stay in `CardEntry`, which reports here only whether they are
 * complete; the address fields run through `useForm`, which validates, submits and closes the
 * modal after a save. The chosen country steers which fields are needed and shown. While the
 * shipping address doubles as the billing address, the address fields can't be edited, and a check
 * may turn that option off again.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ToasterType } from '../../config/enums';
import { appI18n } from '../../i18n/i18n';
import { translationKeys } from '../../i18n/laterTexts';
import { CardEntry } from '../../platform/payments';
import type { CardHolder } from '../../platform/payments/cards';
import { Field } from '../../ui/forms/Field';
import { useForm } from '../../ui/forms/useForm';
import { OrvAppModal } from '../../ui/orv/modals/OrvAppModal';
import { OrvText } from '../../ui/orv/OrvText';
import { CombineResponsiveStyles } from '../../ui/theme/responsive';
import { color } from '../../ui/theme/tokens';
import { useIsMounted } from '../../ui/useIsMounted';
import { accountFormStyles } from './accountFormStyles';
import {
  cardHolderOf,
  checkForCountryCode,
  countriesWithState,
  getPaymentFormFields,
  neededFields,
  type PaymentFormValues,
  validateFormValues,
} from './paymentFields';

export interface CardFormProps extends Partial<PaymentFormValues> {
  closeModal: () => void;
  setError?: (type: ToasterType, text: string) => void;
  isSecondaryButtonHidden?: boolean;
  /** The shipping address is taken for the billing address, too. */
  billingAsShipping?: boolean;
  setBillingAsShipping?: (isOn: boolean) => void;
  /** Saves the card in the provider's field. True closes the form. */
  save: (holder: CardHolder, isStillOpen: () => boolean) => Promise<boolean>;
  /** A save runs, perhaps that of an earlier opening. */
  isSaving: boolean;
}

const { addCard, saveCard, saveCardDisclosure } =
  translationKeys.Account.userProfilePage.userProfilePageKeys;
const { invalidBillingAddress } = translationKeys.Account.messages.messagesKeys;

const pickStyles = CombineResponsiveStyles(accountFormStyles);

/** One opening of the form for a new card. */
export function CardForm(props: CardFormProps) {
  const { closeModal, save, isSaving, billingAsShipping } = props;
  const { givenName = '', familyName = '', addressLine1 = '', addressLine2 = ' ' } = props;
  const { city = '', state = '', zipCode = '', country: startCountry = '' } = props;
  const sheet = pickStyles(useWindowDimensions().width);
  const isMounted = useIsMounted();
  // Kept beside the form's own `country` value and set through the setter given to
  // `getPaymentFormFields`. Validation, the needed fields, the holder's data and the showing of
  // the `state` field all go by this one.
  const [country, setCountry] = useState('');
  const [isCardComplete, setIsCardComplete] = useState(false);
  const [isReady, setIsReady] = useState(false);

  const form = useForm<PaymentFormValues>({
    initialValues: {
      givenName,
      familyName,
      country: startCountry,
      addressLine1,
      addressLine2,
      city,
      state,
      zipCode,
    },
    enableReinitialize: true,
    validateOnBlur: false,
    validate: (values) => validateFormValues(values, country),
    // A save that is still running, perhaps from an earlier opening, blocks a second one. `save`
    // gets a function and not a plain boolean, so that it can ask after its own waiting whether
    // this form is still mounted.
    onSubmit: (values) =>
      isSaving ? undefined : save(cardHolderOf(values, country), () => isMounted.current),
    onSaved: closeModal,
  });

  // It stays ready: what is missing later is said under the fields.
  const isFilled = isCardComplete && neededFields(country).every((name) => form.values[name]);
  // Setting state during render is allowed here because `!isReady` ends it after one extra pass.
  // Nothing sets it back: emptying a needed field later leaves the button looking ready.
  if (isFilled && !isReady) setIsReady(true);

  useBillingAsShippingCheck(props, country);

  // Until the form is ready, the main button only looks disabled through its pallet. A press still
  // reaches `form.submit`, whose validation can then say what is missing; only a running save
  // truly disables it.
  return (
    <OrvAppModal
      isVisible
      title={appI18n.string(addCard)}
      onClose={closeModal}
      primaryButtonTitle={appI18n.string(saveCard)}
      onPrimaryButtonPress={form.submit}
      isPrimaryButtonDisabled={isSaving}
      primaryButtonPallet={isReady ? undefined : 'disable'}
      primaryButtonTestId="save-card"
      secondaryButtonTitle={appI18n.string(translationKeys.buttons.buttonKeys.back)}
      onSecondaryButtonPress={closeModal}
      isSecondaryButtonHidden={props.isSecondaryButtonHidden}
    >
      <View style={sheet.modalForm} role="form" testID="edit-user-payment-form">
        <View style={styles.card}>
          <CardEntry onChange={setIsCardComplete} isLocked={form.isSending} />
        </View>
        {getPaymentFormFields(setCountry)
          .filter(({ name }) => name !== 'state' || countriesWithState.includes(country))
          .map((field) => (
            <Field
              key={field.name}
              field={field}
              form={form}
              autoCapitalize="words"
              editable={!billingAsShipping}
            />
          ))}
        <OrvText style={sheet.note}>{appI18n.string(saveCardDisclosure)}</OrvText>
      </View>
    </OrvAppModal>
  );
}

/** Turns `billingAsShipping` off where the shipping address names no country that bills know. */
function useBillingAsShippingCheck(props: CardFormProps, country: string) {
  const { billingAsShipping } = props;
  // As an effect event, this reads the newest props and country without being a dependency, so
  // typing or choosing a country doesn't run the check again.
  const check = useEffectEvent(() => {
    if (!props.setBillingAsShipping) return;
    // A result equal to the current `country` means there is nothing to object to. Otherwise the
    // option is switched off first, and then the error is reported if the caller takes errors.
    if (checkForCountryCode(country, props.country) !== country) return;
    props.setBillingAsShipping(false);
    props.setError?.(ToasterType.error, appI18n.string(invalidBillingAddress));
  });
  // Runs at mount and whenever the option changes. Switching it off from within the check brings
  // one more run, which does nothing because the value is false by then.
  useEffect(() => {
    if (billingAsShipping) check();
  }, [billingAsShipping]);
}

const styles = StyleSheet.create({
  card: {
    minHeight: 40,
    marginBottom: 16,
    padding: 4,
    borderWidth: 2,
    borderRadius: 2,
    borderColor: color.lightStroke1,
  },
});
