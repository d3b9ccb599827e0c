import { AppTabScreenNames } from '../../config/pageLinks';

/** The first screen of each tab's stack. */
export const firstScreens = {
  [AppTabScreenNames.Home]: 'home',
  [AppTabScreenNames.Buy]: 'buy',
  [AppTabScreenNames.Search]: 'search',
  [AppTabScreenNames.Account]: 'accountMenu',
} as const;

export type TabName = keyof typeof firstScreens;
