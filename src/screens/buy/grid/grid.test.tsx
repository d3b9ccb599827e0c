/*
 * Tests the page entries, the filter bars, the pills of selected values and the dialog for bulk
 * bids. Most tests draw a component with `show`, optionally with flags or a user, press something
 * and check the mocks, the screen or the store. Where a test needs a second setup, it unmounts the
 * first, so that the queries find one copy only.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { type ComponentProps, useState } from 'react';
import { getBiddingLots } from '../../../api/bidding';
import { makeLot } from '../../../testing/lots';
import { buyer, show } from '../../../testing/show';
import { OrvButton } from '../../../ui/orv/OrvButton';
import type { ShopMode } from '../../../utils/search/listing/routeKind';
import { SingleBadge } from '../badges/SingleBadge';
import { ShopModeSwitch } from '../ShopModeSwitch';
import { createPages } from './createPages';
import { LotGridFacetBadges } from './LotGridFacetBadges';
import { LotGridFilter } from './LotGridFilter';
import { LotGridMobileFilters } from './LotGridMobileFilters';
import { useBulkBidDialog } from './useBulkBidDialog';

jest.mock('../../../api/bidding');

// Several rows sit on the thresholds. Of 20 pages, 17 is not above 20 - 3 and gets the window 16
// 17 18, while 18 gets the last four. Six pages leave four inner ones, which fit without a gap;
// seven leave five, so the sixth page gives way to one.
test.each([
  [1, 0, '1'],
  [1, 1, '1'],
  [1, 2, '1 2'],
  [1, 6, '1 2 3 4 5 6'],
  [4, 7, '1 2 3 4 5 … 7'],
  [5, 20, '1 … 4 5 6 … 20'],
  [17, 20, '1 … 16 17 18 … 20'],
  [18, 20, '1 … 17 18 19 20'],
  [5, 5, '1 … 2 3 4 5'],
])('page %i of %i shows the entries %s', (active, last, entries) => {
  // GAP is 0 and therefore falsy, which lets `||` turn it into the ellipsis.
  expect(
    createPages(active, last)
      .map((page) => page || '…')
      .join(' '),
  ).toBe(entries);
});

test('the bar switches the view, and the mode where there is one', () => {
  const [setGridView, onToggleShopMode] = [jest.fn(), jest.fn()];
  const bar = (
    <LotGridMobileFilters
      shopMode="Marketplace"
      onToggleShopMode={onToggleShopMode}
      gridView="grid"
      setGridView={setGridView}
      openFacets={jest.fn()}
      totalBadges={0}
    />
  );
  show(bar);
  // No flag is given here, so ShopModeTabs returns null and just the pills remain.
  expect(screen.queryByRole('tab')).toBeNull();
  fireEvent.press(screen.getByLabelText('List'));
  expect(setGridView).toHaveBeenCalledWith('list');
  screen.unmount();
  // With these two flags the marketplace tab is expected to read "Private Sales". It is disabled
  // because the bar was given 'Marketplace' as its mode.
  show(bar, { flags: ['legacy-marketplace', 'marketplace-jotform-offer'] });
  expect(screen.getByRole('tab', { name: 'Private Sales' })).toBeDisabled();
  fireEvent.press(screen.getByRole('tab', { name: 'Auction' }));
  expect(onToggleShopMode).toHaveBeenCalledTimes(1);
});

/**
 * Holds the mode as a parent would. "Back" changes it without touching the switch.
 */
function Modes() {
  const [mode, setMode] = useState<ShopMode>('Auction');
  const toggle = () => setMode(mode === 'Auction' ? 'Marketplace' : 'Auction');
  return (
    <>
      <ShopModeSwitch shopMode={mode} onToggleShopMode={toggle} />
      <OrvButton title="Back" onPress={toggle} />
    </>
  );
}

test('the switch of the mode slides when pressed, and follows a mode that changes elsewhere', () => {
  show(<Modes />, { flags: ['legacy-marketplace'] });
  // Looked up anew at each call, so that the checks see the current state.
  const control = () => screen.getByRole('switch', { name: 'Show Marketplace' });
  const first = control();
  fireEvent.press(first);
  expect(control()).toBeChecked();
  // The same element must survive the change: one that was mounted afresh would have no earlier
  // position to slide from.
  expect(control() === first).toBe(true);
  fireEvent.press(screen.getByText('Back'));
  expect(control()).not.toBeChecked();
});

