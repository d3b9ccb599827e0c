import { GlobalFacetsEnum, MarketplaceEnum } from '../../../config/facets';
import type { Auction } from '../../../types/auction';
import type { FacetBadge, SearchRange, SelectedFacets } from '../../../types/search';
import { CENTS, convertNumberToCurrency } from '../../money/currency';
import { getSortTitle } from '../facetChips';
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

export function getRangeDataBadge(kind: 'currency' | 'number', { min, max }: SearchRange): string {
  const format = (bound: number) => (kind === 'currency' ? formatBound(bound) : String(bound));
  return `${min ? format(min) : 'Min'} to ${max ? format(max) : 'Max'}`;
}

function makeRangeChip(
  key: string,
  title: string,
  bounds: [key: string, value: number | undefined][],
): FacetBadge {
  const urlData = bounds.map(([type, value]) => ({ type, facet: `${value ?? ''}`, title: type }));
  return { title, key, urlData };
}

function getTitle(key: string, value: string): string {
  if (key === sort) return getSortTitle(value);
  if (key !== allowOffers) return value;
  return value === '0' ? MarketplaceEnum.fixedPrice : MarketplaceEnum.acceptsOffers;
}

/** The chips of a selection, by facet. An auction that isn't known has no name to show. */
export function formatInsertedFacets(
  selection: SelectedFacets,
  auctionData: readonly Auction[] = [],
): Record<string, FacetBadge[]> {
  const { priceData, yearData } = getSelectedRanges(selection);
  const titleOf = (key: string, value: string) =>
    key === auctions && auctionData.length > 0
      ? auctionData.findLast(({ auctionId }) => auctionId === value)?.title
      : getTitle(key, value);

  const chips = Object.entries(selection)
    .filter(([key]) => checkIfFacetShouldDisplayAsBadge(key))
    .map(([key, values]): [string, FacetBadge[]] => [
      key,
      values.flatMap((value) => {
        const title = titleOf(key, value);
        return title ? [{ title, key: value, urlData: [{ type: key, facet: value }] }] : [];
      }),
    ]);
  if (priceData) {
    const { min, max } = priceData;
    const title = getRangeDataBadge('currency', priceData);
    chips.push([
      price,
      [
        makeRangeChip(price, title, [
          [minPrice, min],
          [maxPrice, max],
        ]),
      ],
    ]);
  }
  if (yearData) {
    const { min, max } = yearData;
    const title = getRangeDataBadge('number', yearData);
    chips.push([
      year,
      [
        makeRangeChip(year, title, [
          [minYear, min],
          [maxYear, max],
        ]),
      ],
    ]);
  }
  return Object.fromEntries(chips);
}
