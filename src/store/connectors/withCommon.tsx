import { getStripePaymentInfo, getUserShippingAddress } from '../../api/account/cards';
import { getBiddingLots, getWinningOutbidLots, submitBid } from '../../api/bidding';
import { hasFailed } from '../../api/http/failures';
import {
  addToWatchList,
  deleteFromWatchList,
  getSellerLots,
  getWatchlistLots,
} from '../../api/watchList';
import type { BiddingLotQuery, BidRequest, UserLotQuery } from '../../types/bid';
import type { Lot } from '../../types/lot';
import { checkIfUserHasShipping } from '../../utils/eligibility';
import { ActionTypes } from '../actionTypes';
import { record, recordByStatus } from '../record';
import type { AppDispatch } from '../store';
import { connect } from './connect';

interface Check {
  success: boolean;
  /** The service didn't say. */
  isUnknown?: boolean;
}

const unanswered: Check = { success: false, isUnknown: true };

export const commonOperations = (dispatch: AppDispatch) => ({
  addtoWatchList(lotId: string, watchlistLot: Lot) {
    return record(dispatch, addToWatchList(lotId), ({ success }) =>
      success ? { type: ActionTypes.ADD_TO_WATCHLIST, details: { watchlistLot } } : undefined,
    );
  },

  removeFromWatchList(lotId: string) {
    return record(dispatch, deleteFromWatchList(lotId), ({ success }) =>
      success
        ? { type: ActionTypes.REMOVE_FROM_WATCHLIST, details: { removeWatchListId: lotId } }
        : undefined,
    );
  },

  async submitBid(request: BidRequest) {
    const { statusCode, type, message, bidAmount, endTimestamp } = await record(
      dispatch,
      submitBid(request),
      (result) => ({
        type: result.statusCode === 200 ? ActionTypes.ADD_BID_DATA : ActionTypes.ERROR_BID_DATA,
        details: { bidData: { message: result.message, type: result.type } },
      }),
    );
    return statusCode === 200
      ? { success: true, type, message, bidAmount, endTimestamp }
      : { success: false, type, message };
  },

  resetBid() {
    dispatch({ type: ActionTypes.RESET_BID_DATA });
  },

  getUserWatchList(query: UserLotQuery) {
    return recordByStatus(
      dispatch,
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
    return recordByStatus(
      dispatch,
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
    return recordByStatus(
      dispatch,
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
    const { queryType, sortType, slug, featureFlag } = query;
    return recordByStatus(
      dispatch,
      getBiddingLots({ queryType, sortType, slug }),
      ({ body }) => {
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

  async checkUserPaymentCards(): Promise<Check> {
    const hasCards = ({ statusCode, body }: Awaited<ReturnType<typeof getStripePaymentInfo>>) =>
      statusCode === 200 && Boolean(body?.length);
    const answer = await record(dispatch, getStripePaymentInfo(), (cards) =>
      hasFailed(cards)
        ? undefined
        : { type: ActionTypes.CHECK_PAYMENT_DETAILS, details: { hasPayment: hasCards(cards) } },
    );
    return hasFailed(answer) ? unanswered : { success: hasCards(answer) };
  },

  async checkUserShippingDetails(): Promise<Check> {
    const hasAddress = ({ statusCode, body }: Awaited<ReturnType<typeof getUserShippingAddress>>) =>
      statusCode === 200 && checkIfUserHasShipping(body?.address);
    const answer = await record(dispatch, getUserShippingAddress(), (shipping) =>
      hasFailed(shipping)
        ? undefined
        : {
            type: ActionTypes.CHECK_SHIPPING_DETAILS,
            details: { hasShipping: hasAddress(shipping) },
          },
    );
    return hasFailed(answer) ? unanswered : { success: hasAddress(answer) };
  },
});

export type CommonOperations = ReturnType<typeof commonOperations>;

/** Gives `common`, the user's lists of lots and what bidding needs to know, and its operations. */
export const withCommon = connect('common', (state) => state.common, commonOperations);

function loadError(errorMessage: string) {
  return { showError: true, errorMessage };
}
