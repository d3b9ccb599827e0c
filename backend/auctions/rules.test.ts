/*
 * Checks `judgeBid` against a table in which 'me' bids on a few shared standings. The loop turns
 * each row into a test of its own and derives from the outcome who has to lead afterwards. Rows
 * can share standings because `judgeBid` doesn't change the one it is given.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { judgeBid, type Standing } from './rules';

const fresh: Standing = { minimum: 20 };
const contested: Standing = {
  minimum: 20,
  price: 100,
  leader: { personId: 'rival', maximum: 500 },
};
const reserved: Standing = { ...contested, reserve: 400 };
const mine: Standing = { ...contested, leader: { personId: 'me', maximum: 500 } };

/**
 * At a price of 100 the step is 10, so 110 is the lowest bid accepted, and it lifts the price to
 * 120. A maximum of 495 would lead to 520 but stops at the leader's 500, and 900 pays 500 plus a
 * step of 50.
 */
const cases: [why: string, Standing, maximum: number, outcome: string, price?: number][] = [
  ['the first bid may be the opening one', fresh, 20, 'HIGHEST_BIDDER', 20],
  ['a high first bid still opens at the minimum', fresh, 300, 'HIGHEST_BIDDER', 20],
  ['nothing below the minimum', fresh, 19, 'INVALID', undefined],
  ['one step above the price at least', contested, 109, 'INVALID', 100],
  ['a lower maximum pushes the price up one step above it', contested, 110, 'OUTBID', 120],
  ['but not above what the leader allows', contested, 495, 'OUTBID', 500],
  ['of two equal maximums the earlier leads', contested, 500, 'SAME_MAX_BID', 500],
  ['a higher one leads, one step above the other', contested, 900, 'HIGHEST_BIDDER', 550],
  ['or at its own maximum where that is less', contested, 510, 'HIGHEST_BIDDER', 510],
  ['who reaches the reserve bids it', { ...fresh, reserve: 80 }, 90, 'HIGHEST_BIDDER', 80],
  ['who stays below it does not', { ...fresh, reserve: 80 }, 70, 'HIGHEST_BIDDER', 20],
  ['a leader is pushed to the reserve by others', reserved, 120, 'OUTBID', 400],
  ['raising the own maximum costs nothing', mine, 800, 'HIGHEST_BIDDER', 100],
  ['the own maximum can not be lowered', mine, 400, 'INVALID', 100],
  ['an amount has to be a number', contested, Number.NaN, 'INVALID', 100],
];

for (const [why, lot, maximum, outcome, price] of cases) {
  test(`bids: ${why}`, () => {
    const verdict = judgeBid(lot, 'me', maximum);
    assert.deepEqual([verdict.outcome, verdict.price], [outcome, price]);
    // A refused bid on `mine` leaves 'me' in the lead, so the outcome alone doesn't tell.
    const leads = outcome === 'HIGHEST_BIDDER' || lot === mine;
    assert.equal(verdict.leader?.personId === 'me', leads);
  });
}
