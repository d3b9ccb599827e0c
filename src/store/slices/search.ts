/*
 * Holds the focus of the search input, the type-ahead results, the auctions for navigation and the
 * user's account badges. The general and the marketplace search load and fail apart, each in its
 * own record, but one reset empties both. A new result or failure replaces its record whole.
 * Clearing the session removes the badges alone, since the rest doesn't depend on who is signed
 * in.
 */
import type { Auction } from '../../types/auction';
import type { Lot } from '../../types/lot';
import type { UserAccountBadges } from '../../types/user';
import {
  ActionTypes,
  CLEAR_SESSION,
  type ClearSessionAction,
  type StoreAction,
} from '../actionTypes';
import { failed, type LoadError } from './loadError';

export interface TypeAheadResult extends LoadError {
  lots?: Lot[];
  total?: number;
  queryId?: string;
}

export interface SearchState {
  isSearchInputFocused?: boolean;
  /** Marks the marketplace tab of the results as the chosen one. */
  auctionIds?: string[];
  searchData?: TypeAheadResult;
  marketplaceSearchData?: TypeAheadResult;
  /** The active auctions, for the navigation menus. */
  allAuctions?: Auction[];
  navData?: { thematicAuctions: Auction[] };
  userAccountBadges?: UserAccountBadges;
}

export interface SearchDetails {
  SET_IS_SEARCH_INPUT_FOCUSED: { booleanValue?: boolean };
  SET_SEARCH_AUCTION_IDS: { auctionIds?: string[] };
  ADD_SEARCH_DATA: { searchData?: TypeAheadResult };
  ERROR_SEARCH_DATA: { errorMessage?: string };
  ADD_MARKETPLACE_SEARCH_DATA: { marketplaceSearchData?: TypeAheadResult };
  ERROR_MARKETPLACE_SEARCH_DATA: { errorMessage?: string };
  RESET_SEARCH_DATA: undefined;
  ADD_NAVIGATION_DATA: { allAuctions?: Auction[]; navData?: { thematicAuctions: Auction[] } };
  ADD_USER_ACCOUNT_BADGE_DATA: { userAccountBadges?: UserAccountBadges };
}

export function searchReducer(
  state: SearchState = {},
  action: StoreAction<SearchDetails> | ClearSessionAction,
): SearchState {
  switch (action.type) {
    case ActionTypes.SET_IS_SEARCH_INPUT_FOCUSED:
      // A missing value counts as false, so an action without details takes the focus mark away.
      return { ...state, isSearchInputFocused: Boolean(action.details?.booleanValue) };
    case ActionTypes.SET_SEARCH_AUCTION_IDS:
      return { ...state, auctionIds: action.details?.auctionIds };

    case ActionTypes.ADD_SEARCH_DATA: {
      const result = action.details?.searchData;
      // showError comes after the spread, so it is false even where the result carries true.
      // Without a result the earlier one stays.
      return result ? { ...state, searchData: { ...result, showError: false } } : state;
    }
    case ActionTypes.ERROR_SEARCH_DATA:
      // The empty list takes the place of the earlier hits, and total and queryId go too, so
      // nothing of the former query stands beside the failure.
      return { ...state, searchData: { lots: [], ...failed(action.details) } };
    case ActionTypes.ADD_MARKETPLACE_SEARCH_DATA: {
      const result = action.details?.marketplaceSearchData;
      return result ? { ...state, marketplaceSearchData: { ...result, showError: false } } : state;
    }
    case ActionTypes.ERROR_MARKETPLACE_SEARCH_DATA:
      return { ...state, marketplaceSearchData: { lots: [], ...failed(action.details) } };
    case ActionTypes.RESET_SEARCH_DATA: {
      // Both fields get this same object, so neither may be changed in place: a lot pushed into
      // one would show up in the other.
      const empty = { lots: [], showError: false, errorMessage: '' };
      return { ...state, searchData: empty, marketplaceSearchData: empty };
    }

    case ActionTypes.ADD_NAVIGATION_DATA: {
      const { allAuctions, navData } = action.details ?? {};
      // When navData is given, allAuctions is written as well, even if undefined. Without it,
      // allAuctions is written only if present, and the known navData stays.
      if (navData) {
        const { thematicAuctions } = navData;
        return { ...state, allAuctions, navData: { thematicAuctions } };
      }
      return allAuctions ? { ...state, allAuctions } : state;
    }
    case ActionTypes.ADD_USER_ACCOUNT_BADGE_DATA: {
      // Undefined badges keep the known ones, so a load that brings none doesn't blank them.
      const { userAccountBadges = state.userAccountBadges } = action.details ?? {};
      return { ...state, userAccountBadges };
    }

    case CLEAR_SESSION:
      return { ...state, userAccountBadges: undefined };
    default:
      return state;
  }
}
