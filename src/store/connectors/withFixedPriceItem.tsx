/*
 * Loads a marketplace listing and the user's own offers on it into the store, and exposes the API
 * functions that make an offer or buy. The guards in `answers` are created with the module, so
 * they hold across all callers of `fixedPriceItemOperations`. The three submit operations are the
 * API functions themselves: they bypass `record`, and the caller gets their result directly.
 */
import { getLots } from '../../api/lots';
import { NormalizeSingleItem } from '../../api/normalizers/lots';
import {
  getBuyerLotOffers,
  makeOfferForUser,
  submitBuyRequestForItem,
  submitBuyRequestForItemV2,
} from '../../api/orders/offers';
import { ActionTypes } from '../actionTypes';
import { createNewestOnly } from '../answerOrder';
import { record, recordLoad } from '../record';
import type { AppliedCoupon } from '../slices/checkout';
import type { AppDispatch } from '../store';
import { connect } from './connect';
import { loadSimilarLots } from './similarLots';

/** The slice holds one listing: what was asked of others before is no longer wanted. */
const answers = { item: createNewestOnly(), offers: createNewestOnly() };

export const fixedPriceItemOperations = (dispatch: AppDispatch) => ({
  async getFixedPriceItem(slug: string, auctionId?: string) {
    // The slug goes out as a list of one. Normalizing is chained before `record`, so a rejection
    // in either step reaches it through the same promise. A result without `lot_id` selects the
    // error action, and `success` below follows the same test.
    const stored = await record(
      dispatch,
      getLots([slug], auctionId).then(NormalizeSingleItem),
      (fixedPriceItemData) =>
        fixedPriceItemData?.lot_id
          ? { type: ActionTypes.ADD_FIXED_PRICE_ITEM_DATA, details: { fixedPriceItemData } }
          : {
              type: ActionTypes.ERROR_FIXED_PRICE_ITEM_DATA,
              details: { errorMessage: 'Item is unavailable' },
            },
      answers.item,
    );
    return { success: Boolean(stored?.lot_id) };
  },

  getSimilarLots(queryType: string, auctionId: string, keyword?: string, sortOrder?: string) {
    const query = { queryType, keyword, sortOrder, from: 1, auctionId: [auctionId], size: 10 };
    return loadSimilarLots(dispatch, query);
  },

  resetSimilarLots() {
    dispatch({ type: ActionTypes.RESET_SIMILAR_LOT_DATA });
  },

  /** The user's own offers on the item. */
  getBuyerOffersForItem(lotId: string) {
    // No failure action is passed, so offers loaded earlier stay when a reload fails. A reply
    // without `offers` counts as an empty list and gives a count of 0.
    return recordLoad(
      dispatch,
      answers.offers,
      getBuyerLotOffers(lotId),
      ({ offers: offersData = [] }) => ({
        type: ActionTypes.ADD_USER_OFFERS_FOR_ITEM,
        details: { offersMadeByUser: { numberOffersMade: offersData.length, offersData } },
      }),
    );
  },

  submitUserOfferForItem: makeOfferForUser,
  submitBuyNowRequestForItem: submitBuyRequestForItem,
  submitBuyNowRequestForItemV2: submitBuyRequestForItemV2,

  setApplicableCoupons(applicableCoupons: AppliedCoupon[]) {
    dispatch({ type: ActionTypes.SET_APPLICABLE_COUPONS_BUY_NOW, details: { applicableCoupons } });
  },
});

export type FixedPriceItemOperations = ReturnType<typeof fixedPriceItemOperations>;

/** Gives `fixedPriceItem`, a listing of the marketplace, and the operations that buy it. */
export const withFixedPriceItem = connect(
  'fixedPriceItem',
  (state) => state.fixedPriceItem,
  fixedPriceItemOperations,
);
