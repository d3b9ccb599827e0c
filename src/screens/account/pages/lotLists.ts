/*
 * Describes the lists of the user's own lots as data: for the path of a page, its title, filters,
 * sort options, loader and empty text. The list page looks its path up here and renders nothing if
 * there is no entry. Seller pages share one loader and differ mainly in which filters they get.
 * All texts are resolved when the module loads.
 */
import { getBiddingLots } from '../../../api/bidding';
import { getSellerLots } from '../../../api/watchList';
import {
  userAccountFilters,
  userAccountSorts,
  userAccountSortsV2,
} from '../../../config/account/filters';
import type { FilterOption } from '../../../config/options';
import { OrvPageLinks } from '../../../config/pageLinks';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import type { LotListSetUp } from '../lists/AccountLotListV2';
import { loadWatchedLots } from '../lists/loadWatchedLots';
import { retitle } from './retitle';

const { summary, bidding } = translationKeys.Account;
const { userLots } = summary;
const text = (key: string) => appI18n.string(key);

/**
 * Works from the inside out: "Losing" becomes "Outbid" first, then "Completed" gets its translated
 * title. An option whose title matches neither passes through unchanged.
 */
const biddingFilters = retitle(
  retitle(userAccountFilters.bidding.all, 'Losing', 'Outbid'),
  'Completed',
  text(bidding.completed),
);

/** A seller's list with all filters, or one page for each of them. */
function sellerList(
  titleKey: string,
  headingKey: string,
  filters: FilterOption[],
  sorts = userAccountSorts,
): LotListSetUp {
  // Leaves showsOffers out; the seller and active entries below add it by spreading this result.
  return {
    title: text(titleKey),
    filters: filters,
    sorts,
    getUserLotList: getSellerLots,
    nodataHeading: text(headingKey),
    kind: 'selling',
  };
}

/**
 * Gives a list of one filter, not the filter itself: position 1 yields slice(1, 2). The pages
 * below count on the order of the shared table, with active at 0, preview at 1, awaiting payment
 * at 2, payment received at 3 and unsold at 4. Reordering that table would put wrong lots under
 * their titles, and a position past its end would give an empty list without an error.
 */
const sellerPage = (position: number) =>
  userAccountFilters.seller.all.slice(position, position + 1);

/** The lists of the user's own lots, by the paths of their pages. */
export const lotLists: { [path: string]: LotListSetUp } = {
  [OrvPageLinks.accountWatchlist]: {
    title: text(userLots.watchList),
    filters: userAccountFilters.watchlist.all,
    sorts: userAccountSorts,
    getUserLotList: loadWatchedLots,
    nodataHeading: text(userLots.emptyWatchlistHeading),
    kind: 'watching',
  },
  [OrvPageLinks.accountBidding]: {
    title: text(userLots.biddingList),
    filters: biddingFilters,
    sorts: userAccountSorts,
    getUserLotList: getBiddingLots,
    nodataHeading: text(userLots.emptyBiddinglistHeading),
    kind: 'bidding',
  },
  [OrvPageLinks.accountSeller]: {
    ...sellerList(
      userLots.sellerList,
      userLots.emptySellerlistHeading,
      userAccountFilters.seller.all,
    ),
    showsOffers: true,
  },
  [OrvPageLinks.accountActive]: {
    ...sellerList(userLots.activeList, userLots.emptySellerActiveListHeading, sellerPage(0)),
    showsOffers: true,
  },
  [OrvPageLinks.accountPreview]: sellerList(
    userLots.previewList,
    userLots.emptySellerPreviewListHeading,
    sellerPage(1),
  ),
  [OrvPageLinks.accountAwaitingPayment]: sellerList(
    userLots.awaitingPaymentList,
    userLots.emptySellerAwaitingPaymentListHeading,
    sellerPage(2),
    userAccountSortsV2,
  ),
  [OrvPageLinks.accountPaymentReceived]: sellerList(
    userLots.paymentReceivedList,
    userLots.emptySellerPaidListHeading,
    sellerPage(3),
    userAccountSortsV2,
  ),
  [OrvPageLinks.accountUnsold]: sellerList(
    userLots.unsoldList,
    userLots.emptySellerUnSoldListHeading,
    sellerPage(4),
  ),
};
