/*
 * Builds the sections of the desktop side menu from the shared account menu tables. The current
 * layout starts from the full lists and removes or adds entries by the flags it is given; the
 * former layout filters two other lists by title. Filtering and spreading make new arrays, so the
 * shared tables stay untouched and the functions can be called again with other flags.
 */
import { AccountMenu, type AccountMenuItem, PayoutsMenuItem } from '../../../config/account/menu';
import { OrvPageLinks } from '../../../config/pageLinks';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import { checkIfMyAccountRefreshScreen } from '../../../utils/account/accountScreens';

export interface MenuSection {
  heading?: string;
  rows: AccountMenuItem[];
}

/**
 * All three are decided by the caller; nothing here reads a flag itself.
 */
interface MenuFlags {
  hasMarketplace: boolean;
  showsPayouts: boolean;
  hasSavedSearches: boolean;
}

const without = (rows: AccountMenuItem[], link: string) => rows.filter((row) => row.link !== link);

/** The side menu's sections, from top to bottom. */
export function getDesktopMenu(flags: MenuFlags): MenuSection[] {
  let { topInfo, buyingInfo, sellingInfo } = AccountMenu;
  // Payouts replace the balance, but not in the same place: the balance leaves the top section,
  // and the new entry goes to the end of the selling one.
  if (flags.showsPayouts) {
    topInfo = without(topInfo, OrvPageLinks.accountBalance);
    sellingInfo = [...sellingInfo, PayoutsMenuItem];
  }
  if (!flags.hasMarketplace) {
    topInfo = without(topInfo, OrvPageLinks.tarrowVaultCollection);
    buyingInfo = without(buyingInfo, OrvPageLinks.accountOffers);
  }
  if (!flags.hasSavedSearches) topInfo = without(topInfo, OrvPageLinks.accountSavedSearch);
  return [
    { rows: topInfo },
    { heading: 'BUYING', rows: buyingInfo },
    { heading: 'SELLING', rows: sellingInfo },
    { rows: AccountMenu.bottomInfo },
  ];
}

/**
 * Resolved once when the module loads. The former menu finds its saved-searches entry by this
 * title, so the entry must carry the very same text to be left out.
 */
const savedSearches = appI18n.string(translationKeys.Account.summary.userLots.savedSearch);

/** The same in the former layout, where all selling pages share one entry. */
export function getClassicMenu(): MenuSection[] {
  const { lotInfo, userInfo } = AccountMenu;
  return [
    { rows: lotInfo.filter(({ title }) => !checkIfMyAccountRefreshScreen(title)) },
    { rows: userInfo.filter(({ title }) => title !== savedSearches) },
  ];
}
