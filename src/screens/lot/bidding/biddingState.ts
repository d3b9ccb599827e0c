import type { BidHistoryEntry } from '../../../types/bid';
import type { Lot } from '../../../types/lot';
import { checkForReserve, type LotType } from '../../../utils/lotStates';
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
  /** The price, or 0 while it isn't known. */
  currentBid: number;
  /** It is where the bidding starts: nobody is known to have bid that much. */
  isOpeningPrice: boolean;
  numberOfBids: number;
  /** Missing until it is loaded. */
  history?: BidHistoryEntry[];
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

export const nothingKnown: BiddingState = {
  lotType: 'DEFAULT',
  timeStamp: '',
  currentBid: 0,
  isOpeningPrice: false,
  numberOfBids: 0,
  userBid: 0,
  isUserBidTooLow: false,
  ages: { lot: 0, history: 0, record: 0, news: 0 },
};

/** A count of 0 says something only where the lot or its history tells it. */
export const isCountKnown = ({ lot, history }: BiddingState) =>
  lot?.number_of_bids !== undefined || history !== undefined;

/** Whether the reserve is met. Nothing where there is none, or while nobody knows the price. */
export const getReserveText = ({ currentBid, lot }: BiddingState) =>
  currentBid ? checkForReserve(currentBid, lot?.reserve_amount) : undefined;

export const maximumOf = ({ record }: BiddingState) => record?.max_bid ?? 0;

/**
 * Whether somebody else must have the lead that the user was last said to have: the price is above
 * all that the user has bid.
 */
export function isOvertaken(state: BiddingState): boolean {
  const { record, sent, currentBid } = state;
  const maximum = maximumOf(state);
  if (record?.bidding_status !== 'winning' || maximum === 0) return false;
  const underWay = sent?.isAnswerLost ? 0 : (sent?.amount ?? 0);
  return currentBid > Math.max(maximum, underWay);
}

/** Takes back a chosen amount that is no longer enough. */
export function withoutLowBid(state: BiddingState): BiddingState {
  const { userBid, currentBid, numberOfBids } = state;
  const isEnough = userBid >= getMinimumBid(currentBid, numberOfBids > 0);
  return userBid === 0 || isEnough ? state : { ...state, userBid: 0, isUserBidTooLow: true };
}
