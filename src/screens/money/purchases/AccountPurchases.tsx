import { useCallback, useState } from 'react';
import { userAccountFilters } from '../../../config/account/filters';
import type { FilterOption } from '../../../config/options';
import { OrvPageLinks } from '../../../config/pageLinks';
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import { createNewestOnly } from '../../../store/answerOrder';
import type { AccountOperations } from '../../../store/connectors/withAccount';
import type { UserData } from '../../../store/slices/account';
import type { AccountOrder } from '../../../types/account';
import { withTimeLimit } from '../../../utils/withTimeLimit';
import { AccountOrderList } from '../orders/AccountOrderList';
import { PurchasedItemList } from './PurchasedItemList';
import { PurchasesHeader } from './PurchasesHeader';

export interface AccountPurchasesProps
  extends Pick<UserData, 'purchasedItems' | 'purchasedFrom' | 'purchasesSummary' | 'orderStatus'> {
  title: string;
  /** The tabs; the first one is open at the start. */
  filters: FilterOption[];
  orders: AccountOrder[];
  getPurchases: AccountOperations['getPurchases'];
  getPurchasesSummary: AccountOperations['getPurchasesSummary'];
  getUserOrderList: AccountOperations['getOrders'];
}

const nothingHere = {
  heading: appI18n.string(translationKeys.Purchases.emptyPurchasesPage),
  sentence: appI18n.string(translationKeys.Account.summary.userLots.emptyBiddinglistSubheading),
  link: OrvPageLinks.buy,
};

const SUMMARY_PATIENCE_MS = 1_000;

/** What the user has bought, what is still to pay, and the orders for it. */
export function AccountPurchases(props: AccountPurchasesProps) {
  const { filters, purchasesSummary, getPurchasesSummary } = props;
  const [tab, setTab] = useState(filters[0]);
  /** Each press on their tab loads the items anew. The orders stay as they are. */
  const [presses, setPresses] = useState(0);
  /** Tells the newest sums from earlier ones that are still on their way. */
  const [summaries] = useState(createNewestOnly);
  const [isSummaryLate, setIsSummaryLate] = useState(false);
  /** What is still to pay loads with each list, and shows with it, or follows if it takes longer. */
  const withSummary =
    <Query extends unknown[], Answer>(load: (...query: Query) => Promise<Answer>) =>
    async (...query: Query) => {
      const isNewest = summaries.start();
      const setIsLate = (isLate: boolean) => isNewest() && setIsSummaryLate(isLate);
      const summary = getPurchasesSummary();
      const inTime = withTimeLimit(summary, SUMMARY_PATIENCE_MS);
      const [answer, isInTime] = await Promise.all([load(...query), inTime]);
      setIsLate(!isInTime);
      summary.then(() => setIsLate(false));
      return answer;
    };

  const openTab = useCallback((pressed: FilterOption) => {
    setTab(pressed);
    if (pressed.value === 'items') setPresses((count) => count + 1);
  }, []);

  const header = (
    <PurchasesHeader
      title={props.title}
      summary={isSummaryLate ? undefined : (purchasesSummary ?? {})}
      filters={filters}
      activeFilter={tab}
      filterClick={openTab}
    />
  );
  if (tab?.value === 'items') {
    return (
      <PurchasedItemList
        key={presses}
        pageHeader={header}
        purchasedItems={props.purchasedItems}
        purchasedFrom={props.purchasedFrom}
        getPurchases={withSummary(props.getPurchases)}
        nothingHere={nothingHere}
      />
    );
  }
  return (
    <AccountOrderList
      pageHeader={header}
      orders={props.orders}
      storedStatus={props.orderStatus}
      filters={userAccountFilters.orders.all}
      getUserOrderList={withSummary(props.getUserOrderList)}
      nodataHeading={nothingHere.heading}
      nodataSubheading={nothingHere.sentence}
      noDataActionLink={nothingHere.link}
    />
  );
}
