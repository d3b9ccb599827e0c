import type { Lot } from './lot';

/** A maximum bid, as it is sent. */
export interface BidRequest {
  lot_id: string;
  lot_number: number;
  auction_id: string;
  maximum_bid: number;
  bid_type: 'Maximum';
  min_bid_price: number;
  increment_value: number;
  platform: string;
  version?: string;
  /** Marks the bids of a bulk bid. */
  tag?: 'Bulk';
}

export type BidResponseType =
  | 'HIGHEST_BIDDER'
  | 'OUTBID'
  | 'SAME_MAX_BID'
  | 'INVALID'
  | 'CONSIGNER_CANNOT_BID'
  | 'AUCTION_ENDED'
  | 'CREDIT_LIMIT'
  | 'EXTENDED_BIDDING'
  | 'USER_DISABLED'
  | 'SERVER_ERROR';

/** The answer to a maximum bid. */
export interface BidResult {
  statusCode: number;
  /** What the user is told. */
  message: string;
  /** A `BidResponseType`, or a code that this version of the app doesn't know. */
  type?: string;
  /** The lot's current bid after this one. */
  bidAmount?: number;
  endTimestamp?: string;
  /** The house hasn't judged the bid: it never will, or it may still do so. */
  failure?: 'refused' | 'lost';
}

export type BulkBidStatus =
  'WINNING' | 'OUTBID' | 'LOW_BID' | 'NOT_ALLOWED' | 'BID_ERROR' | 'UNKNOWN';

export interface PlacedBulkBid {
  lotId: string;
  bidAmount: number;
  bidStatus: BulkBidStatus;
}

/** What became of bids that were placed together. */
export interface BulkBidResult {
  winning: PlacedBulkBid[];
  outbid: PlacedBulkBid[];
  lowBid: PlacedBulkBid[];
  notAllowed: PlacedBulkBid[];
  bidError: PlacedBulkBid[];
  /** Nobody can tell what became of these. */
  unknown: PlacedBulkBid[];
}

export interface BidHistoryEntry {
  current_bid?: number;
  timestamp: string;
}

export interface BidHistory {
  statusCode: number;
  bidHistory: BidHistoryEntry[];
}

export type LiveBidType =
  | 'OUTBID'
  | 'AUCTION_ENDED'
  | 'WINNER'
  | 'EXTENDED_BIDDING'
  | 'BID_UPDATE'
  | 'END_TIMESTAMP_CHANGED';

/** News about one lot. It carries a bid or a new end, never both. */
export interface LiveBidMessage {
  value: {
    type: LiveBidType;
    lot_id: string;
    bid?: number;
    new_end_timestamp?: string;
  };
}

/** A live subscription that failed reaches its subscriber in this form. */
export interface LiveBidError {
  error: { errorCode: number };
}

/** Ids of lots, from a list that was asked for with the response type "Id". */
export interface LotIdList {
  lotIds?: string[];
  total?: number;
}

/** One of the user's lot lists: ids or whole lots, by what was asked for. */
export interface UserLotList extends LotIdList {
  lots?: Lot[];
}

export interface UserLotResponse {
  statusCode: number;
  body: UserLotList;
}

export interface WinningOutbidResponse {
  statusCode: number;
  body: { winning_lots?: UserLotList; outbid_lots?: UserLotList };
}

/** What to list of the user's lots. */
export interface UserLotQuery {
  queryType?: string;
  sortType?: string;
  responseType?: 'Id' | 'Data';
  auctionType?: string;
  from?: number;
  size?: number;
}

export interface BiddingLotQuery {
  queryType?: string;
  sortType?: string;
  slug?: string;
  /** Keeps only this lot of the answer. */
  lotId?: string;
}
