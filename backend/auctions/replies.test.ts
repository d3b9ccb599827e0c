/*
 * Sends requests to a house opened for tests and passes the replies through the app's normalizers
 * and state helpers, so that a change on either side that breaks the other shows up. One house is
 * shared by all tests, and what they do to it stays. The order therefore matters: the last test
 * bids as the buyer on the lot that the second one expects to be without a bid.
 */
import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import { NormalizeBidHistory, NormalizeSubmitBidAPIResponse } from '../../src/api/normalizers/bids';
import { NormalizeSearchAndFacetAPIResponse } from '../../src/api/normalizers/facets';
import { NormalizeSearchAPIResponse, NormalizeSingleItem } from '../../src/api/normalizers/lots';
import {
  NormalizeUserBiddingAPIResponse,
  NormalizeUserLotAPIResponse,
  NormalizeUserWinningOutbidAPIResponse,
} from '../../src/api/normalizers/userLots';
import { getUserTypeForBiddingLots, mapLotStatusToTypes } from '../../src/utils/lotStates';
import { people } from '../core/people';
import { openForTests } from '../openForTests';

// The app's own readers of the replies: what they refuse, no screen can show.
let house: Awaited<ReturnType<typeof openForTests>>;
before(async () => {
  house = await openForTests();
});
after(() => house.close());

test('the app finds every facet of a search, with its counts', async () => {
  const search = async (request: object) => {
    const { body } = await house.call('POST', '/api/lots_v2', { search: request });
    return NormalizeSearchAndFacetAPIResponse(body, [], false, 'Fixed_Price').searchalgolia;
  };
  const { lots, facets = [], total = 0 } = await search({ auctionType: 'Fixed_Price', size: 5 });
  assert.equal(lots?.length, 5);
  // The order is compared too. `FacetTable` removes the marketplace's own bucket and drops facets
  // left without buckets, which is why a search for listings has no 'Auctions' here.
  assert.deepEqual(
    facets.map(({ title }) => title),
    [
      'Allow_Offers',
      'sort',
      'Year',
      'Price',
      'Featured_Categories',
      'Category',
      'Item_Type',
      'Sub_Category',
      'Tags',
      'Player',
      'Sport',
      'Team',
      'Season',
      'Manufacturer',
      'Grade',
      'Set',
      'Certification',
    ],
  );
  const offers = facets[0]?.buckets ?? [];
  // Buckets come sorted by count, which depends on the catalogue, so sets are compared and the
  // order is ignored.
  assert.deepEqual(
    new Set(offers.map(({ title }) => title)),
    new Set(['Fixed Price', 'Allows Offers']),
  );
  // A listing has exactly one value in this facet, so the counts add up to the total, although the
  // page holds just five lots.
  assert.equal(
    offers.reduce((sum, { doc_count = 0 }) => sum + doc_count, 0),
    total,
  );
});

test('the buyer meets every state of a lot, and every standing in it', async () => {
  // Each slug maps to the type of the lot, then the standing of the buyer in it. A lead below the
  // reserve still reads as winning.
  const states = {
    'opens-in-three-days': 'PREVIEW, DEFAULT',
    withdrawn: 'PREVIEW, DEFAULT',
    'nobody-has-bid': 'LIVE, DEFAULT',
    'led-by-the-buyer': 'LIVE, WINNING',
    'led-below-reserve': 'LIVE, WINNING',
    'the-buyer-was-outbid': 'LIVE, OUTBID',
    'extended-for-everybody': 'EXTENDED, DEFAULT',
    'extended-led-by-the-buyer': 'EXTENDED, EXTENDED WINNING',
    'extended-the-buyer-was-outbid': 'EXTENDED, EXTENDED OUTBID',
    'sold-to-somebody-else': 'COMPLETED_SOLD, DEFAULT',
    'won-by-the-buyer': 'COMPLETED_SOLD, COMPLETED WON',
    'unsold-without-bids': 'COMPLETED_UNSOLD, DEFAULT',
    'in-a-state-of-its-own': 'DEFAULT, DEFAULT',
  };
  const token = await house.signIn(people.buyer.email);
  const found: Record<string, string> = {};
  for (const slug of Object.keys(states)) {
    const lot = await house.lotBySlug(slug);
    const path = `/api/bidding/lots?slug=${slug}`;
    // Asking by slug also finds lots that have ended. Where the buyer has no bid the array is
    // empty and `bid` is undefined.
    const [bid] = (await house.call('GET', path, undefined, token)).body;
    const type = mapLotStatusToTypes(lot.status);
    found[slug] =
      `${type}, ${getUserTypeForBiddingLots('DEFAULT', type, lot, people.buyer.id, bid)}`;
  }
  // All states are collected first, so one failure shows every slug that differs.
  assert.deepEqual(found, states);
});

test('the app can read a lot, a bid on it and what the bidder has from then on', async () => {
  const token = await house.signIn(people.buyer.email);
  const ask = async (path: string, body: object) =>
    (await house.call('POST', path, body, token)).body;
  const slug = ['nobody-has-bid'];
  const lot = NormalizeSingleItem(NormalizeSearchAPIResponse(await ask('/api/lots', { slug })));
  const lot_id = lot?.lot_id ?? '';

  const bid = await ask('/api/place_bid', { lot_id, maximum_bid: 60 });
  const { statusCode, type, bidAmount, endTimestamp } = NormalizeSubmitBidAPIResponse(bid);
  // A first bid opens at the minimum however high its maximum is: with a minimum of 20, a maximum
  // of 60 gives a price of 20. This needs a lot whose minimum is at most 60 and without a reserve
  // that 60 would reach above it.
  assert.deepEqual([statusCode, type, bidAmount], [200, 'HIGHEST_BIDDER', lot?.min_bid_price]);
  assert.equal(endTimestamp, lot?.end_timestamp);

  const { bidHistory } = NormalizeBidHistory(await ask('/api/bid_history', { lot_id }));
  // The history shows the price that was bid, not the maximum of 60, which comes back only in the
  // bidder's own record below.
  assert.deepEqual(
    bidHistory.map(({ current_bid }) => current_bid),
    [bidAmount],
  );
  const own = await house.call('GET', '/api/bidding/lots', undefined, token);
  const [record] = NormalizeUserBiddingAPIResponse(own.body, lot_id).body.lots ?? [];
  assert.deepEqual([record?.max_bid, record?.bidding_status], [60, 'winning']);

  // 'All' is no key of `tabs`, so it lets every lot through. No size is sent either, so the lists
  // come whole and the length can be compared with `total`.
  const ids = { queryType: 'All', responseType: 'Id' };
  const groups = NormalizeUserWinningOutbidAPIResponse(await ask('/api/bidding_lots', ids), 'Id');
  assert.ok(groups.body.winning_lots?.lotIds?.includes(lot_id));
  const watched = NormalizeUserLotAPIResponse(await ask('/api/watchlist', ids), 'Id').body;
  assert.equal(watched.lotIds?.length, watched.total);
});
