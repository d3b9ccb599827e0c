/*
 * Runs the searches for auction lots and marketplace listings and loads what the menus show, all
 * for the `search` slice. The four search operations differ only in the API call and in how they
 * read the reply; `ask` does the rest, from ordering the answers to choosing the action. `kinds`,
 * `menuAnswers` and `repeats` belong to the module, so all components that create operations share
 * one order and one last search of each kind.
 */
import { createSelector } from '@reduxjs/toolkit';
import { getUserAccountBadges } from '../../api/account/profile';
import { AuctionTypeOption } from '../../api/enums';
import { toOutcome } from '../../api/http/failures';
import { getAuctionDetails } from '../../api/lots';
import {
  getAlgoliaMarketplaceSearchData,
  getAlgoliaSearchData,
  getMarketplaceSearchData,
  getSearchData,
} from '../../api/search';
import type { SearchQuery, SearchResponse } from '../../types/search';
import { ActionTypes } from '../actionTypes';
import { createAnswerOrder } from '../answerOrder';
import { recordLoad } from '../record';
import type { SearchState, TypeAheadResult } from '../slices/search';
import type { AppDispatch, RootState } from '../store';
import { connect } from './connect';
import { userSearchOperations } from './withShop';

type MarketplaceQuery = Parameters<typeof getMarketplaceSearchData>;

const LOTS_SIZE = 10;
const MARKETPLACE_SIZE = 20;
const unavailable = { errorMessage: 'Search is unavailable' };

/** The two searches that run side by side. Their answers are kept apart, each in order. */
const kinds = {
  lots: {
    name: 'searchData',
    answers: createAnswerOrder(),
    found: (searchData?: TypeAheadResult) =>
      ({ type: ActionTypes.ADD_SEARCH_DATA, details: { searchData } }) as const,
    failed: { type: ActionTypes.ERROR_SEARCH_DATA, details: unavailable },
  },
  marketplace: {
    name: 'marketplaceSearchData',
    answers: createAnswerOrder(),
    found: (marketplaceSearchData?: TypeAheadResult) =>
      ({
        type: ActionTypes.ADD_MARKETPLACE_SEARCH_DATA,
        details: { marketplaceSearchData },
      }) as const,
    failed: { type: ActionTypes.ERROR_MARKETPLACE_SEARCH_DATA, details: unavailable },
  },
} as const;

/**
 * Badges and auctions load independently, so each has its own order.
 */
const menuAnswers = { badges: createAnswerOrder(), auctions: createAnswerOrder() };

/** How each search that was asked last is asked again. */
const repeats: Partial<Record<keyof typeof kinds, () => Promise<void>>> = {};

/**
 * The operations are given `dispatch` only. Dispatching this function as a thunk is how `ask` gets
 * at the current state.
 */
const readSearch = (_: AppDispatch, getState: () => RootState) => getState().search;

