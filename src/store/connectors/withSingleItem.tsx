import { getBiddingLots, getSingleLotBidHistory } from '../../api/bidding';
import { getLots, getLotsData } from '../../api/lots';
import { NormalizeSingleItem } from '../../api/normalizers/lots';
import { ActionTypes } from '../actionTypes';
import { record } from '../record';
import type { UserMaxBid } from '../slices/singleItem';
import type { AppDispatch } from '../store';
import { connect } from './connect';

export const singleItemOperations = (dispatch: AppDispatch) => ({
  async getSingleItem(slug: string): Promise<{ success: boolean }> {
    const answer = await getLots([slug]);
    const lot = NormalizeSingleItem(answer);
    const success = answer.statusCode === 200 && Boolean(lot?.lot_id);
    dispatch(
      success
        ? { type: ActionTypes.ADD_SINGLE_ITEM_DATA, details: { singleItemData: lot } }
        : {
            type: ActionTypes.ERROR_SINGLE_ITEM_DATA,
            details: { errorMessage: 'Item is unavailable' },
          },
    );
    return { success };
  },

  resetSingleItem() {
    dispatch({ type: ActionTypes.RESET_SINGLE_ITEM_DATA });
  },

  /** Succeeds in any case: a row of similar lots that stays away is no failure of the page. */
  async getSimilarLots(queryType: string, keyword?: string, sortOrder?: string) {
    const { statusCode, body } = await getLotsData({ queryType, keyword, sortOrder, from: 1 });
    dispatch(
      statusCode === 200
        ? { type: ActionTypes.ADD_SIMILAR_LOT_DATA, details: { similarLots: body?.lots } }
        : {
            type: ActionTypes.ERROR_SIMILAR_LOT_DATA,
            details: { errorMessage: 'Lots is unavailable' },
          },
    );
    return { success: true };
  },

  resetSimilarLots() {
    dispatch({ type: ActionTypes.RESET_SIMILAR_LOT_DATA });
  },

  resetUserBid() {
    dispatch({ type: ActionTypes.RESET_USER_MAX_BID_DATA });
  },

  async getUserMaxBidForLot(
    lotId: string,
    slug: string,
  ): Promise<{ success: boolean; maxBid?: UserMaxBid }> {
    const query = { queryType: 'Active', sortType: 'Ending_Soonest', lotId, slug };
    const maxBid = getBiddingLots(query).then(({ statusCode, body }) => {
      const maximum = statusCode === 200 ? body.lots?.[0]?.max_bid : undefined;
      return maximum ? { maximum_bid: maximum, timestamp: '' } : undefined;
    });
    const found = await record(dispatch, maxBid, (userMaxBid) =>
      userMaxBid
        ? { type: ActionTypes.ADD_USER_MAX_BID_DATA, details: { userMaxBid } }
        : {
            type: ActionTypes.ERROR_USER_MAX_BID_DATA,
            details: { errorMessage: 'User max bid is unavailable' },
          },
    );
    return found ? { success: true, maxBid: found } : { success: false };
  },

  async getBidHistory(lotId: string, auctionId: string): Promise<void> {
    const { statusCode, bidHistory } = await getSingleLotBidHistory(lotId, auctionId);
    dispatch(
      statusCode === 200
        ? { type: ActionTypes.ADD_BID_HISTORY_DATA, details: { bidHistory } }
        : {
            type: ActionTypes.ERROR_BID_HISTORY_DATA,
            details: { errorMessage: 'History is unavailable' },
          },
    );
  },
});

export type SingleItemOperations = ReturnType<typeof singleItemOperations>;

/** Gives `singleItem`, a lot with its similar lots and bids, and the operations that load them. */
export const withSingleItem = connect(
  'singleItem',
  (state) => state.singleItem,
  singleItemOperations,
);
