/*
 * Connects the balance view to the store: it selects the user's account data, passes it on with
 * the operations that load it, and chooses between the balance and payouts wording. The view
 * itself may start late, because a page opened as "balance" first shows a loading page until the
 * gap hook reports.
 */
import { useState } from 'react';
import { userAccountFilters } from '../../../config/account/filters';
import { AccountScreensEnums } from '../../../config/routes';
import { FeatureFlagsEnum } from '../../../flags/featureFlag';
import useDecision from '../../../flags/useDecision';
import { useAfterGap } from '../../../frame/useAfterGap';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import { accountOperations } from '../../../store/connectors/withAccount';
import { useAppSelector, useOperations } from '../../../store/hooks';
import type { BalanceTransaction } from '../../../types/account';
import { AccountBalance } from '../../money/balance/AccountBalance';
import { LoadingPage } from '../../ownLists/LoadingPage';
import type { AccountPageProps } from './AccountPageProps';

const { userLots } = translationKeys.Account.summary;
/**
 * Shared empty values, so that the view gets the same reference on each render while nothing is
 * loaded. A literal in the JSX would be a new one each time.
 */
const none: BalanceTransaction[] = [];
const noPages = {};

/** What the user has earned and taken, under the name of payouts where these replace the balance. */
export function BalancePage({ params, setError }: AccountPageProps) {
  const operations = useOperations(accountOperations);
  // There may be no user data yet. The empty object lets the fields below be read as undefined.
  const userData = useAppSelector(({ account }) => account.userData) ?? {};
  const showsPayouts = useDecision(FeatureFlagsEnum.switchBalanceToPayouts).decision.enabled;
  // The title says payouts if the flag is on, or if the page was opened by that name with the flag
  // off.
  const isNamedPayouts = showsPayouts || params.pageName === AccountScreensEnums.payouts;
  const { transactionList, transactionPageData } = userData;

  // "payouts" opens above "balance" at once: that one begins when the user comes back to it.
  const [isOpen, setIsOpen] = useState(params.pageName !== AccountScreensEnums.balance);
  useAfterGap(() => setIsOpen(true));
  // Must stay below the hooks, which have to run in the same order whether the page is open or
  // not. As the view isn't mounted before this point is passed, none of its own loading can begin
  // earlier.
  if (!isOpen) return <LoadingPage />;
  return (
    <AccountBalance
      title={appI18n.string(
        isNamedPayouts ? userLots.transactionListVPayouts : userLots.transactionList,
      )}
      filters={userAccountFilters.balance.all}
      transactions={transactionList ?? none}
      transactionsOf={userData.transactionsOf}
      transactionsPageData={(transactionList && transactionPageData) || noPages}
      balanceAmounts={userData.balanceSummary}
      isBalanceWithdrawableData={userData.isBalanceWithdrawableData}
      payoutData={userData.payoutData}
      getUserTransactionList={operations.getTransactions}
      getUserPendingTransactionList={operations.getPendingTransactions}
      getBalanceSummary={operations.getBalanceSummary}
      getIsBalanceWithdrawable={operations.getIsBalanceWithdrawable}
      getSellerPayoutDetails={operations.getSellerPayoutDetails}
      setError={setError}
      nodataHeading={appI18n.string(
        showsPayouts
          ? userLots.emptyTransactionListHeadingVPayouts
          : userLots.emptyTransactionListHeading,
      )}
    />
  );
}
