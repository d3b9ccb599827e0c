/*
 * Renders a two-screen stack with a real store and checks what lies over the form in front. The
 * stack starts on its second route with the first one beneath, so a cover drawn by the wrong
 * screen would be counted too. `show` hands out the store and the navigation, through which the
 * tests change state and go back. Each call makes a new store, so each test starts with the
 * first-run page open.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { TextInput } from 'react-native';
import { Provider } from 'react-redux';
import { FeatureFlagContext } from '../flags/contexts';
import { searchOperations } from '../store/connectors/withSearch';
import { createStore } from '../store/store';
import { ScreenWrapper } from './ScreenWrapper';

const Stack = createNativeStackNavigator();
/**
 * With no value for a variant, a remote flag reads as false and a legacy flag falls back to the
 * app's own decision.
 */
const flags = {
  start: async () => undefined,
  fetch: async () => undefined,
  variant: () => ({ value: undefined }),
};

/** A screen with a form, whose frame holds another, above a first screen. */
function Form() {
  return (
    <ScreenWrapper isScrollViewEnabled>
      <ScreenWrapper>
        <TextInput placeholder="Name" />
      </ScreenWrapper>
    </ScreenWrapper>
  );
}

function show() {
  const store = createStore();
  const navigation = createNavigationContainerRef();
  render(
    <Provider store={store}>
      <FeatureFlagContext.Provider value={flags}>
        <NavigationContainer
          ref={navigation}
          initialState={{ index: 1, routes: [{ name: 'first' }, { name: 'form' }] }}
        >
          <Stack.Navigator>
            <Stack.Screen name="first" component={ScreenWrapper} />
            <Stack.Screen name="form" component={Form} />
          </Stack.Navigator>
        </NavigationContainer>
      </FeatureFlagContext.Provider>
    </Provider>,
  );
  return { store, navigation };
}

test('the first-run page shows once, over the screen in front, until a button is pressed', () => {
  const { store, navigation } = show();
  // One, though the form has two frames: the inner one passes its children through, and the first
  // screen isn't in front.
  expect(screen.getAllByTestId('onboarding-description')).toHaveLength(1);
  // What a modal sends for Android's back button; it must not count as a dismissal.
  fireEvent(screen.getByTestId('onboarding'), 'requestClose');
  expect(store.getState().storage.isOnboardingDismissed).toBe(false);

  fireEvent.press(screen.getByText('Continue as Guest'));
  expect(store.getState().storage.isOnboardingDismissed).toBe(true);
  expect(screen.queryByTestId('onboarding-description')).toBeNull();
  // The first screen was mounted before the dismissal, so its `isFirstRun` is still true. Only
  // `isDismissed` from the store keeps the page away here.
  act(() => navigation.goBack());
  expect(screen.queryByTestId('onboarding-description')).toBeNull();
});

test('search results cover a screen, which keeps what was filled in', async () => {
  const { store } = show();
  fireEvent.press(screen.getByText('Continue as Guest'));
  const field = screen.getByPlaceholderText('Name');
  const { saveSearch, setIsSearchInputFocused, resetSearchData } = searchOperations(store.dispatch);

  act(() => setIsSearchInputFocused(true));
  // Blank text is trimmed to nothing, so focus alone leaves the form uncovered.
  act(() => saveSearch('  '));
  expect(screen.getByPlaceholderText('Name')).toBeTruthy();
  act(() => saveSearch('abc'));
  act(() => resetSearchData());
  expect(await screen.findAllByText('No Results Found')).toHaveLength(1);
  // Out of reach, but still there.
  expect(screen.queryByPlaceholderText('Name')).toBeNull();
  // `toBe` asks for the very same node, which a form mounted anew would not give.
  expect(screen.getByPlaceholderText('Name', { includeHiddenElements: true })).toBe(field);

  act(() => setIsSearchInputFocused(false));
  expect(screen.queryByText('No Results Found')).toBeNull();
  expect(screen.getByPlaceholderText('Name')).toBe(field);
});
