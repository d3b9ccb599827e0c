/*
 * Gives a handler for each action that getButtonData can name, under the same key.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { OrvPageLinks } from '../../../config/pageLinks';
import { PageNames } from '../../../config/pageNames';
import type { PurchasedItem } from '../../../types/account';
import { GoToURL } from '../../../ui/urlOpener';

/** What the main button of a purchase can do. */
export function usePurchaseActions({ orderNumber }: PurchasedItem, track: () => void) {
  const navigation = useNavigation();
  return {
    // Needs an order number, as String(undefined) would be sent as an id; getButtonData disables
    // the button without one.
    pay: () =>
      navigation.dispatch(StackActions.push(PageNames.checkout, { orderId: String(orderNumber) })),
    track,
    vault: GoToURL(OrvPageLinks.tarrowVaultCollection, '_blank'),
  };
}
