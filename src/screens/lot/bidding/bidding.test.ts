/*
 * Runs short courses of events through biddingAfter and checks the resulting state, then checks
 * the user's standing that getUserLotType draws from such a state. Small helpers build the events,
 * and after numbers them by their place, so a row reads as a timeline. An event that took time
 * names an earlier moment, as at or sentAt, which is how the rows stage reloads and answers that
 * messages overtook.
 */
import type { LiveBidType } from '../../../types/bid';
import type { Lot } from '../../../types/lot';
import type { UserLotType } from '../../../utils/lotStates';
import { type BiddingEvent, biddingAfter } from './bidding';
import { type BiddingState, nothingKnown } from './biddingState';
import { getUserLotType, type UserLots } from './getUserLotType';

/**
 * The lot that the rows vary. Start and end differ, so a row can tell which of the two the
 * countdown uses. With three bids here, a count of 4 shows that exactly one more was counted.
 */
const lot: Lot = {
  lot_id: '1',
  status: 'Live',
  current_price: 100,
  number_of_bids: 3,
  start_timestamp: '2030-01-01',
  end_timestamp: '2030-01-08',
};

/**
 * The condition is there to apply Omit to each member of the union by itself. Omit on the whole
 * union would keep only the fields that all events share, and lose amount or news.
 */
type Undated<Event> = Event extends BiddingEvent ? Omit<Event, 'at'> & { at?: number } : never;
type Course = Undated<BiddingEvent>[];

/**
 * Without news the message carries neither price nor end, as in the rows where a bare OUTBID tells
 * only that the user no longer leads.
 */
const heard = (type: LiveBidType, news: { bid?: number; new_end_timestamp?: string } = {}) =>
  ({ type: 'message', news: { type, lot_id: '1', ...news } }) as const;
/**
 * Changes are spread last, so an undefined one removes the fixture's value: without current_price
 * only the opening price is left. A given at is when the reload was asked for: 1.5 in fourth place
 * means that the messages at 2 and 3 overtook it.
 */
const loaded = (changes: Partial<Lot> = {}, at?: number) =>
  ({ type: 'lot loaded', lot: { ...lot, ...changes }, at }) as const;
/**
 * Both parts may be missing: record(300) gives a maximum without a status, and record(undefined,
 * 'winning') a status without a maximum to compare with the price.
 */
const record = (max_bid?: number, bidding_status?: Lot['bidding_status'], at?: number) =>
  ({ type: 'record loaded', record: { max_bid, bidding_status }, at }) as const;
/**
 * Picks an amount without sending it. At a price of 190 with a step of 10, 200 is just enough and
 * stays; at 191 the lot needs 201, so the choice goes and isUserBidTooLow is set.
 */
const chosen = (amount: number) => ({ type: 'amount chosen', amount }) as const;
/**
 * Marks a bid as on its way. A sent 300 keeps the user leading at a price of 210, although the
 * recorded maximum is 200.
 */
const sent = (amount: number) => ({ type: 'bid sent', amount }) as const;
/**
 * Ends the wait without telling whether the bid arrived. A later record can settle that, an
 * earlier one can't: with the loss at 4, a record from 3.5 leaves sent in place with isAnswerLost.
 */
const lost = { type: 'answer lost' } as const;
/**
 * sentAt is when the bid went out, while at stays the place in the course, when the answer came. A
 * bid sent at 1.5 and answered in third place was overtaken by the message at 2.
 */
const answered = (type: string, amount: number, sentAt: number, more: object = {}) =>
  ({ type: 'bid answered', amount, sentAt, answer: { type, ...more } }) as const;

/** One event after the other, the first one at 1; those that took their time name when they began. */
const after = (...course: Course): BiddingState =>
  course.reduce((state, event, place) => {
    // The place counts from 0, so the first event gets 1. With ?? instead of || a given at of 0
    // holds, which makes that reload older than the others in its row.
    return biddingAfter(state, { ...event, at: event.at ?? place + 1 } as BiddingEvent);
  }, nothingKnown);

