/*
 * Picks one of three destinations when pressed. An order for the app's own checkout opens it by
 * URL in wide windows and as a pushed screen in narrow ones; another order goes to its
 * stripeCheckout, or else to the purchases page. The look of the button follows from the same
 * choice and from isPayButtonEnabled.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { OrvPageLinks } from '../../../config/pageLinks';
import { PageNames } from '../../../config/pageNames';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import type { AccountOrder } from '../../../types/account';
import { OrvButton } from '../../../ui/orv/OrvButton';
import { GoToURL } from '../../../ui/urlOpener';
import { checkForDesktopWidth } from '../../../utils/width';
import { useRowWidth } from '../../ownLists/useRowWidth';
import { getCheckoutURL, isPayButtonEnabled } from './orderRules';

const { payNow } = translationKeys.buttons.buttonKeys;

/** Leads to where an order is paid: the app's own checkout, or a page that the order names. */
export function PayOrderButton({ order }: { order: AccountOrder }) {
  const isWide = checkForDesktopWidth(useRowWidth());
  const navigation = useNavigation();
  const { invoiceNumber, usesCheckout, stripeCheckout, status } = order;
  // Both are needed: an order marked usesCheckout but lacking a number has no checkout path and is
  // treated like the others.
  const ownCheckout = usesCheckout && invoiceNumber ? invoiceNumber : undefined;

  const pay = () => {
    if (ownCheckout && isWide) GoToURL(getCheckoutURL(ownCheckout))();
    else if (ownCheckout) {
      const params = { orderId: String(ownCheckout) };
      navigation.dispatch(StackActions.push(PageNames.checkout, params));
    } else GoToURL(stripeCheckout || OrvPageLinks.accountPurchases)();
  };

  // The purchases page counts as a destination in wide windows alone. In a narrow one, an order
  // with neither checkout gets the 'disable' pallet.
  const leadsSomewhere = isWide || Boolean(ownCheckout || stripeCheckout);
  return (
    <OrvButton
      title={appI18n.string(payNow)}
      pallet={leadsSomewhere && isPayButtonEnabled(status) ? 'black' : 'disable'}
      onPress={pay}
      styles={[styles.button, !isWide && styles.narrow]}
    />
  );
}

const styles = StyleSheet.create({
  button: { paddingVertical: 10, paddingHorizontal: 12 },
  narrow: { width: 'auto', maxWidth: 150, alignSelf: 'flex-end' },
});
