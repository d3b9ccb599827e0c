/*
 * Checks the rules that turn server statuses, bid results and lists of lot ids into a lot's state,
 * the user's standing and the texts and controls shown for them. Most are tables whose rows feed
 * several functions at once, so a changed rule can fail in more than one column. The texts are
 * compared as the English translations give them.
 */
import {
  checkForReserve,
  checkForReserveNotMet,
  getNumberOfLiveBids,
  getSingleLotBidText,
  getUserTypeForBiddingLots,
  mapApiTypesToUser,
  mapBidTypesToToaster,
  mapConsignorStatus,
  mapLotStatusToTypes,
  whenToShowBidButtons,
  whenToShowBidding,
} from './lotStates';

// Statuses match by exact case, so "live" is unknown. Extended bidding is listed in two spellings
// because a live message writes it in capitals.
test.each([
  ['Fixed_Price', 'PREVIEW'],
  ['Extended_Bidding', 'EXTENDED'],
  ['EXTENDED_BIDDING', 'EXTENDED'],
  ['Completed_Unsold', 'COMPLETED_UNSOLD'],
  ['Live', 'LIVE'],
  ['live', 'DEFAULT'],
  [undefined, 'DEFAULT'],
])('the status %p makes a lot %s', (status, lotType) => {
  expect(mapLotStatusToTypes(status)).toBe(lotType);
});

// The third column is the fallback. CREDIT_LIMIT keeps it, but SAME_MAX_BID loses WINNING to
// DEFAULT. The toast depends on the result alone, so OUTBID still warns on a finished lot that
// gives no standing.
test.each([
  ['HIGHEST_BIDDER', 'LIVE', undefined, 'WINNING', 'SUCCESS'],
  ['HIGHEST_BIDDER', 'EXTENDED', undefined, 'EXTENDED WINNING', 'SUCCESS'],
  ['HIGHEST_BIDDER', 'COMPLETED_SOLD', undefined, 'COMPLETED WON', 'SUCCESS'],
  ['OUTBID', 'LIVE', 'WINNING', 'OUTBID', 'WARNING'],
  ['OUTBID', 'EXTENDED', undefined, 'EXTENDED OUTBID', 'WARNING'],
  ['OUTBID', 'COMPLETED_UNSOLD', undefined, 'DEFAULT', 'WARNING'],
  ['CREDIT_LIMIT', 'LIVE', 'WINNING', 'WINNING', 'NOTIFICATION'],
  ['INVALID', 'LIVE', undefined, 'DEFAULT', 'ERROR'],
  ['SAME_MAX_BID', 'LIVE', 'WINNING', 'DEFAULT', 'NOTIFICATION'],
] as const)('%s on a %s lot, until now %p', (result, lotType, before, standing, toast) => {
  expect(mapApiTypesToUser(result, lotType, before)).toBe(standing);
  expect(mapBidTypesToToaster(result)).toBe(toast);
});

// The block and its controls are decided apart: DEFAULT has no bidding block, yet the check for
// controls says true.
test.each([
  ['PREVIEW', true, false, 'Starting Bid:', 'Preview'],
  ['LIVE', true, true, 'Current Bid:', 'Live'],
  ['EXTENDED', true, false, 'Current Bid:', 'Extended Bidding'],
  ['COMPLETED_SOLD', true, false, 'Final Price:', 'Sold'],
  ['COMPLETED_UNSOLD', true, false, 'Final Price:', 'Not Sold'],
  ['FIXED_PRICE', true, false, 'Final Price:', 'Sold'],
  ['DEFAULT', false, true, 'Current Bid:', 'No Status'],
] as const)('what a %s lot shows', (lotType, hasBidding, hasControls, label, sellerStatus) => {
  expect(whenToShowBidding(lotType)).toBe(hasBidding);
  // A plain OUTBID is not an extended standing, so the EXTENDED row expects no controls here.
  expect(whenToShowBidButtons(lotType, 'OUTBID', false)).toBe(hasControls);
  // The seller is turned away before the lot type is looked at, even with extended bidding open to
  // everyone.
  expect(whenToShowBidButtons(lotType, 'CONSIGNER', true)).toBe(false);
  expect(getSingleLotBidText(lotType, false)).toBe(label);
  expect(mapConsignorStatus(lotType)).toBe(sellerStatus);
});

test('extended bidding is for earlier bidders, unless it is open to everyone', () => {
  expect(whenToShowBidButtons('EXTENDED', 'EXTENDED OUTBID', false)).toBe(true);
  expect(whenToShowBidButtons('EXTENDED', 'DEFAULT', true)).toBe(true);
});

// A bid equal to the reserve meets it, a missing bid counts as 0, and a reserve of 0 means there
// is none, hence no text.
test.each([
  [999, 1000, 'Reserve Not Met'],
  [1000, 1000, 'Reserve Met'],
  [1000, 0, undefined],
  [undefined, 1000, 'Reserve Not Met'],
])('a bid of %p against a reserve of %p', (currentBid, reserve, text) => {
  expect(checkForReserve(currentBid, reserve)).toBe(text);
  expect(checkForReserveNotMet(currentBid, reserve)).toBe(text === 'Reserve Not Met');
});

test('a lot that missed its reserve is passed', () => {
  expect(getSingleLotBidText('COMPLETED_UNSOLD', true)).toBe('Pass');
});

/**
 * The user in the table below is U1, the winner on both of these records.
 */
const live = { lot_id: 'L1', status: 'Live', winner_id: 'U1' } as const;
const sold = { ...live, status: 'Completed_Sold' } as const;

// A win needs the lot's own status to be sold and its winner to be the user, so with U2 the
// standing stays WINNING. Winning is tested before outbid, which settles the row with L1 in both
// lists. When only L2 is listed, nothing matches and the current CONSIGNER is kept.
test.each([
  ['LIVE', live, 'winning', {}, 'WINNING'],
  ['COMPLETED_SOLD', sold, 'winning', {}, 'COMPLETED WON'],
  ['COMPLETED_SOLD', { ...sold, winner_id: 'U2' }, 'winning', {}, 'WINNING'],
  ['EXTENDED', live, undefined, { winning: ['L1'] }, 'EXTENDED WINNING'],
  ['EXTENDED', live, 'outbid', {}, 'EXTENDED OUTBID'],
  ['LIVE', live, undefined, { outbid: ['L1'] }, 'OUTBID'],
  ['LIVE', live, undefined, { outbid: ['L1'], winning: ['L1'] }, 'WINNING'],
  ['LIVE', live, undefined, { outbid: ['L2'] }, 'CONSIGNER'],
] as const)('%s %j, bid record %p, own lots %j: %s', (type, lot, status, own, standing) => {
  // The rows have different keys, so this type makes both lists optional before they are read.
  const { outbid, winning }: { outbid?: readonly string[]; winning?: readonly string[] } = own;
  const record = { bidding_status: status };
  expect(getUserTypeForBiddingLots('CONSIGNER', type, lot, 'U1', record, outbid, winning)).toBe(
    standing,
  );
});

test('of the two bid counts the higher one is newer', () => {
  // Only the length of the history counts: 5 entries beat a recorded 3 but lose to a recorded 7.
  const history = Array.from({ length: 5 }, () => ({ current_bid: 1, timestamp: '' }));
  expect(getNumberOfLiveBids({ number_of_bids: 3 }, history)).toBe(5);
  expect(getNumberOfLiveBids({ number_of_bids: 7 }, history)).toBe(7);
  expect(getNumberOfLiveBids()).toBe(0);
});
