import { type ComponentProps, memo, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { OrvDataTextId } from '../../../config/testIds';
import { appI18n } from '../../../i18n/i18n';
import { GradientBar } from '../../../ui/GradientBar';
import { LoadFailed } from '../../../ui/LoadFailed';
import { lazyPart } from '../../../ui/lazyPart';
import { OrvAppModal } from '../../../ui/orv/modals/OrvAppModal';
import { OrvText } from '../../../ui/orv/OrvText';
import { color, fontSize, grays } from '../../../ui/theme/tokens';
import type { LotType, UserLotType } from '../../../utils/lotStates';
import { formatTestId } from '../../../utils/testIds';
import { BidButton } from './BidButton';
import { BidDisclaimer } from './BidDisclaimer';
import { BidSummary } from './BidSummary';
import { getPrimaryButton } from './bidModalSteps';
import { getBidOutcome } from './bidOutcome';
import type { SmsConsentRecord } from './SmsConsent';
import { useBidEntry } from './useBidEntry';
import { useBidSteps } from './useBidSteps';

export interface SubmittedBid {
  success: boolean;
  /** The house's answer. Only the account rows tell it. */
  type?: string;
  userLotType?: UserLotType;
}

export interface BidModalProps {
  isVisible?: boolean;
  /** Missing or 0 while nobody knows the price. */
  currentBid?: number;
  /** No bid is known: `currentBid` is where the bidding starts. */
  isOpeningPrice?: boolean;
  /** The amount that waits for its confirmation. */
  userBid?: number;
  /** Others have bid so much meanwhile that it was taken back. */
  isUserBidTooLow?: boolean;
  userMaxBid?: number;
  numberOfBids?: number;
  /** The buyer's premium in percent. */
  premium?: number;
  lotEndTimeStamp?: string;
  /** The lot's end, or the start of a preview lot. */
  timeStamp?: string;
  lotType?: LotType;
  userLotType?: UserLotType;
  reserveText?: string;
  isWeeklyAuction?: boolean;
  isProcessing?: boolean;
  isBiddingLoading?: boolean;
  isBiddingDisabled?: boolean;
  /** The user has agreed to text messages already. */
  smsConsent?: boolean;
  phoneNumber?: string;
  lotTitle?: string;
  /** Makes an amount the `userBid`. */
  selectBid: (amount: string) => unknown;
  /** While the modal `isShown`, it tells what came of the bid. */
  submitBid: (amount: number, isShown: () => boolean) => Promise<SubmittedBid>;
  onClose: () => void;
  onSmsConsent: (consent: SmsConsentRecord) => Promise<{ success: boolean }>;
}

// Only those who lead, and haven't agreed to text messages yet, get to see it.
const SmsConsent = lazyPart(
  () => import('./SmsConsent').then((part) => part.SmsConsent),
  WaitingPart,
);

/**
 * Where a maximum bid is chosen, confirmed and answered. Mount it only while it is shown, so that it
 * opens afresh.
 */
export const BidModal = memo(function BidModal(props: BidModalProps) {
  const { userLotType, lotTitle = '', onClose } = props;
  const entry = useBidEntry(props);
  const { step, outcome, submit } = useBidSteps(props, entry);
  const [isConsentTicked, setIsConsentTicked] = useState(false);
  const consentForm = useRef<{ submit: () => void }>(null);

  const { gradient } = getBidOutcome(userLotType);
  const press = {
    consent: () => consentForm.current?.submit(),
    won: onClose,
    confirm: submit,
    entry: entry.selectCustomBid,
  }[step];
  const isBusy = Boolean(props.isBiddingLoading || props.isBiddingDisabled);
  const hasWon = step === 'won' || step === 'consent';
  const isOff = step === 'consent' ? !isConsentTicked : isBusy || (!hasWon && props.isProcessing);

  return (
    <OrvAppModal
      isVisible={props.isVisible}
      title={appI18n.string(outcome.title)}
      onClose={onClose}
      testID="bid-modal"
      closeButtonTestId={formatTestId(`${OrvDataTextId.singleItemPage.bidModal.close}-${lotTitle}`)}
      {...getPrimaryButton(step, lotTitle)}
      onPrimaryButtonPress={press}
      isPrimaryButtonDisabled={isOff}
    >
      {outcome.subtitle && gradient ? (
        <GradientBar gradient={gradient} style={styles.bar} testID="gradient-container" />
      ) : null}
      <View style={styles.content}>
        {outcome.subtitle ? (
          <OrvText role="status" style={styles.subtitle}>
            {appI18n.string(outcome.subtitle)}
          </OrvText>
        ) : null}
        <BidSummary {...props} />
        {step === 'consent' ? (
          <SmsConsent {...props} ref={consentForm} onTick={setIsConsentTicked} />
        ) : null}
        {props.isBiddingLoading ? <Spinner testID="activity-indicator" /> : null}
        {step === 'entry' && !props.isBiddingLoading ? (
          <BidButton
            {...entry}
            isUserLoggedIn
            isPlaceBidButtonHidden
            timestamp={props.timeStamp}
            isWeeklyAuction={props.isWeeklyAuction}
            isProcessing={props.isProcessing}
            isBiddingDisabled={props.isBiddingDisabled}
            lotTitle={lotTitle}
            styles={styles.controls}
          />
        ) : null}
        {hasWon ? null : <BidDisclaimer />}
      </View>
    </OrvAppModal>
  );
});

function WaitingPart({ onRetry }: { onRetry?: () => void }) {
  return onRetry ? <LoadFailed onRetry={onRetry} /> : <Spinner />;
}

function Spinner(props: ComponentProps<typeof ActivityIndicator>) {
  return (
    <ActivityIndicator size="large" color={grays.otherTextGray} style={styles.spinner} {...props} />
  );
}

const styles = StyleSheet.create({
  bar: { width: '100%', height: 6 },
  content: { padding: 16 },
  subtitle: {
    marginBottom: 8,
    textAlign: 'center',
    fontSize: fontSize.xNormal,
    color: color.lightForeground1,
  },
  controls: { marginTop: 16 },
  spinner: { marginVertical: 24 },
});
