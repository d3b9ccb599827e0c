/*
 * Runs the shop's searches for lots, facets and suggestions and dispatches what comes of them. The
 * operations for lots and facets bring the replies of two services into one shape and leave
 * storing them to a shared helper, while suggestions take the same steps inline. Three guards at
 * module level, shared by all callers of `shopSearches`, decide whether an answer may still be
 * stored. A rejected request becomes status code 0 and so takes the path of a failure.
 */
import {
  getAlgoliaFacetData,
  getAlgoliaSearchAndFacetData,
  getFacetData,
  getSearchData,
} from '../../api/search';
import type { Auction } from '../../types/auction';
import type { FacetConfig, SearchQuery } from '../../types/search';
import { deepEqual } from '../../utils/objects';
import { ActionTypes } from '../actionTypes';
import { createNewestOnly } from '../answerOrder';
import type { AppDispatch, RootState } from '../store';

/** Fields of a search, with the query type under the name that most of these operations take. */
type ShopQuery = Omit<SearchQuery, 'queryType'> & { query?: string };
type FacetQuery = ShopQuery & { auctionData?: readonly Auction[] };

const DEFAULT_SIZE = 10;
const unavailable = { errorMessage: 'Search is unavailable' };

/**
 * A thunk, because `shopSearches` is given `dispatch` alone; dispatching it reads the state of
 * that moment.
 */
const readLastSearch = (_: AppDispatch, getState: () => RootState) =>
  getState().shop.previousSearch;

/** Only the answer to the newest search of a kind counts, whichever screen asked. */
const listings = createNewestOnly();
/**
 * Both facet services share this guard. It is apart from `listings`, so asking for facets doesn't
 * outdate a search for lots.
 */
const facetLists = createNewestOnly();
const suggestions = createNewestOnly();

/** The searches whose results the shop slice holds. */
export const shopSearches = (dispatch: AppDispatch) => {
  // Answers its caller even when a newer search has outdated this one: `success` and `total` tell
  // of the own request, though the store stays untouched.
  async function showLots(
    search: object,
    ask: () => Promise<{ statusCode?: number; result?: { total?: number } }>,
  ): Promise<{ success: boolean; total: number }> {
    // Taken before the await, so that searches rank by when they were asked, not by when they were
    // answered.
    const isNewest = listings.start();
    const { statusCode, result } = await ask().catch(() => ({ statusCode: 0, result: undefined }));
    const success = statusCode === 200;
    if (isNewest()) {
      const lastSearch = dispatch(readLastSearch);
      const isRepeat = lastSearch !== undefined && deepEqual(search, lastSearch);
      if (success) {
        const details = { auctionData: result, previousSearch: search };
        dispatch({ type: ActionTypes.ADD_AUCTION_DATA, details });
        // What is shown stays when it could only not be loaded again.
      } else if (!isRepeat) {
        dispatch({ type: ActionTypes.ERROR_AUCTION_DATA, details: unavailable });
      }
    }
    return { success, total: (success && result?.total) || 0 };
  }

  // The request is already running here, but `start` follows in the same synchronous step, so the
  // guards keep the order of the requests.
  async function showFacets(ask: Promise<{ statusCode?: number; facets: FacetConfig[] }>) {
    const isNewest = facetLists.start();
    const { statusCode, facets } = await ask.catch(() => ({ statusCode: 0, facets: [] }));
    if (!isNewest()) return;
    if (statusCode === 200) dispatch({ type: ActionTypes.ADD_FACET_DATA, details: { facets } });
    else dispatch({ type: ActionTypes.ERROR_FACET_DATA, details: unavailable });
  }

  return {
    /** The lots of a listing and its facets, in one request. */
    getAlgoliaAuctionData({
      auctionData,
      ...search
    }: SearchQuery & Pick<FacetQuery, 'auctionData'>) {
      // A size of 0 gets the default, too. The default goes to the service alone: `search` is
      // compared and remembered as the caller gave it, less `auctionData`.
      const size = search.size || DEFAULT_SIZE;
      return showLots(search, async () => {
        const reply = await getAlgoliaSearchAndFacetData({ ...search, size, auctionData });
        return { statusCode: reply.statusCode, result: reply.searchalgolia };
      });
    },

    /** The same on the older service, without facets. */
    getAuctionData({ query, ...search }: ShopQuery) {
      // Remembered with `query`, while the service takes the same value as `queryType`.
      return showLots({ query, ...search }, async () => {
        const { statusCode, body } = await getSearchData({ queryType: query, ...search });
        return { statusCode, result: body && { lots: body.lots, total: body.total } };
      });
    },

    /** What the listing's own search field suggests. */
    async getShopSearchData({ query, ...search }: ShopQuery) {
      const isNewest = suggestions.start();
      const { statusCode, body } = await getSearchData({ queryType: query, ...search }).catch(
        () => ({ statusCode: 0, body: undefined }),
      );
      const success = statusCode === 200;
      if (isNewest()) {
        dispatch(
          success
            ? { type: ActionTypes.ADD_SHOP_SEARCH_DATA, details: { shopUserSearchData: body } }
            : { type: ActionTypes.ERROR_SHOP_SEARCH_DATA, details: unavailable },
        );
      }
      return { success, total: (success && body?.total) || 0 };
    },

    // The call inside reaches the import of the same name, not this method. A missing keyword goes
    // out as '', since `String(undefined)` would give the text 'undefined'.
    getAlgoliaFacetData(search: FacetQuery) {
      const { query, keyword, facets, size, from, showOnly, auctionData, auctionType } = search;
      const { auctionId, priceRange, yearRange } = search;
      return showFacets(
        getAlgoliaFacetData(
          query,
          String(keyword ?? ''),
          facets,
          size,
          from,
          showOnly,
          auctionData,
          auctionType,
          auctionId,
          priceRange,
          yearRange,
        ).then(({ statusCode, searchalgolia }) => ({ statusCode, ...searchalgolia })),
      );
    },

    getFacetData(search: FacetQuery) {
      const { query, keyword, facets, size, from, showOnly, auctionData, auctionType } = search;
      return showFacets(
        getFacetData(
          query,
          String(keyword ?? ''),
          facets,
          size,
          from,
          showOnly,
          auctionData,
          auctionType,
          search.priceRange,
          search.yearRange,
        ).then(({ statusCode, body }) => ({ statusCode, ...body })),
      );
    },
  };
};
