/*
 * Opens the account route with various parameters and checks both the page that is shown and the
 * parameters that the route ends up with. The pages themselves are replaced, so what is tested is
 * the choice of a page and the redirects around it.
 */
import { CommonActions } from '@react-navigation/native';
import { act, screen } from '@testing-library/react-native';
import { clearSession } from '../../auth/session/actions';
import { FeatureFlag } from '../../flags/featureFlag';
import { buyer, show } from '../../testing/show';
import type { AccountRouteParams } from '../../types/routes';
import MyAccount from './MyAccount';

// Each page becomes a text with its path, which the tests can look for.
jest.mock('./AccountScreens', () => {
  const { Text } = jest.requireActual('react-native');
  return { AccountScreens: (props: { screen: string }) => <Text>{props.screen}</Text> };
});

const open = (params: AccountRouteParams, flags: string[] = []) =>
  show(<MyAccount />, { user: buyer, flags, route: { name: 'account', params } });

// Names that aren't pages show the summary, yet the route keeps the parameters it was opened with.
test.each<[AccountRouteParams, string]>([
  [{ pageName: 'bidding' }, '/account/bidding'],
  [{ pageName: 'logout' }, '/account/summary'],
  [{ pageName: '../item/1' }, '/account/summary'],
  [{}, '/account/summary'],
])('%j shows %s', (params, path) => {
  const { currentRoute } = open(params);
  expect(screen.getByText(path)).toBeOnTheScreen();
  expect(currentRoute()).toHaveProperty('params', params);
});

// The last two pairs follow `getStandIn`: offers give way to the summary, and a fixed-price tab to
// the auction tab of the same page.
test.each<[AccountRouteParams, AccountRouteParams]>([
  [{ pageName: 'balance' }, { pageName: 'payouts' }],
  [{ pageName: 'offers' }, { pageName: 'summary' }],
  [
    { pageName: 'seller', tabName: 'fixed-price' },
    { pageName: 'seller', tabName: 'auction' },
  ],
])('without the marketplace %j leads on to %j', (params, next) => {
  const { currentRoute } = open(params);
  expect(currentRoute()).toHaveProperty('params', next);
});

// The second opening has no flag. Its fixed-price tab stays because `getStandIn` exempts received
// payments.
test('with the marketplace, and for what it has earned, the pages stay', () => {
  const offers = open({ pageName: 'offers' }, [FeatureFlag.legacyMarketplace]);
  expect(offers.currentRoute()).toHaveProperty('params', { pageName: 'offers' });
  offers.unmount();
  const received = { pageName: 'payment-received', tabName: 'fixed-price' };
  expect(open(received).currentRoute()).toHaveProperty('params', received);
});

// The screen stays mounted throughout, so it has to react to new parameters and to the end of the
// session.
test('a link changes the open page, and a sign-out leads to the menu', () => {
  const { navigation, currentRoute, store } = open({ pageName: 'bidding' });
  act(() => navigation.dispatch(CommonActions.navigate('account', { pageName: 'settings' })));
  expect(screen.getByText('/account/settings')).toBeOnTheScreen();
  act(() => {
    store.dispatch(clearSession());
  });
  expect(currentRoute()).toHaveProperty('name', 'accountMenu');
});
