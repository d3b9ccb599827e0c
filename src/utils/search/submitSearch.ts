import { AWSSortParamsLinkTypes } from '../../config/enums';
import { AuctionTypeEnum, RootScreens } from '../../config/routes';
import { MARKETPLACE_AUCTION_ID } from './lotLists';

/** The part of the navigator that opens a page on top of the current one. */
export interface PageOpener {
  push(name: string, params?: Record<string, string>): void;
}

/**
 * Opens what a submitted search leads to: the lot with this slug (`isItem`), or the listing with
 * the search text. Marketplace searches are those restricted to the marketplace's id.
 */
export function submitSearch(
  navigation: PageOpener,
  text?: string,
  isItem?: boolean,
  showOnly?: string,
  auctionIds?: readonly string[],
  alwaysBuy?: boolean,
): void {
  if (!text?.trim()) {
    navigation.push(RootScreens.buy);
    return;
  }
  if (isItem) {
    navigation.push(RootScreens.item, { id: text });
    return;
  }
  const isMarketplace = auctionIds?.length === 1 && auctionIds[0] === MARKETPLACE_AUCTION_ID;
  const { highestBids, recentlyCreated, endingSoonest } = AWSSortParamsLinkTypes;
  const firstSort = isMarketplace ? recentlyCreated : endingSoonest;
  navigation.push(isMarketplace && !alwaysBuy ? RootScreens.fixedPrice : RootScreens.buy, {
    search: text,
    ...(showOnly ? { sort: highestBids, show_only: showOnly } : { sort: firstSort }),
    ...(isMarketplace && alwaysBuy && { auction_type: AuctionTypeEnum.fixedPrice }),
  });
}
