/*
 * Searches lots and their facets on two services: `askLots` posts to the one, `askHostedSearch` to
 * the other. Every search first brings its arguments into one flat input through `readFields`,
 * adds the chosen facets, lets a mapper build the body and a normalizer read the reply. The order
 * in which fields and facets are spread matters, as the later one wins where both have the same
 * key. `getFacetData` alone catches a failed request.
 */
import { env } from '../config/env';
import { AuctionTypeEnum } from '../config/routes';
import { appI18n, translationKeys } from '../i18n/i18n';
import type { Auction } from '../types/auction';
import type {
  AlgoliaFacetResponse,
  FacetResponse,
  SearchAndFacetResponse,
  SearchQuery,
  SearchRange,
  SearchResponse,
  SelectedFacets,
} from '../types/search';
import {
  mapFacetsToAlgoliaMarketplaceSearchParams,
  mapFacetsToAlgoliaSearchParams,
  mapFacetsToSearchParams,
  type SearchInput,
} from '../utils/search/requestBodies';
import { apiClient, withTenant } from './http/client';
import { logFailure } from './http/failures';
import {
  NormalizeAlgoliaFacetAPIResponse,
  NormalizeFacetAPIResponse,
  NormalizeSearchAndFacetAPIResponse,
} from './normalizers/facets';
import {
  NormalizeMarketplaceSearchAPIResponse,
  NormalizeSearchAPIResponse,
} from './normalizers/lots';

/** Only marketplace items take offers: filtering by them asks for that kind. */
function chooseAuctionType(auctionType?: string, facets?: SelectedFacets): string | undefined {
  // A type that the caller names wins. Otherwise the mere presence of the key counts: `{
  // Allow_Offers: [] }` already gives `fixedPrice`.
  if (auctionType) return auctionType;
  return facets && 'Allow_Offers' in facets ? AuctionTypeEnum.fixedPrice : undefined;
}

/** The query's own fields as the services take them. No keyword is no text, not "undefined". */
function readFields({ facets, keyword, auctionType, ...fields }: SearchQuery): SearchInput {
  // `keyword` and `auctionType` are always keys of the result, even when `undefined`, so spreading
  // it last also overwrites facets of these names. A keyword of 0 becomes "0", and an empty one
  // stays empty.
  return {
    ...fields,
    keyword: keyword == null ? undefined : String(keyword),
    auctionType: chooseAuctionType(auctionType, facets),
  };
}

/**
 * Compares with the translated label, not with a fixed key: the caller has to pass the text just
 * as `appI18n` gives it at this moment.
 */
function isSoldItemsFilter(showOnly?: string): boolean {
  return showOnly === appI18n.string(translationKeys.Auctions.filter.filterKeys.soldItems);
}

/**
 * The mapping happens inside the async function, so an error in it rejects the promise, just like
 * a failed request, and reaches a `catch` on the call.
 */
async function askLots(input: SearchInput): Promise<unknown> {
  const body = mapFacetsToSearchParams(input);
  return (await apiClient.post<unknown>(env.api.lots.url, body, withTenant)).data;
}

/** The hosted search takes its body as indented text. */
async function askHostedSearch(body: object): Promise<unknown> {
  return (await apiClient.post<unknown>(env.api.lots_v2.url, JSON.stringify(body, null, 2))).data;
}

// These six searches hand every failure on: the listing and the search window have a state for it.

export async function getSearchData(query: SearchQuery): Promise<SearchResponse> {
  return NormalizeSearchAPIResponse(await askLots({ ...readFields(query), ...query.facets }));
}

export async function getAlgoliaSearchData(query: SearchQuery): Promise<SearchResponse> {
  // Here the query's own fields win over facets of the same name, while `getSearchData` lets the
  // facets win.
  const body = mapFacetsToAlgoliaSearchParams({ ...query.facets, ...readFields(query) });
  return NormalizeSearchAPIResponse(await askHostedSearch(body));
}

