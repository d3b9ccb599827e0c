/*
 * Holds what several screens need to know of the user: the outcome of the last bid, the lists that
 * mark lot cards, and the payment and shipping flags. A list load arrives as an object keyed by
 * list name. layOver combines the named lists with what is known of them, and withLists writes
 * them beside the lists that were not named. A success drops the stored failure first, while a
 * failure keeps the known lots and ids. Clearing the session drops everything.
 */
import type { UserLotList } from '../../types/bid';
import type { Lot } from '../../types/lot';
import {
  ActionTypes,
  CLEAR_SESSION,
  type ClearSessionAction,
  type StoreAction,
} from '../actionTypes';
import type { LoadError } from './loadError';

/** The outcome of the last maximum bid. */
export interface BidData extends LoadError {
  message?: string;
  type?: string;
  bidPlaced: boolean;
}

/** The loads with ids and with whole lots fill the same list. */
export type UserLots = UserLotList & LoadError;

/** The signed-in user's lists, by which every lot card is marked. */
export interface UserLotInfo {
  watchlistLots?: UserLots;
  sellerLots?: UserLots;
  winningLots?: UserLots;
  outbidLots?: UserLots;
  biddingLots?: UserLots;
}

export interface CommonState {
  BidData?: BidData;
  userInfo?: { userLotInfo?: UserLotInfo };
  hasPayment?: boolean;
  hasShipping?: boolean;
}

interface BidOutcome {
  bidData?: { message?: string; type?: string };
}

/**
 * Pick keeps the lists optional, so a payload for winning and outbid lots may carry just one of
 * them; the other then stays as it is.
 */
interface ListsOf<List extends keyof UserLotInfo> {
  allLots?: Pick<UserLotInfo, List>;
}

export interface CommonDetails {
  ADD_BID_DATA: BidOutcome;
  ERROR_BID_DATA: BidOutcome;
  RESET_BID_DATA: undefined;
  ADD_TO_WATCHLIST: { watchlistLot?: Lot };
  REMOVE_FROM_WATCHLIST: { removeWatchListId?: string };
  ADD_USER_WATCHLIST_DETAILS: ListsOf<'watchlistLots'>;
  ERROR_USER_WATCHLIST_DETAILS: ListsOf<'watchlistLots'>;
  ADD_USER_SELLER_ID: ListsOf<'sellerLots'>;
  ERROR_USER_SELLER_ID: ListsOf<'sellerLots'>;
  ADD_USER_WINNING_OUTBID_DETAILS: ListsOf<'winningLots' | 'outbidLots'>;
  ERROR_USER_WINNING_OUTBID_DETAILS: ListsOf<'winningLots' | 'outbidLots'>;
  ADD_USER_BIDDING_DETAILS: ListsOf<'biddingLots'>;
  ERROR_USER_BIDDING_DETAILS: ListsOf<'biddingLots'>;
  CHECK_PAYMENT_DETAILS: { hasPayment?: boolean };
  CHECK_SHIPPING_DETAILS: { hasShipping?: boolean };
}

const initialState: CommonState = {};

