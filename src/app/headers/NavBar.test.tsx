/*
 * Mounts the navigation bar in a real navigator with a store and a query cache, and checks its
 * requests, its menu and where menu links lead. The helper `show` sets the mocked answers, opens a
 * stack of two screens and returns `tell`, which dispatches an action and waits, along with the
 * query cache. Two mounted headers are the point of the request test: what they share must be
 * asked for once.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen, waitFor, within } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { getUserCurrentBalance } from '../../api/account/balance';
import { getUserAccountBadges } from '../../api/account/profile';
import { getSavedSearchList } from '../../api/account/savedSearches';
import { getAuctionDetails } from '../../api/lots';
import { clearSession, setSession } from '../../auth/session/actions';
import { FeatureFlagContext } from '../../flags/contexts';
import type { RootAction } from '../../store/rootReducer';
import { createStore } from '../../store/store';
import { settle } from '../../testing/settle';
import { followMenuLink } from '../menus/mobile/followMenuLink';
import { NavBar } from './NavBar';

// Jest hoists these calls above the imports, so the bar and the tests get the same mocked
// functions.
jest.mock('../../analytics/productAnalytics');
jest.mock('../../api/account/balance');
jest.mock('../../api/lots');
jest.mock('../../api/account/profile');
jest.mock('../../api/account/savedSearches');

const Stack = createNativeStackNavigator();
const flags = {
  start: async () => undefined,
  fetch: async () => undefined,
  variant: () => ({ value: undefined }),
};
/**
 * The requests that need a user. They are counted together, as each must follow the session in the
 * same way.
 */
const userRequests = [getUserCurrentBalance, getUserAccountBadges, getSavedSearchList];

/** Two screens, each with its own header. */
async function show() {
  const auction = { auctionId: 'a1', title: 'Heroes', auctionType: 'Thematic', status: 'Active' };
  // The answers are set before rendering, because the headers send their requests as soon as they
  // mount.
  jest.mocked(getAuctionDetails).mockResolvedValue({
    auctions: [{ ...auction, extendedBiddingDuration: 5 }],
  });
  jest.mocked(getUserCurrentBalance).mockResolvedValue({ currentBalance: 12 });
  jest.mocked(getUserAccountBadges).mockResolvedValue({ hasNotification: true });
  jest.mocked(getSavedSearchList).mockResolvedValue({ status: 200, data: [] });
  const store = createStore();
  // A new cache each time, or an answer kept from an earlier test would hide a request.
  const queries = new QueryClient();
  // The initial state already holds both `home` and `item`, so two headers are mounted at once
  // without any navigation.
  render(
    <Provider store={store}>
      <QueryClientProvider client={queries}>
        <FeatureFlagContext.Provider value={flags}>
          <NavigationContainer
            initialState={{ index: 1, routes: [{ name: 'home' }, { name: 'item' }] }}
          >
            <Stack.Navigator
              screenOptions={{ header: (props) => <NavBar {...props} initialRouteName="home" /> }}
            >
              <Stack.Screen name="home">{() => null}</Stack.Screen>
              <Stack.Screen name="item">{() => null}</Stack.Screen>
            </Stack.Navigator>
          </NavigationContainer>
        </FeatureFlagContext.Provider>
      </QueryClientProvider>
    </Provider>,
  );
  await settle();
  const tell = async (action: RootAction) => {
    // `void` keeps the dispatched action from being returned to `act`, which inspects what its
    // callback returns.
    act(() => void store.dispatch(action));
    await settle();
  };
  return { tell, queries };
}

test('all headers share one answer, and a guest asks for nothing of a user', async () => {
  const { tell, queries } = await show();
  // Two headers are mounted, yet there is one call.
  expect(getAuctionDetails).toHaveBeenCalledTimes(1);
  for (const request of userRequests) expect(request).not.toHaveBeenCalled();

  // Still one call each for two headers, now that there is a user to ask for.
  await tell(setSession({ id: 'u1', email: 'ann@example.com' }));
  for (const request of userRequests) expect(request).toHaveBeenCalledTimes(1);
  await tell(clearSession());
  // Polls until no key in the cache contains the user's id, at whatever position it stands.
  // Nothing of a user may stay behind after signing out.
  await waitFor(() =>
    expect(
      queries
        .getQueryCache()
        .getAll()
        .map(({ queryKey }) => queryKey),
    ).not.toContainEqual(expect.arrayContaining(['u1'])),
  );
  // The same user returns and is asked for anew, so the counts go from 1 to 2. The auctions don't
  // depend on the user and stay at 1.
  await tell(setSession({ id: 'u1', email: 'ann@example.com' }));
  for (const request of userRequests) expect(request).toHaveBeenCalledTimes(2);
  expect(getAuctionDetails).toHaveBeenCalledTimes(1);
});

test('the menu opens level by level, with the auctions of the moment on top', async () => {
  await show();
  fireEvent.press(screen.getByLabelText('Back'));
  fireEvent.press(screen.getByTestId('orv-nav-burger-icon'));
  // A lower level isn't rendered until its entry is pressed.
  expect(screen.queryByText('Browse All')).toBeNull();
  fireEvent.press(screen.getByText('Auctions'));
  // Only the last four links are compared, as others may come before them. The auction from the
  // mocked answer has to stand ahead of the fixed entries.
  const names = screen.getAllByRole('link').map(({ props }) => props.accessibilityLabel);
  expect(names.slice(-4)).toEqual(['Heroes', 'Browse All', 'Weekly Auctions', 'Elite Auctions']);
  const link = screen.getByRole('link', { name: 'Heroes' });
  // Searches inside this one link, so a label elsewhere in the menu wouldn't count.
  expect(within(link).getByLabelText('LIVE')).toBeTruthy();

  // Going back restores the upper level, and closing from there removes the menu altogether.
  fireEvent.press(screen.getByLabelText('Back to Menu'));
  expect(screen.getByText('Calendar')).toBeTruthy();
  fireEvent.press(screen.getByLabelText('Close Menu'));
  expect(screen.queryByText('Calendar')).toBeNull();
});

// In the last case `%25` decodes to `%`, so `%2520` becomes `%20`. Decoding a second time would
// turn it into a space and fail the test.
test.each([
  ['/signIn', 'Account', 'account', {}],
  ['/buy', 'Buy', 'buy', {}],
  ['/buy/?Auctions=a1', 'Buy', 'buy', { Auctions: 'a1' }],
  // Decoded once: the listing expects the rest as it is.
  ['/buy/?page=1&show_only=Sold%2520Items', 'Buy', 'buy', { page: '1', show_only: 'Sold%20Items' }],
])('the menu link %s opens a screen of the tab "%s"', (link, tab, name, params) => {
  const navigate = jest.fn();
  followMenuLink(link, { navigate });
  // `objectContaining` checks the screen and its parameters and lets the call carry further
  // options.
  expect(navigate).toHaveBeenCalledWith(tab, expect.objectContaining({ screen: name, params }));
});
