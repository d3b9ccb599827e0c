/*
 * Checks how raw answers about money become what the app shows, from checkout failures,
 * withdrawals and offers to orders and transactions. Most tests are tables: a row holds an input
 * and the result it must give, so a new case is a new row. The normalizers are called directly
 * with plain objects, and with headers as a second argument where paging matters. Texts are
 * written out in full, so a changed wording fails here.
 */
import {
  NormalizeAccountTransactionsResponse,
  NormalizeStripePayoutResponse,
  NormalizeUserBalanceSummary,
  NormalizeWithdrawalRequestErrorResponse,
  NormalizeWithdrawalRequestResponse,
} from './balance';
import {
  NormalizeCheckoutDetailsErrorResponse,
  NormalizeCheckoutPaymentResponse,
} from './checkout';
import { NormalizeMakeOfferForUser } from './offers';
import { NormalizeAccountOrdersResponse, NormalizeAccountPurchasesResponse } from './orders';

/**
 * A link and its title, in the order in which the checkout test takes its third argument apart.
 */
const contactUs = ['/company/contact', 'Contact Us'];
const badRequest = 'There was a problem with checkout. Please try again later or contact us.';
const invalidAddress =
  'Invalid address. Please edit your entry or contact us for further assistance.';

// A row is an error code, its text and its button. An empty button leaves `link` undefined, and
// then no modal is expected. 'constructor' is a name that plain objects inherit: a lookup that
// doesn't tell own keys from inherited ones would find a function there instead of the fallback.
test.each([
  ['bad_request', badRequest, contactUs],
  ['invalid_address', invalidAddress, []],
  [
    'invalid_order',
    'This order is no longer available for payment or assigned to a different account. You can track the status of your orders on the Orders page in your account.',
    ['/account/purchases', 'View Orders'],
  ],
  ['payment_error', 'Payment failed. Please check your payment details or try another method.', []],
  ['shipping_cost_error', 'Invalid zip code. Please enter your 5 or 9 digit zip code', []],
  ['tax_error', invalidAddress, []],
  [
    'international_address',
    'Invalid address. Please contact us for help with international shipping.',
    contactUs,
  ],
  ['unknown_error', badRequest, contactUs],
  [
    'missing_verified_tin',
    'Please fill out the 1099K form to use your balance towards a purchase.',
    ['/1099k', 'Complete Form'],
  ],
  ['constructor', badRequest, contactUs],
  [undefined, badRequest, contactUs],
])('a checkout that fails with %p says "%s"', (error, errorMessage, [link, title]: string[]) => {
  // `toEqual` takes an undefined property as a missing one, so rows without a button pass either
  // way. The form data must come back under `data` so that it isn't lost with the failure.
  expect(NormalizeCheckoutDetailsErrorResponse(error, { name: 'Dana' })).toEqual({
    statusCode: 400,
    error,
    data: { name: 'Dana' },
    errorMessage,
    displayModal: link !== undefined,
    modalButtonLink: link,
    modalButtonTitle: title,
  });
});

/**
 * Differs from the text for a missing status only in its punctuation, so the two can't be merged.
 */
const generic = 'Something went wrong. Please refresh and try again.';

test.each([
  [undefined, 'Something went wrong, please refresh and try again.'],
  ['insufficient_balance', 'Cannot withdraw more than your available balance.'],
  [
    'unpaid_orders',
    'Unpaid orders must be settled prior to requesting a withdrawal. Please visit the Orders page.',
  ],
  ['payout_failed', generic],
  ['a_new_reason', generic],
])('a withdrawal refused with %p says "%s"', (status, errorMessage) => {
  // The same refusal arrives in two ways, as a bare status and inside a reply with `success:
  // false`. Both must end in the same text.
  expect(NormalizeWithdrawalRequestErrorResponse(status)).toEqual({
    statusCode: 400,
    errorMessage,
  });
  expect(NormalizeWithdrawalRequestResponse({ success: false, status })).toEqual({
    statusCode: 400,
    errorMessage,
  });
});

// Only the boolean true is a success: the text 'true' gives 400. The answer itself is passed on in
// either case.
test.each([
  [{ success: true, id: 1 }, 200],
  [{ success: false, id: 1 }, 400],
  [{ success: 'true' }, 400],
])('a payment answered with %j has the status %p', (data, statusCode) => {
  expect(NormalizeCheckoutPaymentResponse(data)).toEqual({ statusCode, data });
});

