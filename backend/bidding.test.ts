/*
 * Plays through bidding against one auction house that is opened once and shared by all tests
 * here. Tests act over HTTP, as a person does, and use the `/control/` paths to bring in rivals,
 * end lots or move the clock. What the broker sends meanwhile is gathered by one MQTT listener in
 * `heard`, in order of arrival. Before each test the house is reset and `heard` emptied, but the
 * listener's subscriptions stay. A test that checks messages has to subscribe first, act, and then
 * call `settle` before it compares.
 */
import assert from 'node:assert/strict';
import { after, before, beforeEach, test } from 'node:test';
import { connectAsync, type MqttClient } from 'mqtt';
import { WebSocket } from 'ws';
import { lotsToTry } from './auctions/catalogue/lotsToTry';
import { people } from './core/people';
import { openForTests } from './openForTests';

type TestHouse = Awaited<ReturnType<typeof openForTests>>;

let house: TestHouse;
let listener: MqttClient;
/**
 * Each message is flattened together with its topic, so that a test can compare whole records,
 * their order included.
 */
const heard: Record<string, unknown>[] = [];

before(async () => {
  house = await openForTests();
  // The address carries no `X-Amz-Credential`, and the broker checks a signature only where one is
  // given, so this connection is let in unsigned.
  listener = await connectAsync(`${house.origin.replace('http', 'ws')}/mqtt`, {
    clientId: crypto.randomUUID(),
  });
  listener.on('message', (topic, payload) => {
    heard.push({ topic, ...JSON.parse(payload.toString()) });
  });
});
beforeEach(async () => {
  await house.call('POST', '/control/reset');
  // Emptied after the reset, so that messages the reset sets off, and that arrive by then, don't
  // count for the test.
  heard.length = 0;
});
after(async () => {
  // The listener goes first: if the house closed before it, the client would take that for a lost
  // connection and try to come back.
  await listener.endAsync(true);
  await house.close();
});

/** Messages on one connection arrive in order, so everything sent before is heard by then. */
async function settle(): Promise<void> {
  const { buyer } = people;
  const mark = await house.lotBySlug('nobody-has-bid');
  const topic = `Users/${buyer.id}/${mark.lot_id}`;
  // Which topic is asked for doesn't matter. What counts is the broker's acknowledgement, which is
  // awaited here and comes after the earlier messages.
  await listener.subscribeAsync(topic);
}

/**
 * On `a-rival-goes-to-500` the maximum alone decides: 600 leads, 500 ties, 200 is outbid, 101 is
 * invalid and 9,000,000 is beyond the credit limit. The other rows depend on who bids or on the
 * state of the lot.
 */
const answers: [answer: string, who: keyof typeof people, slug: string, maximum: number][] = [
  ['HIGHEST_BIDDER', 'buyer', 'nobody-has-bid', 20],
  ['HIGHEST_BIDDER', 'buyer', 'a-rival-goes-to-500', 600],
  ['OUTBID', 'buyer', 'a-rival-goes-to-500', 200],
  ['SAME_MAX_BID', 'buyer', 'a-rival-goes-to-500', 500],
  ['INVALID', 'buyer', 'a-rival-goes-to-500', 101],
  ['CREDIT_LIMIT', 'buyer', 'a-rival-goes-to-500', 9_000_000],
  ['CONSIGNER_CANNOT_BID', 'seller', 'of-the-seller', 500],
  ['AUCTION_ENDED', 'buyer', 'won-by-the-buyer', 5000],
  ['EXTENDED_BIDDING', 'buyer', 'extended-for-earlier-bidders', 3000],
  ['HIGHEST_BIDDER', 'buyer', 'extended-for-everybody', 400],
  ['USER_DISABLED', 'disabled', 'nobody-has-bid', 20],
];

