import type { BidHistoryEntry, BidResult, LiveBidMessage } from '../../../types/bid';
import type { Lot } from '../../../types/lot';
import { getNumberOfLiveBids, type LotType, mapLotStatusToTypes } from '../../../utils/lotStates';
import { deepEqual } from '../../../utils/objects';
import { getLotTimestamp, parseTimestamp } from '../../../utils/time';
import { getMinimumBid } from '../bid/bidSteps';

/** What the house knows of the user's bids on the lot. Some lists tell only one of the two. */
export type BidRecord = Pick<Lot, 'max_bid' | 'bidding_status'>;

/**
 * All that a lot's page, or its row in a list, knows of the bidding. It comes from loads, live
 * messages and answers to bids, which overtake each other on their way.
 */
export interface BiddingState {
  /** As it was last loaded. */
  lot?: Lot;
  lotType: LotType;
  /** The lot's end, or the start of a preview lot. */
  timeStamp: string;
  currentBid: number;
  numberOfBids: number;
  history: BidHistoryEntry[];
  record?: BidRecord;
  /** The amount that waits for its confirmation, or 0. */
  userBid: number;
  /** It was taken back, as others have bid so much by now. */
  isUserBidTooLow: boolean;
  /** An amount on its way. Without its answer nobody knows whether it has arrived. */
  sent?: { amount: number; isAnswerLost: boolean };
  ages: Ages;
}

/** When each thing was asked for or heard, to tell which is newer. Nobody sees it. */
interface Ages {
  lot: number;
  history: number;
  record: number;
  /** When a message last told of a price, an end or a state. */
  news: number;
  /** What a message last told of being outbid. */
  outbid?: { at: number; price: number };
}

export type BidAnswer = Pick<BidResult, 'type' | 'bidAmount' | 'endTimestamp'>;

/** What was loaded tells when it was asked for, everything else when it came. */
export type BiddingEvent = { at: number } & (
  | { type: 'lot loaded'; lot: Lot }
  | { type: 'history loaded'; history: BidHistoryEntry[] }
  | { type: 'record loaded'; record?: BidRecord }
  | { type: 'message'; news: LiveBidMessage['value'] }
  | { type: 'amount chosen'; amount: number }
  | { type: 'bid sent'; amount: number }
  | { type: 'bid answered'; amount: number; sentAt: number; answer: BidAnswer }
  | { type: 'answer lost' }
  | { type: 'user changed' }
);

export const nothingKnown: BiddingState = {
  lotType: 'DEFAULT',
  timeStamp: '',
  currentBid: 0,
  numberOfBids: 0,
  history: [],
  userBid: 0,
  isUserBidTooLow: false,
  ages: { lot: 0, history: 0, record: 0, news: 0 },
};

/** The answers after which the user's maximum stands in the books. */
export const acceptedBids = ['HIGHEST_BIDDER', 'OUTBID', 'SAME_MAX_BID'];

export function biddingAfter(state: BiddingState, event: BiddingEvent): BiddingState {
  const { ages } = state;
  const { at } = event;
  switch (event.type) {
    case 'lot loaded':
      return at < ages.lot ? state : withLot(state, event.lot, at);
    case 'history loaded':
      return at < ages.history ? state : withHistory(state, event.history, at);
    case 'record loaded':
      return at < ages.record ? state : withRecord(state, event.record, at);
    case 'message':
      return withNews(state, event.news, at);
    case 'amount chosen':
      return {
        ...state,
        userBid: event.amount && Math.max(event.amount, maximumOf(state)),
        isUserBidTooLow: false,
      };
    case 'bid sent':
      return { ...state, sent: { amount: event.amount, isAnswerLost: false } };
    case 'bid answered':
      return withAnswer(state, event);
    case 'answer lost': {
      const sent = state.sent && { ...state.sent, isAnswerLost: true };
      return { ...state, sent, ages: { ...ages, record: at } };
    }
    case 'user changed': {
      const { record: _, sent: __, ...rest } = state;
      return {
        ...rest,
        userBid: 0,
        isUserBidTooLow: false,
        ages: { ...ages, record: at, outbid: undefined },
      };
    }
  }
}

const maximumOf = ({ record }: BiddingState) => record?.max_bid ?? 0;

/**
 * Whether somebody else must have the lead that the user was last said to have: the price is above
 * all that the user has bid.
 */
export function isOvertaken(state: BiddingState): boolean {
  const { record, sent, currentBid } = state;
  const maximum = maximumOf(state);
  if (record?.bidding_status !== 'winning' || maximum === 0) return false;
  return currentBid > Math.max(maximum, sent?.amount ?? 0);
}

const later = (one: string, other: string) =>
  parseTimestamp(other) > parseTimestamp(one) || !one ? other : one;

