import { replaceEqualDeep } from '@tanstack/react-query';
import { shallowEqual } from 'react-redux';
import type { ListingResult, ShownListing } from '../../../store/slices/shop';
import type { RootState } from '../../../store/store';
import type { Auction } from '../../../types/auction';
import type { BuyRouteParams } from '../../../types/routes';
import { deepEqual } from '../../../utils/objects';
import { formatInsertedFacets } from '../../../utils/search/listing/chips';
import { checkForProperLotNumber, getRoutePage } from '../../../utils/search/listing/listingRoutes';
import type { ListingChoice, ListingQuery } from '../../../utils/search/listing/listingSearch';
import { getShopSearchParameters } from '../../../utils/search/listing/routeFacets';

const pickListing = ({ shop }: RootState): ShownListing => ({
  selectedFacets: shop.selectedFacets,
  newSelectedFacets: shop.newSelectedFacets,
  numberOfLots: shop.numberOfLots,
  page: shop.page,
  routeAuctions: shop.routeAuctions,
  auctionData: shop.auctionData,
  previousSearch: shop.previousSearch,
});

/**
 * Selects the listing of one Buy screen. All of them share the slice: while it belongs to another
 * screen, this one keeps what it showed last.
 */
export function createListingSelector(screenKey: string) {
  let given: ShownListing | undefined;
  let last: ShownListing | undefined;
  return (state: RootState): ShownListing | undefined => {
    if (state.shop.shownBy !== screenKey) return last;
    const listing = pickListing(state);
    if (!shallowEqual(given, listing)) {
      given = listing;
      // A search mostly finds again what is shown: only what differs is drawn anew.
      last = replaceEqualDeep(last, listing);
    }
    return last;
  };
}

/** The page size that a route asks for. One that isn't offered leaves the one that was chosen. */
function readPageSize({ number_of_lots: size }: BuyRouteParams, sizes: PageSizes) {
  if (checkForProperLotNumber(size)) return Number(size);
  return size === undefined ? sizes.usual : sizes.chosen;
}

interface PageSizes {
  usual: number;
  chosen: ShownListing['numberOfLots'];
}

/** The listing that a route stands for, as far as it is known before its search. */
export function readListing(
  params: BuyRouteParams,
  auctions: readonly Auction[],
  sizes: PageSizes,
): ShownListing {
  const { facets } = getShopSearchParameters(params, auctions);
  return {
    selectedFacets: facets,
    newSelectedFacets: formatInsertedFacets(facets, auctions),
    numberOfLots: readPageSize(params, sizes),
    page: getRoutePage(params),
    routeAuctions: facets.Auctions,
  };
}

export function getChoice(params: BuyRouteParams, listing: ShownListing): ListingChoice {
  return {
    params,
    selection: listing.selectedFacets ?? {},
    routeAuctions: listing.routeAuctions,
    page: listing.page ?? 1,
    pageSize: Number(listing.numberOfLots),
  };
}

/** Whether the lots of a search are there already, so that it only brings them up to date. */
export function isShownAlready(
  { auctionData: result, previousSearch }: ShownListing,
  { auctionData: _, ...query }: ListingQuery,
): boolean {
  const isSame = previousSearch !== undefined && deepEqual(query, previousSearch);
  return isSame && result?.lots !== undefined && !result.showError;
}

/** The number of pages: one where the number of lots isn't told. */
export function countPages(result: ListingResult | undefined, pageSize: number): number {
  return result?.total === undefined ? 1 : Math.ceil(result.total / pageSize);
}
