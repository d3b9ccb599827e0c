/*
 * Runs the API calls against a local test service that answers badly, and checks what their
 * callers get. The tables sort the calls by what must happen: READS and SAVES resolve to the value
 * beside them, FAILING must reject, and SENDINGS must leave open whether the request took effect.
 * The tests set service.answer first and then start the calls, so one answer serves a whole table
 * at a time.
 */
import * as balance from './account/balance';
import * as cards from './account/cards';
import * as devices from './account/devices';
import * as profile from './account/profile';
import * as savedSearches from './account/savedSearches';
import * as bidding from './bidding';
import { apiClient } from './http/client';
import { toOutcome } from './http/failures';
import * as lots from './lots';
import * as checkout from './orders/checkout';
import * as documents from './orders/documents';
import * as offers from './orders/offers';
import * as orders from './orders/orders';
import * as search from './search';
import { type Answer, answerText, startService } from './testing/service';
import * as watchList from './watchList';

// Loads axios's Node build by its path, so that requests go over real connections to the test
// service. Jest hoists these mocks above the imports, which is why they take effect although they
// are written below them.
jest.mock('axios', () => jest.requireActual('../../node_modules/axios/dist/node/axios.cjs'));
jest.mock('../utils/files', () => ({
  ...jest.requireActual('../utils/files'),
  downloadArrayBufferAsFile: jest.fn(() => {
    // The rest of the module stays real. A bad reply must not end up as a file, so the download
    // throws in place of writing.
    throw new Error('Nothing may be written');
  }),
}));

/**
 * The keys become part of the test titles. The last two entries give no reply at all: one destroys
 * the response, and the other does nothing, which leaves the client to run into its own time-out.
 */
const BAD_REPLIES: Record<string, Answer> = {
  'a server error': answerText('{"message":"Internal server error"}', 500),
  'an error page': answerText('<html><body>502 Bad Gateway</body></html>', 502),
  'a web page that looks like a success': answerText('<!DOCTYPE html><html></html>'),
  'a dropped connection': (reply) => reply.destroy(),
  'a time-out': () => undefined,
};
/** These count as done where only the status matters, so that saves aren't tested with them. */
const UNREADABLE_REPLIES: Record<string, Answer> = {
  'an empty body': answerText(''),
  'half a JSON text': answerText('{"statusCode":200,"body":{"lots":[{"lot_id":'),
  'a JSON text of another kind': answerText('"maintenance"'),
};

/**
 * Shared by two calls: getLots gives exactly this, and getLotsData adds the lotQuery it was asked
 * for.
 */
const noLots = {
  body: { lots: [] },
  statusCode: 400,
  searchalgolia: { lots: [], queryId: '' },
  search: { lots: [] },
};
/**
 * Without any results the page number is still 1, though there are zero pages in total.
 */
const noPaging = { orderedBy: '', pageNumber: 1, pageSize: 0, totalCount: 0, totalPages: 0 };
const noTotal = {};
/**
 * The messages are spelled out here, so a change of their wording shows up as a failing test.
 */
const checkoutProblem = 'There was a problem with checkout. Please try again later or contact us.';
const genericIssue = 'Something went wrong, please refresh and try again.';
const serverError = 'Sorry, there was an error on our end. Please try again.';
/**
 * Empty requests will do, as these answers don't depend on what was sent; the casts only satisfy
 * the compiler.
 */
const bid = {} as Parameters<typeof bidding.submitBid>[0];
const address = {} as Parameters<typeof cards.setUserShippingAddress>[0];

