/*
 * Reads the replies about bids: the outcome of a submitted one, a lot's history and the user's own
 * maximum. The readers check the reply's shape first and otherwise return a fixed result, which is
 * a server error, an empty history, a bare 400 or a maximum of 0. Texts for the user come from one
 * table of response types.
 */
import { appI18n, translationKeys } from '../../i18n/i18n';
import type { BidHistory, BidResponseType, BidResult } from '../../types/bid';
import { isRecord } from './reply';

const { bidMessage } = translationKeys.singleLot.bid.bidKeys.messages;

/**
 * The satisfies clause makes the compiler ask for a text when a response type is added. Being a
 * Map, it finds nothing for a type such as 'toString', where a plain object would yield an
 * inherited function.
 */
const BID_MESSAGES = new Map<unknown, string>(
  Object.entries({
    HIGHEST_BIDDER: bidMessage.highest,
    OUTBID: bidMessage.outbid,
    // The other bidder came first: the lot is theirs.
    SAME_MAX_BID: bidMessage.outbid,
    INVALID: bidMessage.invalid,
    CONSIGNER_CANNOT_BID: bidMessage.sellerError,
    AUCTION_ENDED: bidMessage.ended,
    CREDIT_LIMIT: bidMessage.creditLimit,
    EXTENDED_BIDDING: bidMessage.extendedBidInfo,
    USER_DISABLED: bidMessage.userDisabled,
    SERVER_ERROR: bidMessage.serverError,
  } satisfies Record<BidResponseType, string>),
);

/** What the user is told about the outcome of a bid. */
export function mapBidMessageTypes(type?: string): string {
  return appI18n.string(BID_MESSAGES.get(type) ?? bidMessage.serverError);
}

export function NormalizeSubmitBidAPIResponse(data?: unknown): BidResult {
  if (!isRecord(data) || !isRecord(data.body)) {
    return { statusCode: 400, message: mapBidMessageTypes('SERVER_ERROR'), type: 'SERVER_ERROR' };
  }
  const { responseType, bidAmount, endTimestamp } = data.body as {
    responseType?: string;
    bidAmount?: number;
    endTimestamp?: string;
  };
  // The status is the reply's own, so an outbid user can get a 200, too: the type tells how the
  // bid went. An unknown type is passed on as sent, with the server error's text.
  return {
    statusCode: data.statusCode as number,
    message: mapBidMessageTypes(responseType),
    type: responseType,
    bidAmount,
    endTimestamp,
  };
}

export function NormalizeBidHistory(data?: unknown): BidHistory {
  const isHistory = isRecord(data) && data.statusCode === 200 && Array.isArray(data.bidHistory);
  return isHistory ? (data as unknown as BidHistory) : { statusCode: 404, bidHistory: [] };
}

export function NormalizeUserMaxBidResponse(data?: unknown): { statusCode: number; bid?: unknown } {
  if (!isRecord(data) || data.statusCode !== 200 || !Array.isArray(data.bid)) {
    return { statusCode: 400 };
  }
  // An empty list gives 200 with an undefined bid, which differs from the 400 of a reply that
  // can't be read.
  return { statusCode: 200, bid: data.bid[0] };
}

export function NormalizeGetUserSecretMaxBid(data?: unknown): { maxBid: number | string } {
  const body = isRecord(data) && data.statusCode === 200 && isRecord(data.body) ? data.body : {};
  return { maxBid: toSentNumber(body.maxBid) };
}

/** A value that reads as a number stays as it was sent. Anything else counts as 0. */
function toSentNumber(value: unknown): number | string {
  // So '1300' stays a text, while 'none' and undefined become 0.
  return Number.isNaN(Number(value)) ? 0 : (value as number | string);
}
