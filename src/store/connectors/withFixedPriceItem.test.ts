/*
 * Runs the fixed-price operations against a real store with the lots and offers APIs mocked, and
 * checks both the returned outcomes and the slice.
 */
import { getLots } from '../../api/lots';
import { getBuyerLotOffers } from '../../api/orders/offers';
import type { BuyerItemOffer } from '../../types/offer';
import { createStore } from '../store';
import { fixedPriceItemOperations } from './withFixedPriceItem';

jest.mock('../../api/lots');
jest.mock('../../api/orders/offers');

test('a slug that the house does not know is told, and offers stay when they fail to load', async () => {
  const store = createStore();
  const { getFixedPriceItem, getBuyerOffersForItem } = fixedPriceItemOperations(store.dispatch);
  const offers = [{ offer_id: 'o1' } as BuyerItemOffer];
  jest.mocked(getLots).mockResolvedValue({ statusCode: 200, body: { lots: [] } });
  // The one-time replies are used up in call order: the first load gets one offer, the second gets
  // status 400. The count of 1 at the end therefore comes from the first load and has outlived the
  // failed one.
  jest.mocked(getBuyerLotOffers).mockResolvedValueOnce({ statusCode: 200, offers });
  jest.mocked(getBuyerLotOffers).mockResolvedValueOnce({ statusCode: 400 });

  expect(await getFixedPriceItem('gone')).toEqual({ success: false });
  expect(await getBuyerOffersForItem('1')).toEqual({ success: true });
  expect(await getBuyerOffersForItem('1')).toEqual({ success: false });
  expect(store.getState().fixedPriceItem).toEqual({
    fixedPriceLotItem: { showError: true, errorMessage: 'Item is unavailable' },
    offersMadeByUser: { numberOffersMade: 1, offersData: offers },
  });
});
