/*
 * Shows one saved card: its icon, name and expiry on a line that can wrap, and the billing address
 * below. Parts of the card's data may be missing, so the expiry and the address are each shown
 * whole or left out.
 */
import { StyleSheet, View } from 'react-native';
import { appI18n } from '../../i18n/i18n';
import { translationKeys } from '../../i18n/laterTexts';
import type { SavedCard } from '../../types/account';
import { OrvIcomoonIcon } from '../../ui/icons/OrvIcomoonIcon';
import { AddressInfo } from '../../ui/orv/info/AddressInfo';
import { OrvText } from '../../ui/orv/OrvText';
import { cardBrandIcon, getCardName } from './cardBrands';
import { paymentStyles } from './paymentStyles';

const { billingAddress, expDate } = translationKeys.checkout.payment.credit;

/** The card that pays, and where its bills go. */
export function CreditCardInfo({ cardDetails }: { cardDetails: SavedCard }) {
  // The date needs both values: with exp_month 8 and no year, no expiry is shown.
  const { brand, exp_month: month, exp_year: year } = cardDetails.card;
  // A card without billing details gets an empty address, so the next line can still take it
  // apart. The address block then stays away, as it needs all five parts; a missing name doesn't
  // hide it.
  const { name = '', address = {} } = cardDetails.billing_details ?? {};
  const { line1, city, state, country, postal_code } = address;
  return (
    <View style={styles.card}>
      <View style={styles.line}>
        <OrvIcomoonIcon name={cardBrandIcon(brand)} size={24} />
        <OrvText style={paymentStyles.brand}>{getCardName(cardDetails.card, '... ')}</OrvText>
        {month && year ? (
          <OrvText style={paymentStyles.note}>{appI18n.string(expDate, { month, year })}</OrvText>
        ) : null}
      </View>
      {line1 && city && state && country && postal_code ? (
        <AddressInfo
          title={appI18n.string(billingAddress)}
          name={name}
          addressLine1={line1}
          city={city}
          state={state}
          zipcode={postal_code}
          country={country}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 10 },
});
