import { getCarouselImages, getLotsData } from '../../api/lots';
import { ActionTypes } from '../actionTypes';
import type { HomeRow, HomeRows } from '../slices/home';
import type { AppDispatch } from '../store';
import { connect } from './connect';

const ROW_SIZE = 10;

const failedRow: HomeRow = { showError: true, errorMessage: 'Lot unavailable' };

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
      queryTypes.map(async (queryType): Promise<[string, HomeRow]> => {
        const query = { queryType, keyword, sortOrder, from: 0, size: ROW_SIZE };
        const { statusCode, body } = await getLotsData(query);
        const key = sortOrder ? `${queryType}_${sortOrder}` : queryType;
        return [key, statusCode === 200 && body ? body : failedRow];
      }),
    );
    const allLots: HomeRows = Object.fromEntries(rows);
    dispatch({ type: ActionTypes.ADD_LOTS_DATA, details: { allLots } });
    return { success: true };
  },

  resetLotsInfo() {
    dispatch({ type: ActionTypes.RESET_LOTS_DATA });
  },

  async getCarouselImages() {
    const { statusCode, data } = await getCarouselImages();
    if (statusCode !== 200) return { success: false };
    dispatch({ type: ActionTypes.ADD_CAROUSEL_IMAGES, details: { carouselImages: data } });
    return { success: true };
  },
});

export type HomeOperations = ReturnType<typeof homeOperations>;

/** Gives `home`, the rows of lots on the Home screen, and its operations. */
export const withHome = connect('home', (state) => state.home, homeOperations);
