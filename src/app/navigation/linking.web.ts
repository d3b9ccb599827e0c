import {
  findFocusedRoute,
  type LinkingOptions,
  type NavigationState,
  type ParamListBase,
  type PartialState,
} from '@react-navigation/native';
import { OrvLoginTypeParams } from '../../config/routes';
import { browserPages, REGISTRY_ROUTE } from './browserPages';
import { findDestination, findSignInScreen } from './destinations';
import { APP_SCHEME, type ParsedLink, parseLink, withoutTokens } from './links';
import { browserPaths, makePath } from './paths';
import { TABS_ROUTE } from './routeToTabs';
import { findTabOf, firstScreens, isTab, type TabName, tabOfScreen } from './tabs';

type State = PartialState<NavigationState>;

/** A screen in its tab, with the tab's first screen beneath it. */
function inTab(tab: TabName, name: string, path: string, params?: object): State {
  const first = firstScreens[tab];
  const routes = [...(name === first ? [] : [{ name: first }]), { name, params, path }];
  return {
    routes: [
      {
        name: TABS_ROUTE,
        state: { routes: [{ name: tab, state: { index: routes.length - 1, routes } }] },
      },
    ],
  };
}

interface RootScreen {
  name: string;
  params: object;
}

function findBrowserScreen(place: string): string | undefined {
  const screens = Object.keys({ ...tabOfScreen, ...browserPaths });
  return screens.find((name) => makePath(name) === place);
}

/** Hosted pages return to this address. Only a sign-in that failed has something to show. */
function tellsOfFailedSignIn({ segments: [first, loginType], query }: ParsedLink): boolean {
  if (first !== 'login-redirect' || loginType === OrvLoginTypeParams.logout) return false;
  return Boolean(query.error || query.error_description);
}

/** The screen over the tabs that a path names, if it names one. */
export function findRootScreen(path: string): RootScreen | undefined {
  const signInScreen = findSignInScreen(path);
  if (signInScreen) return signInScreen;
  const link = parseLink(path);
  const { segments, query, fragment } = link;
  if (tellsOfFailedSignIn(link)) {
    return { name: REGISTRY_ROUTE, params: { ...query, page: 'LoginRedirect' } };
  }
  const place = `/${segments.join('/')}`;
  const screen = findBrowserScreen(place);
  if (screen && !findTabOf(screen)) return { name: screen, params: query };
  const page = browserPages.find((one) => one.path === place);
  return page && { name: REGISTRY_ROUTE, params: { ...query, page: page.name, fragment } };
}

/** The container leaves out what stands behind "#" in the address bar. */
function withFragment(path: string): string {
  const { pathname, search, hash } = window.location;
  return path === pathname + search ? path + hash : path;
}

/** The screens behind an address, so that a reload comes back to where it was. */
function getStateFromPath(address: string): State | undefined {
  // Two slashes would lead to another host.
  const path = withoutTokens(address).replace(/^\/{2,}/, '/');
  const destination = findDestination(path);
  if (destination.kind === 'tab') {
    // An account address without a page is the menu.
    if (destination.screen === 'account' && !destination.params?.pageName) {
      return inTab('Account', 'accountMenu', path);
    }
    return inTab(destination.tab, destination.screen, path, destination.params);
  }
  const { segments, query } = parseLink(path);
  const screen = findBrowserScreen(`/${segments.join('/')}`);
  const tab = screen && findTabOf(screen);
  if (tab) return inTab(tab, screen, path, query);
  const rootScreen = findRootScreen(withFragment(path));
  // A page with two addresses shows the first one.
  if (rootScreen) return { routes: [{ ...rootScreen, path: getRootPath(rootScreen) }] };
  if (destination.kind !== 'unknown') return undefined;
  return { routes: [{ name: REGISTRY_ROUTE, params: { page: 'NotFound' }, path }] };
}

function getRootPath({ name, params }: { name: string; params?: object }): string {
  if (name !== REGISTRY_ROUTE) return makePath(name, params);
  const { page, fragment, ...query } = params as { page: string; fragment?: string };
  const path = browserPages.find((one) => one.name === page)?.path ?? '/';
  return path + makePath('', query).slice(1);
}

function getPathFromState(state: Parameters<typeof findFocusedRoute>[0]): string {
  const route = findFocusedRoute(state);
  if (!route) return '/';
  // A tab that was never opened shows its first screen.
  if (isTab(route.name)) return makePath(firstScreens[route.name]);
  const { fragment } = (route.params ?? {}) as { fragment?: string };
  const hash = route.name === REGISTRY_ROUTE && fragment ? `#${fragment}` : '';
  // The container adds by itself what the address already has.
  return getRootPath(route) + (hash === window.location.hash ? '' : hash);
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
