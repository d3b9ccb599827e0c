/*
 * Picks the filter groups a listing shows in its mode and gives the price and year pickers the
 * ranges now selected.
 */
import { GlobalFacetsEnum } from '../../../config/facets';
import type { FacetConfig, SearchRange } from '../../../types/search';
import type { ShopMode } from './routeKind';

interface GroupOptions {
  hidePrice?: boolean;
  hideOffers?: boolean;
  priceData?: SearchRange;
  yearData?: SearchRange;
}

const { auctions, price, year, allowOffers, showOnly } = GlobalFacetsEnum;

/** The groups of filters that a listing offers, with the ranges in force. */
export function readyFacetsForDisplay(
  groups: readonly FacetConfig[],
  shopMode: ShopMode,
  { hidePrice, hideOffers, priceData, yearData }: GroupOptions,
): FacetConfig[] {
  // Groups are matched by title, which has to equal the facet key; hiding offers takes the
  // show-only group along.
  const hidden = new Set<string>([
    ...(shopMode === 'Auction' ? [] : [auctions]),
    ...(hidePrice ? [price] : []),
    ...(hideOffers ? [allowOffers, showOnly] : []),
  ]);
  return groups
    .filter(({ title }) => !hidden.has(title))
    .map((group): FacetConfig => {
      // Price and year pickers are copied, so the configured groups passed in stay as they were.
      if (group.type !== 'range-picker') return group;
      if (group.title === price) return { ...group, rangeData: priceData, rangeType: 'currency' };
      if (group.title === year) return { ...group, rangeData: yearData, rangeType: 'number' };
      return group;
    });
}
