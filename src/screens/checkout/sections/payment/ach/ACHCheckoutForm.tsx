/*
 * Confirms a bank account with the payment provider and hands the result to the parent. The
 * library passed in supplies both the fields and the client, so the form has to stand inside that
 * library's `Elements`. A submit ends in one of three ways: the account is handed over and the
 * window closes, a message appears and the form stays, or the account is dropped and a new form is
 * asked for.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { appI18n } from '../../../../../i18n/i18n';
import { translationKeys } from '../../../../../i18n/laterTexts';
import type { BankAccount, BankLibrary } from '../../../../../platform/payments/bank';
import { OrvButton } from '../../../../../ui/orv/OrvButton';
import { OrvText } from '../../../../../ui/orv/OrvText';
import { color, fontSize, fontWeight } from '../../../../../ui/theme/tokens';
import { useAction } from '../../../../../ui/useAction';

export interface ACHCheckoutFormProps {
  /** The address that a bank's own page returns to. */
  returnURL: string;
  /**
   * Called with undefined, it takes away the account that was linked.
   */
  setACHCard: (account?: BankAccount) => void;
  closeModal: () => void;
  /** Gets a new secret, and the form anew: one that was refused is used up. */
  setTriggerReloadStripe: () => void;
}

interface FormProps extends ACHCheckoutFormProps {
  /**
   * Comes as a prop that is never null, so its hook can be called on every render without a
   * condition.
   */
  library: BankLibrary;
}

/** Links a bank account, in the payment provider's own fields. */
export function ACHCheckoutForm({ library, ...props }: FormProps) {
  const { setACHCard, closeModal } = props;
  const client = library.useBankClient();
  const [message, setMessage] = useState('');

  const { run: handleSubmit, isRunning } = useAction(async () => {
    // Without a client there is nothing to confirm with, and the press has no effect.
    if (!client) return;
    const { error, setupIntent } = await client.confirmSetup(props.returnURL);
    if (setupIntent) {
      setACHCard(setupIntent);
      closeModal();
      return;
    }
    // An error without a message clears the one shown before. Errors other than 'validation_error'
    // stop after this, and the buyer can try again in the same form.
    setMessage(error?.message ?? '');
    if (error?.type !== 'validation_error') return;
    setACHCard(undefined);
    // Not waited for, so the window closes while the new secret is still being fetched.
    props.setTriggerReloadStripe();
    closeModal();
  });

  return (
    <View style={styles.form}>
      <OrvText style={styles.heading}>
        {appI18n.string(translationKeys.checkout.payment.debit.enterBankDetails)}
      </OrvText>
      {message ? (
        <OrvText role="alert" style={[styles.heading, styles.error]}>
          {message}
        </OrvText>
      ) : null}
      <library.PaymentElement />
      <OrvButton title="Submit" pallet="black" isLoading={isRunning} onPress={handleSubmit} />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 12, padding: 16 },
  heading: { fontSize: fontSize.large, fontWeight: fontWeight.medium },
  error: { color: color.lightError2 },
});
