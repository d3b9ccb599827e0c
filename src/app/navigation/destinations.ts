import { AUTH_ROUTE_LINKS, AUTH_ROUTES } from '../../auth/pages/routes';
import { AppDeepLinkBlackList, AppTabScreenNames } from '../../config/pageLinks';
import { PageNames } from '../../config/pageNames';
import { OrvLoginTypeParams } from '../../config/routes';
import { isForeign, parseLink, type QueryParams } from './links';
import type { TabName } from './tabs';

type RouteParams = Record<string, string | string[] | undefined>;

interface TabDestination {
  kind: 'tab';
  tab: TabName;
  screen: string;
  params?: RouteParams;
  /** An account page that belongs into the browser, where that doesn't lead back to this app. */
  prefersBrowser?: boolean;
}

export type Destination =
  | TabDestination
  | { kind: 'root'; screen: string; params: RouteParams }
  | { kind: 'pexaSignIn' }
  /** A link that only returns from somewhere. */
  | { kind: 'nothing' }
  | { kind: 'unknown' };

const { Home, Buy, Account } = AppTabScreenNames;

function tab(name: TabName, screen: string, params?: RouteParams): TabDestination {
  return { kind: 'tab', tab: name, screen, params };
}

type Opener = (segments: string[], query: QueryParams) => Destination;

/** What the first word of a path opens. Query keys win over values from the path. */
const openers: Record<string, Opener> = {
  '': () => tab(Home, PageNames.home),
  buy: ([, categoryType, categoryName], query) =>
    tab(Buy, PageNames.buy, { categoryType, categoryName, ...query }),
  account: ([, pageName, tabName], query) => ({
    ...tab(Account, PageNames.account, { pageName, tabName, ...query }),
    prefersBrowser: pageName !== undefined && Object.hasOwn(AppDeepLinkBlackList, pageName),
  }),
  item: ([, id]) => tab(Home, PageNames.item, { id }),
  'fixed-price': ([, , id], query) => tab(Home, PageNames.fixedPriceItem, { id, ...query }),
  checkout: ([, orderId], query) => tab(Account, PageNames.checkout, { orderId, ...query }),
  confirmation: ([, orderId], query) => tab(Account, PageNames.confirmation, { orderId, ...query }),
  signInPexaRedirect: (_segments, query) => ({
    kind: 'root',
    screen: AUTH_ROUTES.PEXA_SIGNIN_REDIRECT,
    params: query,
  }),
  // The browser session that this ends hears of it by itself.
  'payment-return': () => ({ kind: 'nothing' }),
  'login-redirect': ([, loginType]) =>
    loginType === OrvLoginTypeParams.signInPexa ? { kind: 'pexaSignIn' } : { kind: 'nothing' },
};

/** The sign-in screen over the tabs that a link names, if it names one. */
export function findSignInScreen(url: string): { name: string; params: QueryParams } | undefined {
  const { segments, query } = parseLink(url);
  const [name = ''] = segments;
  return Object.hasOwn(AUTH_ROUTE_LINKS, name) ? { name, params: query } : undefined;
}

/** Where a link leads inside the app. */
export function findDestination(url: string): Destination {
  if (!url || isForeign(url)) return { kind: 'unknown' };
  const { segments, query } = parseLink(url);
  const [first = ''] = segments;
  const opener = Object.hasOwn(openers, first) ? openers[first] : undefined;
  return opener ? opener(segments, query) : { kind: 'unknown' };
}
