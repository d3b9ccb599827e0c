/*
 * Keeps the loaded auctions, a list of lots, the auctions found by a search and the auction being
 * browsed. Each action replaces one of these fields, and the spread of the old state carries the
 * others over. An action without details still writes its field, as undefined, so a payload that
 * lacks its list clears the known one.
 */
import type { Auction } from '../../types/auction';
import type { Lot } from '../../types/lot';
import { ActionTypes, type StoreAction } from '../actionTypes';

export interface AuctionState {
  auctionsList?: Auction[];
  lots?: Lot[];
  auctionSearchList?: Auction[];
  /** The auction whose lots are being browsed. */
  singleAuctionDetails?: Auction;
}

export interface AuctionDetails {
  ADD_AUCTION_DETAILS_DATA: { auctionsList?: Auction[] };
  ADD_AUCTION_DETAILS_LOTS: { lots?: Lot[] };
  ADD_AUCTION_SEARCH_DATA: { auctionSearchList?: Auction[] };
  ADD_SINGLE_AUCTION_DATA: { singleAuctionDetails?: Auction };
  RESET_SINGLE_AUCTION_DATA: undefined;
}

export function auctionReducer(
  state: AuctionState = {},
  action: StoreAction<AuctionDetails>,
): AuctionState {
  switch (action.type) {
    case ActionTypes.ADD_AUCTION_DETAILS_DATA:
      return { ...state, auctionsList: action.details?.auctionsList };
    case ActionTypes.ADD_AUCTION_DETAILS_LOTS:
      return { ...state, lots: action.details?.lots };
    case ActionTypes.ADD_AUCTION_SEARCH_DATA:
      return { ...state, auctionSearchList: action.details?.auctionSearchList };
    case ActionTypes.ADD_SINGLE_AUCTION_DATA:
      return { ...state, singleAuctionDetails: action.details?.singleAuctionDetails };
    case ActionTypes.RESET_SINGLE_AUCTION_DATA:
      return { ...state, singleAuctionDetails: undefined };
    default:
      // The same object goes back for an action of another slice, so a reader that compares by
      // reference sees no change.
      return state;
  }
}
