import { appI18n, translationKeys } from '../i18n/i18n';
import { AWSSortParamsLinkTypes } from './enums';

/**
 * The filters that offer values of the lots, in the order in which they are shown. One that is added
 * here is read from routes, offered and searched.
 */
const valueFacets = {
  featuredCategories: 'Featured_Categories',
  category: 'Category',
  itemType: 'Item_Type',
  subCategory: 'Sub_Category',
  tags: 'Tags',
  player: 'Player',
  sport: 'Sport',
  team: 'Team',
  season: 'Season',
  manufacturer: 'Manufacturer',
  grade: 'Grade',
  set: 'Set',
  certification: 'Certification',
} as const;

export const valueFacetKeys = Object.values(valueFacets);

/** Names of the lot filters, as routes, links and requests carry them. */
export const GlobalFacetsEnum = {
  ...valueFacets,
  affordableFixedPrice: 'Affordable_Fixed_Price',
  allowOffers: 'Allow_Offers',
  auctions: 'Auctions',
  categoryType: 'categoryType',
  maxPrice: 'MaxPrice',
  maxYear: 'MaxYear',
  minPrice: 'MinPrice',
  minYear: 'MinYear',
  price: 'Price',
  search: 'search',
  showOnly: 'show_only',
  year: 'Year',
  sort: 'sort',
} as const;

const { auctions: _auctions, ...facetsMinusAuctions } = GlobalFacetsEnum;
export const GlobalFacetsMinusAuctionsEnum = facetsMinusAuctions;

/** The two values of the offers filter. */
export const MarketplaceEnum = {
  fixedPrice: 'Fixed Price',
  acceptsOffers: 'Allows Offers',
} as const;

const sortTitles = translationKeys.Auctions.sort.sortKeys;

/** Titles of the sort codes that show as a badge. Any other code shows as it is. */
export const SortBucketMap: Record<string, string | undefined> = {
  [AWSSortParamsLinkTypes.featured]: appI18n.string(sortTitles.lowestLotNumber),
  [AWSSortParamsLinkTypes.endingSoonest]: appI18n.string(sortTitles.endingSoonest),
  [AWSSortParamsLinkTypes.highestBids]: appI18n.string(sortTitles.highestPrice),
  [AWSSortParamsLinkTypes.lowestBids]: appI18n.string(sortTitles.lowestPrice),
  [AWSSortParamsLinkTypes.mostBids]: appI18n.string(sortTitles.mostBids),
  [AWSSortParamsLinkTypes.leastBids]: appI18n.string(sortTitles.leastBids),
  [AWSSortParamsLinkTypes.mostRecentBids]: appI18n.string(sortTitles.recentBids),
  [AWSSortParamsLinkTypes.highestLotNumber]: appI18n.string(sortTitles.highestLotNumber),
  [AWSSortParamsLinkTypes.recentlyCreated]: appI18n.string(sortTitles.newestListed),
};

function sortFacet(codes: string[]) {
  const buckets = codes.map((key) => ({ key, title: SortBucketMap[key] }));
  return [{ title: GlobalFacetsEnum.sort, type: 'radio' as const, buckets }];
}

/** The sort orders, offered among the filters. */
export const AuctionSortFacets = sortFacet([
  AWSSortParamsLinkTypes.featured,
  AWSSortParamsLinkTypes.endingSoonest,
  AWSSortParamsLinkTypes.highestBids,
  AWSSortParamsLinkTypes.lowestBids,
  AWSSortParamsLinkTypes.mostBids,
  AWSSortParamsLinkTypes.leastBids,
  AWSSortParamsLinkTypes.mostRecentBids,
  AWSSortParamsLinkTypes.highestLotNumber,
]);

export const MarketplaceSortFacets = sortFacet([
  AWSSortParamsLinkTypes.recentlyCreated,
  AWSSortParamsLinkTypes.highestBids,
  AWSSortParamsLinkTypes.lowestBids,
]);

const soldItems = appI18n.string(translationKeys.Auctions.filter.filterKeys.soldItems);

/** Filters that the app adds to those of the lot search. */
export const staticFacetsData = [
  { title: GlobalFacetsEnum.showOnly, buckets: [{ key: soldItems, title: soldItems }] },
];
