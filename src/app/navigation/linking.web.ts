import {
  findFocusedRoute,
  type LinkingOptions,
  type NavigationState,
  type ParamListBase,
  type PartialState,
} from '@react-navigation/native';
import { browserPages, REGISTRY_ROUTE } from './browserPages';
import { findDestination, findSignInScreen } from './destinations';
import { APP_SCHEME, parseLink, withoutTokens } from './links';
import { browserPaths, makePath } from './paths';
import { firstScreens, type TabName } from './tabs';

type State = PartialState<NavigationState>;

/** The tabs that hold the screens which only a browser has a path for. */
const tabOfScreen: Record<string, TabName> = {
  search: 'Search',
  accountMenu: 'Account',
  auctionDetails: 'Home',
  updateApp: 'Home',
};

/** A screen in its tab, with the tab's first screen beneath it. */
function inTab(tab: TabName, name: string, path: string, params?: object): State {
  const first = firstScreens[tab];
  const routes = [...(name === first ? [] : [{ name: first }]), { name, params, path }];
  return {
    routes: [
      {
        name: 'top-home',
        state: { routes: [{ name: tab, state: { index: routes.length - 1, routes } }] },
      },
    ],
  };
}

/** The screen over the tabs that a path names, if it names one. */
export function findRootScreen(path: string): { name: string; params: object } | undefined {
  const signInScreen = findSignInScreen(path);
  if (signInScreen) return signInScreen;
  const { segments, query } = parseLink(path);
  const page = browserPages.find((one) => one.path === `/${segments.join('/')}`);
  return page && { name: REGISTRY_ROUTE, params: { ...query, page: page.name } };
}

/** The screens behind an address, so that a reload comes back to where it was. */
function getStateFromPath(address: string): State | undefined {
  const path = withoutTokens(address);
  const destination = findDestination(path);
  if (destination.kind === 'tab') {
    // An account address without a page is the menu.
    if (destination.screen === 'account' && !destination.params?.pageName) {
      return inTab('Account', 'accountMenu', path);
    }
    return inTab(destination.tab, destination.screen, path, destination.params);
  }
  const { segments, query } = parseLink(path);
  const place = `/${segments.join('/')}`;
  const screen = Object.keys(browserPaths).find((name) => browserPaths[name] === place);
  const tab = screen && tabOfScreen[screen];
  if (screen && tab) return inTab(tab, screen, path, query);
  const rootScreen = findRootScreen(path);
  return rootScreen && { routes: [{ ...rootScreen, path }] };
}

function isTab(name: string): name is TabName {
  return name in firstScreens;
}

function getPathFromState(state: Parameters<typeof findFocusedRoute>[0]): string {
  const route = findFocusedRoute(state);
  if (!route) return '/';
  // A tab that was never opened shows its first screen.
  if (isTab(route.name)) return makePath(firstScreens[route.name]);
  if (route.name !== REGISTRY_ROUTE) return makePath(route.name, route.params);
  const { page, ...query } = (route.params ?? {}) as { page?: string };
  const path = browserPages.find((one) => one.name === page)?.path ?? '/';
  return path + makePath('', query).slice(1);
}

export const AppLinkingConfig: LinkingOptions<ParamListBase> = {
  prefixes: [],
  getStateFromPath,
  getPathFromState,
};

/** In a browser the page's own address opened the app: handing it on would open it once more. */
export function leadsBackToApp(url: string): boolean {
  return url.startsWith(APP_SCHEME) || url.startsWith(window.location.origin);
}

/** The container reads the address bar; the router only starts what has no screen. */
export function isOpenedByContainer(url: string): boolean {
  return getStateFromPath(url) !== undefined;
}
