import type { SelectedFacets } from '../../types/search';

/** One requested change of the selection: adds the value, or removes it. */
export interface FacetChange {
  type: string;
  facet: string;
  insert?: boolean;
  /** The bound that a range chip names: "MinPrice", "MaxPrice", "MinYear" or "MaxYear". */
  title?: string;
}

/** A removable chip, with the changes that remove what it stands for. */
export interface FacetBadge {
  title: string;
  key: string;
  urlData: FacetChange[];
}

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
    if (!chips[position].includes(text)) return;
    const facet = type === 'Auctions' ? convertAuctionNameToId(text, auctions) : text;
    onChange([{ type, facet, insert: false }]);
  });
}

export function convertAuctionNameToId(text: string, auctions: AuctionName[] = []): string {
  return auctions.findLast(({ id, title }) => title === text || id === text)?.id ?? '';
}
