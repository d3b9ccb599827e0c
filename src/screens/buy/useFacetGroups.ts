/*
 * Works out the filters from the groups, the shop mode, two flags and the selected ranges, and
 * keeps the result until one of these changes.
 */
import { useMemo } from 'react';
import { FeatureFlag } from '../../flags/featureFlag';
import { useFeatureFlag } from '../../flags/useFeatureFlag';
import type { FacetConfig, SelectedFacets } from '../../types/search';
import { readyFacetsForDisplay } from '../../utils/search/listing/facetGroups';
import type { ShopMode } from '../../utils/search/listing/routeKind';
import { getSelectedRanges } from '../../utils/search/listing/selection';

/**
 * One shared array: a new `[]` as the default would differ at each render and defeat the memo.
 */
const none: FacetConfig[] = [];

/** The filters to offer for a result. The marketplace can do without prices and offers. */
export function useFacetGroups(
  groups: readonly FacetConfig[] = none,
  shopMode: ShopMode,
  selection?: SelectedFacets,
): FacetConfig[] {
  const hidePrice = useFeatureFlag(FeatureFlag.marketplaceHidePrice);
  const hideOffers = useFeatureFlag(FeatureFlag.marketplaceJotFormOffer);
  return useMemo(() => {
    // Outside the marketplace both options are false, even with their flags on.
    const isMarketplace = shopMode === 'Marketplace';
    return readyFacetsForDisplay(groups, shopMode, {
      hidePrice: isMarketplace && hidePrice,
      hideOffers: isMarketplace && hideOffers,
      ...getSelectedRanges(selection),
    });
  }, [groups, shopMode, selection, hidePrice, hideOffers]);
}
