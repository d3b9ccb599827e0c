import type { ComponentType } from 'react';
import { OrvPageLinks } from '../../config/pageLinks';
import { Placeholder } from '../Placeholder';
import type { AccountPageProps } from './pages/AccountPageProps';
import { BalancePage } from './pages/BalancePage';
import { OffersPage } from './pages/OffersPage';
import { PurchasesPage } from './pages/PurchasesPage';

/** The account's pages by their paths. Any other path leads to the settings. */
const pages: { [path: string]: ComponentType<AccountPageProps> } = {
  [OrvPageLinks.accountOffers]: OffersPage,
  [OrvPageLinks.accountInvoices]: PurchasesPage,
  [OrvPageLinks.accountOrders]: PurchasesPage,
  [OrvPageLinks.accountPurchases]: PurchasesPage,
  [OrvPageLinks.accountBalance]: BalancePage,
  [OrvPageLinks.accountPayouts]: BalancePage,
};

interface AccountScreensProps extends AccountPageProps {
  /** The path of the page. */
  screen: string;
}

/** Shows the page of the account that a path names. */
export function AccountScreens({ screen, ...props }: AccountScreensProps) {
  const Page = pages[screen] ?? Placeholder;
  return <Page {...props} />;
}
