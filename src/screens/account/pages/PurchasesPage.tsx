/*
 * Hands the user's purchases, their summary and the orders from the store to the purchases view,
 * together with the operations that load them. It takes no props, as nothing here depends on how
 * the account screen was opened.
 */
import { userAccountFilters } from '../../../config/account/filters';
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import { accountOperations } from '../../../store/connectors/withAccount';
import { useAppSelector, useOperations } from '../../../store/hooks';
import type { AccountOrder } from '../../../types/account';
import { AccountPurchases } from '../../money/purchases/AccountPurchases';

/**
 * Stands in for orders that aren't loaded, with the same reference on each render. Purchased items
 * get no such default: the view receives undefined until they are there.
 */
const none: AccountOrder[] = [];

/** What the user has bought, and the orders for it. */
export function PurchasesPage() {
  const operations = useOperations(accountOperations);
  const userData = useAppSelector(({ account }) => account.userData);
  return (
    <AccountPurchases
      title={appI18n.string(translationKeys.Purchases.title)}
      filters={userAccountFilters.purchases.all}
      purchasedItems={userData?.purchasedItems}
      purchasedFrom={userData?.purchasedFrom}
      purchasesSummary={userData?.purchasesSummary}
      orders={userData?.orderList ?? none}
      orderStatus={userData?.orderStatus}
      getPurchases={operations.getPurchases}
      getPurchasesSummary={operations.getPurchasesSummary}
      getUserOrderList={operations.getOrders}
    />
  );
}
