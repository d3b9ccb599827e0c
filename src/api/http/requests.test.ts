/*
 * Runs the API functions through `apiClient` against a service started for these tests, and checks
 * both directions: what goes out on the wire, and what callers get back for a success, a refusal
 * or an incomplete reply. A test sets `service.answer` before it calls, and finds what arrived in
 * `service.requests`. Both are shared by all tests and reset before each, so within one test the
 * requests pile up in the order of the calls.
 */
import { env } from '../../config/env';
import { downloadArrayBufferAsFile } from '../../utils/files';
import * as balance from '../account/balance';
import * as devices from '../account/devices';
import * as profile from '../account/profile';
import * as savedSearches from '../account/savedSearches';
import * as bidding from '../bidding';
import * as lots from '../lots';
import * as checkout from '../orders/checkout';
import { getBalanceTransactionsCSV, getInvoicePDF } from '../orders/documents';
import * as offers from '../orders/offers';
import * as orders from '../orders/orders';
import * as search from '../search';
import { answerJson, answerText, startService } from '../testing/service';
import * as watchList from '../watchList';
import { apiClient } from './client';

// Jest lifts this call above the imports, so the client is already created with the Node build of
// axios, which sends through Node's own HTTP modules.
jest.mock('axios', () => jest.requireActual('../../../node_modules/axios/dist/node/axios.cjs'));
// Only the step that hands a file to the device is replaced; the other helpers stay real. The
// tests read the mock's arguments instead of a saved file.
jest.mock('../../utils/files', () => ({
  ...jest.requireActual('../../utils/files'),
  downloadArrayBufferAsFile: jest.fn(async () => undefined),
}));

let service: Awaited<ReturnType<typeof startService>>;

beforeAll(async () => {
  service = await startService(apiClient);
});
afterAll(() => service.stop());
beforeEach(() => {
  // Emptying the array in place, rather than assigning a new one, keeps it the same array for
  // whoever holds it.
  service.requests.length = 0;
  service.answer = answerJson({});
  // `logFailure` writes to `console.error`, and many replies here are meant to fail. The spy is
  // set anew each time because `afterEach` takes it away again.
  jest.spyOn(console, 'error').mockImplementation();
});
afterEach(() => jest.restoreAllMocks());

/**
 * Whether a request must carry `company_id` with the value from `env`. It works both ways: a row
 * with `NO_TENANT` fails as soon as its call starts to send `withTenant`.
 */
const TENANT = true;
const NO_TENANT = false;
const userLots = { queryType: 'All', responseType: 'Id' } as const;

