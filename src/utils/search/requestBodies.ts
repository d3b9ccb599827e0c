import { GlobalFacetsEnum, valueFacetKeys } from '../../config/facets';
import type { SearchQuery, SearchRange } from '../../types/search';

const searchedFacets = [...valueFacetKeys, GlobalFacetsEnum.price];
type SearchedFacet = (typeof searchedFacets)[number];

/** Selection keys and the names under which the services know them. */
export const FacetList = Object.fromEntries(
  searchedFacets.map((facet) => [facet, facet.toLowerCase()]),
) as { [Facet in SearchedFacet]: Lowercase<Facet> };

export const facetStaticTypes = { soldOnly: 'Sold' } as const;

type FacetFields = { [name in Lowercase<SearchedFacet>]?: string[] };

/** What a search asks for, with the selected facets laid over it. */
export interface SearchInput extends Omit<SearchQuery, 'facets'> {
  id?: string | string[];
  sortOrder?: string;
  Auctions?: string[];
  Allow_Offers?: (string | number)[];
  [facet: string]: unknown;
}

/** The body of a lot search. The services take an absent field for "any". */
export interface SearchParams extends FacetFields {
  queryType?: string;
  keyword?: string | number;
  id?: string | string[];
  auction_id?: string | string[];
  auctionType?: string;
  allowOffers?: boolean;
  sortOrder?: string;
  size?: number;
  from?: number;
  priceRange?: SearchRange;
  yearRange?: SearchRange;
  show_only?: string;
}

/** The selected facets alone, under the names of the services. */
export function mapFacetTypes(input: SearchInput): FacetFields {
  const fields = Object.entries(FacetList).map(([facet, name]) => [name, input[facet]]);
  return Object.fromEntries(
    fields.filter(([, values]) => Array.isArray(values) && values.length > 0),
  );
}

/** The body for the auction house's own lot search. */
export function mapFacetsToSearchParams(input: SearchInput): SearchParams {
  return {
    queryType: input.queryType,
    keyword: input.keyword || undefined,
    id: input.id || undefined,
    auction_id: getAuctionIds(input),
    auctionType: input.auctionType || undefined,
    allowOffers: getAllowOffers(input),
    sortOrder: input.sortOrder,
    size: input.size || undefined,
    from: input.from,
    priceRange: input.priceRange,
    yearRange: input.yearRange,
    show_only: input.showOnly ? facetStaticTypes.soldOnly : undefined,
    ...mapFacetTypes(input),
  };
}

/** The body for the hosted search. */
export function mapFacetsToAlgoliaSearchParams(input: SearchInput): { search: SearchParams } {
  const { queryType, keyword, id, size, from, show_only, auction_id, ...others } =
    mapFacetsToSearchParams(input);
  const { auctionType, priceRange, yearRange, allowOffers, sortOrder } = others;
  return {
    search: {
      queryType,
      keyword,
      ...mapFacetTypes(input),
      id,
      size,
      from,
      show_only,
      auction_id,
      auctionType,
      priceRange,
      yearRange,
      allowOffers,
      sortOrder,
    },
  };
}

/** The body for a marketplace search in the hosted search, which takes fewer fields. */
export function mapFacetsToAlgoliaMarketplaceSearchParams(input: SearchInput): {
  search: SearchParams;
} {
  const { queryType, keyword, size, auctionType } = mapFacetsToSearchParams(input);
  return { search: { queryType, keyword, size, auctionType, ...mapFacetTypes(input) } };
}

/** A kind of auction already says which auctions to search. */
function getAuctionIds({ auctionType, Auctions, auctionId }: SearchInput) {
  if (auctionType) return undefined;
  return Auctions?.length ? Auctions : auctionId;
}

function getAllowOffers({ Allow_Offers }: SearchInput): boolean | undefined {
  return Allow_Offers?.length ? String(Allow_Offers[0]) === '1' : undefined;
}
