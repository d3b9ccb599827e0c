/*
 * Translates the parameters of a Buy route into the facets a listing searches with.
 * getShopSearchParameters reads show_only first, then adds the other configured parameters through
 * mapURLParamToFacets, where path categories take their own way through readCategory. Last, a kind
 * of auction in the route is resolved against the loaded auctions, and the ids found replace those
 * read before. The result depends on that order and on the auctions passed in: without them a kind
 * yields no ids.
 */
import { GlobalFacetsEnum, staticFacetsData } from '../../../config/facets';
import { pageConfig } from '../../../config/pageConfiguration';
import type { Auction } from '../../../types/auction';
import type { BuyRouteParams } from '../../../types/routes';
import type { SelectedFacets } from '../../../types/search';
import { checkIfClosedAuctionIsInExtendedBidding } from '../extendedBidding';
import { getAuctionKind, isLotAuctionKind } from './routeKind';
import { getSingleValueFromRoute, readRouteValues } from './routeValues';

/** Categories that the site's paths name in another way than the lots do. */
const categories = new Map<string, SelectedFacets>([
  ['c/Sports_Cards', { Category: ['Sport'], Item_Type: ['Single Cards'] }],
  ['c/Non-Sports_Cards', { Category: ['Non-Sport'], Item_Type: ['Single Cards'] }],
  ['c/Coins', { Item_Type: ['Coins and Currency'] }],
  ['c/Full_Tickets_Stubs', { Item_Type: ['Tickets and Passes'] }],
  ['c/Video_Games', { Item_Type: ['Video Games'] }],
  ['c/Comics', { Item_Type: ['Comics'] }],
  ['c/Sports_Memorabilia', { Category: ['Sport'], Item_Type: ['Memorabilia'] }],
  ['c/Game_Used_Memorabilia', { Item_Type: ['Game-Used Memorabilia'] }],
  ['c/Experience', { Item_Type: ['Experiences'] }],
  ['c/Art,_Lithos,_Posters_and_More', { Item_Type: ['Art'] }],
  ['c/NFT_&_Digital_Collectibles', { Item_Type: ['NFTs and Digital Cards'] }],
  ['c/Pop_Culture', { Sub_Category: ['Pop Culture/Entertainment'] }],
  ['c/Historical', { Sub_Category: ['History'] }],
  ['sc/Entertainment_Memorabilia', { Category: ['Non-Sport'], Item_Type: ['Memorabilia'] }],
]);

/** The facet that a path's first word stands for. */
const categoryCodes = new Map<string, string>([
  ['c', GlobalFacetsEnum.category],
  ['sc', GlobalFacetsEnum.subCategory],
  ['it', GlobalFacetsEnum.itemType],
]);

/**
 * These words in the path name a kind of auction or the marketplace and not a category, so they
 * select no facet.
 */
const kindWords = new Set(['marketplace', 'weekly_auctions', 'elite_auctions']);

function readCategory(params: BuyRouteParams): SelectedFacets {
  const categoryType = getSingleValueFromRoute(params.categoryType);
  const code = categoryType.toLowerCase();
  if (kindWords.has(code)) return {};
  const facet = categoryCodes.get(code);
  if (!facet) return toFacet(GlobalFacetsEnum.categoryType, readRouteValues(categoryType));
  // A code without a name stands for itself: 'c' alone selects Category ['c'].
  const name = getSingleValueFromRoute(params.categoryName) || categoryType;
  // The code is matched in lower case but the name exactly. 'c' with 'Rare_Stamps' has no entry
  // and becomes Category ['Rare Stamps']. An entry's arrays are shared by later reads, so callers
  // mustn't change them in place.
  return categories.get(`${code}/${name}`) ?? toFacet(facet, readRouteValues(name));
}

/**
 * An absent value gives no key at all, so assigning the result can't blank a facet that is already
 * there.
 */
function toFacet(key: string, values?: string[]): SelectedFacets {
  return values ? { [key]: values } : {};
}

/** One parameter of the route as facets. */
export function mapURLParamToFacets(key: string, params: BuyRouteParams): SelectedFacets {
  if (key === GlobalFacetsEnum.categoryType) return readCategory(params);
  return toFacet(key, readRouteValues(params[key], key));
}

/** Which auctions a listing has to know: sold items come from those that are over. */
export function getAuctionApiCallStatus(showOnly: BuyRouteParams[string]): 'All' | 'Active' {
  const soldItems = staticFacetsData[0]?.buckets[0]?.key;
  const isSoldOnly = readRouteValues(showOnly, GlobalFacetsEnum.showOnly)?.[0] === soldItems;
  return isSoldOnly ? 'All' : 'Active';
}

/** The open auctions of one kind, or those that are over. */
export function getAuctionIdsForLiveAndPreviewOrCompleted(
  auctions: readonly Auction[],
  kind: string,
  isCompleted: boolean,
): string[] {
  // An auction that ended within the last three hours can still have lots in extended bidding, so
  // it passes as open and, with isCompleted, as over too.
  const fits = ({ status = '', endTimestamp }: Auction) =>
    isCompleted
      ? status === 'Completed'
      : status === 'Active' ||
        status === 'Preview' ||
        checkIfClosedAuctionIsInExtendedBidding(status, endTimestamp);
  return auctions
    .filter((auction) => auction.auctionType === kind && fits(auction))
    .map(({ auctionId }) => auctionId);
}

/** The auctions of the kind that the route names, if it names one. */
export function GetAuctionIdList(
  staticFacets: SelectedFacets,
  params: BuyRouteParams,
  auctions: readonly Auction[] = [],
): string[] {
  const kind = getAuctionKind(params);
  // No ids here means that auctions named in the route itself stay selected.
  if (!isLotAuctionKind(kind)) return [];
  const isCompleted = staticFacets[GlobalFacetsEnum.showOnly]?.[0] === 'true';
  return getAuctionIdsForLiveAndPreviewOrCompleted(auctions, kind, isCompleted);
}

/** The selection that a Buy route holds, and the part of it that the app adds to the service's. */
export function getShopSearchParameters(
  params: BuyRouteParams,
  auctions?: readonly Auction[],
): { facets: SelectedFacets; newStaticFacets: SelectedFacets } {
  const { search, showOnly, auctions: auctionsKey } = GlobalFacetsEnum;
  const newStaticFacets = mapURLParamToFacets(showOnly, params);
  const facets = { ...newStaticFacets };
  // Later keys in the configured order overwrite a facet that an earlier one set; the lists aren't
  // merged. Apart from show_only, parameters outside that order are left out, and so is the search
  // text.
  for (const key of pageConfig.auction.search) {
    if (key in params && key !== search) Object.assign(facets, mapURLParamToFacets(key, params));
  }
  const auctionIds = GetAuctionIdList(newStaticFacets, params, auctions);
  if (auctionIds.length > 0) facets[auctionsKey] = auctionIds;
  return { facets, newStaticFacets };
}
