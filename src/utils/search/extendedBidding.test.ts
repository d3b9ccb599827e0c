/*
 * Pins the three-hour window after an auction's end, the relabelled list for Home and the Buy link
 * of one auction. End times are counted back from the present, so the service clock has to agree
 * with Date.now() to within a minute for the window cases to hold.
 */
import {
  checkIfClosedAuctionIsInExtendedBidding,
  getCompletedAuctionsForExtendedBidding,
  makeAuctionBuyPageURL,
} from './extendedBidding';

const MINUTE = 60_000;
const endedAgo = (minutes: number) => new Date(Date.now() - minutes * MINUTE).toISOString();

test.each([
  ['Completed', 179, true],
  ['Completed', 181, false],
  ['Active', 1, false],
])('an auction that is %s and ended %p minutes ago is in extended bidding: %p', (...auction) => {
  const [status, minutes, isInWindow] = auction;
  // Services leave the zone out: it is UTC.
  const end = endedAgo(minutes).replace('Z', '');
  expect(checkIfClosedAuctionIsInExtendedBidding(status, end)).toBe(isInWindow);
});

test('Home shows at most six of them', () => {
  // A0 is still active and drops out before the cut to six, so A7 and A8 are the ones left over.
  const auctions = Array.from({ length: 9 }, (_, number) => ({
    auctionId: `A${number}`,
    status: number === 0 ? 'Active' : 'Completed',
    endTimestamp: endedAgo(10),
    extendedBiddingDuration: 30,
  }));
  const shown = getCompletedAuctionsForExtendedBidding(auctions);
  expect(shown.map(({ auctionId }) => auctionId)).toEqual(['A1', 'A2', 'A3', 'A4', 'A5', 'A6']);
  expect(new Set(shown.map(({ status }) => status))).toEqual(new Set(['Extended_Bidding']));
  // Marking copies the auction; the caller's list keeps its status.
  expect(auctions[1]?.status).toBe('Completed');
});

test('the listing of an auction can be limited to what was sold', () => {
  expect(makeAuctionBuyPageURL('A1')).toBe('/buy/?Auctions=A1');
  expect(makeAuctionBuyPageURL('A1', true)).toBe('/buy/?Auctions=A1&show_only=Sold%2520Items');
});
