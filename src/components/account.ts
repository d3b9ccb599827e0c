/** Components of the account area. */

export { AccountScreens } from '../screens/account/AccountScreens';
export { AccountDesktopMenu } from '../screens/account/menu/AccountDesktopMenu';
export { SellerPayoutSummary } from '../screens/account/settings/SellerPayoutSummary';
export { AccountLotList } from '../screens/account/summary/AccountLotList';
export { AccountSummary } from '../screens/account/summary/AccountSummary';
export { AccountPurchaseItem } from '../screens/money/purchases/AccountPurchaseItem';
export { AccountPurchases } from '../screens/money/purchases/AccountPurchases';
