import type { ComponentType } from 'react';
import type { FilterOption } from '../../../config/options';
import type { AccountOperations } from '../../../store/connectors/withAccount';
import type { UserData } from '../../../store/slices/account';
import type { AccountOrder, BalanceTransaction, PageData } from '../../../types/account';
import type { AccountOffer } from '../../../types/offer';
import { Placeholder } from '../../Placeholder';
import type { SetError } from '../useReports';

interface ListPageProps {
  title: string;
  /** The tabs; the first one is open at the start. */
  filters: FilterOption[];
}

export interface AccountOfferListProps extends ListPageProps {
  offers: AccountOffer[];
  getUserOfferList: AccountOperations['getOffers'];
  fetchUserPaymentCards: AccountOperations['fetchUserPaymentCards'];
  getUserShippingDetails: AccountOperations['getUserShippingDetails'];
  nodataHeading: string;
  /** The offer that a link opens. */
  offerIdParam?: string;
}

export interface AccountPurchasesProps extends ListPageProps {
  purchasedItems: UserData['purchasedItems'];
  purchasesSummary: UserData['purchasesSummary'];
  orders: AccountOrder[];
  getPurchases: AccountOperations['getPurchases'];
  getPurchasesSummary: AccountOperations['getPurchasesSummary'];
  getUserOrderList: AccountOperations['getOrders'];
}

export interface AccountBalanceProps extends ListPageProps {
  transactions: BalanceTransaction[];
  transactionsPageData: Partial<PageData>;
  balanceAmounts: UserData['balanceSummary'];
  isBalanceWithdrawableData: UserData['isBalanceWithdrawableData'];
  payoutData: UserData['payoutData'];
  getUserTransactionList: AccountOperations['getTransactions'];
  getUserPendingTransactionList: AccountOperations['getPendingTransactions'];
  getBalanceSummary: AccountOperations['getBalanceSummary'];
  getIsBalanceWithdrawable: AccountOperations['getIsBalanceWithdrawable'];
  getSellerPayoutDetails: AccountOperations['getSellerPayoutDetails'];
  nodataHeading: string;
  noDataActionLink: string;
  setError: SetError;
}

/** Pages that don't exist yet, by what they are given. */
export const AccountOfferList = Placeholder as ComponentType<AccountOfferListProps>;
export const AccountPurchases = Placeholder as ComponentType<AccountPurchasesProps>;
export const AccountBalance = Placeholder as ComponentType<AccountBalanceProps>;
