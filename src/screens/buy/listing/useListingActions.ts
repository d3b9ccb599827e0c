/*
 * Turns what is done to a listing into a search or a new route. Facet changes go through `select`,
 * which searches and leaves the route alone. Sort, size, text, mode and clearing go through
 * `writeRoute`, and useListing searches once it sees the new parameters.
 */
import { CommonActions, useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import { GlobalFacetsEnum } from '../../../config/facets';
import { userSearchOperations } from '../../../store/connectors/withShop';
import { useOperations } from '../../../store/hooks';
import type { BuyRouteParams } from '../../../types/routes';
import type { FacetChange } from '../../../types/search';
import {
  checkForProperLotNumber,
  getRouteOfChoice,
  getRouteOfOtherMode,
  getRouteOfPage,
  getRouteWithoutFacets,
  getRouteWithoutText,
  getRouteWithSize,
  getRouteWithSort,
  getRouteWithText,
} from '../../../utils/search/listing/listingRoutes';
import { getShopSearchParameters } from '../../../utils/search/listing/routeFacets';
import { applyFacetChanges } from '../../../utils/search/listing/selection';
import type { Listing } from './useListing';

/** What can be done with a listing. Ticks search at once; the route changes when it is told to. */
export function useListingActions({ select, readChoice, readAuctions }: Listing) {
  const navigation = useNavigation();
  const { resetSearch } = useOperations(userSearchOperations);

  // The actions read the choice when they are called, so they needn't be made again when the route
  // or the ticks change.
  return useMemo(() => {
    const writeRoute = (next: BuyRouteParams) => {
      // The header's field would go on naming what nobody searches for any more.
      if (readChoice().params.search && !next.search) resetSearch();
      // Replaces the parameters as a whole instead of merging them, so `next` must be complete. No
      // screen is added to the stack.
      navigation.dispatch(CommonActions.replaceParams(next));
    };
    const onSort = (sort: string) => writeRoute(getRouteWithSort(readChoice(), sort));
    const changeFacets = (changes: FacetChange[]) => {
      select(applyFacetChanges(changes, readChoice().selection));
    };

    return {
      writeRoute,
      onSort,
      changeFacets,
      /** A wide window has no "Show Results": there a sort goes into the route by itself. */
      changeFacetsAtOnce(changes: FacetChange[]) {
        const sort = changes.find(({ type }) => type === GlobalFacetsEnum.sort);
        // Taking a sort off writes an empty one.
        if (sort) onSort(sort.insert ? String(sort.facet) : '');
        else changeFacets(changes);
      },
      // Brings the ticks gathered by `changeFacets` into the route.
      searchWithStateFacets: () => writeRoute(getRouteOfChoice(readChoice())),
      searchWithoutFacets: () => writeRoute(getRouteWithoutFacets(readChoice())),
      removeSearchText: () => writeRoute(getRouteWithoutText(readChoice())),
      changeNumberOfLots(size: string) {
        // A size that isn't offered is ignored.
        if (checkForProperLotNumber(size)) writeRoute(getRouteWithSize(readChoice(), Number(size)));
      },
      searchWithLocalUserSearch: (text: string) => writeRoute(getRouteWithText(readChoice(), text)),
      onToggleShopMode: () => writeRoute(getRouteOfOtherMode(readChoice())),
      // Only works out the route; opening it is up to the caller. The ticks in `choice` can be
      // ahead of the route, so the facets of the route are read separately and both are passed on.
      getPageRoute(page: number) {
        const choice = readChoice();
        const { facets } = getShopSearchParameters(choice.params, readAuctions());
        return getRouteOfPage(choice, facets, page);
      },
    };
  }, [select, readChoice, readAuctions, navigation, resetSearch]);
}

export type ListingActions = ReturnType<typeof useListingActions>;
