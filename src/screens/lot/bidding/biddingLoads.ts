import type { BidHistoryEntry } from '../../../types/bid';
import type { Lot } from '../../../types/lot';
import { getNumberOfLiveBids, type LotType, mapLotStatusToTypes } from '../../../utils/lotStates';
import { deepEqual } from '../../../utils/objects';
import { getLotTimestamp, parseTimestamp } from '../../../utils/time';
import { type BiddingState, type BidRecord, withoutLowBid } from './biddingState';

/** The later one of two ends. */
export const later = (one: string, other: string) =>
  parseTimestamp(other) > parseTimestamp(one) || !one ? other : one;

/** How far a lot has come. */
const course: LotType[] = ['DEFAULT', 'PREVIEW', 'LIVE', 'EXTENDED'];
const progressOf = (lotType: LotType) => course.indexOf(lotType) + 1 || course.length + 1;

/** What has been bid, as far as the record tells. */
const bidOf = (lot?: Lot) => lot?.current_price || lot?.final_price;

/** A record that was on its way when a message came can't take back what that told. */
export function withLot(state: BiddingState, lot: Lot, at: number): BiddingState {
  const known = state.lot;
  const isOutdated = at < state.ages.news;
  const next = { ...state, ages: { ...state.ages, lot: at } };
  if (known && deepEqual(known, lot)) return next;
  next.lot = lot;

  const price = bidOf(lot) || lot.min_bid_price;
  const isNewPrice = bidOf(known) !== bidOf(lot) || known?.min_bid_price !== lot.min_bid_price;
  if (price && isNewPrice && !(isOutdated && price <= state.currentBid)) {
    next.currentBid = price;
    next.isOpeningPrice = !bidOf(lot);
  }
  const counted = getNumberOfLiveBids(lot, state.history);
  // A price that was bid took a bid, also where nobody tells how many there were.
  const count = lot.number_of_bids === undefined && bidOf(lot) ? Math.max(counted, 1) : counted;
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

export function withHistory(
  state: BiddingState,
  history: BidHistoryEntry[],
  at: number,
): BiddingState {
  const numberOfBids = Math.max(state.numberOfBids, history.length);
  return { ...state, history, numberOfBids, ages: { ...state.ages, history: at } };
}

/** It also tells of a bid whose answer was lost, once that has arrived. */
export function withRecord(state: BiddingState, record: BidRecord = {}, at: number): BiddingState {
  const { record: known, sent, userBid } = state;
  const lost = sent?.isAnswerLost ? sent.amount : 0;
  const hasArrived = lost !== 0 && (record.max_bid ?? 0) >= lost;
  return {
    ...state,
    record: {
      max_bid: record.max_bid ?? known?.max_bid,
      bidding_status: record.bidding_status ?? known?.bidding_status,
    },
    sent: hasArrived ? undefined : sent,
    userBid: hasArrived && userBid === lost ? 0 : userBid,
    ages: { ...state.ages, record: at },
  };
}
