/*
 * Looks up the texts that depend on which list is shown: the link to the full list, and the
 * heading of an empty one. Both tables use the translated title of a list as their key and are
 * built once, when the module loads. A title that was translated otherwise finds no entry and gets
 * the fallback.
 */
import type { FilterOption } from '../../../config/options';
import { AccountScreensEnums } from '../../../config/routes';
import { appI18n, translationKeys } from '../../../i18n/i18n';

const { summary, lotInfo } = translationKeys.Account;
const { userLots } = summary;
const text = (key: string) => appI18n.string(key);

/**
 * The brackets compute the key from the translation, so a lookup needs the title as displayed and
 * not its translation key.
 */
const viewAll: { [title: string]: { viewAllText: string; viewAllTitle: string } } = {
  [text(userLots.watchList)]: {
    viewAllText: text(lotInfo.viewWatching),
    viewAllTitle: AccountScreensEnums.watchlist,
  },
  [text(userLots.biddingList)]: {
    viewAllText: text(lotInfo.viewBidding),
    viewAllTitle: AccountScreensEnums.bidding,
  },
  [text(userLots.sellerList)]: {
    viewAllText: text(lotInfo.viewSeller),
    viewAllTitle: AccountScreensEnums.seller,
  },
  [text(userLots.invoiceList)]: {
    viewAllText: text(lotInfo.viewInvoice),
    viewAllTitle: AccountScreensEnums.invoices,
  },
};

/** The link below the short form of a list, and the account page that it opens. */
export function getViewAllText(listTitle: string) {
  // For any other title the link text is empty and the target is the summary page.
  return viewAll[listTitle] ?? { viewAllText: '', viewAllTitle: AccountScreensEnums.summary };
}

/** What an empty list says, by its title and the value of its filter. */
const emptyHeadings: { [title: string]: { [filter: string]: string } } = {
  [text(userLots.biddingList)]: {
    Winning: text(userLots.emptyBiddingWinningListHeading),
    Losing: text(userLots.emptyBiddingLosingListHeading),
    Completed: text(userLots.emptyBiddingCompletedListHeading),
  },
  [text(userLots.watchList)]: {
    Current: text(userLots.emptyWatchlistActiveHeading),
    Preview: text(userLots.emptyWatchlistPreviewHeading),
    Completed: text(userLots.emptyWatchlistCompletedHeading),
  },
  [text(userLots.sellerList)]: {
    Active: text(userLots.emptySellerActiveListHeading),
    Preview: text(userLots.emptySellerPreviewListHeading),
    Awaiting_Payment: text(userLots.emptySellerAwaitingPaymentListHeading),
    Paid: text(userLots.emptySellerPaidListHeading),
    Unsold: text(userLots.emptySellerUnSoldListHeading),
  },
};

/**
 * The filter's value is the inner key, not its title. On the watch list "Current" gives the
 * heading for active lots.
 */
export function getFilterNoDataHeading(
  filter: FilterOption,
  listTitle: string,
  listHeading: string,
): string {
  // An unlisted title or filter value ends in the list's own heading, so the result is never
  // undefined.
  return emptyHeadings[listTitle]?.[filter.value] ?? listHeading;
}
