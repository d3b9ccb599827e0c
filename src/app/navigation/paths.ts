import { OrvPageLinks } from '../../config/pageLinks';

/**
 * The path of each screen that links can name. A word that begins with a colon is a parameter;
 * what is left of the parameters follows as the query.
 */
export const linkPaths: Record<string, string> = {
  home: '/',
  item: '/item/:id',
  fixedPriceItem: '/fixed-price/item/:id',
  buy: '/buy/:categoryType/:categoryName',
  account: '/account/:pageName/:tabName',
  checkout: '/checkout/:orderId',
  confirmation: '/confirmation/:orderId',
  signIn: '/signIn',
  signInPexaRedirect: '/signInPexaRedirect',
};

/** Paths without parameters, for a browser's address bar. What has no path goes by its name. */
export const browserPaths: Record<string, string> = {
  auctionDetails: OrvPageLinks.auctionDetails,
  auctionResults: OrvPageLinks.auctionResults,
  auctionCalendar: '/AuctionsCalendar',
  updateApp: OrvPageLinks.updateApp,
};

/** A link to a lot takes no query. */
const withoutQuery = new Set(['item']);

type PathValue = string | number | boolean;

function isPathValue(value: unknown): value is PathValue {
  return ['string', 'number', 'boolean'].includes(typeof value);
}

/** Words of a path are kept raw; only what would end the word is encoded. */
function toSegment(value: PathValue): string {
  return String(value).replace(/[/?#]/g, encodeURIComponent);
}

function toQuery(params: [string, unknown][]): string {
  const pairs = params.flatMap(([key, value]) =>
    (Array.isArray(value) ? value : [value])
      .filter(isPathValue)
      .map((one) => `${encodeURIComponent(key)}=${encodeURIComponent(one)}`),
  );
  return pairs.length > 0 ? `?${pairs.join('&')}` : '';
}

/** The address of a screen with its parameters: what the deep-link router reads back. */
export function makePath(screen: string, params: object = {}): string {
  const rest = new Map<string, unknown>(Object.entries(params));
  const template = linkPaths[screen] ?? browserPaths[screen] ?? `/${screen}`;
  const segments: string[] = [];
  for (const word of template.split('/').filter(Boolean)) {
    if (!word.startsWith(':')) {
      segments.push(word);
      continue;
    }
    const value = rest.get(word.slice(1));
    if (!isPathValue(value) || value === '') break;
    segments.push(toSegment(value));
    rest.delete(word.slice(1));
  }
  const query = withoutQuery.has(screen) ? '' : toQuery([...rest]);
  return `/${segments.join('/')}${query}`;
}
