import type { AppTabScreenNames } from '../../config/pageLinks';

/** The part of a header's navigation that reaches the other tabs. */
export interface TabOpener {
  navigate: (tab: string, params: object) => void;
}

type TabName = (typeof AppTabScreenNames)[keyof typeof AppTabScreenNames];

/** Goes to a screen of another tab: back to it where it is open already, with new parameters. */
export function openInTab(
  navigation: TabOpener,
  tab: TabName,
  screen: string,
  params: object = {},
): void {
  navigation.navigate(tab, { screen, params, initial: false, pop: true });
}
