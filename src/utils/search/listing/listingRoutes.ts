import { GlobalFacetsEnum } from '../../../config/facets';
import { AuctionTypeEnum } from '../../../config/routes';
import { AWSItemNumbers } from '../../../config/sorts';
import type { BuyRouteParams } from '../../../types/routes';
import type { SelectedFacets } from '../../../types/search';
import { deepEqual } from '../../objects';
import { calculateSortQuery } from '../buyRoutes';
import { getChosenSort, getListedKind, type ListingChoice, withChosenSort } from './listingSearch';
import { getBuyPath, getShopMode } from './routeKind';
import { checkStateToEncode, toPlainRouteLists } from './routeValues';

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

function without(selection: SelectedFacets, ...keys: string[]): SelectedFacets {
  return Object.fromEntries(Object.entries(selection).filter(([key]) => !keys.includes(key)));
}

/** The filters that are chosen, with the kind of auction in place of the auctions it stands for. */
function getWrittenChoice(choice: ListingChoice) {
  const kind = getListedKind(choice);
  const filters = without(choice.selection, sortKey);
  return {
    selection: kind ? without(filters, auctions) : filters,
    kind: kind ? { auction_type: kind } : {},
  };
}

/** What all routes of a listing keep, whatever is chosen. */
function getCommonParams(choice: ListingChoice): BuyRouteParams {
  const { search, Local_Search, page, sort } = withChosenSort(choice);
  return {
    ...(search && { search }),
    ...(Local_Search && { Local_Search }),
    ...(page && { page }),
    ...(sort !== undefined && { sort }),
    number_of_lots: choice.pageSize,
    ...(getShopMode(choice.params) === 'Marketplace' && {
      auction_type: AuctionTypeEnum.fixedPrice,
    }),
  };
}

/** The route of the listing as it stands. */
function getPageParams(choice: ListingChoice): BuyRouteParams {
  const { selection, kind } = getWrittenChoice(choice);
  return { ...toPlainRouteLists(selection), ...getCommonParams(choice), ...kind };
}

/** "Show Results": the route that holds what is chosen. */
export function getRouteOfChoice(choice: ListingChoice): BuyRouteParams {
  const { selection } = getWrittenChoice(choice);
  const wasSoldOnly = Boolean(choice.params[showOnly]);
  const isSoldOnly = Boolean(selection[showOnly]);
  return {
    ...getPageParams(choice),
    ...(wasSoldOnly === isSoldOnly && checkStateToEncode(selection)),
    page: FIRST_PAGE,
  };
}

/** The same choice without the words of a search. */
function withoutText({ params, ...choice }: ListingChoice): ListingChoice {
  const { search: _, Local_Search: __, ...others } = params;
  return { ...choice, params: others };
}

export function getRouteWithoutText(choice: ListingChoice): BuyRouteParams {
  return { ...getPageParams(withoutText(choice)), page: FIRST_PAGE };
}

/** "Clear Filters": a sort stays, but the usual one needs no mention. */
export function getRouteWithoutFacets(choice: ListingChoice): BuyRouteParams {
  const { sort, ...route } = getCommonParams(withoutText(choice));
  const isUsual = !sort || sort === getChosenSort({ ...choice, params: route, selection: {} }, []);
  return { ...route, ...(!isUsual && { sort }), page: FIRST_PAGE };
}

/** Without a sort the listing returns to its default. */
export function getRouteWithSort(choice: ListingChoice, sort: string): BuyRouteParams {
  const { sort: _, ...params } = getPageParams(choice);
  return { ...params, ...(sort && { sort }), page: FIRST_PAGE };
}

export function getRouteWithSize(choice: ListingChoice, pageSize: number): BuyRouteParams {
  return { ...getPageParams({ ...choice, pageSize }), page: FIRST_PAGE };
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
  if (deepEqual(choice.selection, routeSelection)) return { ...choice.params, page };
  const { selection } = getWrittenChoice(choice);
  return { ...getPageParams(choice), ...checkStateToEncode(selection), page };
}
