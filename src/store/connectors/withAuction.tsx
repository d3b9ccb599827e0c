import { getAuctionDetails, getLotsData, type LotListQuery } from '../../api/lots';
import type { Auction } from '../../types/auction';
import { ActionTypes } from '../actionTypes';
import { createAnswerOrder } from '../answerOrder';
import type { AppDispatch } from '../store';
import { connect } from './connect';

interface AuctionQuery {
  status?: string;
  order?: string;
  size?: number;
  auctionSlug?: string;
  auctionId?: string;
  queryId?: string;
}

type AuctionLotQuery = Omit<LotListQuery, 'sortOrder' | 'id'> & { order?: string };

/** The Buy listing and the auction pages ask for the same list. */
const auctionAnswers = createAnswerOrder();

export const auctionOperations = (dispatch: AppDispatch) => ({
  async getAuctionDetails(query: AuctionQuery) {
    const { status, order, size, auctionSlug, auctionId, queryId } = query;
    const isInOrder = auctionAnswers.start();
    const { auctions } = await getAuctionDetails(
      status,
      order,
      size,
      auctionSlug,
      auctionId,
      queryId,
    );
    if (!isInOrder()) return;
    dispatch({ type: ActionTypes.ADD_AUCTION_DETAILS_DATA, details: { auctionsList: auctions } });
  },

  /** Keeps what the filters of the auction pages leave of the auctions. */
  setAuctionSearchData(auctionSearchList: Auction[]) {
    dispatch({ type: ActionTypes.ADD_AUCTION_SEARCH_DATA, details: { auctionSearchList } });
  },

  async getLots({ order, ...query }: AuctionLotQuery) {
    const { body } = await getLotsData({ ...query, sortOrder: order });
    if (!body?.lots) return;
    dispatch({ type: ActionTypes.ADD_AUCTION_DETAILS_LOTS, details: { lots: body.lots } });
  },

  addSingleAuctionDetails(singleAuctionDetails: Auction) {
    dispatch({ type: ActionTypes.ADD_SINGLE_AUCTION_DATA, details: { singleAuctionDetails } });
  },

  resetSingleAuctionData() {
    dispatch({ type: ActionTypes.RESET_SINGLE_AUCTION_DATA });
  },
});

export type AuctionOperations = ReturnType<typeof auctionOperations>;

/** Gives `auction`, the auctions that the Buy listing and the auction pages show, and its operations. */
export const withAuction = connect('auction', (state) => state.auction, auctionOperations);
