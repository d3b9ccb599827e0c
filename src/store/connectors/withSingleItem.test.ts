/*
 * Follows a lot and the user's maximum bid through success and failure on one real store, with the
 * bidding and lots APIs mocked. Each new mock reply replaces the previous one, so the order of the
 * steps matters.
 */
import { getBiddingLots } from '../../api/bidding';
import { getLots } from '../../api/lots';
import { makeLot } from '../../testing/lots';
import { createStore } from '../store';
import { singleItemOperations } from './withSingleItem';

jest.mock('../../api/bidding');
jest.mock('../../api/lots');

test('a lot and the own maximum bid are stored, or why they are missing', async () => {
  const { dispatch, getState } = createStore();
  const { getSingleItem, getUserMaxBidForLot } = singleItemOperations(dispatch);
  const lot = makeLot();

  jest.mocked(getLots).mockResolvedValue({ statusCode: 200, body: { lots: [lot] } });
  expect(await getSingleItem('lot-1')).toEqual({ success: true });
  expect(getState().singleItem.lotItem).toEqual({ Lot: lot, showError: false });
  // A reply with status 200 but no lots must still count as not found.
  jest.mocked(getLots).mockResolvedValue({ statusCode: 200, body: { lots: [] } });
  expect(await getSingleItem('unknown')).toEqual({ success: false });
  expect(getState().singleItem.lotItem?.errorMessage).toBe('Item is unavailable');

  // Only this copy of the lot carries a maximum bid of 500.
  const mine = { ...lot, max_bid: 500 };
  jest.mocked(getBiddingLots).mockResolvedValue({ statusCode: 200, body: { lots: [mine] } });
  const maxBid = { maximum_bid: 500, timestamp: '' };
  expect(await getUserMaxBidForLot('1', 'lot-1')).toEqual({ success: true, maxBid });
  expect(getState().singleItem.userMaxBid?.maxBid).toEqual(maxBid);
  // The lot is found again, but without a maximum bid. That is reported as missing, both in the
  // returned value and in the slice.
  jest.mocked(getBiddingLots).mockResolvedValue({ statusCode: 200, body: { lots: [lot] } });
  expect(await getUserMaxBidForLot('1', 'lot-1')).toEqual({ success: false });
  expect(getState().singleItem.userMaxBid?.showError).toBe(true);
});