/** Lots and facets in one go. */
export async function getAlgoliaSearchAndFacetData({
  auctionData,
  ...query
}: SearchQuery & { auctionData?: readonly Auction[] }): Promise<SearchAndFacetResponse> {
  // Kept in a variable because the normalizer needs the type that `readFields` chose: with
  // `Allow_Offers` among the facets and no type in the query, it too gets `fixedPrice`.
  const input = { ...query.facets, ...readFields(query) };
  return NormalizeSearchAndFacetAPIResponse(
    await askHostedSearch(mapFacetsToAlgoliaSearchParams(input)),
    auctionData,
    Boolean(query.showOnly),
    input.auctionType,
  );
}

export async function getAlgoliaFacetData(
  queryType?: string,
  keyword?: string,
  facets?: SelectedFacets,
  size?: number,
  from?: number,
  showOnly?: string,
  auctionData?: readonly Auction[],
  auctionType?: string,
  auctionId?: string | string[],
  priceRange?: SearchRange,
  yearRange?: SearchRange,
): Promise<AlgoliaFacetResponse> {
  // Takes its arguments by position and gathers them into a query, so that the keyword and the
  // type follow the same rules as in the other searches.
  const fields = readFields({
    queryType,
    keyword,
    facets,
    size,
    from,
    showOnly,
    auctionType,
    auctionId,
    priceRange,
    yearRange,
  });
  const body = mapFacetsToAlgoliaSearchParams({ ...fields, ...facets });
  return NormalizeAlgoliaFacetAPIResponse(
    await askHostedSearch(body),
    auctionData,
    isSoldItemsFilter(showOnly),
    fields.auctionType,
  );
}

/**
 * The arguments of both marketplace searches, by position. The eighth is skipped when they are
 * read, but has to keep its place: without it, the price range would be taken from the ninth
 * argument, where callers pass the years.
 */
type MarketplaceSearch = [
  queryType?: string,
  keyword?: string,
  facets?: SelectedFacets,
  size?: number,
  from?: number,
  showOnly?: string,
  auctionId?: string | string[],
  unused?: unknown,
  priceRange?: SearchRange,
  yearRange?: SearchRange,
];

function readMarketplaceSearch(search: MarketplaceSearch): SearchInput {
  const [queryType, keyword, facets, size, from, showOnly, auctionId, , priceRange, yearRange] =
    search;
  const fields = { queryType, keyword, size, from, showOnly, auctionId, priceRange, yearRange };
  // The type is fixed here, so `readFields` has nothing to work out from the facets, and they are
  // left out of its input. They join afterwards and win over equal names.
  const auctionType = AuctionTypeEnum.fixedPrice;
  return { ...readFields({ ...fields, auctionType }), ...facets };
}

export async function getMarketplaceSearchData(
  ...search: MarketplaceSearch
): Promise<SearchResponse> {
  return NormalizeMarketplaceSearchAPIResponse(await askLots(readMarketplaceSearch(search)));
}

export async function getAlgoliaMarketplaceSearchData(
  ...search: MarketplaceSearch
): Promise<SearchResponse> {
  const body = mapFacetsToAlgoliaMarketplaceSearchParams(readMarketplaceSearch(search));
  // An empty reply, such as `null` or an empty text, reaches the normalizer as an object without
  // fields.
  return NormalizeSearchAPIResponse((await askHostedSearch(body)) || {});
}

/** The facets of a search on the older service. */
export async function getFacetData(
  queryType?: string,
  keyword?: string,
  facets?: SelectedFacets,
  size?: number,
  from?: number,
  showOnly?: string,
  auctionData?: readonly Auction[],
  auctionType?: string,
  priceRange?: SearchRange,
  yearRange?: SearchRange,
): Promise<FacetResponse> {
  const fields = readFields({
    queryType,
    keyword,
    facets,
    size,
    from,
    showOnly,
    auctionType,
    priceRange,
    yearRange,
  });
  // A failure ends here: it is logged, and the normalizer still runs, on whatever `logFailure`
  // returns. The caller therefore gets no rejection from the request.
  const reply = await askLots({ ...fields, ...facets }).catch((error: unknown) =>
    logFailure('Unable to fetch Algolia facets data', error),
  );
  return NormalizeFacetAPIResponse(
    reply,
    auctionData,
    isSoldItemsFilter(showOnly),
    fields.auctionType,
  );
}
