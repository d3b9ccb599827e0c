/*
 * Builds the rows of the navigation bar's account menu as one list, computed when the module
 * loads, so the translated title of the active lots is fixed from then on. Small helpers give page
 * rows, headings and dividers the same shape, and the order of the list is the order of the menu.
 * Balance has two page rows: one hidden on mobile that can fetch the amount, and a plain one
 * hidden on desktop.
 */
import { appI18n, translationKeys } from '../../i18n/i18n';
import { SignOutSVG } from '../../ui/icons/SignOutSVG';
import { ExtraTextType } from '../enums';
import { OrvPageLinks } from '../pageLinks';
import { AccountScreensEnums, RootScreens } from '../routes';
import { OrvDataTextId } from '../testIds';

const testIds = OrvDataTextId.navBarLinks.account;
const dividerTestId = OrvDataTextId.navBarLinks.divider;

/**
 * A page must have the same key in both tables. The seller screen's test id is stored under
 * `selling`, so that row is written out by hand.
 */
type AccountPage = keyof typeof testIds & keyof typeof AccountScreensEnums;

/**
 * Without a subtitle, or with an empty one, the row has no `subtitle` key at all.
 */
function accountPage(title: string, link: string, page: AccountPage, subtitle?: string) {
  return {
    title,
    ...(subtitle ? { subtitle } : {}),
    name: RootScreens.account,
    link,
    param: AccountScreensEnums[page],
    testId: testIds[page],
  };
}

function heading(name: string) {
  // `link` is the text 'null', not a null value, as in the other rows that have no page of their
  // own.
  return { title: 'dividerHeading', name, link: 'null', testId: dividerTestId };
}

/**
 * One object that stands in the list twice, so a change to it shows in both places.
 */
const separator = { title: 'divider', name: 'divider', link: 'null', testId: dividerTestId };

/** The calls of the services read these tables, so they are loaded when the menu asks. */
async function fetchBalance() {
  // The import is resolved once and then reused, while the balance function is called each time. A
  // failure of either rejects the promise that the menu receives.
  const { getUserCashAccountBalance } = await import('../../api/account/balance');
  return getUserCashAccountBalance();
}

/** What the site's navigation bar shows under "Account". */
export const accountDropDown = [
  {
    title: 'Account Info',
    name: RootScreens.account,
    link: 'null',
    testId: testIds.balance,
    hideOnDesktop: true,
  },
  {
    ...accountPage('BALANCE', OrvPageLinks.accountBalance, 'balance'),
    hideOnMobile: true,
    extras: {
      extraTextType: ExtraTextType.currency,
      extraTextGenerator: fetchBalance,
    },
  },
  separator,
  accountPage('Summary', OrvPageLinks.accountSummary, 'summary', 'Account Summary'),
  accountPage('Account Details', OrvPageLinks.accountSettings, 'settings'),
  { ...accountPage('Balance', OrvPageLinks.accountBalance, 'balance'), hideOnDesktop: true },
  accountPage('Saved Searches', OrvPageLinks.accountSavedSearch, 'savedSearch'),
  heading('BUYING'),
  accountPage('Watching', OrvPageLinks.accountWatchlist, 'watchlist', 'Current/Preview Auctions'),
  accountPage('Bidding', OrvPageLinks.accountBidding, 'bidding', 'Currently Bidding'),
  accountPage('Offers', OrvPageLinks.accountOffers, 'offers', 'Current Offers'),
  accountPage('Purchases', OrvPageLinks.accountPurchases, 'purchases', 'Open/History of Orders'),
  heading('SELLING'),
  accountPage('Preview', OrvPageLinks.accountPreview, 'preview'),
  accountPage(
    appI18n.string(translationKeys.Account.summary.userLots.activeList),
    OrvPageLinks.accountActive,
    'active',
  ),
  accountPage('Awaiting Payment', OrvPageLinks.accountAwaitingPayment, 'awaitingPayment'),
  accountPage('Payment Received', OrvPageLinks.accountPaymentReceived, 'paymentReceived'),
  {
    title: 'Selling',
    subtitle: 'Current/History Auctions',
    name: RootScreens.account,
    link: OrvPageLinks.accountSeller,
    param: AccountScreensEnums.seller,
    testId: testIds.selling,
  },
  accountPage('Unsold', OrvPageLinks.accountUnsold, 'unsold'),
  separator,
  { ...accountPage('Log Out', OrvPageLinks.newLogout, 'logout'), Icon: SignOutSVG },
];
