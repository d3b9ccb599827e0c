/*
 * Defines the rows of the account menu, in groups that the classic and the refreshed menu put
 * together. Rows for the app's own pages are built by one helper, while the vault and the log-out
 * row are constants that are copied with a subtitle or an icon where a group needs one. Everything
 * is computed when the module loads, including the one translated title.
 */
import type { ComponentType } from 'react';
import { appI18n, translationKeys } from '../../i18n/i18n';
import type { ScreenParams } from '../../types/routes';
import { NewTabSVG } from '../../ui/icons/NewTabSVG';
import { SignOutSVG } from '../../ui/icons/SignOutSVG';
import { OrvPageLinks } from '../pageLinks';
import { AccountScreensEnums, AccountTabEnums, OrvLoginTypeParams, RootScreens } from '../routes';

export interface AccountMenuItem {
  /** Menus also tell their rows apart by their titles. */
  title: string;
  /**
   * The classic vault row has an empty subtitle, while the refreshed rows have none, so the two
   * cases can be told apart.
   */
  subtitle?: string;
  link: string;
  name: keyof ScreenParams | typeof RootScreens.loginRedirect;
  /** Without them the row leads to an outside page, `link`. */
  params?: { pageName?: string; tabName?: string; loginType?: string };
  /**
   * Set only on the refreshed copies of the vault and log-out rows.
   */
  Icon?: ComponentType;
}

/**
 * The menu is a record over these names, so a new name does not compile until it has its list of
 * rows.
 */
type AccountMenuGroup =
  'lotInfo' | 'userInfo' | 'topInfo' | 'buyingInfo' | 'sellingInfo' | 'bottomInfo';

/**
 * Builds a row that opens a page of the account screen. The preview page with `auctionTab` gets
 * `params` with both `pageName` and `tabName`; the summary page, without a tab, gets `pageName`
 * alone.
 */
function accountPage(
  title: string,
  link: string,
  pageName: string,
  more: { subtitle?: string; tabName?: string } = {},
): AccountMenuItem {
  // An empty subtitle is kept, since only `undefined` drops the key, but an empty tab name is
  // dropped.
  const { subtitle, tabName } = more;
  return {
    title,
    ...(subtitle === undefined ? {} : { subtitle }),
    link,
    name: RootScreens.account,
    params: tabName ? { pageName, tabName } : { pageName },
  };
}

const screens = AccountScreensEnums;
/**
 * Shaped like the last argument of `accountPage`, so it can be passed as it is or spread beside a
 * subtitle, as the classic Selling row does.
 */
const auctionTab = { tabName: AccountTabEnums.auction };

/**
 * It has no `params`, which marks it as a link to an outside page even though `name` is the
 * account screen.
 */
const vault: AccountMenuItem = {
  title: 'My Vault',
  link: OrvPageLinks.tarrowVaultCollection,
  name: RootScreens.account,
};

/**
 * Goes to the login redirect screen, where `loginType` carries the logout value.
 */
const logOut: AccountMenuItem = {
  title: 'Log Out',
  link: OrvPageLinks.newLogout,
  name: RootScreens.loginRedirect,
  params: { loginType: OrvLoginTypeParams.logout },
};

/**
 * Both menus list the same five pages in the same order and differ only in the title of the active
 * one. Each call returns new rows, so the two lists share no row objects.
 */
function sellingPages(activeTitle: string): AccountMenuItem[] {
  return [
    accountPage('Preview', OrvPageLinks.accountPreview, screens.preview, auctionTab),
    accountPage(activeTitle, OrvPageLinks.accountActive, screens.active, auctionTab),
    accountPage(
      'Awaiting Payment',
      OrvPageLinks.accountAwaitingPayment,
      screens.awaitingPayment,
      auctionTab,
    ),
    accountPage(
      'Payment Received',
      OrvPageLinks.accountPaymentReceived,
      screens.paymentReceived,
      auctionTab,
    ),
    accountPage('Unsold', OrvPageLinks.accountUnsold, screens.unsold, auctionTab),
  ];
}

/** The account menu: `lotInfo` and `userInfo` make the classic one, the others the refreshed one. */
export const AccountMenu: Record<AccountMenuGroup, AccountMenuItem[]> = {
  lotInfo: [
    accountPage('Summary', OrvPageLinks.accountSummary, screens.summary, {
      subtitle: 'Orders, Bidding, Watch List, Selling',
    }),
    { ...vault, subtitle: '' },
    accountPage('Bidding', OrvPageLinks.accountBidding, screens.bidding, {
      subtitle: 'Currently Bidding, Bid History',
    }),
    accountPage('Offers', OrvPageLinks.accountOffers, screens.offers, {
      subtitle: 'Current Offers, Offer History',
    }),
    accountPage('Orders', OrvPageLinks.accountOrders, screens.orders, {
      subtitle: 'Open/Paid Orders',
    }),
    accountPage('Watching', OrvPageLinks.accountWatchlist, screens.watchlist, {
      subtitle: 'Current/Preview of Auctions, History',
    }),
    accountPage('Selling', OrvPageLinks.accountSeller, screens.seller, {
      subtitle: 'Current/History Auctions',
      ...auctionTab,
    }),
    ...sellingPages(appI18n.string(translationKeys.Account.summary.userLots.activeList)),
    accountPage('Balance', OrvPageLinks.accountBalance, screens.balance, {
      subtitle: 'Current Balance',
    }),
  ],
  userInfo: [accountPage('Settings', OrvPageLinks.accountSettings, screens.settings), logOut],
  topInfo: [
    accountPage('Summary', OrvPageLinks.accountSummary, screens.summary),
    accountPage('Account Details', OrvPageLinks.accountSettings, screens.settings),
    accountPage('Balance', OrvPageLinks.accountBalance, screens.balance),
    accountPage('Saved Searches', OrvPageLinks.accountSavedSearch, screens.savedSearch),
    { ...vault, Icon: NewTabSVG },
  ],
  buyingInfo: [
    accountPage('Watching', OrvPageLinks.accountWatchlist, screens.watchlist),
    accountPage('Bidding', OrvPageLinks.accountBidding, screens.bidding),
    accountPage('Offers', OrvPageLinks.accountOffers, screens.offers),
    accountPage('Purchases', OrvPageLinks.accountPurchases, screens.purchases),
  ],
  sellingInfo: sellingPages('Active Selling'),
  bottomInfo: [{ ...logOut, Icon: SignOutSVG }],
};

/** Joins the selling pages while balances are presented as payouts. */
export const PayoutsMenuItem = accountPage('Payouts', OrvPageLinks.accountPayouts, screens.payouts);
