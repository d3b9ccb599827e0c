/*
 * Joins the origin of each service to the paths of its requests, giving one table of full
 * addresses. The origins are read once, when the module loads: from the deployment's settings, or
 * from the local auction house, in which case they are all the same. Services with several
 * endpoints have a constant here, and the others are looked up in place. An address written with a
 * fixed host would bypass the local house.
 */
import { serviceOrigin, settings } from './settings';

/**
 * Paths are appended with their own leading slash, so an origin must not end in one. Service names
 * are checked against the keys of the deployment's settings, and a misspelt one does not compile.
 */
const users = serviceOrigin('users');
const lots = serviceOrigin('lots');
/**
 * Serves more than lists of lots: the shipping address, the credit limit and the purchases come
 * from here too.
 */
const accountLots = serviceOrigin('accountLots');
/**
 * Also takes the second version of buying at once, `buyNowV2`; the first, `buyNow`, goes to
 * payments.
 */
const bids = serviceOrigin('bids');
const offers = serviceOrigin('offers');
const payments = serviceOrigin('payments');
const gateway = serviceOrigin('gateway');
const activity = serviceOrigin('activity');
/**
 * The address of the orders appears twice, under `userData` and under `checkout`, so a change of
 * path has to be made in both.
 */
const orders = serviceOrigin('orders');
const cashAccount = serviceOrigin('cashAccount');
/**
 * Serves two groups: the login link under `stripe` and withdrawals under `balance`.
 */
const payouts = serviceOrigin('payouts');

/** The REST endpoints, and the few fixed values that belong to their requests. */
export const endpoints = {
  compatibility: { url: `${users}/api/app/check` },
  lots: { url: `${lots}/api/lots`, search: 'Search', facets: 'Facet', count: 'count' },
  lots_v2: { url: `${lots}/api/lots_v2`, search: 'Search', facets: 'Facet', count: 'count' },
  watchList: { url: `${serviceOrigin('watchList')}/api/watchlist` },
  consignment: { url: `${accountLots}/api/consigned_lots` },
  winningOutbid: { lots: `${accountLots}/api/bidding_lots` },
  bidding: { lots: `${accountLots}/api/bidding/lots` },
  bid: { url: `${bids}/api/place_bid`, history: `${bids}/api/bid_history` },
  buy: {
    offers: `${offers}/api/buy/offers`,
    buyNow: `${payments}/api/buy_now`,
    buyNowV2: `${bids}/api/buy_it_now`,
  },
  sell: { lots: `${offers}/api/sell/lots` },
  savedSearchAPI: `${gateway}/prod/saved_search`,
  user: {
    status: `${users}/api/user/status`,
    prepForMigration: `${users}/api/user/prep-for-migration`,
    federatedIdentity: `${serviceOrigin('federatedUsers')}/api/federated-users`,
  },
  userData: {
    url: `${activity}/api/user_lot_activity`,
    lotBid: `${bids}/api/get_user_bid_for_lot`,
    shippingDetails: `${accountLots}/api/shipping_address`,
    secretBid: `${bids}/api/maximum_bid`,
    invoice: `${serviceOrigin('invoices')}/api/get_bidder_invoices`,
    biddingPower: `${accountLots}/api/credit_limit`,
    buyTotal: `${activity}/api/user_buying_totals`,
    sellTotal: `${activity}/api/user_selling_totals`,
    orders: `${orders}/api/checkout/orders`,
    attributes: `${users}/api/attributes`,
    profileAttributes: `${users}/api/profile-attributes`,
    notificationPreferences: `${users}/api/notification-preferences`,
    cashAccount: `${cashAccount}/api/cash-account`,
    purchasedItems: `${accountLots}/api/purchased`,
    purchasedSummary: `${accountLots}/api/purchasedSummary`,
    devices: `${gateway}/prod/userdevices`,
  },
  userAccountBadgesAPI: `${activity}/api/user_account_badges`,
  subscribeToMQTT: { url: `${activity}/api/subscribe_updates` },
  stripe: {
    url: `${payments}/api/get_setup_intent`,
    getCards: `${payments}/api/get_all_cards`,
    apiKey: settings.cardPaymentKey,
    payout: `${payouts}/api/login_link`,
  },
  personasTraitsApi: { url: `${serviceOrigin('traits')}/api/user` },
  carouselImages: `${serviceOrigin('banners')}/api/home/banners`,
  auctions: { url: `${serviceOrigin('auctions')}/api/auctions` },
  checkout: {
    calculate: `${orders}/api/checkout/calculate`,
    orders: `${orders}/api/checkout/orders`,
    payment: `${payments}/api/pay`,
    pdf: `${orders}/api/checkout/pdf`,
  },
  coupon: { validate: `${serviceOrigin('coupons')}/api/validate_coupon` },
  balance: {
    sellerPDF: `${serviceOrigin('sellerStatements')}/api/seller/pdf`,
    allTransactionsCSV: `${cashAccount}/api/cash-account/export`,
    withdraw: `${payouts}/api/withdraw`,
  },
  auth: { stepUp: `${serviceOrigin('stepUp')}/api/auth/step-up` },
};
