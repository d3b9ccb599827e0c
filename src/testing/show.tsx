import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, configure, render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import type { Persistor } from 'redux-persist';
import { createQueryClient } from '../api/queries';
import { tabOfScreen } from '../app/navigation/tabs';
import { AuthProvider } from '../auth/session/AuthProvider';
import { setSession } from '../auth/session/actions';
import { StepUpProvider } from '../auth/stepUp/StepUpProvider';
import { FeatureFlagContext } from '../flags/contexts';
import { ActionTypes } from '../store/actionTypes';
import type { RootAction } from '../store/rootReducer';
import { createStore } from '../store/store';
import type { ScreenParams } from '../types/routes';
import type { SessionUser } from '../types/user';
import { Toast } from '../ui/orv/toasts/Toast';
import { Placeholder } from './Placeholder';

// On a busy machine a screen may take more than the usual second until it is drawn.
configure({ asyncUtilTimeout: 10_000 });

const Stack = createNativeStackNavigator();

/** Screens that the one under test may open. They show their name and parameters. */
const otherScreens = [...Object.keys(tabOfScreen), 'signIn'];

export const buyer: SessionUser = { id: 'buyer', email: 'ann@example.com' };

const metrics = {
  frame: { x: 0, y: 0, width: 412, height: 915 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};

interface ShowOptions {
  /** Nobody is signed in without it. */
  user?: SessionUser;
  /** The flags that are on. All others have their default. */
  flags?: string[];
  /** The screen's route, for what reads its name or parameters. */
  route?: { name: keyof ScreenParams; params?: object };
  /** What the store has heard before the screen opens. */
  actions?: RootAction[];
}

/**
 * Draws a screen or a part of one as the app does: with store, server queries, flags, session,
 * navigator and toasts. Beneath it lies Home, so that it can be left.
 */
export function show(element: ReactElement, options: ShowOptions = {}) {
  const { user, flags = [], route = { name: 'home' }, actions = [] } = options;
  const store = createStore();
  store.dispatch({
    type: ActionTypes.SET_IS_ONBOARDING_DISMISSED,
    details: { isOnboardingDismissed: true },
  });
  if (user) store.dispatch(setSession(user));
  for (const action of actions) store.dispatch(action);
  const queries = createQueryClient();
  // Its timers would outlive the test.
  queries.setDefaultOptions({
    queries: { ...queries.getDefaultOptions().queries, gcTime: Number.POSITIVE_INFINITY },
  });
  const flagClient = {
    start: async () => undefined,
    fetch: async () => undefined,
    variant: (key: string, fallback?: string) => ({
      value: flags.includes(key) ? 'on' : fallback,
    }),
  };
  const navigation = createNavigationContainerRef();
  const persistor = { purge: async () => undefined } as unknown as Persistor;

  const view = render(
    <SafeAreaProvider initialMetrics={metrics}>
      <QueryClientProvider client={queries}>
        <Provider store={store}>
          <FeatureFlagContext.Provider value={flagClient}>
            <AuthProvider persistor={persistor}>
              <StepUpProvider>
                <NavigationContainer
                  ref={navigation}
                  initialState={{ index: 1, routes: [{ name: 'beneath' }, route] }}
                >
                  <Stack.Navigator screenOptions={{ headerShown: false }}>
                    <Stack.Screen name="beneath" component={Placeholder} />
                    <Stack.Screen name={route.name}>{() => element}</Stack.Screen>
                    {otherScreens
                      .filter((name) => name !== route.name)
                      .map((name) => (
                        <Stack.Screen key={name} name={name} component={Placeholder} />
                      ))}
                  </Stack.Navigator>
                </NavigationContainer>
                <Toast />
              </StepUpProvider>
            </AuthProvider>
          </FeatureFlagContext.Provider>
        </Provider>
      </QueryClientProvider>
    </SafeAreaProvider>,
  );
  return {
    ...view,
    store,
    queries,
    navigation,
    /** The screen in front: where a press has led. */
    currentRoute: () => navigation.getCurrentRoute(),
    /** Comes back to the screen after another had covered it. */
    coverAndReturn: (meanwhile?: () => void) => {
      act(() => navigation.navigate('accountMenu' as never));
      if (meanwhile) act(meanwhile);
      act(() => navigation.goBack());
    },
  };
}