/** How far a lot has come. */
const course: LotType[] = ['DEFAULT', 'PREVIEW', 'LIVE', 'EXTENDED'];
const progressOf = (lotType: LotType) => course.indexOf(lotType) + 1 || course.length + 1;

/** A record that was on its way when a message came can't take back what that told. */
function withLot(state: BiddingState, lot: Lot, at: number): BiddingState {
  const known = state.lot;
  const isOutdated = at < state.ages.news;
  const next = { ...state, ages: { ...state.ages, lot: at } };
  if (known && deepEqual(known, lot)) return next;
  next.lot = lot;

  const price = lot.current_price || lot.min_bid_price;
  const isNewPrice =
    known?.current_price !== lot.current_price || known?.min_bid_price !== lot.min_bid_price;
  if (price && isNewPrice) next.currentBid = isOutdated ? Math.max(state.currentBid, price) : price;
  const count = getNumberOfLiveBids(lot, state.history);
  next.numberOfBids = isNewPrice && !isOutdated ? count : Math.max(state.numberOfBids, count);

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
  return withoutLowBid(next);
}

function withoutLowBid(state: BiddingState): BiddingState {
  const { userBid, currentBid, numberOfBids } = state;
  const isEnough = userBid >= getMinimumBid(currentBid, numberOfBids > 0);
  return userBid === 0 || isEnough ? state : { ...state, userBid: 0, isUserBidTooLow: true };
}

function withHistory(state: BiddingState, history: BidHistoryEntry[], at: number): BiddingState {
  const numberOfBids = Math.max(state.numberOfBids, history.length);
  return { ...state, history, numberOfBids, ages: { ...state.ages, history: at } };
}

/** It also tells what became of a bid whose answer was lost. */
function withRecord(state: BiddingState, record: BidRecord = {}, at: number): BiddingState {
  const { record: known, sent, userBid } = state;
  const lost = sent?.isAnswerLost ? sent.amount : 0;
  const hasArrived = lost !== 0 && (record.max_bid ?? 0) >= lost;
  return {
    ...state,
    record: {
      max_bid: record.max_bid ?? known?.max_bid,
      bidding_status: record.bidding_status ?? known?.bidding_status,
    },
    sent: lost ? undefined : sent,
    userBid: hasArrived && userBid === lost ? 0 : userBid,
    ages: { ...state.ages, record: at },
  };
}

/** Each new price is one bid more, and so is the first bid, which may be the opening price. */
function withPrice(state: BiddingState, price: number): BiddingState {
  const isNewBid = price > state.currentBid || state.numberOfBids === 0;
  return {
    ...state,
    currentBid: Math.max(price, state.currentBid),
    numberOfBids: state.numberOfBids + Number(isNewBid),
  };
}

function withNews(state: BiddingState, news: LiveBidMessage['value'], at: number): BiddingState {
  const { type, bid, new_end_timestamp } = news;
  const next = bid ? withPrice(state, bid) : { ...state };
  next.ages = { ...state.ages, news: at };
  if (type === 'EXTENDED_BIDDING') next.lotType = 'EXTENDED';
  if (!bid && new_end_timestamp) next.timeStamp = new_end_timestamp;
  if (type === 'OUTBID') {
    next.record = { ...state.record, bidding_status: 'outbid' };
    next.ages = { ...next.ages, record: at, outbid: { at, price: next.currentBid } };
  }
  if (type === 'AUCTION_ENDED') next.userBid = 0;
  return withoutLowBid(next);
}

function withAnswer(
  state: BiddingState,
  { amount, answer, sentAt, at }: Extract<BiddingEvent, { type: 'bid answered' }>,
): BiddingState {
  const { type = '', bidAmount = 0, endTimestamp } = answer;
  const { news, outbid } = state.ages;
  const isOutdated = sentAt < news;
  const isAccepted = acceptedBids.includes(type);
  const next =
    isAccepted || bidAmount > state.currentBid ? withPrice(state, bidAmount) : { ...state };
  if (bidAmount && !isOutdated) next.currentBid = bidAmount;
  if (endTimestamp) {
    next.timeStamp = isOutdated ? later(state.timeStamp, endTimestamp) : endTimestamp;
  }
  next.userBid = 0;
  next.isUserBidTooLow = false;
  next.sent = undefined;
  if (isAccepted) {
    // Somebody may have bid more by the time that the answer is here.
    const isOutbidSince = outbid && outbid.at > sentAt && outbid.price > bidAmount;
    const isLeading = type === 'HIGHEST_BIDDER' && !isOutbidSince;
    next.record = {
      max_bid: Math.max(amount, maximumOf(state)),
      bidding_status: isLeading ? 'winning' : 'outbid',
    };
    next.ages = { ...state.ages, record: at };
  }
  return next;
}
