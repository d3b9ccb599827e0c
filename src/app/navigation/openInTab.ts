import type { TabName } from './tabs';

/** The part of a navigation that reaches the tabs. */
export interface TabOpener {
  navigate: (tab: TabName, params: object) => void;
}

/**
 * Selects a tab and opens a screen there. A screen of that name that is already open gets the new
 * parameters; in a tab that was never shown, its first screen lies beneath.
 */
export function openInTab(
  navigation: TabOpener,
  tab: TabName,
  screen: string,
  params: object = {},
): void {
  navigation.navigate(tab, { screen, params, initial: false, pop: true });
}
