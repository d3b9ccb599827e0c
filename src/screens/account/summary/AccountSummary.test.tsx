/*
 * Renders AccountSummary for a buyer with the API modules mocked, and checks what its lists show
 * and request. The default answers cover the different outcomes: three orders, three watched lots,
 * no lots bid on, and a seller list that fails. One test reads the page and follows a link; the
 * other changes filter and sort and looks at the latest watchlist request.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { getStripePaymentInfo, getUserShippingAddress } from '../../../api/account/cards';
import { getUserBuyingTotal } from '../../../api/account/profile';
import { getBiddingLots } from '../../../api/bidding';
import { asFailed } from '../../../api/http/failures';
import { getUserOrders } from '../../../api/orders/orders';
import { getSellerLots, getWatchlistLots } from '../../../api/watchList';
import { makeLot } from '../../../testing/lots';
import { settle } from '../../../testing/settle';
import { buyer, show } from '../../../testing/show';
import { AccountSummary } from './AccountSummary';

jest.mock('../../../api/account/cards');
jest.mock('../../../api/account/profile');
jest.mock('../../../api/bidding');
jest.mock('../../../api/orders/orders');
jest.mock('../../../api/watchList');
// Written by hand because the return values get used: one call has to give an object with
// unsubscribe, the other a function. Automatic mocks would return undefined for both.
jest.mock('../../../platform/liveUpdates', () => ({
  subscribe: () => ({ unsubscribe: () => undefined }),
  onMessagesMissed: () => () => undefined,
}));

/**
 * Each name serves as both id and title, so lots('w1', 'w2') answers with two lots that can be
 * found by those texts, and lots() with an empty list.
 */
const lots = (...names: string[]) => ({
  statusCode: 200,
  body: { lots: names.map((name) => makeLot({ lot_id: name, title: name })) },
});

beforeEach(() => {
  jest.mocked(getStripePaymentInfo).mockResolvedValue({ statusCode: 400 });
  jest.mocked(getUserShippingAddress).mockResolvedValue({ statusCode: 400 });
  jest.mocked(getUserBuyingTotal).mockResolvedValue(asFailed({ statusCode: 400 }) as never);
  jest.mocked(getUserOrders).mockResolvedValue(
    ['One', 'Two', 'Three'].map((description) => ({
      description,
      invoiceNumber: `No. ${description}`,
      usesCheckout: true,
    })),
  );
  jest.mocked(getBiddingLots).mockResolvedValue(lots());
  jest.mocked(getWatchlistLots).mockResolvedValue(lots('w1', 'w2', 'w3'));
  // The status has to follow the spread; the other way round, the 200 from lots() would replace
  // the 400.
  jest.mocked(getSellerLots).mockResolvedValue(asFailed({ ...lots(), statusCode: 400 }));
});

test('shows the beginning of each list, and leads to the rest', async () => {
  const { currentRoute } = show(<AccountSummary setError={jest.fn()} />, { user: buyer });
  await screen.findByText('Two');
  await screen.findByText('w2');
  // The third order is in the answer but beyond the preview of two, as is w3 among the watched
  // lots.
  expect(screen.queryByText('Three')).toBeNull();
  expect(screen.getByText('View All')).toBeTruthy();
  expect(screen.getByText('You are not bidding on any lots.')).toBeTruthy();
  // An empty list shows its text instead of the link to the whole list.
  expect(screen.queryByText('View Bidding')).toBeNull();
  expect(screen.queryByText('w3')).toBeNull();
  // The summary passes no removeFromWatchList, so watched lots offer no removal here.
  expect(screen.queryByText(/^Remove/)).toBeNull();
  // Exactly one, from the seller list. The empty bidding list must not look like a failure.
  expect(screen.getAllByTestId('load-failed')).toHaveLength(1);
  fireEvent.press(screen.getByText('View Watching'));
  expect(currentRoute()).toMatchObject({ name: 'account', params: { pageName: 'watchlist' } });
});

test('another filter or order asks for the list anew', async () => {
  show(<AccountSummary setError={jest.fn()} />, { user: buyer });
  await settle();
  const [previewOfWatched] = await screen.findAllByRole('tab', { name: 'Preview' });
  if (previewOfWatched) fireEvent.press(previewOfWatched);
  await settle();
  // Only the latest call counts, as the list was already requested once when the page appeared.
  expect(getWatchlistLots).toHaveBeenLastCalledWith(
    expect.objectContaining({ queryType: 'Preview', auctionType: 'auction' }),
  );
  // The controls come in page order, so the first one, of the bidding list, is skipped to reach
  // that of the watchlist.
  const [, sortWatched] = screen.getAllByTestId('orv-account-lot-filter-sort');
  if (sortWatched) fireEvent(sortWatched, 'valueChange', 'Most_Bids');
  await settle();
  // The auctionType sent along with the Preview filter must not linger in the request for another
  // order.
  expect(getWatchlistLots).toHaveBeenLastCalledWith(
    expect.objectContaining({ sortType: 'Most_Bids', auctionType: undefined }),
  );
});
