import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ToasterType } from '../../config/enums';
import { appI18n, translationKeys } from '../../i18n/i18n';
import { CardEntry, useCardPayments } from '../../platform/payments';
import { Field } from '../../ui/forms/Field';
import { useForm } from '../../ui/forms/useForm';
import { OrvAppModal } from '../../ui/orv/modals/OrvAppModal';
import { OrvText } from '../../ui/orv/OrvText';
import { CombineResponsiveStyles } from '../../ui/theme/responsive';
import { color } from '../../ui/theme/tokens';
import { useAction } from '../../ui/useAction';
import { accountFormStyles } from './accountFormStyles';
import { setUpCard } from './cardSetup';
import {
  cardHolderOf,
  checkForCountryCode,
  countriesWithState,
  getPaymentFormFields,
  neededFields,
  type PaymentFormValues,
  validateFormValues,
} from './paymentFields';

interface PaymentFormProps extends Partial<PaymentFormValues> {
  isVisible: boolean;
  closeModal: () => void;
  setError?: (type: ToasterType, text: string) => void;
  /** Loads the saved cards anew. */
  fetchUserPaymentCards: () => Promise<unknown>;
  getUserBiddingPower?: () => void;
  /** Given the new card's id. */
  cardAdded?: (cardId: string) => void;
  /** Also wants a token of the new card. */
  setToken?: (token: unknown) => void;
  isSecondaryButtonHidden?: boolean;
  /** The shipping address is taken for the billing address, too. */
  billingAsShipping?: boolean;
  setBillingAsShipping?: (isOn: boolean) => void;
}

const { addCard, saveCard, saveCardDisclosure } =
  translationKeys.Account.userProfilePage.userProfilePageKeys;
const { cardError, invalidBillingAddress } = translationKeys.Account.messages.messagesKeys;

const pickStyles = CombineResponsiveStyles(accountFormStyles);

/**
 * Saves a new card. Its number goes into the payment provider's own field and from there to the
 * provider: the app never has it.
 */
export function PaymentForm(props: PaymentFormProps) {
  const { isVisible, closeModal, setError, billingAsShipping, setBillingAsShipping } = props;
  const { givenName = '', familyName = '', addressLine1 = '', addressLine2 = ' ' } = props;
  const { city = '', state = '', zipCode = '', country: startCountry = '' } = props;
  const sheet = pickStyles(useWindowDimensions().width);
  const payments = useCardPayments();
  const [country, setCountry] = useState('');
  const [isCardComplete, setIsCardComplete] = useState(false);
  const [isReady, setIsReady] = useState(false);
  const isOpen = useRef(isVisible);

  const { run: save, isRunning } = useAction(async (values: PaymentFormValues) => {
    const holder = cardHolderOf(values, country);
    const { cardID } = await setUpCard((secret) => payments.saveCard(secret, holder));
    if (!cardID) {
      setError?.(ToasterType.error, appI18n.string(cardError));
      return;
    }
    if (props.setToken) props.setToken(await payments.createCardToken().catch(() => undefined));
    props.fetchUserPaymentCards();
    props.getUserBiddingPower?.();
    setBillingAsShipping?.(false);
    // Whoever has closed the form since then sees another card, and mustn't find this one chosen.
    if (!isOpen.current) return;
    closeModal();
    props.cardAdded?.(cardID);
  });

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
    onSubmit: save,
  });

  // It stays ready: what is missing later is said under the fields.
  const isFilled = isCardComplete && neededFields(country).every((name) => form.values[name]);
  if (isFilled && !isReady) setIsReady(true);

  // The next opening starts anew, but for a save that still runs.
  const { resetForm } = form;
  useEffect(() => {
    isOpen.current = isVisible;
    if (isVisible) return;
    resetForm();
    setCountry('');
    setIsCardComplete(false);
    setIsReady(false);
  }, [isVisible, resetForm]);

  useBillingAsShippingCheck(props, country);

  return (
    <OrvAppModal
      isVisible={isVisible}
      title={appI18n.string(addCard)}
      onClose={closeModal}
      primaryButtonTitle={appI18n.string(saveCard)}
      onPrimaryButtonPress={form.submit}
      isPrimaryButtonDisabled={isRunning}
      primaryButtonPallet={isReady ? undefined : 'disable'}
      primaryButtonTestId="save-card"
      secondaryButtonTitle={appI18n.string(translationKeys.buttons.buttonKeys.back)}
      onSecondaryButtonPress={closeModal}
      isSecondaryButtonHidden={props.isSecondaryButtonHidden}
    >
      <View style={sheet.modalForm} role="form" testID="edit-user-payment-form">
        <View style={styles.card}>
          <CardEntry onChange={setIsCardComplete} />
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
function useBillingAsShippingCheck(props: PaymentFormProps, country: string) {
  const { billingAsShipping } = props;
  const check = useEffectEvent(() => {
    if (!props.setBillingAsShipping) return;
    if (checkForCountryCode(country, props.country) !== country) return;
    props.setBillingAsShipping(false);
    props.setError?.(ToasterType.error, appI18n.string(invalidBillingAddress));
  });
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
