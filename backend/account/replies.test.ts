/*
 * Asks a running house for what the account screens load and passes the replies through the app's
 * own normalizers. The tests share one house and its seeded data without a reset, so the counts in
 * them hold as long as no test here buys, pays or moves the clock. Beyond being readable, the
 * replies must agree with one another: balances with transactions, totals with lists, and
 * documents with their owners.
 */
import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import {
  NormalizeAccountTransactionsResponse,
  NormalizeBalanceWithdrawalStatusResponse,
  NormalizeStripePayoutResponse,
  NormalizeUserBalanceSummary,
} from '../../src/api/normalizers/balance';
import {
  NormalizeGetStripeUserCards,
  NormalizeGetUserShippingAddress,
  NormalizeSetupIntent,
} from '../../src/api/normalizers/cards';
import {
  NormalizeAccountOffersResponse,
  NormalizeGetAllOffersForItemByUser,
  NormalizeLotOffersResponse,
} from '../../src/api/normalizers/offers';
import {
  NormalizeAccountOrdersResponse,
  NormalizeAccountPurchasesResponse,
  NormalizeOrderDetailsResponse,
  NormalizePurchasesSummaryResponse,
} from '../../src/api/normalizers/orders';
import {
  NormalizeUserBuyingTotalResponse,
  NormalizeUserSellingTotalResponse,
} from '../../src/api/normalizers/totals';
import { NormalizeUserBiddingPowerAPIResponse } from '../../src/api/normalizers/userLots';
import { openForTests, type Visitor } from './openForTests';

// The app's own readers of the replies: what they refuse, no screen can show.
let shop: Awaited<ReturnType<typeof openForTests>>;
before(async () => {
  shop = await openForTests();
});
// An open server would keep the test process from ending.
after(() => shop.house.close());

/**
 * The status is checked before the reader runs, with the path as the message, so a refused request
 * is reported as such and not as a reply that can't be read.
 */
async function read<T>(who: Visitor, path: string, reader: (body?: unknown) => T): Promise<T> {
  const { status, body } = await who.get(path);
  assert.equal(status, 200, path);
  return reader(body);
}

test('the app can read what a buyer has', async () => {
  const { buyer } = shop;
  assert.equal(
    (await read(buyer, '/api/get_all_cards', NormalizeGetStripeUserCards)).statusCode,
    200,
  );
  const address = await read(buyer, '/api/shipping_address', NormalizeGetUserShippingAddress);
  assert.equal(address.statusCode, 200);
  assert.match(
    (await read(buyer, '/api/get_setup_intent', NormalizeSetupIntent)).client_secret,
    /_secret_/,
  );
  const power = await read(buyer, '/api/credit_limit', NormalizeUserBiddingPowerAPIResponse);
  // The limit is looked for anywhere in the result, whichever field the reader puts it in.
  assert.ok(JSON.stringify(power).includes('50000'));
  const buying = await read(buyer, '/api/user_buying_totals', NormalizeUserBuyingTotalResponse);
  // An empty group would add up to 0, so the buyer must have winning bids, losing bids and unpaid
  // lots in the seeded data.
  for (const { total, total_with_premium } of Object.values(buying.buying_totals)) {
    assert.ok(total > 0 && total_with_premium > total);
  }

  const open = await read(
    buyer,
    '/api/checkout/orders?status=unpaid',
    NormalizeAccountOrdersResponse,
  );
  const paid = await read(
    buyer,
    '/api/checkout/orders?status=paid',
    NormalizeAccountOrdersResponse,
  );
  // Sets ignore how often a status occurs. A status added to the plans in seedOrders.ts has to be
  // added here as well.
  assert.deepEqual(
    new Set(open.map(({ status }) => status)),
    new Set([
      'Draft',
      'Awaiting_Payment',
      'Payment_Failed',
      'Payment_Processing',
      'User_Submitted',
      'On_Hold',
    ]),
  );
  // The undefined one comes from paid orders whose shipping status isn't set.
  assert.deepEqual(
    new Set(paid.map(({ shippingStatus }) => shippingStatus)),
    new Set(['shipped', 'unshipped', 'vault', undefined]),
  );
  const number = paid[0]?.invoiceNumber;
  const details = await read(
    buyer,
    `/api/checkout/orders/${number}`,
    NormalizeOrderDetailsResponse,
  );
  assert.equal(details.statusCode, 200);

  // The reader needs the headers too, which read() doesn't pass on.
  const reply = await buyer.get('/api/purchased?from=20&size=10');
  const { purchases, pageData } = NormalizeAccountPurchasesResponse(reply.body, reply.headers);
  // Of 23 purchases, those from index 20 on are 3, although 10 were asked for.
  assert.deepEqual([purchases.length, pageData.totalCount], [3, 23]);
  const due = await read(buyer, '/api/purchasedSummary', NormalizePurchasesSummaryResponse);
  // Two orders await payment and one has failed. Drafts, orders on hold and payments under way are
  // unpaid as well, but not counted as due.
  assert.equal(due.numberUnpaidOrders, 3);

  const { offers, total } = await read(
    buyer,
    '/api/buy/offers?status=active&limit=12',
    NormalizeAccountOffersResponse,
  );
  // The limit cuts the list to 12, while the total still counts the thirteenth offer.
  assert.deepEqual([offers.length, total], [12, 13]);
  const lotId = offers[0]?.lotId;
  const ofItem = await read(buyer, `/api/buy/offers/${lotId}`, NormalizeGetAllOffersForItemByUser);
  assert.ok(ofItem.offers?.length);
});

