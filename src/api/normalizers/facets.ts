/*
 * Reads facets from three forms of reply: beside the lots of a search, alone under searchalgolia,
 * or under body. The readers find the list in their own place and hand it to toFacetConfigs, which
 * adds the ranges and sorts before the panels are made. They differ in what counts as a failure: a
 * search needs its lots to be readable, the other two need the facets.
 */
import { AuctionSortFacets, MarketplaceSortFacets } from '../../config/facets';
import { AuctionTypeEnum } from '../../config/routes';
import type { Auction } from '../../types/auction';
import type {
  AlgoliaFacetResponse,
  FacetBucket,
  FacetConfig,
  FacetResponse,
  SearchAndFacetResponse,
  ServiceFacet,
} from '../../types/search';
import { mapFacetsToConfigTypes } from './facetConfigs';
import { readLotReply } from './lots';
import { isRecord, type Reply, toRecords } from './reply';

const RANGES = ['Year', 'Price'];

/** Some titles of the service have a blank where the facet's key has "_". */
function toServiceFacet({ title, buckets }: Reply): ServiceFacet {
  // 'Item Type' becomes 'Item_Type', the title under which its panel is looked up.
  return {
    title: String(title).replace(' ', '_'),
    buckets: (toRecords(buckets) ?? []) as unknown as FacetBucket[],
  };
}

/** The service's facets with those that every listing offers. */
function toFacetConfigs(
  facets: Reply[],
  auctions: readonly Auction[] | undefined,
  isSoldOnly: boolean,
  auctionType: string | undefined,
): FacetConfig[] {
  const given = facets.map(toServiceFacet);
  // A range that the service didn't send gets an empty entry, since a configured panel without a
  // facet would be dropped.
  const missingRanges = RANGES.filter((range) => !given.some(({ title }) => title === range));
  // Any other type, or none, gets the auction sorts.
  const sorts =
    auctionType === AuctionTypeEnum.fixedPrice ? MarketplaceSortFacets : AuctionSortFacets;
  // The service's facets go first because the lookup by title takes the first match.
  const all = [...given, ...missingRanges.map((title) => ({ title, buckets: [] })), ...sorts];
  return mapFacetsToConfigTypes(all, auctions, isSoldOnly);
}

export function NormalizeSearchAndFacetAPIResponse(
  data?: unknown,
  auctions?: readonly Auction[],
  isSoldOnly = false,
  auctionType?: string,
): SearchAndFacetResponse {
  const found = readLotReply(data)?.searchalgolia;
  if (!found) {
    return { statusCode: 400, searchalgolia: { lots: [], queryId: '' } };
  }
  // Missing facets don't spoil a search: the lots stand, and the panels still get the ranges and
  // sorts.
  const facets = toRecords(found.facets) ?? [];
  return {
    statusCode: 200,
    searchalgolia: {
      ...found,
      facets: toFacetConfigs(facets, auctions, isSoldOnly, auctionType),
    },
  };
}

export function NormalizeAlgoliaFacetAPIResponse(
  data?: unknown,
  auctions?: readonly Auction[],
  isSoldOnly = false,
  auctionType?: string,
): AlgoliaFacetResponse {
  const holder = isRecord(data) ? data.searchalgolia : undefined;
  const facets = isRecord(holder) ? toRecords(holder.facets) : undefined;
  // Here the facets are the whole answer, so a reply without a list has failed.
  if (!facets) return { statusCode: 400, searchalgolia: { facets: [] } };
  return {
    statusCode: 200,
    searchalgolia: { facets: toFacetConfigs(facets, auctions, isSoldOnly, auctionType) },
  };
}

export function NormalizeFacetAPIResponse(
  data?: unknown,
  auctions?: readonly Auction[],
  isSoldOnly = false,
  auctionType?: string,
): FacetResponse {
  const facets = isRecord(data) && isRecord(data.body) ? toRecords(data.body.facets) : undefined;
  // Finding facets already implies a record. The check is repeated so that the compiler knows it
  // for data.statusCode below.
  if (!isRecord(data) || !facets) return { statusCode: 400, body: { facets: [] } };
  return {
    statusCode: data.statusCode as number | undefined,
    body: { facets: toFacetConfigs(facets, auctions, isSoldOnly, auctionType) },
  };
}
