import { GlobalFacetsEnum } from '../../../config/facets';
import { OrvPageLinks } from '../../../config/pageLinks';
import { AuctionTypeEnum } from '../../../config/routes';
import type { BuyRouteParams } from '../../../types/routes';
import { getSingleValueFromRoute } from './routeValues';

export type ShopMode = 'Auction' | 'Marketplace';

const kindsOfPaths: Record<string, string | undefined> = {
  '/buy/marketplace': AuctionTypeEnum.fixedPrice,
  '/buy/weekly_auctions': AuctionTypeEnum.weekly,
  '/buy/elite_auctions': AuctionTypeEnum.elite,
};

/** The address path of a Buy route, however it was opened. */
export function getBuyPath({ categoryType, categoryName }: BuyRouteParams): string {
  const words = [categoryType, categoryName].map(getSingleValueFromRoute);
  return [OrvPageLinks.buy, ...words.filter(Boolean)].join('/');
}

/** The kind of auction that a Buy route is about, or an empty text for all kinds. */
export function getAuctionKind(params: BuyRouteParams): string {
  const kindOfPath = kindsOfPaths[getBuyPath(params).toLowerCase()];
  return kindOfPath ?? getSingleValueFromRoute(params.auction_type);
}

/** Whether a kind stands for the auctions that are on, as "Weekly" does. */
export function isLotAuctionKind(kind: string): boolean {
  return kind === AuctionTypeEnum.weekly || kind === AuctionTypeEnum.elite;
}

export function getShopMode(params: BuyRouteParams): ShopMode {
  const takesOffers = getSingleValueFromRoute(params[GlobalFacetsEnum.allowOffers]) !== '';
  const isMarketplace = takesOffers || getAuctionKind(params) === AuctionTypeEnum.fixedPrice;
  return isMarketplace ? 'Marketplace' : 'Auction';
}
