/*
 * Picks one of three modals by two feature flags. With switchBalanceToPayouts on, it explains
 * payouts and shows the account; else, with withdrawOnlyViaJotform on, it leads to the payout
 * request page; with both off, WithdrawalAmountModal takes over. The heading and the status card
 * are made once and go into whichever is picked.
 */
import { View } from 'react-native';
import { OrvPageLinks } from '../../../config/pageLinks';
import { FeatureFlagsEnum } from '../../../flags/featureFlag';
import useDecision from '../../../flags/useDecision';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import type { SellerPayoutData } from '../../../types/account';
import { MultiStepModal } from '../../../ui/orv/modals/MultiStepModal';
import { OrvAppModal } from '../../../ui/orv/modals/OrvAppModal';
import { OrvButton } from '../../../ui/orv/OrvButton';
import { OrvText } from '../../../ui/orv/OrvText';
import { GoToURL } from '../../../ui/urlOpener';
import { OtherPayoutMethods } from './OtherPayoutMethods';
import type { PayoutForm } from './payouts';
import { StripePayoutStatus } from './StripePayoutStatus';
import { WithdrawalAmountModal } from './WithdrawalAmountModal';
import { withdrawalStyles as styles } from './withdrawalStyles';

export interface WithdrawACHModalProps {
  payoutData?: SellerPayoutData;
  state: boolean;
  onClose: () => void;
  /** What can be withdrawn, as money; nothing while that isn't known. */
  balance?: string;
  /**
   * Of use only to WithdrawalAmountModal, like the balance, isSending and unknownAmount; the other
   * two modals just hold links.
   */
  withdraw: (amount: string, form: PayoutForm) => void;
  /** Also one from another opening, or another page: the form is locked until its outcome is known. */
  isSending: boolean;
  /** Nobody knows yet whether this was paid out. */
  unknownAmount?: string;
}

const { withdraw, withdrawVPayouts, modal } = translationKeys.Account.balance;

/** What a user with a complete payout account can do. */
export function WithdrawACHModal(props: WithdrawACHModalProps) {
  const { payoutData, state, onClose } = props;
  // Both flags are read before the first return, since hooks have to run in the same order on
  // every render.
  const showsPayouts = useDecision(FeatureFlagsEnum.switchBalanceToPayouts).decision.enabled;
  const isAskedByForm = useDecision(FeatureFlagsEnum.withdrawOnlyViaJotform).decision.enabled;
  const url = payoutData?.url;
  // Editing happens at the URL from the payout data; without one the card gets no handler.
  const status = <StripePayoutStatus onPressEdit={url ? GoToURL(url, '_blank') : undefined} />;
  const heading = (
    <OrvText role="heading" style={styles.heading}>
      {appI18n.string(modal.getPaid)}
    </OrvText>
  );

  // Asked first, so this flag wins when both are on.
  if (showsPayouts) {
    return (
      <OrvAppModal isVisible={state} title={appI18n.string(withdrawVPayouts)} onClose={onClose}>
        <View style={styles.body}>
          {heading}
          <OrvText style={styles.text}>{appI18n.string(modal.stripePartnerExplain)}</OrvText>
          {status}
          <OtherPayoutMethods />
        </View>
      </OrvAppModal>
    );
  }
  // No amount is asked for in the app here, and `withdraw` isn't called.
  if (isAskedByForm) {
    return (
      <MultiStepModal
        title={appI18n.string(withdraw)}
        state={state}
        onClose={onClose}
        body={
          <View style={styles.body}>
            {heading}
            {status}
          </View>
        }
        leftButton={
          <OrvButton
            title={appI18n.string(modal.requestWithdraw)}
            pallet={url ? 'black' : 'disable'}
            onPress={GoToURL(OrvPageLinks.payoutRequest, '_blank')}
            styles={styles.button}
          />
        }
      />
    );
  }
  // All props go on as they came. WithdrawMultiStepModal does likewise and holds back only its
  // loader, so what the amount form needs passes through both.
  return <WithdrawalAmountModal {...props} heading={heading} status={status} />;
}
