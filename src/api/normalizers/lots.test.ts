/*
 * Feeds small replies to the readers for lots, auctions, banners, bids and the user's own lots.
 * The cases pin down what passes through untouched, what is dropped or converted, and when a reply
 * counts as failed. The results are mostly compared with toEqual, which treats an undefined field
 * like a missing one, so fields that a reader leaves undefined don't show up here.
 */
import { NormalizeAuctionDetailsResponse, NormalizeCarouselImages } from './auctions';
import { NormalizeSubmitBidAPIResponse } from './bids';
import { NormalizeSearchAPIResponse, NormalizeSingleItem } from './lots';
import {
  NormalizeUserBiddingAPIResponse,
  NormalizeUserBiddingPowerAPIResponse,
  NormalizeUserLotAPIResponse,
  NormalizeUserWinningOutbidAPIResponse,
} from './userLots';

test('a search reply keeps what it says, with fields that the app does not know', () => {
  const reply = { statusCode: 200, body: { lots: [{ lot_id: 'a', new_field: 1 }] } };
  // Comparing with the reply itself proves that new_field survives and that nothing is added.
  expect(NormalizeSearchAPIResponse(reply)).toEqual(reply);
  expect(NormalizeSingleItem(NormalizeSearchAPIResponse(reply))?.lot_id).toBe('a');
  expect(NormalizeSingleItem({ body: { lots: [] } })).toBeUndefined();
  // A text in place of the list makes the whole reply a failure, unlike a single bad entry within
  // a list.
  expect(NormalizeSearchAPIResponse({ body: { lots: 'none' } }).statusCode).toBe(400);
});

test('what is no lot is dropped, and a title is a text or none', () => {
  // Of the four entries two remain: null and the bare text are no lots. The title object is left
  // out while its lot stays, and the number 1952 becomes a text.
  const lots = [null, 'none', { lot_id: 'a', title: { en: 'A' } }, { lot_id: 'b', title: 1952 }];
  const shown = [{ lot_id: 'a' }, { lot_id: 'b', title: '1952' }];
  const list = { lots };
  // The same list sits in both places where a search reply can hold lots, so that both are seen to
  // be cleaned.
  expect(NormalizeSearchAPIResponse({ body: list, searchalgolia: list })).toEqual({
    body: { lots: shown },
    searchalgolia: { lots: shown },
  });
  expect(NormalizeUserBiddingAPIResponse(lots).body.lots).toEqual(shown);
  expect(
    NormalizeUserWinningOutbidAPIResponse({ body: { winning_lots: list } }).body.winning_lots,
  ).toEqual({ lots: shown });
});

test('prices that come as texts are prices', () => {
  // The text 'none' must leave min_bid_price out instead of making it 0 or NaN, as a price of 0
  // would look real.
  const lots = [{ lot_id: 'a', current_price: '1250.50', max_bid: '1300', min_bid_price: 'none' }];
  const shown = [{ lot_id: 'a', current_price: 1250.5, max_bid: 1300 }];
  expect(NormalizeSearchAPIResponse({ body: { lots } }).body?.lots).toEqual(shown);
  expect(NormalizeUserBiddingAPIResponse(lots).body.lots).toEqual(shown);
});

test('auctions and banners get what their records lack', () => {
  // A duration of 0 counts as missing and gets the default, which is a text.
  const [auction] = NormalizeAuctionDetailsResponse({
    auctions: [{ auction_id: 'a', auction_slug: 's', extended_bidding_duration: 0 }],
  }).auctions;
  expect(auction).toEqual({ auctionId: 'a', auctionSlug: 's', extendedBiddingDuration: '30' });
  // The empty url falls back to the buy page. The image address is matched loosely, by its scheme
  // and the banner's id.
  expect(NormalizeCarouselImages([{ id: 1, url: '', title: 'T' }]).data).toEqual([
    { id: 1, url: '/buy', title: 'T', src: expect.stringMatching(/^https?:.*1/) },
  ]);
});

/**
 * Shared by three rows below: the server's own error, a code that the app doesn't know and no code
 * at all.
 */
const serverError = 'Sorry, there was an error on our end. Please try again.';

