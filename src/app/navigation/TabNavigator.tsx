/*
 * Draws the bottom tab bar and hosts one stack for each tab. TabNavigator takes the tab to begin
 * with from the params of its own route, and each tab draws its icon and name through TabIcon.
 * listenToTab steps in when the tab in front is pressed again, and uses openInTab to bring up a
 * first screen that the tab lacks.
 */
import {
  type BottomTabNavigationProp,
  createBottomTabNavigator,
} from '@react-navigation/bottom-tabs';
import {
  getFocusedRouteNameFromRoute,
  type ParamListBase,
  type RouteProp,
  useRoute,
} from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { AppTabScreenNames } from '../../config/pageLinks';
import { type IconName, OrvIcomoonIcon } from '../../ui/icons/OrvIcomoonIcon';
import { OrvText } from '../../ui/orv/OrvText';
import { generateTabTestID } from '../../ui/theme/testIds';
import { CommonTextStyles } from '../../ui/theme/textStyles';
import { color, fixedHeights } from '../../ui/theme/tokens';
import { openInTab } from './openInTab';
import {
  AccountStackScreen,
  HomeStackScreen,
  SearchStackScreen,
  ShopStackScreen,
} from './StackScreens';
import { TabButton } from './TabButton';
import { firstScreens, isTab, type TabName } from './tabs';

const Tab = createBottomTabNavigator();

/**
 * The tab bar passes these in; color is the active or inactive tint from the screenOptions of
 * TabNavigator.
 */
interface TabIconProps {
  focused: boolean;
  color: string;
  size: number;
}

/** Icons come in pairs: filled for the tab in front, outlined for the others. */
const icons: Record<TabName, { focused: IconName; other: IconName }> = {
  Home: { focused: 'home-fill', other: 'home-outline' },
  Buy: { focused: 'buy-fill', other: 'buy-outline' },
  Search: { focused: 'search-fill', other: 'search-outline' },
  Account: { focused: 'account-fill', other: 'account-outline' },
};

/**
 * The prop color is renamed to tint, as it would otherwise hide the imported color tokens.
 */
function TabIcon({ name, focused, color: tint, size }: TabIconProps & { name: TabName }) {
  return (
    <View style={styles.tab}>
      <OrvIcomoonIcon name={icons[name][focused ? 'focused' : 'other']} size={size} color={tint} />
      <OrvText
        numberOfLines={1}
        style={[
          CommonTextStyles.caption2Text,
          styles.title,
          focused && styles.activeTitle,
          { color: tint },
        ]}
      >
        {name}
      </OrvText>
    </View>
  );
}

const tabOptions = (name: TabName) => ({
  // The tab holds its icon twice, and would be read out twice.
  tabBarAccessibilityLabel: name,
  // The name is drawn along with the icon, since tabBarShowLabel turns the bar's own label off.
  tabBarIcon: (props: TabIconProps) => <TabIcon name={name} {...props} />,
});

const { Home, Buy, Search, Account } = AppTabScreenNames;

/**
 * The options are made once at load, so a render hands the same objects to the tabs.
 */
const homeOptions = tabOptions(Home);
const buyOptions = tabOptions(Buy);
const searchOptions = tabOptions(Search);
const accountOptions = {
  ...tabOptions(Account),
  tabBarButtonTestID: generateTabTestID('account-tab').tabBarTestID,
};

interface TabHost {
  navigation: BottomTabNavigationProp<ParamListBase>;
  route: RouteProp<ParamListBase>;
}

/** A tab that a page has opened lacks its first screen: pressed again, its button adds it. */
function listenToTab({ navigation, route }: TabHost) {
  return {
    tabPress(event: { preventDefault: () => void }) {
      // The entry is looked up by key in the navigator's current state, where tab.state holds the
      // routes of the inner stack.
      const tab = navigation.getState().routes.find(({ key }) => key === route.key);
      // A press on a tab that isn't in front keeps its default, which switches to that tab.
      if (!tab || !isTab(tab.name) || !navigation.isFocused()) return;
      // Before the inner stack has a state, the name comes from the params that opened the tab. If
      // a link opened an item in Home, first is 'item', which differs from Home's first screen, so
      // the press goes on to openInTab.
      const first = tab.state?.routes[0]?.name ?? getFocusedRouteNameFromRoute(tab);
      if (!first || first === firstScreens[tab.name]) return;
      // By default the inner stack would go back to its own lowest route, which here is the page
      // that was opened, not the first screen.
      event.preventDefault();
      openInTab(navigation, tab.name, firstScreens[tab.name]);
    },
  };
}

export function TabNavigator() {
  // The params are missing when nothing named a tab, and the navigator then starts at Home.
  const { screen } = (useRoute().params ?? {}) as { screen?: string };
  return (
    <Tab.Navigator
      // Back leads to the tab that was opened first, and from there to what lies beneath.
      initialRouteName={screen ?? Home}
      backBehavior="initialRoute"
      screenListeners={listenToTab}
      screenOptions={({ navigation }) => ({
        headerShown: false,
        sceneStyle: !navigation.isFocused() && styles.hidden,
        tabBarShowLabel: false,
        // TabButton is rendered as an element, so the hook inside it belongs to the button and not
        // to the bar that calls this function.
        tabBarButton: (props) => <TabButton {...props} />,
        tabBarActiveTintColor: color.lightForeground1,
        tabBarInactiveTintColor: color.lightForeground3,
        tabBarStyle: styles.bar,
        tabBarIconStyle: styles.icon,
      })}
    >
      <Tab.Screen name={Home} component={HomeStackScreen} options={homeOptions} />
      <Tab.Screen name={Buy} component={ShopStackScreen} options={buyOptions} />
      <Tab.Screen name={Search} component={SearchStackScreen} options={searchOptions} />
      <Tab.Screen name={Account} component={AccountStackScreen} options={accountOptions} />
    </Tab.Navigator>
  );
}

/**
 * The components above read these styles only while rendering, when the module has finished
 * loading. Code that runs at load must not use them, or it would fail on the unset const.
 */
const styles = StyleSheet.create({
  // In a browser, the keyboard would otherwise still reach what lies beneath.
  hidden: { visibility: 'hidden' } as object,
  bar: { minHeight: fixedHeights.appBottomTabBarAndroid },
  icon: { width: '100%', height: '100%' },
  tab: { alignItems: 'center', justifyContent: 'center', minWidth: 72 },
  title: { marginTop: 2, fontSize: 11, letterSpacing: 0.4, fontWeight: '400' },
  activeTitle: { fontWeight: 'bold' },
});
