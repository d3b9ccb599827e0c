import { appI18n, translationKeys } from '../i18n/i18n';
import { AWSSortParamsLinkTypes } from './enums';

/** One choice of a listing: a sort order or a page size. */
export interface SortOption {
  title: string;
  link: string;
}

/** Query types of the lot search. */
export const AWSQueryParams = { search: 'Search', facet: 'Facet' } as const;

const titles = translationKeys.Auctions.sort.sortKeys;

function sortOption(titleKey: string, link: string): SortOption {
  return { title: appI18n.string(titleKey), link };
}

/** Rows 1 and 2 are the default sorts of auction listings: keep the order. */
export const AWSSortParams = [
  sortOption(titles.default, AWSSortParamsLinkTypes.empty),
  sortOption(titles.lowestLotNumber, AWSSortParamsLinkTypes.featured),
  sortOption(titles.endingSoonest, AWSSortParamsLinkTypes.endingSoonest),
  sortOption(titles.highestPrice, AWSSortParamsLinkTypes.highestBids),
  sortOption(titles.lowestPrice, AWSSortParamsLinkTypes.lowestBids),
  sortOption(titles.mostBids, AWSSortParamsLinkTypes.mostBids),
  sortOption(titles.leastBids, AWSSortParamsLinkTypes.leastBids),
  sortOption(titles.recentBids, AWSSortParamsLinkTypes.mostRecentBids),
  sortOption(titles.highestLotNumber, AWSSortParamsLinkTypes.highestLotNumber),
  sortOption(titles.newestListed, AWSSortParamsLinkTypes.newestListed),
  sortOption(titles.recommended, AWSSortParamsLinkTypes.recommended),
];

/** Row 1 is the default sort of the marketplace. */
export const AWSFixedPriceSortParams = [
  sortOption(titles.default, AWSSortParamsLinkTypes.empty),
  sortOption(titles.newestListed, AWSSortParamsLinkTypes.recentlyCreated),
  sortOption(titles.highestPrice, AWSSortParamsLinkTypes.highestBids),
  sortOption(titles.lowestPrice, AWSSortParamsLinkTypes.lowestBids),
  sortOption(titles.recommended, AWSSortParamsLinkTypes.recommended),
];

export const SoldItemsAWSSortParams = [
  sortOption(titles.default, AWSSortParamsLinkTypes.empty),
  sortOption(titles.highestPrice, AWSSortParamsLinkTypes.highestBids),
  sortOption(titles.lowestPrice, AWSSortParamsLinkTypes.lowestBids),
  sortOption(titles.recentBids, AWSSortParamsLinkTypes.mostRecentBids),
];

/** Page sizes. Row 0 is the default, row 3 that of the older Buy listing. */
export const AWSItemNumbers: SortOption[] = ['24', '48', '96', '240'].map((size) => ({
  title: `${size} per page`,
  link: size,
}));
