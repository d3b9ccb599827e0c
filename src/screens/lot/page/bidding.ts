import type { BidHistoryEntry, BidResult, LiveBidMessage } from '../../../types/bid';
import type { Lot } from '../../../types/lot';
import { type LotType, mapLotStatusToTypes } from '../../../utils/lotStates';
import { deepEqual } from '../../../utils/objects';
import { getLotTimestamp, parseTimestamp } from '../../../utils/time';
import { getMinimumBid } from '../bid/bidSteps';

/** What the server knows of the user's bids on the lot. */
export type BidRecord = Pick<Lot, 'max_bid' | 'bidding_status'>;

/**
 * All that the lot page knows of the bidding. It comes from loads, live messages and answers to
 * bids, which overtake each other on their way.
 */
export interface BiddingState {
  /** As it was last loaded. */
  lot?: Lot;
  lotType: LotType;
  /** The lot's end, or the start of a preview lot. */
  timeStamp: string;
  currentBid: number;
  /** When a message last told of a price, an end or a state. */
  newsAt: number;

  history: BidHistoryEntry[];
  historyAt: number;

  record?: BidRecord;
  recordAt: number;
  /** What a message last told of being outbid. */
  outbid?: { at: number; price: number };
  /** A bid was seen on this page, whatever the lot's record says. */
  userQuickBid: boolean;

  /** The amount that waits for its confirmation, or 0. */
  userBid: number;
  /** An amount that was sent without an answer: nobody knows yet whether it has arrived. */
  lostBid: number;
}

type BidAnswer = Pick<BidResult, 'type' | 'bidAmount' | 'endTimestamp'>;

/** What was loaded tells when it was asked for, everything else when it came. */
export type BiddingEvent = { at: number } & (
  | { type: 'lot loaded'; lot: Lot }
  | { type: 'history loaded'; history: BidHistoryEntry[] }
  | { type: 'record loaded'; record?: BidRecord }
  | { type: 'message'; news: LiveBidMessage['value'] }
  | { type: 'amount chosen'; amount: number }
  | { type: 'bid answered'; amount: number; sentAt: number; answer: BidAnswer }
  | { type: 'answer lost'; amount: number }
  | { type: 'user changed' }
);

export const nothingKnown: BiddingState = {
  lotType: 'DEFAULT',
  timeStamp: '',
  currentBid: 0,
  newsAt: 0,
  history: [],
  historyAt: 0,
  recordAt: 0,
  userQuickBid: false,
  userBid: 0,
  lostBid: 0,
};

/** The answers after which the user's maximum stands in the books. */
export const acceptedBids = ['HIGHEST_BIDDER', 'OUTBID', 'SAME_MAX_BID'];

export function biddingAfter(state: BiddingState, event: BiddingEvent): BiddingState {
  switch (event.type) {
    case 'lot loaded':
      return withLot(state, event.lot, event.at < state.newsAt);
    case 'history loaded':
      if (event.at < state.historyAt) return state;
      return { ...state, history: event.history, historyAt: event.at };
    case 'record loaded':
      return event.at < state.recordAt ? state : withRecord(state, event.record, event.at);
    case 'message':
      return withNews(state, event.news, event.at);
    case 'amount chosen':
      return { ...state, userBid: Math.max(event.amount, state.record?.max_bid ?? 0) };
    case 'bid answered':
      return withAnswer(state, event);
    case 'answer lost':
      return { ...state, lostBid: event.amount, recordAt: event.at };
    case 'user changed': {
      const { record: _, outbid: __, ...rest } = state;
      return { ...rest, recordAt: event.at, userBid: 0, lostBid: 0 };
    }
  }
}

const later = (one: string, other: string) =>
  parseTimestamp(other) > parseTimestamp(one) || !one ? other : one;

/** How far a lot has come. */
const course: LotType[] = ['DEFAULT', 'PREVIEW', 'LIVE', 'EXTENDED'];
const progressOf = (lotType: LotType) => course.indexOf(lotType) + 1 || course.length + 1;

