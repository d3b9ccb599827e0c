/*
 * Checks with a real store and a mocked lots API that rows are stored under keys of their own and
 * that a failure stays within its row.
 */
import { getLotsData } from '../../api/lots';
import type { Lot } from '../../types/lot';
import { createStore } from '../store';
import { homeOperations } from './withHome';

jest.mock('../../api/lots');

test('rows of lots load side by side, and a failed one leaves the others alone', async () => {
  const { dispatch, getState } = createStore();
  const { getLotInfo, resetLotsInfo } = homeOperations(dispatch);
  const found = { lots: [{ lot_id: '1' }] as Lot[], total: 1 };
  // The mock answers by query type instead of call order, because the rows are requested at the
  // same time.
  jest
    .mocked(getLotsData)
    .mockImplementation(async ({ queryType }) =>
      queryType === 'Most_Bids'
        ? { statusCode: 400, body: { lots: [] } }
        : { statusCode: 200, body: found },
    );

  expect(await getLotInfo(['Featured', 'Most_Bids'])).toEqual({ success: true });
  // The sort order makes a separate key, `Featured_asc`, so this load adds a third row and leaves
  // the first two in place.
  await getLotInfo(['Featured'], 'card', 'asc');
  const failed = { showError: true, errorMessage: 'Lot unavailable' };
  expect(getState().home.lotData?.lots).toEqual({
    Featured: found,
    Most_Bids: failed,
    Featured_asc: found,
  });

  resetLotsInfo();
  expect(getState().home.lotData?.lots).toBeUndefined();
  expect(await getLotInfo([])).toEqual({ success: false });
  expect(getState().home.lotData?.errorMessage).toBe('Lots is unavailable');
});
