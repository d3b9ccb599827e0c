/*
 * Defines the four stacks that sit inside the tabs. Each one gets its header from useStackOptions,
 * which is given the first screen of the tab and the tab navigator's jumpTo, and ends with the
 * same shared screens. No initialRouteName is set, so a stack starts at its first child: the order
 * of the screens matters and has to agree with firstScreens.
 */
import {
  createNativeStackNavigator,
  type NativeStackHeaderProps,
} from '@react-navigation/native-stack';
import { type ComponentType, useCallback } from 'react';
import { FeatureFlag } from '../../flags/featureFlag';
import { useFeatureFlag } from '../../flags/useFeatureFlag';
import { AccountMenuScreen } from '../../screens/account/AccountMenuScreen';
import { SearchScreen } from '../../screens/nextScreens';
import { useEndOfSearch } from '../../screens/search/useEndOfSearch';
import { AppHeader } from '../headers/AppHeader';
import { NavBar } from '../headers/NavBar';
import { ScreenRegistry } from './ScreenRegistry';
import { firstScreens } from './tabs';

/**
 * One object serves all four stacks, as each rendered Stack.Navigator keeps its own routes.
 */
const Stack = createNativeStackNavigator();

interface TabScreenProps {
  navigation: { jumpTo: (tab: string) => void };
}

/** Screens that every tab can open. */
export function getSharedScreens() {
  // Callers insert this result with a plain function call, because a navigator accepts only
  // Screen, Group and Fragment elements as its children, not a component that wraps them.
  return (
    <>
      <Stack.Screen name="item" component={ScreenRegistry.AuctionItem} />
      <Stack.Screen name="fixedPriceItem" component={ScreenRegistry.FixedPriceItem} />
      <Stack.Screen
        name="updateApp"
        component={ScreenRegistry.UpdateApp as ComponentType}
        options={{ title: 'Update App', headerShown: false }}
      />
    </>
  );
}

/** The listing, or its older version while the flag falls back to it. */
function useBuyScreen(): ComponentType {
  // Both outcomes are fixed components of the registry, so the screen keeps its identity between
  // renders. A component created here would be mounted anew on each render and lose its state.
  const isFallback = useFeatureFlag(FeatureFlag.fallbackToNavigationOnShop);
  return isFallback ? ScreenRegistry.Shop : ScreenRegistry.CombinedShop;
}

function useStackOptions(
  initialRouteName: string,
  jumpTo: (tab: string) => void,
  alwaysSearchHeader = false,
) {
  const isOriginal = useFeatureFlag(FeatureFlag.fallbackToOriginalSearchBarForMobile);
  // The search tab passes true and gets AppHeader whatever the flag says. The other tabs get it
  // while the flag is on, and NavBar otherwise.
  const hasSearchHeader = alwaysSearchHeader || isOriginal;
  // The header function stays the same until the kind of header, the first screen or jumpTo
  // changes.
  const header = useCallback(
    (props: NativeStackHeaderProps) =>
      hasSearchHeader ? (
        <AppHeader {...props} initialRouteName={initialRouteName} jumpTo={jumpTo} />
      ) : (
        <NavBar {...props} initialRouteName={initialRouteName} />
      ),
    [hasSearchHeader, initialRouteName, jumpTo],
  );
  // Without as const, 'none' would widen to string, which the animation option doesn't accept.
  return { header, animation: 'none' } as const;
}

export function HomeStackScreen({ navigation }: TabScreenProps) {
  const BuyScreen = useBuyScreen();
  const options = useStackOptions(firstScreens.Home, navigation.jumpTo);
  return (
    <Stack.Navigator screenOptions={options}>
      <Stack.Screen name="home" component={ScreenRegistry.Home} options={{ title: 'Home' }} />
      <Stack.Screen name="buy" component={BuyScreen} />
      <Stack.Screen name="auctionDetails" component={ScreenRegistry.AuctionDetails} />
      {getSharedScreens()}
    </Stack.Navigator>
  );
}

/**
 * The listing is the first screen here, and only here it gets the title 'Shop'; the Home and
 * Search stacks hold it as a further screen without one.
 */
export function ShopStackScreen({ navigation }: TabScreenProps) {
  const BuyScreen = useBuyScreen();
  const options = useStackOptions(firstScreens.Buy, navigation.jumpTo);
  return (
    <Stack.Navigator screenOptions={options}>
      <Stack.Screen name="buy" component={BuyScreen} options={{ title: 'Shop' }} />
      <Stack.Screen name="auctionDetails" component={ScreenRegistry.AuctionDetails} />
      {getSharedScreens()}
    </Stack.Navigator>
  );
}

export function SearchStackScreen({ navigation }: TabScreenProps) {
  const BuyScreen = useBuyScreen();
  const options = useStackOptions(firstScreens.Search, navigation.jumpTo, true);
  // These listeners go to the search screen alone, not to the screens opened above it.
  const endOfSearch = useEndOfSearch();
  return (
    <Stack.Navigator screenOptions={options}>
      <Stack.Screen
        name="search"
        component={SearchScreen}
        options={{ title: 'Search' }}
        listeners={endOfSearch}
      />
      <Stack.Screen name="buy" component={BuyScreen} />
      <Stack.Screen name="auctionDetails" component={ScreenRegistry.AuctionDetails} />
      {getSharedScreens()}
    </Stack.Navigator>
  );
}

/**
 * Links to account pages and orders end here: /checkout/42 gives the Account tab, the screen
 * checkout and the orderId '42'. This stack has no buy or auctionDetails screen.
 */
export function AccountStackScreen({ navigation }: TabScreenProps) {
  const options = useStackOptions(firstScreens.Account, navigation.jumpTo);
  return (
    <Stack.Navigator screenOptions={options}>
      <Stack.Screen
        name="accountMenu"
        component={AccountMenuScreen}
        options={{ title: 'Account Menu' }}
      />
      <Stack.Screen
        name="account"
        component={ScreenRegistry.MyAccount}
        options={{ title: 'My Account' }}
      />
      <Stack.Screen
        name="checkout"
        component={ScreenRegistry.Checkout}
        options={{ title: 'Checkout' }}
      />
      <Stack.Screen
        name="confirmation"
        component={ScreenRegistry.Confirmation}
        options={{ title: 'Confirmation' }}
      />
      {getSharedScreens()}
    </Stack.Navigator>
  );
}