test('every answer to a bid can be provoked', async () => {
  for (const [answer, who, slug, maximum] of answers) {
    // Signs in anew for each row, because the reset at the end of the row before also resets the
    // keys of the house.
    const token = await house.signIn(people[who].email);
    assert.equal(await house.bid(token, slug, maximum), answer, `${slug} ${maximum}`);
    // Without this, rows would change each other's outcome: after the 600 of the second row the
    // buyer would already lead the lot on which 200 has to be outbid.
    await house.call('POST', '/control/reset');
  }
});

test('a bid and being outbid are heard at once', async () => {
  const token = await house.signIn(people.buyer.email);
  const { lot_id } = await house.lotBySlug('nobody-has-bid');
  const own = `Users/${people.buyer.id}/${lot_id}`;
  // Has to come before the bids: messages are published without being retained, so a late
  // subscriber would never get them.
  await listener.subscribeAsync([own, `Lots/${lot_id}`]);

  await house.bid(token, 'nobody-has-bid', 50);
  // No maximum is given, so the rival goes as high as it takes to lead.
  await house.call('POST', '/control/bid', { lotId: lot_id });
  await settle();
  // A maximum of 50 on a lot without bids shows as a price of 20. The rival has to pass the hidden
  // 50 and lands on 55. Everybody hears of the new price before the buyer is told of being outbid.
  assert.deepEqual(heard, [
    { topic: `Lots/${lot_id}`, type: 'BID_UPDATE', lot_id, bid: 20 },
    { topic: `Lots/${lot_id}`, type: 'BID_UPDATE', lot_id, bid: 55 },
    { topic: own, type: 'OUTBID', lot_id, bid: 55 },
  ]);
  const [record] = (
    await house.call('GET', '/api/bidding/lots?slug=nobody-has-bid', undefined, token)
  ).body;
  // The buyer's record keeps the own maximum of 50 beside the rival's price of 55.
  assert.deepEqual(
    [record.max_bid, record.bidding_status, record.current_price],
    [50, 'outbid', 55],
  );
});

test('rivals outbid anybody, on lots of every price, which go by their names', async () => {
  const token = await house.signIn(people.buyer.email);
  // Puts the buyer in the lead on the first lot, so that the first rival there has a maximum of
  // 2,000 to beat.
  await house.bid(token, 'a-rival-goes-to-500', 2_000);
  for (const lotId of [
    'a-rival-goes-to-500',
    'extended-for-earlier-bidders',
    'long-title-and-high-price',
  ]) {
    // From the second round on a rival leads already, and the next one still has to come out on
    // top.
    for (let bids = 0; bids < 5; bids += 1) {
      const { body } = await house.call('POST', '/control/bid', { lotId });
      assert.equal(body.answer, 'HIGHEST_BIDDER', lotId);
    }
  }
});

test('the history of a lot runs forwards, whatever state it is in', async () => {
  for (const { slug } of lotsToTry) {
    const { lot_id } = await house.lotBySlug(slug);
    const { body } = await house.call('POST', '/api/bid_history', { lot_id });
    // The answer lists the latest bid first; reversed, the list runs from the oldest to the
    // newest.
    const history: { timestamp: string; current_bid: number }[] = body.bidHistory.reverse();
    // The index counts from the list without its first entry, so it points at the predecessor:
    // index 0 pairs `history[1]` with `history[0]`. A history of no or one bid has nothing to
    // compare and passes.
    for (const [index, { timestamp, current_bid }] of history.slice(1).entries()) {
      const before = history[index];
      // ISO times of one form compare as text. Equal times are allowed.
      assert.ok(before && before.timestamp <= timestamp, `${slug}: ${timestamp}`);
      assert.ok(before.current_bid <= current_bid, `${slug}: ${current_bid}`);
    }
  }
});

