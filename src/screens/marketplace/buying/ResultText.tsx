/*
 * Holds the short messages that end a purchase or an offer, shared by both flows. The refusals are
 * kept in one table by step, and small components wrap them in the same centred text. A step with
 * no answer yet gets a spinner instead of words.
 */
import { ActivityIndicator, StyleSheet } from 'react-native';
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import { OrvText } from '../../../ui/orv/OrvText';
import { color, fontSize, grays } from '../../../ui/theme/tokens';
import type { BuyNowStep } from './buyNowSteps';
import type { MakeOfferStep } from './makeOfferSteps';

const { checkout } = translationKeys.fixedPrice;
/**
 * One text for two steps, since purchases and offers name the missing tax number differently.
 */
const missingTaxNumber = appI18n.string(translationKeys.checkout.errorFields.noTin);

/** Why nothing was bought or offered, by the step that says so. */
const refusals = {
  UNKNOWN_ERROR: appI18n.string(checkout.genericErrorDescription),
  PAYMENT_DECLINED: appI18n.string(checkout.paymentErrorDescription),
  PRICE_CHANGED: appI18n.string(checkout.priceChangErrorDescription),
  MISSING_VERIFIED_TIN: missingTaxNumber,
  UNVERIFIED_TIN: missingTaxNumber,
};

/** Nothing for the other steps. */
export function getRefusal(step: BuyNowStep | MakeOfferStep): string | undefined {
  // The cast allows a lookup by steps that aren't in the table: "UNVERIFIED_TIN" finds its text,
  // "BUY_NOW" gives undefined.
  return (refusals as Record<string, string>)[step];
}

/** What a modal says once a purchase or an offer has been answered. */
export function ResultText({ children }: { children: string }) {
  // In ARIA the status role marks a polite live region, fit for a message that appears without
  // moving the focus.
  return (
    <OrvText role="status" style={styles.text}>
      {children}
    </OrvText>
  );
}

export function BuyAccepted() {
  // One sentence in three pieces, with the title of the purchases page in the middle. They are
  // joined as they are, so the spacing comes from the translations.
  const sentence = [
    checkout.buySuccessHelper,
    translationKeys.Purchases.title,
    checkout.buySuccessHelper2,
  ];
  return <ResultText>{sentence.map((part) => appI18n.string(part)).join('')}</ResultText>;
}

export function BuyNowGenericError() {
  return <ResultText>{refusals.UNKNOWN_ERROR}</ResultText>;
}

export function BuyNowPaymentError({ errorMessage }: { errorMessage?: string }) {
  // An empty message falls back to the general payment text too, not just a missing one.
  return <ResultText>{errorMessage || refusals.PAYMENT_DECLINED}</ResultText>;
}

export function BuyNowPriceChangeError() {
  return <ResultText>{refusals.PRICE_CHANGED}</ResultText>;
}

/** Nobody knows yet, and the app goes on asking. */
export function WaitingForOutcome() {
  return <ActivityIndicator size="large" color={grays.otherTextGray} style={styles.waiting} />;
}

const styles = StyleSheet.create({
  waiting: { margin: 24 },
  text: {
    marginBottom: 20,
    textAlign: 'center',
    fontSize: fontSize.normal,
    color: color.lightForeground1,
  },
});
