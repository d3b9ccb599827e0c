/*
 * Holds the rows of the mobile account menu as plain data, built once when the module loads. Small
 * helpers make headings and page rows, and the two menus are put together from the same groups, so
 * a change to a group reaches both.
 */
import { AccountScreensEnums as pages } from '../../../config/routes';
import { appI18n, translationKeys } from '../../../i18n/i18n';

/**
 * The type doesn't tie pageName to the kind: rows of the kinds "page" and "balance" have one here,
 * headings and the logout row don't.
 */
export interface MobileMenuRow {
  kind: 'balance' | 'heading' | 'page' | 'logOut';
  title: string;
  /** The account page that the row opens. */
  pageName?: string;
}

const heading = (title: string): MobileMenuRow => ({ kind: 'heading', title });
const page = (title: string, pageName: string): MobileMenuRow => ({
  kind: 'page',
  title,
  pageName,
});

const buying = [
  heading('Buying'),
  page('Watching', pages.watchlist),
  page('Bidding', pages.bidding),
  page('Purchases', pages.purchases),
];
const selling = [
  heading('Selling'),
  page('Preview', pages.preview),
  page(appI18n.string(translationKeys.Account.summary.userLots.activeList), pages.active),
  page('Awaiting Payment', pages.awaitingPayment),
  page('Payment Received', pages.paymentReceived),
  page('Unsold', pages.unsold),
];
/**
 * Settings and logout come last in both menus. The logout row relies on this place, as it is drawn
 * without a line below it.
 */
const own: MobileMenuRow[] = [
  page('Settings', pages.settings),
  { kind: 'logOut', title: 'Log Out' },
];

/** The rows of the Account tab's menu, without and with payouts in place of the balance. */
export const mobileAccountMenu: { balance: MobileMenuRow[]; payouts: MobileMenuRow[] } = {
  balance: [
    { kind: 'balance', title: 'Available Balance', pageName: pages.balance },
    ...buying,
    ...selling,
    ...own,
  ],
  payouts: [...buying, ...selling, page('Payouts', pages.payouts), ...own],
};
