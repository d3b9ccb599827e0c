/*
 * Loads the rows of lots and the carousel images of the Home screen into the `home` slice. Each
 * row key has its own answer order in `rowAnswers`, so loads of different rows never compete,
 * while repeated loads of the same row do. The orders live as long as the module and are shared by
 * all callers.
 */
import { toOutcome } from '../../api/http/failures';
import { getCarouselImages, getLotsData } from '../../api/lots';
import { ActionTypes } from '../actionTypes';
import { type AnswerOrder, createAnswerOrder } from '../answerOrder';
import type { HomeRow, HomeRows } from '../slices/home';
import type { AppDispatch } from '../store';
import { connect } from './connect';

const ROW_SIZE = 10;

const failedRow: HomeRow = { showError: true, errorMessage: 'Lot unavailable' };

/** One for each row, by its key in the slice. */
const rowAnswers = new Map<string, AnswerOrder>();
const bannerAnswers = createAnswerOrder();

/**
 * Reuses the order of a known key. A new one for each load would have nothing to compare with, and
 * a late answer could replace a newer row.
 */
function startRow(key: string) {
  const order = rowAnswers.get(key) ?? createAnswerOrder();
  rowAnswers.set(key, order);
  return order.start();
}

export const homeOperations = (dispatch: AppDispatch) => ({
  /** Loads rows of lots by their query types, all at once. */
  async getLotInfo(queryTypes: string[], keyword?: string, sortOrder?: string) {
    if (queryTypes.length === 0) {
      dispatch({
        type: ActionTypes.ERROR_LOTS_DATA,
        details: { errorMessage: 'Lots is unavailable' },
      });
      return { success: false };
    }
    const rows = await Promise.all(
      queryTypes.map(async (queryType): Promise<[string, HomeRow][]> => {
        // The sort order is part of the key, so 'Featured' with 'asc' becomes `Featured_asc` and
        // does not overwrite `Featured`. The keyword is not part of it.
        const key = sortOrder ? `${queryType}_${sortOrder}` : queryType;
        const isInOrder = startRow(key);
        const query = { queryType, keyword, sortOrder, from: 0, size: ROW_SIZE };
        const answer = toOutcome(await getLotsData(query));
        // An overtaken answer gives no entry, and `flat` drops it from the action. A failed
        // request, or a reply without a body, gives `failedRow`.
        return isInOrder() ? [[key, (answer.ok && answer.data.body) || failedRow]] : [];
      }),
    );
    const allLots: HomeRows = Object.fromEntries(rows.flat());
    // All rows go out in one action once the slowest has answered. The result is a success even if
    // rows failed, because each failure is stored in its row.
    dispatch({ type: ActionTypes.ADD_LOTS_DATA, details: { allLots } });
    return { success: true };
  },

  resetLotsInfo() {
    dispatch({ type: ActionTypes.RESET_LOTS_DATA });
  },

  async getCarouselImages() {
    const isInOrder = bannerAnswers.start();
    const answer = toOutcome(await getCarouselImages());
    // A failed or overtaken load leaves the stored images alone. `success` reports on the request
    // only, so it is true for an overtaken answer too.
    if (answer.ok && isInOrder()) {
      const details = { carouselImages: answer.data.data };
      dispatch({ type: ActionTypes.ADD_CAROUSEL_IMAGES, details });
    }
    return { success: answer.ok };
  },
});

export type HomeOperations = ReturnType<typeof homeOperations>;

/** Gives `home`, the rows of lots on the Home screen, and its operations. */
export const withHome = connect('home', (state) => state.home, homeOperations);
