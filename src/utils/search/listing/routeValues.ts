import { GlobalFacetsEnum } from '../../../config/facets';
import type { BuyRouteParams } from '../../../types/routes';
import type { SelectedFacets } from '../../../types/search';

type RouteValue = BuyRouteParams[string];

/** Routes hold their values encoded once. What can't be decoded is used as it stands. */
export function decodeOnce(text: string): string {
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

/** What stands between values, or for a blank, is encoded once more where it belongs to a value. */
function protectValue(value: string): string {
  return value.replace(/[%+,_]/g, (sign) => `%${sign.charCodeAt(0).toString(16).toUpperCase()}`);
}

/** A value as it was before it was protected. */
export function restoreValue(value: string): string {
  return value.replace(/%(?:25|2B|2C|5F)/g, decodeURIComponent);
}

/** The values that a parameter of the Buy route holds: nothing when it is missing or empty. */
export function readRouteValues(value: RouteValue, key = ''): string[] | undefined {
  const texts = (Array.isArray(value) ? value : [value]).filter(
    (one) => one !== undefined && one !== '',
  );
  if (texts.length === 0) return undefined;
  const separator = separators[key];
  const values = texts.flatMap((one) => {
    const text = decodeOnce(String(one));
    if (separator) return text.split(separator);
    return text.replaceAll('_', ' ').split(/[+,]/).map(restoreValue);
  });
  return [...new Set(values)];
}

/** One text out of a route or a selection. */
export function getSingleValueFromRoute(value: unknown): string {
  const first = Array.isArray(value) ? value[0] : value;
  return typeof first === 'string' ? first : '';
}

/** One value as a parameter that isn't encoded: reading decodes it all the same. */
export function toPlainRouteValue(value: string): string {
  return protectValue(protectValue(value));
}

/** The selection as route parameters that hold plain lists. */
export function toPlainRouteLists(selection: SelectedFacets): SelectedFacets {
  const lists = Object.entries(selection).map(([key, values]) => [
    key,
    separators[key] ? values : values.map(toPlainRouteValue),
  ]);
  return Object.fromEntries(lists);
}

/** The selection in the form of route parameters. */
export function checkStateToEncode(selection: SelectedFacets): Record<string, string> {
  const encoded = Object.entries(selection).map(([key, values]) => {
    const texts = separators[key] ? values : values.map(protectValue);
    return [key, encodeURIComponent(texts.join('+'))];
  });
  return Object.fromEntries(encoded);
}