/** What each call gives when it can't read its reply. */
const READS: [() => Promise<unknown>, unknown][] = [
  [() => lots.getLots(['a']), noLots],
  [() => lots.getLotsData({ queryType: 'Featured' }), { ...noLots, lotQuery: 'Featured' }],
  [() => lots.getAuctionDetails('Active'), { auctions: [] }],
  [() => lots.getCarouselImages(), { statusCode: 200, data: [] }],
  [() => search.getFacetData(), { statusCode: 400, body: { facets: [] } }],
  [() => watchList.getWatchlistLots({}), { statusCode: 400, body: { lots: [] } }],
  [() => watchList.getSellerLots({ responseType: 'Id' }), { statusCode: 400, body: { lots: [] } }],
  [
    () => bidding.getWinningOutbidLots('Id'),
    { statusCode: 400, body: { winning_lots: {}, outbid_lots: {} } },
  ],
  [() => bidding.getBiddingLots({}), { statusCode: 400, body: { lots: [] } }],
  [
    () => bidding.submitBid(bid),
    expect.objectContaining({ statusCode: 400, message: serverError, type: 'SERVER_ERROR' }),
  ],
  [() => bidding.getSingleLotBidHistory('a', 'b'), { statusCode: 404, bidHistory: [] }],
  [() => bidding.getUserMaxBid('a'), { statusCode: 400 }],
  [() => bidding.getUsersLotSecretBid('a'), { maxBid: 0 }],
  [() => profile.getUserAccountBadges(), {}],
  [() => profile.getUserLotData(), { statusCode: 400 }],
  [
    () => profile.getUsersBiddingPower(),
    { statusCode: 400, body: { credit_limit: 0, bidding_power: 0 } },
  ],
  [
    () => profile.getUserBuyingTotal(),
    {
      statusCode: 400,
      buying_totals: {
        winning_current_bids: noTotal,
        winning_max_bids: noTotal,
        losing_bids: noTotal,
        completed_unpaid: noTotal,
      },
    },
  ],
  [
    () => profile.getUserSellingTotal(),
    {
      statusCode: 400,
      user_lot_activity: {
        current_fixed_price_total: 0,
        current_lots_total: 0,
        sold_unpaid_lots_total: 0,
      },
    },
  ],
  [() => cards.getStripeSetupIntent(), { client_secret: '' }],
  [() => cards.getStripePaymentInfo(), { statusCode: 400 }],
  [() => cards.getUserShippingAddress(), { statusCode: 400 }],
  [() => orders.getUserOrders(), []],
  [() => orders.getOrderDetails('a'), { statusCode: 400 }],
  [() => orders.getUserPurchases(), { purchases: [], pageData: {} }],
  [() => orders.getUserPurchasesSummary(), {}],
  [() => orders.getUserInvoiceDetails(), { statusCode: 400, body: { invoices: [] } }],
  [
    () => checkout.getCheckoutDetails('a'),
    {
      statusCode: 400,
      errorMessage: checkoutProblem,
      displayModal: true,
      modalButtonLink: '/company/contact',
      modalButtonTitle: 'Contact Us',
    },
  ],
  [() => checkout.validateCoupon(['a'], 'b'), {}],
  [
    () => checkout.submitPaymentForCheckout('credit_card', 'a'),
    { statusCode: 400, errorMessage: genericIssue },
  ],
  [() => documents.getInvoicePDF('a'), false],
  [() => documents.getBuyerInvoicePDF('a', 'b'), false],
  [() => documents.getSellerStatementPDF('a', 'b'), false],
  [() => balance.getUserCashAccountBalance(), null],
  [() => balance.getUserCurrentBalance(), {}],
  [() => balance.getUserBalanceSummary(), {}],
  [
    () => balance.getUserBalanceWithdrawalStatus(),
    {
      hasUnpaidInvoices: true,
      requiresVerifiedTin: true,
      hasVerifiedTin: false,
      isOverThreshold: true,
    },
  ],
  [() => balance.getUserTransactions(), { transactions: [], pageData: noPaging }],
  [() => balance.getUserPendingTransactions(), { transactions: [], pageData: noPaging }],
  [() => balance.submitWithdrawalRequest('5'), { statusCode: 400, errorMessage: genericIssue }],
  [() => balance.getSellerPayoutData(), { statusCode: 400 }],
  [
    () => offers.getUserOffers(),
    {
      statusCode: 0,
      offers: [],
      totalOutstandingBalance: 0,
      totalAcceptedBalance: 0,
      total: 0,
      lastEvaluatedKey: '',
    },
  ],
  [() => offers.getSellerLotOffers('a'), { offers: [], total: 0, lastItem: '' }],
  [() => offers.getBuyerLotOffers('a'), { statusCode: 400 }],
  [() => offers.submitBuyRequestForItem(['a'], 'b', 5), { statusCode: 400 }],
  [() => offers.submitBuyRequestForItemV2('a', 5), { statusCode: 400, status: 'error' }],
];

/** Calls that only look at the reply's status, and those whose failure carries a server's word. */
const SAVES: [() => Promise<unknown>, unknown][] = [
  [() => watchList.addToWatchList('a'), { success: false }],
  [() => watchList.deleteFromWatchList('a'), { success: false }],
  [() => bidding.subscribeUserForUpdates('a'), { success: false }],
  [() => cards.setUserShippingAddress(address), { success: false }],
  [() => profile.updateAWSUserAttributesv2({}), { success: false }],
  [() => profile.updateAWSUserProfileAttributes({}), { success: false }],
  [() => profile.updateAWSUserCommPrefs({}), { success: false }],
  [() => profile.updateAWSUserNotificationPrefs({}), { success: false }],
  [() => devices.registerDeviceTokenRequest('a', 'b'), false],
  [() => documents.getBalanceTransactionsCSV(), false],
  [() => savedSearches.getSavedSearchList('a'), { status: 500, data: [] }],
  [() => savedSearches.postSavedSearch('a', 'b', 'c', true, true), { status: 500, data: [] }],
  [() => savedSearches.deleteSavedSearch('a'), { status: 500, data: [] }],
  [
    () => offers.makeOfferForUser('a', 'b', 5, false, 0),
    { status: 'unknown_error', offer_id: '', message: expect.any(String) },
  ],
  [
    () => offers.manageSellerLotOffer('a', 'b', 'ACCEPT'),
    expect.objectContaining({ status: 'failure' }),
  ],
  [
    () => offers.manageBuyerLotOffer('a', 'b', 'ACCEPT'),
    expect.objectContaining({ status: 'failure' }),
  ],
];

