/*
 * Runs the Buy listing on its own state and route rules, but draws it with the same ListingFrame
 * as the newer screen. Filters chosen in the grid are first only selected and reach the route with
 * a later search, while those in the column are written to the route at once. The sort in use
 * before a change to sold items is remembered in between, and each route written here gets it.
 */
import { useMemo, useRef, useState } from 'react';
import { GlobalFacetsEnum } from '../../config/facets';
import { useAfterGap } from '../../frame/useAfterGap';
import type { FacetChange, GridView } from '../../types/search';
import { readyFacetsForDisplay } from '../../utils/search/listing/facetGroups';
import { getShopMode } from '../../utils/search/listing/routeKind';
import { getSelectedRanges } from '../../utils/search/listing/selection';
import { FacetColumn } from './FacetColumn';
import {
  changeFallbackFacets,
  getFallbackRoute,
  getFallbackRouteOfChange,
  getFallbackRouteWithoutFacets,
  getFallbackSort,
} from './fallback/fallbackRoutes';
import { useOwnListing } from './fallback/useOwnListing';
import { ListingFrame } from './ListingFrame';
import { getChoice } from './listing/shownListing';
import { useListingActions } from './listing/useListingActions';
import { useUserLotIds } from './listing/useUserLotIds';
import { useFacetGroups } from './useFacetGroups';

/** The older Buy listing, which a flag can bring back. It shares nothing with other screens. */
export default function Shop() {
  // The actions work on this screen's own listing, so they must be given the same object that is
  // shown.
  const shown = useOwnListing();
  const actions = useListingActions(shown);
  const { params, listing, select, readChoice } = shown;
  const { auctionData: result, selectedFacets } = listing ?? {};
  const shopMode = getShopMode(params);
  const sort = listing ? getFallbackSort(getChoice(params, listing)) : '';
  // Kept in this component and not in the store, so it starts as a grid each time the screen is
  // mounted.
  const [gridView, setGridView] = useState<GridView>('grid');
  const facets = useFacetGroups(result?.facets, shopMode, selectedFacets);
  // Beside the lots, prices and offers stay also where the marketplace does without.
  const columnFacets = useMemo(() => {
    return readyFacetsForDisplay(result?.facets ?? [], shopMode, getSelectedRanges(selectedFacets));
  }, [result?.facets, shopMode, selectedFacets]);
  // A ref, because only the callbacks use it and a change needs no new drawing. It stays undefined
  // until sold items are first chosen.
  const previousSort = useRef<string>(undefined);
  useAfterGap(useUserLotIds());

  // The callbacks stay the same as long as select, readChoice and actions do. They read the choice
  // when called, so they needn't be made anew for every selection.
  const own = useMemo(() => {
    // Has to run before the change is applied, while readChoice still gives the sort from before
    // it.
    const keepSort = (changes: FacetChange[]) => {
      const isSoldOnly = changes.some(
        ({ type, insert }) => type === GlobalFacetsEnum.showOnly && insert,
      );
      // Only switching the filter on gets here. Taking it off leaves the remembered sort alone, so
      // the route can still be given it.
      if (isSoldOnly) previousSort.current = getFallbackSort(readChoice());
    };
    return {
      changeFacets(changes: FacetChange[]) {
        keepSort(changes);
        // Changes the selection only. The route follows when searchWithStateFacets is called.
        select(changeFallbackFacets(changes, readChoice().selection));
      },
      changeFacetsAtOnce(changes: FacetChange[]) {
        keepSort(changes);
        // Reads the ref after keepSort, so a sort remembered just now already counts.
        actions.writeRoute(getFallbackRouteOfChange(readChoice(), changes, previousSort.current));
      },
      searchWithStateFacets() {
        actions.writeRoute(getFallbackRoute(readChoice(), previousSort.current));
      },
      searchWithoutFacets() {
        actions.writeRoute(getFallbackRouteWithoutFacets(readChoice(), previousSort.current));
      },
    };
  }, [select, readChoice, actions]);

  // The column passes the same callback for both kinds of filters, so its static ones are written
  // to the route at once too.
  return (
    <ListingFrame
      shown={shown}
      actions={actions}
      column={
        <FacetColumn
          facets={columnFacets}
          selectedFacets={{ ...selectedFacets, sort: [sort] }}
          onClick={own.changeFacetsAtOnce}
          onStaticClick={own.changeFacetsAtOnce}
        />
      }
      gridView={gridView}
      setGridView={setGridView}
      facets={facets}
      sort={sort}
      onFacetClick={own.changeFacets}
      addStaticFacetToState={own.changeFacets}
      addFacetsToURL={own.changeFacetsAtOnce}
      searchAllFacets={own.searchWithStateFacets}
      searchWithoutFacets={own.searchWithoutFacets}
    />
  );
}