export const searchOperations = (dispatch: AppDispatch) => {
  // Sends one search and stores its outcome. A rejected request or an error thrown by `readResult`
  // becomes the `failed` action, so callers need not catch either.
  async function ask(
    kind: keyof typeof kinds,
    send: () => Promise<SearchResponse>,
    readResult: (reply: SearchResponse) => TypeAheadResult | undefined,
  ): Promise<void> {
    // Kept before the request goes out, so a search that fails can be repeated as well. The
    // closure holds the arguments and the `dispatch` it was first asked with.
    repeats[kind] = () => ask(kind, send, readResult);
    const { name, answers, found, failed } = kinds[kind];
    // Must come before the request is sent, because the order of these calls decides which answer
    // counts as newer.
    const isInOrder = answers.start();
    // The stored result is looked up when the reply arrives, not when the search is asked, so an
    // answer stored in between is taken into account.
    const action = await send()
      .then(readResult)
      .then(
        // A reply without a result keeps the stored one. Where there is none yet, nothing was found.
        (result) => found(result ?? (dispatch(readSearch)[name] ? undefined : { lots: [] })),
        () => failed,
      );
    // Applies to failures as well: if 'card' has been answered, a late error for 'car' does not
    // replace its result.
    if (isInOrder()) dispatch(action);
  }

  return {
    ...userSearchOperations(dispatch),

    // `query` is sent as `queryType`. A size of 0 or none becomes 10.
    getAlgoliaSearchData({ query, size, ...search }: AlgoliaSearch) {
      return ask(
        'lots',
        () => getAlgoliaSearchData({ ...search, queryType: query, size: size || LOTS_SIZE }),
        ({ searchalgolia }) => searchalgolia,
      );
    },

    getSearchData({ size, ...search }: TypeAheadSearch & { queryType?: string }) {
      return ask(
        'lots',
        () => getSearchData({ ...search, size: size || LOTS_SIZE }),
        ({ body }) => body,
      );
    },

    getAlgoliaMarketplaceSearchData(...query: MarketplaceQuery) {
      return ask(
        'marketplace',
        () => getAlgoliaMarketplaceSearchData(...withSize(query)),
        ({ searchalgolia }) => searchalgolia,
      );
    },

    getMarketplaceSearchData(...query: MarketplaceQuery) {
      return ask(
        'marketplace',
        () => getMarketplaceSearchData(...withSize(query)),
        ({ statusCode, body }) => {
          // This service reports a failure through the status of its reply. Throwing here leads it
          // into the same `failed` action as a rejected request.
          if (statusCode !== 200) throw new Error(unavailable.errorMessage);
          return body;
        },
      );
    },

    /** Asks once more what was asked last. */
    async repeatSearch() {
      // A kind that was never asked gives undefined, which `Promise.all` accepts.
      await Promise.all([repeats.lots?.(), repeats.marketplace?.()]);
    },

    resetSearchData() {
      // Without this, a reply still under way would fill the slice again after the reset. The last
      // searches remain in `repeats`, so `repeatSearch` still works afterwards.
      kinds.lots.answers.forgetPending();
      kinds.marketplace.answers.forgetPending();
      dispatch({ type: ActionTypes.RESET_SEARCH_DATA });
    },

    setIsSearchInputFocused(booleanValue: boolean) {
      dispatch({ type: ActionTypes.SET_IS_SEARCH_INPUT_FOCUSED, details: { booleanValue } });
    },

    /** Without ids, searches lead to auction lots again. */
    setSearchAuctionIds(auctionIds?: string[]) {
      dispatch({ type: ActionTypes.SET_SEARCH_AUCTION_IDS, details: { auctionIds } });
    },

    async getUserAccountBadgeData() {
      await recordLoad(dispatch, menuAnswers.badges, getUserAccountBadges(), (badges) => ({
        type: ActionTypes.ADD_USER_ACCOUNT_BADGE_DATA,
        details: { userAccountBadges: { ...badges } },
      }));
    },

    /** Loads the auctions that the menus list. */
    async getNavBarData() {
      const isInOrder = menuAnswers.auctions.start();
      const answer = toOutcome(await getAuctionDetails('Active', 'asc'));
      // A failed or overtaken load leaves the menus as they are.
      if (!answer.ok || !isInOrder()) return;
      const { auctions } = answer.data;
      const thematicAuctions = auctions.filter(
        ({ auctionType }) => auctionType === AuctionTypeOption.Thematic,
      );
      // `allAuctions` is replaced by each load, but `navData` is undefined when no auction is
      // thematic, and the thematic ones of an earlier load then stay.
      dispatch({
        type: ActionTypes.ADD_NAVIGATION_DATA,
        details: {
          allAuctions: auctions,
          navData: thematicAuctions.length > 0 ? { thematicAuctions } : undefined,
        },
      });
    },
  };
};

type TypeAheadSearch = Pick<
  SearchQuery,
  'keyword' | 'facets' | 'from' | 'showOnly' | 'auctionId' | 'size'
>;
type AlgoliaSearch = TypeAheadSearch & { query?: string };

export type SearchOperations = ReturnType<typeof searchOperations>;

/** The search slice with the text of the header's search. */
export type SearchProp = SearchState & { userSearchInput: string };

/**
 * The spread makes a new object, so the selector is memoized: while neither input changes, it
 * returns the same object and subscribers see no change.
 */
const selectSearch = createSelector(
  [(state: RootState) => state.search, (state: RootState) => state.shop.userSearch],
  (search, userSearch): SearchProp => ({ ...search, userSearchInput: userSearch || '' }),
);

/** Gives `search`, the results while typing and what the menus show, and its operations. */
export const withSearch = connect('search', selectSearch, searchOperations);

/**
 * Fills in the fourth argument and keeps the others in position: ('Search', 'card', undefined, 0)
 * becomes ('Search', 'card', undefined, 20).
 */
function withSize([queryType, keyword, facets, size, ...rest]: MarketplaceQuery): MarketplaceQuery {
  return [queryType, keyword, facets, size || MARKETPLACE_SIZE, ...rest];
}
