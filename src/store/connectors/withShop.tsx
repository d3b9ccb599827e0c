import { ActionTypes } from '../actionTypes';
import type { AppDispatch } from '../store';
import { connect } from './connect';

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

export const shopOperations = (dispatch: AppDispatch) => ({
  ...userSearchOperations(dispatch),
});

export type ShopOperations = ReturnType<typeof shopOperations>;

/** Gives `shop`, the state of the Buy listing and the header's search text, and its operations. */
export const withShop = connect('shop', (state) => state.shop, shopOperations);
