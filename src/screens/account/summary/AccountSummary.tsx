/*
 * Puts four previews below each other in one scrolling page: orders, then lots bid on, watched and
 * sold. Each list gets what the store holds together with the operation that loads it, and no load
 * is started here directly. Orders and seller lots are read from the account part of the store,
 * the other two from the common part.
 */
import { ScrollView, useWindowDimensions } from 'react-native';
import { userAccountFilters, userAccountSorts } from '../../../config/account/filters';
import { OrvPageLinks } from '../../../config/pageLinks';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import { accountOperations } from '../../../store/connectors/withAccount';
import { commonOperations } from '../../../store/connectors/withCommon';
import { useAppSelector, useOperations } from '../../../store/hooks';
import type { AccountOrder } from '../../../types/account';
import type { Lot } from '../../../types/lot';
import { OrvDivider } from '../../../ui/orv/OrvDivider';
import { CombineResponsiveStyles } from '../../../ui/theme/responsive';
import { checkForDesktopWidth } from '../../../utils/width';
import { AccountOrderList } from '../../money/orders/AccountOrderList';
import { AccountLotListStyles } from '../../ownLists/AccountLotListStyles';
import { AccountPageTitle } from '../../ownLists/AccountPageTitle';
import type { AccountPageProps } from '../pages/AccountPageProps';
import { AccountLotList } from './AccountLotList';

const { title, userLots } = translationKeys.Account.summary;
/**
 * Called during render and not once for the module, so the texts are looked up each time the page
 * is drawn.
 */
const text = (key: string) => appI18n.string(key);

const pickStyles = CombineResponsiveStyles(AccountLotListStyles);

/** The beginnings of the user's lists: orders to pay, and lots bid on, watched and sold. */
export function AccountSummary({ setError }: Pick<AccountPageProps, 'setError'>) {
  // Follows the window, so a resize picks the styles anew and adds or drops the page title, which
  // is shown at desktop width only.
  const { width } = useWindowDimensions();
  const styles = pickStyles(width);
  // Passed on as they are, because AccountLotList needs a loader that stays the same between
  // renders. Wrapping one in an inline arrow function would hand it a new loader each time.
  const { getOrders, getSeller } = useOperations(accountOperations);
  const { getUserBiddingList, getUserWatchList } = useOperations(commonOperations);
  // Any level of this may be undefined before the first load. The optional chaining and the
  // fallbacks below see to it that the lists get an array even then.
  const userData = useAppSelector(({ account }) => account.userData);
  const userLotInfo = useAppSelector(({ common }) => common.userInfo?.userLotInfo);
  // Common to the three lot lists. It is spread first, so a prop written after it in one of them
  // would win over the shared value.
  const shared = { sorts: userAccountSorts, showPreview: true, setError };
  // With showPreview the lot lists draw plain views instead of a scrolling List of their own,
  // which leaves the scrolling to this view.
  return (
    <ScrollView contentContainerStyle={styles.listContainer}>
      {checkForDesktopWidth(width) ? <AccountPageTitle title={text(title)} /> : null}
      <AccountOrderList
        orders={userData?.orderList ?? noOrders}
        storedStatus={userData?.orderStatus}
        showPreview
        getUserOrderList={getOrders}
        nodataHeading={text(userLots.emptyOrderListHeading)}
        nodataSubheading={text(userLots.emptyOrderListSubheading)}
        noDataActionLink={OrvPageLinks.buy}
      />
      <OrvDivider />
      <AccountLotList
        {...shared}
        kind="bidding"
        title={text(userLots.biddingList)}
        filters={userAccountFilters.bidding.summary}
        lots={userLotInfo?.biddingLots?.lots ?? noLots}
        getUserLotList={getUserBiddingList}
        nodataHeading={text(userLots.emptyBiddinglistHeading)}
      />
      <OrvDivider />
      <AccountLotList
        {...shared}
        kind="watching"
        title={text(userLots.watchList)}
        filters={userAccountFilters.watchlist.summary}
        lots={userLotInfo?.watchlistLots?.lots ?? noLots}
        getUserLotList={getUserWatchList}
        nodataHeading={text(userLots.emptyWatchlistHeading)}
      />
      <OrvDivider />
      <AccountLotList
        {...shared}
        kind="selling"
        title={text(userLots.sellerList)}
        filters={userAccountFilters.seller.summary}
        lots={userData?.sellerDetails?.lots ?? noLots}
        getUserLotList={getSeller}
        nodataHeading={text(userLots.emptySellerlistHeading)}
      />
    </ScrollView>
  );
}

/**
 * Shared fallbacks, so a list without data gets the same array on each render; an inline [] would
 * look like a changed prop every time. They are read only during render, when the module has long
 * been evaluated, so they can stand below the component.
 */
const noOrders: AccountOrder[] = [];
const noLots: Lot[] = [];
