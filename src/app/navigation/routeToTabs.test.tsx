/*
 * Presses a lot card on a page that lies beside the tabs in a root stack using `routeToTabs`, then
 * reads back the params the tabs' route received. The stack itself has no `item` screen, so its
 * own router finds no answer and the wrapper has to redirect the action.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { LotCardLink } from '../../screens/lot/card/LotCardLink';
import { Placeholder } from '../../testing/Placeholder';
import { OrvText } from '../../ui/orv/OrvText';
import { routeToTabs, TABS_ROUTE } from './routeToTabs';

const Root = createNativeStackNavigator();

const Page = () => (
  <LotCardLink slug="some-lot" title="A lot" testID="card">
    <OrvText>A lot</OrvText>
  </LotCardLink>
);

test('a lot on a page over the tabs opens in a tab', () => {
  render(
    <NavigationContainer>
      <Root.Navigator UNSTABLE_router={routeToTabs}>
        <Root.Screen name="page" component={Page} />
        <Root.Screen name={TABS_ROUTE} component={Placeholder} />
      </Root.Navigator>
    </NavigationContainer>,
  );
  fireEvent.press(screen.getByTestId('card'));
  // `findTabOf('item')` gives Home. `toTabParams` sets `initial: false`, which becomes true here
  // because the focused route is `page`, not the tabs.
  const shown = screen.getByText(/some-lot/).props.children as string;
  expect(JSON.parse(shown)).toEqual({
    screen: 'Home',
    params: { screen: 'item', params: { id: 'some-lot' }, initial: true },
  });
});
