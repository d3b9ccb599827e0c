import { AppTabScreenNames } from '../../config/pageLinks';
import type { ScreenParams } from '../../types/routes';

const { Home, Buy, Search, Account } = AppTabScreenNames;

/** The first screen of each tab's stack. */
export const firstScreens = {
  [Home]: 'home',
  [Buy]: 'buy',
  [Search]: 'search',
  [Account]: 'accountMenu',
} as const;

export type TabName = keyof typeof firstScreens;

export function isTab(name: string): name is TabName {
  return Object.hasOwn(firstScreens, name);
}

/** What only browsers show, over the tabs. */
type ScreenWithoutTab = 'auctionCalendar' | 'auctionResults';

/** Where a screen opens that is asked for from outside the tabs. */
export const tabOfScreen: Record<string, TabName> = {
  home: Home,
  item: Home,
  fixedPriceItem: Home,
  auctionDetails: Home,
  updateApp: Home,
  buy: Buy,
  search: Search,
  accountMenu: Account,
  account: Account,
  checkout: Account,
  confirmation: Account,
} satisfies Record<Exclude<keyof ScreenParams, ScreenWithoutTab>, TabName>;

export function findTabOf(screen: string): TabName | undefined {
  return Object.hasOwn(tabOfScreen, screen) ? tabOfScreen[screen] : undefined;
}
