/*
 * Tells the buyer to write a mail about paying with crypto, and adds a note on what is accepted. A
 * feature flag picks the wording of that note. No payment starts here; opening, locking and
 * disabling come with the props from the payment section.
 */
import { StyleSheet } from 'react-native';
import { FeatureFlagsEnum } from '../../../../flags/featureFlag';
import useDecision from '../../../../flags/useDecision';
import { appI18n } from '../../../../i18n/i18n';
import { translationKeys } from '../../../../i18n/laterTexts';
import { OrvText } from '../../../../ui/orv/OrvText';
import { OrvTextWithActionItem } from '../../../../ui/orv/sentences/OrvTextWithActionItem';
import { color, fontWeight } from '../../../../ui/theme/tokens';
import { paymentStyles } from '../../../paying/paymentStyles';
import { PaymentOption, type PaymentOptionProps } from './PaymentOption';

const keys = translationKeys.checkout.payment.crypto;

/** The buyer agrees by mail on how to pay, after confirming the order. */
export function CryptoSection(props: PaymentOptionProps) {
  // Changes the text alone. The order's amounts are not touched by this flag here.
  const isOnePercent = useDecision(FeatureFlagsEnum.noMinimumForCreditCardFee).decision.enabled;
  // `emailAction` is used twice, as the words to press and as the target of the `mailto:` link.
  // Its text must therefore be a bare mail address in every language.
  return (
    <PaymentOption {...props} title={appI18n.string(keys.heading)} icon="crypto">
      <OrvTextWithActionItem
        firstSentence={appI18n.string(keys.emailFirstSentence)}
        actionItem={appI18n.string(keys.emailAction)}
        lastSentence={appI18n.string(keys.emailFinalSentence)}
        link={`mailto:${appI18n.string(keys.emailAction)}`}
        mainContainerStyles={styles.sentence}
        mainTextStyles={[paymentStyles.note, styles.leftAligned]}
        linkTextStyles={styles.address}
      />
      <OrvText style={paymentStyles.note}>
        {appI18n.string(isOnePercent ? keys.cryptoWeAcceptOnePercentFee : keys.cryptoWeAccept)}
      </OrvText>
    </PaymentOption>
  );
}

/**
 * `leftAligned` comes after the shared note style in the sentence's list, so its alignment wins.
 * The note below keeps the shared style.
 */
const styles = StyleSheet.create({
  sentence: { alignItems: 'flex-start' },
  leftAligned: { textAlign: 'left' },
  address: { color: color.black, fontWeight: fontWeight.bold },
});
