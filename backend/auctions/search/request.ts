import { fieldsOf } from '../../core/fields';

/** What the app asks of a lot search. Everything is optional. */
export interface SearchRequest {
  /** The kind of question, or the sort of a listing. */
  queryType: string;
  keyword: string;
  ids: string[];
  slugs: string[];
  auctionIds: string[];
  auctionType?: string;
  allowOffers?: boolean;
  soldOnly: boolean;
  size: number;
  from: number;
  price: Range;
  year: Range;
  /** Wanted values by body field. */
  facets: Map<string, string[]>;
}

export interface Range {
  min: number;
  max: number;
}

/** The fields of a request that choose by facet, and how the answer names each facet. */
export const facetTitles = {
  featured_categories: 'Featured Categories',
  category: 'Category',
  item_type: 'Item Type',
  sub_category: 'Sub Category',
  tags: 'Tags',
  player: 'Player',
  sport: 'Sport',
  team: 'Team',
  season: 'Season',
  manufacturer: 'Manufacturer',
  grade: 'Grade',
  set: 'Set',
  certification: 'Certification',
} as const;

export type FacetField = keyof typeof facetTitles;

const USUAL_SIZE = 24;
const LARGEST_SIZE = 1000;

export function readSearchRequest(body: unknown): SearchRequest {
  const fields = fieldsOf(body);
  const facets = new Map<string, string[]>();
  for (const field of Object.keys(facetTitles)) {
    const wanted = texts(fields[field]);
    if (wanted.length > 0) facets.set(field, wanted);
  }
  return {
    queryType: text(fields.queryType) ?? '',
    keyword: (text(fields.keyword) ?? '').trim(),
    ids: texts(fields.id),
    slugs: texts(fields.slug),
    auctionIds: texts(fields.auction_id),
    auctionType: text(fields.auctionType),
    allowOffers: typeof fields.allowOffers === 'boolean' ? fields.allowOffers : undefined,
    soldOnly: fields.show_only !== undefined,
    size: Math.min(LARGEST_SIZE, positive(fields.size) || USUAL_SIZE),
    from: positive(fields.from),
    price: range(fields.priceRange),
    year: range(fields.yearRange),
    facets,
  };
}

function text(value: unknown): string | undefined {
  return typeof value === 'string' || typeof value === 'number' ? String(value) : undefined;
}

function texts(value: unknown): string[] {
  const list = Array.isArray(value) ? value : [value];
  return list.map(text).filter((one) => one !== undefined && one !== '') as string[];
}

function positive(value: unknown): number {
  const number = Math.floor(Number(value));
  return Number.isFinite(number) ? Math.max(number, 0) : 0;
}

/** A bound that is missing or no number is no bound. */
function range(value: unknown): Range {
  const { min, max } = fieldsOf(value);
  return { min: bound(min, -Infinity), max: bound(max, Infinity) };
}

function bound(value: unknown, open: number): number {
  const number = value === '' || value == null ? Number.NaN : Number(value);
  return Number.isNaN(number) ? open : number;
}
