/*
 * Puts both hooks on the first screen of a real stack and counts their calls through three kinds
 * of gap: a lost connection, the app in the background, and another screen in front. The listeners
 * that the hooks register are kept and called by hand.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { onMessagesMissed } from '../platform/liveUpdates';
import { useAfterGap, useLoadWhenShown } from './useAfterGap';

jest.mock('../platform/liveUpdates', () => ({ onMessagesMissed: jest.fn() }));

const load = jest.fn();
const askAgain = jest.fn();

function Home() {
  useLoadWhenShown(load);
  // A new function at each render, which must not cause a call by itself; `load` has to stay the
  // same one.
  useAfterGap(() => askAgain());
  return null;
}

test('a screen asks again after each gap, once and only while it is in front', () => {
  const missed = new Set<() => void>();
  jest.mocked(onMessagesMissed).mockImplementation((listener) => {
    missed.add(listener);
    return () => missed.delete(listener);
  });
  const setAppState = jest.spyOn(AppState, 'addEventListener');
  const Stack = createNativeStackNavigator();
  const navigation = createNavigationContainerRef<{ home: undefined; item: undefined }>();
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="home" component={Home} />
        <Stack.Screen name="item">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const listeners = setAppState.mock.calls.map(([, listener]) => listener);
  const tellApp = (state: 'active' | 'background') =>
    act(() => {
      for (const listener of listeners) listener(state);
    });
  const loseConnection = () =>
    act(() => {
      for (const listener of [...missed]) listener();
    });
  // The second count stays one behind the first, as `useAfterGap` skips the first showing.
  const counts = () => [load.mock.calls.length, askAgain.mock.calls.length];

  expect(counts()).toEqual([1, 0]);
  loseConnection();
  expect(counts()).toEqual([2, 1]);
  // A connection lost in the background adds nothing of its own: the return asks once for both.
  tellApp('background');
  loseConnection();
  expect(counts()).toEqual([2, 1]);
  tellApp('active');
  expect(counts()).toEqual([3, 2]);
  // Behind another screen nothing asks, whatever happens; going back makes up for it with one call
  // each.
  act(() => navigation.navigate('item'));
  loseConnection();
  tellApp('background');
  tellApp('active');
  expect(counts()).toEqual([3, 2]);
  act(() => navigation.goBack());
  expect(counts()).toEqual([4, 3]);
});
