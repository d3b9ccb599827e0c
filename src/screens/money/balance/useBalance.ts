/*
 * Gathers the loading for the balance page: the list of movements, the amounts and the withdrawal
 * status. Data lands in the store and comes back through the props, while the hook itself keeps
 * just whether the amounts failed and whether the status was answered. The first load runs in an
 * effect, and later ones follow money movements, a change of tab, a retry or a visit to the
 * payouts.
 */
import { useCallback, useEffect, useState } from 'react';
import type { AccountOperations } from '../../../store/connectors/withAccount';
import type { TransactionQuery, UserData } from '../../../store/slices/account';
import { useStoredList } from '../../ownLists/useStoredList';
import { useWhenMoneyMoves } from '../useWhenMoneyMoves';

/**
 * The signatures are taken from the store's own types, so a change there shows up here as a type
 * error.
 */
export interface BalanceLoads
  extends Pick<UserData, 'payoutData' | 'transactionsOf' | 'isBalanceWithdrawableData'> {
  getUserTransactionList: AccountOperations['getTransactions'];
  getUserPendingTransactionList: AccountOperations['getPendingTransactions'];
  getBalanceSummary: AccountOperations['getBalanceSummary'];
  getIsBalanceWithdrawable: AccountOperations['getIsBalanceWithdrawable'];
  getSellerPayoutDetails: AccountOperations['getSellerPayoutDetails'];
}

export const PAGE_SIZE = 20;
const available: TransactionQuery = { kind: 'available', page: 1 };

/** Loads what the balance page shows. */
export function useBalance(props: BalanceLoads) {
  const { transactionsOf, payoutData, isBalanceWithdrawableData } = props;
  const { getBalanceSummary, getIsBalanceWithdrawable, getSellerPayoutDetails } = props;
  const [haveAmountsFailed, setHaveAmountsFailed] = useState(false);

  const list = useStoredList<TransactionQuery>({
    first: available,
    // A query without a page means the first one, on both sides. `{ kind: 'pending' }` thus
    // matches stored pending movements whose page is 1 or missing.
    isStored: ({ kind, page = 1 }) =>
      transactionsOf?.kind === kind && (transactionsOf.page ?? 1) === page,
    load: ({ kind, page }) => {
      const { getUserTransactionList, getUserPendingTransactionList } = props;
      const load = kind === 'pending' ? getUserPendingTransactionList : getUserTransactionList;
      // Without a page the loader gets no arguments and its own defaults apply.
      return page ? load(page, PAGE_SIZE) : load();
    },
  });

  // Memoized because the effect below depends on it. A new function on each render would start the
  // loads over and over.
  const loadAmounts = useCallback(async () => {
    const { success } = await getBalanceSummary();
    setHaveAmountsFailed(!success);
  }, [getBalanceSummary]);

  // Set once the request resolves, whether or not it succeeded, so a failed status doesn't keep
  // the page waiting.
  const [isStatusAnswered, setIsStatusAnswered] = useState(false);
  // Frozen at the first render. If the effect followed the live value, the arrival of the payout
  // data would run it again and load amounts and status twice.
  const [hadPayoutData] = useState(Boolean(payoutData));
  useEffect(() => {
    if (!hadPayoutData) getSellerPayoutDetails();
    loadAmounts();
    getIsBalanceWithdrawable().then(() => setIsStatusAnswered(true));
  }, [hadPayoutData, getSellerPayoutDetails, loadAmounts, getIsBalanceWithdrawable]);

  useWhenMoneyMoves(() => {
    loadAmounts();
    getIsBalanceWithdrawable();
    list.refresh();
  });

  return {
    list,
    haveAmountsFailed,
    isStatusAwaited: !isStatusAnswered && !isBalanceWithdrawableData,
    loadAmounts,
    // Any kind but `pending` opens the available movements. The amounts are asked for after the
    // list is done.
    openTab: async (kind: string) => {
      await list.show(kind === 'pending' ? { kind } : available);
      loadAmounts();
    },
    // Repeats the query that is open now. The promise waits for the list and the amounts, not for
    // the status.
    retry: async () => {
      getIsBalanceWithdrawable();
      await Promise.all([list.show(list.query), loadAmounts()]);
    },
    /** After a look at the payouts, which may have changed what is available. */
    refresh: () => {
      // The pending movements are left alone, as the payouts bear on the available ones. The
      // amounts are loaded again in either case.
      if (list.query.kind === 'available') list.refresh({ kind: 'available' });
      loadAmounts();
    },
  };
}
