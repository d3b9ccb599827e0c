/*
 * Lists the user's orders for one status at a time, as table rows or cards, in full or as a short
 * preview. The chosen tab is the query of the stored list: picking one loads its orders into the
 * store, and they return through `orders`. Header, rows and the replacement for an empty list are
 * built once and used by both forms. The list is loaded again when money moves or the user pulls
 * it down.
 */
import { type ReactElement, useCallback } from 'react';
import { useWindowDimensions, View } from 'react-native';
import type { FilterOption } from '../../../config/options';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import type { AccountOrder } from '../../../types/account';
import { List } from '../../../ui/List';
import { LoadFailed } from '../../../ui/LoadFailed';
import { OrvText } from '../../../ui/orv/OrvText';
import { CombineResponsiveStyles } from '../../../ui/theme/responsive';
import { useAction } from '../../../ui/useAction';
import { checkForDesktopWidth } from '../../../utils/width';
import { AccountFilter } from '../../ownLists/AccountFilter';
import { AccountLotListStyles } from '../../ownLists/AccountLotListStyles';
import { AccountPageTitle } from '../../ownLists/AccountPageTitle';
import { LoadingPage } from '../../ownLists/LoadingPage';
import { useRowWidth } from '../../ownLists/useRowWidth';
import { useStoredList } from '../../ownLists/useStoredList';
import { NothingHere } from '../NothingHere';
import { useWhenMoneyMoves } from '../useWhenMoneyMoves';
import { AccountOrderRow } from './AccountOrderRow';
import { AccountOrderRowMobile } from './AccountOrderRowMobile';
import { getOrdersHeaderValues } from './orderRules';
import { ViewAllOrders } from './ViewAllOrders';

export interface AccountOrderListProps {
  orders: AccountOrder[];
  /** The status that `orders` were asked for with. */
  storedStatus?: string;
  /** Puts the orders of a status into the store, from where they come back as `orders`. */
  getUserOrderList: (status: string) => Promise<{ success: boolean }>;
  /** The tabs, if there are any. */
  filters?: FilterOption[];
  /** Stands in place of the title. */
  pageHeader?: ReactElement;
  /** The first two orders alone, for a page that shows more than this list. */
  showPreview?: boolean;
  nodataHeading: string;
  /** Its word "here" leads to `noDataActionLink`. */
  nodataSubheading: string;
  noDataActionLink: string;
}

const PREVIEW_SIZE = 2;
/**
 * The query the list starts with, even where no tabs are given. Its value is what the loader gets
 * and what `storedStatus` is compared with.
 */
const open: FilterOption = { title: 'Open', value: 'unpaid' };

const pickStyles = CombineResponsiveStyles(AccountLotListStyles);

/** The user's orders, those to pay or those that are paid. */
export function AccountOrderList(props: AccountOrderListProps) {
  const { orders, storedStatus, getUserOrderList, filters = [], showPreview } = props;
  const styles = pickStyles(useWindowDimensions().width);
  // The form of the rows follows the measured row width, while the styles above follow the window,
  // so the two can differ beside other content.
  const isWide = checkForDesktopWidth(useRowWidth());
  const list = useStoredList({
    first: open,
    // Orders in the store may belong to another status. Comparing the two tells whether they
    // answer the current tab.
    isStored: ({ value }) => value === storedStatus,
    load: ({ value }) => getUserOrderList(value),
  });
  const { query: tab, isLoading, hasFailed } = list;
  useWhenMoneyMoves(() => list.refresh());
  // Tracked apart from the list's own loading, so that pulling down has its own indicator.
  const { run: refresh, isRunning: isRefreshing } = useAction(() => list.refresh());

  // Keeps its identity until the width class or the tab changes, which spares the list needless
  // rendering. The first card has no divider, as nothing stands above it.
  const renderOrder = useCallback(
    ({ item: order, index }: { item: AccountOrder; index: number }) =>
      isWide ? (
        <AccountOrderRow order={order} activeFilter={tab} />
      ) : (
        <AccountOrderRowMobile order={order} activeFilter={tab} showDivider={index > 0} />
      ),
    [isWide, tab],
  );

  const header = (
    <>
      {props.pageHeader ?? (
        <AccountPageTitle
          title={appI18n.string(translationKeys.Account.summary.userLots.orderList)}
        />
      )}
      <AccountFilter filters={filters} activeFilter={tab} filterClick={list.show} />
      {isWide ? (
        <View style={styles.invoiceDataContainer}>
          {getOrdersHeaderValues(tab.value).map((title, index) => (
            <OrvText key={title} style={[styles.invoiceHeaderText, index === 1 && styles.flexTwo]}>
              {title}
            </OrvText>
          ))}
        </View>
      ) : null}
    </>
  );

  // Loading is checked first, so a retry shows the loading page and not the earlier failure.
  // "Nothing here" appears only once neither holds.
  const insteadOfOrders = isLoading ? (
    <LoadingPage />
  ) : hasFailed ? (
    <LoadFailed onRetry={() => list.show(tab)} />
  ) : (
    <NothingHere
      heading={props.nodataHeading}
      sentence={props.nodataSubheading}
      link={props.noDataActionLink}
    />
  );
  // Until the new tab has loaded, `orders` can still hold those of the previous one. Showing no
  // rows keeps them from standing under the wrong tab, and it makes the list display its
  // replacement.
  const shown = isLoading || hasFailed ? none : orders;

  // Plain views instead of a list, since the preview is part of a longer page. Of five orders the
  // first two are shown, followed by the link to all; with a single order the link is there as
  // well.
  if (showPreview) {
    return (
      <View>
        {header}
        {shown.slice(0, PREVIEW_SIZE).map((item, index) => (
          <View key={keyOf(item)}>{renderOrder({ item, index })}</View>
        ))}
        {shown.length > 0 ? <ViewAllOrders /> : insteadOfOrders}
      </View>
    );
  }
  // The key changes with the form, so the list is mounted afresh when the window crosses the
  // limit. The estimated height of 70 or 150 then fits the rows from the start.
  return (
    <List
      // Rows that are there keep their form.
      key={isWide ? 'table' : 'cards'}
      data={shown}
      renderItem={renderOrder}
      keyExtractor={keyOf}
      estimatedItemSize={isWide ? 70 : 150}
      refreshing={isRefreshing}
      onRefresh={refresh}
      contentContainerStyle={styles.listContainer}
      ListHeaderComponent={header}
      ListEmptyComponent={insteadOfOrders}
    />
  );
}

/**
 * One shared array, so that the list gets the same `data` on every render while it loads.
 */
const none: AccountOrder[] = [];
/**
 * Joins both numbers, for example `12_345`, so orders of one auction differ by their invoice and
 * equal invoice numbers by their auction.
 */
const keyOf = ({ auctionId, invoiceNumber }: AccountOrder) => `${auctionId}_${invoiceNumber}`;
