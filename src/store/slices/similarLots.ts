/*
 * Turns an action on similar lots into the complete record to store. The former record isn't an
 * input, so nothing of it survives, and any slice can use the function by storing what it returns.
 */
import type { Lot } from '../../types/lot';
import { ActionTypes, type StoreAction } from '../actionTypes';
import type { LoadError } from './loadError';

/** Lots like the one on the screen. The auction lot's and the marketplace item's slice keep them. */
export interface SimilarLots extends LoadError {
  lots?: Lot[];
}

export interface SimilarLotsDetails {
  ADD_SIMILAR_LOT_DATA: { similarLots?: Lot[] };
  ERROR_SIMILAR_LOT_DATA: { errorMessage?: string };
  RESET_SIMILAR_LOT_DATA: undefined;
}

export function similarLotsAfter(action: StoreAction<SimilarLotsDetails>): SimilarLots {
  // Each key of SimilarLotsDetails has its case, so no default is needed; a new key without one
  // would leave a path that returns nothing.
  switch (action.type) {
    case ActionTypes.ADD_SIMILAR_LOT_DATA:
      return { lots: action.details?.similarLots, showError: false };
    case ActionTypes.ERROR_SIMILAR_LOT_DATA:
      return { showError: false, errorMessage: action.details?.errorMessage };
    case ActionTypes.RESET_SIMILAR_LOT_DATA:
      return { lots: [], showError: false };
  }
}
