/*
 * Fetches the lots and the facets of a listing in separate requests that start from the same
 * query, so one can fail while the other is shown. getQuery builds that query; findLots sends it
 * for the lots, and the function from useFacetSearch sends it to one of two facet services, chosen
 * by a feature flag. An answer with a status other than 200 becomes undefined, which callers must
 * tell apart from an empty result.
 */
import { useCallback } from 'react';
import { getAlgoliaFacetData, getFacetData, getSearchData } from '../../../api/search';
import { GlobalFacetsEnum } from '../../../config/facets';
import { AWSQueryParams } from '../../../config/sorts';
import { FeatureFlagsEnum } from '../../../flags/featureFlag';
import useDecision from '../../../flags/useDecision';
import type { Auction } from '../../../types/auction';
import type { FacetConfig } from '../../../types/search';
import { getListingQuery, type ListingChoice } from '../../../utils/search/listing/listingSearch';
import { getFallbackSort } from './fallbackRoutes';

/**
 * The joined showOnly comes after the spread, so it wins over one from getListingQuery. Two values
 * such as 'a' and 'b' become 'a,b'; no selection stays undefined.
 */
function getQuery(choice: ListingChoice, auctions: readonly Auction[]) {
  const showOnly = choice.selection[GlobalFacetsEnum.showOnly]?.join();
  return { ...getListingQuery(choice, auctions), showOnly };
}

/** The lots, from the auction house's own service. Nothing when they can't be loaded. */
export async function findLots(choice: ListingChoice, auctions: readonly Auction[]) {
  // The auctions and their ids are taken out here, so the request for lots doesn't carry them.
  const { auctionData: _, auctionId: __, ...query } = getQuery(choice, auctions);
  const search = { ...query, queryType: getFallbackSort(choice) };
  const reply = await getSearchData(search).catch(() => undefined);
  return reply?.statusCode === 200 ? reply.body : undefined;
}

/** Gives the search for the facets, which come apart from the lots. */
export function useFacetSearch() {
  const isHosted = useDecision(FeatureFlagsEnum.algoliaSearch).decision.enabled;
  return useCallback(
    async (
      choice: ListingChoice,
      auctions: readonly Auction[],
    ): Promise<FacetConfig[] | undefined> => {
      const query = getQuery(choice, auctions);
      const { facets, size, from, showOnly, auctionType, priceRange, yearRange } = query;
      // These arguments go by position, in the order that both facet services take them. The tuple
      // type lets them be spread into either call.
      const asked = [
        AWSQueryParams.facet,
        String(query.keyword ?? ''),
        facets,
        size,
        from,
        showOnly,
        auctions,
        auctionType,
      ] as const;
      if (!isHosted) {
        const { statusCode, body } = await getFacetData(...asked, priceRange, yearRange);
        return statusCode === 200 ? body.facets : undefined;
      }
      // Without auctions no ids are passed on, whatever the query holds.
      const ids = auctions.length > 0 ? query.auctionId : undefined;
      const reply = await getAlgoliaFacetData(...asked, ids, priceRange, yearRange).catch(
        () => undefined,
      );
      return reply?.statusCode === 200 ? reply.searchalgolia.facets : undefined;
    },
    [isHosted],
  );
}
