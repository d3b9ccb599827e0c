import { GlobalFacetsEnum } from '../../../config/facets';
import type { BuyRouteParams } from '../../../types/routes';
import type { SelectedFacets } from '../../../types/search';

type RouteValue = BuyRouteParams[string];

/** Routes hold their values encoded once. What can't be decoded is used as it stands. */
function decode(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

/** Codes and the app's own filters keep the "_" that stands for a blank in all other values. */
const separators: Record<string, RegExp | undefined> = {
  [GlobalFacetsEnum.showOnly]: /\+/,
  [GlobalFacetsEnum.sort]: /[+,]/,
};

/** The values that a parameter of the Buy route holds: nothing when it is missing or empty. */
export function readRouteValues(value: RouteValue, key = ''): string[] | undefined {
  const texts = (Array.isArray(value) ? value : [value]).filter(
    (one) => one !== undefined && one !== '',
  );
  if (texts.length === 0) return undefined;
  const separator = separators[key];
  return texts.flatMap((one) => {
    const text = decode(String(one));
    return separator ? text.split(separator) : text.replaceAll('_', ' ').split(/[+,]/);
  });
}

/** One text out of a route or a selection. */
export function getSingleValueFromRoute(value: unknown): string {
  const first = Array.isArray(value) ? value[0] : value;
  return typeof first === 'string' ? first : '';
}

/** The selection in the form of route parameters. */
export function checkStateToEncode(selection: SelectedFacets): Record<string, string> {
  const encoded = Object.entries(selection).map(([key, values]) => [
    key,
    encodeURIComponent(values.join('+')),
  ]);
  return Object.fromEntries(encoded);
}
