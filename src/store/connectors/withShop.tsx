/*
 * Turns calls from the Buy listing and the search fields into actions on the `shop` slice. The
 * operations written out here dispatch synchronously and read no state; `shopSearches` adds
 * further ones to the same object. `userSearchOperations` stands apart because `withSearch`
 * spreads it too, so both connectors write the same search text.
 */
import type { Lot } from '../../types/lot';
import type { FacetBadge, GridView, SelectedFacets } from '../../types/search';
import { ActionTypes } from '../actionTypes';
import type { ShownListing } from '../slices/shop';
import type { AppDispatch } from '../store';
import { connect } from './connect';
import { shopSearches } from './shopSearches';

/** The text of the header's search, which all search fields of the app share. */
export const userSearchOperations = (dispatch: AppDispatch) => ({
  /** An empty text is not stored: `resetSearch` clears it. */
  saveSearch(userSearch?: string) {
    if (userSearch) dispatch({ type: ActionTypes.ADD_USER_SEARCH_DATA, details: { userSearch } });
  },
  resetSearch() {
    dispatch({ type: ActionTypes.RESET_USER_SEARCH_DATA });
  },
});

export const shopOperations = (dispatch: AppDispatch) => {
  // This and the next function are constants so that the save operations can call them without
  // `this`, which would be lost when a component destructures the operations.
  const resetSelectedFacets = () => {
    dispatch({ type: ActionTypes.RESET_SELECTED_FACETS_DATA });
  };
  const resetStaticFacets = () => {
    dispatch({ type: ActionTypes.RESET_STATIC_FACETS_DATA });
  };

  return {
    ...userSearchOperations(dispatch),
    ...shopSearches(dispatch),

    /** The slice belongs to this Buy screen from now on. What isn't given stays as it is. */
    showListing(shownBy: string, listing: Partial<ShownListing>) {
      dispatch({ type: ActionTypes.SHOW_LISTING, details: { shownBy, listing } });
    },
    /** Brings listed lots up to date without another search. */
    updateShownLots(lots: Lot[]) {
      dispatch({ type: ActionTypes.UPDATE_SHOWN_LOTS, details: { lots } });
    },

    resetSelectedFacets,
    saveSelectedFacets(selectedFacets?: SelectedFacets) {
      // Only a missing value resets. An empty object is truthy and is stored as a selection
      // without facets.
      if (!selectedFacets) return resetSelectedFacets();
      dispatch({ type: ActionTypes.ADD_SELECTED_FACETS_DATA, details: { selectedFacets } });
    },
    saveSelectedNewFacets(newSelectedFacets?: FacetBadge[]) {
      // Unlike `saveSelectedFacets`, a missing value changes nothing here. An empty array is still
      // dispatched.
      if (!newSelectedFacets) return;
      dispatch({ type: ActionTypes.ADD_NEW_SELECTED_FACETS, details: { newSelectedFacets } });
    },
    resetStaticFacets,
    saveStaticFacets(staticFacets?: SelectedFacets) {
      // Follows the same rule as the selected facets: undefined resets, while an empty object is
      // stored.
      if (!staticFacets) return resetStaticFacets();
      dispatch({ type: ActionTypes.ADD_STATIC_FACETS_DATA, details: { staticFacets } });
    },

    setNumberOfLotsToLoad(numberOfLots?: number | string) {
      // The value is passed on as given: a string is not converted, and undefined is dispatched
      // too.
      dispatch({ type: ActionTypes.ADD_NUMBER_OF_LOTS, details: { numberOfLots } });
    },
    setGridView(lotView?: GridView) {
      dispatch({ type: ActionTypes.SET_GRID_VIEW, details: { lotView } });
    },
    setPreviousShopView(previousShopView: string) {
      dispatch({ type: ActionTypes.SET_SHOP_VIEW, details: { previousShopView } });
    },
    setUserSortData(previousSort?: string) {
      // Both undefined and an empty text reset the sort, so an empty sort is never dispatched as a
      // value.
      if (!previousSort) dispatch({ type: ActionTypes.RESET_USER_SORT_DATA });
      else dispatch({ type: ActionTypes.ADD_USER_SORT_DATA, details: { previousSort } });
    },
    addStaticURL(isStaticURL: boolean) {
      dispatch({ type: ActionTypes.ADD_IS_STATIC_URL_DATA, details: { isStaticURL } });
    },
    addFacetTimerData(facetLoadTimer: unknown) {
      dispatch({ type: ActionTypes.ADD_FACETS_TIMER_DATA, details: { facetLoadTimer } });
    },

    saveShopSearch(shopSearch: string) {
      // Unlike `saveSearch`, this dispatches an empty text as well. It is a separate text from the
      // header's search, with its own reset.
      dispatch({ type: ActionTypes.ADD_USER_SHOP_SEARCH, details: { shopSearch } });
    },
    resetShopSearch() {
      dispatch({ type: ActionTypes.RESET_USER_SHOP_SEARCH });
    },
    resetShopSearchData() {
      dispatch({ type: ActionTypes.RESET_SHOP_SEARCH_DATA });
    },
    resetAuctionData() {
      dispatch({ type: ActionTypes.RESET_AUCTION_DATA });
    },
  };
};

export type ShopOperations = ReturnType<typeof shopOperations>;

/** Gives `shop`, the state of the Buy listing and the header's search text, and its operations. */
export const withShop = connect('shop', (state) => state.shop, shopOperations);
