/*
 * Plays whole trades through the HTTP interface: checkout, bank transfer, buying at once, offers,
 * payouts, cards and saved searches. Visitors such as buyer, seller, newcomer and guest each send
 * their own requests, and the tests compare what one action does to orders, balances and documents
 * elsewhere. One house serves them all and is reset before each test, because the tests spend
 * money, sell lots and move the clock.
 */
import assert from 'node:assert/strict';
import { after, before, beforeEach, test } from 'node:test';
import { bankTransfer } from '../../settings/deployment.json';
import { type Fields, fieldsOf } from '../core/fields';
import { inDollars } from './money';
import { openForTests, type Visitor } from './openForTests';

let shop: Awaited<ReturnType<typeof openForTests>>;
before(async () => {
  shop = await openForTests();
});
// The guest may do this, as the control routes need no person. Without it, an order paid in one
// test would be missing in the next.
beforeEach(() => shop.guest.send('POST', '/control/reset', {}));
after(() => shop.house.close());

/**
 * A reply that is no list, such as an error, counts as an empty list, so tests that loop over the
 * result check its length or contents first.
 */
async function list(who: Visitor, path: string): Promise<Fields[]> {
  const { body } = await who.get(path);
  return Array.isArray(body) ? body.map(fieldsOf) : [];
}

/**
 * Gives the body alone; where the HTTP status matters, the tests call send themselves.
 */
async function post(who: Visitor, path: string, values: object): Promise<Fields> {
  return fieldsOf((await who.send('POST', path, values)).body);
}

async function balanceOf(who: Visitor): Promise<number> {
  return Number(fieldsOf((await who.get('/api/cash-account')).body).currentBalance);
}

/**
 * Sold listings are left out, since they can't be bought or get offers.
 */
async function listings(who: Visitor): Promise<Fields[]> {
  const { body } = await who.send('POST', '/api/consigned_lots', { auctionType: 'Fixed_Price' });
  const { lots } = fieldsOf(fieldsOf(body).body);
  return (lots as Fields[]).filter((lot) => lot.status === 'Live');
}

test('an order is calculated, paid once, and reads as paid everywhere', async () => {
  const { buyer } = shop;
  const unpaid = await list(buyer, '/api/checkout/orders?status=unpaid');
  const orderId = unpaid.find(({ status }) => status === 'Awaiting_Payment')?.invoiceNumber;
  // The wishes come last, so they can replace the address type as well as add to it.
  const calculate = (wishes: object) =>
    post(buyer, '/api/checkout/calculate', { orderId, addressType: 'home', ...wishes });
  // A payment names the calculation that it is based on, which ties it to the sum that the buyer
  // was shown.
  const pay = (calculation: Fields, payment_method_id: string) =>
    post(buyer, '/api/pay', {
      payment_method: 'credit_card',
      order_id: orderId,
      calculation_id: calculation.calculationId,
      payment_method_id,
    });

  const address = { line1: '1 Elm St', city: 'Salem', state: 'OR', country: 'US' };
  // Three ways in which an address can fail, each with an error of its own: a postal code that is
  // refused, one for which no shipping cost is found, and a foreign country.
  const faults = [
    [{ ...address, postal_code: '00000' }, 'invalid_address'],
    [{ ...address, postal_code: 'abc' }, 'shipping_cost_error'],
    [{ ...address, country: 'FR', postal_code: '75001' }, 'international_address'],
  ];
  for (const [shipping_address, error] of faults) {
    assert.equal((await calculate({ shipping_address })).error, error);
  }

  const costs = await calculate({ useBalance: true, coupons: ['WELCOME10'] });
  const fees = Object.values(fieldsOf(costs.fees)).map(Number);
  // The subtotal has to be the sum of these parts. Credits are negative in the adjustments, so
  // adding is enough.
  const parts = [costs.priceTotal, costs.bpTotal, costs.adjustmentsTotal, ...fees].map(Number);
  assert.equal(Number(costs.subtotal).toFixed(2), parts.reduce((a, b) => a + b, 0).toFixed(2));
  // The buyer's whole balance of 350 and the coupon's 10.
  assert.equal(costs.adjustmentsTotal, -360);

  // A declined card must leave the balance at 350. The same calculation can then be paid with
  // another card, but not a second time.
  assert.equal((await pay(costs, 'pm_declined')).error, 'payment_declined');
  assert.equal(await balanceOf(buyer), 350);
  assert.equal((await pay(costs, 'pm_visa')).success, true);
  assert.equal((await pay(costs, 'pm_visa')).error, 'invalid_order');
  assert.equal(await balanceOf(buyer), 0);

  const paid = await list(buyer, '/api/checkout/orders?status=paid');
  assert.ok(paid.some(({ invoiceNumber }) => invoiceNumber === orderId));
  // Without a size, the list would stop after 10 purchases and could miss lots of this order.
  const purchases = await list(buyer, '/api/purchased?size=50');
  const { lots } = fieldsOf(costs) as { lots: Fields[] };
  for (const { lotId, price, buyerPremium } of lots) {
    const shown = purchases.find((item) => item.lotId === lotId)?.price;
    // The purchases show one price per lot with the premium included, rounded to cents, while the
    // calculation names the two apart.
    assert.equal(shown, Number((Number(price) + Number(buyerPremium)).toFixed(2)));
  }
  const states = purchases.filter((item) => item.orderNumber === orderId);
  // The length is checked too, because every() is true for an empty list.
  assert.ok(states.length > 0 && states.every(({ invoiceStatus }) => invoiceStatus === 'Paid'));
  assert.equal((await shop.newcomer.get(`/api/checkout/orders/${orderId}`)).status, 404);
});

