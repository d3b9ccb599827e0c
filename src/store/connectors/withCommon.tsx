/*
 * Builds the operations for the user's watchlist, seller lots, winning and outbid lots and bids,
 * and connects them with the `common` slice. A request is handed to `record` or `recordLoad` while
 * still pending, together with a function that turns its reply into an action. Loads also pass one
 * of the orders in `answers`. These are created once with the module, so all callers of
 * `commonOperations` share them and answers are compared across components.
 */
import { getBiddingLots, getWinningOutbidLots, submitBid } from '../../api/bidding';
import {
  addToWatchList,
  deleteFromWatchList,
  getSellerLots,
  getWatchlistLots,
} from '../../api/watchList';
import type { BiddingLotQuery, BidRequest, UserLotQuery } from '../../types/bid';
import type { Lot } from '../../types/lot';
import { ActionTypes } from '../actionTypes';
import { createAnswerOrder } from '../answerOrder';
import { record, recordLoad } from '../record';
import type { AppDispatch } from '../store';
import { bidderChecks } from './bidderChecks';
import { connect } from './connect';

/** One for each thing that is loaded here. */
const answers = {
  watchedIds: createAnswerOrder(),
  watchedLots: createAnswerOrder(),
  sellerLots: createAnswerOrder(),
  winningOutbid: createAnswerOrder(),
  biddingLots: createAnswerOrder(),
};

export const commonOperations = (dispatch: AppDispatch) => ({
  ...bidderChecks(dispatch),

  addtoWatchList(lotId: string, watchlistLot: Lot) {
    // The callback yields an action only when the reply says `success`. A refused request yields
    // undefined, so it supplies no change to the stored watchlist.
    return record(dispatch, addToWatchList(lotId), ({ success }) =>
      success ? { type: ActionTypes.ADD_TO_WATCHLIST, details: { watchlistLot } } : undefined,
    );
  },

  removeFromWatchList(lotId: string) {
    // Only the id goes into the action here, whereas adding carries the whole lot.
    return record(dispatch, deleteFromWatchList(lotId), ({ success }) =>
      success
        ? { type: ActionTypes.REMOVE_FROM_WATCHLIST, details: { removeWatchListId: lotId } }
        : undefined,
    );
  },

  async submitBid(request: BidRequest) {
    // The bare `submitBid` is the imported API function, not this method, so there is no
    // recursion. Both outcomes put `message` and `type` into `bidData`, and only the action type
    // tells them apart.
    const { statusCode, type, message, bidAmount, endTimestamp, failure } = await record(
      dispatch,
      submitBid(request),
      (result) => ({
        type: result.statusCode === 200 ? ActionTypes.ADD_BID_DATA : ActionTypes.ERROR_BID_DATA,
        details: { bidData: { message: result.message, type: result.type } },
      }),
    );
    // Only status 200 counts as success. With 400, for example, the caller gets `failure` instead
    // of the amount and end time.
    return statusCode === 200
      ? { success: true, type, message, bidAmount, endTimestamp }
      : { success: false, type, message, failure };
  },

  resetBid() {
    dispatch({ type: ActionTypes.RESET_BID_DATA });
  },

  getUserWatchList(query: UserLotQuery) {
    // Queries for ids and queries for full lots are ordered separately, so a newer answer of one
    // kind does not make a pending answer of the other stale. Both still arrive as `watchlistLots`
    // under the same action type.
    return recordLoad(
      dispatch,
      query.responseType === 'Id' ? answers.watchedIds : answers.watchedLots,
      getWatchlistLots(query),
      ({ body }) => ({
        type: ActionTypes.ADD_USER_WATCHLIST_DETAILS,
        details: { allLots: { watchlistLots: body } },
      }),
      {
        type: ActionTypes.ERROR_USER_WATCHLIST_DETAILS,
        details: { allLots: { watchlistLots: loadError('Watchlist load error') } },
      },
    );
  },

  getUserSellerList(query: UserLotQuery) {
    return recordLoad(
      dispatch,
      answers.sellerLots,
      getSellerLots(query),
      ({ body }) => ({
        type: ActionTypes.ADD_USER_SELLER_ID,
        details: { allLots: { sellerLots: body } },
      }),
      {
        type: ActionTypes.ERROR_USER_SELLER_ID,
        details: { allLots: { sellerLots: loadError('Seller load error') } },
      },
    );
  },

  getUserWinningOutbidList(query: UserLotQuery) {
    const { responseType, queryType, sortType, auctionType, from, size } = query;
    // The API function takes positional arguments, so their order matters. One reply carries both
    // lists, which is why a failure has to mark both of them.
    return recordLoad(
      dispatch,
      answers.winningOutbid,
      getWinningOutbidLots(responseType, queryType, sortType, auctionType, from, size),
      ({ body }) => ({
        type: ActionTypes.ADD_USER_WINNING_OUTBID_DETAILS,
        details: { allLots: { winningLots: body.winning_lots, outbidLots: body.outbid_lots } },
      }),
      {
        type: ActionTypes.ERROR_USER_WINNING_OUTBID_DETAILS,
        details: {
          allLots: {
            winningLots: loadError('Winning data load error'),
            outbidLots: loadError('Outbid data load error'),
          },
        },
      },
    );
  },

  /** With `featureFlag`, lots on which the user has the highest bid are left out. */
  getUserBiddingList(query: BiddingLotQuery & { featureFlag?: boolean }) {
    // `featureFlag` is not part of the request. It only decides how the reply is narrowed down
    // below.
    const { queryType, sortType, slug, featureFlag } = query;
    return recordLoad(
      dispatch,
      answers.biddingLots,
      getBiddingLots({ queryType, sortType, slug }),
      ({ body }) => {
        // With the flag, two lots of which one is 'winning' shrink to the other one, and the
        // action carries `lots` alone, without the rest of the body. A body without lots gives
        // `lots: undefined` instead of throwing.
        const biddingLots = featureFlag
          ? { lots: body.lots?.filter((lot) => lot.bidding_status !== 'winning') }
          : body;
        return {
          type: ActionTypes.ADD_USER_BIDDING_DETAILS,
          details: { allLots: { biddingLots } },
        };
      },
      {
        type: ActionTypes.ERROR_USER_BIDDING_DETAILS,
        details: { allLots: { biddingLots: loadError('User bid data load error') } },
      },
    );
  },
});

export type CommonOperations = ReturnType<typeof commonOperations>;

/** Gives `common`, the user's lists of lots and what bidding needs to know, and its operations. */
export const withCommon = connect('common', (state) => state.common, commonOperations);

/**
 * Stands where the lots would be, so a failed load differs from an empty list by `showError`.
 */
function loadError(errorMessage: string) {
  return { showError: true, errorMessage };
}
