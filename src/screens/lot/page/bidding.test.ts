/*
 * Checks the bidding state as the outcome of a series of events. Small helpers build the events,
 * after() runs them through biddingAfter from nothingKnown, and the two tables compare the result:
 * the first looks at fields of the state, the second at the standing that getUserLotType derives
 * from it. Much of it is about order, since loads and answers can begin before a message and
 * arrive after it. Each event therefore carries a time, and fractions such as 1.5 place a
 * beginning between two events.
 */
import type { Lot } from '../../../types/lot';
import { type BiddingEvent, type BiddingState, biddingAfter, nothingKnown } from './bidding';
import { getUserLotType } from './getUserLotType';

/**
 * A live lot at 100 that ends on the 8th; the rows name what differs from it.
 */
const lot: Lot = {
  lot_id: '1',
  status: 'Live',
  current_price: 100,
  start_timestamp: '2030-01-01',
  end_timestamp: '2030-01-08',
};
/**
 * The cast lets a row leave out fields of a message. lot_id matches the lot above unless a row
 * overrides it.
 */
const news = (type: string, more: object = {}) =>
  ({ type: 'message', news: { type, lot_id: '1', ...more } }) as BiddingEvent;
/**
 * Makes a new object each time, so the row on the identical reload can't pass by comparing
 * references. There at is when the request began, not when it was answered.
 */
const loaded = (changes: Partial<Lot> = {}, at?: number) =>
  ({ type: 'lot loaded', lot: { ...lot, ...changes }, at }) as BiddingEvent;
/**
 * at is again the beginning of the request; left out, it becomes the place in the series.
 */
const record = (max_bid: number, bidding_status: string, at?: number) =>
  ({ type: 'record loaded', record: { max_bid, bidding_status }, at }) as BiddingEvent;
const chosen = (amount: number) => ({ type: 'amount chosen', amount }) as BiddingEvent;
/**
 * Carries two times: sentAt is when the bid went out, and at, filled in by after(), is when the
 * answer came. With 1.5 in third place the bid left before the second event and was answered after
 * it.
 */
const answered = (type: string, amount: number, sentAt: number, more: object = {}) =>
  ({ type: 'bid answered', amount, sentAt, answer: { type, ...more } }) as BiddingEvent;
/**
 * A bid whose answer never came, so it is open whether it arrived.
 */
const lost = (amount: number) => ({ type: 'answer lost', amount }) as BiddingEvent;

/** One event after the other, the first one at 1; those that took their time name when they began. */
const after = (...events: BiddingEvent[]): BiddingState =>
  events.reduce((state, event, place) => {
    // Places count from 0, so the first event gets 1 and the third gets 3. A time given by the
    // event itself is kept, which makes a load at 1.5 older than a message in second place
    // although it is applied later.
    return biddingAfter(state, { ...event, at: event.at ?? place + 1 });
  }, nothingKnown);