test('whatever is chosen, what the checkout shows adds up to what is paid', async () => {
  const { buyer } = shop;
  const unpaid = await list(buyer, '/api/checkout/orders?status=unpaid');
  const orderIds = unpaid
    .filter(({ status }) => status === 'Awaiting_Payment' || status === 'Payment_Failed')
    .map(({ invoiceNumber }) => invoiceNumber);
  // The two seeded orders that await payment and the one whose payment failed.
  assert.equal(orderIds.length, 3);
  // Two address types, with or without coupons, with or without the balance: 8 choices for each of
  // the 3 orders. The coupons repeat one code in small and capital letters, so that a code counted
  // twice or a sum below zero would show.
  const choices = ['home', 'vault'].flatMap((addressType) =>
    [[], ['welcome10', 'WELCOME10', 'COLLECT25']].flatMap((coupons) =>
      [true, false].map((useBalance) => ({ addressType, coupons, useBalance })),
    ),
  );
  for (const orderId of orderIds) {
    for (const choice of choices) {
      const costs = await post(buyer, '/api/checkout/calculate', { orderId, ...choice });
      // Some choices may be refused; the sums are compared for those that the checkout accepts.
      if (costs.error) continue;
      const isCovered = costs.balancePurchaseType === 'full_balance';
      const taxes = fieldsOf(costs.taxes);
      // Fee and tax depend on the payment method, so each method has a total of its own.
      for (const [method, fee] of Object.entries(fieldsOf(costs.paymentOptionFees))) {
        // The rows that the checkout shows. Where the balance covers everything, it is a row of
        // its own to subtract and the total left to pay is 0. Otherwise the balance that is used
        // is already among the adjustments.
        const rows = [
          ...[costs.priceTotal, costs.bpTotal, costs.adjustmentsTotal, taxes[method], fee],
          ...Object.values(fieldsOf(costs.fees)),
          isCovered ? -Number(costs.balanceTotal) : 0,
        ];
        const shown = rows.reduce<number>((sum, row) => sum + Number(row), 0);
        const total = isCovered ? 0 : Number(costs.subtotal) + Number(taxes[method]) + Number(fee);
        assert.equal(shown.toFixed(2), total.toFixed(2), JSON.stringify(costs));
        // Neither coupons nor balance may turn the total into money for the buyer.
        assert.ok(total >= 0 && Number(fee) >= 0);
      }
    }
  }
});

