/*
 * Renders the save dialog, its link, the banner and the list of saved searches, and checks what
 * the user sees and what the mocked API receives. Two mock callbacks stand for the owner: one for
 * closing, one for keeping the record. Timers are fake, so the tests move the clock by hand to see
 * when the editor closes by itself.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import {
  updateAWSUserAttributesv2,
  updateAWSUserNotificationPrefs,
} from '../../../api/account/profile';
import {
  deleteSavedSearch,
  postSavedSearch,
  putSavedSearch,
} from '../../../api/account/savedSearches';
import { buyer, show } from '../../../testing/show';
import type { SavedSearch } from '../../../types/savedSearch';
import { SavedSearchPLPBanner } from './SavedSearchPLPBanner';
import { SavedSearchWindow } from './SavedSearchWindow';
import { SaveSearchLink } from './SaveSearchLink';
import { SaveSearchModal } from './SaveSearchModal';

// Jest hoists these calls above the imports, so the components get the mocked API as well.
jest.mock('../../../api/account/savedSearches');
jest.mock('../../../api/account/profile');

/**
 * Both notifications are off here, unlike the defaults of a new search, where email is on.
 */
const saved: SavedSearch = {
  savedSearchId: 's1',
  name: 'Rookies',
  url: 'https://site/buy?search=rookie&Category=Sport',
  emailEnabled: false,
  smsEnabled: false,
};
const onClose = jest.fn();
const keep = jest.fn();

// clearAllMocks forgets calls but not answers set with mockResolvedValue, so a test should set the
// answers it depends on.
beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
  jest.mocked(postSavedSearch).mockResolvedValue({ status: 200, data: saved });
  jest.mocked(updateAWSUserAttributesv2).mockResolvedValue({ success: true });
});
afterEach(() => jest.useRealTimers());

/**
 * Opens the editor on a page that searches for rookie. Without a previous record it makes a new
 * search; with one it edits that record and offers Unsave.
 */
function edit(previous?: SavedSearch, flags?: string[]) {
  show(
    <SaveSearchModal
      isVisible
      onClose={onClose}
      previouslySavedData={previous}
      setPreviouslySavedData={keep}
    />,
    { user: buyer, flags, route: { name: 'buy', params: { search: 'rookie' } } },
  );
}
/**
 * The async act lets the mocked promises settle, so what follows a save is on the screen when this
 * resolves.
 */
const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)));
const failure = /^Something went wrong/;

