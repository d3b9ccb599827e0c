/*
 * Asks for an amount and then swaps to a success step inside the same modal. The typed text goes
 * from the form through `validateWithdraw` to `props.withdraw`, together with two callbacks: one
 * says whether this window is still shown, the other marks the payout as done. Only that second
 * callback moves the modal on, so a press on confirm alone leaves the amount in place. While the
 * outcome of a payout is unknown, its amount is named below the form.
 */
import { type ReactElement, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { unknownOutcome } from '../../../auth/session/useOutcome';
import { useIsShown } from '../../../frame/useIsShown';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import { Field } from '../../../ui/forms/Field';
import { useForm } from '../../../ui/forms/useForm';
import { MultiStepModal } from '../../../ui/orv/modals/MultiStepModal';
import { OrvButton } from '../../../ui/orv/OrvButton';
import { OrvText } from '../../../ui/orv/OrvText';
import { fontSize, fontWeight, grays } from '../../../ui/theme/tokens';
import { SuccessBody } from '../SuccessBody';
import { OtherPayoutMethods } from './OtherPayoutMethods';
import { namePayout } from './payouts';
import { validateWithdraw } from './validateWithdraw';
import type { WithdrawACHModalProps } from './WithdrawACHModal';
import { withdrawalStyles } from './withdrawalStyles';

interface WithdrawalAmountModalProps extends WithdrawACHModalProps {
  heading: ReactElement;
  status: ReactElement;
}

const { withdraw, modal } = translationKeys.Account.balance;
/**
 * Keeps the balance and the word after it on one line when the text wraps.
 */
const NO_BREAK_SPACE = '\u00a0';

/** Asks how much is to be paid out, and confirms it. */
export function WithdrawalAmountModal(props: WithdrawalAmountModalProps) {
  const { balance, payoutData, onClose, isSending } = props;
  // Nothing here sets it back to false, so after a success the only way on from this button is
  // `onClose`.
  const [isConfirmed, setIsConfirmed] = useState(false);
  const isShown = useIsShown();
  const form = useForm({
    initialValues: { withdrawalAmount: '' },
    validate: validateWithdraw,
    validateOnBlur: false,
    // The text is handed on exactly as typed, blanks included: " 1200.5 " stays " 1200.5 ".
    // Whoever receives it has to turn it into a number before comparing amounts.
    onSubmit: ({ withdrawalAmount }) =>
      props.withdraw(withdrawalAmount, { isShown, onDone: () => setIsConfirmed(true) }),
  });

  // Built on each render, but shown only until `isConfirmed` is set.
  const amountStep = (
    <View style={withdrawalStyles.body}>
      {props.heading}
      <OtherPayoutMethods introduction={appI18n.string(modal.stripePartnerAbbrv)} />
      <View style={styles.amount}>
        <Field
          field={{
            name: 'withdrawalAmount',
            type: 'TEXT',
            keyboardType: 'default',
            label: appI18n.string(modal.enterAmount),
          }}
          form={{ ...form, isSending }}
        />
        {balance ? (
          <OrvText style={styles.available}>
            {`(${balance}${NO_BREAK_SPACE}${appI18n.string(modal.available)})`}
          </OrvText>
        ) : null}
      </View>
      {props.status}
      {props.unknownAmount ? (
        <OrvText role="status" style={withdrawalStyles.text}>
          {`${unknownOutcome.title}\n${namePayout(props.unknownAmount)}`}
        </OrvText>
      ) : null}
    </View>
  );
  return (
    <MultiStepModal
      title={appI18n.string(withdraw)}
      state={props.state}
      onClose={onClose}
      body={isConfirmed ? <SuccessBody /> : amountStep}
      leftButton={
        isConfirmed ? (
          <OrvButton
            title={appI18n.string(modal.continue)}
            pallet="black"
            onPress={onClose}
            styles={withdrawalStyles.button}
          />
        ) : (
          <OrvButton
            title={appI18n.string(modal.confirm)}
            pallet={payoutData?.url ? 'black' : 'disable'}
            isLoading={isSending}
            onPress={form.submit}
            styles={withdrawalStyles.button}
          />
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  amount: { width: '100%' },
  available: { fontSize: fontSize.small, fontWeight: fontWeight.bold, color: grays.textGray },
});
