/*
 * Holds the listing that the Buy screens share, with its filters, page size, view and search
 * texts. SHOW_LISTING puts a screen's fields and its route key in place in one step; loads then
 * replace auctionData, and UPDATE_SHOWN_LOTS swaps lots inside it. The chosen facets, the sort and
 * the search texts lie outside the loaded results, so resetting or failing a load leaves them as
 * they are.
 */
import { AWSItemNumbers } from '../../config/sorts';
import type { Lot } from '../../types/lot';
import type { FacetBadge, FacetConfig, GridView, SelectedFacets } from '../../types/search';
import { ActionTypes, type StoreAction } from '../actionTypes';
import { failed, type LoadError } from './loadError';

export interface ListingResult extends LoadError {
  lots?: Lot[];
  total?: number;
  facets?: FacetConfig[];
  queryId?: string;
}

/** What a Buy screen shows. */
export interface ShownListing {
  selectedFacets?: SelectedFacets;
  newSelectedFacets?: FacetBadge[];
  /** A number, or the text of one as it came from a route. */
  numberOfLots: number | string;
  page?: number;
  /** The auctions that the screen's route stands for. */
  routeAuctions?: string[];
  auctionData?: ListingResult;
  previousSearch?: object;
}

export interface ShopState extends ShownListing {
  /** The route key of the Buy screen that the listing belongs to: all Buy screens share the slice. */
  shownBy?: string;
  userSearch: string;
  lotView: GridView;
  isStaticURL: boolean;
  facetData?: { facets?: FacetConfig[] } & LoadError;
  staticFacets?: SelectedFacets;
  previousSort?: string;
  /**
   * Stored as an opaque value. Replacing it here doesn't stop a running timer; that is left to the
   * code that started it.
   */
  facetLoadTimer?: unknown;
  shopSearch?: string;
  shopUserSearchData?: { lots?: Lot[]; total?: number } & LoadError;
  previousShopView?: string;
}

export interface ShopDetails {
  ADD_FACET_DATA: { facets?: FacetConfig[] };
  ERROR_FACET_DATA: { errorMessage?: string };
  ADD_AUCTION_DATA: { auctionData?: ListingResult; previousSearch?: object };
  RESET_AUCTION_DATA: undefined;
  ERROR_AUCTION_DATA: { errorMessage?: string };
  ADD_USER_SEARCH_DATA: { userSearch: string };
  RESET_USER_SEARCH_DATA: undefined;
  ADD_SELECTED_FACETS_DATA: { selectedFacets?: SelectedFacets };
  ADD_NEW_SELECTED_FACETS: { newSelectedFacets?: FacetBadge[] };
  RESET_SELECTED_FACETS_DATA: undefined;
  ADD_STATIC_FACETS_DATA: { staticFacets?: SelectedFacets };
  RESET_STATIC_FACETS_DATA: undefined;
  ADD_NUMBER_OF_LOTS: { numberOfLots?: number | string };
  SET_GRID_VIEW: { lotView?: GridView };
  ADD_USER_SORT_DATA: { previousSort?: string };
  RESET_USER_SORT_DATA: undefined;
  ADD_IS_STATIC_URL_DATA: { isStaticURL?: boolean };
  ADD_FACETS_TIMER_DATA: { facetLoadTimer?: unknown };
  ADD_USER_SHOP_SEARCH: { shopSearch?: string };
  RESET_USER_SHOP_SEARCH: undefined;
  ADD_SHOP_SEARCH_DATA: { shopUserSearchData?: { lots?: Lot[]; total?: number } };
  RESET_SHOP_SEARCH_DATA: undefined;
  ERROR_SHOP_SEARCH_DATA: { errorMessage?: string };
  SET_SHOP_VIEW: { previousShopView?: string };
  /**
   * The listing is partial because a screen may bring just some of the fields; those it leaves out
   * keep their present values.
   */
  SHOW_LISTING: { shownBy?: string; listing?: Partial<ShownListing> };
  UPDATE_SHOWN_LOTS: { lots?: Lot[] };
}

/**
 * Stands in wherever no usable number of lots is given. The first entry of the list must have a
 * numeric link: without one this is NaN, and so is the initial numberOfLots.
 */
const defaultPageSize = Number(AWSItemNumbers[0]?.link);

const initialState: ShopState = {
  userSearch: '',
  numberOfLots: defaultPageSize,
  lotView: 'grid',
  isStaticURL: false,
};

