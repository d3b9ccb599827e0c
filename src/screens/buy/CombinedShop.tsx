/*
 * Gathers what the Buy screen needs and hands it to ListingFrame, which draws it. The listing
 * comes from useListing, and the actions are built on that same object, so what is shown and what
 * is changed stay together. Flags decide which filters the column beside the lots offers. The
 * column applies its ordinary filters at once, whereas the grid gets separate callbacks for
 * collecting changes and for searching with them.
 */
import { GlobalFacetsEnum } from '../../config/facets';
import { FeatureFlag, FeatureFlagsEnum } from '../../flags/featureFlag';
import useDecision from '../../flags/useDecision';
import { useFeatureFlag } from '../../flags/useFeatureFlag';
import { shopOperations } from '../../store/connectors/withShop';
import { useAppSelector, useOperations } from '../../store/hooks';
import { getChosenSort } from '../../utils/search/listing/listingSearch';
import { getShopMode } from '../../utils/search/listing/routeKind';
import { FacetColumn } from './FacetColumn';
import { ListingFrame } from './ListingFrame';
import { getChoice } from './listing/shownListing';
import { useListing } from './listing/useListing';
import { useListingActions } from './listing/useListingActions';
import { useUserLotIds } from './listing/useUserLotIds';
import { ShopModeSwitch } from './ShopModeSwitch';
import { useFacetGroups } from './useFacetGroups';

/** The Buy listing: the lots that fit its route and what is chosen since. */
export default function CombinedShop() {
  const shown = useListing();
  const actions = useListingActions(shown);
  const { params, listing } = shown;
  // There is no listing at first, and the empty object then leaves both values undefined instead
  // of throwing.
  const { auctionData: result, selectedFacets } = listing ?? {};
  const shopMode = getShopMode(params);
  useUserLotIds();

  // The view lives in the store, where ListingFilterBar reads and sets it too.
  const gridView = useAppSelector(({ shop }) => shop.lotView);
  const { setGridView } = useOperations(shopOperations);
  const auctions = useAppSelector(({ auction }) => auction.auctionsList);
  // Stays empty until there is a listing to read the choice from.
  const sort = listing ? getChosenSort(getChoice(params, listing), auctions ?? []) : '';

  // The full set goes to the grid. The flags below only thin out the column: the tags can be left
  // out, and the legacy flag empties it of these groups altogether.
  const facets = useFacetGroups(result?.facets, shopMode, selectedFacets);
  const isWithoutTags = useDecision(FeatureFlagsEnum.filterByTag).decision.enabled;
  const isLegacyColumn = useFeatureFlag(FeatureFlag.fallbackToLegacyFacets);
  const isPrivateSales = useFeatureFlag(FeatureFlag.marketplaceJotFormOffer);
  const columnFacets = facets.filter(
    ({ title }) => !isLegacyColumn && !(isWithoutTags && title === GlobalFacetsEnum.tags),
  );

  // The column expects the sort among the selected facets, so it is added there as a list of one.
  return (
    <ListingFrame
      shown={shown}
      actions={actions}
      isPrivateSales={isPrivateSales}
      column={
        <FacetColumn
          facets={columnFacets}
          selectedFacets={{ ...selectedFacets, sort: [sort] }}
          onClick={actions.changeFacetsAtOnce}
          onStaticClick={actions.changeFacets}
          areStaticFacetsHidden={shopMode === 'Marketplace' && isPrivateSales}
        >
          <ShopModeSwitch shopMode={shopMode} onToggleShopMode={actions.onToggleShopMode} />
        </FacetColumn>
      }
      gridView={gridView}
      setGridView={setGridView}
      facets={facets}
      sort={sort}
      onFacetClick={actions.changeFacets}
      addStaticFacetToState={actions.changeFacets}
      addFacetsToURL={actions.changeFacetsAtOnce}
      searchAllFacets={actions.searchWithStateFacets}
      searchWithoutFacets={actions.searchWithoutFacets}
    />
  );
}