test('who has neither card nor address can pay a first order, by bank on the site', async () => {
  const { winner, guest, house } = shop;
  const [order] = await list(winner, '/api/checkout/orders?status=unpaid');
  const orderId = String(order?.invoiceNumber);
  const calculate = (addressType: string) =>
    post(winner, '/api/checkout/calculate', { orderId, addressType });
  // Home delivery fails without an address, but the error comes with the person's name, so that
  // the app can fill in part of the form.
  const { error, data } = await calculate('home');
  assert.deepEqual([error, fieldsOf(data).name], ['invalid_address', 'Faye Nolan']);

  const page = `/outside/checkout/${orderId}`;
  // The page has nothing to show until the app has had the order calculated.
  assert.equal((await guest.get(page)).status, 404);
  // The vault needs no address, so this calculation succeeds and the page then asks for its sum.
  const { subtotal } = await calculate('vault');
  assert.ok(String((await guest.get(page)).body).includes(inDollars(Number(subtotal))));
  // The redirect is not followed: the test wants to see its status and target, and fetch can't
  // open an address of the app.
  const pay = (back: string) =>
    fetch(`${house.origin}${page}?return=${encodeURIComponent(back)}`, {
      method: 'POST',
      redirect: 'manual',
    });
  const back = `velmor-app://confirmation/${orderId}`;
  const paid = await pay(back);
  assert.deepEqual([paid.status, paid.headers.get('location')], [303, back]);
  const { invoiceStatus } = fieldsOf((await winner.get(`/api/checkout/orders/${orderId}`)).body);
  assert.equal(invoiceStatus, 'Payment_Processing');
  // The bill is gone once it has been paid, so sending the form again finds nothing to pay.
  assert.equal((await pay(back)).status, 404);

  // After the reset the order is unpaid again, and it needs a new calculation before its page
  // opens.
  await guest.send('POST', '/control/reset', {});
  await calculate('vault');
  // An address outside the app gets no redirect; the payment ends on the page that says thanks.
  assert.equal((await pay('https://elsewhere.example/')).headers.get('location'), null);
});

test('a listing is sold once, at its own price, and its seller is paid when the buyer pays', async () => {
  const { buyer, seller, newcomer } = shop;
  const [listing] = await listings(seller);
  const { lot_id, current_price: price } = listing ?? {};
  // Fields of the body are laid over the status code, which makes one flat object of the reply's
  // two levels.
  const buy = async (who: Visitor, asked: unknown) => {
    const reply = await post(who, '/api/buy_it_now', { lot_id, price: asked });
    return { statusCode: reply.statusCode, ...fieldsOf(reply.body) } as Fields;
  };
  // The price sent must be the one that the listing has now, so that nobody buys at a price they
  // haven't seen.
  assert.equal((await buy(buyer, 1)).reason, 'PRICE_CHANGED');
  assert.equal((await buy(seller, price)).reason, 'OWN_ITEM');
  const bought = await buy(buyer, price);
  assert.deepEqual([bought.statusCode, bought.reason], [200, 'OK']);
  // The lot went to the buyer a moment ago, so even the right price comes too late.
  assert.equal((await buy(newcomer, price)).reason, 'NOT_AVAILABLE');
  // This listing refuses its correct price as well, which lets the app show a purchase that fails.
  const stubborn = await shop.house.lotBySlug('cannot-be-bought');
  const refused = await post(buyer, '/api/buy_it_now', {
    lot_id: stubborn.lot_id,
    price: stubborn.current_price,
  });
  assert.equal(fieldsOf(refused.body).reason, 'NOT_AVAILABLE');

  // Read after the purchase but before the payment, so the difference is what the payment brings.
  const before = await balanceOf(seller);
  const { calculationId } = await post(buyer, '/api/checkout/calculate', {
    orderId: bought.order,
    addressType: 'vault',
  });
  await post(buyer, '/api/pay', {
    payment_method: 'credit_card',
    order_id: bought.order,
    calculation_id: calculationId,
    payment_method_id: 'pm_visa',
  });
  // The seller gets nine tenths of the price: 90 for a listing of 100.
  assert.equal((await balanceOf(seller)).toFixed(2), (before + Number(price) * 0.9).toFixed(2));
});

