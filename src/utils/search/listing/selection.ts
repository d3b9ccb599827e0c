import { GlobalFacetsEnum } from '../../../config/facets';
import type { FacetChange, SearchRange, SelectedFacets } from '../../../types/search';
import { checkStateToEncode } from './routeValues';

const { minPrice, maxPrice, minYear, maxYear, sort } = GlobalFacetsEnum;
const singleValued: ReadonlySet<string> = new Set([minPrice, maxPrice, minYear, maxYear, sort]);

function without(selection: SelectedFacets, key: string): SelectedFacets {
  const { [key]: _, ...others } = selection;
  return others;
}

/** The selection after one change. A new value comes last; a facet left without values goes. */
export function getStateFacetOnClick(
  key: string,
  value: string,
  insert: boolean,
  selection: SelectedFacets = {},
): SelectedFacets {
  // Sorts and bounds have one value: it is replaced, and taken out whatever value is named.
  const others = singleValued.has(key) ? [] : (selection[key] ?? []);
  const values = insert ? [...others, value] : others.filter((one) => one !== value);
  return values.length > 0 ? { ...selection, [key]: values } : without(selection, key);
}

export function applyFacetChanges(
  changes: readonly FacetChange[],
  selection?: SelectedFacets,
): SelectedFacets {
  return changes.reduce<SelectedFacets>(
    (changed, { type, facet, insert = false }) =>
      getStateFacetOnClick(type, String(facet), insert, changed),
    selection ?? {},
  );
}

/** The same for a route, in which a new value comes first. */
export function getEncodedFacets(
  key: string,
  value: string | number,
  insert: boolean,
  selection: SelectedFacets = {},
): { encodedFacet: Record<string, string>; nonEncodedFacets: SelectedFacets } {
  const others = getStateFacetOnClick(key, String(value), false, selection);
  const values = [...(insert ? [String(value)] : []), ...(others[key] ?? [])];
  const nonEncodedFacets = values.length > 0 ? { ...others, [key]: values } : others;
  return { encodedFacet: checkStateToEncode(nonEncodedFacets), nonEncodedFacets };
}

/** Whether a value is a number other than 0, or the text of one. */
export function checkIfAValueIsANumber(value: unknown): boolean {
  return Boolean(value && Number(value));
}

/** The bounds that are set. */
export function getRangeData({
  min,
  max,
}: {
  min?: unknown;
  max?: unknown;
}): SearchRange | undefined {
  const toBound = (value: unknown) => (checkIfAValueIsANumber(value) ? Number(value) : undefined);
  const range = { min: toBound(min), max: toBound(max) };
  return range.min || range.max ? range : undefined;
}

/** The ranges that a selection holds. */
export function getSelectedRanges(selection: SelectedFacets = {}): {
  priceData?: SearchRange;
  yearData?: SearchRange;
} {
  return {
    priceData: getRangeData({ min: selection[minPrice]?.[0], max: selection[maxPrice]?.[0] }),
    yearData: getRangeData({ min: selection[minYear]?.[0], max: selection[maxYear]?.[0] }),
  };
}