export function commonReducer(
  state: CommonState = initialState,
  action: StoreAction<CommonDetails> | ClearSessionAction,
): CommonState {
  switch (action.type) {
    case ActionTypes.ADD_BID_DATA: {
      const bid = action.details?.bidData;
      // Without bid data the earlier outcome stays, so no success is recorded that nobody
      // reported.
      if (!bid) return state;
      const { message, type } = bid;
      return { ...state, BidData: { message, bidPlaced: true, showError: false, type } };
    }
    case ActionTypes.ERROR_BID_DATA: {
      const bid = action.details?.bidData;
      if (!bid) return state;
      // The record is written anew rather than spread over the old one, so the message and type of
      // an earlier success don't linger beside the error.
      return {
        ...state,
        BidData: { showError: true, errorMessage: bid.message, bidPlaced: false },
      };
    }
    case ActionTypes.RESET_BID_DATA:
      return { ...state, BidData: { bidPlaced: false, showError: false } };

    case ActionTypes.ADD_TO_WATCHLIST: {
      const lot = action.details?.watchlistLot;
      if (!lot) return state;
      // Taking the lot out first keeps the ids unique: with ids a and b, adding a again gives b,
      // a, and the list holds the newer data of a.
      const { lots, lotIds } = watchlistWithout(state, lot.lot_id);
      // The watchlist record is replaced whole, so the failure of an earlier load goes with it.
      return withLists(state, {
        watchlistLots: { lots: [...lots, lot], lotIds: [...lotIds, lot.lot_id] },
      });
    }
    case ActionTypes.REMOVE_FROM_WATCHLIST: {
      const id = action.details?.removeWatchListId;
      return id ? withLists(state, { watchlistLots: watchlistWithout(state, id) }) : state;
    }

    case ActionTypes.ADD_USER_WATCHLIST_DETAILS:
    case ActionTypes.ADD_USER_SELLER_ID:
    case ActionTypes.ADD_USER_WINNING_OUTBID_DETAILS:
    case ActionTypes.ADD_USER_BIDDING_DETAILS:
      return withLists(state, mergedLists(state, action.details?.allLots));
    case ActionTypes.ERROR_USER_WATCHLIST_DETAILS:
    case ActionTypes.ERROR_USER_SELLER_ID:
    case ActionTypes.ERROR_USER_WINNING_OUTBID_DETAILS:
    case ActionTypes.ERROR_USER_BIDDING_DETAILS:
      // A failure is recorded just for the lists that the payload names as keys. Without allLots
      // there are no names, and the lists keep their values.
      return withLists(state, missingLists(state, action.details?.allLots));

    case ActionTypes.CHECK_PAYMENT_DETAILS: {
      // The default applies to undefined alone: false is stored as an answer, while a missing flag
      // keeps the known one.
      const { hasPayment = state.hasPayment } = action.details ?? {};
      return { ...state, hasPayment };
    }
    case ActionTypes.CHECK_SHIPPING_DETAILS: {
      const { hasShipping = state.hasShipping } = action.details ?? {};
      return { ...state, hasShipping };
    }

    case CLEAR_SESSION:
      return initialState;
    default:
      return state;
  }
}

function withLists(state: CommonState, lists?: UserLotInfo): CommonState {
  if (!lists) return state;
  // Both levels are rebuilt with spreads, so the old state object is left unchanged and lists
  // missing from the argument keep their references.
  return { ...state, userInfo: { userLotInfo: { ...state.userInfo?.userLotInfo, ...lists } } };
}

/**
 * Lays each loaded list over what is already known of it: its ids stay when its lots arrive. An
 * earlier failure is over.
 */
function mergedLists(state: CommonState, loaded: UserLotInfo = {}): UserLotInfo {
  return layOver(loaded, (name) => {
    // The old failure has to be taken out here: a loaded list that doesn't mention showError would
    // otherwise leave the old true standing.
    const { showError: _, errorMessage: __, ...known } = state.userInfo?.userLotInfo?.[name] ?? {};
    return known;
  });
}

/** What can't be loaded again stays as it is known, beside the failure. */
function missingLists(state: CommonState, failed: UserLotInfo = {}): UserLotInfo {
  return layOver(failed, (name) => state.userInfo?.userLotInfo?.[name]);
}

function layOver(
  news: UserLotInfo,
  getKnown: (name: keyof UserLotInfo) => UserLots | undefined,
): UserLotInfo {
  const names = Object.keys(news) as (keyof UserLotInfo)[];
  // The news comes last and wins key by key. Known lotIds with news of lots gives a record with
  // both; a key that the news sets to undefined overwrites the known value.
  return Object.fromEntries(names.map((name) => [name, { ...getKnown(name), ...news[name] }]));
}

function watchlistWithout(state: CommonState, id: string) {
  // The defaults cover a watchlist that isn't loaded yet and one known by its ids alone. Both
  // arrays are filtered on their own, since the id may stand in just one of them.
  const { lots = [], lotIds = [] } = state.userInfo?.userLotInfo?.watchlistLots ?? {};
  return {
    lots: lots.filter((lot) => lot.lot_id !== id),
    lotIds: lotIds.filter((lotId) => lotId !== id),
  };
}
