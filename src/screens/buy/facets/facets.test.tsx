/*
 * Tests the filter groups and the older panel through what a user sees and presses. `drawGroup`
 * renders one group with defaults that each test overrides, and the shared `onClick` mock collects
 * the changes it sends. The range test goes through typing, refusal and a successful apply in one
 * render, so its steps depend on their order. The panel test uses separate mocks to tell the
 * callbacks apart.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { buyer, show } from '../../../testing/show';
import type { FacetBucket } from '../../../types/search';
import { Facets, type FacetsProps } from './Facets';
import { MobileFacets } from './MobileFacets';

const onClick = jest.fn();
// The mock is shared by the whole file; without clearing, `not.toHaveBeenCalled` in the range test
// would see the presses of earlier tests.
beforeEach(() => onClick.mockClear());

const drawGroup = (props: Partial<FacetsProps>) =>
  show(<Facets title="Sub_Category" facets={[]} onClick={onClick} {...props} />);
/**
 * Key and title are the same, so the text that is pressed is also the `facet` expected in the
 * change.
 */
const bucket = (key: string, doc_count?: number): FacetBucket => ({ key, title: key, doc_count });

test('values show their number of lots, are ticked exactly, and end at the limit', () => {
  drawGroup({
    facets: [bucket('Baseball', 12), bucket('Base', 0), bucket('Golf', 3)],
    search: ['Base'],
    displayLimit: 2,
    footerLink: '/results',
    footerText: 'View All Past Auctions',
  });
  // The heading shows a space, while the change expected below keeps the raw key 'Sub_Category'.
  expect(screen.getByText('Sub Category')).toBeOnTheScreen();
  expect(screen.getByRole('checkbox', { name: 'Baseball (12)' })).not.toBeChecked();
  // 'Base' is a prefix of 'Baseball', which shows that selection goes by the whole key. Its count
  // of 0 also leaves the label bare.
  expect(screen.getByRole('checkbox', { name: 'Base' })).toBeChecked();
  // Golf is third and the limit is 2.
  expect(screen.queryByText(/Golf/)).toBeNull();
  expect(screen.getByRole('link')).toHaveTextContent('View All Past Auctions');
  fireEvent.press(screen.getByText('Baseball (12)'));
  expect(onClick).toHaveBeenCalledWith([{ type: 'Sub_Category', facet: 'Baseball', insert: true }]);
});

test('a group without values is left out, a choice marks its first one', () => {
  drawGroup({});
  expect(screen.queryByText('Sub Category')).toBeNull();
  // Takes the empty group off the screen before the next one is drawn.
  screen.unmount();
  const facets = [bucket('Featured'), bucket('Most_Bids')];
  drawGroup({ title: 'sort', viewType: 'radio', facets });
  // No `search` is given, so the mark comes from the first bucket.
  expect(screen.getAllByRole('radio')[0]).toBeChecked();
  fireEvent.press(screen.getByText('Most_Bids'));
  expect(onClick).toHaveBeenCalledWith([{ type: 'sort', facet: 'Most_Bids', insert: true }]);
});

test('a range is applied with its cents, and refused when it is upside down', () => {
  drawGroup({
    title: 'Price',
    viewType: 'range-picker',
    rangeType: 'currency',
    rangeData: { min: 50 },
  });
  const [min, max] = [screen.getByPlaceholderText('$ Min'), screen.getByPlaceholderText('$ Max')];
  expect(min.props.value).toBe('$50');
  // Focus comes first, because an unfocused currency box shows the formatted amount instead of the
  // typed text.
  fireEvent(min, 'focus');
  fireEvent.changeText(min, '99,50');
  expect(min.props.value).toBe('99,50');
  fireEvent(min, 'blur');
  expect(min.props.value).toBe('$99.50');

  const apply = () => fireEvent.press(screen.getByText('Apply Filter'));
  // The minimum is now 99.50, so a maximum of 20 is refused.
  fireEvent.changeText(max, '20');
  apply();
  expect(screen.getByText('Min value should be less then max value')).toBeOnTheScreen();
  expect(onClick).not.toHaveBeenCalled();
  fireEvent.changeText(max, '');
  apply();
  expect(screen.queryByText(/should be less/)).toBeNull();
  // Both bounds are sent each time: the typed comma arrives as a point, and the emptied maximum
  // becomes a removal.
  expect(onClick).toHaveBeenCalledWith([
    { type: 'MinPrice', facet: '99.50', insert: true },
    { type: 'MaxPrice', facet: '', insert: false },
  ]);
});

test('the older panel changes, clears and saves what is selected', () => {
  const [onStaticClick, clear, search] = [jest.fn(), jest.fn(), jest.fn()];
  show(
    <MobileFacets
      facets={[
        {
          title: 'Category',
          type: 'checkbox',
          shouldHideHeader: false,
          buckets: [bucket('Golf', 3)],
        },
        { title: 'Tags', type: 'checkbox', shouldHideHeader: false, buckets: [bucket('Rookie')] },
      ]}
      selectedFacets={{ Auctions: ['a1'], Category: ['Golf'] }}
      chips={[
        {
          title: 'The Weekly Auction',
          key: 'a1',
          urlData: [{ type: 'Auctions', facet: 'a1' }],
        },
      ]}
      onClick={onClick}
      onStaticClick={onStaticClick}
      removeAllFacetsFromState={clear}
      searchAllFacets={search}
      gridView="grid"
      setGridView={jest.fn()}
      totalLots={3}
      showSaveSearchFacets
      setPreviouslySavedData={jest.fn()}
    />,
    { user: buyer },
  );
  // 'Rookie' is the one value of the tags group, which is hidden here because the flag's decision
  // is enabled in this setup.
  expect(screen.queryByText('Rookie')).toBeNull();
  fireEvent.press(screen.getByLabelText('Remove The Weekly Auction'));
  expect(onStaticClick).toHaveBeenCalledWith([{ type: 'Auctions', facet: 'a1', insert: false }]);
  fireEvent.press(screen.getByText('Clear Filters'));
  fireEvent.press(screen.getByText('Show 3 Results'));
  expect(clear).toHaveBeenCalledTimes(1);
  expect(search).toHaveBeenCalledTimes(1);

  fireEvent.press(screen.getByText('Save Search'));
  // The name comes from the selected category; the auction is selected as well but is not part of
  // this text.
  expect(screen.getByText('"Golf"')).toBeOnTheScreen();
});
