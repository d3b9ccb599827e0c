/*
 * Renders the consent step of the bid modal: a phone number field, a checkbox and the small print,
 * with no button of its own. The parent starts the saving through the submit handle on its ref.
 * The consent then goes out through onSmsConsent, and onClose is handed to the form as what
 * follows a save. One feature flag decides whether the number can be edited, whether it is
 * validated and whether it is sent.
 */
import { type Ref, useImperativeHandle } from 'react';
import { StyleSheet, View } from 'react-native';
import { object } from 'yup';
import { phoneNumber as phoneSchema } from '../../../auth/pages/forms/schemas';
import { OrvDataTextId } from '../../../config/testIds';
import { FeatureFlag } from '../../../flags/featureFlag';
import { useFeatureFlag } from '../../../flags/useFeatureFlag';
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import { followSession } from '../../../platform/identity/sessionEntries';
import { CheckBox } from '../../../ui/forms/CheckBox';
import { PhoneNumber } from '../../../ui/forms/phone/PhoneNumber';
import { useForm } from '../../../ui/forms/useForm';
import { OrvText } from '../../../ui/orv/OrvText';
import { showToast } from '../../../ui/orv/toasts/showToast';
import { color, fontSize, fontWeight } from '../../../ui/theme/tokens';
import { formatTestId } from '../../../utils/testIds';
import type { BidModalProps } from './BidModal';

/**
 * smsConsent is the literal true, so this form can record an agreement but not a refusal.
 */
export interface SmsConsentRecord {
  smsConsent: true;
  phoneNumber?: string;
}

type SmsConsentProps = Pick<
  BidModalProps,
  'phoneNumber' | 'lotTitle' | 'onSmsConsent' | 'onClose'
> & {
  ref: Ref<{ submit: () => void }>;
  /**
   * Ticks are only reported to the parent; submit doesn't look at them.
   */
  onTick: (isTicked: boolean) => void;
};

const { smsHeader, smsParagraph, phoneRequired, smsConsent } =
  translationKeys.singleLot.bid.bidKeys;
const { smsConsentDescription } = translationKeys.Account.userProfilePage.userProfilePageKeys;
const { phoneNumberForSMS, smsCheckbox } = OrvDataTextId.singleItemPage.bidModal;

/** Offers to tell by text message when somebody else bids more. */
export function SmsConsent(props: SmsConsentProps) {
  const { ref, phoneNumber = '', lotTitle = '', onTick, onSmsConsent, onClose } = props;
  // The number can only be changed by those who prove who they are.
  const isNumberFixed = useFeatureFlag(FeatureFlag.stepUpRequirement);

  // A fixed number gets no schema: its field is disabled, so a user whose stored number fails the
  // check could not correct it and would be stuck.
  const { submit, values, errors, setFieldValue } = useForm({
    initialValues: { phoneNumber },
    validationSchema: isNumberFixed ? undefined : object({ phoneNumber: phoneSchema }),
    validateOnChange: true,
    validateOnBlur: false,
    async onSubmit(form) {
      // Taken before the request, since the session may change while the answer is awaited.
      const isStillSignedIn = followSession();
      const { success } = await onSmsConsent({
        smsConsent: true,
        ...(isNumberFixed ? {} : { phoneNumber: form.phoneNumber }),
      });
      // A refused session is told by itself.
      if (!success && isStillSignedIn()) {
        const text1 = appI18n.string(translationKeys.messages.globalMessage.error);
        showToast({ type: 'error', text1 });
      }
      // True whatever the answer was, so a failure is told by the toast and not by the form.
      return true;
    },
    onSaved: onClose,
  });
  // Without a dependency list the handle is renewed on every render, so the parent calls the
  // current submit and not one with old values.
  useImperativeHandle(ref, () => ({ submit }));

  return (
    <View style={styles.form}>
      <OrvText role="heading" style={styles.heading}>
        {appI18n.string(smsHeader)}
      </OrvText>
      <OrvText style={styles.text}>{appI18n.string(smsParagraph)}</OrvText>
      <PhoneNumber
        value={values.phoneNumber}
        onChangeText={(number) => setFieldValue('phoneNumber', number)}
        placeholder={appI18n.string(phoneRequired)}
        disable={isNumberFixed}
        errorMessage={errors.phoneNumber}
        testID={formatTestId(`${phoneNumberForSMS}-${lotTitle}`)}
      />
      <CheckBox
        pallet="GRADIENT"
        label={appI18n.string(smsConsent)}
        accessibilityLabel={appI18n.string(smsConsent)}
        onPress={onTick}
        testID={formatTestId(`${smsCheckbox}-${lotTitle}`)}
      />
      <OrvText style={styles.smallPrint}>{appI18n.string(smsConsentDescription)}</OrvText>
    </View>
  );
}

const styles = StyleSheet.create({
  form: { marginTop: 16 },
  heading: { fontSize: fontSize.xNormal, fontWeight: fontWeight.bold },
  text: { marginTop: 4, marginBottom: 16, fontSize: fontSize.normal },
  smallPrint: { textAlign: 'center', fontSize: fontSize.small, color: color.lightForeground3 },
});
