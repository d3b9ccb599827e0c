import { useCallback, useEffect, useRef, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { submitWithdrawalRequest } from '../../../api/account/balance';
import type { FilterOption } from '../../../config/options';
import { FeatureFlagsEnum } from '../../../flags/featureFlag';
import useDecision from '../../../flags/useDecision';
import { useIsInFront } from '../../../frame/useIsInFront';
import type { AccountOperations } from '../../../store/connectors/withAccount';
import type { TransactionQuery, UserData } from '../../../store/slices/account';
import type { BalanceTransaction, PageData } from '../../../types/account';
import { List } from '../../../ui/List';
import { LoadFailed } from '../../../ui/LoadFailed';
import { EmptyStateText } from '../../../ui/orv/info/EmptyStateText';
import QuorPagination from '../../../ui/quor/QuorPagination';
import { CombineResponsiveStyles } from '../../../ui/theme/responsive';
import { useAction } from '../../../ui/useAction';
import { CENTS, convertNumberToCurrency } from '../../../utils/money/currency';
import { checkForDesktopWidth } from '../../../utils/width';
import { AccountLotListStyles } from '../../account/lists/AccountLotListStyles';
import { useAfterCheckout } from '../../checkout/checkoutVisits';
import { LoadingPage } from '../LoadingPage';
import { useStoredList } from '../useStoredList';
import { WithdrawMultiStepModal } from '../withdrawal/WithdrawMultiStepModal';
import { AccountBalanceHeader } from './AccountBalanceHeader';
import { AccountTransactionRow } from './AccountTransactionRow';

export interface AccountBalanceProps
  extends Pick<UserData, 'isBalanceWithdrawableData' | 'payoutData' | 'transactionsOf'> {
  title: string;
  /** The tabs; the first one is open at the start. */
  filters: FilterOption[];
  transactions: BalanceTransaction[];
  transactionsPageData: Partial<PageData>;
  balanceAmounts: UserData['balanceSummary'];
  getUserTransactionList: AccountOperations['getTransactions'];
  getUserPendingTransactionList: AccountOperations['getPendingTransactions'];
  getBalanceSummary: AccountOperations['getBalanceSummary'];
  getIsBalanceWithdrawable: AccountOperations['getIsBalanceWithdrawable'];
  getSellerPayoutDetails: AccountOperations['getSellerPayoutDetails'];
  nodataHeading: string;
}

const PAGE_SIZE = 20;
const available: TransactionQuery = { kind: 'available', page: 1 };
const noFilters: FilterOption[] = [];

const pickStyles = CombineResponsiveStyles(AccountLotListStyles);

/** What the house holds for the user, every movement of it, and how it is paid out. */
export function AccountBalance(props: AccountBalanceProps) {
  const { filters, transactionsPageData: pages, transactionsOf, isBalanceWithdrawableData } = props;
  const { getBalanceSummary, getIsBalanceWithdrawable, getSellerPayoutDetails } = props;
  const { width } = useWindowDimensions();
  const styles = pickStyles(width);
  const hasPending = useDecision(FeatureFlagsEnum.balanceV2).decision.enabled;
  const showsPayouts = useDecision(FeatureFlagsEnum.switchBalanceToPayouts).decision.enabled;
  const [haveAmountsFailed, setHaveAmountsFailed] = useState(false);
  const [isWithdrawing, setIsWithdrawing] = useState(false);

  const list = useStoredList<TransactionQuery>({
    first: available,
    isStored: ({ kind, page = 1 }) =>
      transactionsOf?.kind === kind && (transactionsOf.page ?? 1) === page,
    load: ({ kind, page }) => {
      const { getUserTransactionList, getUserPendingTransactionList } = props;
      const load = kind === 'pending' ? getUserPendingTransactionList : getUserTransactionList;
      return page ? load(page, PAGE_SIZE) : load();
    },
  });
  const { query, isLoading, hasFailed } = list;

  const loadAmounts = useCallback(async () => {
    const { success } = await getBalanceSummary();
    setHaveAmountsFailed(!success);
  }, [getBalanceSummary]);

  // Opening "balance" puts "payouts" above it at once: only the page that is seen loads.
  const isInFront = useIsInFront();
  const wasShown = useRef(false);
  const hasPayoutData = Boolean(props.payoutData);
  useEffect(() => {
    if (!isInFront || wasShown.current) return;
    wasShown.current = true;
    if (!hasPayoutData) getSellerPayoutDetails();
    loadAmounts();
    getIsBalanceWithdrawable();
  }, [isInFront, hasPayoutData, getSellerPayoutDetails, loadAmounts, getIsBalanceWithdrawable]);

  // An order that is paid frees money, or takes some.
  useAfterCheckout(() => {
    loadAmounts();
    getIsBalanceWithdrawable();
    list.refresh();
  });

  const openTab = async ({ value }: FilterOption) => {
    await list.show(value === 'pending' ? { kind: 'pending' } : available);
    loadAmounts();
  };
  const retry = async () => {
    getIsBalanceWithdrawable();
    await Promise.all([list.show(query), loadAmounts()]);
  };

  const { run: withdraw, isRunning: isSending } = useAction(async (amount: string) => {
    const answer = await submitWithdrawalRequest(amount);
    // Its answer may be lost: what is left tells, before anybody asks for it again.
    if (answer.statusCode !== 200) await loadAmounts();
    return answer;
  });
  const closeModal = () => {
    if (query.kind === 'available') list.refresh({ kind: 'available' });
    loadAmounts();
    setIsWithdrawing(false);
  };

  const renderTransaction = useCallback(
    ({ item }: { item: BalanceTransaction }) => <AccountTransactionRow transaction={item} />,
    [],
  );
  const isShown = !isLoading && !hasFailed;

  return (
    <>
      <List
        data={isShown ? props.transactions : none}
        renderItem={renderTransaction}
        keyExtractor={keyOf}
        estimatedItemSize={130}
        contentContainerStyle={styles.listContainer}
        ListHeaderComponent={
          <AccountBalanceHeader
            title={props.title}
            // Nothing may be withdrawn before it is known that it may.
            disableWithdraw={
              hasPending &&
              !showsPayouts &&
              isBalanceWithdrawableData?.requiresVerifiedTin !== false
            }
            hasTransactions={props.transactions.length > 0}
            isBalanceWithdrawableData={isBalanceWithdrawableData}
            balanceAmounts={props.balanceAmounts}
            haveAmountsFailed={haveAmountsFailed}
            // One notice is enough.
            onRetryAmounts={hasFailed ? undefined : loadAmounts}
            filters={hasPending ? filters : noFilters}
            activeFilter={filters.find(({ value }) => value === query.kind)}
            filterClick={openTab}
            setShowWithdrawModal={setIsWithdrawing}
          />
        }
        ListEmptyComponent={
          isLoading ? (
            <LoadingPage />
          ) : hasFailed ? (
            <LoadFailed onRetry={retry} />
          ) : (
            <EmptyStateText title={props.nodataHeading} containerStyles={styles.emptyContainer} />
          )
        }
        ListFooterComponent={
          isShown && (pages.totalPages ?? 0) > 1 ? (
            <View style={styles.pagerContainer}>
              <QuorPagination
                currentPage={pages.pageNumber || 1}
                pageSize={pages.pageSize || PAGE_SIZE}
                totalCount={pages.totalCount || PAGE_SIZE}
                pageCount={pages.totalPages}
                onPageChange={(page) => list.show({ kind: query.kind, page })}
                compactView={!checkForDesktopWidth(width)}
              />
            </View>
          ) : null
        }
      />
      {isWithdrawing ? (
        <WithdrawMultiStepModal
          state
          onClose={closeModal}
          getSellerPayoutDetails={getSellerPayoutDetails}
          payoutData={props.payoutData}
          balance={
            props.balanceAmounts && convertNumberToCurrency(props.balanceAmounts.available, CENTS)
          }
          withdraw={withdraw}
          isSending={isSending}
        />
      ) : null}
    </>
  );
}

const none: BalanceTransaction[] = [];
const keyOf = (transaction: BalanceTransaction) => {
  const { timestamp, currentBalance, operationType, description, lotId } = transaction;
  return [timestamp, currentBalance, operationType, description, lotId].join('_');
};
