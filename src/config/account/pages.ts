import { OrvPageLinks } from '../pageLinks';

const pages = [
  OrvPageLinks.accountActive,
  OrvPageLinks.accountAwaitingPayment,
  OrvPageLinks.accountBidding,
  OrvPageLinks.accountBalance,
  OrvPageLinks.accountPayouts,
  OrvPageLinks.accountInvoices,
  OrvPageLinks.accountOrders,
  OrvPageLinks.accountPurchases,
  OrvPageLinks.accountOffers,
  OrvPageLinks.accountPaymentReceived,
  OrvPageLinks.accountPreview,
  OrvPageLinks.accountPurchases,
  OrvPageLinks.accountSavedSearch,
  OrvPageLinks.accountSeller,
  OrvPageLinks.accountSellerAuction,
  OrvPageLinks.accountSettings,
  OrvPageLinks.accountSummary,
  OrvPageLinks.accountUnsold,
  OrvPageLinks.accountWatchlist,
];

/** The account pages that a link may open, and whether they ask for a signed-in user. */
export const OrvAccountPageScreenCheck = pages.map((title) => ({ title, login: true }));
