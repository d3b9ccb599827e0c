/*
 * Keeps the auction lot on the screen, lots like it, its bid history and the user's maximum bid.
 * The four records load, fail and reset apart, so a failed history doesn't take the lot away. None
 * of them notes which lot it was loaded for: a newly loaded lot leaves the other three as they
 * were, and they need their own resets or loads when the screen moves to another lot.
 */
import type { BidHistoryEntry } from '../../types/bid';
import type { Lot } from '../../types/lot';
import {
  ActionTypes,
  CLEAR_SESSION,
  type ClearSessionAction,
  type StoreAction,
} from '../actionTypes';
import { failed, type LoadError } from './loadError';
import { type SimilarLots, type SimilarLotsDetails, similarLotsAfter } from './similarLots';

export interface UserMaxBid {
  maximum_bid: number;
  timestamp: string;
}

export interface SingleItemState {
  lotItem?: { Lot?: Lot } & LoadError;
  similarLots?: SimilarLots;
  bidHistory?: { history?: BidHistoryEntry[] } & LoadError;
  userMaxBid?: { maxBid?: UserMaxBid } & LoadError;
}

export interface SingleItemDetails extends SimilarLotsDetails {
  ADD_SINGLE_ITEM_DATA: { singleItemData?: Lot };
  ERROR_SINGLE_ITEM_DATA: { errorMessage?: string };
  RESET_SINGLE_ITEM_DATA: undefined;
  ADD_BID_HISTORY_DATA: { bidHistory?: BidHistoryEntry[] };
  ERROR_BID_HISTORY_DATA: { errorMessage?: string };
  RESET_BID_HISTORY_DATA: undefined;
  ADD_USER_MAX_BID_DATA: { userMaxBid?: UserMaxBid };
  ERROR_USER_MAX_BID_DATA: { errorMessage?: string };
  RESET_USER_MAX_BID_DATA: undefined;
}

export function singleItemReducer(
  state: SingleItemState = {},
  action: StoreAction<SingleItemDetails> | ClearSessionAction,
): SingleItemState {
  switch (action.type) {
    case ActionTypes.ADD_SINGLE_ITEM_DATA: {
      const lot = action.details?.singleItemData;
      // The spread gives the slice its own top-level object. A payload without a lot changes
      // nothing, so an earlier lot or error stays.
      return lot ? { ...state, lotItem: { Lot: { ...lot }, showError: false } } : state;
    }
    case ActionTypes.ERROR_SINGLE_ITEM_DATA:
      return { ...state, lotItem: failed(action.details) };
    case ActionTypes.RESET_SINGLE_ITEM_DATA:
      // With neither a lot nor an error, the record reads as not loaded yet.
      return { ...state, lotItem: { showError: false, errorMessage: '' } };

    case ActionTypes.ADD_SIMILAR_LOT_DATA:
    case ActionTypes.ERROR_SIMILAR_LOT_DATA:
    case ActionTypes.RESET_SIMILAR_LOT_DATA:
      return { ...state, similarLots: similarLotsAfter(action) };

    case ActionTypes.ADD_BID_HISTORY_DATA: {
      // A missing history counts as a successful load without bids.
      const history = action.details?.bidHistory ?? [];
      return { ...state, bidHistory: { history, showError: false } };
    }
    case ActionTypes.ERROR_BID_HISTORY_DATA:
      // A failure leaves history undefined, while a lot without bids has an empty array.
      return { ...state, bidHistory: failed(action.details) };
    case ActionTypes.RESET_BID_HISTORY_DATA:
      return { ...state, bidHistory: { history: [], showError: false } };

    case ActionTypes.ADD_USER_MAX_BID_DATA:
      // A load that finds no maximum bid is still a success: maxBid is undefined and showError
      // false, so the flag alone tells it from a failure.
      return {
        ...state,
        userMaxBid: { maxBid: action.details?.userMaxBid, showError: false },
      };
    case ActionTypes.ERROR_USER_MAX_BID_DATA:
      return { ...state, userMaxBid: failed(action.details) };
    case ActionTypes.RESET_USER_MAX_BID_DATA:
      return { ...state, userMaxBid: { showError: false } };

    case CLEAR_SESSION:
      // The maximum bid belongs to the user, so its whole record goes; the lot and its history
      // stay on the screen.
      return { ...state, userMaxBid: undefined };
    default:
      return state;
  }
}