export function shopReducer(
  state: ShopState = initialState,
  action: StoreAction<ShopDetails>,
): ShopState {
  switch (action.type) {
    case ActionTypes.ADD_FACET_DATA:
      // Spreading missing details adds nothing, so the record then holds showError alone and
      // facets is undefined, whereas a failure gives an empty array.
      return { ...state, facetData: { ...action.details, showError: false } };
    case ActionTypes.ERROR_FACET_DATA:
      return { ...state, facetData: { facets: [], ...failed(action.details) } };

    case ActionTypes.ADD_AUCTION_DATA:
      // The result and the search that led to it are stored in one step, so they can't drift
      // apart. An action without previousSearch clears the old one.
      return {
        ...state,
        auctionData: { ...action.details?.auctionData, showError: false },
        previousSearch: action.details?.previousSearch,
      };
    case ActionTypes.RESET_AUCTION_DATA:
      // Unlike a failure, a reset drops the facets too, along with total and queryId.
      return { ...state, auctionData: { lots: [], showError: false, errorMessage: '' } };
    case ActionTypes.ERROR_AUCTION_DATA: {
      // The filters stay: the one that was just ticked could otherwise not be taken back.
      const facets = state.auctionData?.facets;
      // Of the old result only the facets are carried over; its total and queryId would not fit an
      // empty list.
      return { ...state, auctionData: { lots: [], facets, ...failed(action.details) } };
    }

    case ActionTypes.ADD_USER_SEARCH_DATA:
      return { ...state, userSearch: action.details?.userSearch ?? '' };
    case ActionTypes.RESET_USER_SEARCH_DATA:
      return { ...state, userSearch: '' };
    case ActionTypes.ADD_USER_SHOP_SEARCH:
      return { ...state, shopSearch: action.details?.shopSearch };
    case ActionTypes.RESET_USER_SHOP_SEARCH:
      return { ...state, shopSearch: undefined };

    case ActionTypes.ADD_SHOP_SEARCH_DATA: {
      const { lots, total } = action.details?.shopUserSearchData ?? {};
      // Just lots and total are taken, so a queryId or other extra on the payload doesn't reach
      // the state.
      return { ...state, shopUserSearchData: { lots, total, showError: false } };
    }
    case ActionTypes.RESET_SHOP_SEARCH_DATA:
      return { ...state, shopUserSearchData: { lots: [] } };
    case ActionTypes.ERROR_SHOP_SEARCH_DATA:
      return { ...state, shopUserSearchData: { lots: [], ...failed(action.details) } };

    case ActionTypes.ADD_SELECTED_FACETS_DATA:
      return { ...state, selectedFacets: action.details?.selectedFacets };
    case ActionTypes.ADD_NEW_SELECTED_FACETS:
      return { ...state, newSelectedFacets: action.details?.newSelectedFacets };
    case ActionTypes.RESET_SELECTED_FACETS_DATA:
      return { ...state, selectedFacets: undefined };
    case ActionTypes.ADD_STATIC_FACETS_DATA:
      return { ...state, staticFacets: action.details?.staticFacets };
    case ActionTypes.RESET_STATIC_FACETS_DATA:
      return { ...state, staticFacets: undefined };

    case ActionTypes.ADD_NUMBER_OF_LOTS: {
      const { numberOfLots = 0 } = action.details ?? {};
      // Number is used for the test alone, and the value is stored as it came: "48" stays text. 0,
      // an empty text and "abc" give 0 or NaN, which are falsy, so the default page size is stored
      // instead.
      return { ...state, numberOfLots: Number(numberOfLots) ? numberOfLots : defaultPageSize };
    }
    case ActionTypes.SET_GRID_VIEW:
      // Without a view the choice is the list, not the grid of the initial state.
      return { ...state, lotView: action.details?.lotView || 'list' };
    case ActionTypes.SET_SHOP_VIEW:
      return { ...state, previousShopView: action.details?.previousShopView };
    case ActionTypes.SHOW_LISTING: {
      const { shownBy, listing } = action.details ?? {};
      // The spread writes just the keys that the listing has. An absent key keeps the value of the
      // screen shown before, while a key set to undefined clears it, so a caller that changes
      // screens has to name each field it wants emptied. shownBy is written last and in every
      // case; leaving it out makes the listing belong to no screen.
      return { ...state, ...listing, shownBy };
    }
    case ActionTypes.UPDATE_SHOWN_LOTS:
      return {
        ...state,
        auctionData: replaceLots(state.auctionData, action.details?.lots ?? []),
      };
    case ActionTypes.ADD_USER_SORT_DATA:
      return { ...state, previousSort: action.details?.previousSort };
    case ActionTypes.RESET_USER_SORT_DATA:
      return { ...state, previousSort: undefined };
    case ActionTypes.ADD_IS_STATIC_URL_DATA:
      return { ...state, isStaticURL: Boolean(action.details?.isStaticURL) };
    case ActionTypes.ADD_FACETS_TIMER_DATA:
      return { ...state, facetLoadTimer: action.details?.facetLoadTimer };
    default:
      return state;
  }
}

/** Lots that are listed take their new state; others don't join the list. */
function replaceLots(result: ListingResult | undefined, newLots: Lot[]) {
  // The map saves a search through newLots for each listed lot. If an id comes twice, the later
  // lot wins.
  const byId = new Map(newLots.map((lot) => [lot.lot_id, lot]));
  // Listed lots 1, 2, 3 with new lots 2 and 9 give 1, the new 2, 3: order and length stay, so
  // total still fits. Without a result there is nothing to update and undefined goes back.
  return result && { ...result, lots: result.lots?.map((lot) => byId.get(lot.lot_id) ?? lot) };
}