// Three groups: price and end, the chosen amount, lost bids. A reload begun at 1.5 with price 120
// can't undo the 150 from the message at 2, but one begun at 3 can. An identical reload at 3
// leaves 150 alone, as it brings nothing new over the first load. For the chosen 200, a price of
// 190 leaves a raise of 10, which is enough, and 191 leaves 9, which isn't. A lost bid stays in
// doubt until a record asked for after the loss arrives: one from 2.5 doesn't settle a loss at 3.
test.each<[string, BiddingEvent[], Partial<BiddingState>]>([
  [
    'a lot in preview counts to its start',
    [loaded({ status: 'Preview' })],
    { lotType: 'PREVIEW', timeStamp: '2030-01-01' },
  ],
  [
    'without bids it costs its opening price',
    [loaded({ current_price: undefined, min_bid_price: 20 })],
    { currentBid: 20 },
  ],
  [
    'a bid raises the price and leaves the end',
    [loaded(), news('BID_UPDATE', { bid: 150, new_end_timestamp: '2030-01-09' })],
    { currentBid: 150, timeStamp: '2030-01-08', userQuickBid: true },
  ],
  [
    'a message without a bid moves the end',
    [loaded(), news('BID_UPDATE', { bid: 0, new_end_timestamp: '2030-01-09' })],
    { currentBid: 100, timeStamp: '2030-01-09' },
  ],
  [
    'extended bidding',
    [loaded(), news('EXTENDED_BIDDING', { new_end_timestamp: '2030-01-09' })],
    { lotType: 'EXTENDED', timeStamp: '2030-01-09' },
  ],
  [
    'a reload that a message overtook takes nothing back',
    [
      loaded(),
      news('BID_UPDATE', { bid: 150 }),
      news('EXTENDED_BIDDING', { new_end_timestamp: '2030-01-09' }),
      loaded({ current_price: 120 }, 1.5),
    ],
    { currentBid: 150, timeStamp: '2030-01-09', lotType: 'EXTENDED' },
  ],
  [
    'but still tells that the lot is sold',
    [loaded(), news('BID_UPDATE', { bid: 150 }), loaded({ status: 'Completed_Sold' }, 1.5)],
    { lotType: 'COMPLETED_SOLD' },
  ],
  [
    'a new reload is right, also with a lower price',
    [
      loaded(),
      news('BID_UPDATE', { bid: 150 }),
      loaded({ current_price: 120, end_timestamp: '2030-01-07' }),
    ],
    { currentBid: 120, timeStamp: '2030-01-07' },
  ],
  [
    'an identical reload changes nothing',
    [loaded(), news('BID_UPDATE', { bid: 150 }), loaded()],
    { currentBid: 150 },
  ],
  [
    'of two histories the one asked for last holds',
    [
      { type: 'history loaded', history: [{ current_bid: 9, timestamp: '' }], at: 3 },
      { type: 'history loaded', history: [], at: 2 },
    ],
    { history: [{ current_bid: 9, timestamp: '' }] },
  ],

  [
    "a bid below one's own maximum becomes the maximum",
    [loaded(), record(500, 'winning'), chosen(200)],
    { userBid: 500 },
  ],
  [
    'a chosen amount stays while the lot accepts it',
    [loaded(), chosen(200), news('BID_UPDATE', { bid: 190 })],
    { userBid: 200 },
  ],
  [
    'and goes when it is too low',
    [loaded(), chosen(200), news('BID_UPDATE', { bid: 191 })],
    { userBid: 0 },
  ],
  [
    'also when a reload tells it, after lost messages',
    [loaded(), chosen(200), loaded({ current_price: 550 })],
    { userBid: 0, currentBid: 550 },
  ],
  ['or the lot has ended', [loaded(), chosen(200), news('AUCTION_ENDED')], { userBid: 0 }],
  [
    'an answer takes the chosen amount back',
    [
      loaded(),
      chosen(200),
      answered('HIGHEST_BIDDER', 200, 2.5, { bidAmount: 110, endTimestamp: '2030-01-09' }),
    ],
    { userBid: 0, currentBid: 110, timeStamp: '2030-01-09', userQuickBid: true },
  ],
  [
    'a refused bid is no bid seen',
    [loaded(), answered('INVALID', 101, 1.5)],
    { userQuickBid: false, record: undefined },
  ],
  [
    'an answer that a message overtook takes nothing back',
    [
      loaded(),
      news('BID_UPDATE', { bid: 250 }),
      answered('OUTBID', 200, 1.5, { bidAmount: 210, endTimestamp: '2030-01-07' }),
    ],
    { currentBid: 250, timeStamp: '2030-01-08' },
  ],

  [
    'a lost bid that has arrived needs no confirmation any more',
    [loaded(), chosen(200), lost(200), record(200, 'winning')],
    { userBid: 0, lostBid: 0 },
  ],
  [
    'one that has not can be sent again',
    [loaded(), chosen(200), lost(200), record(150, 'outbid')],
    { userBid: 200, lostBid: 0 },
  ],
  [
    'which a record from before can not tell',
    [loaded(), chosen(200), lost(200), record(150, 'outbid', 2.5)],
    { userBid: 200, lostBid: 200 },
  ],
  [
    'another user starts anew',
    [
      loaded(),
      record(500, 'winning'),
      chosen(600),
      { type: 'user changed', at: 4 },
      record(500, 'winning', 3.5),
    ],
    { lot, userBid: 0, record: undefined },
  ],
])('%s', (_, events, expected) => {
  const state = after(...events);
  // Picks from the state just the fields that the row names, so a row says nothing about the
  // others. A field expected as undefined is still picked, and a value left in it makes the row
  // fail.
  const known = Object.fromEntries(
    Object.keys(expected).map((key) => [key, state[key as keyof BiddingState]]),
  );
  expect(known).toEqual(expected);
});

// Each row holds the expected standing, the events and, where needed, the user's lists of lots.
// The lists count as long as there is no record; a record that says winning beats a list that says
// outbid. An OUTBID message at 210 outlives a record or an answer from before it, unless the
// answered bid was higher: 200 stays outbid, 300 is winning. A refused bid leaves the standing as
// it was.
test.each<[string, BiddingEvent[], object | undefined]>([
  ['DEFAULT', [loaded()], undefined],
  ['WINNING', [loaded(), record(200, 'winning')], { outbidLotIds: ['1'] }],
  ['OUTBID', [loaded(), record(200, 'outbid')], { winningLotIds: ['1'] }],
  ['WINNING', [loaded()], { winningLotIds: ['1'] }],
  ['EXTENDED WINNING', [loaded(), record(200, 'winning'), news('EXTENDED_BIDDING')], undefined],
  ['OUTBID', [loaded(), record(200, 'winning'), news('OUTBID', { bid: 210 })], undefined],
  // The record was on its way when the message came.
  ['OUTBID', [loaded(), news('OUTBID', { bid: 210 }), record(200, 'winning', 1.5)], undefined],
  [
    'OUTBID',
    [
      loaded(),
      news('OUTBID', { bid: 210 }),
      answered('HIGHEST_BIDDER', 200, 1.5, { bidAmount: 110 }),
    ],
    undefined,
  ],
  [
    'WINNING',
    [
      loaded(),
      news('OUTBID', { bid: 210 }),
      answered('HIGHEST_BIDDER', 300, 1.5, { bidAmount: 220 }),
    ],
    undefined,
  ],
  ['OUTBID', [loaded(), answered('SAME_MAX_BID', 500, 1.5)], undefined],
  ['WINNING', [loaded(), record(200, 'winning'), answered('INVALID', 201, 2.5)], undefined],
  [
    'COMPLETED WON',
    [record(200, 'winning'), loaded({ status: 'Completed_Sold', winner_id: 'u1' })],
    undefined,
  ],
  [
    'WINNING',
    [record(200, 'winning'), loaded({ status: 'Completed_Sold', winner_id: 'u2' })],
    undefined,
  ],
  [
    'CONSIGNER',
    [loaded(), news('OUTBID'), answered('CONSIGNER_CANNOT_BID', 200, 1.5)],
    { sellerLotIds: ['1'] },
  ],
])('the user stands %s', (standing, events, lists) => {
  // The user is u1 throughout, which is what winner_id is held against in the rows on sold lots.
  // Spreading undefined adds nothing, so rows without lists pass the user alone.
  expect(getUserLotType(after(...events), { userId: 'u1', ...lists })).toBe(standing);
});