test('buyer and seller agree on a price in turns', async () => {
  const { buyer, seller, newcomer } = shop;
  // The listing has no offers yet, so that the ones made here are the first. The minimum price
  // keeps the fractions of it from becoming too small as offers.
  const listing = (await listings(seller)).find(
    (lot) => lot.allow_offers && !lot.number_of_offers && Number(lot.current_price) >= 30,
  );
  const lotId = String(listing?.lot_id);
  const price = Number(listing?.current_price);
  // The card differs from the visa of the seeded payments, so the end of the test can tell that
  // the card of this offer was charged.
  const offer = (offerPrice: number, paymentMethodId = 'pm_mastercard') =>
    post(buyer, '/api/buy/offers', { lotId, paymentMethodId, offerPrice: String(offerPrice) });
  const answer = async (who: Visitor, side: string, id: unknown, values: object) =>
    fieldsOf((await who.send('PUT', `/api/${side}/${lotId}/offers/${id}`, values)).body);

  // The card is checked when the offer is made. After that, a tenth of the price is declined at
  // once, while half of it waits for the seller.
  assert.equal((await offer(price / 2, 'pm_declined')).message, 'payment error');
  assert.equal((await offer(price * 0.1)).status, 'DECLINED');
  const { status, offer_id: opening } = await offer(price / 2);
  assert.equal(status, 'PENDING');

  const counter = { offerAction: 'COUNTER', amount: price * 0.9 };
  // The opening offer is the buyer's own, so the buyer can't answer it, and the newcomer can't
  // answer it as the seller.
  assert.equal((await answer(buyer, 'buy/offers', opening, counter)).status, 'failure');
  assert.ok((await answer(newcomer, 'sell/lots', opening, counter)).message);
  const countered = await answer(seller, 'sell/lots', opening, counter);
  const accept = { offerAction: 'ACCEPT', amount: price * 0.9 };
  // A counter-offer has an id of its own, and that is the one to accept, not the id of the opening
  // offer.
  const accepted = await answer(buyer, 'buy/offers', countered.counter_offer_id, accept);
  assert.equal(accepted.status, 'ACCEPTED');

  const purchases = await list(buyer, '/api/purchased');
  const bought = purchases.find((item) => item.lotId === lotId);
  // No checkout was opened: accepting sells the lot, and the service settles the order with the
  // card of the offer.
  assert.deepEqual([bought?.price, bought?.invoiceStatus], [price * 0.9, 'Paid']);
  const order = fieldsOf((await buyer.get(`/api/checkout/orders/${bought?.orderNumber}`)).body);
  assert.equal(order.last4, 'mastercard 4444');
});

