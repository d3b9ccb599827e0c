import { AWSSortParamsLinkTypes } from '../../../config/enums';
import { GlobalFacetsEnum } from '../../../config/facets';
import { AuctionTypeEnum } from '../../../config/routes';
import type { Auction } from '../../../types/auction';
import type { BuyRouteParams } from '../../../types/routes';
import type { SearchQuery, SelectedFacets } from '../../../types/search';
import { deepEqual } from '../../objects';
import { facetStaticTypes } from '../requestBodies';
import { getAuctionKind, getShopMode, isLotAuctionKind } from './routeKind';
import { getSingleValueFromRoute } from './routeValues';
import { getSelectedRanges } from './selection';

const { endingSoonest, featured, recentlyCreated } = AWSSortParamsLinkTypes;

/** What a listing shows: where it began, and what was chosen since. */
export interface ListingChoice {
  params: BuyRouteParams;
  selection: SelectedFacets;
  /** The auctions that the route stood for, before anybody chose others. */
  routeAuctions?: string[];
  page: number;
  pageSize: number;
}

/** The search text of a listing. Its own field wins over the header's. */
export function getSearchText(params: BuyRouteParams): string {
  const text = getSingleValueFromRoute(params.Local_Search ?? params.search);
  return text.trim() && text;
}

/** The kind of auction that still says which auctions are listed: nobody has chosen single ones. */
export function getListedKind({ params, selection, routeAuctions }: ListingChoice): string {
  const kind = getAuctionKind(params);
  const chosen = selection[GlobalFacetsEnum.auctions] ?? [];
  return isLotAuctionKind(kind) && deepEqual(chosen, routeAuctions ?? []) ? kind : '';
}

function isOneCompletedAuction(selection: SelectedFacets, auctions: readonly Auction[]): boolean {
  const chosen = selection[GlobalFacetsEnum.auctions] ?? [];
  const auction = auctions.find(({ auctionId }) => auctionId === chosen[0]);
  return chosen.length === 1 && auction?.status === 'Completed';
}

/** The route with the sort that is picked among the filters, and without one taken out of them. */
export function withChosenSort({ params, selection }: ListingChoice): BuyRouteParams {
  const { sort, ...others } = params;
  const picked = selection[GlobalFacetsEnum.sort]?.[0];
  if (picked) return { ...others, sort: picked };
  return sort ? others : params;
}

/** The sort that a listing is searched with: the picked one, or that which holds without one. */
export function getChosenSort(choice: ListingChoice, auctions: readonly Auction[]): string {
  const params = withChosenSort(choice);
  if (params.sort !== undefined) return getSingleValueFromRoute(params.sort) || endingSoonest;
  if (getShopMode(params) === 'Marketplace') return recentlyCreated;
  if (getListedKind(choice)) return endingSoonest;
  return isOneCompletedAuction(choice.selection, auctions) ? featured : endingSoonest;
}

/** The service filters by one answer to the question of offers: both together are no filter. */
function getAskedFacets(selection: SelectedFacets): SelectedFacets {
  const { [GlobalFacetsEnum.allowOffers]: offers, ...others } = selection;
  return new Set(offers).size > 1 ? others : selection;
}

export type ListingQuery = SearchQuery & { auctionData: readonly Auction[] };

/** The search for one page of a listing. */
export function getListingQuery(choice: ListingChoice, auctions: readonly Auction[]): ListingQuery {
  const { params, selection, page, pageSize } = choice;
  const kind = getAuctionKind(params);
  const { priceData, yearData } = getSelectedRanges(selection);
  const ownKind = isLotAuctionKind(kind) ? getListedKind(choice) : kind;
  // Only listings at a fixed price take offers, or none.
  const isAboutOffers = selection[GlobalFacetsEnum.allowOffers] !== undefined;
  const usualKind = isAboutOffers ? AuctionTypeEnum.fixedPrice : undefined;
  return {
    queryType: getChosenSort(choice, auctions),
    keyword: getSearchText(params),
    facets: getAskedFacets(selection),
    size: pageSize,
    from: (page - 1) * pageSize,
    showOnly: selection[GlobalFacetsEnum.showOnly] && facetStaticTypes.soldOnly,
    auctionData: auctions,
    auctionId: auctions.map(({ auctionId }) => auctionId),
    auctionType:
      getShopMode(params) === 'Marketplace' ? AuctionTypeEnum.fixedPrice : ownKind || usualKind,
    priceRange: priceData,
    yearRange: yearData,
  };
}