test('a new search needs a name, is saved with its address, and closes the editor', async () => {
  edit();
  expect(screen.getByText('Please add a name')).toBeOnTheScreen();
  fireEvent.changeText(screen.getByLabelText('Name'), 'x'.repeat(31));
  expect(screen.getByText(/max 30 characters/)).toBeOnTheScreen();
  // Save is disabled for 31 characters, one more than allowed, so the press has no effect.
  await press('Save');
  expect(postSavedSearch).not.toHaveBeenCalled();

  fireEvent.changeText(screen.getByLabelText('Name'), 'Rookies');
  await press('Save');
  const address = expect.stringMatching(/\/buy\?search=rookie$/);
  // The last two values are the form's defaults: email on, text messages off.
  expect(postSavedSearch).toHaveBeenCalledWith('Rookies', 'buyer', address, true, false);
  expect(updateAWSUserAttributesv2).not.toHaveBeenCalled();
  expect(screen.getByText('Saved')).toBeOnTheScreen();
  // A new search stays open for 1300 ms. At 1200 the page has not been told yet; 100 more reach
  // the limit, and closing hands over the record.
  act(() => jest.advanceTimersByTime(1200));
  expect(keep).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(100));
  expect(keep).toHaveBeenCalledWith(saved);
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('the filters of a panel are saved with the address of their listing', async () => {
  // The auction must not appear in the address. The player's name holds a comma, spaces and a dot,
  // and the criteria text below shows that it comes back whole.
  const selection = { Auctions: ['weekly'], Player: ['Umber, Tobias Jr.'], Sport: ['Golf'] };
  const link = <SaveSearchLink selectedFacets={selection} setPreviouslySavedData={keep} />;
  const params = { search: 'rookie', categoryType: 'marketplace' };
  show(link, { user: buyer, route: { name: 'buy', params } });
  await press('Save Search');
  expect(screen.getByText('"Rookie" • Umber, Tobias Jr. • Golf')).toBeOnTheScreen();
  fireEvent.changeText(screen.getByLabelText('Name'), 'Rookies');
  await press('Save');
  // The marketplace route turns into auction_type=Fixed_Price. The player's value is matched
  // loosely, so its encoding is not fixed by this test.
  const query = 'search=rookie&auction_type=Fixed_Price&Player=.+&Sport=Golf';
  const address = expect.stringMatching(`^https?://.+/buy\\?${query}$`);
  expect(postSavedSearch).toHaveBeenCalledWith('Rookies', 'buyer', address, true, false);
});

test('with step-up, the preferences are stored apart; a change closes the editor sooner', async () => {
  jest.mocked(updateAWSUserNotificationPrefs).mockResolvedValue({ success: true });
  jest.mocked(putSavedSearch).mockResolvedValue({ status: 200, data: saved });
  edit(saved, ['step-up-requirement']);
  await press('Save');
  expect(updateAWSUserNotificationPrefs).toHaveBeenCalledWith({});
  // An edited record goes to the page right after the save, before the clock moves, and the editor
  // closes after 1000 ms instead of 1300.
  expect(keep).toHaveBeenCalledWith(saved);
  act(() => jest.advanceTimersByTime(1000));
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('a change that fails says so, closes nothing and keeps the record', async () => {
  jest.mocked(putSavedSearch).mockResolvedValue({ status: 500, data: [] });
  edit(saved);
  expect(screen.getByText('"Rookie" • Sport')).toBeOnTheScreen();
  await press('Save');
  expect(screen.getByText(failure)).toBeOnTheScreen();
  // Longer than both closing times, so a timer started by mistake would show.
  act(() => jest.advanceTimersByTime(2000));
  expect(onClose).not.toHaveBeenCalled();
  expect(keep).not.toHaveBeenCalled();
});

// Columns are the status, how many failure texts appear and how often the editor closes.
test.each([
  [200, 0, 1],
  [500, 1, 0],
])('a deletion answered with %i', async (status, failures, closings) => {
  jest.mocked(deleteSavedSearch).mockResolvedValue({ status, data: [] });
  edit(saved);
  await press('Unsave');
  expect(deleteSavedSearch).toHaveBeenCalledWith('s1');
  expect(screen.queryAllByText(failure)).toHaveLength(failures);
  expect(onClose).toHaveBeenCalledTimes(closings);
});

test('text messages need a consent and a number', async () => {
  edit(saved);
  fireEvent.press(screen.getByRole('switch', { name: 'Daily SMS Notifications' }));
  // Without the agreement Save is disabled. Once the box is ticked, the second press does run the
  // save, which ends in the failure text and does not reach putSavedSearch.
  await press('Save');
  expect(putSavedSearch).not.toHaveBeenCalled();
  fireEvent.press(screen.getByRole('checkbox'));
  await press('Save');
  expect(putSavedSearch).not.toHaveBeenCalled();
  expect(screen.getByText(failure)).toBeOnTheScreen();
});

test('the banner asks guests to sign in, and is done with a saved search', () => {
  const banner = (previous?: SavedSearch) => (
    <SavedSearchPLPBanner
      previouslySavedData={previous}
      setPreviouslySavedData={keep}
      refreshUserData={jest.fn()}
    />
  );
  // No user is given, so this render is a guest's.
  show(banner());
  fireEvent.press(screen.getByLabelText('Save Search'));
  expect(screen.getByText('Must be signed in to save a search')).toBeOnTheScreen();
  screen.unmount();
  // The label is still that of saving, though the title now says that the search is saved.
  show(banner(saved));
  expect(screen.getByLabelText('Save Search')).toBeDisabled();
});

test('the window lists four searches with their new results', () => {
  // The sums are 0, 2, 4, 6, 8 and 10. The first four rows show, and the one with 0 has no badge,
  // which leaves three badges, the last of them 6.
  const savedSearches = Array.from({ length: 6 }, (_, index) => ({
    ...saved,
    savedSearchId: `s${index}`,
    name: `Search ${index}`,
    matchCountAuction: index,
    matchCountMarketplace: index,
  }));
  show(<SavedSearchWindow savedSearches={savedSearches} />);
  expect(screen.getAllByText(/^Search \d/)).toHaveLength(4);
  expect(screen.getAllByText(/New$/)).toHaveLength(3);
  expect(screen.getByText('6 New')).toBeOnTheScreen();
  screen.unmount();
  show(<SavedSearchWindow />);
  expect(screen.getByText('Find Listings Faster')).toBeOnTheScreen();
});
