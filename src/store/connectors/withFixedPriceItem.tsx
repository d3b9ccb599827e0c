import { getLots, getLotsData } from '../../api/lots';
import { NormalizeSingleItem } from '../../api/normalizers/lots';
import {
  getBuyerLotOffers,
  makeOfferForUser,
  submitBuyRequestForItem,
  submitBuyRequestForItemV2,
} from '../../api/orders/offers';
import { ActionTypes } from '../actionTypes';
import { record } from '../record';
import type { AppliedCoupon } from '../slices/checkout';
import type { AppDispatch } from '../store';
import { connect } from './connect';

export const fixedPriceItemOperations = (dispatch: AppDispatch) => ({
  async getFixedPriceItem(slug: string, auctionId?: string) {
    const lot = getLots([slug], auctionId).then((answer) =>
      answer.statusCode === 200 ? NormalizeSingleItem(answer) : undefined,
    );
    const stored = await record(dispatch, lot, (fixedPriceItemData) =>
      fixedPriceItemData?.lot_id
        ? { type: ActionTypes.ADD_FIXED_PRICE_ITEM_DATA, details: { fixedPriceItemData } }
        : {
            type: ActionTypes.ERROR_FIXED_PRICE_ITEM_DATA,
            details: { errorMessage: 'Item is unavailable' },
          },
    );
    return { success: Boolean(stored?.lot_id) };
  },

  async getSimilarLots(queryType: string, auctionId: string, keyword?: string, sortOrder?: string) {
    const query = { queryType, keyword, sortOrder, from: 1, auctionId: [auctionId], size: 10 };
    const { statusCode } = await record(dispatch, getLotsData(query), (answer) =>
      answer.statusCode === 200
        ? {
            type: ActionTypes.ADD_SIMILAR_LOT_DATA,
            details: { similarLots: answer.body?.lots },
          }
        : {
            type: ActionTypes.ERROR_SIMILAR_LOT_DATA,
            details: { errorMessage: 'Lots is unavailable' },
          },
    );
    return { success: statusCode === 200 };
  },

  resetSimilarLots() {
    dispatch({ type: ActionTypes.RESET_SIMILAR_LOT_DATA });
  },

  /** The user's own offers on the item. */
  async getBuyerOffersForItem(lotId: string) {
    const { offers } = await record(dispatch, getBuyerLotOffers(lotId), ({ offers: offersData }) =>
      offersData
        ? {
            type: ActionTypes.ADD_USER_OFFERS_FOR_ITEM,
            details: { offersMadeByUser: { numberOffersMade: offersData.length, offersData } },
          }
        : undefined,
    );
    return { success: offers !== undefined };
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
