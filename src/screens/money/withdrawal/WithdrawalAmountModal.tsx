import { type ReactElement, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import { Field } from '../../../ui/forms/Field';
import { useForm } from '../../../ui/forms/useForm';
import { useToaster } from '../../../ui/forms/useToaster';
import { MultiStepModal } from '../../../ui/orv/modals/MultiStepModal';
import { OrvButton } from '../../../ui/orv/OrvButton';
import { OrvText } from '../../../ui/orv/OrvText';
import { fontSize, fontWeight, grays } from '../../../ui/theme/tokens';
import { useIsMounted } from '../../../ui/useIsMounted';
import { SuccessBody } from '../SuccessBody';
import { OtherPayoutMethods } from './OtherPayoutMethods';
import { validateWithdraw } from './validateWithdraw';
import type { WithdrawACHModalProps } from './WithdrawACHModal';
import { withdrawalStyles } from './withdrawalStyles';

interface WithdrawalAmountModalProps extends WithdrawACHModalProps {
  heading: ReactElement;
  status: ReactElement;
}

const { withdraw, modal } = translationKeys.Account.balance;
const NO_BREAK_SPACE = '\u00a0';

/** Asks how much is to be paid out, and confirms it. */
export function WithdrawalAmountModal(props: WithdrawalAmountModalProps) {
  const { balance, payoutData, onClose } = props;
  const [isConfirmed, setIsConfirmed] = useState(false);
  const { toast, toaster } = useToaster();
  const isMounted = useIsMounted();
  const form = useForm({
    initialValues: { withdrawalAmount: '' },
    validate: validateWithdraw,
    validateOnBlur: false,
    onSubmit: async ({ withdrawalAmount }) => {
      const { statusCode, errorMessage } = await props.withdraw(withdrawalAmount);
      if (!isMounted.current) return;
      if (statusCode === 200) setIsConfirmed(true);
      else if (errorMessage) toast(errorMessage);
    },
  });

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
          form={form}
        />
        {balance ? (
          <OrvText style={styles.available}>
            {`(${balance}${NO_BREAK_SPACE}${appI18n.string(modal.available)})`}
          </OrvText>
        ) : null}
      </View>
      {props.status}
      {toaster}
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
            isLoading={props.isSending}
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
