/*
 * Loads one auction lot, the user's maximum bid on it and its bid history into the `singleItem`
 * slice. Each of the three has its own guard in `answers`, so loading one does not make another
 * stale; the guards are shared by all callers. A lookup that answers without the wanted value is
 * stored as an error, just as the returned outcome reports it.
 */
import { getBiddingLots, getSingleLotBidHistory } from '../../api/bidding';
import { getLots } from '../../api/lots';
import { NormalizeSingleItem } from '../../api/normalizers/lots';
import { ActionTypes } from '../actionTypes';
import { createNewestOnly } from '../answerOrder';
import { record, recordLoad } from '../record';
import type { UserMaxBid } from '../slices/singleItem';
import type { AppDispatch } from '../store';
import { connect } from './connect';
import { loadSimilarLots } from './similarLots';

/** The slice holds one lot: what was asked of others before is no longer wanted. */
const answers = {
  item: createNewestOnly(),
  maxBid: createNewestOnly(),
  bidHistory: createNewestOnly(),
};

export const singleItemOperations = (dispatch: AppDispatch) => ({
  async getSingleItem(slug: string): Promise<{ success: boolean }> {
    // `record` gets the normalized lot, not the raw reply. A lot without `lot_id` counts as
    // unavailable, so an unknown slug ends in the error action and in `success: false`.
    const lot = await record(
      dispatch,
      getLots([slug]).then(NormalizeSingleItem),
      (singleItemData) =>
        singleItemData?.lot_id
          ? { type: ActionTypes.ADD_SINGLE_ITEM_DATA, details: { singleItemData } }
          : {
              type: ActionTypes.ERROR_SINGLE_ITEM_DATA,
              details: { errorMessage: 'Item is unavailable' },
            },
      answers.item,
    );
    return { success: Boolean(lot?.lot_id) };
  },

  resetSingleItem() {
    dispatch({ type: ActionTypes.RESET_SINGLE_ITEM_DATA });
  },

  /** Succeeds in any case: a row of similar lots that stays away is no failure of the page. */
  async getSimilarLots(queryType: string, keyword?: string, sortOrder?: string) {
    // The result is dropped on purpose, and the await only lets the caller wait until the load is
    // over.
    await loadSimilarLots(dispatch, { queryType, keyword, sortOrder, from: 1 });
    return { success: true };
  },

  resetSimilarLots() {
    // The fixed-price operations dispatch this same action type, so a reset from either side has
    // the same effect.
    dispatch({ type: ActionTypes.RESET_SIMILAR_LOT_DATA });
  },

  resetUserBid() {
    dispatch({ type: ActionTypes.RESET_USER_MAX_BID_DATA });
  },

  async getUserMaxBidForLot(
    lotId: string,
    slug: string,
  ): Promise<{ success: boolean; maxBid?: UserMaxBid }> {
    // The maximum bid is read from the user's bidding lots, narrowed to one lot by id and slug.
    const query = { queryType: 'Active', sortType: 'Ending_Soonest', lotId, slug };
    const maxBid = getBiddingLots(query).then(({ body }) => {
      // Only the first lot counts. A `max_bid` of 500 becomes a `maximum_bid` of 500, while an
      // empty list, a missing value or 0 gives undefined and so leads to the error action.
      const maximum = body.lots?.[0]?.max_bid;
      return maximum ? { maximum_bid: maximum, timestamp: '' } : undefined;
    });
    const found = await record(
      dispatch,
      maxBid,
      (userMaxBid) =>
        userMaxBid
          ? { type: ActionTypes.ADD_USER_MAX_BID_DATA, details: { userMaxBid } }
          : {
              type: ActionTypes.ERROR_USER_MAX_BID_DATA,
              details: { errorMessage: 'User max bid is unavailable' },
            },
      answers.maxBid,
    );
    // `maxBid` is present only on success, so callers can use it without reading the slice.
    return found ? { success: true, maxBid: found } : { success: false };
  },

  async getBidHistory(lotId: string, auctionId: string): Promise<void> {
    // Nothing is returned: whether the history arrived can only be seen in the slice, where a
    // failure is stored with its message.
    await recordLoad(
      dispatch,
      answers.bidHistory,
      getSingleLotBidHistory(lotId, auctionId),
      ({ bidHistory }) => ({ type: ActionTypes.ADD_BID_HISTORY_DATA, details: { bidHistory } }),
      {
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
