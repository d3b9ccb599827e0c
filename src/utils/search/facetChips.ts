import type { FacetBadge, FacetChange, SelectedFacets } from '../../types/search';

export interface AuctionName {
  id: string;
  title: string;
}

/** The chip texts of each selected facet, in the selection's order. */
export function getBadges(selection: SelectedFacets, auctions: AuctionName[] = []): string[][] {
  return Object.values(selection).map((values) =>
    values.map((value) => auctions.findLast(({ id }) => id === value)?.title || value),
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
  selection?: SelectedFacets,
  auctions?: AuctionName[],
): void {
  if (!selection) return;
  const chips = getBadges(selection, auctions);
  Object.keys(selection).forEach((type, position) => {
    if (!chips[position]?.includes(text)) return;
    const facet = type === 'Auctions' ? convertAuctionNameToId(text, auctions) : text;
    onChange([{ type, facet, insert: false }]);
  });
}

export function convertAuctionNameToId(text: string, auctions: AuctionName[] = []): string {
  return auctions.findLast(({ id, title }) => title === text || id === text)?.id ?? '';
}
