import { toOutcome } from '../../api/http/failures';
import { getAuctionDetails, getLotsData, type LotListQuery } from '../../api/lots';
import type { Auction } from '../../types/auction';
import { ActionTypes } from '../actionTypes';
import { createAnswerOrder, createNewestOnly } from '../answerOrder';
import type { AppDispatch, RootState } from '../store';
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
/** The lots of one auction at a time. */
const lotAnswers = createNewestOnly();

const readAuctions = (_: AppDispatch, getState: () => RootState) => getState().auction.auctionsList;

export const auctionOperations = (dispatch: AppDispatch) => ({
  /** After a failure the stored list stays; where there is none yet, an empty one takes its place. */
  async getAuctionDetails(query: AuctionQuery): Promise<{ success: boolean }> {
    const { status, order, size, auctionSlug, auctionId, queryId } = query;
    const isInOrder = auctionAnswers.start();
    const answer = await getAuctionDetails(status, order, size, auctionSlug, auctionId, queryId);
    const { ok: success } = toOutcome(answer);
    if (isInOrder() && (success || !dispatch(readAuctions))) {
      const details = { auctionsList: answer.auctions };
      dispatch({ type: ActionTypes.ADD_AUCTION_DETAILS_DATA, details });
    }
    return { success };
  },

  /** Keeps what the filters of the auction pages leave of the auctions. */
  setAuctionSearchData(auctionSearchList: Auction[]) {
    dispatch({ type: ActionTypes.ADD_AUCTION_SEARCH_DATA, details: { auctionSearchList } });
  },

  async getLots({ order, ...query }: AuctionLotQuery) {
    const isNewest = lotAnswers.start();
    const answer = toOutcome(await getLotsData({ ...query, sortOrder: order }));
    const lots = answer.ok ? answer.data.body?.lots : undefined;
    if (lots && isNewest())
      dispatch({ type: ActionTypes.ADD_AUCTION_DETAILS_LOTS, details: { lots } });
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
