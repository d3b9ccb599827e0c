import { AWSSortParamsLinkTypes } from '../../../config/enums';
import { GlobalFacetsEnum } from '../../../config/facets';
import { AuctionTypeEnum } from '../../../config/routes';
import { AWSItemNumbers } from '../../../config/sorts';
import type { BuyRouteParams } from '../../../types/routes';
import type { SelectedFacets } from '../../../types/search';
import { deepEqual } from '../../objects';
import { calculateSortQuery } from '../buyRoutes';
import { getListedKind, getRequestSort, type ListingChoice } from './listingSearch';
import { getAuctionKind, getBuyPath, getShopMode, isLotAuctionKind } from './routeKind';
import { checkStateToEncode, getSingleValueFromRoute, toPlainRouteLists } from './routeValues';

const { endingSoonest, featured, recentlyCreated } = AWSSortParamsLinkTypes;
const { allowOffers, auctions, showOnly, sort: sortKey } = GlobalFacetsEnum;

/** Every change of a listing begins with its first page again. */
const FIRST_PAGE = '1';

export function checkForProperLotNumber(size: unknown): boolean {
  return AWSItemNumbers.some(({ link }) => link === String(size));
}

/** The page that a route names. */
export function getRoutePage({ page }: BuyRouteParams): number {
  const number = Math.floor(Number(page)) || 1;
  return Math.max(number, 1);
}

/** The sort that goes into the routes which a listing writes. */
export function getSortValue(params: BuyRouteParams): string {
  if (params.sort !== undefined) return getSingleValueFromRoute(params.sort);
  if (getShopMode(params) === 'Marketplace') return recentlyCreated;
  return isLotAuctionKind(getAuctionKind(params)) ? endingSoonest : featured;
}

function without(selection: SelectedFacets, ...keys: string[]): SelectedFacets {
  return Object.fromEntries(Object.entries(selection).filter(([key]) => !keys.includes(key)));
}

/** What is chosen, with the kind of auction in place of the auctions that it stands for. */
function getWrittenChoice(choice: ListingChoice) {
  const kind = getListedKind(choice);
  return {
    selection: kind ? without(choice.selection, auctions) : choice.selection,
    kind: kind ? { auction_type: kind } : {},
  };
}

/** What all routes of a listing keep, whatever is chosen. */
function getCommonParams({ params, pageSize }: ListingChoice): BuyRouteParams {
  const { search, Local_Search, page, sort } = params;
  return {
    ...(search && { search }),
    ...(Local_Search && { Local_Search }),
    ...(page && { page }),
    ...(sort !== undefined && { sort }),
    number_of_lots: pageSize,
    ...(getShopMode(params) === 'Marketplace' && { auction_type: AuctionTypeEnum.fixedPrice }),
  };
}

/** The route of the listing as it stands. */
function getPageParams(choice: ListingChoice): BuyRouteParams {
  const { selection, kind } = getWrittenChoice(choice);
  return { ...toPlainRouteLists(selection), ...getCommonParams(choice), ...kind };
}

/** "Show Results": the route that holds what is chosen. */
export function getRouteOfChoice(choice: ListingChoice, sort: string): BuyRouteParams {
  const { selection } = getWrittenChoice(choice);
  const wasSoldOnly = Boolean(choice.params[showOnly]);
  const isSoldOnly = Boolean(selection[showOnly]);
  return {
    ...getPageParams(choice),
    ...(wasSoldOnly === isSoldOnly && checkStateToEncode(selection)),
    sort,
    page: FIRST_PAGE,
  };
}

/** The same choice without the words of a search. Its sort is that of the filters. */
function withoutText({ params, ...choice }: ListingChoice): ListingChoice {
  const { search: _, Local_Search: __, ...others } = params;
  return { ...choice, params: { ...others, sort: choice.selection[sortKey]?.[0] } };
}

export function getRouteWithoutText(choice: ListingChoice): BuyRouteParams {
  return { ...getPageParams(withoutText(choice)), page: FIRST_PAGE };
}

/** "Clear Filters": a sort stays, but the usual one needs no mention. */
export function getRouteWithoutFacets(choice: ListingChoice): BuyRouteParams {
  const { sort, ...route } = getCommonParams(withoutText(choice));
  const isUsual = sort === undefined || sort === getRequestSort(route, {}, []);
  return { ...route, ...(!isUsual && { sort }), page: FIRST_PAGE };
}

/** Without a sort the listing returns to its default. */
export function getRouteWithSort(choice: ListingChoice, sort: string): BuyRouteParams {
  const isMarketplace = getShopMode(choice.params) === 'Marketplace';
  const defaultSort = isMarketplace ? recentlyCreated : endingSoonest;
  return { ...getPageParams(choice), sort: sort || defaultSort, page: FIRST_PAGE };
}

export function getRouteWithSize(choice: ListingChoice, pageSize: number): BuyRouteParams {
  const sort = getSortValue(choice.params);
  return { ...getPageParams({ ...choice, pageSize }), sort, page: FIRST_PAGE };
}

/** Without a text, the listing's own search ends; that of the header doesn't come back. */
export function getRouteWithText(choice: ListingChoice, text: string): BuyRouteParams {
  return { ...getPageParams(choice), Local_Search: text, page: FIRST_PAGE };
}

/** The same search among the auctions or in the marketplace, whichever isn't listed now. */
export function getRouteOfOtherMode(choice: ListingChoice): BuyRouteParams {
  const mode = getShopMode(choice.params);
  const { auction_type: _, ...params } = getPageParams(choice);
  const { [mode === 'Auction' ? auctions : allowOffers]: __, ...kept } = params;
  const kind = mode === 'Auction' ? { auction_type: AuctionTypeEnum.fixedPrice } : {};
  const sort = calculateSortQuery(kind, mode, { path: getBuyPath(choice.params) });
  return { ...kept, ...kind, sort, page: FIRST_PAGE };
}

/** Another page of what is listed now. `routeSelection` is what the route stands for. */
export function getRouteOfPage(
  choice: ListingChoice,
  routeSelection: SelectedFacets,
  page: number,
): BuyRouteParams {
  const { selection } = getWrittenChoice(choice);
  const isAsRoute = deepEqual(without(choice.selection, sortKey), without(routeSelection, sortKey));
  if (isAsRoute) return { ...choice.params, page };
  const { [sortKey]: _, ...params } = getPageParams(choice);
  const { sort } = choice.params;
  return {
    ...params,
    ...checkStateToEncode(without(selection, sortKey)),
    ...(sort !== undefined && { sort }),
    page,
  };
}