/** Call, request line, whether it names the tenant, and the body's text. */
const CALLS: [() => Promise<unknown>, string, boolean, string][] = [
  [
    () => lots.getLots(['a b']),
    'POST /api/lots',
    NO_TENANT,
    '{"queryType":"Search","slug":["a b"]}',
  ],
  [
    () => lots.getLotsData({ queryType: 'Featured', size: 10, from: 0 }),
    'POST /api/lots',
    TENANT,
    '{"queryType":"Featured","size":10,"from":0}',
  ],
  [
    () => lots.getAuctionDetails('Active', 'asc', 6),
    'POST /api/auctions',
    TENANT,
    '{"status":"Active","order":"asc","size":6}',
  ],
  [() => lots.getCarouselImages(), 'GET /api/home/banners', NO_TENANT, ''],
  [
    () => watchList.getSellerLots(userLots),
    'POST /api/consigned_lots',
    TENANT,
    '{"queryType":"All","responseType":"Id"}',
  ],
  [
    () => bidding.getWinningOutbidLots('Data', 'All', 'Ending_Soonest', undefined, 0, 5),
    'POST /api/bidding_lots',
    TENANT,
    '{"queryType":"All","sortType":"Ending_Soonest","responseType":"Data","from":0,"size":5}',
  ],
  [() => bidding.getBiddingLots({ slug: 'a&b' }), 'GET /api/bidding/lots?slug=a%26b', TENANT, ''],
  [
    // Ids may arrive as numbers, from links and older records.
    () => watchList.addToWatchList(12 as unknown as string),
    'PUT /api/watchlist',
    TENANT,
    '{"id":"12"}',
  ],
  [() => watchList.deleteFromWatchList('12'), 'DELETE /api/watchlist', TENANT, '{"id":"12"}'],
  [
    () => orders.getUserPurchases(0, 10),
    'GET /api/purchased?dateFilter=2021-01-01T12%3A00%3A00Z&sortDirection=desc&sortType=end&size=10&from=0',
    TENANT,
    '',
  ],
  [() => orders.getOrderDetails('../pay?x'), 'GET /api/checkout/orders/..%2Fpay%3Fx', TENANT, ''],
  [
    () => checkout.submitPaymentForCheckout('wire', 'o', 'c', ''),
    'POST /api/pay',
    TENANT,
    '{"payment_method":"wire","order_id":"o","calculation_id":"c"}',
  ],
  [
    () => balance.getUserTransactions(2, 20),
    'GET /api/cash-account/all?page=2&pageSize=20',
    TENANT,
    '',
  ],
  [
    () => offers.submitBuyRequestForItem(['a'], 'p', 5),
    'POST /api/buy_now',
    TENANT,
    '{"lot_ids":["a"],"paymentMethodId":"p","priceSeen":5,"useBalance":false,"balanceChargeAgreedByUser":0,"token":"","platform":"mobile"}',
  ],
  [
    () => offers.manageSellerLotOffer('l/1', 'o', 'COUNTER', 7),
    'PUT /api/sell/lots/l%2F1/offers/o',
    TENANT,
    '{"amount":7,"offerAction":"COUNTER"}',
  ],
  [
    () => savedSearches.postSavedSearch('n', 'u', '/buy', true, false),
    'POST /prod/saved_search',
    NO_TENANT,
    '{"name":"n","user_id":"u","url":"/buy","email_enabled":true,"sms_enabled":false}',
  ],
  [
    () => savedSearches.putSavedSearch('s', 'n', 'u', '/buy', true, false),
    'PUT /prod/saved_search/s',
    NO_TENANT,
    '{"email_enabled":false,"name":"n","sms_enabled":true,"url":"/buy","user_id":"u"}',
  ],
  [
    () => devices.registerDeviceTokenRequest('u', 't'),
    'POST /prod/userdevices/u',
    NO_TENANT,
    '{"userId":"u","deviceToken":"t"}',
  ],
  [
    () => search.getSearchData({ queryType: 'Search', keyword: 56, facets: { Allow_Offers: [] } }),
    'POST /api/lots',
    TENANT,
    '{"queryType":"Search","keyword":"56","auctionType":"Fixed_Price"}',
  ],
  [
    () => search.getAlgoliaSearchData({ queryType: 'Search', facets: { Sport: ['Golf'] } }),
    'POST /api/lots_v2',
    NO_TENANT,
    JSON.stringify({ search: { queryType: 'Search', sport: ['Golf'] } }, null, 2),
  ],
  [
    () => search.getMarketplaceSearchData('Search', 'ali', { Sport: ['Box'] }, 24, 0),
    'POST /api/lots',
    TENANT,
    '{"queryType":"Search","keyword":"ali","auctionType":"Fixed_Price","size":24,"from":0,"sport":["Box"]}',
  ],
];

// The calls run one after another, never side by side, so that each recorded request belongs to
// the row being run.
test('each call asks its service in the agreed form', async () => {
  const sent: unknown[] = [];
  for (const [call] of CALLS) {
    await call();
    // Taking everything out leaves the list empty for the next call, whose request is then the
    // first again.
    const [request] = service.requests.splice(0);
    if (!request) throw new Error('Nothing was sent');
    const { method, path, query, headers, text } = request;
    // The parsed query is written out again, so the expected lines don't depend on how axios
    // encodes it: a colon always reads `%3A`, and the slug `a&b` gives `slug=a%26b`. Without a
    // query this is an empty string, and the line gets no question mark.
    const search = new URLSearchParams(query).toString();
    const line = `${method} ${path}${search && `?${search}`}`;
    // The body is compared as text, not parsed, so the order of its fields counts too, and so does
    // the absence of those that are undefined: the `undefined` given to `getWinningOutbidLots`
    // leaves no key behind.
    sent.push([line, headers.company_id === env.header.company_id, text]);
    // A request may come without a content type, but one that names it has to say JSON.
    expect(headers['content-type'] ?? 'application/json').toBe('application/json');
  }
  // Comparing all rows at once shows every call that differs, not just the first.
  expect(sent).toEqual(CALLS.map(([, ...expected]) => expected));
});

// `encodeURIComponent` leaves dots as they are, so an id of `..` would turn
// `/api/checkout/orders/..` into `/api/checkout/`, and an empty one would ask for the whole
// collection's path.
test.each(['', '.', '..'])('an id %j never leads to another path', async (id) => {
  expect(await orders.getOrderDetails(id)).toEqual({ statusCode: 400 });
  expect(await savedSearches.deleteSavedSearch(id)).toEqual({ status: 500, data: [] });
  // Nothing arrived, so the results above come from the app itself and not from a refusal by the
  // service.
  expect(service.requests).toEqual([]);
});