test('the app can read what a seller has', async () => {
  const { seller } = shop;
  const selling = await read(seller, '/api/user_selling_totals', NormalizeUserSellingTotalResponse);
  // Needs a running listing, a running auction lot and a sold lot that is unpaid, all of this
  // seller.
  for (const total of Object.values(selling.user_lot_activity)) assert.ok(total > 0);

  const reply = await seller.get('/api/cash-account/all?page=3&pageSize=20');
  const { transactions, pageData } = NormalizeAccountTransactionsResponse(
    reply.body,
    reply.headers,
  );
  // Two full pages of 20 and a third of 5 make 45 transactions.
  assert.equal(transactions.length, 5);
  assert.deepEqual([pageData.pageNumber, pageData.totalPages], [3, 3]);

  const summary = await read(seller, '/api/cash-account/summary', NormalizeUserBalanceSummary);
  // One page of 50 holds all 45, so the balances can be followed back to the first.
  const all = await seller.get('/api/cash-account/all?page=1&pageSize=50');
  const newest = NormalizeAccountTransactionsResponse(all.body, all.headers).transactions;
  assert.equal(summary.currentBalance, newest[0]?.currentBalance);
  for (const [index, { currentBalance = 0, amountChanged = 0 }] of newest.entries()) {
    // The list runs from new to old, so the balance before a transaction stands in the next entry.
    // The oldest has none after it and starts from 0.
    const before = newest[index + 1]?.currentBalance ?? 0;
    // Comparing two decimals as text hides the tiny remainders of adding fractions, such as 0.1 +
    // 0.2.
    assert.equal(currentBalance.toFixed(2), (before + amountChanged).toFixed(2));
  }
  const pending = await seller.get('/api/cash-account/pending_proceeds');
  const waiting = NormalizeAccountTransactionsResponse(pending.body, pending.headers).transactions;
  // The proceeds that are still to come are summed here and must match the total that the summary
  // gives.
  const sum = waiting.reduce((amount, { amountChanged = 0 }) => amount + amountChanged, 0);
  assert.equal(sum.toFixed(2), summary.pendingTotal?.toFixed(2));

  const standing = await read(
    seller,
    '/api/cash-account/withdrawal_status',
    NormalizeBalanceWithdrawalStatusResponse,
  );
  assert.equal(standing.hasUnpaidInvoices, false);
  const payout = await read(seller, '/api/login_link', NormalizeStripePayoutResponse);
  assert.equal(payout.data?.status, 'complete');

  const own = await seller.send('POST', '/api/consigned_lots', { auctionType: 'Fixed_Price' });
  // The lots lie in a body within the reply's body.
  const { lots } = (own.body as { body: { lots: Record<string, unknown>[] } }).body;
  const popular = lots.find((lot) => lot.number_of_pending_offers === 13);
  const { offers, total } = await read(
    seller,
    `/api/sell/lots/${popular?.lot_id}/offers?status=pending`,
    NormalizeLotOffersResponse,
  );
  // Without a limit in the request, all 13 pending offers come at once.
  assert.deepEqual([offers.length, total], [13, 13]);
});

test('documents are real and belong to one person', async () => {
  const { buyer, seller, newcomer } = shop;
  const isPdf = (body: unknown) =>
    Buffer.from(String(body), 'base64').toString('latin1').startsWith('%PDF-');
  // The first paid order is the one that the seeding gives an address for its PDF.
  const [order] = (await buyer.get('/api/checkout/orders?status=paid')).body as {
    invoiceNumber: string;
    pdfUrl: string;
  }[];
  const path = `/api/checkout/orders/${order?.invoiceNumber}/pdf`;
  assert.ok(isPdf((await buyer.get(path)).body));
  assert.equal((await newcomer.get(path)).status, 404);
  // A plain fetch, without any visitor's sign-in, has to get the bytes of the PDF and not Base64.
  assert.match(await (await fetch(order?.pdfUrl ?? '')).text(), /^%PDF-/);

  const statement = '/api/seller/pdf?seller_statement_id=S-weekly-before&auction_id=weekly-before';
  assert.ok(isPdf((await seller.get(statement)).body));
  assert.equal((await buyer.get(statement)).status, 404);
  // The quotation mark is optional because a CSV may quote its headings or not.
  assert.match(String((await seller.get('/api/cash-account/export')).body), /^"?Date/);
});
