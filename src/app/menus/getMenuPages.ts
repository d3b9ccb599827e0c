import { type NavPageItem, PageDataForNavBarV2 } from '../../config/navMenus';
import type { Auction } from '../../types/auction';
import {
  adaptNavItemsToPrivateSales,
  filterMyAccountDropDownPages,
  getBuyNavSubItems,
  removeMarketplaceAndVaultDropDownPages,
  updateBalanceToPayoutsMyAccountDropDownPages,
  updateDropDownStatus,
} from './menuPages';

export interface MenuSituation {
  isLoggedIn: boolean;
  /** Flags. */
  hasMarketplace: boolean;
  isPrivateSales: boolean;
  showsPayouts: boolean;
  /** What the services know of the auctions, once they have answered. */
  allAuctions?: readonly Auction[];
  thematicAuctions?: readonly Auction[];
}

/** The menu of the navigation bar, worked out anew from the fixed tables each time. */
export function getMenuPages(situation: MenuSituation): NavPageItem[] {
  const { isLoggedIn, allAuctions = [], thematicAuctions = [] } = situation;
  const { userV2ForMobileApp, nonUserV2ForMobileApp } = PageDataForNavBarV2;

  let pages = isLoggedIn ? userV2ForMobileApp : nonUserV2ForMobileApp;
  pages = filterMyAccountDropDownPages(updateDropDownStatus(pages, allAuctions));
  if (!situation.hasMarketplace) pages = removeMarketplaceAndVaultDropDownPages(pages);
  if (isLoggedIn && situation.showsPayouts) {
    pages = updateBalanceToPayoutsMyAccountDropDownPages(pages);
  }
  if (situation.isPrivateSales) pages = adaptNavItemsToPrivateSales(pages);
  return getBuyNavSubItems(pages, thematicAuctions);
}
