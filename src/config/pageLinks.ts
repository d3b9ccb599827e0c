/*
 * Gathers the addresses that menus, account pages and links lead to, as plain strings worked out
 * once when the module loads. Site pages are paths from the root, while outside pages come from
 * the deployment settings and the environment, so they follow the build. Some paths already hold a
 * query, such as the marketplace and the weekly listing, so a further parameter must be joined
 * with "&". The sold listing is encoded twice: one decoding turns "Sold%2520Items" into
 * "Sold%20Items", a second into "Sold Items". The payouts entry and the deep-link table rest on
 * the account page names, not on these paths.
 */
import { settings, vaultInformationPage } from './deployment/settings';
import { env } from './env';
import { AccountScreensEnums, RootScreens } from './routes';
import { OrvDataTextId } from './testIds';

/**
 * Some outside pages are used exactly as the settings give them, but the vault partner's site, the
 * marketing site and the vault site also serve as prefixes. The text appended to them starts with
 * a slash, as in "/vault-terms" or "/faqs", so a setting that ended in a slash would yield two in
 * a row.
 */
const { outsidePages, vaultPartner } = settings;

/** Paths of the site's pages, and the addresses of the outside pages that the app links to. */
export const OrvPageLinks = {
  about: '/about',
  accountActive: '/account/active',
  accountAwaitingPayment: '/account/awaiting-payment',
  accountBalance: '/account/balance',
  accountBidding: '/account/bidding',
  accountInvoices: '/account/invoice',
  accountOffers: '/account/offers',
  accountOrders: '/account/orders',
  accountPaymentReceived: '/account/payment-received',
  accountPayouts: '/account/payouts',
  accountPreview: '/account/preview',
  accountPurchases: '/account/purchases',
  accountSavedSearch: '/account/saved-search',
  accountSeller: '/account/seller',
  accountSellerAuction: '/account/seller/auction',
  accountSellerFixedPrice: '/account/seller/fixed-price',
  accountSettings: '/account/settings',
  accountSummary: '/account/summary',
  accountUnsold: '/account/unsold',
  accountWatchlist: '/account/watchlist',
  adr: outsidePages.arbitrationBody,
  appStoreLink: outsidePages.appStore,
  auctionDetails: '/auction',
  auctionElite: '/buy?auction_type=Elite',
  auctionResults: '/results',
  auctionWeekly: '/buy?auction_type=Weekly',
  bulkBid: '/confirm-bids',
  buy: '/buy',
  calendar: '/calendar',
  careers: outsidePages.careers,
  checkout: '/checkout',
  tarrowVaultCollection: env.tarrow.collection,
  tarrowVaultInfo: vaultInformationPage,
  tarrowVaultTerms: `${vaultPartner.site}/vault-terms`,
  comics: '/comics',
  confirmation: '/confirmation',
  contact: '/company/contact',
  creditRequest: '/credit-request',
  deleteAccount: '/delete-account',
  bidLimitRequest: '/bid-limit-request',
  kelvara: '/kelvara',
  pexaPrivacyCenter: outsidePages.pexaPrivacyCenter,
  pexaTalentPrivacyNotice: outsidePages.pexaTalentPrivacyNotice,
  faq: '/faq',
  fixedPrice: '/fixed-price',
  fixedPriceItem: '/fixed-price/item',
  globalPrivacyControl: outsidePages.globalPrivacyControl,
  velmorVaultTerms: `${vaultPartner.site}/marketplace-terms`,
  velmor100: '/insidevelmor100',
  velmorApp: '/mobile-app',
  home: '/',
  icdr: outsidePages.disputeResolutionBody,
  item: '/item',
  loginRedirect: '/login-redirect/',
  loginRedirectPexa: '/login-redirect/signin-pexa',
  logOut: '/account/logout',
  marketplace: '/buy?auction_type=Fixed_Price&sort=Highest_Bids',
  meetOurExperts: '/about/experts',
  newLogout: '/login-redirect/logout',
  noticeOfDispute: '/noticeofdispute',
  payoutRequest: '/payout-request',
  preferences: `${outsidePages.marketingSite}/preferences`,
  privacy: '/userprivacynotice',
  privateSales: '/private-sales',
  oldprivacy: '/olduserprivacynotice',
  resultsAll: '/buy/?page=1&sort=Highest_Bids&number_of_lots=24&show_only=Sold%2520Items',
  sell: '/sell',
  sellerTinForm: '/1099k',
  sellSuccess: '/sell-success',
  signInTridSSO: '/login-redirect/login/',
  signUpTridSSO: '/login-redirect/login/',
  signIn: '/signIn',
  signInPexaRedirect: '/signInPexaRedirect',
  updateApp: '/update-app',
  userAgreement: '/useragreement',
  vault: outsidePages.vaultSite,
  vaultAbout: '/vault',
  vaultFaq: `${outsidePages.vaultSite}/faqs`,
  vaultLogin: `${outsidePages.vaultSite}/login`,
  vaultSignIn: `${outsidePages.vaultSite}/signup`,
};

/** The auction house's former site, which still shows the lots of older auctions. */
export const VELMOR_PRODUCTION_URL = settings.oldSiteOrigin;

/** Stands in the account menu in place of the balance while balances are presented as payouts. */
export const UserBalanceToPayoutsPageData = {
  title: 'Payouts',
  link: OrvPageLinks.accountPayouts,
  name: RootScreens.account,
  param: AccountScreensEnums.payouts,
  testId: OrvDataTextId.navBarLinks.account.balance,
};

/**
 * These names are capitalised, unlike the route names in RootScreens: "Home" here is "home" there,
 * and the two don't compare equal. The const assertion keeps each value as its own literal type,
 * so code typed by them is checked against the exact spelling and not against any string.
 */
export const AppTabScreenNames = {
  Home: 'Home',
  Buy: 'Buy',
  Search: 'Search',
  Account: 'Account',
} as const;

/** Account pages that a link opens outside the app. */
export const AppDeepLinkBlackList: Record<string, true> = {
  [AccountScreensEnums.summary]: true,
  [AccountScreensEnums.savedSearch]: true,
};