/**
 * Each of these sends something that may have taken effect even if the answer got lost, such as a
 * payment. Their results are put through toOutcome, which has to tell a refusal from a missing
 * answer.
 */
const SENDINGS: (() => Promise<unknown>)[] = [
  () => checkout.submitPaymentForCheckout('credit_card', 'a'),
  () => balance.submitWithdrawalRequest('5'),
  () => offers.submitBuyRequestForItemV2('a', 5),
  () => offers.makeOfferForUser('a', 'b', 5, false, 0),
  () => offers.manageSellerLotOffer('a', 'b', 'ACCEPT'),
  () => offers.manageBuyerLotOffer('a', 'b', 'ACCEPT'),
];

/**
 * These give no default result that could stand for a failure: they reject, and callers have to
 * catch.
 */
const FAILING: (() => Promise<unknown>)[] = [
  () => search.getSearchData({}),
  () => search.getAlgoliaSearchData({}),
  () => search.getAlgoliaSearchAndFacetData({}),
  () => search.getAlgoliaFacetData(),
  () => search.getMarketplaceSearchData(),
  () => search.getAlgoliaMarketplaceSearchData(),
  () => profile.getAllAWSUserAttributes(),
];

let service: Awaited<ReturnType<typeof startService>>;

beforeAll(async () => {
  service = await startService(apiClient);
  // The time-out case never answers, so this value decides how long that test waits. It holds for
  // calls that set no time-out of their own.
  apiClient.defaults.timeout = 200;
});
afterAll(() => service.stop());

let log: jest.SpyInstance;
beforeEach(() => {
  // The failures logged here are expected. The spy keeps them off the console and records them for
  // the check of what was logged.
  log = jest.spyOn(console, 'error').mockImplementation();
});
afterEach(() => log.mockRestore());

async function expectResults(calls: [() => Promise<unknown>, unknown][]) {
  // All calls run at once, so the time-out case waits for them together, not one after another. A
  // single call that rejects fails the whole test, so this also checks that each one resolves.
  const results = await Promise.all(calls.map(([call]) => call()));
  // The source text of a call serves as its label. When a result differs, the pair in the test's
  // output shows which call it belongs to, such as the one to lots.getLots.
  const sources = calls.map(([call]) => String(call));
  const named = (values: unknown[]) => sources.map((source, index) => [source, values[index]]);
  expect(named(results)).toEqual(named(calls.map(([, expected]) => expected)));
}

test.each(Object.entries(BAD_REPLIES))('after %s no call reports a success', async (_, answer) => {
  service.answer = answer;
  await expectResults([...READS, ...SAVES]);
  // allSettled is needed here: with Promise.all the first rejection would hide whether the other
  // calls reject too.
  const outcomes = await Promise.allSettled(FAILING.map((call) => call()));
  expect(outcomes.map(({ status }) => status)).toEqual(FAILING.map(() => 'rejected'));
  // Whatever is logged is text: the error itself would show the user's token.
  expect(log.mock.calls.flat().every((part) => typeof part === 'string')).toBe(true);
});

test.each(Object.entries(UNREADABLE_REPLIES))('%s counts as no reply', async (_, answer) => {
  service.answer = answer;
  await expectResults(READS);
  // Neither an empty body nor a bare text has a sub, so this call rejects instead of giving a user
  // with nothing in it.
  await expect(profile.getAllAWSUserAttributes()).rejects.toThrow('Error fetching user data');
});

// Unreadable replies count here as well: even a good status with such a body leaves open whether
// the payment or offer went through.
test.each(Object.entries({ ...BAD_REPLIES, ...UNREADABLE_REPLIES }))(
  'after %s nothing that was sent is called refused',
  async (_, answer) => {
    service.answer = answer;
    // toOutcome gets the value that each call resolved to. A caller that took one of these for
    // refused might send it again, and so pay or offer twice.
    const outcomes = await Promise.all(SENDINGS.map(async (send) => toOutcome(await send())));
    expect(outcomes).toEqual(SENDINGS.map(() => ({ ok: false, reason: 'unanswered' })));
  },
);