test.each([
  ['HIGHEST_BIDDER', 'You are the highest bidder'],
  ['OUTBID', "You've Been Outbid"],
  ['SAME_MAX_BID', "You've Been Outbid"],
  ['INVALID', 'Invalid bid. Please refresh and try again.'],
  ['CONSIGNER_CANNOT_BID', 'You cannot bid on an item you are selling.'],
  ['AUCTION_ENDED', 'Sorry, this auction has ended'],
  ['CREDIT_LIMIT', 'Please increase your credit to place a bid'],
  ['EXTENDED_BIDDING', 'This lot you bid on has entered extended bidding.'],
  ['USER_DISABLED', 'This account is disabled and will not be able to place a bid'],
  ['SERVER_ERROR', serverError],
  ['BRAND_NEW_CODE', serverError],
  [undefined, serverError],
])('a bid answered with %p tells the user "%s"', (type, message) => {
  const body = { responseType: type, bidAmount: 55, endTimestamp: '2024-05-01T00:00:00Z' };
  // The result names the code type, not responseType, so the old name is taken out of what is
  // expected.
  const { responseType: _, ...rest } = body;
  expect(NormalizeSubmitBidAPIResponse({ statusCode: 200, body })).toEqual({
    statusCode: 200,
    type,
    message,
    ...rest,
  });
});

test('lists of ids and lists of lots have their own forms', () => {
  // The same lots key can hold bare ids or whole lots. The second argument tells which: 'Id' moves
  // them to lotIds, while 'Data' leaves them under lots.
  const list = { lots: ['a', 'b'], total: 2 };
  const ids = { lotIds: ['a', 'b'], total: 2 };
  const reply = { statusCode: 200, body: list };
  expect(NormalizeUserLotAPIResponse(reply, 'Id')).toEqual({ statusCode: 200, body: ids });
  const data = { statusCode: 200, body: { lots: [{ lot_id: 'a' }], total: 1 } };
  expect(NormalizeUserLotAPIResponse(data, 'Data')).toEqual(data);

  const groups = {
    statusCode: 200,
    body: { winning_lots: list, outbid_lots: { lots: [], total: 0 } },
  };
  // An empty group stays in the result with an empty lotIds and a total of 0.
  expect(NormalizeUserWinningOutbidAPIResponse(groups, 'Id')).toEqual({
    statusCode: 200,
    body: { winning_lots: ids, outbid_lots: { lotIds: [], total: 0 } },
  });
  // A body without groups is fine for 'Data' and comes back as it was, but it is a failure for
  // 'Id'.
  expect(NormalizeUserWinningOutbidAPIResponse({ body: {} }, 'Data')).toEqual({ body: {} });
  expect(NormalizeUserWinningOutbidAPIResponse({ body: {} }, 'Id').statusCode).toBe(400);
});

test('a failure that a service wraps into a good reply stays a failure', () => {
  const reply = { statusCode: 500, body: { message: 'Internal error' } };
  // The service's 500 isn't passed on: callers see 400.
  expect(NormalizeUserLotAPIResponse(reply, 'Id').statusCode).toBe(400);
});

test('the bidding list can be narrowed to one lot', () => {
  const lots = [{ lot_id: '1' }, { lot_id: '2', max_bid: 5 }];
  expect(NormalizeUserBiddingAPIResponse(lots).body.lots).toEqual(lots);
  expect(NormalizeUserBiddingAPIResponse(lots, '2').body.lots).toEqual([lots[1]]);
  // A lot that isn't in the list gives an empty 200, not a failure.
  expect(NormalizeUserBiddingAPIResponse(lots, '3')).toEqual({
    statusCode: 200,
    body: { lots: [] },
  });
});

test('bidding power is missing where it reads as no number', () => {
  // The limit 'none' is left out, not set to 0, so an unknown limit can't pass for a limit of
  // nothing. The text '250' becomes a number.
  const body = { credit_limit: 'none', bidding_power: '250' };
  expect(NormalizeUserBiddingPowerAPIResponse({ statusCode: 200, body })).toEqual({
    statusCode: 200,
    body: { bidding_power: 250 },
  });
});