test('a lot with bids is extended, each bid extends it again, then it is sold', async () => {
  const token = await house.signIn(people.buyer.email);
  const before = await house.lotBySlug('ends-in-two-minutes');
  const topic = `Lots/${before.lot_id}`;
  await listener.subscribeAsync([topic, `Users/${people.buyer.id}/${before.lot_id}`]);
  const later = (time: string, minutes: number) =>
    new Date(Date.parse(time) + minutes * 60_000).toISOString();

  // One second past the two minutes, so the lot's time has just run out.
  await house.call('POST', '/control/clock', { seconds: 121 });
  const extended = await house.lotBySlug('ends-in-two-minutes');
  assert.equal(extended.status, 'Extended_Bidding');
  // The ten minutes count from the old end, not from the moment the house noticed it.
  assert.equal(extended.end_timestamp, later(before.end_timestamp, 10));

  // Now 421 seconds in, while the extension runs to about 720, so the lot still takes bids.
  await house.call('POST', '/control/clock', { seconds: 300 });
  assert.equal(await house.bid(token, 'ends-in-two-minutes', 200), 'HIGHEST_BIDDER');
  const again = await house.lotBySlug('ends-in-two-minutes');
  assert.ok(again.end_timestamp > extended.end_timestamp);

  // Ten minutes and one second without a further bid take the clock past the new end.
  await house.call('POST', '/control/clock', { seconds: 601 });
  const sold = await house.lotBySlug('ends-in-two-minutes');
  assert.deepEqual([sold.status, sold.winner_id], ['Completed_Sold', people.buyer.id]);
  await settle();
  // A `BID_UPDATE` comes in two kinds, one with a price and one with a new end. Taking `bid` or
  // else the time puts both in one column. The single bid thus shows up twice: first its price,
  // which is also the final one, then the extension it caused.
  assert.deepEqual(
    heard.map(({ type, bid, new_end_timestamp }) => [type, bid ?? new_end_timestamp]),
    [
      ['EXTENDED_BIDDING', extended.end_timestamp],
      ['BID_UPDATE', sold.final_price],
      ['BID_UPDATE', again.end_timestamp],
      ['WINNER', sold.final_price],
      ['AUCTION_ENDED', sold.end_timestamp],
    ],
  );
  const orders = await house.call('GET', '/api/purchased?size=100&from=0', undefined, token);
  assert.ok(orders.body.some((order: { lotId: string }) => order.lotId === before.lot_id));
});

test('without a bid, or below its reserve, a lot finds no buyer', async () => {
  for (const slug of ['nobody-has-bid', 'reserve-not-met']) {
    const { lot_id } = await house.lotBySlug(slug);
    await house.call('POST', '/control/end', { lotId: lot_id });
    // Ended twice, because a lot with bids is only extended when its time first runs out. The lot
    // without bids has to be unsold after the second call too.
    await house.call('POST', '/control/end', { lotId: lot_id });
    assert.equal((await house.lotBySlug(slug)).status, 'Completed_Unsold', slug);
  }
});

test('after days some lots have just ended, others are about to, and people keep what they won', async () => {
  const token = await house.signIn(people.buyer.email);
  const ask = async (search: object) =>
    (await house.call('POST', '/api/lots', { auction_id: ['closing-round'], ...search })).body.body
      .lots;
  const [{ meta_slug }] = await ask({ queryType: 'Ending_Soonest' });
  assert.equal(await house.bid(token, meta_slug, 9_000), 'HIGHEST_BIDDER');

  // Nine steps of six hours, 54 hours in all. After each, one lot has to be less than ten minutes
  // from its end and another sold less than thirty minutes ago.
  for (let hours = 0; hours < 54; hours += 6) {
    const { now } = (await house.call('POST', '/control/clock', { seconds: 6 * 3600 })).body;
    // Measured against the time the house answered with, since its clock has run days ahead of the
    // real one.
    const minutesTo = (lot: { end_timestamp: string }) =>
      (Date.parse(lot.end_timestamp) - Date.parse(now)) / 60_000;
    const [next] = await ask({ queryType: 'Ending_Soonest' });
    // Any value of `show_only` limits the search to sold lots; the word itself isn't read.
    const [last] = await ask({ queryType: 'Most_Recent', show_only: 'Sold' });
    assert.ok(minutesTo(next) > 0 && minutesTo(next) < 10, `next after ${hours} h`);
    assert.ok(minutesTo(last) <= 0 && minutesTo(last) > -30, `last after ${hours} h`);
    assert.ok(next.number_of_bids === 0 || next.current_price > 0);
  }
  // The lot won at the start still has to be found by its name, with its winner, after all those
  // hours.
  const won = await house.lotBySlug(meta_slug);
  assert.deepEqual([won.status, won.winner_id], ['Completed_Sold', people.buyer.id]);
});

