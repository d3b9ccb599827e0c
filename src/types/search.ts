import type { Lot } from './lot';

/** Selected values by facet key, as the filter panels keep them. */
export type SelectedFacets = Record<string, string[]>;

/** One requested change of the selection. Filters and chips hand them over in lists. */
export interface FacetChange {
  type: string;
  facet: string | number;
  /** Adds the value; otherwise it is taken out. */
  insert?: boolean;
  /** The bound that a range chip names: "MinPrice", "MaxPrice", "MinYear" or "MaxYear". */
  title?: string;
}

/** A chip that stands for one selected value, with the changes that take it away. */
export interface FacetBadge {
  /** Without a text it isn't drawn. */
  title: string;
  /** No other chip of the selection has it. */
  key: string;
  urlData: FacetChange[];
}

export interface SearchRange {
  min?: number;
  max?: number;
}

/** One value of a facet. Offers are keyed by the numbers 0 and 1. */
export interface FacetBucket {
  key: string | number;
  title?: string;
  type?: string;
  /** Number of lots that have the value. */
  doc_count?: number;
}

export interface ServiceFacet {
  title: string;
  buckets: FacetBucket[];
}

export type FacetViewType = 'range-picker' | 'radio' | 'checkbox';

/** A facet as the filter panels draw it. */
export interface FacetConfig {
  title: string;
  shouldHideHeader: boolean;
  type: FacetViewType;
  buckets: FacetBucket[];
  displayLimit?: number;
  footerLink?: string;
  footerText?: string;
  /** The bounds in force, of ranges only. */
  rangeData?: SearchRange;
  rangeType?: 'currency' | 'number';
}

/** The answer of a lot search: `body` from the older service, `searchalgolia` from the newer. */
export interface SearchResponse {
  statusCode?: number;
  body?: { lots?: Lot[]; total?: number; facets?: ServiceFacet[] };
  searchalgolia?: { lots?: Lot[]; queryId?: string; total?: number; facets?: ServiceFacet[] };
  search?: { lots?: Lot[] };
  /** Which list was asked for, when several are loaded side by side. */
  lotQuery?: string;
}

/** The facets of a search on the older service. */
export interface FacetResponse {
  statusCode?: number;
  body: { facets: FacetConfig[] };
}

/** The facets of a search on the newer service. */
export interface AlgoliaFacetResponse {
  statusCode: number;
  searchalgolia: { facets: FacetConfig[] };
}

/** Lots and facets of one search on the newer service. */
export interface SearchAndFacetResponse {
  statusCode: number;
  searchalgolia: { lots?: Lot[]; queryId?: string; total?: number; facets?: FacetConfig[] };
}

/** What a lot search asks for. */
export interface SearchQuery {
  queryType?: string;
  keyword?: string | number;
  facets?: SelectedFacets;
  size?: number;
  from?: number;
  /** Anything but an empty text asks for sold lots only. */
  showOnly?: string;
  auctionId?: string | string[];
  auctionType?: string;
  priceRange?: SearchRange;
  yearRange?: SearchRange;
}

/** How a listing shows its lots. */
export type GridView = 'grid' | 'list';
