/*
 * Turns what is selected in a listing into chips that carry their text and the facet values they
 * stand for. Plain values get a chip apiece; price and year bounds are filtered out by key and
 * come back as one chip per range, built from what getSelectedRanges reads in the same selection.
 */
import { GlobalFacetsEnum, MarketplaceEnum, SortBucketMap } from '../../../config/facets';
import type { Auction } from '../../../types/auction';
import type { FacetBadge, SearchRange, SelectedFacets } from '../../../types/search';
import { CENTS, convertNumberToCurrency } from '../../money/currency';
import { getSelectedRanges } from './selection';

const { price, minPrice, maxPrice, year, minYear, maxYear, allowOffers, auctions, sort } =
  GlobalFacetsEnum;
const ranges: ReadonlySet<string> = new Set([price, minPrice, maxPrice, year, minYear, maxYear]);

/** Ranges have one chip for both bounds. */
export function checkIfFacetShouldDisplayAsBadge(key: string): boolean {
  return !ranges.has(key);
}

/** An amount as it was typed: with cents only where there are some. */
export function formatBound(amount: number): string {
  return convertNumberToCurrency(amount, Number.isInteger(amount) ? undefined : CENTS);
}

/**
 * A bound of 0 counts as open here: { min: 0, max: 50 } as a number reads 'Min to 50'.
 */
export function getRangeDataBadge(kind: 'currency' | 'number', { min, max }: SearchRange): string {
  const format = (bound: number) => (kind === 'currency' ? formatBound(bound) : String(bound));
  return `${min ? format(min) : 'Min'} to ${max ? format(max) : 'Max'}`;
}

function makeRangeChips(
  key: string,
  kind: 'currency' | 'number',
  range: SearchRange | undefined,
  [minKey, maxKey]: [min: string, max: string],
): FacetBadge[] {
  if (!range) return [];
  // Both bounds are listed even when one is open, whose facet is then an empty string, so the chip
  // names the whole range.
  const removeBound = (type: string, bound?: number) => ({
    type,
    facet: `${bound ?? ''}`,
    title: type,
  });
  const urlData = [removeBound(minKey, range.min), removeBound(maxKey, range.max)];
  return [{ title: getRangeDataBadge(kind, range), key, urlData }];
}

function getTitle(key: string, value: string): string {
  if (key === sort) return SortBucketMap[value] ?? value;
  if (key !== allowOffers) return value;
  // Any answer but '0' counts as accepting offers.
  return value === '0' ? MarketplaceEnum.fixedPrice : MarketplaceEnum.acceptsOffers;
}

/** The chips of a selection. That of an auction that isn't known has no text. */
export function formatInsertedFacets(
  selection: SelectedFacets,
  auctionData: readonly Auction[] = [],
): FacetBadge[] {
  const { priceData, yearData } = getSelectedRanges(selection);
  // While no auctions are loaded, an auction's id is its text; once some are, an unknown id gets
  // ''. If an id occurs twice, the last entry wins.
  const titleOf = (key: string, value: string) =>
    key === auctions && auctionData.length > 0
      ? (auctionData.findLast(({ auctionId }) => auctionId === value)?.title ?? '')
      : getTitle(key, value);

  const chips = Object.entries(selection)
    .filter(([key]) => checkIfFacetShouldDisplayAsBadge(key))
    .flatMap(([type, values]) =>
      values.map((facet) => ({
        title: titleOf(type, facet),
        key: `${type}-${facet}`,
        urlData: [{ type, facet }],
      })),
    );
  // Range chips come last, wherever their bounds stand in the selection.
  return [
    ...chips,
    ...makeRangeChips(price, 'currency', priceData, [minPrice, maxPrice]),
    ...makeRangeChips(year, 'number', yearData, [minYear, maxYear]),
  ];
}
