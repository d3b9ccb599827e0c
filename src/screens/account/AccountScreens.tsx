import type { ComponentType } from 'react';
import { OrvPageLinks } from '../../config/pageLinks';
import type { AccountPageProps } from './pages/AccountPageProps';
import { BalancePage } from './pages/BalancePage';
import { LotListPage } from './pages/LotListPage';
import { lotLists } from './pages/lotLists';
import { OffersPage } from './pages/OffersPage';
import { PurchasesPage } from './pages/PurchasesPage';
import { AccountInfo } from './settings/AccountInfo';

/** The account's pages by their paths. Any other path leads to the settings. */
const pages: { [path: string]: ComponentType<AccountPageProps> } = {
  ...Object.fromEntries(Object.keys(lotLists).map((path) => [path, LotListPage])),
  [OrvPageLinks.accountOffers]: OffersPage,
  [OrvPageLinks.accountInvoices]: PurchasesPage,
  [OrvPageLinks.accountOrders]: PurchasesPage,
  [OrvPageLinks.accountPurchases]: PurchasesPage,
  [OrvPageLinks.accountBalance]: BalancePage,
  [OrvPageLinks.accountPayouts]: BalancePage,
};

/** Shows the page of the account that a path names, which begins anew with each side of a list. */
export function AccountScreens(props: AccountPageProps) {
  const { screen, params } = props;
  const Page = pages[screen] ?? AccountInfo;
  return <Page key={`${screen}/${params.tabName}`} {...props} />;
}