test('the own lists follow what a person does, and are empty for a guest', async () => {
  const token = await house.signIn(people.new.email);
  const { lot_id } = await house.lotBySlug('buy-it-now');
  // Called without a token it asks as a guest.
  const watched = async (as?: string) =>
    (await house.call('POST', '/api/watchlist', { responseType: 'Id', auctionType: 'auction' }, as))
      .body.body;

  assert.equal((await house.call('PUT', '/api/watchlist', { id: lot_id }, token)).status, 200);
  assert.deepEqual(await watched(token), { lots: [lot_id], total: 1 });
  assert.deepEqual(await watched(), { lots: [], total: 0 });
  assert.equal((await house.call('PUT', '/api/watchlist', { id: 'none' }, token)).status, 404);
  assert.equal((await house.call('DELETE', '/api/watchlist', { id: lot_id }, token)).status, 200);
  assert.deepEqual(await watched(token), { lots: [], total: 0 });

  for (const path of ['/api/bidding/lots', '/api/user_account_badges']) {
    assert.equal((await house.call('GET', path)).status, 200, path);
    // No token means a guest and is answered, but a token that doesn't hold is refused rather than
    // treated as a guest.
    assert.equal((await house.call('GET', path, undefined, 'forged.token.x')).status, 401, path);
  }
});

test('live connections signed with a foreign key are refused', async () => {
  // The key is the part before the first slash. The slashes are escaped as `%2F` and decoded when
  // the broker reads the query.
  const sign = (key: string) =>
    `X-Amz-Credential=${key}%2F20270101%2Fus-east-2%2Fiot%2Faws4_request`;
  const socket = new WebSocket(`${house.origin.replace('http', 'ws')}/mqtt?${sign('FOREIGN')}`);
  // A refusal arrives as an ordinary HTTP answer instead of an upgrade. Resolving on `open` as
  // well lets the test fail on the comparison instead of waiting forever.
  const status = await new Promise((resolve) => {
    socket.on('unexpected-response', (_request, reply) => resolve(reply.statusCode));
    socket.on('open', () => resolve('open'));
  });
  assert.equal(status, 403);
});

test('a live connection is closed at its 51st topic', async () => {
  // A client of its own, so that the shared listener isn't cut off. With a reconnect period of 0
  // it stays closed once the broker has closed it.
  const greedy = await connectAsync(`${house.origin.replace('http', 'ws')}/mqtt`, {
    clientId: crypto.randomUUID(),
    reconnectPeriod: 0,
  });
  const topics = Array.from({ length: 50 }, (_, place) => `Lots/of-the-greedy-${place}`);
  // A hundred subscriptions, but only 50 different topics. The broker keeps them as a set, so
  // repeats don't count towards the limit.
  for (const topic of [...topics, ...topics]) await greedy.subscribeAsync(topic);
  assert.equal(greedy.connected, true);
  const closed = new Promise((resolve) => {
    greedy.once('close', () => resolve('closed'));
  });
  // Not awaited, since the connection may close before an acknowledgement comes. The wait is for
  // `closed`, whose handler is in place already.
  greedy.subscribe('Lots/one-more');
  assert.equal(await closed, 'closed');
  await greedy.endAsync(true);
});
