/*
 * Picks the text below the confirmation's heading by payment method. The plain cases join
 * translated sentences into one paragraph, while crypto has a component of its own, because its
 * text holds a mail link and depends on a feature flag.
 */
import { StyleSheet } from 'react-native';
import { FeatureFlagsEnum } from '../../../flags/featureFlag';
import useDecision from '../../../flags/useDecision';
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import type { CheckoutPaymentMethodId } from '../../../types/checkout';
import { OrvText } from '../../../ui/orv/OrvText';
import { OrvTextWithActionItem } from '../../../ui/orv/sentences/OrvTextWithActionItem';
import { CommonTextStyles } from '../../../ui/theme/textStyles';

const { achPayment, pleaseEmail, thankYou, trackStatus, wirePayment } =
  translationKeys.checkout.confirmation;
const crypto = translationKeys.checkout.payment.crypto;

/**
 * Keys are translated one by one and joined with single blanks, in the order given.
 */
const sentences = (...keys: string[]) => keys.map((key) => appI18n.string(key)).join(' ');

/** What happens next with an order that was paid like this. */
export function Explanation({ paymentMethod }: { paymentMethod?: CheckoutPaymentMethodId }) {
  switch (paymentMethod) {
    case 'balance':
      return null;
    case 'crypto':
      return <CryptoExplanation />;
    case 'ach':
      return <Text>{sentences(thankYou, achPayment, trackStatus)}</Text>;
    case 'wire':
      return <Text>{sentences(wirePayment, trackStatus)}</Text>;
    // Takes credit cards as well as orders that name no method.
    default:
      return <Text>{sentences(thankYou, trackStatus)}</Text>;
  }
}

function Text({ children }: { children: string }) {
  return <OrvText style={CommonTextStyles.body4Text}>{children}</OrvText>;
}

function CryptoExplanation() {
  // The flag is read here and not in Explanation, where a hook inside the switch would run for
  // some methods only.
  const isOnePercent = useDecision(FeatureFlagsEnum.noMinimumForCreditCardFee).decision.enabled;
  const fee = isOnePercent ? crypto.cryptoWeAcceptOnePercentFee : crypto.cryptoWeAccept;
  // The translated address is both shown and used after mailto:, so it has to stay a plain mail
  // address in each language.
  return (
    <OrvTextWithActionItem
      firstSentence={`${appI18n.string(pleaseEmail)} `}
      actionItem={appI18n.string(crypto.emailAction)}
      lastSentence={sentences(crypto.emailFinalSentence, fee, trackStatus)}
      link={`mailto:${appI18n.string(crypto.emailAction)}`}
      mainContainerStyles={styles.sentence}
      mainTextStyles={[CommonTextStyles.body4Text, styles.leftAligned]}
    />
  );
}

const styles = StyleSheet.create({
  sentence: { alignItems: 'flex-start' },
  leftAligned: { textAlign: 'left' },
});