test('sellers whom nobody plays answer after a while, unless others are off', async () => {
  const { buyer, guest, house } = shop;
  const offer = async (slug: string, share: number) => {
    const { lot_id: lotId, current_price } = await house.lotBySlug(slug);
    const offerPrice = String(current_price * share);
    await post(buyer, '/api/buy/offers', { lotId, paymentMethodId: 'pm_visa', offerPrice });
    // Returns a function, not a status, so that the same offer can be looked up again after the
    // clock has moved.
    return async () => {
      const [latest] = await list(buyer, `/api/buy/offers/${lotId}`);
      return [latest?.status, latest?.type, latest?.offer_price];
    };
  };
  const offers = [
    await offer('make-an-offer', 0.95),
    await offer('make-a-high-offer', 0.7),
    await offer('listed-by-the-seller', 0.95),
  ];
  const heard = () => Promise.all(offers.map((latest) => latest()));
  // Shares of the listing prices: 0.95 of 400, 0.7 of 24,000 and 0.95 of 60.
  const silence = [
    ['PENDING', 'OPENING_OFFER', 380],
    ['PENDING', 'OPENING_OFFER', 16_800],
    ['PENDING', 'OPENING_OFFER', 57],
  ];
  await guest.send('POST', '/control/clock', { seconds: 10 });
  // While rivals are off, ten seconds pass without any answer.
  assert.deepEqual(await heard(), silence);

  await guest.send('POST', '/control/rivals', { active: true });
  await guest.send('POST', '/control/clock', { seconds: 1 });
  // The first offer is near enough to the price to be accepted. The second is met halfway, as
  // 20,400 lies in the middle between 16,800 and 24,000. The third listing belongs to the seller
  // whom a visitor plays, so it stays unanswered.
  assert.deepEqual(await heard(), [
    ['ACCEPTED', 'OPENING_OFFER', 380],
    ['PENDING', 'COUNTER_BY_SELLER', 20_400],
    silence[2],
  ]);

  // Who negotiates comes closer: the seller never asks for more than before.
  const { lot_id: lotId } = await house.lotBySlug('make-a-high-offer');
  const [latest] = await list(buyer, `/api/buy/offers/${lotId}`);
  const counter = { offerAction: 'COUNTER', amount: 18_000 };
  await buyer.send('PUT', `/api/buy/offers/${lotId}/offers/${latest?.offer_id}`, counter);
  await guest.send('POST', '/control/clock', { seconds: 11 });
  // Halfway again, now between the buyer's 18,000 and the seller's last 20,400.
  assert.deepEqual((await heard())[1], ['PENDING', 'COUNTER_BY_SELLER', 19_200]);
  // The highest offer is the buyer's; what the seller asks for isn't counted.
  assert.equal((await house.lotBySlug('make-a-high-offer')).highest_offer_price, 18_000);
});

test('offers run out after a day', async () => {
  const { buyer, guest } = shop;
  const total = async (status: string) =>
    Number(fieldsOf((await buyer.get(`/api/buy/offers?status=${status}`)).body).total);
  const [active, closed] = [await total('active'), await total('closed')];
  await guest.send('POST', '/control/clock', { seconds: 24 * 3600 });
  // Offers that run out are not lost: those that were active are added to the closed ones.
  assert.deepEqual([await total('active'), await total('closed')], [0, active + closed]);
});

test('an invoice names everything that was paid, on lines that fit the page', async () => {
  const { buyer } = shop;
  // Balance, coupon and card together put as many kinds of rows as possible on one invoice.
  const pay = async (orderId: unknown) => {
    const wishes = { orderId, addressType: 'home', useBalance: true, coupons: ['WELCOME10'] };
    const { calculationId } = await post(buyer, '/api/checkout/calculate', wishes);
    await post(buyer, '/api/pay', {
      payment_method: 'credit_card',
      order_id: orderId,
      calculation_id: calculationId,
      payment_method_id: 'pm_visa',
    });
  };
  const unpaid = await list(buyer, '/api/checkout/orders?status=unpaid');
  await pay(unpaid.find(({ status }) => status === 'Awaiting_Payment')?.invoiceNumber);

  const orders = await list(buyer, '/api/checkout/orders?status=paid');
  assert.ok(orders.length > 5);
  for (const { invoiceNumber, totalAmount } of orders) {
    const { body } = await buyer.get(`/api/checkout/orders/${invoiceNumber}/pdf`);
    const file = Buffer.from(String(body), 'base64').toString('latin1');
    // The PDF's content isn't compressed, so its lines can be read from the file: each stands in
    // brackets before the operator Tj.
    const lines = [...file.matchAll(/^\((.*)\) Tj/gm)].map(([, line = '']) => line);
    // Backslashes only escape characters in the file and take no room on the page, which is 80
    // characters wide.
    assert.ok(lines.every((line) => line.replaceAll('\\', '').length <= 80));
    const amounts = lines.flatMap((line) => {
      // Takes an amount from the end of a line, after removing the commas between thousands:
      // '-$1,234.50' becomes -1234.5. Lines without one add nothing.
      const [, sign, amount] = /(-?)\$([\d.]+)$/.exec(line.replaceAll(',', '')) ?? [];
      return amount ? [Number(sign + amount)] : [];
    });
    // The last amount is the total. Taking it off the list leaves the rows that must add up to it.
    const total = amounts.pop();
    assert.equal(total, totalAmount);
    assert.equal(amounts.reduce((sum, amount) => sum + amount, 0).toFixed(2), total?.toFixed(2));
  }
});

