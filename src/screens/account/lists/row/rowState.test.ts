/*
 * Checks how a row's state changes when loaded records, live messages and answers to bids overtake
 * each other. Each case makes its events with the small helpers, folds them through `rowAfter`
 * over the state that `startRow` gives, and compares only the fields that it names. The times are
 * plain numbers on one shared clock, so a case can hand over an event later than its own time
 * says.
 */
import { makeLot } from '../../../../testing/lots';
import type { LiveBidType } from '../../../../types/bid';
import type { Lot } from '../../../../types/lot';
import type { UserLotType } from '../../../../utils/lotStates';
import { type RowEvent, type RowState, rowAfter, startRow } from './rowState';

const soon = '2030-01-01T12:00:00Z';
/**
 * A quarter of an hour after the lot's own end, so a row that shows this time must have taken it
 * from an event.
 */
const later = '2030-01-01T12:15:00Z';
const lot = makeLot({ end_timestamp: soon });

/**
 * By default a message comes at 10: after the bid of `answered` was sent at 5, and before its
 * answer and the records of `loaded`, both at 20.
 */
const heard = (
  type: LiveBidType,
  news: { bid?: number; new_end_timestamp?: string } = {},
  at = 10,
) => ({ type: 'message', at, news: { type, lot_id: '1', ...news } }) as const;
/**
 * Here `at` is when the record was asked for. At 20 it is newer than a message at 10 and may
 * overrule it; a case that passes 9 gets a record that may not.
 */
const loaded = (changes: Partial<Lot>, at = 20, standing?: UserLotType) =>
  ({ type: 'record', at, lot: { ...lot, ...changes }, standing }) as const;
/**
 * The user offers up to 150, while 110 is the price that the answer tells. So a leading bid gives
 * a current price of 110 and a maximum of 150.
 */
const answered = (type: string, bidAmount = 110, sentAt = 5) =>
  ({ type: 'bid answered', at: 20, sentAt, amount: 150, answer: { type, bidAmount } }) as const;

const after = (start: UserLotType | undefined, ...events: RowEvent[]) =>
  events.reduce(rowAfter, startRow(lot, start));

test.each<[string, UserLotType | undefined, RowEvent[], Partial<RowState>]>([
  [
    'a bid',
    'WINNING',
    [heard('BID_UPDATE', { bid: 120.5 })],
    { currentPrice: 120.5, standing: 'WINNING' },
  ],
  [
    'being outbid',
    'WINNING',
    [heard('OUTBID', { bid: 120 })],
    { currentPrice: 120, standing: 'OUTBID' },
  ],
  [
    'extended bidding for who leads',
    'WINNING',
    [heard('EXTENDED_BIDDING', { new_end_timestamp: later })],
    { lotType: 'EXTENDED', standing: 'EXTENDED WINNING', timeStamp: later },
  ],
  [
    'extended bidding for who was outbid',
    'OUTBID',
    [heard('EXTENDED_BIDDING')],
    { lotType: 'EXTENDED', standing: 'EXTENDED OUTBID' },
  ],
  [
    'news for the seller',
    'CONSIGNER',
    [heard('EXTENDED_BIDDING'), heard('OUTBID')],
    { standing: 'CONSIGNER' },
  ],
  [
    'a new end that the app learns otherwise',
    undefined,
    [heard('END_TIMESTAMP_CHANGED', { new_end_timestamp: later })],
    { timeStamp: soon },
  ],
  [
    'a sale to who led',
    'WINNING',
    [loaded({ status: 'Completed_Sold' })],
    { lotType: 'COMPLETED_SOLD', standing: 'COMPLETED WON' },
  ],
  [
    'a sale at a price that nobody has told of',
    'WINNING',
    [loaded({ status: 'Completed_Sold', current_price: 300 })],
    { standing: undefined },
  ],
  [
    'a lot that went live: the time is now that of its end',
    undefined,
    [
      loaded({ status: 'Preview', start_timestamp: soon }),
      loaded({ status: 'Live', end_timestamp: later }),
    ],
    { lotType: 'LIVE', timeStamp: later },
  ],
  [
    'a list that was asked for before the user was outbid',
    'WINNING',
    [heard('OUTBID', { bid: 120 }), loaded({ current_price: 100 }, 9, 'WINNING')],
    { currentPrice: 120, standing: 'OUTBID' },
  ],
  [
    'a list that was asked for after that',
    'WINNING',
    [heard('OUTBID', { bid: 120 }), loaded({ current_price: 130, max_bid: 200 }, 11, 'WINNING')],
    { currentPrice: 130, standing: 'WINNING', maxBid: 200 },
  ],
  [
    'an older list after a newer one',
    undefined,
    [loaded({ current_price: 130 }, 20), loaded({ current_price: 120 }, 15)],
    { currentPrice: 130 },
  ],
  [
    'a bid that leads',
    'OUTBID',
    [answered('HIGHEST_BIDDER')],
    { currentPrice: 110, standing: 'WINNING', maxBid: 150 },
  ],
  [
    'a bid that is too low',
    undefined,
    [answered('OUTBID', 160)],
    { currentPrice: 160, standing: 'OUTBID' },
  ],
  [
    'a bid over the limit',
    'OUTBID',
    [answered('CREDIT_LIMIT', 0)],
    { standing: 'OUTBID', maxBid: 0 },
  ],
  [
    'a bid that was topped before its answer came',
    undefined,
    [heard('OUTBID', { bid: 160 }), answered('HIGHEST_BIDDER')],
    { currentPrice: 160, standing: 'OUTBID' },
  ],
])('a row after %s', (_, start, events, expected) => {
  // Fields that a case leaves out may have any value, but a `standing: undefined` that it names is
  // checked.
  expect(after(start, ...events)).toMatchObject(expected);
});

test('bids are counted, so that the first one raises what the next must be', () => {
  // With no bids yet, even a price that isn't above the opening price has to count as one.
  const fresh = startRow({ ...lot, number_of_bids: 0, current_price: undefined });
  const first = rowAfter(fresh, heard('BID_UPDATE', { bid: 50 }));
  expect(first.lot.number_of_bids).toBe(1);
  // The same news comes over two topics.
  expect(rowAfter(first, heard('OUTBID', { bid: 50 })).lot.number_of_bids).toBe(1);
  // This goes on from `first`, not from the repeated news: 60 is above the known price, so the
  // count goes from 1 to 2.
  expect(rowAfter(first, heard('BID_UPDATE', { bid: 60 })).lot.number_of_bids).toBe(2);
});
