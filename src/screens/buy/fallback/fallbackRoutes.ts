import { AWSSortParamsLinkTypes } from '../../../config/enums';
import { GlobalFacetsEnum } from '../../../config/facets';
import type { BuyRouteParams } from '../../../types/routes';
import type { FacetChange, SelectedFacets } from '../../../types/search';
import {
  getRouteOfChoice,
  getRouteWithoutFacets,
} from '../../../utils/search/listing/listingRoutes';
import { type ListingChoice, withChosenSort } from '../../../utils/search/listing/listingSearch';
import {
  getAuctionKind,
  getShopMode,
  isLotAuctionKind,
} from '../../../utils/search/listing/routeKind';
import { getSingleValueFromRoute } from '../../../utils/search/listing/routeValues';
import { applyFacetChanges, getEncodedFacets } from '../../../utils/search/listing/selection';

const { endingSoonest, featured, highestBids, recentlyCreated } = AWSSortParamsLinkTypes;
const { auctions, showOnly, sort: sortKey } = GlobalFacetsEnum;

/** The sort that a route stands for. */
function getSortValue(params: BuyRouteParams): string {
  const sort = getSingleValueFromRoute(params.sort);
  if (sort) return sort;
  if (getShopMode(params) === 'Marketplace') return recentlyCreated;
  return isLotAuctionKind(getAuctionKind(params)) ? endingSoonest : featured;
}

/**
 * The sort of a search: the picked one, or that which holds without one. Only the Buy tab itself
 * opens without any parameters.
 */
export function getFallbackSort(choice: ListingChoice): string {
  const params = withChosenSort(choice);
  const isPlain = Object.values(params).every((value) => !value);
  return isPlain ? endingSoonest : getSortValue(params);
}

/** Sold items have other filters: whoever asks for them, or no longer does, begins anew. */
function beginAnewForSoldItems(
  changes: readonly FacetChange[],
  changed: SelectedFacets,
): SelectedFacets {
  if (!changes.some(({ type }) => type === showOnly)) return changed;
  const soldOnly = changed[showOnly];
  return soldOnly ? { [showOnly]: soldOnly } : {};
}

export function changeFallbackFacets(
  changes: readonly FacetChange[],
  selection: SelectedFacets,
): SelectedFacets {
  return beginAnewForSoldItems(changes, applyFacetChanges(changes, selection));
}

/** "Show Results". Sold items come by price; afterwards the sort from before them returns. */
export function getFallbackRoute(choice: ListingChoice, previousSort?: string): BuyRouteParams {
  const { params, selection } = choice;
  const route = { ...getRouteOfChoice(choice), sort: getFallbackSort(choice) };
  const [wasSoldOnly, isSoldOnly] = [params[showOnly], selection[showOnly]].map(Boolean);
  if (wasSoldOnly && !isSoldOnly) return { ...route, sort: previousSort || featured };
  return isSoldOnly && !selection[sortKey] ? { ...route, sort: highestBids } : route;
}

/** "Clear Filters" in a wide window. */
export function getFallbackRouteWithoutFacets(
  choice: ListingChoice,
  previousSort?: string,
): BuyRouteParams {
  return { ...getRouteWithoutFacets(choice), sort: previousSort || featured };
}

/** A change in a wide window, which applies at once. */
export function getFallbackRouteOfChange(
  choice: ListingChoice,
  changes: readonly FacetChange[],
  previousSort?: string,
): BuyRouteParams {
  const changed = changes.reduce(
    (selection, { type, facet, insert = false }) =>
      getEncodedFacets(type, facet, insert, selection).nonEncodedFacets,
    choice.selection,
  );
  const selection = beginAnewForSoldItems(changes, changed);
  const route = getFallbackRoute({ ...choice, selection }, previousSort);
  const chosen = selection[auctions];
  if (selection[sortKey] || selection[showOnly] || choice.params[showOnly] || !chosen) return route;
  return { ...route, sort: previousSort || (chosen.length === 1 ? featured : endingSoonest) };
}
