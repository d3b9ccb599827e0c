/*
 * Checks which auctions become tiles and in what order, and which units a countdown shows. Both
 * depend on the current time, so the clock is frozen and each end time is written as a distance
 * from it.
 */
import type { Auction } from '../../../types/auction';
import { getCountdownUnits } from './Countdown';
import { chooseAuctionTiles } from './chooseAuctionTiles';

const SECOND = 1000;
const HOUR = 3600 * SECOND;
const DAY = 24 * HOUR;

// Without a clock that stands still, time would pass between writing an end time and measuring it,
// and a row that expects 5 seconds could see 4.
beforeEach(() => jest.useFakeTimers({ now: Date.UTC(2030, 0, 1) }));
afterEach(() => jest.useRealTimers());

/** As the service writes it, without a zone. */
const at = (fromNow: number) => new Date(Date.now() + fromNow).toISOString().replace('Z', '');

describe('the auction tiles', () => {
  const auction = (text: string): Auction => {
    // The words are id, status, kind and hours until the end: 'b Completed Weekly -2.9' is a
    // weekly auction that ended 2.9 hours ago.
    const [auctionId = '', status, auctionType, hours] = text.split(' ');
    return {
      auctionId,
      status,
      auctionType,
      endTimestamp: at(Number(hours) * HOUR),
      extendedBiddingDuration: 30,
    };
  };

  test.each([
    [
      'what is live comes before previews, then the kind of auction counts, then the end',
      ['a Preview Elite 1', 'b Active Weekly 24', 'c Active Thematic 9', 'd Active Weekly 2'],
      'c d b a',
    ],
    ['equals keep their order', ['a Active Elite 5', 'b Active Elite 5'], 'a b'],
    ['an unknown kind comes last', ['a Active Unset 1', 'b Active Weekly 5'], 'b a'],
    [
      'extended bidding lasts three hours and comes first',
      ['a Active Elite 5', 'b Completed Weekly -2.9', 'c Completed Elite -3.1'],
      'b a',
    ],
    [
      'six extended ones at most, nine in all',
      [
        ...['a', 'b', 'c', 'd', 'e'].map((id) => `${id} Active Elite 5`),
        ...['1', '2', '3', '4', '5', '6', '7'].map((id) => `${id} Completed Weekly -1`),
      ],
      '1 2 3 4 5 6 a b c',
    ],
  ])('%s', (_, auctions, order) => {
    // Built here and not in the table, as the table is evaluated before beforeEach sets the clock.
    const tiles = chooseAuctionTiles(auctions.map(auction));
    expect(tiles.map(({ auctionId }) => auctionId).join(' ')).toBe(order);
  });
});

test.each([
  [DAY + 30 * SECOND, '1 days, 0 hours, 0 minutes'],
  [120 * DAY, '120 days, 0 hours, 0 minutes'],
  [2 * HOUR + 5 * SECOND, '2 hours, 0 minutes, 5 seconds'],
  [62 * SECOND, '1 minutes, 2 seconds'],
  [45 * SECOND, '45 seconds'],
  [-5 * SECOND, '0 seconds'],
  [Number.NaN, '0 seconds'],
])('a countdown with %p milliseconds left', (left, shown) => {
  // NaN stands for a time that can't be read, since toISOString in the helper would throw on it.
  const units = getCountdownUnits(Number.isNaN(left) ? 'soon' : at(left));
  // The units are named by translation keys, of which the last part after a dot is compared.
  const text = Object.entries(units).map(([key, count]) => `${count} ${key.split('.').at(-1)}`);
  expect(text.join(', ')).toBe(shown);
});
