import type { CarouselBanner } from '../../types/auction';
import type { Lot } from '../../types/lot';
import { ActionTypes, type StoreAction } from '../actionTypes';
import type { LoadError } from './loadError';

/** One row of Home: the lots that were found for it, or why there are none. */
export interface HomeRow extends LoadError {
  lots?: Lot[];
  total?: number;
}

/** By row key: the row's query type, with "_" and the sort order where one was given. */
export type HomeRows = Record<string, HomeRow>;

export interface HomeState {
  lotData?: { lots?: HomeRows } & LoadError;
  carouselImages?: CarouselBanner[];
}

export interface HomeDetails {
  ADD_LOTS_DATA: { allLots?: HomeRows };
  RESET_LOTS_DATA: undefined;
  ERROR_LOTS_DATA: { errorMessage?: string };
  ADD_CAROUSEL_IMAGES: { carouselImages?: CarouselBanner[] };
}

export function homeReducer(state: HomeState = {}, action: StoreAction<HomeDetails>): HomeState {
  switch (action.type) {
    case ActionTypes.ADD_LOTS_DATA: {
      const known = state.lotData?.lots ?? {};
      // A row that can't be loaded again keeps its lots.
      const loaded = Object.entries(action.details?.allLots ?? {}).filter(
        ([name, { showError }]) => !showError || !known[name]?.lots,
      );
      const lots = { ...known, ...Object.fromEntries(loaded) };
      return { ...state, lotData: { lots, showError: false } };
    }
    case ActionTypes.RESET_LOTS_DATA:
      return { ...state, lotData: { showError: false, errorMessage: '' } };
    case ActionTypes.ERROR_LOTS_DATA:
      return { ...state, lotData: { errorMessage: action.details?.errorMessage } };
    case ActionTypes.ADD_CAROUSEL_IMAGES:
      return { ...state, carouselImages: action.details?.carouselImages };
    default:
      return state;
  }
}
