/*
 * Collects maximum bids in a queue where a lot has one entry: a new bid for a queued lot takes the
 * old one's place, and a bid for another lot goes to the end. The queue is an empty array from the
 * start and after a reset, so readers need no check for undefined.
 */
import { ActionTypes, type StoreAction } from '../actionTypes';

/** A maximum bid that waits to be submitted together with others. */
export interface QueuedBid {
  lotId: string;
  /** In US dollars. */
  bidAmount: number;
}

export interface BulkBidState {
  /** At most one bid for each lot. */
  bidQueue: QueuedBid[];
}

export interface BulkBidDetails {
  ADD_BID_TO_QUEUE: { bid: QueuedBid };
  REMOVE_BID_FROM_QUEUE: { bid: Pick<QueuedBid, 'lotId'> };
  RESET_BULK_BID_QUEUE: undefined;
}

const initialState: BulkBidState = { bidQueue: [] };

export function bulkBidReducer(
  state: BulkBidState = initialState,
  action: StoreAction<BulkBidDetails>,
): BulkBidState {
  switch (action.type) {
    case ActionTypes.ADD_BID_TO_QUEUE: {
      const bid = action.details?.bid;
      // An amount of 0 is falsy and is turned away like a missing bid; an earlier bid for the lot
      // then stays queued.
      if (!bid?.lotId || !bid.bidAmount) return state;
      const isQueued = state.bidQueue.some(({ lotId }) => lotId === bid.lotId);
      // With A at 100 and B at 50 queued, a bid of 120 for A gives A at 120, then B at 50: the
      // position stays.
      const bidQueue = isQueued
        ? state.bidQueue.map((queued) => (queued.lotId === bid.lotId ? bid : queued))
        : [...state.bidQueue, bid];
      return { ...state, bidQueue };
    }
    case ActionTypes.REMOVE_BID_FROM_QUEUE: {
      const removedId = action.details?.bid?.lotId;
      return { ...state, bidQueue: state.bidQueue.filter(({ lotId }) => lotId !== removedId) };
    }
    case ActionTypes.RESET_BULK_BID_QUEUE:
      return { ...state, bidQueue: [] };
    default:
      return state;
  }
}
