import { env } from '../../config/env';
import type { BuyRouteParams } from '../../types/routes';
import { CENTS, convertNumberToCurrency } from '../money/currency';
import { capitalizeFirstLetter } from '../text';
import { getBuyPath } from './listing/routeKind';
import { decodeOnce, restoreValue } from './listing/routeValues';

type Criteria = Record<string, unknown>;

/** What describes a search, in the order in which it is told. */
const criteria = [
  'search',
  'Category',
  'Certification',
  'Featured_Categories',
  'Grade',
  'Item_Type',
  'Manufacturer',
  'MaxPrice',
  'MaxYear',
  'MinPrice',
  'MinYear',
  'Player',
  'priceRange',
  'Season',
  'Set',
  'show_only',
  'Sport',
  'Sub_Category',
  'Tags',
  'Team',
  'yearRange',
  'Local_Search',
];

/** "Single_Cards" and "singleCards" both read as "Single Cards". */
function toWords(value: unknown): string {
  if (typeof value !== 'string') return '';
  const text = decodeOnce(value)
    .replace(/_|%20/g, ' ')
    .replace(/([a-z])([A-Z])/g, '$1 $2')
    .replace(/\b([A-Z]+)([A-Z][a-z])/, '$1 $2');
  return capitalizeFirstLetter(restoreValue(text)).trim();
}

function joinRanges(parameters: Criteria): Criteria {
  const { MinPrice, MaxPrice, MinYear, MaxYear, ...others } = parameters;
  const toAmount = (value: unknown) => convertNumberToCurrency(Number(value), CENTS);
  return {
    ...others,
    ...(MinPrice && MaxPrice
      ? { priceRange: `${toAmount(MinPrice)} to ${toAmount(MaxPrice)}` }
      : { MinPrice, MaxPrice }),
    ...(MinYear && MaxYear ? { yearRange: `${MinYear} to ${MaxYear}` } : { MinYear, MaxYear }),
  };
}

/** A search in one line, as `"Rookie" • Sport • $100.00 to $500.00`. */
export function getSearchCriteria(parameters?: Criteria): string | undefined {
  if (!parameters) return undefined;
  const known = joinRanges(parameters);
  const [first, ...others] = criteria.map((key) => toWords(known[key])).filter(Boolean);
  return first ? [`"${first}"`, ...others].join(' • ') : '';
}

/** The query of an address. Of a parameter that comes twice, the last one counts. */
export function urlToObject(url: string): Record<string, string> {
  const query = url.slice(url.indexOf('?') + 1);
  const pairs = query.split('&').filter(Boolean);
  return Object.fromEntries(
    pairs.map((pair) => {
      const [key = '', ...value] = pair.replace(/\+/g, ' ').split('=');
      return [decodeOnce(key), decodeOnce(value.join('='))];
    }),
  );
}

export function extractSearchTerm(url: string): string | undefined {
  return url.includes('?') ? urlToObject(url).search : undefined;
}

const defaults = ['Auctions', 'number_of_lots', 'page', 'sort'];

/** Whether a listing's parameters say nothing but the usual, so that there is nothing to save. */
export function validateFacetObject(parameters?: Criteria): boolean {
  if (!parameters || !defaults.every((key) => key in parameters)) return false;
  return Object.entries(parameters).every(
    ([key, value]) => defaults.includes(key) || value === undefined || value === null,
  );
}

/** Icons come as the codes of a character. */
export function hexToEmoji(icon?: string): string | undefined {
  return icon?.startsWith('0x') ? icon.slice(2) : icon?.replace('#', '');
}

export function isResponseSuccessful({ status = 0 }: { status?: number }): boolean {
  return status >= 200 && status <= 299;
}

/** The address of a listing on the web site. Links carry their values encoded twice. */
export function getListingAddress(params: BuyRouteParams): string {
  const { categoryType: _, categoryName: __, ...query } = params;
  const pairs = Object.entries(query).flatMap(([key, value]) =>
    (Array.isArray(value) ? value : [value])
      .filter((one) => one !== undefined)
      .map((one) => `${key}=${encodeURIComponent(one)}`),
  );
  const address = env.envURL + getBuyPath(params);
  return pairs.length > 0 ? `${address}?${pairs.join('&')}` : address;
}
