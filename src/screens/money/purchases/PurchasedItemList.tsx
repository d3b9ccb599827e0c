/*
 * Shows the user's purchases a page at a time, out of the store. useStoredList keeps the page
 * number and calls getPurchases with the offset of that page, while purchasedFrom tells which
 * offset the stored items start at. Loading replaces the whole view, an empty result leads to
 * NothingHere, and a failure leaves the header with a retry below it.
 */
import { type ReactElement, useCallback } from 'react';
import { useWindowDimensions, View } from 'react-native';
import type { AccountOperations } from '../../../store/connectors/withAccount';
import type { UserData } from '../../../store/slices/account';
import type { PurchasedItem } from '../../../types/account';
import { List } from '../../../ui/List';
import { LoadFailed } from '../../../ui/LoadFailed';
import QuorPagination from '../../../ui/quor/QuorPagination';
import { CombineResponsiveStyles } from '../../../ui/theme/responsive';
import { checkForDesktopWidth } from '../../../utils/width';
import { AccountLotListStyles } from '../../ownLists/AccountLotListStyles';
import { LoadingPage } from '../../ownLists/LoadingPage';
import { useStoredList } from '../../ownLists/useStoredList';
import { NothingHere, type NothingHereProps } from '../NothingHere';
import { useWhenMoneyMoves } from '../useWhenMoneyMoves';
import { AccountPurchaseItem } from './AccountPurchaseItem';

interface PurchasedItemListProps extends Pick<UserData, 'purchasedItems' | 'purchasedFrom'> {
  pageHeader: ReactElement;
  getPurchases: AccountOperations['getPurchases'];
  nothingHere: NothingHereProps;
}

const PAGE_SIZE = 10;
/**
 * Pages count from 1 and offsets from 0: page 1 starts at 0, page 3 at 20.
 */
const firstOf = (page: number) => (page - 1) * PAGE_SIZE;

const pickStyles = CombineResponsiveStyles(AccountLotListStyles);

/** Everything that the user has bought, the newest first, in pages. */
export function PurchasedItemList(props: PurchasedItemListProps) {
  const { purchasedItems, purchasedFrom, getPurchases } = props;
  const { width } = useWindowDimensions();
  const styles = pickStyles(width);
  const list = useStoredList({
    first: 1,
    // What is stored serves a page only if it starts where the page does: with purchasedFrom at
    // 10, page 2 is there and page 3 has to be loaded.
    isStored: (page) => purchasedFrom === firstOf(page),
    load: (page) => getPurchases(firstOf(page), PAGE_SIZE, 'desc', 'end'),
  });
  // Without this, a purchase that was just paid for would go on showing its old status.
  useWhenMoneyMoves(() => list.refresh());

  // It uses nothing but its argument, so one function can serve all renders.
  const renderItem = useCallback(
    ({ item }: { item: PurchasedItem }) => <AccountPurchaseItem item={item} />,
    [],
  );

  if (list.isLoading) return <LoadingPage />;
  // After a failure the stored items are held back, as they may be those of another page. The list
  // is then empty and shows its retry.
  const purchases = (!list.hasFailed && purchasedItems?.purchases) || none;
  // A failure also leaves no purchases, but mustn't be told as having bought nothing.
  if (purchases.length === 0 && !list.hasFailed) return <NothingHere {...props.nothingHere} />;
  return (
    <List
      data={purchases}
      renderItem={renderItem}
      // An order can hold two lots of one number, from different auctions.
      keyExtractor={(item) => `${item.orderNumber}_${item.lotNumber}_${item.lotId}`}
      estimatedItemSize={300}
      contentContainerStyle={styles.listContainer}
      ListHeaderComponent={props.pageHeader}
      ListEmptyComponent={<LoadFailed onRetry={() => list.show(list.query)} />}
      ListFooterComponent={
        list.hasFailed ? null : (
          <View style={styles.pagerContainer}>
            <QuorPagination
              currentPage={list.query}
              pageSize={PAGE_SIZE}
              totalCount={purchasedItems?.pageData.totalCount || PAGE_SIZE}
              onPageChange={list.show}
              compactView={!checkForDesktopWidth(width)}
            />
          </View>
        )
      }
    />
  );
}

/**
 * One shared array, so that `data` stays the same object from render to render while there is
 * nothing to show.
 */
const none: PurchasedItem[] = [];
