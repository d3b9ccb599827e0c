/*
 * Works out what is known of the bidding on one lot after an event, as a step from one state to
 * the next that leaves the old state untouched. The `tell` of a bidding puts its events through
 * `biddingAfter`, which drops loads older than what they would replace and hands messages and
 * answers to helpers that fill a fresh copy. The times in `ages` decide between reports that
 * overtake each other, so all events have to take their times from the same clock.
 */
import type { BidHistoryEntry, BidResult, LiveBidMessage } from '../../../types/bid';
import type { Lot } from '../../../types/lot';
import { later, withHistory, withLot, withRecord } from './biddingLoads';
import { type BiddingState, type BidRecord, maximumOf, withoutLowBid } from './biddingState';

export type BidAnswer = Pick<BidResult, 'type' | 'bidAmount' | 'endTimestamp' | 'failure'>;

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

/** The answers after which the user's maximum stands in the books. */
export const acceptedBids = ['HIGHEST_BIDDER', 'OUTBID', 'SAME_MAX_BID'];

export function biddingAfter(state: BiddingState, event: BiddingEvent): BiddingState {
  const { ages } = state;
  const { at } = event;
  switch (event.type) {
    case 'lot loaded':
      // A lot asked for at 5 can't replace one asked for at 8, even if it arrives last. Equal
      // times pass, which lets a load at 0 fill the empty state.
      return at < ages.lot ? state : withLot(state, event.lot, at);
    case 'history loaded':
      return at < ages.history ? state : withHistory(state, event.history, at);
    case 'record loaded':
      return at < ages.record ? state : withRecord(state, event.record, at);
    case 'message':
      return withNews(state, event.news, at);
    case 'amount chosen':
      // An amount of 0 stays 0 and clears the choice. One below the user's own maximum is raised
      // to it: with a maximum of 200, choosing 150 gives 200.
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
      // The new age shuts out records that were asked for before the answer was lost, so the lost
      // bid is looked for only in a later one.
      return { ...state, sent, ages: { ...ages, record: at } };
    }
    case 'user changed': {
      // A record that was asked for on behalf of the previous user is older than the age set here,
      // so it can't bring their bids back.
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

/** Each new price is one bid more, and so is the first bid, which may be the opening price. */
function withPrice(state: BiddingState, price: number): BiddingState {
  const isNewBid = price > state.currentBid || state.numberOfBids === 0;
  return {
    ...state,
    currentBid: Math.max(price, state.currentBid),
    isOpeningPrice: false,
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
    // The price is read after `withPrice` has run, so it is the higher one of the message's bid
    // and the price known before.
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
  // With no message since the bid went out, the answer's price stands even where it is lower: 120
  // becomes 110. After a message the price can only rise.
  if (bidAmount && !isOutdated) next.currentBid = bidAmount;
  if (endTimestamp) {
    next.timeStamp = isOutdated ? later(state.timeStamp, endTimestamp) : endTimestamp;
  }
  next.isUserBidTooLow = false;
  next.sent = undefined;
  // Any other refusal leaves the amount where it was, and so does the answer to another one.
  const isSettled = isAccepted || type === 'CREDIT_LIMIT';
  // An amount chosen meanwhile, say 225 while 200 was on its way, is kept.
  if (isSettled && state.userBid === amount) next.userBid = 0;
  if (isAccepted) {
    // Somebody may have bid more by the time that the answer is here.
    const isOutbidSince = outbid && outbid.at >= sentAt && outbid.price > bidAmount;
    // An answer that leads at 110 still leads if a message told of 105 since the sending, but not
    // if it told of 120.
    const isLeading = type === 'HIGHEST_BIDDER' && !isOutbidSince;
    next.record = {
      max_bid: Math.max(amount, maximumOf(state)),
      bidding_status: isLeading ? 'winning' : 'outbid',
    };
    next.ages = { ...state.ages, record: at };
  }
  return withoutLowBid(next);
}