/** An outdated record was on its way when a message came: it can't take back what that told. */
function withLot(state: BiddingState, lot: Lot, isOutdated: boolean): BiddingState {
  const known = state.lot;
  if (known && deepEqual(known, lot)) return state;
  const next = { ...state, lot };

  const price = lot.current_price || lot.min_bid_price;
  const isNewPrice =
    known?.current_price !== lot.current_price || known?.min_bid_price !== lot.min_bid_price;
  if (price && isNewPrice) next.currentBid = isOutdated ? Math.max(state.currentBid, price) : price;
  const isOvertaken = next.currentBid > state.currentBid;
  if (isOvertaken && state.userBid < getMinimumBid(next.currentBid, true)) next.userBid = 0;

  const isNewCourse =
    known?.status !== lot.status ||
    known?.start_timestamp !== lot.start_timestamp ||
    known?.end_timestamp !== lot.end_timestamp;
  if (isNewCourse) {
    const lotType = mapLotStatusToTypes(lot.status);
    const isBehind = isOutdated && progressOf(lotType) < progressOf(state.lotType);
    next.lotType = isBehind ? state.lotType : lotType;
    const timeStamp = getLotTimestamp(next.lotType, lot.end_timestamp, lot.start_timestamp);
    const wasRunning = isOutdated && progressOf(state.lotType) > progressOf('PREVIEW');
    next.timeStamp = wasRunning ? later(state.timeStamp, timeStamp) : timeStamp;
  }
  return next;
}

function withRecord(state: BiddingState, record: BidRecord | undefined, at: number): BiddingState {
  const hasArrived = state.lostBid !== 0 && record?.max_bid === state.lostBid;
  return {
    ...state,
    record: record ?? state.record,
    recordAt: at,
    lostBid: 0,
    userBid: hasArrived && state.userBid === state.lostBid ? 0 : state.userBid,
  };
}

function withNews(state: BiddingState, news: LiveBidMessage['value'], at: number): BiddingState {
  const { type, bid, new_end_timestamp } = news;
  const next = { ...state, newsAt: at };
  if (type === 'EXTENDED_BIDDING') next.lotType = 'EXTENDED';
  if (bid) {
    next.userQuickBid = true;
    next.currentBid = Math.max(state.currentBid, bid);
  } else if (new_end_timestamp) {
    next.timeStamp = new_end_timestamp;
  }
  if (type === 'OUTBID') {
    next.record = { ...state.record, bidding_status: 'outbid' };
    next.recordAt = at;
    next.outbid = { at, price: next.currentBid };
  }
  const isAccepted =
    type !== 'AUCTION_ENDED' && state.userBid >= getMinimumBid(next.currentBid, next.userQuickBid);
  if (!isAccepted) next.userBid = 0;
  return next;
}

function withAnswer(
  state: BiddingState,
  { amount, answer, sentAt, at }: Extract<BiddingEvent, { type: 'bid answered' }>,
): BiddingState {
  const { type = '', bidAmount, endTimestamp } = answer;
  const isOutdated = sentAt < state.newsAt;
  const next = { ...state, userBid: 0, lostBid: 0 };
  if (bidAmount) {
    next.currentBid = isOutdated ? Math.max(state.currentBid, bidAmount) : bidAmount;
  }
  if (endTimestamp) {
    next.timeStamp = isOutdated ? later(state.timeStamp, endTimestamp) : endTimestamp;
  }
  if (acceptedBids.includes(type)) {
    // Somebody may have bid more by the time that the answer is here.
    const { outbid } = state;
    const isOvertaken = outbid && outbid.at > sentAt && outbid.price > (bidAmount ?? 0);
    const isLeading = type === 'HIGHEST_BIDDER' && !isOvertaken;
    next.userQuickBid = true;
    next.recordAt = at;
    next.record = {
      max_bid: Math.max(amount, state.record?.max_bid ?? 0),
      bidding_status: isLeading ? 'winning' : 'outbid',
    };
  }
  return next;
}