// A 204 lies within 200 to 299, so the client lets it pass. `save` makes it a failure only when it
// is given another status as `onlyStatus`.
test('removing from the watch list takes a 200, adding any success', async () => {
  service.answer = answerText('', 204);
  expect(await watchList.deleteFromWatchList('1')).toEqual({ success: false });
  expect(await watchList.addToWatchList('1')).toEqual({ success: true });
});

test('a refused profile change reaches the caller, other refusals are results', async () => {
  // Only a 401 makes `handleFailure` judge the session. With a 403 it neither repeats the request
  // nor signs out, and throws the error on.
  service.answer = answerJson({}, 403);
  await expect(profile.updateAWSUserAttributesv2({})).rejects.toMatchObject({
    response: { status: 403 },
  });
  await expect(profile.updateAWSUserProfileAttributes({})).rejects.toThrow();
  expect(await profile.updateAWSUserCommPrefs({})).toEqual({ success: false });
});

test('refusals carry what the server says', async () => {
  // One reply serves three calls. The offers pass on its message but give `failure` as the status
  // in place of the service's word, while the withdrawal answers with a text of its own.
  service.answer = answerJson({ message: 'Offer expired', status: 'insufficient_balance' }, 400);
  const failure = { counter_offer_id: undefined, message: 'Offer expired', status: 'failure' };
  expect(await offers.manageSellerLotOffer('a', 'b', 'ACCEPT', 1, 'mine')).toEqual(failure);
  expect(await offers.manageBuyerLotOffer('a', 'b', 'ACCEPT')).toEqual(failure);
  expect(await balance.submitWithdrawalRequest('5')).toEqual({
    statusCode: 400,
    errorMessage: 'Cannot withdraw more than your available balance.',
  });

  // The reason lies one level down, in the reply's `body`, and becomes the `status` of the result.
  service.answer = answerJson({ statusCode: 409, body: { reason: 'SOLD' } }, 409);
  expect(await offers.submitBuyRequestForItemV2('a', 5)).toEqual({
    statusCode: 409,
    status: 'SOLD',
    order: undefined,
  });

  // The caller gets 400 here, not the 402 of the reply.
  service.answer = answerJson({ error: 'payment_declined' }, 402);
  expect(await checkout.submitPaymentForCheckout('credit_card', 'a')).toEqual({
    statusCode: 400,
    errorMessage: expect.stringContaining('was declined'),
  });

  // A refusal may still bring data: the name has to survive next to the error.
  service.answer = answerJson({ error: 'invalid_address', data: { name: 'Dana' } }, 422);
  expect(await checkout.getCheckoutDetails('a')).toMatchObject({
    error: 'invalid_address',
    data: { name: 'Dana' },
    errorMessage: expect.stringContaining('Invalid address.'),
    displayModal: false,
  });
});

test.each([
  ['every part of its total', {}, 200],
  ['no sum', { subtotal: undefined }, 400],
  ['no taxes', { taxes: undefined }, 400],
  ['no fees', { paymentOptionFees: undefined }, 400],
])('a calculation with %s', async (_, change, statusCode) => {
  // `change` comes last to override a part. JSON has no `undefined`, so that part is missing from
  // the reply altogether. Empty fees, as in the first row, still count as present.
  const costs = { subtotal: 100, taxes: { wire: 8 }, paymentOptionFees: {}, ...change };
  service.answer = answerJson(costs);
  expect(await checkout.getCheckoutDetails('a')).toMatchObject({ statusCode });
});

test('documents are handed to the device', async () => {
  service.answer = answerText('JVBERg==');
  expect(await getInvoicePDF('12')).toBe(true);
  expect(service.requests[0]?.headers['content-type']).toBe('application/pdf');
  const bytes = Uint8Array.from([0x25, 0x50, 0x44, 0x46]);
  // The document arrives as text but must reach the device as raw bytes.
  expect(downloadArrayBufferAsFile).toHaveBeenCalledWith(bytes, 'Invoice-12', 'application/pdf');

  service.answer = answerText('Date,Amount\n2024-05-01,"1,200"');
  expect(await getBalanceTransactionsCSV()).toBe(true);
  // The invoice was request 0 and the list isn't emptied within a test, so this is number 1. Here
  // the tenant is named in the query.
  expect(service.requests[1]?.query).toEqual({ company_id: env.header.company_id });
  expect(downloadArrayBufferAsFile).toHaveBeenLastCalledWith(
    'Date,Amount\n2024-05-01,"1,200"',
    expect.stringContaining('Velmor Balance Transactions '),
    'text/csv',
  );
});