test('an order whose invoice is not final yet is sent to the vault and paid by transfer', async () => {
  const { buyer } = shop;
  const unpaid = await list(buyer, '/api/checkout/orders?status=unpaid');
  const order_id = unpaid.find(({ status }) => status === 'Draft')?.invoiceNumber;
  const wishes = { orderId: order_id, addressType: 'vault' };
  const { calculationId: calculation_id } = await post(buyer, '/api/checkout/calculate', wishes);
  // A transfer needs no card, and the order isn't paid at once: it stays at User_Submitted.
  const paid = await post(buyer, '/api/pay', { payment_method: 'wire', order_id, calculation_id });
  assert.equal(paid.success, true);

  const order = fieldsOf((await buyer.get(`/api/checkout/orders/${order_id}`)).body);
  assert.equal(order.invoiceStatus, 'User_Submitted');
  const { addressType, address } = fieldsOf(order.costMetadata);
  // An order for the vault must not show a home address.
  assert.deepEqual([addressType, address], ['vault', undefined]);
  const { body } = await buyer.get(`/api/checkout/orders/${order_id}/pdf`);
  const invoice = Buffer.from(String(body), 'base64').toString('latin1');
  // The buyer needs both the account and the order's number for the transfer. The search is in the
  // raw file, so neither may be broken over two lines.
  assert.ok(invoice.includes(bankTransfer.accountIBAN) && invoice.includes(`order ${order_id}`));
});

test('a payout account is set up on a page of its own, which needs no token', async () => {
  const { newcomer, guest, house } = shop;
  const account = async () => fieldsOf((await newcomer.get('/api/login_link')).body);
  const { status, url } = await account();
  assert.equal(status, 'incomplete');
  const { pathname, search, searchParams } = new URL(String(url));
  // The guest opens the page with nothing but its address, as a browser outside the app would.
  assert.match(String((await guest.get(pathname + search)).body), /Set up the account/);
  // The key goes into the form's body, and the address is sent without its query, so the key in
  // the body has to be what counts.
  const setUp = (key: string) =>
    fetch(house.origin + pathname, { method: 'POST', body: new URLSearchParams({ key }) });
  assert.equal((await setUp('guessed')).status, 404);
  // A wrong key is refused and must also leave the account as it was.
  assert.equal((await account()).status, 'incomplete');
  assert.equal((await setUp(searchParams.get('key') ?? '')).status, 200);
  assert.equal((await account()).status, 'complete');
});