// Each row gives the props that differ, the number of sorts and the placeholder. Sold items and
// fixed prices both offer fewer sorts than the usual 11.
test.each<[Partial<ComponentProps<typeof LotGridFilter>>, number, string]>([
  [{}, 11, 'Search Lots'],
  [{ selectedFacets: { show_only: ['Sold Items'] } }, 4, 'Search Lots'],
  [{ isFixedPrice: true, selectedFacets: { show_only: [] } }, 5, 'Search Marketplace'],
])('the filter bar with %j offers %i sorts', (props, sorts, placeholder) => {
  // `props` is spread last, so that the values of a row win over the defaults above it.
  show(
    <LotGridFilter
      isFixedPrice={false}
      activeSort=""
      onActiveSortChange={jest.fn()}
      activeLotNumber="24"
      onNumberOfLotsChange={jest.fn()}
      gridView="grid"
      setGridView={jest.fn()}
      getSearchDataForShopSearch={jest.fn()}
      searchWithLocalUserSearch={jest.fn()}
      resetSearchData={jest.fn()}
      showFacets={false}
      onClickSwitch={jest.fn()}
      view="MOBILE"
      {...props}
    />,
  );
  expect(screen.getByTestId('orv-buy-filter').props.items).toHaveLength(sorts);
  expect(screen.getByPlaceholderText(placeholder)).toBeOnTheScreen();
});

test('only the icon of a pill removes it, where it has one', () => {
  const onClick = jest.fn();
  show(<SingleBadge title="Golf" pallet="WITHICON" withIcon="Dismiss" onClick={onClick} />);
  fireEvent.press(screen.getByText('Golf'));
  expect(onClick).not.toHaveBeenCalled();
  fireEvent.press(screen.getByLabelText('Remove Golf'));
  expect(onClick).toHaveBeenCalledWith('Golf');
  screen.unmount();
  show(<SingleBadge title="Golf" pallet="WITHHASH" onClick={onClick} />);
  fireEvent.press(screen.getByText('#Golf'));
  // The mock is shared by both halves: one call came from the icon, the second from pressing the
  // text of a pill without one.
  expect(onClick).toHaveBeenCalledTimes(2);
});

test('the search of the chips can be saved where it is worth it', async () => {
  const [keep, change, clear] = [jest.fn(), jest.fn(), jest.fn()];
  // The two runs differ in this flag alone.
  const row = (hideSaveFacetSearch: boolean) => (
    <LotGridFacetBadges
      chips={[{ title: 'Golf', key: 'Golf', urlData: [] }]}
      addFacetsToURL={change}
      searchWithoutFacets={clear}
      setPreviouslySavedData={keep}
      hideSaveFacetSearch={hideSaveFacetSearch}
    />
  );
  show(row(false));
  // Lets pending promises and the state updates they cause finish before the press.
  await act(async () => {});
  fireEvent.press(screen.getByText('Save Search'));
  expect(screen.getByText('Must be signed in to save a search')).toBeOnTheScreen();
  screen.unmount();
  show(row(true));
  await act(async () => {});
  expect(screen.getByText('Clear Filters')).toBeOnTheScreen();
  expect(screen.queryByText('Save Search')).toBeNull();
});

const lot = makeLot({ lot_id: 'a', current_price: 100, number_of_bids: 2 });

/**
 * A hook needs a component to run in. This one wires `open` to a button and draws the dialog after
 * it, as a listed lot would.
 */
function Entry() {
  const { open, dialog } = useBulkBidDialog(lot, { index: 0 });
  return (
    <>
      <OrvButton title="Bid" onPress={open} />
      {dialog}
    </>
  );
}

test('a listed lot joins the bids that are placed together, for who is signed in', async () => {
  jest.mocked(getBiddingLots).mockResolvedValue({ statusCode: 200, body: { lots: [] } });
  show(<Entry />);
  fireEvent.press(screen.getByText('Bid'));
  expect(screen.getByText('Must be signed in to bid')).toBeOnTheScreen();
  screen.unmount();

  // The store is taken from this second run, where a user is signed in and the bid dialog appears
  // instead of the prompt.
  const { store } = show(<Entry />, { user: buyer });
  fireEvent.press(screen.getByText('Bid'));
  await act(async () => {});
  fireEvent.press(screen.getByText('$120'));
  fireEvent.press(screen.getByText('Add Pending Bid'));
  // The choice "$120" ends up as the number 120 in the queue, next to the id of the lot.
  expect(store.getState().bulkBid.bidQueue).toEqual([{ lotId: 'a', bidAmount: 120 }]);
  expect(screen.queryByText('Add Pending Bid')).toBeNull();
});