const taxForm = 'Please fill out the 1099K form to use your balance towards a purchase.';

// The order of the checks in getOfferStatus matters: both DECLINED rows have the same status, and
// 'payment error' must be tested first to tell them apart. 'listing' contains the letters "tin",
// but between other letters, so it must not count as the tax number, while the underscore in
// 'missing_verified_tin' does end a word.
test.each([
  [{ status: 'PENDING', offer_id: 'o1' }, 'offer_created', ''],
  [{ status: 'DECLINED', message: 'payment error' }, 'payment_declined', 'payment error'],
  [{ status: 'DECLINED', message: 'Too low' }, 'offer_declined', 'Too low'],
  [{ message: 'missing_verified_tin' }, 'unverified_tin', taxForm],
  [{ message: 'Your tin is missing' }, 'unverified_tin', taxForm],
  [{ message: 'This listing is closed' }, 'unknown_error', 'This listing is closed'],
  [{ status: 'NEW' }, 'unknown_error', ''],
])('the answer %j to an offer means %p', (data, status, message) => {
  const offer_id = 'offer_id' in data ? data.offer_id : '';
  expect(NormalizeMakeOfferForUser(data)).toEqual({ status, offer_id, message });
});

test('only a status tells whether the payout account is set up', () => {
  const url = 'https://payouts.example/account';
  expect(NormalizeStripePayoutResponse({ url })).toEqual({ statusCode: 400 });
  const data = { status: 'incomplete', url };
  expect(NormalizeStripePayoutResponse(data)).toEqual({ statusCode: 200, data });
});

// `toStrictEqual` also fails on keys that are present but undefined, so this proves that unlisted
// fields such as `secret` are dropped and lacking ones aren't added.
test('orders and purchases keep their known fields', () => {
  expect(NormalizeAccountOrdersResponse([{ invoiceNumber: 7, secret: 1 }])).toStrictEqual([
    { invoiceNumber: 7, usesCheckout: false },
  ]);
  const soldAt = '2024-05-01T00:00:00Z';
  const paid = { lotId: 'a', invoiceStatus: 'Paid', soldAt };
  const unpaid = { lotId: 'b', invoiceStatus: 'Awaiting_Payment', soldAt };
  // Header values are texts; the count must come out as the number 23.
  const headers = { 'x-pager-total-items': '23' };
  expect(NormalizeAccountPurchasesResponse([paid, unpaid], headers)).toStrictEqual({
    purchases: [
      { lotId: 'a', invoiceStatus: 'Paid', purchaseDate: soldAt },
      { lotId: 'b', invoiceStatus: 'Awaiting_Payment' },
    ],
    pageData: { totalCount: 23 },
  });
});

test('transactions have all texts, but only the amounts that are known; their paging comes from the headers', () => {
  // Page '0' falls back to 1, '7 of 9' is read up to its first non-digit as 7, and 'all' has no
  // number and gives 0, as does the total count, whose header is absent.
  const headers = { 'x-pager-page': '0', 'x-pager-total-pages': '7 of 9', 'x-pager-size': 'all' };
  const { transactions, pageData } = NormalizeAccountTransactionsResponse(
    [
      { amountChanged: -5, lot: { id: 'a' } },
      { auctionName: 'Weekly', currentBalance: 0 },
    ],
    headers,
  );
  expect(pageData).toEqual({
    orderedBy: '',
    pageNumber: 1,
    pageSize: 0,
    totalCount: 0,
    totalPages: 7,
  });
  // A balance of 0 is a known amount and stays 0, whereas the change that the second transaction
  // lacks stays undefined.
  expect(transactions).toMatchObject([
    { amountChanged: -5, auctionName: 'No Auction Data', description: '', lotData: { id: 'a' } },
    { amountChanged: undefined, currentBalance: 0, auctionName: 'Weekly', lotData: {} },
  ]);
  const summary = { currentBalance: '5.50', available: 0, pendingTotal: null };
  expect(NormalizeUserBalanceSummary(summary)).toEqual({ currentBalance: 5.5, available: 0 });
});
