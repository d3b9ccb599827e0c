import { GlobalFacetsEnum, SortBucketMap } from '../../config/facets';
import type { FacetBadge, FacetChange, SelectedFacets } from '../../types/search';

export interface AuctionName {
  id: string;
  title: string;
}

/** A sort as the list of sorts names it. */
export const getSortTitle = (code: string) => SortBucketMap[code] ?? code;

/** The chip texts of each selected facet, in the selection's order. */
export function getBadges(selection: SelectedFacets, auctions: AuctionName[] = []): string[][] {
  return Object.entries(selection).map(([type, values]) =>
    type === GlobalFacetsEnum.sort
      ? values.map(getSortTitle)
      : values.map((value) => auctions.findLast(({ id }) => id === value)?.title || value),
  );
}

/** All chips of a chip map in one row. */
export function formatBadges(chipMap: Record<string, FacetBadge[]>): FacetBadge[] {
  return Object.values(chipMap).flat();
}

/** Asks for the removal of a dismissed chip's value, wherever it is selected. */
export function handleFacetClose(
  text: string,
  onChange: (changes: FacetChange[]) => void,
  selection: SelectedFacets = {},
  auctions?: AuctionName[],
): void {
  const chips = getBadges(selection, auctions);
  Object.entries(selection).forEach(([type, values], position) => {
    const facet = values.find((_, place) => chips[position]?.[place] === text);
    if (facet !== undefined) onChange([{ type, facet, insert: false }]);
  });
}
