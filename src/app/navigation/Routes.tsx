/*
 * Sets up the root navigation container and its stack, which starts at the tabs and also holds the
 * sign-in and registry screens. Links come in through the container's own linking config, through
 * the launch address read once the container is ready, and through onUrl while the app runs. The
 * link handlers, the analytics and usePexaAccountLogout share one container ref.
 */
import { NavigationContainer, useNavigationContainerRef } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { useAmplitudeNavigationIntegration } from '../../analytics/productAnalytics';
import { getSignInScreens } from '../../auth/pages/SignInNavigator';
import { usePexaAccountLogout } from '../../auth/pexa/usePexaAccountLogout';
import { useOktaMigrationLogout } from '../../auth/session/signOut/useOktaMigrationLogout';
import { getLaunchUrl, onUrl } from '../../platform/links';
import { OrvAppFallback } from '../../ui/orv/loaders/OrvAppFallback';
import { configureUrlOpener } from '../../ui/urlOpener';
import { handleDeepLinkForApp, openPath } from './deepLinks';
import { AppLinkingConfig, isOpenedByContainer } from './linking';
import { getRegistryScreens } from './RegistryPage';
import { routeToTabs, TABS_ROUTE } from './routeToTabs';
import { TabNavigator } from './TabNavigator';

const Stack = createNativeStackNavigator();

/** In a browser the window is named as the screen in front. */
const documentTitle = { formatter: (options?: { title?: string }) => options?.title ?? 'Velmor' };

/** The navigator, and everything that a link can open in it. */
export function Routes() {
  const container = useNavigationContainerRef();
  const { onReady, onStateChange } = useAmplitudeNavigationIntegration(container);
  useOktaMigrationLogout();
  usePexaAccountLogout(container);

  useEffect(() => {
    configureUrlOpener({ openInApp: (path) => openPath(container, path) });
    // What onUrl returns becomes the cleanup of the effect, so React calls it on unmount or before
    // the effect runs again.
    return onUrl((url) => {
      handleDeepLinkForApp(url, container);
    });
  }, [container]);

  // The container itself waits for the address, so it can't be opened any sooner.
  const handleReady = () => {
    onReady();
    getLaunchUrl()
      .then((url) => {
        // An address that isOpenedByContainer accepts is left to the container. Returning the
        // promise lets the catch below log what handleDeepLinkForApp doesn't catch itself, such as
        // an error from findDestination, which runs before its try.
        if (url && !isOpenedByContainer(url)) return handleDeepLinkForApp(url, container);
      })
      .catch((error: unknown) => console.error('No launch address', error));
  };

  // On the phone getRegistryScreens gives null, so the stack then holds just the tabs and the
  // sign-in screens.
  return (
    <NavigationContainer
      ref={container}
      linking={AppLinkingConfig}
      fallback={<OrvAppFallback />}
      onReady={handleReady}
      onStateChange={onStateChange}
      documentTitle={documentTitle}
    >
      <Stack.Navigator
        initialRouteName={TABS_ROUTE}
        screenOptions={{ headerShown: false, animation: 'none' }}
        UNSTABLE_router={routeToTabs}
      >
        <Stack.Screen name={TABS_ROUTE} component={TabNavigator} />
        {getSignInScreens(Stack)}
        {getRegistryScreens(Stack)}
      </Stack.Navigator>
    </NavigationContainer>
  );
}
