import type { RootState } from './store';

export const getBuyingTotal = ({ account }: RootState) => account.userData?.buyingTotal;

export const getSellingTotal = ({ account }: RootState) => account.userData?.sellingTotal;

/** What the user's open offers come to, in US dollars. */
export const getOffersTotal = ({ account }: RootState) =>
  account.userData?.offerData?.totalOutstandingBalance;

/**
 * What the user has at the house, as the newest movement tells, if that is known. The balance page may
 * have left older movements in the store, or pending ones.
 */
export function getAccountBalance({ account }: RootState): number | undefined {
  const { transactionsOf, transactionList } = account.userData ?? {};
  const hasNewest = transactionsOf?.kind === 'available' && (transactionsOf.page ?? 1) === 1;
  if (!hasNewest || !transactionList) return undefined;
  const [newest] = transactionList;
  return newest ? newest.currentBalance : 0;
}