// A row lists only the fields that matter to it. Names often continue the row above, but each
// course starts from nothingKnown, so no row depends on another.
test.each<[string, Course, Partial<BiddingState>]>([
  [
    'a lot in preview counts to its start',
    [loaded({ status: 'Preview' })],
    { lotType: 'PREVIEW', timeStamp: '2030-01-01' },
  ],
  [
    'and to its end when it runs',
    [loaded({ status: 'Preview' }), loaded()],
    { lotType: 'LIVE', timeStamp: '2030-01-08' },
  ],
  [
    'without bids it costs its opening price',
    [loaded({ current_price: undefined, min_bid_price: 20 })],
    { currentBid: 20, isOpeningPrice: true },
  ],
  [
    'which says nothing of what it was sold for',
    [
      loaded({ current_price: undefined, min_bid_price: 20 }),
      loaded({ current_price: undefined, min_bid_price: 20, final_price: 90 }),
    ],
    { currentBid: 90, isOpeningPrice: false },
  ],
  [
    'a price that was bid took a bid, also where the count is missing',
    [loaded({ number_of_bids: undefined })],
    { numberOfBids: 1 },
  ],
  [
    'a bid raises the price and leaves the end',
    [loaded(), heard('BID_UPDATE', { bid: 150.5, new_end_timestamp: '2030-01-09' })],
    { currentBid: 150.5, timeStamp: '2030-01-08', numberOfBids: 4 },
  ],
  [
    'an older price that comes late changes nothing',
    [loaded(), heard('BID_UPDATE', { bid: 150 }), heard('BID_UPDATE', { bid: 120 })],
    { currentBid: 150, numberOfBids: 4 },
  ],
  [
    'the first bid may be the opening price, and is heard of twice',
    [
      loaded({ current_price: undefined, min_bid_price: 20, number_of_bids: 0 }),
      heard('BID_UPDATE', { bid: 20 }),
      heard('OUTBID', { bid: 20 }),
      loaded({ current_price: undefined, min_bid_price: 20, number_of_bids: 0 }, 1.5),
    ],
    { currentBid: 20, isOpeningPrice: false, numberOfBids: 1 },
  ],
  [
    'a message without a bid moves the end',
    [loaded(), heard('BID_UPDATE', { bid: 0, new_end_timestamp: '2030-01-09' })],
    { currentBid: 100, timeStamp: '2030-01-09' },
  ],
  [
    'extended bidding',
    [loaded(), heard('EXTENDED_BIDDING', { new_end_timestamp: '2030-01-09' })],
    { lotType: 'EXTENDED', timeStamp: '2030-01-09' },
  ],
  [
    'a reload that a message overtook takes nothing back',
    [
      loaded(),
      heard('BID_UPDATE', { bid: 150 }),
      heard('EXTENDED_BIDDING', { new_end_timestamp: '2030-01-09' }),
      loaded({ current_price: 120 }, 1.5),
    ],
    { currentBid: 150, timeStamp: '2030-01-09', lotType: 'EXTENDED', numberOfBids: 4 },
  ],
  [
    'but still tells that the lot is sold',
    [loaded(), heard('BID_UPDATE', { bid: 150 }), loaded({ status: 'Completed_Sold' }, 1.5)],
    { lotType: 'COMPLETED_SOLD' },
  ],
  [
    'a new reload is right, also with a lower price',
    [
      loaded(),
      heard('BID_UPDATE', { bid: 150 }),
      loaded({ current_price: 120, end_timestamp: '2030-01-07' }),
    ],
    { currentBid: 120, timeStamp: '2030-01-07', numberOfBids: 3 },
  ],
  [
    'an identical reload changes nothing',
    [loaded(), heard('BID_UPDATE', { bid: 150 }), loaded()],
    { currentBid: 150, numberOfBids: 4 },
  ],
  [
    'of two reloads the one asked for last holds',
    [loaded({}, 0), loaded({ current_price: 130 }, 3), loaded({ current_price: 120 }, 2)],
    { currentBid: 130 },
  ],
  [
    'and of two histories',
    [
      { type: 'history loaded', history: [{ current_bid: 9, timestamp: '' }], at: 3 },
      { type: 'history loaded', history: [], at: 2 },
    ],
    { history: [{ current_bid: 9, timestamp: '' }], numberOfBids: 1 },
  ],

  [
    "a bid below one's own maximum becomes the maximum",
    [loaded(), record(500, 'winning'), chosen(200)],
    { userBid: 500 },
  ],
  [
    'a chosen amount stays while the lot accepts it',
    [loaded(), chosen(200), heard('BID_UPDATE', { bid: 190 })],
    { userBid: 200 },
  ],
  [
    'and goes when it is too low',
    [loaded(), chosen(200), heard('BID_UPDATE', { bid: 191 })],
    { userBid: 0, isUserBidTooLow: true },
  ],
  [
    'also when a reload tells it, after lost messages',
    [loaded(), chosen(200), loaded({ current_price: 550 })],
    { userBid: 0, currentBid: 550, isUserBidTooLow: true },
  ],
  [
    'until another one is chosen',
    [loaded(), chosen(200), heard('BID_UPDATE', { bid: 191 }), chosen(300)],
    { userBid: 300, isUserBidTooLow: false },
  ],
  [
    'it also goes when the lot has ended',
    [loaded(), chosen(200), heard('AUCTION_ENDED')],
    { userBid: 0, isUserBidTooLow: false },
  ],
  [
    'an answer takes the chosen amount back',
    [
      loaded({ number_of_bids: 0 }),
      chosen(200),
      answered('HIGHEST_BIDDER', 200, 2.5, { bidAmount: 100, endTimestamp: '2030-01-09' }),
    ],
    {
      userBid: 0,
      isUserBidTooLow: false,
      currentBid: 100,
      timeStamp: '2030-01-09',
      numberOfBids: 1,
    },
  ],
  [
    'but not the one that was chosen since',
    [loaded(), chosen(200), sent(200), chosen(300), answered('HIGHEST_BIDDER', 200, 3)],
    { userBid: 300 },
  ],
  [
    'a refused bid is no bid seen, and its amount stays',
    [
      loaded({ number_of_bids: 0 }),
      chosen(101),
      answered('EXTENDED_BIDDING', 101, 2.5, { bidAmount: 100 }),
    ],
    { numberOfBids: 0, record: undefined, userBid: 101 },
  ],
  [
    'unless it is too low by now',
    [loaded(), chosen(200), answered('INVALID', 200, 2.5, { bidAmount: 300 })],
    { userBid: 0, isUserBidTooLow: true },
  ],
  [
    'an answer that a message overtook takes nothing back',
    [
      loaded(),
      heard('BID_UPDATE', { bid: 250 }),
      answered('OUTBID', 200, 1.5, { bidAmount: 210, endTimestamp: '2030-01-07' }),
    ],
    { currentBid: 250, timeStamp: '2030-01-08' },
  ],

  [
    'a lost bid that has arrived needs no confirmation any more',
    [loaded(), chosen(200), sent(200), lost, record(200, 'winning')],
    { userBid: 0, sent: undefined },
  ],
  [
    'also when it arrives late',
    [loaded(), chosen(200), sent(200), lost, record(150, 'outbid'), record(200, 'winning')],
    { userBid: 0, sent: undefined },
  ],
  [
    'one that has not can be sent again',
    [loaded(), chosen(200), sent(200), lost, record(150, 'outbid')],
    { userBid: 200 },
  ],
  [
    'which a record from before can not tell',
    [loaded(), chosen(200), sent(200), lost, record(150, 'outbid', 3.5)],
    { userBid: 200, sent: { amount: 200, isAnswerLost: true } },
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
])('%s', (_, course, expected) => {
  const state = after(...course);
  // Cuts the state down to the fields that the row names. One named as undefined is compared too,
  // so record: undefined fails if the state still holds a record.
  const known = Object.fromEntries(
    Object.keys(expected).map((key) => [key, state[key as keyof BiddingState]]),
  );
  expect(known).toEqual(expected);
});

/**
 * Keeps the fixture's price of 100 unless a row changes it, so a leader with a maximum of 200 has
 * won. At a final price of 300 the same leader ends as DEFAULT.
 */
const sold = (changes: Partial<Lot> = {}, at?: number) =>
  loaded({ status: 'Completed_Sold', ...changes }, at);

// Some rows add a list that contradicts the record, to show that the record goes first: a winning
// one holds although outbidLotIds has the lot. For an overtaken answer the amounts decide: after
// OUTBID at 210, a bid of 200 stays outbid and one of 300 leads.
test.each<[string, UserLotType, Course, UserLots?]>([
  ['who never bid', 'DEFAULT', [loaded()]],
  ['who leads', 'WINNING', [loaded(), record(200, 'winning')], { outbidLotIds: ['1'] }],
  ['who was outbid', 'OUTBID', [loaded(), record(200, 'outbid')], { winningLotIds: ['1'] }],
  ['who leads by a list', 'WINNING', [loaded()], { winningLotIds: ['1'] }],
  [
    'who leads into extended bidding',
    'EXTENDED WINNING',
    [loaded(), record(200, 'winning'), heard('EXTENDED_BIDDING')],
  ],
  [
    'who was outbid before it',
    'EXTENDED OUTBID',
    [loaded(), record(200, 'outbid'), heard('EXTENDED_BIDDING')],
  ],
  ['who sells the lot', 'CONSIGNER', [loaded(), heard('OUTBID')], { sellerLotIds: ['1'] }],
  ['whose list of lots is missing', 'CONSIGNER', [loaded({ seller_id: 'u1' })]],

  // What tells of the user's own standing is newer than an answer that was on its way.
  ['who hears of being outbid', 'OUTBID', [loaded(), record(200, 'winning'), heard('OUTBID')]],
  [
    'who hears of it while the list loads',
    'OUTBID',
    [loaded(), heard('OUTBID', { bid: 210 }), record(200, 'winning', 1.5)],
  ],
  [
    'who leads again by a later list',
    'WINNING',
    [loaded(), heard('OUTBID', { bid: 210 }), record(300, 'winning')],
  ],
  // A mere price tells nothing of that: the list holds.
  [
    'who was outbid, by a list that a price overtook',
    'OUTBID',
    [
      record(500, 'winning'),
      loaded(),
      heard('BID_UPDATE', { bid: 150 }),
      record(500, 'outbid', 2.5),
    ],
  ],
  [
    'who leads, by a list that a price overtook',
    'WINNING',
    [
      record(90, 'outbid'),
      loaded(),
      heard('BID_UPDATE', { bid: 150 }),
      record(500, 'winning', 2.5),
    ],
  ],

  // The price tells, too, who can't lead any more.
  [
    'whose maximum is below the price',
    'OUTBID',
    [loaded(), record(200, 'winning'), heard('BID_UPDATE', { bid: 210 })],
  ],
  [
    'whose maximum is the price',
    'WINNING',
    [loaded(), record(200, 'winning'), heard('BID_UPDATE', { bid: 200 })],
  ],
  [
    'who turns out to have bid more',
    'WINNING',
    [loaded(), record(200, 'winning'), heard('BID_UPDATE', { bid: 210 }), record(300)],
  ],
  [
    'whose higher maximum is on its way',
    'WINNING',
    [loaded(), record(200, 'winning'), sent(300), heard('BID_UPDATE', { bid: 210 })],
  ],
  [
    'whose higher maximum got no answer',
    'OUTBID',
    [loaded(), record(200, 'winning'), sent(300), lost, heard('BID_UPDATE', { bid: 210 })],
  ],
  [
    'whose maximum nobody knows',
    'WINNING',
    [loaded(), record(undefined, 'winning'), heard('BID_UPDATE', { bid: 210 })],
  ],

  ['whose bid leads', 'WINNING', [loaded(), answered('HIGHEST_BIDDER', 200, 1.5)]],
  ['who bids the same as the leader', 'OUTBID', [loaded(), answered('SAME_MAX_BID', 500, 1.5)]],
  [
    'whose raise was refused',
    'WINNING',
    [loaded(), record(200, 'winning'), answered('INVALID', 201, 2.5)],
  ],
  [
    'who was outbid before the answer came',
    'OUTBID',
    [
      loaded(),
      heard('OUTBID', { bid: 210 }),
      answered('HIGHEST_BIDDER', 200, 1.5, { bidAmount: 110 }),
    ],
  ],
  [
    'who was outbid at a price that only the lot tells',
    'OUTBID',
    [
      loaded(),
      heard('BID_UPDATE', { bid: 210 }),
      heard('OUTBID'),
      answered('HIGHEST_BIDDER', 200, 1.5, { bidAmount: 110 }),
    ],
  ],
  [
    'who was outbid before bidding more',
    'WINNING',
    [
      loaded(),
      heard('OUTBID', { bid: 210 }),
      answered('HIGHEST_BIDDER', 300, 1.5, { bidAmount: 220 }),
    ],
  ],

  ['who led until the sale', 'COMPLETED WON', [loaded(), record(200, 'winning'), sold()]],
  [
    'who is named as the winner',
    'COMPLETED WON',
    [loaded(), record(200, 'winning'), sold({ winner_id: 'u1' })],
  ],
  [
    'who led until a last bid that no message told',
    'DEFAULT',
    [loaded(), record(200, 'winning'), sold({ current_price: 300 })],
  ],
  ['who was outbid until the sale', 'DEFAULT', [loaded(), record(200, 'outbid'), sold()]],
])('%s stands as %s', (...[, standing, course, lists]) => {
  // The parameters are gathered in a rest tuple because many rows have no lists. Jest hands its
  // done callback to a function that declares more parameters than the row has values, and it
  // would end up in lists.
  expect(getUserLotType(after(...course), { userId: 'u1', ...lists })).toBe(standing);
});

// The counterpart to the rows about the sale: the same lead at 200 is won when no winner is named
// or when u1 is, but not when the lot names u2.
test('another winner is named than who led', () => {
  const state = after(loaded(), record(200, 'winning'), sold({ winner_id: 'u2' }));
  // Leaves open which standing the user has instead; only the win is ruled out.
  expect(getUserLotType(state, { userId: 'u1' })).not.toBe('COMPLETED WON');
});
