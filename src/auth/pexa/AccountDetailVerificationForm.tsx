/*
 * Shows the Pexa user's details and, on a press, asks the service to create a Velmor account.
 * Typed phone text goes through an asynchronous check whose result becomes the field's error
 * message, and a non-empty message disables the button. A successful creation switches the page to
 * the confirmation of the link. A failure shows a toast, and the one for an existing account also
 * hands control back through `onRefused`.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { track } from '../../analytics/productAnalytics';
import { OrvPageLinks } from '../../config/pageLinks';
import { MapFormFields } from '../../ui/forms/MapFormFields';
import { isPossiblePhone } from '../../ui/forms/phone/isPossiblePhone';
import { OrvText } from '../../ui/orv/OrvText';
import { showToast } from '../../ui/orv/toasts/showToast';
import { CommonTextStyles } from '../../ui/theme/textStyles';
import { CreatePexaVelmorAccountError } from '../errors';
import { authI18n, translationKeys } from '../i18n/authI18n';
import { SubmitButton } from '../pages/forms/SubmitButton';
import { authPageStyles } from '../pages/frame/authPageStyles';
import { FormTitle } from '../pages/frame/FormTitle';
import { NoticeWithLinks } from '../pages/frame/NoticeWithLinks';
import { type AuthPage, AuthPages } from '../pages/routes';
import { pexaSSOService } from './pexaSSOService';

interface AccountDetailVerificationFormProps {
  name: string;
  email: string;
  /**
   * An empty string or `NO_PHONE_NUMBER` brings up the input field; any other text is displayed as
   * it is.
   */
  phoneNumber: string;
  setAuthPage: (page: AuthPage) => void;
  /** Called when there is an account already: its owner signs in to it. */
  onRefused: () => void;
}

/** What Pexa sends for a user who never gave a number. */
const NO_PHONE_NUMBER = '+10000000000';

const { errorMessages, verifyAccountPageKeys: keys } = translationKeys.auth.authKeys;

/** Makes a Velmor account for somebody who has only a Pexa one. */
export function AccountDetailVerificationForm(props: AccountDetailVerificationFormProps) {
  const { name, email, phoneNumber, setAuthPage, onRefused } = props;
  // Stays undefined until the user types, which keeps an untouched field free of errors. A field
  // that was filled and then cleared holds an empty string instead, and that one is checked.
  const [phone, setPhone] = useState<string>();
  const [isLoading, setIsLoading] = useState(false);
  const [errorMessage, setErrorMessage] = useState('');

  useEffect(() => {
    if (phone === undefined) return;
    // The check is asynchronous, so a slow answer for an earlier text could overwrite the message
    // for the present one. With "+1" followed quickly by "+12", the cleanup clears the flag of the
    // "+1" run, and its late answer is ignored.
    let isCurrent = true;
    isPossiblePhone(phone).then((isPossible) => {
      if (isCurrent) setErrorMessage(isPossible ? '' : authI18n.string(errorMessages.invalidEntry));
    });
    return () => {
      isCurrent = false;
    };
  }, [phone]);

  const showFailure = (error: unknown) => {
    // `kind` avoids a clash with the `name` prop. A thrown value that is not an Error gets the
    // name "Error", so it ends in the default text below.
    const { message, name: kind } = error instanceof Error ? error : new Error('Unknown error');
    track('pexa-sso', { message: 'pexa-create-user-error', error: message });
    // The service keeps the cause in the error's name and message. A response with status 400
    // arrives as `userAlreadyExist` and matches; a 409 arrives with the default code and does not.
    const isKnown =
      kind === 'CreatePexaVelmorAccountError' &&
      message === CreatePexaVelmorAccountError.userAlreadyExist;
    const texts = errorMessages.pexaSSO.createAccount;
    showToast({
      type: 'error',
      text1: authI18n.string(isKnown ? texts.userAlreadyExist : texts.default),
    });
    // Other failures leave the form in place with the typed number, so that the user can try
    // again.
    if (isKnown) onRefused();
  };

  const createAccount = async () => {
    track('pexa-sso', { message: 'pexa-create-user-start' });
    setIsLoading(true);
    try {
      // Passes the typed number, or undefined when nothing was typed.
      await pexaSSOService.createPexaVelmorAccount(phone);
      track('pexa-sso', { message: 'pexa-create-user-success' });
      // The new account still has to be linked, which the confirmation page does with a code.
      setAuthPage(AuthPages.ConfirmPexaLinkAccount);
    } catch (error) {
      showFailure(error);
    }
    // Reached after success and failure alike, because the catch block does not rethrow.
    setIsLoading(false);
  };

  return (
    <View style={authPageStyles.fill}>
      <FormTitle>{authI18n.string(keys.formTitle)}</FormTitle>
      <View style={styles.details}>
        <Detail label={authI18n.string(keys.nameTitle)} text={name} />
        <Detail label={authI18n.string(keys.emailTitle)} text={email} />
        {phoneNumber && phoneNumber !== NO_PHONE_NUMBER ? (
          <Detail label={authI18n.string(keys.phoneNumberTitle)} text={phoneNumber} />
        ) : (
          <MapFormFields
            type="PHONE"
            name="phoneNumber"
            testID="phonenumber"
            keyboardType="phone-pad"
            autoCompleteType="tel"
            label={authI18n.string(keys.phoneNumberTitle)}
            value={phone ?? ''}
            onChangeText={setPhone}
            errorMessage={errorMessage}
          />
        )}
      </View>
      <NoticeWithLinks
        parts={[
          authI18n.string(keys.agreementSection1),
          {
            text: authI18n.string(keys.agreementSection2),
            address: OrvPageLinks.userAgreement,
            testID: 'userAgreement',
          },
          authI18n.string(keys.agreementSection3),
          {
            text: authI18n.string(keys.agreementSection4),
            address: OrvPageLinks.privacy,
            testID: 'privacyNotice',
          },
        ]}
      />
      <View style={authPageStyles.spacerLg}>
        <SubmitButton
          title={authI18n.string(keys.createAccountCTA)}
          onPress={createAccount}
          isLoading={isLoading}
          isDisabled={errorMessage !== ''}
          testID="create-account-button"
          accessibilityLabel="Create account"
        />
      </View>
    </View>
  );
}

function Detail({ label, text }: { label: string; text: string }) {
  return (
    <View>
      <OrvText style={CommonTextStyles.subtitle2Text}>{label}</OrvText>
      <OrvText style={CommonTextStyles.body4Text}>{text}</OrvText>
    </View>
  );
}

const styles = StyleSheet.create({ details: { gap: 16, marginTop: 32 } });
