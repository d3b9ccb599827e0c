/*
 * Draws the balance as a single list, with the header above the movements, the pager below them
 * and the payout modal beside the list. The data comes in as props, while `useBalance` decides
 * what is loaded and whether it may be shown, and `useWithdrawal` runs the payout. Tabs, pager and
 * retry go back to `useBalance`, and new data then returns through the props. Closing the modal
 * loads the balance again.
 */
import { useCallback } from 'react';
import { useWindowDimensions, View } from 'react-native';
import type { FilterOption } from '../../../config/options';
import { FeatureFlagsEnum } from '../../../flags/featureFlag';
import useDecision from '../../../flags/useDecision';
import type { UserData } from '../../../store/slices/account';
import type { BalanceTransaction, PageData } from '../../../types/account';
import { List } from '../../../ui/List';
import { LoadFailed } from '../../../ui/LoadFailed';
import { EmptyStateText } from '../../../ui/orv/info/EmptyStateText';
import QuorPagination from '../../../ui/quor/QuorPagination';
import { CombineResponsiveStyles } from '../../../ui/theme/responsive';
import { CENTS, formatKnownAmount } from '../../../utils/money/currency';
import { checkForDesktopWidth } from '../../../utils/width';
import { AccountLotListStyles } from '../../ownLists/AccountLotListStyles';
import { LoadingPage } from '../../ownLists/LoadingPage';
import { WithdrawMultiStepModal } from '../withdrawal/WithdrawMultiStepModal';
import { AccountBalanceHeader } from './AccountBalanceHeader';
import { AccountTransactionRow } from './AccountTransactionRow';
import { type BalanceLoads, PAGE_SIZE, useBalance } from './useBalance';
import { useWithdrawal, type WithdrawalLoads } from './useWithdrawal';

/**
 * The data stands here next to what loads it: the component hands all its props to both hooks,
 * which take their part through the two extended types.
 */
export interface AccountBalanceProps extends BalanceLoads, WithdrawalLoads {
  title: string;
  /** The tabs; the first one is open at the start. */
  filters: FilterOption[];
  transactions: BalanceTransaction[];
  /**
   * Any field may be missing, so the pager falls back to page 1 and to `PAGE_SIZE`, and without a
   * number of pages it isn't drawn.
   */
  transactionsPageData: Partial<PageData>;
  balanceAmounts: UserData['balanceSummary'];
  nodataHeading: string;
}

/**
 * Takes the place of the tabs while the flag for pending money is off; `filters` itself is still
 * used to find the active one.
 */
const noFilters: FilterOption[] = [];

const pickStyles = CombineResponsiveStyles(AccountLotListStyles);

/** What the house holds for the user, every movement of it, and how it is paid out. */
export function AccountBalance(props: AccountBalanceProps) {
  const { filters, transactionsPageData: pages, isBalanceWithdrawableData, balanceAmounts } = props;
  const { width } = useWindowDimensions();
  const styles = pickStyles(width);
  const hasPending = useDecision(FeatureFlagsEnum.balanceV2).decision.enabled;
  const balance = useBalance(props);
  const withdrawal = useWithdrawal(props);
  const { query, isLoading, hasFailed, show } = balance.list;
  // A payout may have changed the amounts and movements, so they are refreshed however the modal
  // was closed. The header's request with false closes it without a refresh.
  const closeModal = () => {
    balance.refresh();
    withdrawal.close();
  };

  // Kept the same between renders, so that a change of the header or the modal gives the list no
  // reason to draw its rows again.
  const renderTransaction = useCallback(
    ({ item }: { item: BalanceTransaction }) => <AccountTransactionRow transaction={item} />,
    [],
  );
  // The props may still hold the movements of another tab or page while a load runs or after it
  // failed. Until this is true the list gets no rows, which brings up the loading, failure or
  // empty view, and the pager is hidden as well.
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
            areNoticesAwaited={balance.isStatusAwaited}
            disableWithdraw={withdrawal.isBlocked}
            isWithdrawLoading={withdrawal.isOpening}
            hasTransactions={hasFailed || props.transactions.length > 0}
            isBalanceWithdrawableData={isBalanceWithdrawableData}
            balanceAmounts={balanceAmounts}
            haveAmountsFailed={balance.haveAmountsFailed}
            // One notice is enough.
            onRetryAmounts={hasFailed ? undefined : balance.loadAmounts}
            filters={hasPending ? filters : noFilters}
            activeFilter={filters.find(({ value }) => value === query.kind)}
            filterClick={({ value }) => balance.openTab(value)}
            setShowWithdrawModal={(isShown) => (isShown ? withdrawal.open() : withdrawal.close())}
          />
        }
        ListEmptyComponent={
          isLoading ? (
            <LoadingPage />
          ) : hasFailed ? (
            <LoadFailed onRetry={balance.retry} />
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
                onPageChange={(page) => show({ kind: query.kind, page })}
                compactView={!checkForDesktopWidth(width)}
              />
            </View>
          ) : null
        }
      />
      {withdrawal.isOpen ? (
        <WithdrawMultiStepModal
          state
          onClose={closeModal}
          getSellerPayoutDetails={props.getSellerPayoutDetails}
          payoutData={props.payoutData}
          balance={formatKnownAmount(balanceAmounts?.available, CENTS)}
          withdraw={withdrawal.withdraw}
          isSending={withdrawal.isSending}
          unknownAmount={withdrawal.unknownAmount}
        />
      ) : null}
    </>
  );
}

/**
 * One array for all renders, so `data` doesn't change while nothing is shown. It can stand below
 * the component because it is first read when that is drawn, after the module has loaded.
 */
const none: BalanceTransaction[] = [];
/**
 * The key is made of five fields of the movement, so it stays with the row when the list changes.
 * A deposit with a balance of 500, described as "Available 1" and without a lot, gives
 * "2026-12-01T12:00:00Z_500_deposit_Available 1_". A missing balance leaves its place empty.
 */
const keyOf = (transaction: BalanceTransaction) => {
  const { timestamp, currentBalance, operationType, description, lotId } = transaction;
  return [timestamp, currentBalance, operationType, description, lotId].join('_');
};
