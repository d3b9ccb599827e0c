import { getLotsData, type LotListQuery } from '../../api/lots';
import { ActionTypes } from '../actionTypes';
import { createNewestOnly } from '../answerOrder';
import { recordLoad } from '../record';
import type { AppDispatch } from '../store';

const newest = createNewestOnly();

/** Lots like the one on the screen, for the pages of auction lots and of listings alike. */
export function loadSimilarLots(dispatch: AppDispatch, query: LotListQuery) {
  return recordLoad(
    dispatch,
    newest,
    getLotsData(query),
    ({ body }) => ({
      type: ActionTypes.ADD_SIMILAR_LOT_DATA,
      details: { similarLots: body?.lots },
    }),
    {
      type: ActionTypes.ERROR_SIMILAR_LOT_DATA,
      details: { errorMessage: 'Lots is unavailable' },
    },
  );
}
