/*
 * Follows one user through the filter bar: typing brings suggestions, submitting searches within
 * the listing, and the page size is changed last. The services are mocked, and the results are
 * read from the route's params.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { getAuctionDetails } from '../../api/lots';
import { getAlgoliaSearchAndFacetData, getSearchData } from '../../api/search';
import { makeLot } from '../../testing/lots';
import { show } from '../../testing/show';
import { ListingFilterBar } from './ListingFilterBar';
import { useListing } from './listing/useListing';

jest.mock('../../api/lots');
jest.mock('../../api/search');

/**
 * The bar needs a listing, which only a hook provides, so a small component calls it.
 */
function Page() {
  return <ListingFilterBar shown={useListing()} showFacets={false} onClickSwitch={jest.fn()} />;
}

test('the bar suggests lots, searches within the listing and sets the size of its pages', async () => {
  // Set before the bar is drawn, so that its wait after typing runs on the fake clock.
  jest.useFakeTimers();
  jest.mocked(getAuctionDetails).mockResolvedValue({ auctions: [] });
  jest.mocked(getAlgoliaSearchAndFacetData).mockResolvedValue({
    statusCode: 200,
    searchalgolia: { lots: [], total: 0, facets: [] },
  });
  const lots = [makeLot({ title: 'Rookie card', lot_number: 7 })];
  jest.mocked(getSearchData).mockResolvedValue({ statusCode: 200, body: { lots, total: 1 } });
  const params = { search: 'topflight', Sport: 'Golf' };
  const { navigation } = show(<Page />, { route: { name: 'buy', params } });
  await act(async () => {});
  const readParams = () => navigation.getState()?.routes.at(-1)?.params;

  const field = screen.getByPlaceholderText('Search Lots');
  fireEvent.changeText(field, 'rookie');
  await act(() => jest.advanceTimersByTimeAsync(500));
  // The suggestions are narrowed by the Golf filter of the route and start at 0.
  const query = { keyword: 'rookie', facets: { Sport: ['Golf'] }, size: 20, from: 0 };
  expect(getSearchData).toHaveBeenCalledWith(expect.objectContaining(query));
  expect(screen.getByText('Rookie card')).toBeOnTheScreen();
  expect(screen.getByText('Lot #7')).toBeOnTheScreen();

  fireEvent(field, 'submitEditing');
  await act(async () => {});
  // Submitting keeps the filter, now as a list, and starts at page 1.
  expect(readParams()).toMatchObject({ Local_Search: 'rookie', Sport: ['Golf'], page: '1' });
  expect(screen.queryByText('Rookie card')).toBeNull();

  // The value arrives as the text "96", and the route gets the number.
  fireEvent(screen.getByTestId('orv-buy-filter-views'), 'valueChange', '96', 2);
  await act(async () => {});
  expect(readParams()).toMatchObject({ Local_Search: 'rookie', number_of_lots: 96, page: '1' });
  jest.useRealTimers();
});
