/*
 * Fits the shared answer card to the buyer: it blocks countering when no offers remain and
 * explains what an answer means for payment. Choosing and sending are left to `OfferActionCard`,
 * which gets the props unchanged along with these additions. Two feature flags decide whether and
 * how a card fee is mentioned.
 */
import { StyleSheet, View } from 'react-native';
import { FeatureFlagsEnum } from '../../../../flags/featureFlag';
import useDecision from '../../../../flags/useDecision';
import { appI18n } from '../../../../i18n/i18n';
import { translationKeys } from '../../../../i18n/laterTexts';
import type { AccountOffer } from '../../../../types/offer';
import { OrvText } from '../../../../ui/orv/OrvText';
import { color, fontSize, fontWeight } from '../../../../ui/theme/tokens';
import { CounterofferStatusBar } from './CounterofferStatusBar';
import { type ActionCardProps, OfferActionCard } from './OfferActionCard';

const { counteroffer } = translationKeys;
const { noOffersRemaining, youCanOnlyAcceptOrDecline } = translationKeys.fixedPrice.actions;

/** Where the buyer answers the seller. */
export function CounterofferBuyerActionCard(props: ActionCardProps<AccountOffer>) {
  // Compared with 0 and not tested for falsiness: if the count is missing, countering stays
  // possible.
  const isLastWord = props.offer.numberOfBuyerOffersRemaining === 0;
  // `isCounterDisabled` and the notice hang on the same count, so the blocked button comes with
  // its reason. They follow the spread and so override props of the same name.
  return (
    <OfferActionCard
      {...props}
      isCounterDisabled={isLastWord}
      notice={
        isLastWord ? (
          <CounterofferStatusBar
            statusMessage={appI18n.string(noOffersRemaining)}
            statusMessageBody={appI18n.string(youCanOnlyAcceptOrDecline)}
          />
        ) : null
      }
      notes={<PaymentNotes />}
    />
  );
}

/** What accepting and countering mean for the buyer's money. */
function PaymentNotes() {
  // Decides whether the fee is mentioned at all.
  const hasCardFee = useDecision(FeatureFlagsEnum.creditCardPaymentFee).decision.enabled;
  // Only picks the wording. With this flag on and the one above off, no fee is shown. Both hooks
  // run on every render, as hooks may not be called conditionally.
  const isFeeForAll = useDecision(FeatureFlagsEnum.noMinimumForCreditCardFee).decision.enabled;
  const fee = isFeeForAll
    ? counteroffer.paymentsDetailsMessage2NoMin
    : counteroffer.paymentDetailsMessage2;
  // The notes on countering stay even when the buyer can't counter any more.
  return (
    <View style={styles.notes}>
      <OrvText style={[styles.note, styles.heading]}>
        {appI18n.string(counteroffer.paymentDetails)}
      </OrvText>
      <OrvText style={styles.note}>{appI18n.string(counteroffer.paymentDetailsMessage1)}</OrvText>
      {hasCardFee ? <OrvText style={styles.note}>{appI18n.string(fee)}</OrvText> : null}
      <OrvText style={[styles.note, styles.heading]}>
        {appI18n.string(counteroffer.sendingACounter)}
      </OrvText>
      <OrvText style={styles.note}>{appI18n.string(counteroffer.sendingACounterMessage1)}</OrvText>
      <OrvText style={styles.note}>{appI18n.string(counteroffer.sendingACounterMessage2)}</OrvText>
    </View>
  );
}

/**
 * `heading` comes after `note` where both are used, so its darker colour wins.
 */
const styles = StyleSheet.create({
  notes: { gap: 8 },
  heading: { fontWeight: fontWeight.bold, color: color.lightForeground1 },
  note: { fontSize: fontSize.small, lineHeight: 18, color: color.lightForeground3 },
});
