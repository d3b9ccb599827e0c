/*
 * Explains payouts to a user whose account isn't complete, and leads to the URL in the payout
 * data, where it is set up. It loads nothing itself: WithdrawMultiStepModal does, hands its loader
 * over as onRetry, and puts WithdrawACHModal in this one's place once the status is 'complete'.
 */
import { StyleSheet, View } from 'react-native';
import { FeatureFlagsEnum } from '../../../flags/featureFlag';
import useDecision from '../../../flags/useDecision';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import type { SellerPayoutData } from '../../../types/account';
import { OrvIcomoonIcon } from '../../../ui/icons/OrvIcomoonIcon';
import { LoadFailed } from '../../../ui/LoadFailed';
import { MultiStepModal } from '../../../ui/orv/modals/MultiStepModal';
import { OrvButton } from '../../../ui/orv/OrvButton';
import { OrvText } from '../../../ui/orv/OrvText';
import { color } from '../../../ui/theme/tokens';
import { GoToURL } from '../../../ui/urlOpener';
import { OtherPayoutMethods } from './OtherPayoutMethods';
import { withdrawalStyles } from './withdrawalStyles';

interface WithdrawSetupACHModalProps {
  /** Missing until it is loaded. */
  payoutData?: SellerPayoutData;
  /** The last try to load it came to nothing. */
  hasFailed: boolean;
  onRetry: () => Promise<void>;
  state: boolean;
  onClose: () => void;
}

const { withdraw, withdrawVPayouts, modal } = translationKeys.Account.balance;

/** Leads to the payout provider, where the account is set up. */
export function WithdrawSetupACHModal(props: WithdrawSetupACHModalProps) {
  const { payoutData, state, onClose } = props;
  // Changes only the title here; OtherPayoutMethods reads the same flag for its own wording.
  const showsPayouts = useDecision(FeatureFlagsEnum.switchBalanceToPayouts).decision.enabled;
  const url = payoutData?.url;
  // A failed reload doesn't count while earlier data is there, as its URL can still be opened.
  // During a retry hasFailed stays true until the answer is in, so the notice stays as well.
  const isMissing = !payoutData && props.hasFailed;
  // Retry notice and button never show together. While the first load runs, the button is black
  // and loading; with a URL it is black and opens it; with data but no URL it has the 'disable'
  // pallet and no handler.
  return (
    <MultiStepModal
      title={appI18n.string(showsPayouts ? withdrawVPayouts : withdraw)}
      state={state}
      onClose={onClose}
      body={
        <View style={withdrawalStyles.body}>
          <View style={styles.circle}>
            <OrvIcomoonIcon
              name="fluent-icon-money16regular"
              size={32}
              color={color.lightForeground1}
            />
          </View>
          <OrvText role="heading" style={withdrawalStyles.heading}>
            {appI18n.string(modal.getPaid)}
          </OrvText>
          <OtherPayoutMethods introduction={appI18n.string(modal.stripePartnerExplain)} />
          {isMissing ? <LoadFailed onRetry={props.onRetry} /> : null}
        </View>
      }
      rightButton={
        isMissing ? null : (
          <OrvButton
            title={appI18n.string(modal.setup)}
            pallet={url || !payoutData ? 'black' : 'disable'}
            isLoading={!payoutData}
            onPress={url ? GoToURL(url, '_blank') : undefined}
            styles={withdrawalStyles.button}
          />
        )
      }
    />
  );
}

/**
 * The radius is half of the 72, which makes it round.
 */
const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 72,
    height: 72,
    borderWidth: 1,
    borderRadius: 36,
    borderColor: color.lightStroke1,
  },
});
