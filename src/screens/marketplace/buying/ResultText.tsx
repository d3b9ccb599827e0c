import { StyleSheet } from 'react-native';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import { OrvText } from '../../../ui/orv/OrvText';
import { color, fontSize } from '../../../ui/theme/tokens';

const { checkout } = translationKeys.fixedPrice;

/** What a modal says once a purchase or an offer has been answered. */
export function ResultText({ children }: { children: string }) {
  return (
    <OrvText role="status" style={styles.text}>
      {children}
    </OrvText>
  );
}

export function BuyAccepted() {
  const sentence = [
    checkout.buySuccessHelper,
    translationKeys.Purchases.title,
    checkout.buySuccessHelper2,
  ];
  return <ResultText>{sentence.map((part) => appI18n.string(part)).join('')}</ResultText>;
}

export function BuyNowGenericError() {
  return <ResultText>{appI18n.string(checkout.genericErrorDescription)}</ResultText>;
}

export function BuyNowPaymentError({ errorMessage }: { errorMessage?: string }) {
  return (
    <ResultText>{errorMessage || appI18n.string(checkout.paymentErrorDescription)}</ResultText>
  );
}

export function BuyNowPriceChangeError() {
  return <ResultText>{appI18n.string(checkout.priceChangErrorDescription)}</ResultText>;
}

const styles = StyleSheet.create({
  text: {
    marginBottom: 20,
    textAlign: 'center',
    fontSize: fontSize.normal,
    color: color.lightForeground1,
  },
});
