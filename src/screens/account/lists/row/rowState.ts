import type { BidResult, LiveBidMessage } from '../../../../types/bid';
import type { Lot } from '../../../../types/lot';
import { whenToUpdateBidFromMQTT } from '../../../../utils/liveUpdates';
import {
  type LotType,
  mapApiTypesToUser,
  mapLotStatusToTypes,
  type UserLotType,
} from '../../../../utils/lotStates';
import { getLotTimestamp, parseTimestamp } from '../../../../utils/time';
import { acceptedBids } from '../../../lot/page/bidding';
import { fitStanding, isLeading } from './standing';

/** What a row of the user's lists shows of its lot. */
export interface ShownLot {
  /** As it was last loaded, but for the number of bids. */
  lot: Lot;
  lotType: LotType;
  /** The lot's end, or the start of a preview lot. */
  timeStamp: string;
  currentPrice: number;
  /** The signed-in user's, where the list or a message has told it. */
  standing?: UserLotType;
  /** The user's own maximum bid, or 0. */
  maxBid: number;
}

/**
 * The same with its age. It comes from the list, from live messages and from answers to bids, which
 * overtake each other on their way.
 */
export interface RowState extends ShownLot {
  /** When the lot's record was asked for. */
  recordAt: number;
  /** When a message or the answer to a bid last told something. */
  newsAt: number;
  /** When a message last told that somebody else leads, and with what price. */
  outbid?: { at: number; price: number };
}

/** What was loaded tells when it was asked for, everything else when it came. */
export type RowEvent = { at: number } & (
  | { type: 'record'; lot: Lot; standing?: UserLotType }
  | { type: 'maximum'; maxBid: number }
  | { type: 'message'; news: LiveBidMessage['value'] }
  | { type: 'bid answered'; amount: number; sentAt: number; answer: Partial<BidResult> }
);

export function startRow(lot: Lot, standing?: UserLotType): RowState {
  const lotType = mapLotStatusToTypes(lot.status);
  return {
    lot,
    recordAt: 0,
    lotType,
    timeStamp: getLotTimestamp(lotType, lot.end_timestamp, lot.start_timestamp),
    currentPrice: lot.current_price || lot.min_bid_price || 0,
    standing,
    maxBid: lot.max_bid ?? 0,
    newsAt: 0,
  };
}

export function rowAfter(state: RowState, event: RowEvent): RowState {
  switch (event.type) {
    case 'record':
      return event.at < state.recordAt ? state : withRecord(state, event);
    case 'maximum': {
      const isKnown = event.maxBid === state.maxBid || event.at < state.newsAt;
      return isKnown ? state : { ...state, maxBid: event.maxBid };
    }
    case 'message':
      return withMessage(state, event.news, event.at);
    case 'bid answered':
      return withAnswer(state, event);
  }
}

type EventOf<Type> = Extract<RowEvent, { type: Type }>;

/** A record that was on its way when news came can't take back what these told. */
function withRecord(state: RowState, { lot, standing, at }: EventOf<'record'>): RowState {
  const isOutdated = at < state.newsAt;
  const lotType = mapLotStatusToTypes(lot.status);
  const hasNewTime = lotType !== state.lotType || lot.has_end_timestamp_changed;
  const price = lot.current_price || state.currentPrice;
  const currentPrice = isOutdated ? Math.max(price, state.currentPrice) : price;
  // Whoever led may not lead any more at a price that no message has told.
  const isStillTrue = currentPrice === state.currentPrice || !isLeading(state.standing);
  const ownStanding = isStillTrue ? fitStanding(state.standing, lotType) : undefined;
  return {
    ...state,
    lot,
    recordAt: at,
    lotType,
    timeStamp: hasNewTime
      ? getLotTimestamp(lotType, lot.end_timestamp, lot.start_timestamp)
      : state.timeStamp,
    currentPrice,
    standing: isOutdated ? fitStanding(state.standing, lotType) : (standing ?? ownStanding),
    maxBid: isOutdated ? state.maxBid : (lot.max_bid ?? state.maxBid),
  };
}

/** Each new price is a bid more, and so is the first bid, which may be the opening price. */
function withPrice(state: RowState, price: number): RowState {
  const { lot, currentPrice } = state;
  const count = lot.number_of_bids ?? 0;
  if (price <= currentPrice && count > 0) return state;
  return {
    ...state,
    currentPrice: Math.max(price, currentPrice),
    lot: { ...lot, number_of_bids: count + 1 },
  };
}

function withMessage(state: RowState, news: LiveBidMessage['value'], at: number): RowState {
  const { type, bid, new_end_timestamp } = news;
  if (!whenToUpdateBidFromMQTT(type)) return state;
  const next = { ...state, newsAt: at };
  if (type === 'EXTENDED_BIDDING') {
    next.lotType = 'EXTENDED';
    next.standing = fitStanding(state.standing, 'EXTENDED');
  }
  if (type === 'OUTBID' && state.standing !== 'CONSIGNER') {
    next.standing = mapApiTypesToUser('OUTBID', state.lotType);
    next.outbid = { at, price: bid ?? 0 };
  }
  if (bid) return withPrice(next, bid);
  return new_end_timestamp ? { ...next, timeStamp: new_end_timestamp } : next;
}

function withAnswer(state: RowState, event: EventOf<'bid answered'>): RowState {
  const { amount, answer, sentAt, at } = event;
  const { type = '', bidAmount, endTimestamp } = answer;
  const next = bidAmount ? withPrice(state, bidAmount) : state;
  const isLater = parseTimestamp(endTimestamp) > parseTimestamp(state.timeStamp);
  const timeStamp = endTimestamp && isLater ? endTimestamp : state.timeStamp;
  if (!acceptedBids.includes(type)) return { ...next, timeStamp };

  // Somebody may have bid more by the time that the answer is here.
  const { outbid } = state;
  const isOvertaken = outbid && outbid.at > sentAt && outbid.price > (bidAmount ?? 0);
  const leads = type === 'HIGHEST_BIDDER' && !isOvertaken;
  return {
    ...next,
    timeStamp,
    newsAt: at,
    standing: mapApiTypesToUser(leads ? type : 'OUTBID', state.lotType),
    maxBid: Math.max(amount, state.maxBid),
  };
}
