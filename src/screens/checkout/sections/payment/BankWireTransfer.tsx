/*
 * Shows where to send a bank transfer: instructions, the receiver's details, then the numbers to
 * pick from. Both tables hold pairs of translation keys, and one function turns a pair into a row.
 * Nothing is sent or stored here; choosing this way to pay is handled by the shared
 * `PaymentOption`.
 */
import { StyleSheet, View } from 'react-native';
import { appI18n } from '../../../../i18n/i18n';
import { translationKeys } from '../../../../i18n/laterTexts';
import { OrvText } from '../../../../ui/orv/OrvText';
import { color, fontSize } from '../../../../ui/theme/tokens';
import { paymentStyles } from '../../../paying/paymentStyles';
import { PaymentOption, type PaymentOptionProps } from './PaymentOption';

const keys = translationKeys.checkout.payment.wire;

/** Whom the money goes to: labels and values. */
const receiver = [
  [keys.bankNameText, keys.bankName],
  [keys.bankAddressText, keys.bankAddress],
  [keys.bankAddressText2, keys.bankAddress2],
  [keys.beneficiaryName, keys.beneficiaryNameText],
  [keys.beneficiaryAddressText, keys.beneficiaryAddress],
  [keys.beneficiaryAddressText2, keys.beneficiaryAddress2],
  [keys.accountIBANText, keys.accountIBAN],
] as const;

/** Each kind of transfer has its own number. */
const routes = [
  [keys.routingForDomesticText, keys.routingForDomestic],
  [keys.fedABAText, keys.fedABA],
  [keys.swiftCodeText, keys.swiftCode],
] as const;

/** The buyer sends the money after confirming the order. */
export function BankWireTransfer(props: PaymentOptionProps) {
  // The props are spread before the title and the icon, so the two set here win.
  return (
    <PaymentOption {...props} title={appI18n.string(keys.heading)} icon="ach-wire-transfer">
      <OrvText style={paymentStyles.text}>{appI18n.string(keys.instructions)}</OrvText>
      <View>{receiver.map(renderBankInfoRow)}</View>
      <OrvText style={paymentStyles.text}>{appI18n.string(keys.pickOne)}</OrvText>
      <View>{routes.map(renderBankInfoRow)}</View>
    </PaymentOption>
  );
}

/**
 * Given straight to `map`, which also passes an index and the array; both are ignored. Labels and
 * values are translation keys alike, so changed bank details belong in the texts, not here.
 */
function renderBankInfoRow([labelKey, valueKey]: readonly [string, string]) {
  const [label, value] = [appI18n.string(labelKey), appI18n.string(valueKey)];
  // The key joins both texts, so two rows with the same label stay apart as long as their values
  // differ. Only the value can be selected, which lets the buyer copy a number without its label.
  return (
    <View key={`${label}-${value}`} style={styles.row}>
      <OrvText style={styles.label}>{label}</OrvText>
      <OrvText selectable style={styles.value}>
        {value}
      </OrvText>
    </View>
  );
}

/**
 * Label and value each take half of the row, so the values line up below each other.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, paddingVertical: 4 },
  label: { flex: 1, fontSize: fontSize.small, color: color.black },
  value: { flex: 1, fontSize: fontSize.small, color: color.lightForeground3 },
});
