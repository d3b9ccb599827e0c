/*
 * Shows a fixed notice with a link to the account's purchases; it takes no props, so the checkout
 * and the confirmation can both use it, whatever kept the order from being shown.
 */
import { StyleSheet, View } from 'react-native';
import { OrvPageLinks } from '../../config/pageLinks';
import { appI18n } from '../../i18n/i18n';
import { translationKeys } from '../../i18n/laterTexts';
import { EmptyStateText } from '../../ui/orv/info/EmptyStateText';
import { OrvActionForEmptyLot } from '../../ui/orv/sentences/OrvActionForEmptyLot';

const keys = translationKeys.checkout.noCheckout;

/** Stands for an order that can't be shown, and leads to all others. */
export function OrderIssue() {
  // The sentence is made of three translated parts; the middle one is the action item that goes
  // with the link.
  return (
    <View style={styles.notice}>
      <EmptyStateText title={appI18n.string(keys.noCheckoutHeader)}>
        <OrvActionForEmptyLot
          firstSentence={appI18n.string(keys.noCheckoutSubHeaderLine1)}
          actionItem={appI18n.string(translationKeys.singleLot.here)}
          lastSentence={appI18n.string(keys.noCheckoutSubHeaderLine2)}
          link={OrvPageLinks.accountPurchases}
        />
      </EmptyStateText>
    </View>
  );
}

const styles = StyleSheet.create({ notice: { padding: 32 } });
