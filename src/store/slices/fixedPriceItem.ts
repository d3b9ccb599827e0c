/*
 * Keeps the marketplace listing on the screen, lots like it, the user's offers for it and the
 * coupons for buying it. A loaded or failed listing replaces the former record whole, so a lot and
 * an old error never stand together. Similar lots are worked out by similarLotsAfter and merely
 * stored here. Clearing the session drops the offers and coupons, which belong to the user, and
 * leaves the listing in place.
 */
import type { Lot } from '../../types/lot';
import type { BuyerItemOffer } from '../../types/offer';
import {
  ActionTypes,
  CLEAR_SESSION,
  type ClearSessionAction,
  type StoreAction,
} from '../actionTypes';
import type { AppliedCoupon } from './checkout';
import { failed, type LoadError } from './loadError';
import { type SimilarLots, type SimilarLotsDetails, similarLotsAfter } from './similarLots';

export interface OffersMadeByUser {
  numberOffersMade: number;
  offersData: BuyerItemOffer[];
}

export interface FixedPriceItemState {
  fixedPriceLotItem?: { Lot?: Lot } & LoadError;
  similarLots?: SimilarLots;
  offersMadeByUser?: OffersMadeByUser;
  /** Coupons for buying this listing now. */
  applicableCoupons?: AppliedCoupon[];
}

export interface FixedPriceItemDetails extends SimilarLotsDetails {
  ADD_FIXED_PRICE_ITEM_DATA: { fixedPriceItemData?: Lot };
  ERROR_FIXED_PRICE_ITEM_DATA: { errorMessage?: string };
  RESET_FIXED_PRICE_ITEM_DATA: undefined;
  ADD_USER_OFFERS_FOR_ITEM: { offersMadeByUser: OffersMadeByUser };
  SET_APPLICABLE_COUPONS_BUY_NOW: { applicableCoupons?: AppliedCoupon[] };
}

export function fixedPriceItemReducer(
  state: FixedPriceItemState = {},
  action: StoreAction<FixedPriceItemDetails> | ClearSessionAction,
): FixedPriceItemState {
  switch (action.type) {
    case ActionTypes.ADD_FIXED_PRICE_ITEM_DATA: {
      const lot = action.details?.fixedPriceItemData;
      // The copy is shallow: nested values are still shared with the payload. Without a lot the
      // earlier listing or error stays.
      return lot ? { ...state, fixedPriceLotItem: { Lot: { ...lot }, showError: false } } : state;
    }
    case ActionTypes.ERROR_FIXED_PRICE_ITEM_DATA:
      return { ...state, fixedPriceLotItem: failed(action.details) };
    case ActionTypes.RESET_FIXED_PRICE_ITEM_DATA:
      return { ...state, fixedPriceLotItem: { showError: false, errorMessage: '' } };

    case ActionTypes.ADD_SIMILAR_LOT_DATA:
    case ActionTypes.ERROR_SIMILAR_LOT_DATA:
    case ActionTypes.RESET_SIMILAR_LOT_DATA:
      // An action added to SimilarLotsDetails needs a label here too; otherwise it falls through
      // to the default and changes nothing.
      return { ...state, similarLots: similarLotsAfter(action) };

    case ActionTypes.ADD_USER_OFFERS_FOR_ITEM: {
      const offers = action.details?.offersMadeByUser;
      // The check keeps missing offers undefined. Spreading them unchecked would store an empty
      // object, which has no offersData to read.
      return { ...state, offersMadeByUser: offers && { ...offers } };
    }
    case ActionTypes.SET_APPLICABLE_COUPONS_BUY_NOW:
      return { ...state, applicableCoupons: action.details?.applicableCoupons };

    case CLEAR_SESSION:
      return { ...state, offersMadeByUser: undefined, applicableCoupons: undefined };
    default:
      return state;
  }
}
