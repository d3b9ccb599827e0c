/*
 * Translates a range facet into its two bound keys, the changes that set or clear them, and the
 * placeholders of its boxes.
 */
import { GlobalFacetsEnum } from '../../../config/facets';
import { appI18n, translationKeys } from '../../../i18n/i18n';
import type { FacetChange, FacetConfig } from '../../../types/search';

const { minPrice, maxPrice, minYear, maxYear, year } = GlobalFacetsEnum;
const { minCurrency, maxCurrency, minNumber, maxNumber } =
  translationKeys.Auctions.filter.filterKeys;

/** The keys of a range's two bounds. */
export function getMinMaxTypes(title: string): { min: string; max: string } {
  // Any title other than the year's gets the price keys, so a further kind of range needs its own
  // case here.
  return title === year ? { min: minYear, max: maxYear } : { min: minPrice, max: maxPrice };
}

/** An empty text takes a bound away. */
export function getDataToApply(title: string, min: string, max: string): FacetChange[] {
  const types = getMinMaxTypes(title);
  return [
    { type: types.min, facet: min, insert: min !== '' },
    { type: types.max, facet: max, insert: max !== '' },
  ];
}

export function getPricePlaceholder(rangeType: FacetConfig['rangeType']) {
  // A missing `rangeType` gets the plain number placeholders.
  const isCurrency = rangeType === 'currency';
  return {
    min: appI18n.string(isCurrency ? minCurrency : minNumber),
    max: appI18n.string(isCurrency ? maxCurrency : maxNumber),
  };
}
