/*
 * Turns an order's data into labelled rows above a list of its lots, and leaves out a row whose
 * data is missing. OrderBlock works out the values, Row adds the translated label and picks its
 * layout by window width, and Value sets the text style. The data comes in through the order prop;
 * nothing is loaded or kept here.
 */
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { OrvDataTextId } from '../../../config/testIds';
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import type { CheckoutOrderData } from '../../../types/checkout';
import { OrvText } from '../../../ui/orv/OrvText';
import { CombineResponsiveStyles } from '../../../ui/theme/responsive';
import { CommonTextStyles } from '../../../ui/theme/textStyles';
import { color } from '../../../ui/theme/tokens';
import { getCityLine } from '../../../utils/cityLine';
import { CENTS, convertNumberToCurrency } from '../../../utils/money/currency';
import { CheckoutOrderReview } from '../sections/items/CheckoutOrderReview';
import { getPaymentLine } from './paymentLine';

const { billingSummary, confirmation } = translationKeys.checkout;

/** Where an order goes, what it has cost, and what it holds. */
export function OrderBlock({ order }: { order: CheckoutOrderData }) {
  const { name, paymentMethod, totalAmount, costMetadata = {} } = order;
  // The defaults let an order without costs or address pass through the code below with empty
  // fields.
  const { addressType, address = {}, lots } = costMetadata;
  const isInVault = addressType === 'vault';
  const { line1 = '', line2 = '', city, state, postalCode } = address;
  // An order for the vault loses its name here and gets the vault text below instead. Trimming
  // removes the blank that a missing line2 leaves; with both lines missing the entry is empty and
  // gets filtered out.
  const lines = [
    isInVault || !name ? '' : name,
    `${line1} ${line2}`.trim(),
    getCityLine(city, state, postalCode),
  ].filter(Boolean);
  // The total is tested by type and not by truth, so an order that cost 0 still shows its total.
  return (
    <View style={styles.block}>
      {lines.length || isInVault ? (
        <Row label={billingSummary.destination}>
          {lines.map((line, index) => (
            <Value key={index}>{line}</Value>
          ))}
          {isInVault ? (
            <OrvText style={[CommonTextStyles.body4Text, CommonTextStyles.lightForeground3Text]}>
              {appI18n.string(confirmation.vault)}
            </OrvText>
          ) : null}
        </Row>
      ) : null}
      {typeof totalAmount === 'number' ? (
        <Row label={billingSummary.total} testID={OrvDataTextId.confirmation.totalAmount}>
          <Value>{convertNumberToCurrency(totalAmount, CENTS)}</Value>
        </Row>
      ) : null}
      {paymentMethod ? (
        <Row label={billingSummary.payment} testID={OrvDataTextId.confirmation.last4}>
          <Value>{getPaymentLine(order)}</Value>
        </Row>
      ) : null}
      <CheckoutOrderReview lots={lots} isMini />
    </View>
  );
}

function Value({ children }: { children: string }) {
  return <OrvText style={CommonTextStyles.body4Text}>{children}</OrvText>;
}

function Row(props: { label: string; testID?: string; children: ReactNode }) {
  const sheet = pickStyles(useWindowDimensions().width);
  return (
    <View style={sheet.row}>
      <OrvText style={[CommonTextStyles.body2StrongText, sheet.label]}>
        {`${appI18n.string(props.label)}:`}
      </OrvText>
      <View style={sheet.value} testID={props.testID}>
        {props.children}
      </View>
    </View>
  );
}

/**
 * Labels stand above their values in a narrow window; in a wide one they share a width of 180, so
 * that the values line up.
 */
const pickStyles = CombineResponsiveStyles({
  defaultStyle: StyleSheet.create({ row: { gap: 4 }, label: {}, value: { flexShrink: 1 } }),
  desktopStyle: StyleSheet.create({ row: { flexDirection: 'row' }, label: { width: 180 } }),
});

const styles = StyleSheet.create({
  block: {
    gap: 16,
    padding: 16,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: color.lightStroke1,
  },
});
