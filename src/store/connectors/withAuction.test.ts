/*
 * Checks which answers `getAuctionDetails` lets into the store, by holding the requests open and
 * answering them out of order.
 */
import { asFailed } from '../../api/http/failures';
import { getAuctionDetails } from '../../api/lots';
import type { AuctionList } from '../../types/auction';
import { createStore } from '../store';
import { auctionOperations } from './withAuction';

jest.mock('../../api/lots');

test('an old or failed answer never takes the place of known auctions', async () => {
  const { dispatch, getState } = createStore();
  const load = auctionOperations(dispatch).getAuctionDetails;
  const ids = () => getState().auction.auctionsList?.map(({ auctionId }) => auctionId);
  // One resolver for each request, in the order of the calls. `load` reaches the mock before its
  // first await, so the resolver is there at once.
  const answers: ((answer: AuctionList) => void)[] = [];
  jest
    .mocked(getAuctionDetails)
    .mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  const listOf = (auctionId: string) => ({
    auctions: [{ auctionId, extendedBiddingDuration: '30' }],
  });

  const failed = load({ status: 'All' });
  answers[0]?.(asFailed({ auctions: [] }));
  expect(await failed).toEqual({ success: false });
  expect(ids()).toEqual([]);

  const [older, newer, last] = [load({}), load({}), load({})];
  // Index 0 went to the failed load, so 1, 2 and 3 belong to `older`, `newer` and `last`.
  answers[2]?.(listOf('newer'));
  expect(await newer).toEqual({ success: true });
  answers[1]?.(listOf('older'));
  await older;
  answers[3]?.(asFailed({ auctions: [] }));
  await last;
  expect(ids()).toEqual(['newer']);
});