test('a payout needs an account, settled orders and enough money', async () => {
  const { buyer, seller, newcomer } = shop;
  const withdraw = async (who: Visitor, amount: string) =>
    (await post(who, '/api/withdraw', { amount })).status;
  const before = await balanceOf(seller);
  // The account is checked for both, whatever they have: the buyer holds money but can't withdraw
  // it either.
  assert.equal(await withdraw(newcomer, '5'), 'account_incomplete');
  assert.equal(await withdraw(buyer, '5'), 'account_incomplete');
  // Amounts are sent as text. Zero, negative ones, words, nothing and fractions of a cent are all
  // refused.
  for (const amount of ['0', '-5', 'all', '', '1.234']) {
    assert.equal(await withdraw(seller, amount), 'invalid_input', amount);
  }
  // Rounding up and adding 1 gives a whole amount above the balance, so the refusal can't come
  // from its form.
  assert.equal(await withdraw(seller, String(Math.ceil(before) + 1)), 'insufficient_balance');
  assert.equal(await withdraw(seller, '100.50'), 'success');
  assert.equal((await balanceOf(seller)).toFixed(2), (before - 100.5).toFixed(2));
});

test('a newcomer adds a card once for each permission', async () => {
  const { newcomer, guest } = shop;
  const intent = fieldsOf((await newcomer.get('/api/get_setup_intent')).body);
  const { client_secret } = fieldsOf(intent.body);
  const address = { line1: '1 Elm St', city: 'Salem', country: 'NZ' };
  const card = {
    client_secret,
    number: '4242 4242 4242 4242',
    exp_month: 4,
    exp_year: 2040,
    name: 'Noa Winter',
    address: { ...address, postal_code: '97301' },
  };
  const add = async () => (await guest.send('POST', '/payment-partner/cards', card)).status;
  // The second attempt uses the same client_secret, which is good for one card. The array runs
  // them in this order.
  assert.deepEqual([await add(), await add()], [200, 400]);
  const kept = JSON.stringify((await newcomer.get('/api/get_all_cards')).body);
  assert.match(kept, /"last4":"4242"/);
  // The last four digits may be kept, but no longer run of the number.
  assert.doesNotMatch(kept, /42424242/);

  const ids = [];
  for (const number of ['4000 0000 0000 0002', '5200 0000 0000 0002']) {
    const next = fieldsOf((await newcomer.get('/api/get_setup_intent')).body);
    // The fields of the new permission replace the client_secret of the card above.
    const declined = { ...card, ...fieldsOf(next.body), number };
    ids.push((await post(guest, '/payment-partner/cards', declined)).id);
  }
  // Both numbers end in the same four digits, so ids made from those alone would be equal.
  assert.equal(new Set(ids).size, 2);
});

test('saved searches and devices are their owner’s alone', async () => {
  const { buyer, seller } = shop;
  const user_id = fieldsOf((await buyer.get('/api/attributes')).body).sub;
  const search = { name: 'Foxes', user_id, url: '/buy?q=fox', email_enabled: true };
  const saved = await post(buyer, '/prod/saved_search', search);
  // Text messages weren't mentioned in the request, and they are off unless asked for.
  assert.deepEqual([saved.emailEnabled, saved.smsEnabled], [true, false]);
  // The search names the buyer as its owner, so the seller may not save it.
  assert.equal((await seller.send('POST', '/prod/saved_search', search)).status, 403);

  const path = `/prod/saved_search/${saved.savedSearchId}`;
  // Someone else's search looks as if it didn't exist, while another person's list is openly
  // refused.
  assert.equal((await seller.get(path)).status, 404);
  assert.equal((await seller.get(`/prod/saved_search/user/${user_id}`)).status, 403);
  assert.equal((await list(buyer, `/prod/saved_search/user/${user_id}`)).length, 1);
  // This status stands in the reply's body, beside the one of HTTP.
  assert.equal(fieldsOf((await buyer.send('DELETE', path)).body).status, 200);
  assert.equal((await list(buyer, `/prod/saved_search/user/${user_id}`)).length, 0);

  const device = { userId: user_id, deviceToken: 'token' };
  assert.equal((await buyer.send('POST', `/prod/userdevices/${user_id}`, device)).status, 200);
  assert.equal((await seller.send('POST', `/prod/userdevices/${user_id}`, device)).status, 403);
});
