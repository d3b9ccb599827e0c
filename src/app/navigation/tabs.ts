import { AppTabScreenNames } from '../../config/pageLinks';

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

/** Where a screen opens that is asked for from outside the tabs. */
const tabOfScreen: Record<string, TabName> = {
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
};

export function findTabOf(screen: string): TabName | undefined {
  return Object.hasOwn(tabOfScreen, screen) ? tabOfScreen[screen] : undefined;
}
